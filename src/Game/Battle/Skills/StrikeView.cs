using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Turns the view from the caster back to the road when an ultimate strikes, so that the player sees it.</summary>
public sealed class StrikeView : Component, ICast
{
    private const float Haste = 7;

    public void MagicStart()
    {
        if (Object.Forward.Z > 0) World.FindTag<Cha_Control>("Player")?.ResetCam(Haste);
    }
}

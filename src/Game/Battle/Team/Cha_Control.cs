using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>Runs the knights of a battle: one record a fighter, allies first.</summary>
public sealed partial class Cha_Control : Component
{
    private Respawn? script_spawn;
    private float runSpeed;

    /// <summary>Sets how fast the world turns under the knights.</summary>
    public void RunControl(float speed)
    {
        runSpeed = speed;
        script_spawn?.Rotation_Run(speed);
    }

    public void StageClear()
    {
    }

    protected override void Wake() => script_spawn = World.FindTag<Respawn>("Respawn");
}

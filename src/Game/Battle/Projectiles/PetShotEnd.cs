using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Ends a pet's shot: it bursts, and stays unseen until its tail has run in. Its "figure" is what is seen of it.</summary>
public sealed class PetShotEnd : Component
{
    private const int Explosion = 1;
    private const float Stays = 0.5f;

    public required TrailManager tail;

    public void Land() => StartRoutine(DestroyObj());

    protected override void Enabled() => Fly(true);

    private IEnumerator DestroyObj()
    {
        World.FindTag<Cha_Control>("Player")?.EffectOn(Explosion, Object.Position);
        tail.Finish();
        // It still strikes everything that it touches in this frame.
        yield return null;
        Fly(false);
        yield return Wait.Seconds(Stays);
        Object.SetActive(false);
    }

    private void Fly(bool on)
    {
        Object.Part("figure").SetActive(on);
        GetComponent<Collider>()!.IsOn = on;
    }
}

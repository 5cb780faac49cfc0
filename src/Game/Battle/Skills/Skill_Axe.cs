/*
 * MagicStart moves the blow 9 along its facing with its collider off, SetEvent turns the collider
 * on, and Update ends the cast. The time in left runs from the cast and not from the blow, so
 * delayFinish must outlast the wait for the clip's event.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>A great blow ahead of the caster. It strikes when its arm's clip calls "SetEvent"; then its "landing" shows on the road.</summary>
public sealed class Skill_Axe : SkillObject
{
    private const float Ahead = 9, Reach = 18;
    private const int BrokenGround = 5;

    public float delayFinish = 1;

    private Collider mycollider = null!;
    private SceneObject landing = null!;
    private float left;

    public override void MagicStart()
    {
        left = delayFinish;
        Object.Position += Object.Forward * Ahead;
        landing.SetActive(false);
        Strike(false);
    }

    public void SetEvent()
    {
        knights?.Vibration(false);
        knights?.EffectOn(BrokenGround, Object.Position + Object.Forward * Reach);
        landing.Position = Drum.Surface(landing.Position);
        // Read from the place that the line above has just put on the road, so the two keep this
        // order.
        landing.Up = Drum.Up(landing.Position);
        landing.SetActive(true);
        Strike(true);
    }

    protected override void Wake()
    {
        base.Wake();
        (mycollider, landing) = (GetComponent<Collider>()!, Object.Part("landing"));
        Strike(false);
    }

    protected override void Update()
    {
        if ((left -= Time.Delta) > 0) return;
        Strike(false);
        Object.SetActive(false);
    }

    private void Strike(bool on) => mycollider.IsOn = on;
}

/*
 * Steers a pickup towards the object tagged Player and hides it again, so one object serves many
 * showings. Showing it restarts the countdown in Enabled, and Update then moves it each frame.
 * Either the countdown runs out or an OrbCollector collider touches it; both ways end in Finish.
 */
namespace Drumroad.Game.Battle.World;

/// <summary>A soul that drifts to the knights for a few seconds whenever it is shown.</summary>
public sealed class Souldrop : Component
{
    private const float Drifts = 4, UntouchableFor = 1, Agility = 5;

    /// <summary>Units a second.</summary>
    public float pace = 1;

    private SceneObject? cha1;
    private Collider mycollider = null!;
    private ParticleSystem glow = null!;
    private Vector3 directionVector;
    private float finish_delay;
    private bool isCaught;

    protected override void Wake() => (mycollider, glow) = (GetComponent<Collider>()!, GetComponent<ParticleSystem>()!);

    protected override void Start()
    {
        cha1 = World.FindTag("Player");
        Object.SetActive(false);
    }

    protected override void Enabled()
    {
        directionVector = new(0, 2, 0);
        finish_delay = Drifts;
        mycollider.IsOn = false;
        glow.Play();
    }

    protected override void Update()
    {
        if (cha1 is null) return;
        if (finish_delay < 0)
        {
            Finish();
            return;
        }
        finish_delay -= Time.Delta;
        // The collider comes on once finish_delay drops below 3, one second after showing. Without
        // the isCaught test, the next frame would switch it on again after a catch.
        mycollider.IsOn = !isCaught && finish_delay < Drifts - UntouchableFor;
        var wanted = Vector3.Normalize(cha1.Position - Object.Position + new Vector3(0, 0.05f, 0));
        directionVector = Maths.MoveTowards(directionVector, wanted, Agility * Time.Delta);
        Object.Position += directionVector * (pace * Time.Delta);
    }

    protected override void TriggerEnter(Collider own, Collider other)
    {
        if (other.Object.Layer != Layers.OrbCollector || cha1 is null) return;
        isCaught = true;
        Object.Position = cha1.Position;
        mycollider.IsOn = false;
        glow.Stop();
        CallLater(Finish, 0.5f);
    }

    private void Finish()
    {
        // The countdown may end within the half second after a catch; the pending call would then
        // cut short the next showing.
        CancelCalls(Finish);
        isCaught = false;
        Object.SetActive(false);
        Object.Position = new(34);
    }
}

/*
 * Runs the end of a burst: it lies for one second, then for half a second the pieces sink by about
 * 1.5 while the stain fades, and then the object switches itself off. Enabled winds this back for
 * the next showing.
 */
namespace Drumroad.Game.Art.Loot;

/// <summary>What a monster breaks into. The pieces sink away; the splash on the ground stays a moment longer and fades.</summary>
public sealed class MonDestroy : Component
{
    private const float Lies = 1, Sinks = 0.5f, SinkSpeed = 3;

    private SceneObject pieces = null!;
    private Material stain = null!;
    private float duration;

    public Colour Colour
    {
        set
        {
            // This reaches the stain as well and replaces the tint that Update has faded.
            foreach (var renderer in Object.GetComponentsBelow<MeshRenderer>()) renderer.Material.Tint = value;
        }
    }

    protected override void Wake()
    {
        pieces = Object.Part("pieces");
        stain = Object.Part<MeshRenderer>("split").Material;
        GetComponent<ClipPlayer>()!["destroy"]!.Speed = 0.6f;
    }

    protected override void Enabled()
    {
        duration = Lies;
        pieces.LocalPosition = default;
    }

    protected override void Update()
    {
        duration -= Time.Delta;
        if (duration < -Sinks) Object.SetActive(false);
        else if (duration < 0)
        {
            pieces.LocalPosition -= new Vector3(0, SinkSpeed * Time.Delta, 0);
            stain.Tint = stain.Tint.Fade(1 - 10 * Time.Delta);
        }
    }
}

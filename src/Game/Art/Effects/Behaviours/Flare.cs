namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Lets a mesh of light grow, turn and fade, and then go out. It starts anew whenever it is shown.</summary>
public sealed class Flare : Component
{
    /// <summary>Seconds until it shows, and how long it then lasts.</summary>
    public float delay, duration = 0.3f;
    public Vector3 startScale, endScale = Vector3.One;
    /// <summary>Degrees a second about its own up.</summary>
    public float spin;
    /// <summary>The share of its time after which it fades; 1 does not fade.</summary>
    public float fadeFrom = 0.4f;
    /// <summary>Its mesh is bent to lie on the drum at its full size, and shall do so at every size.</summary>
    public bool hugsDrum;
    /// <summary>Hides its object at the end.</summary>
    public bool hides;
    public Func<float, float> ease = Ease.OutHard;

    private MeshRenderer? mesh;
    private byte alpha;
    private float age;

    /// <summary>An ease that pops up, stays, and shrinks away again.</summary>
    public static float UpAndDown(float t) => MathF.Min(1, 3 * MathF.Sin(t * MathF.PI));

    protected override void Wake()
    {
        mesh = GetComponent<MeshRenderer>();
        if (mesh is null) return;
        mesh.Material = mesh.Material.Copy();
        alpha = mesh.Material.Tint.A;
    }

    protected override void Enabled()
    {
        age = -delay;
        Show();
    }

    protected override void Update()
    {
        age += Time.Delta;
        Show();
        if (spin != 0) Object.Rotate(0, spin * Time.Delta, 0);
        if (hides && age >= duration) Object.SetActive(false);
    }

    private void Show()
    {
        float part = age / duration;
        if (mesh is not null)
        {
            mesh.IsOn = part is >= 0 and < 1;
            float left = fadeFrom < 1 ? Math.Clamp((1 - part) / (1 - fadeFrom), 0, 1) : 1;
            mesh.Material.Tint = mesh.Material.Tint with { A = (byte)(alpha * left) };
        }
        var scale = Maths.Lerp(startScale, endScale, ease(Math.Clamp(part, 0, 1)));
        Object.LocalScale = hugsDrum ? scale with { Y = scale.Z * scale.Z / endScale.Z } : scale;
    }
}

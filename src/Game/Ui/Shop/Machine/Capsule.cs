/*
 * A ball in two halves with a glow around it, meant to be used again and again. Fill closes it and
 * sets its colours, Open starts the burst, and Update then moves the halves apart until they
 * vanish. MachineStage moves the ball through Speed and IsFalling; here only the opening is
 * animated.
 */
using Drumroad.Game.Art.Town;

namespace Drumroad.Game.Ui.Shop.Machine;

/// <summary>A ball with something in it. It falls, bounces, rolls, and comes apart.</summary>
internal sealed class Capsule : Component
{
    private const float OpenSpeed = 7, Apart = 0.9f;

    /// <summary>
    /// One for each ball, so that a new tint does not colour the others.
    /// </summary>
    private readonly Material shell = new();
    private SceneObject lower = null!, upper = null!;
    private ParticleSystem halo = null!, burst = null!;
    /// <summary>
    /// From 0, closed, to 1, gone. Pose derives the look of the halves from it alone.
    /// </summary>
    private float opened;

    /// <summary>
    /// A field and not a property, since MachineStage changes its Y in place and passes it by ref.
    /// </summary>
    public Vector3 Speed;
    public bool IsFalling;
    public bool IsOpen { get; private set; }
    public bool IsClover { get; private init; }

    public static Capsule Build(SceneObject parent, bool isClover)
    {
        var ball = new SceneObject("capsule", parent);
        var capsule = new Capsule { IsClover = isClover, lower = new("lower", ball), upper = new("upper", ball) };
        capsule.lower.Add(new MeshRenderer { Mesh = MeshCache.Get(isClover ? SurpriseMachine.CloverHalf : SurpriseMachine.Half), Material = capsule.shell });
        capsule.upper.Add(new MeshRenderer { Mesh = MeshCache.Get(SurpriseMachine.Cover) });
        capsule.halo = new SceneObject("halo", ball).Add(new ParticleSystem());
        capsule.burst = new SceneObject("burst", ball).Add(new ParticleSystem { PlaysWhenShown = false });
        return ball.Add(capsule);
    }

    /// <summary>Closed again, in the colour of what it holds. The best shine.</summary>
    public void Fill(Colour colour, bool shines)
    {
        shell.Tint = colour;
        // This also stops the fall, so whoever throws the ball must set IsFalling after Fill.
        IsOpen = IsFalling = false;
        opened = 0;
        Pose();
        // A single particle that lives for an hour serves as a steady glow.
        halo.Settings = new()
        {
            Burst = 1, Rate = 0.0001f, Most = 1, Life = 3600,
            Speed = 0, Variety = 0, Spread = 0, IsTurned = false, IsLocal = true,
            Shape = ParticleShape.Soft, Size = shines ? 4.6f : 2.6f, Sizes = [1], IsGlow = true,
            Colours = [colour.Fade(shines ? 0.9f : 0.35f)],
        };
        halo.Clear();
        halo.Play();
        burst.Settings = new()
        {
            Burst = shines ? 40 : 16, Most = 60, Life = 0.8f,
            Speed = shines ? 8 : 5, Gravity = 4, Drag = 2, Spin = 240,
            Shape = ParticleShape.Star, Size = 0.5f, IsGlow = true,
            Colours = [Colour.White, colour, colour.Fade(0)],
        };
    }

    public void Open()
    {
        // A second call does nothing, so the burst plays once for each filling.
        if (IsOpen) return;
        IsOpen = true;
        burst.Play();
    }

    protected override void Update()
    {
        if (!IsOpen || opened >= 1) return;
        // At 7 a second the ball is fully open after about a seventh of a second.
        opened = Maths.MoveTowards(opened, 1, OpenSpeed * Time.Delta);
        Pose();
    }

    private void Pose()
    {
        // Halfway, at 0.5, each half is 0.45 from the middle and at 0.65 of its size, and the
        // upper one is tilted by 17.5 degrees.
        lower.LocalPosition = new(0, -Apart * opened, 0);
        upper.LocalPosition = new(0, Apart * opened, 0);
        upper.LocalEuler = new(-35 * opened, 0, 0);
        lower.LocalScale = upper.LocalScale = new(1 - opened * .7f);
        lower.SetActive(opened < 1);
        upper.SetActive(opened < 1);
        halo.Object.SetActive(opened < 1);
    }
}

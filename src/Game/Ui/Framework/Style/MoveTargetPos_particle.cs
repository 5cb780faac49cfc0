namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>Whenever it is shown, slides once from where it was made to a target, and strews sparks on its way.</summary>
public sealed class MoveTargetPos_particle : Component
{
    private const float SparkEvery = 0.03f;

    public Vector3 targetPos;
    /// <summary>Units a second.</summary>
    public int speed = 8;
    public Burst? myParticle;

    private Vector3 originPos;
    private float untilSpark;

    public void MoveOn() => Object.LocalPosition = originPos;

    protected override void Wake() => originPos = Object.LocalPosition;

    protected override void Enabled() => MoveOn();

    protected override void Update()
    {
        if (Object.LocalPosition == targetPos) return;
        Object.LocalPosition = Maths.MoveTowards(Object.LocalPosition, targetPos, speed * Time.RealDelta);
        if ((untilSpark -= Time.RealDelta) > 0) return;
        untilSpark = SparkEvery;
        myParticle?.Play(Object);
    }
}

namespace Drumroad.Game.Battle.Skills;

/// <summary>A sword of a <see cref="SpiritSword"/>. It looks along its blade, and strikes only on its way to a monster.</summary>
public abstract class SpiritBlade : Component
{
    /// <summary>At its end it rises so fast, and shrinks away in so many seconds.</summary>
    private const float LeavePace = 30, Leaves = 0.35f;

    /// <summary>Its holder.</summary>
    public SceneObject myparent = null!;

    private Collider? mycollider;
    private bool finish;

    /// <summary>Whether it is on its way to a monster.</summary>
    protected bool fireon { get; private set; }

    public virtual void FireSword(SceneObject enemy)
    {
        fireon = true;
        Skill_stat.Pulse(mycollider);
    }

    public void FinishSword()
    {
        TurnBack();
        finish = true;
    }

    protected abstract void Fly();

    protected void TurnBack()
    {
        fireon = false;
        if (mycollider is not null) mycollider.IsOn = false;
    }

    protected void TurnTo(Vector3 way, float pace)
    {
        if (Maths.LookRotation(way, Vector3.UnitY) is { } turn) Object.Rotation = Maths.Lerp(Object.Rotation, turn, pace * Time.Delta);
    }

    protected override void Wake() => mycollider = GetComponent<Collider>();

    protected override void Enabled()
    {
        TurnBack();
        (finish, Object.LocalScale) = (false, Vector3.One);
    }

    protected override void Update()
    {
        if (!finish)
        {
            Fly();
            return;
        }
        Object.Position += new Vector3(0, LeavePace * Time.Delta, 0);
        Object.LocalScale -= new Vector3(Time.Delta / Leaves);
        if (Object.LocalScale.X <= 0) Object.SetActive(false);
    }
}

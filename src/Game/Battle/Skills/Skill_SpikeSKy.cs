namespace Drumroad.Game.Battle.Skills;

/// <summary>Flies in from above, sticks in the road and shrinks away. Its first child is what falls, the second shows where it strikes.</summary>
public sealed class Skill_SpikeSKy : Component
{
    private const float Above = 1.3f, FallPace = 250, ShrinkPace = 10;
    private const int MostTilt = 9, MostTurn = 30;
    private const short Dust = 8;

    /// <summary>Seconds until it goes.</summary>
    public float finishdelay = 4.2f;
    /// <summary>Degrees of drum that it comes from behind.</summary>
    public float lean = 30;

    private Collider? mycollider;
    private Skill_stat? relay;
    private Vector3 originPos, fullScale;
    private float delay;
    private bool impact;

    public void DestroyObj()
    {
        delay = 0;
        if (mycollider is not null) mycollider.IsOn = false;
        Object.LocalScale = fullScale;
        Object.SetActive(false);
    }

    protected override void Wake()
    {
        (mycollider, relay) = (GetComponent<Collider>(), GetComponent<Skill_stat>());
        fullScale = Object.LocalScale;
    }

    protected override void Enabled()
    {
        (delay, impact) = (0, false);
        fullScale = Object.LocalScale;
        originPos = Object.LocalPosition;
        Object.LocalPosition = originPos * Above;
        var upright = Object.Rotation;
        Drum.Carry(Object, -Vector3.UnitX, relay?.IsEnemy() == true ? -lean : lean);
        Object.Rotation = upright;
        if (Object.Child(0) is { } figure) figure.LocalEuler = new(0, Chance.Range(-MostTurn, MostTurn), Chance.Range(-MostTilt, MostTilt));
        Object.Child(1)?.SetActive(false);
        if (mycollider is not null) mycollider.IsOn = true;
    }

    protected override void Update()
    {
        delay += Time.Delta;
        if (delay <= finishdelay)
        {
            Object.LocalPosition = Maths.MoveTowards(Object.LocalPosition, originPos, FallPace * Time.Delta);
            if (impact || Object.LocalPosition != originPos) return;
            impact = true;
            Object.Child(1)?.SetActive(true);
            relay?.EfOn(Dust, Object.Position);
            return;
        }
        Object.LocalScale = Maths.MoveTowards(Object.LocalScale, default, ShrinkPace * Time.Delta);
        if (Object.LocalScale.X < 0.1f) DestroyObj();
    }
}

namespace Drumroad.Game.Battle.Skills;

/// <summary>Bursts out of the road when it is shown, stands and sinks back.</summary>
public sealed class Skill_Spike : Component
{
    private const float Below = 0.9f, RisePace = 60, SinkPace = 40;

    /// <summary>Seconds until it sinks.</summary>
    public float finishdelay = 4.2f;

    private Collider? mycollider;
    private float delay;
    private Vector3 originPos, underPos;

    public void DestroyObj()
    {
        delay = 0;
        if (mycollider is not null) mycollider.IsOn = false;
        Object.SetActive(false);
    }

    protected override void Wake() => mycollider = GetComponent<Collider>();

    protected override void Enabled()
    {
        delay = 0;
        // Its place counts from the drum's centre, so a tenth less lies well below the road.
        originPos = Object.LocalPosition;
        Object.LocalPosition = underPos = originPos * Below;
        Object.Rotate(0, Chance.Range(0, 360), 0);
        if (mycollider is not null) mycollider.IsOn = true;
    }

    protected override void Update()
    {
        delay += Time.Delta;
        bool stands = delay <= finishdelay;
        Object.LocalPosition = Maths.MoveTowards(Object.LocalPosition, stands ? originPos : underPos, (stands ? RisePace : SinkPace) * Time.Delta);
        if (!stands && Object.LocalPosition == underPos) DestroyObj();
    }
}

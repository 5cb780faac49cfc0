using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Battle.Skills;

/// <summary>A flurry of thrusts drawn on a sheet. It strikes on every so many of the sheet's tiles.</summary>
public sealed class Ef_rapidstab : Component
{
    /// <summary>What shows the sheet.</summary>
    public required Ef_ani_loop_simple sheet;
    /// <summary>Seconds before it shows.</summary>
    public float showtime = 0.15f;
    /// <summary>Tiles from one strike to the next.</summary>
    public int damagerate = 2;
    /// <summary>How often the sheet runs again.</summary>
    public int loopcount;

    private Collider? mycollider;
    private float starttime;
    private int runs;

    protected override void Wake() => mycollider = GetComponent<Collider>();

    protected override void Enabled()
    {
        (starttime, runs) = (0, 0);
        sheet.EfOff();
        Strike(false);
    }

    protected override void Update()
    {
        if ((starttime += Time.Delta) < showtime) return;
        if (sheet.IsShown) Strike(sheet.index % damagerate == 1);
        else if (runs++ <= loopcount) sheet.EfOn();
        else Object.SetActive(false);
    }

    private void Strike(bool on)
    {
        if (mycollider is null || mycollider.IsOn == on) return;
        if (on) Skill_stat.Pulse(mycollider);
        else mycollider.IsOn = false;
    }
}

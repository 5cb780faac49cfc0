/*
 * Lets small pictures burst out from this object and then fly to a target widget. EmitOn starts a
 * Launch routine that releases them one by one through Take, and Update moves the visible ones
 * with Fly until they arrive and are hidden. The icons list is the pool they share: an inactive
 * object marks an icon that is free for reuse.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework;

/// <summary>Money that the player gains bursts out where its news stood and flies to its counter.</summary>
public sealed class Emitter_mesh : Component
{
    private const int MostFlying = 21;
    private const float LaunchEvery = 0.05f;
    private const float BurstWay = 200, BurstPace = 4, BurstEnd = 4.5f;
    private const float HomingPull = 3000, SpinPace = 500;

    /// <summary>
    /// One pooled picture with its flight state. Type and Object stay for life; Launch resets the
    /// rest at each start.
    /// </summary>
    private sealed class Icon
    {
        public required string Type;
        public required SceneObject Object;
        public Vector3 Burst, Target;
        public bool IsHoming;
        public float Speed, Turn;
    }

    private readonly List<Icon> icons = [];
    private Sound_manager? sound;
    private Burst? ef_shine;

    /// <summary>Where each kind of money is counted. Without a counter nothing flies.</summary>
    public SceneObject? Gold { get; set; }
    public SceneObject? Cash { get; set; }
    public SceneObject? Coin { get; set; }

    public void EmitOn_Gold(int count) => EmitOn("icon_coin", count, Gold);
    public void EmitOn_Cash(int count) => EmitOn("icon_soul", count, Cash);
    public void EmitOn_Coin(int count) => EmitOn("icon_medal", count, Coin);
    /// <summary>Magic stones 0 to 4.</summary>
    public void EmitOn_Stone(int type, int count, SceneObject target) => EmitOn($"magicstone{type + 1}_1", count, target);

    /// <summary>Flies so many pictures from here to another widget.</summary>
    public void EmitOn(string picture, int count, SceneObject? target)
    {
        if (target is not null) StartRoutine(Launch(picture, count, target));
    }

    protected override void Wake() => sound = World.FindTag<Sound_manager>("sound");

    protected override void Update()
    {
        // Fly may hide an icon but must not add or remove one, as that would break this loop.
        foreach (var icon in icons)
            if (icon.Object.ActiveSelf) Fly(icon);
    }

    private IEnumerator Launch(string picture, int count, SceneObject target)
    {
        for (; count > 0; count--)
        {
            yield return Wait.Seconds(LaunchEvery);
            // When no icon can be had, the rest of this batch is dropped, not delayed.
            if (Take(picture) is not { } icon) yield break;
            float angle = Chance.Range(0, MathF.Tau);
            icon.Burst = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * BurstWay * Chance.Range(.4f, 1f);
            // The goal is fixed at launch in this object's own space, so a widget that moves later
            // is not followed. Clearing Z keeps the flight in the plane.
            icon.Target = Object.ToLocal(target.Position) with { Z = 0 };
            (icon.IsHoming, icon.Speed, icon.Turn) = (false, 0, Chance.Range(0f, 360f));
            icon.Object.LocalPosition = default;
            icon.Object.SetActive(true);
            sound?.GetCoin();
        }
    }

    private Icon? Take(string picture)
    {
        // Reuse comes before the limit, so MostFlying only stops new icons from being made. The
        // picture must match, because it is set once at creation.
        if (icons.Find(i => i.Type == picture && !i.Object.ActiveSelf) is { } idle) return idle;
        if (icons.Count(i => i.Object.ActiveSelf) >= MostFlying) return null;
        var icon = new Icon { Type = picture, Object = Object.Icon("icon", picture, 0, 0, 54).Object };
        icons.Add(icon);
        return icon;
    }

    private void Fly(Icon icon)
    {
        icon.Turn += SpinPace * Time.Delta;
        // A flat picture that turns about its upright axis.
        icon.Object.LocalScale = new(MathF.Max(.2f, MathF.Abs(MathF.Cos(icon.Turn * Maths.Degrees))), 1, 1);
        var place = icon.Object.LocalPosition;
        if (!icon.IsHoming)
        {
            // Each frame covers a share of the way that is left, so the icon starts fast and slows
            // down.
            icon.Object.LocalPosition = Maths.Lerp(place, icon.Burst, BurstPace * Time.Delta);
            // Such a motion only creeps up on its end, so 4.5 * 6 = 27 units away is near enough
            // to turn homeward. The distance is measured from the place before this step.
            icon.IsHoming = Vector3.Distance(place, icon.Burst) < BurstEnd * 6;
            return;
        }
        // The speed grows with time from 0: after 0.1 seconds it is 300 units a second.
        icon.Speed += HomingPull * Time.Delta;
        icon.Object.LocalPosition = Maths.MoveTowards(place, icon.Target, icon.Speed * Time.Delta);
        // The exact comparison relies on MoveTowards ending on the target itself instead of
        // passing it.
        if (icon.Object.LocalPosition != icon.Target) return;
        (ef_shine ??= Object.Node("sparkle").Add(new Burst { Picture = "sparkle", Count = 2, Size = 40, Speed = 300 })).Play(icon.Object);
        // Hiding gives the icon back to the pool, so it comes after the sparkle has used its
        // place.
        icon.Object.SetActive(false);
        sound?.GetCoin();
    }
}

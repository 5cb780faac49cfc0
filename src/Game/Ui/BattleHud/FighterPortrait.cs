/*
 * Shows a fighter in battle: face or head, health bar, the ring that fills for the ultimate, and a
 * short red flash on a hit. Build creates the parts and must come first, as the other methods use
 * them unchecked. Show then binds a knight and resets the bar. After that the owner sets Health,
 * Charge and IsReady, and Update moves the ring and the pale strip of lost health towards those
 * values.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>A fighter's face in the ring of its ultimate, above its hit points.</summary>
public sealed class FighterPortrait : Component
{
    public const float LowHealth = .3f;

    private const float Size = 98, Face = 76, BarWidth = 96;
    /// <summary>What a hit took stays visible for a moment, then runs out.</summary>
    private const float LossWait = .35f, LossPace = .8f;
    /// <summary>
    /// Seconds, except RingPace, which is rings per second: an empty ring needs about .67 seconds
    /// to fill.
    /// </summary>
    private const float FlashTime = .09f, FlashRest = .6f, RingPace = 1.5f;
    private const float PulsePace = 7;

    private static readonly Colour
        healthy = Colour.Rgb(0x7fe05c), hurt = Colour.Rgb(0xffc23c), dying = Colour.Rgb(0xff5a48),
        charging = Colour.Rgb(0x5cc8ff), charged = Colour.Rgb(0xffd83e), flashed = Colour.Rgb(0xffb8a8);

    private double nextFlash;
    private Picture picture = null!;
    private Sprite head = null!, ring = null!, loss = null!;
    private SceneObject ready = null!, rays = null!;
    private ProgressBar bar = null!;
    /// <summary>
    /// Null while only the head is shown, which keeps Update from fetching a picture.
    /// </summary>
    private KnightPlayer? knight;
    /// <summary>
    /// The bar shows health at once, lossValue trails behind it, and lossWait is the time in
    /// seconds before the trail starts to move.
    /// </summary>
    private float health = 1, lossValue = 1, lossWait, charge;
    private bool isReady;

    public Button Button { get; private set; } = null!;

    public float Health
    {
        set
        {
            // Compared before health is overwritten. Each further drop starts the wait anew, so
            // under quick hits the strip stands still until .35 seconds pass without one.
            if (value < health) lossWait = LossWait;
            health = bar.Value = value;
            // Both tests are strict: exactly .6 counts as hurt and exactly .3 as dying, though the
            // pulse in Update begins only below .3.
            bar.Colour = value > .6f ? healthy : value > LowHealth ? hurt : dying;
        }
    }

    public float Charge { set => charge = value; }

    public bool IsReady
    {
        get => isReady;
        set
        {
            // An owner may set the same value again and again; without this check each true would
            // restart the bolt's growth from .2.
            if (isReady == value) return;
            isReady = value;
            ring.Colour = value ? charged : charging;
            ready.SetActive(value);
            rays.SetActive(value);
            if (!value) return;
            ready.LocalScale = new(.2f);
            ready.ScaleTo(Vector3.One, .35f, Ease.OutBack);
        }
    }

    /// <summary>Shows a knight's portrait, or only its head as in a list.</summary>
    public void Show(KnightPlayer shown, bool onlyHead)
    {
        knight = onlyHead ? null : shown;
        picture.Object.SetActive(!onlyHead);
        head.Object.SetActive(onlyHead);
        var worn = shown.myEquip.head;
        if (onlyHead) head.Name = worn.IsExist() ? worn.assetEquip._resName : $"hair_{shown.GetJobName()}0";
        (health, lossValue, lossWait) = (1, 1, 0);
        picture.Colour = head.Colour = Colour.White;
        // Goes through the setter so that the bar's value and colour follow. As health is already
        // 1, no wait begins.
        Health = 1;
    }

    /// <summary>Under steady fire it blinks now and then, instead of staying red.</summary>
    public void Flash()
    {
        // A hit less than .6 seconds after the last flash began is ignored, not queued.
        if (Time.Now < nextFlash) return;
        nextFlash = Time.Now + FlashRest;
        StartRoutine(Redden());
    }

    protected override void Update()
    {
        // The picture may still be on its way.
        if (knight is not null) picture.Texture = RenderKnightImage.Picture(knight);

        lossWait -= Time.Delta;
        // After a hit from 1 to .6 the strip waits .35 seconds, then shrinks by .8 a second and
        // arrives half a second later. The maximum stops it at health.
        if (lossWait < 0) lossValue = MathF.Max(health, lossValue - LossPace * Time.Delta);
        // Healing during the wait can lift health above lossValue; the larger of the two keeps the
        // strip from falling short of the bar.
        loss.Width = bar.FullWidth * MathF.Max(lossValue, health);
        ring.Amount = Maths.MoveTowards(ring.Amount, isReady ? 1 : charge, RingPace * Time.Delta);
        float beat = health < LowHealth ? 1 + .04f * MathF.Sin((float)Time.RealNow * PulsePace) : 1;
        // Triples the swing of the beat: 1.04 scales the bar to 1.12, and a resting 1 leaves it at
        // 1.
        bar.Object.LocalScale = new(beat + (beat - 1) * 2);
    }

    /// <summary>Builds one; an enemy's looks the other way and cannot be pressed.</summary>
    internal static FighterPortrait Build(SceneObject parent, bool isEnemy)
    {
        var root = parent.Node(isEnemy ? "portrait_enemy" : "portrait_ally");
        var portrait = new FighterPortrait();
        portrait.rays = root.Icon("rays", "rays", 0, 6, Size * 1.75f).Object;
        portrait.rays.Add(new TweenRotation { To = new(0, 0, -360), Duration = 9, Repeat = Repeat.Loop, PlaysOnShow = true });
        root.Icon("disc", isEnemy ? "hud_disc_enemy" : "hud_disc", 0, 6, Size);

        var face = root.Node("face", 0, 6);
        // Only the face is mirrored; the ring, the bolt and the bar hang on the root and keep
        // their direction.
        if (isEnemy) face.LocalScale = new(-1, 1, 1);
        portrait.picture = face.Node("picture").Add(new Picture { Width = Face, Height = Face, Radius = Face / 2 });
        portrait.head = face.Icon("head", "", 0, 0, Face);

        portrait.ring = root.Icon("ultimate", "hud_ring", 0, 6, Size - 8).Tint(charging);
        portrait.ring.Fill = Fill.Round;
        portrait.ring.Amount = 0;
        portrait.ready = root.Icon("ready", "bolt", isEnemy ? -40 : 40, 40, 56).Object;

        portrait.bar = root.Gauge("health", 0, -46, BarWidth, 24, healthy);
        portrait.loss = portrait.bar.Object.Image("loss", "gauge_fill", 0, 0, 0, 0).Tint(Colour.Rgb(0xffe9c0));
        // The strip takes over the fill's height, pivot and position, so that both start from the
        // same edge and differ only in width.
        var fill = portrait.bar.Foreground!;
        (portrait.loss.Height, portrait.loss.Pivot, portrait.loss.Object.LocalPosition) = (fill.Height, fill.Pivot, fill.Object.LocalPosition);
        // Goes first among the siblings so that the fill covers it and only the part beyond the
        // current health shows.
        portrait.loss.Object.SetSibling(0);

        portrait.ready.SetActive(false);
        portrait.rays.SetActive(false);
        root.Add(new HitArea { Size = new(110, 108) });
        portrait.Button = root.Add(new Button());
        portrait.Button.IsEnabled = !isEnemy;
        return root.Add(portrait);
    }

    private IEnumerator Redden()
    {
        // Tints both, so the flash works whichever of the two Show has made active.
        picture.Colour = head.Colour = flashed;
        yield return Wait.Seconds(FlashTime);
        picture.Colour = head.Colour = Colour.White;
    }
}

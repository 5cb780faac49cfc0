using Drumroad.Game.Art.Town;
using Drumroad.Game.House.Strip;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The drum high above the town on which a knight shows itself, and the camera before it.</summary>
internal sealed class KnightStage
{
    /// <summary>Degrees that lift the figure in the picture, over popups of three heights.</summary>
    public const float OverLow = 7, OverMiddle = 11.5f, OverHigh = 15.5f;
    /// <summary>Where the camera slides to make room beside the figure, for a popup and for a weapon.</summary>
    public const float BesidePopup = -3.2f, BesideWeapon = -2.8f;

    private const float TiltPace = 8, GlowAlpha = .3f, GlowSeconds = 1.2f;

    /// <summary>
    /// It sees no further than the stage, or towers would rise into a tall picture.
    /// The figure stands behind the widgets, so that no wing and no star covers a word.
    /// </summary>
    private static readonly CameraShot shot = new(new(0, 52.85f, 13.9f), Tilt: 0, View: 67, Far: 20) { Depth = TownDepths.BehindWidgets };

    private readonly UI_House? hub;
    private readonly Cha_Control_House? town;
    private readonly SceneObject podium, backdrop;
    private float tilt, wantedTilt;

    public KnightStage(UI_House? hub, Cha_Control_House? town)
    {
        (this.hub, this.town) = (hub, town);
        podium = new SceneObject("podium") { LocalPosition = Place }.SetActive(false);
        podium.Add(new MeshRenderer { Mesh = MeshCache.Get(Podium.Recipe) });
        backdrop = new SceneObject("backdrop").SetActive(false);
        backdrop.Node("camera").Add(new UiCamera { Depth = TownDepths.Backdrop });
        var glow = backdrop.Icon("glow", "pattern_rays", 0, -40, 900).Tint(Colour.White.Fade(GlowAlpha)).Object;
        glow.Add(new TweenRotation { To = new(0, 0, -360), Duration = 40, Repeat = Repeat.Loop, PlaysOnShow = true });
    }

    public static Vector3 Place { get; } = new(0, 50, 0);
    public static Vector3 OverHead { get; } = Place + new Vector3(0, 3, 0);

    /// <summary>What the knight looks at.</summary>
    public SceneObject? Viewer => town?.cam_extra;

    public void Show(bool on)
    {
        podium.SetActive(on);
        backdrop.SetActive(on);
        shot.Film(town?.cam_extra, on);
        tilt = wantedTilt = 0;
    }

    public void Lift(float degrees) => wantedTilt = degrees;

    public void Slide(float aside) => hub?.MoveCam_chaInfo(aside);

    public void Update()
    {
        if (tilt == wantedTilt || town?.cam_extra is not { } extra) return;
        tilt = Maths.MoveTowards(Maths.Lerp(tilt, wantedTilt, TiltPace * Time.Delta), wantedTilt, Time.Delta);
        extra.Rotation = Maths.Euler(tilt, 180, 0);
    }

    /// <summary>A burst at a place of the stage, and light behind it.</summary>
    public void Shine(Vector3 place)
    {
        town?.EfOn_Upgrade(place);
        var glow = backdrop.Part<Sprite>("glow");
        glow.Alpha = 1;
        glow.Object.FadeTo(GlowAlpha, GlowSeconds, Ease.In);
        town?.SoundAnyUpgrade();
    }

    public void Destroy()
    {
        podium.Destroy();
        backdrop.Destroy();
    }
}

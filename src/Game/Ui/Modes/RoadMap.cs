/*
 * Draws one chapter as a road picture with up to six stage signs, and slides from chapter to
 * chapter. Build makes the objects, and Wake looks them up by name and passes presses on through
 * Pressed. Show changes the picture and Draw then places and colours the signs, so Show has to
 * come first: Draw reads the stops of the chapter that the RoadView holds. The selection ring and
 * the boss picture are single objects that are moved from sign to sign.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

/// <summary>A chapter as a picture, with a sign to press at each stage of its road. Chapters slide past.</summary>
public sealed class RoadMap : Component
{
    public const float Width = 744, Height = Width * RoadView.Shape;
    private const int MostStages = 6;
    private const float SlideSeconds = .32f;
    private static readonly Colour unreached = Colour.Rgb(0xb9a8c4), next = Colour.Rgb(0xffb23e), won = Colour.Rgb(0x9be07a);

    private readonly SceneObject[] signs = new SceneObject[MostStages];
    private SceneObject page = null!, last = null!, ef_stage = null!, boss = null!;
    private RoadView view = null!;
    private Picture leaving = null!;

    /// <summary>Told the number of the stage that was pressed.</summary>
    public event Action<int>? Pressed;

    /// <summary>
    /// Stages count from 1 and the array from 0; a number outside 1 to 6 throws.
    /// </summary>
    public SceneObject Button(int stage) => signs[stage - 1];

    /// <summary>The icon of a chapter's boss.</summary>
    public static string BossOf(int chapter)
    {
        var stages = AssetManager.Instance.StageList.FindStageList(defMapType.Explorer);
        // Takes the first stage of the chapter that has a boss code. Without one, or without a
        // matching monster, the result is an empty name.
        var last = stages.Find(stage => stage._chapterNum == chapter && stage._bossmonCode != 0);
        return AssetManager.Instance.MonList.FindCode(last?._bossmonCode ?? 0)?._resName ?? "";
    }

    /// <summary>Turns to a chapter; with a way of 1 or -1 it slides in from the right or the left.</summary>
    public void Show(int chapter, int way)
    {
        // Must be read before view.Show replaces the texture, as the leaving page shows the old
        // road. Without a slide it is cleared, so no old picture remains.
        leaving.Texture = way == 0 ? null : view.Texture;
        view.Show(chapter);
        if (way == 0) return;
        // With a way of 1 the new page runs from x 744 to 0 while the old picture runs from 0 to
        // -744, side by side at the same pace. A way of -1 mirrors both.
        page.LocalPosition = new(way * Width, 0, 0);
        page.MoveTo(default, SlideSeconds, Ease.Out);
        last.LocalPosition = default;
        last.MoveTo(new(-way * Width, 0, 0), SlideSeconds, Ease.Out);
    }

    /// <summary>Draws the state of every stage: won, next, or not yet reached.</summary>
    public void Draw(int chapter, int selected, int farthest)
    {
        for (int i = 0; i < MostStages; i++)
        {
            var stage = AssetManager.Instance.StageList.FindStage(chapter, i + 1);
            var sign = signs[i].SetActive(stage is not null);
            // A chapter may have fewer than six stages; the signs left over stay hidden.
            if (stage is null) continue;
            // With a farthest index of 7, stages 6 and 7 are won, 8 is next and 9 is unreached. A
            // farthest of -1 makes index 0 the next.
            bool isWon = stage._index <= farthest, isNext = stage._index == farthest + 1, isBoss = stage._bossmonCode != 0;
            // Stops run from 0 to 1, positions from the centre: a stop at (.5, .5) gives (0, 0),
            // and x 0 gives -372.
            var place = (view.Stops[i] - new Vector2(.5f)) * new Vector2(Width, Height);
            sign.LocalPosition = new(place, 0);
            // Signs shrink with height for depth: 1.06 at the bottom edge, .78 at the top.
            sign.LocalScale = new(1.06f - .28f * view.Stops[i].Y);
            sign.Part<Sprite>("bg").Colour = isWon ? won : isNext ? next : unreached;
            // A boss stage leaves the icon empty, because ShowBoss puts the boss's own picture
            // there.
            sign.Part<Sprite>("icon").Name = isBoss ? "" : isWon ? "icon_check" : isNext ? "gamemode3" : "icon_lock";
            int stars = ScoreManager.Instance.GetBestStarCount(stage.ID);
            // The width follows the number of stars, 60 for two, so that the strip keeps its
            // proportions.
            var row = sign.Part<Sprite>("icon_star");
            (row.Name, row.Width) = (isWon && stars > 0 ? $"star_line_{stars}" : "", 30 * stars);
            sign.Part<Label>("txt_stage/text").Text = $"{chapter} - {i + 1}";
            sign.Part<Sprite>("icon_attribute").Name = stage._mode == defStage.NormalMode ? Weakness(stage) : "";
            if (isBoss) ShowBoss(chapter, sign);
        }
        // The ring keeps its local pose under the new parent and so lands on the sign's centre. As
        // first child it is drawn behind the sign's own pictures. The selected number must lie
        // within 1 to 6.
        ef_stage.SetParent(signs[selected - 1], keepWorldPose: false);
        ef_stage.SetSibling(0);
        ef_stage.SetActive(true);
    }

    internal static RoadMap Build(SceneObject frame)
    {
        var set = frame.Node("set_stage");
        // Cuts off what lies outside the frame, which hides both pages at the ends of a slide.
        set.Add(new Panel { Clips = true, ClipSize = new(Width, Height) });
        set.Image("air", "stage", 0, 0, Width, Height);
        var leaving = set.Node("last").Add(new Picture { Width = Width, Height = Height });
        var page = set.Node("page");
        RoadView.Build(page.Node("view"), Width);

        // The far ones first, so that the near ones stand before them.
        for (int i = MostStages; i >= 1; i--)
        {
            var sign = page.Node("stage" + i);
            sign.Image("bg", "knob", 0, 0, 92, 92);
            sign.Icon("icon", "", 0, 4, 54);
            sign.Plate("txt_stage", "", 0, -54, 86, 34);
            sign.Image("icon_star", "", 0, 50, 0, 30);
            sign.Icon("icon_attribute", "", 44, 28, 40);
            sign.Add(new HitArea { Size = new(112, 124) });
            sign.Add(new Button { Index = i });
        }
        var effect = page.Node("ef");
        effect.Icon("glow", "tap_ring", 0, 0, 148).Object.Add(Liveliness.Pulsing(.88f, 1.06f, .6f));
        page.Icon("boss", "", 0, 0, 150).Object.Add(Liveliness.Pulsing(new Vector3(1, .97f, 1), new(.98f, 1.03f, 1), .8f));
        // Added after the parts, since Wake looks them up by the names given above.
        return set.Add(new RoadMap());
    }

    protected override void Wake()
    {
        page = Object.Part("page");
        last = Object.Part("last");
        leaving = last.GetComponent<Picture>()!;
        view = page.Part<RoadView>("view");
        ef_stage = page.Part("ef");
        boss = page.Part("boss");
        for (int i = 0; i < MostStages; i++)
        {
            signs[i] = page.Part($"stage{i + 1}");
            // Pressed is read at the moment of the press, so listeners that join after Wake are
            // told too.
            signs[i].GetComponent<Button>()!.OnClick(pressed => Pressed?.Invoke((int)pressed.Index));
        }
    }

    private void ShowBoss(int chapter, SceneObject sign)
    {
        boss.SetParent(sign, keepWorldPose: false);
        boss.LocalPosition = new(0, 34, 0);
        boss.GetComponent<Sprite>()!.Name = BossOf(chapter);
    }

    /// <summary>The kind of attack that the stage's monsters stand least.</summary>
    private static string Weakness(AssetStageData stage)
    {
        if (AssetManager.Instance.MapList.FindCode(stage._mapCode1) is not { } map) return "";
        if (AssetManager.Instance.MonList.FindCode(map._monCode1) is not { } monster) return "";
        // The order matters, since the position plus 1 names the sprite. Values of 30, 10, 10, 40
        // give "attribute2": on a tie the first lowest wins. Just the first monster of the first
        // map is asked.
        int[] resistance = [monster._attribute_melee, monster._attribute_range, monster._attribute_gun, monster._attribute_magic];
        return $"attribute{Array.IndexOf(resistance, resistance.Min()) + 1}";
    }
}

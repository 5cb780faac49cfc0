/*
 * Frames the town between two dark bars and, when the tutorial has come to a story, plays it line
 * by line. CheckStory picks the rows, brings the bars in through SetCoverOn and starts ShowStory;
 * that routine and Skip both end in Finish, which sends the bars away again. The sliding routines
 * share cinemaOn, and one gives way as soon as the flag turns against it. The main screen and the
 * player's control are held from SetCoverOn(true) until CoverShowOff has brought the bars all the
 * way out.
 */
using System.Collections;
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.House.Strip;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Tables;
using Drumroad.Game.Texts;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.House.Town;

/// <summary>The two bars that frame a show in the town, and the player of its stories.</summary>
public sealed class CinematicShow : Component
{
    /// <summary>
    /// Centred at 800 and 640 high, the bars have their inner edges at 480 and -480, which leaves a
    /// gap of 2 * 800 - 640 = 960.
    /// </summary>
    private const float coverSpeed = 1000, BarIn = 800, BarOut = 1200, BarHeight = 640;
    private const float LeastLine = 0.8f, FadeSeconds = 0.4f;
    /// <summary>As high as the gap between the bars.</summary>
    private const float PictureSize = 2 * BarIn - BarHeight, PictureScale = 1.2f;
    private const string Pictures = "story/";
    private const int LonelyStory = 1, LonelyKnights = 2;
    private static readonly Colour clear = Colour.White.Fade(0);

    private SceneObject bg_black = null!, cover_top = null!, cover_bottom = null!;
    private Label txt_story = null!, txt_speech = null!;
    private Sprite night = null!, img = null!;
    private StripControl? script_cha;
    private StripHub? script_ui;
    private Routine? story;

    public bool cinemaOn { get; private set; }

    /// <summary>Only there are stories played, and other knights called.</summary>
    private Cha_Control_House? Town => script_cha as Cha_Control_House;

    public static void Build(SceneObject ui)
    {
        // Wake looks the nodes below up by name, so the names must match there, and the component
        // is added only once they are in place.
        var root = new SceneObject("cinematic", ui);
        root.Add(new Panel { Depth = 60 });
        var cover = root.Node("bg_black");
        var ink = Colour.Rgb(0x1c1024);
        // Eight units higher than the gap, it reaches 4 units under each bar, so no slit shows
        // between them.
        cover.Image("night", "solid", 0, 0, Canvas.LeastWidth, PictureSize + 8).Tint(ink).Grow(1, 0);
        cover.Image("img", "", 0, 0, PictureSize, PictureSize).Object.Add(new TweenColour { From = clear, Duration = FadeSeconds });
        cover.Image("bg_h", "solid", 0, BarOut, Canvas.LeastWidth, BarHeight).Tint(ink).Grow(1, 0);
        cover.Image("bg_b", "solid", 0, -BarOut, Canvas.LeastWidth, BarHeight).Tint(ink).Grow(1, 0);
        cover.Text("txt_story", "", 0, -510, 700, 32, Ink.White, lines: 4).Object.Add(new TweenColour { From = clear, Duration = FadeSeconds });
        cover.Text("txt_speech", "", 0, -510, 620, 32, Ink.White, lines: 4);
        cover.Button("bt_skip", "story_skip", 300, 575, 160, 70, Tone.Grey).Pin(1, 1);
        root.SetLayer(Layers.Gui);
        root.Add<CinematicShow>();
    }

    /// <summary>Starts the story that the tutorial has come to, if there is one.</summary>
    public bool CheckStory()
    {
        int number = GameManager.Instance.GetStoryIndex();
        if (number < 0) return false;
        // With two knights or fewer, story 0 gives way to story 1, and the tutorial index moves
        // along with it so that both name the same story.
        if (number == 0 && KnightManager.Instance.GetCount() <= LonelyKnights)
        {
            number = LonelyStory;
            GameManager.Instance.SetTutorialIndex(LonelyStory);
        }
        var lines = AssetManager.Instance.GuildStory.GetList().Where(row => row._index == number).ToList();
        if (lines.Count == 0) return false;
        SetCoverOn(true);
        story = StartRoutine(ShowStory(lines, number));
        bg_black.Part("bt_skip").SetActive(true);
        return true;
    }

    public void SetCoverOn(bool _on)
    {
        // A repeated call changes nothing. Otherwise the flag turns before the new routine starts,
        // so a routine still sliding the other way sees it and stops.
        if (_on == cinemaOn) return;
        cinemaOn = _on;
        HideTexts();
        Object.SetActive(true);
        if (_on)
        {
            UI_Control.Instance.CloseAllUI();
            script_ui?.UnuseUIOff(true);
            script_ui?.HideTopBar(true);
            script_cha?.SetStopControl(true);
        }
        StartRoutine(_on ? CoverShowOn() : CoverShowOff());
    }

    /// <summary>Ends the story here, as if it had been told to its end.</summary>
    public void Skip()
    {
        // Finish should run once for a story: stopping the routine first keeps it from reaching
        // its own Finish, and a story that is already over is left alone.
        if (story is not { IsRunning: true }) return;
        story.Stop();
        Finish();
    }

    protected override void Wake()
    {
        bg_black = Object.Part("bg_black");
        cover_top = bg_black.Part("bg_h");
        cover_bottom = bg_black.Part("bg_b");
        txt_story = bg_black.Part<Label>("txt_story");
        txt_speech = bg_black.Part<Label>("txt_speech");
        night = bg_black.Part<Sprite>("night");
        img = bg_black.Part<Sprite>("img");
        script_cha = World.FindTag<StripControl>("Player");
        script_ui = World.FindTag<StripHub>("ui");
        // The button stays hidden until CheckStory shows it, so bars raised through SetCoverOn
        // alone offer nothing to skip.
        bg_black.Part<Button>("bt_skip").OnClick(Skip).Object.SetActive(false);
        HideTexts();
        bg_black.SetActive(false);
    }

    private void HideTexts()
    {
        foreach (var part in (ReadOnlySpan<Widget>)[txt_story, txt_speech, night, img]) part.Object.SetActive(false);
    }

    private IEnumerator CoverShowOn()
    {
        // Bars that have yet to leave come back from where they are.
        if (!bg_black.ActiveSelf) PlaceBars(BarOut);
        bg_black.SetActive(true);
        while (cinemaOn && !SlideBars(BarIn)) yield return null;
    }

    /// <summary>
    /// When the cover is called back on the way out, this leaves before the bars are hidden and the
    /// controls given back, because the new show still needs them held.
    /// </summary>
    private IEnumerator CoverShowOff()
    {
        script_ui?.RefreshAreaIndex();
        while (!SlideBars(BarOut))
        {
            yield return null;
            if (cinemaOn) yield break;
        }
        bg_black.SetActive(false);
        script_ui?.UnuseUIOff(false);
        script_ui?.HideTopBar(false);
        script_cha?.SetStopControl(false);
        // A missing main screen also counts as not ready for battle, so the main knight is
        // released then too.
        if (script_ui?.IsBattleReady() != true) Town?.ReleaseMainCha(false);
    }

    /// <summary>True when they are there.</summary>
    private bool SlideBars(float height)
    {
        PlaceBars(Maths.MoveTowards(cover_top.LocalPosition.Y, height, coverSpeed * Time.Delta));
        // The exact comparison relies on MoveTowards ending on the target itself, not merely near
        // it.
        return cover_top.LocalPosition.Y == height;
    }

    private void PlaceBars(float height)
    {
        cover_top.LocalPosition = new(0, height, 0);
        cover_bottom.LocalPosition = new(0, -height, 0);
    }

    /// <summary>
    /// Tells the lines in the order of the list. The sign of _cha picks the teller: above 0 a
    /// knight of the town speaks, below 0 the speech label stands at the line's own X while the
    /// main knight shows the emotion, and 0 is narration that fades in.
    /// </summary>
    private IEnumerator ShowStory(List<AssetStory> lines, int story)
    {
        // Pictures are painted when they are first asked for.
        foreach (var line in lines) _ = SpriteBook.Find(Pictures + line._imgName);
        // The bars need (1200 - 800) / 1000 = 0.4 seconds to come in, and the first line waits for
        // that.
        yield return Wait.Seconds((BarOut - BarIn) / coverSpeed);
        var camera = World.FindComponent<Camera_Main_House>()!;
        for (int i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            camera.SetPosX_Direct(line._chaPosX, false);
            Town?.FollowStory(camera.dx);
            ShowPicture(line._imgName);
            // Lines count from 0 within their story, so the third line of story 1 reads story1_2;
            // moving a row changes which text it gets.
            var key = $"story{story}_{i}";
            var emotion = (eEmotionKind)line._emotion;
            if (line._cha > 0)
            {
                txt_speech.Object.SetActive(false);
                Town?.StorySpeech(line._cha, key, emotion);
                if (line._motion >= 0) Town?.RndMotionReady(line._motion);
                while (Town?.IsChangingCha() == true) yield return null;
            }
            else if (line._cha < 0)
            {
                Write(txt_speech, key, line._fontSize);
                txt_story.Object.SetActive(false);
                txt_speech.Object.LocalPosition = txt_speech.Object.LocalPosition with { X = line._txtPosX };
                script_cha?.MainKnightEmotion(emotion);
            }
            else
            {
                Write(txt_story, key, line._fontSize);
                txt_speech.Object.SetActive(false);
                txt_story.GetComponent<TweenColour>()!.Restart();
            }
            if (line._motion >= 0) Town?.RndMotionReady(line._motion);
            script_cha?.SetLookPos(line._lookX);
            // A press counts only after 0.8 seconds: in a line of 3 seconds, one at 0.5 is ignored
            // and one at 1.2 ends it. Shorter lines than 0.8 run their full time.
            for (float shown = 0; shown < line._duration && !(shown > LeastLine && Input.WentDown); shown += Time.Delta)
            {
                ShrinkPicture();
                yield return null;
            }
            txt_story.GetComponent<TweenColour>()!.PlayBack();
            if (line._imgName != "") img.GetComponent<TweenColour>()!.PlayBack();
            // Lasts as long as the colour tweens set up in Build, so text and picture are gone
            // before the next line begins.
            for (float faded = 0; faded < FadeSeconds; faded += Time.Delta)
            {
                ShrinkPicture();
                yield return null;
            }
        }
        Finish();
    }

    private void Finish()
    {
        bg_black.Part("bt_skip").SetActive(false);
        GameManager.Instance.FinishStory();
        Town?.FinishStory();
        // Needed here as well, since SetCoverOn returns before its own HideTexts when the cover is
        // already off.
        HideTexts();
        SetCoverOn(false);
    }

    private void ShowPicture(string name)
    {
        night.Object.SetActive(name != "");
        // Only the dark backing is switched off for a line without a picture; the picture before
        // it has already faded at the end of its own line.
        if (name == "") return;
        img.Name = Pictures + name;
        img.Object.SetActive(true);
        img.Object.LocalScale = new(PictureScale);
        img.GetComponent<TweenColour>()!.Restart();
    }

    /// <summary>
    /// Closes a share of the remaining distance each frame, so the picture slows as it settles:
    /// from 1.2 it is at about 1.07 after one second.
    /// </summary>
    private void ShrinkPicture() => img.Object.LocalScale = Vector3.Lerp(img.Object.LocalScale, Vector3.One, Time.Delta);

    private static void Write(Label label, string key, int size)
    {
        label.Object.SetActive(true);
        label.Text = Localization.Get(key);
        // A size of 0 or less keeps the one the label has, which may come from an earlier line.
        if (size > 0) label.Size = size;
    }
}

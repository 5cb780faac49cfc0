/*
 * Plays the town's stories between two sliding bars. CheckStory collects the lines of the current
 * story, brings in the bars through SetCoverOn and starts ShowStory, which goes through the lines
 * one by one. Its own end and Skip both lead to Finish, which clears up and sends the bars out.
 * The sliding routines watch cinemaOn and give way to each other when it changes. The curtain is
 * separate from the bars and hides each change of picture.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Story;
using Drumroad.Game.House.Strip;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The two bars that frame a show in the town, and the player of its stories.</summary>
public sealed class CinematicShow : Component, ICinema
{
    /// <summary>
    /// Bar places are distances from the middle. A bar 640 high has its inner edge at 480 when in
    /// and at 880 when out; the 400 between them take 0.4 seconds.
    /// </summary>
    private const float coverSpeed = 1000, BarIn = 800, BarOut = 1200, BarHeight = 640;
    /// <summary>
    /// LeastLine is how long a line must stand before a touch can end it, so one touch does not run
    /// through several lines.
    /// </summary>
    private const float LeastLine = 0.8f, FadeSeconds = 0.4f, CutSeconds = 0.3f;
    private const float CaptionSize = 44, NoiseSize = 72, SniffSize = 56, SneezeSize = 130;
    /// <summary>The share of its sideways place that keeps a noise inside the narrowest window.</summary>
    private const float NoiseShift = .6f;
    private static readonly Colour clear = Colour.White.Fade(0);

    private SceneObject bg_black = null!, cover_top = null!, cover_bottom = null!;
    private Label txt_story = null!, txt_speech = null!;
    private Sprite curtain = null!;
    private Flashback? flashback;
    private StripControl? strip;
    private StripHub? hub;
    /// <summary>
    /// Kept so that Skip can stop the story halfway.
    /// </summary>
    private Routine? story;

    public bool cinemaOn { get; private set; }

    /// <summary>Only there are stories played, and other knights called.</summary>
    private Cha_Control_House? Town => strip as Cha_Control_House;

    public static void Build(SceneObject ui)
    {
        var root = new SceneObject("cinematic", ui);
        root.Add(new Panel { Depth = 60 });
        var cover = root.Node("bg_black");
        var ink = Colour.Rgb(0x1c1024);
        cover.Image("curtain", "solid", 0, 0, Canvas.LeastWidth, Canvas.LeastHeight).Tint(ink).Grow(1, 1);
        cover.Image("bg_h", "solid", 0, BarOut, Canvas.LeastWidth, BarHeight).Tint(ink).Grow(1, 0);
        cover.Image("bg_b", "solid", 0, -BarOut, Canvas.LeastWidth, BarHeight).Tint(ink).Grow(1, 0);
        cover.Text("txt_story", "", 0, -560, 740, CaptionSize, Ink.White, lines: 2).Object.Add(new TweenColour { From = clear, Duration = FadeSeconds });
        cover.Text("txt_speech", "", 0, 350, 700, SneezeSize, Ink.White).Object
            .Add(new TweenScale { From = new(.3f), Duration = .3f, Ease = Ease.OutBack });
        cover.Button("bt_skip", "story_skip", 280, 575, 200, 70, Tone.Grey).Pin(1, 1);
        root.SetLayer(Layers.Gui);
        root.Add<CinematicShow>();
    }

    /// <summary>
    /// Returns false, and leaves the bars alone, when no line carries the current story number.
    /// </summary>
    public bool CheckStory()
    {
        Tutorial.Instance.LeaveFirstFight();
        int number = Tutorial.Instance.GetStoryIndex();
        var lines = AssetManager.Instance.GuildStory.GetList().Where(row => row._index == number).ToList();
        if (lines.Count == 0) return false;
        // This comes first, as it hides old texts and activates the object before the story's
        // routine starts.
        SetCoverOn(true);
        story = StartRoutine(ShowStory(lines, number));
        bg_black.Part("bt_skip").SetActive(true);
        return true;
    }

    public void SetCoverOn(bool on)
    {
        // Asking for the state it already has does nothing, so no second slide is started.
        if (on == cinemaOn) return;
        cinemaOn = on;
        HideTexts();
        Object.SetActive(true);
        if (on)
        {
            // Screens and controls are shut off at once, while CoverShowOff gives them back only
            // when the bars are fully out.
            UI_Control.Instance.CloseAllUI();
            hub?.UnuseUIOff(true);
            hub?.HideTopBar(true);
            strip?.Locks |= StripLock.Film;
        }
        StartRoutine(on ? CoverShowOn() : CoverShowOff());
    }

    public void Skip()
    {
        if (story is not { IsRunning: true }) return;
        // Stopping the routine keeps it from reaching its own Finish after the one below.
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
        curtain = bg_black.Part<Sprite>("curtain");
        curtain.Alpha = 0;
        // Either of these may be missing, so their later uses are all conditional.
        strip = World.FindTag<StripControl>("Player");
        hub = World.FindTag<StripHub>("ui");
        bg_black.Part<Button>("bt_skip").OnClick(Skip).Object.SetActive(false);
        HideTexts();
        bg_black.SetActive(false);
    }

    private void HideTexts()
    {
        foreach (var part in (ReadOnlySpan<Widget>)[txt_story, txt_speech]) part.Object.SetActive(false);
    }

    private IEnumerator CoverShowOn()
    {
        // Bars that have yet to leave come back from where they are.
        if (!bg_black.ActiveSelf) PlaceBars(BarOut);
        bg_black.SetActive(true);
        while (cinemaOn && !SlideBars(BarIn)) yield return null;
    }

    /// <summary>
    /// A show that begins while the bars are leaving ends this routine early, so the film lock and
    /// the hidden controls stay as the new show has set them.
    /// </summary>
    private IEnumerator CoverShowOff()
    {
        hub?.RefreshAreaIndex();
        while (!SlideBars(BarOut))
        {
            yield return null;
            if (cinemaOn) yield break;
        }
        bg_black.SetActive(false);
        hub?.UnuseUIOff(false);
        hub?.HideTopBar(false);
        strip?.Locks &= ~StripLock.Film;
        // A missing hub counts as not ready for battle, so the main knight is released then too.
        if (hub?.IsBattleReady() != true) Town?.ReleaseMainCha(false);
    }

    /// <summary>True when they are there.</summary>
    private bool SlideBars(float height)
    {
        PlaceBars(Maths.MoveTowards(cover_top.LocalPosition.Y, height, coverSpeed * Time.Delta));
        // The exact comparison works because MoveTowards stops on the target itself. The lower bar
        // mirrors the upper, so one check serves both.
        return cover_top.LocalPosition.Y == height;
    }

    private void PlaceBars(float height)
    {
        cover_top.LocalPosition = new(0, height, 0);
        cover_bottom.LocalPosition = new(0, -height, 0);
    }

    private IEnumerator ShowStory(List<AssetStory> lines, int story)
    {
        // The scene's cover still lies over a story that begins on arrival.
        curtain.Alpha = GameManager.Instance.loadSceneOn ? 1 : 0;
        yield return null;
        for (int i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            bool isPictured = line._imgName != "";
            // The first line gets a cut, and so does each line that finds a flashback open. For
            // two pictured lines followed by two plain ones, the cuts fall before the first three:
            // the third closes the flashback, and the fourth has none to leave.
            if (i == 0 || flashback is not null)
            {
                yield return Fade(1);
                Cut(story, isPictured ? i : null);
                yield return Fade(0);
            }
            // The text is found by the line's place among its story's rows, counted from 0, so
            // reordering the rows changes which text each one gets.
            var key = $"story{story}_{i}";
            // The flashback may have raised a noise while the curtain opened, so it stays on a
            // pictured line; a plain line clears it.
            txt_speech.Object.SetActive(txt_speech.Object.ActiveSelf && isPictured);
            // Above 0, a knight speaks. At 0, or over a picture, the line is narrated. Below 0 in
            // town it is a noise that startles the knights.
            if (line._cha > 0) Town?.StorySpeech(line._cha, key, (eEmotionKind)line._emotion, line._motion);
            else if (line._cha == 0 || isPictured) Narrate(key);
            else
            {
                Cry(key, NoiseSize, line._txtPosX * NoiseShift);
                Town?.Story.Startle(line._lookX, (eEmotionKind)line._emotion, line._motion);
            }
            // The longer time wins: a duration of 2 with 3.5 seconds of reading gives 3.5. A
            // flashback still playing stretches it further, but a touch after 0.8 seconds ends
            // either.
            float seconds = MathF.Max(line._duration, Letters.ReadingSeconds(Localization.Get(key)));
            for (float shown = 0; shown < seconds || flashback?.IsPlaying == true; shown += Time.Delta)
            {
                if (shown > LeastLine && Input.WentDown) break;
                yield return null;
            }
            txt_story.GetComponent<TweenColour>()!.PlayBack();
            if (!isPictured) yield return Wait.Seconds(FadeSeconds);
        }
        // The light goes back to the time of day.
        if (StorySet.Of(story).IsNight is { } isNight && isNight != Almanac.IsNightTime()) yield return Fade(1);
        Finish();
    }

    /// <summary>Behind the curtain: to a moment of the flashback, or to the story's place in town.</summary>
    private void Cut(int story, int? moment)
    {
        txt_speech.Object.SetActive(false);
        if (moment is null)
        {
            EndFlashback();
            Town?.Story.Arrange(story);
            return;
        }
        if (flashback is null)
        {
            // Made once for a run of pictured lines, so the two events are joined once and later
            // moments reuse it.
            flashback = Flashback.Create(TownDepths.Backdrop);
            flashback.Sniffed += () => Cry("story_sniff", SniffSize);
            flashback.Sneezed += Sneeze;
        }
        flashback.Show(moment.Value);
    }

    private void Sneeze()
    {
        Cry("story_sneeze", SneezeSize);
        World.FindTag<Sound_manager>("sound")?.TempSoundLoad("sneeze", false);
    }

    private void EndFlashback()
    {
        flashback?.Object.Destroy();
        // Cleared so that ShowStory sees no open flashback and a second call does nothing.
        flashback = null;
    }

    private void Finish()
    {
        bg_black.Part("bt_skip").SetActive(false);
        EndFlashback();
        Tutorial.Instance.FinishStory();
        Town?.FinishStory();
        SetCoverOn(false);
        // Opens the curtain again, which a skip may have left half closed.
        StartRoutine(Fade(0));
    }

    private IEnumerator Fade(float to)
    {
        // A full swing takes 0.3 seconds, and a curtain already in place costs no frame.
        while (curtain.Alpha != to)
        {
            curtain.Alpha = Maths.MoveTowards(curtain.Alpha, to, Time.Delta / CutSeconds);
            yield return null;
        }
    }

    private void Narrate(string key)
    {
        txt_story.Object.SetActive(true);
        txt_story.Text = Localization.Get(key);
        txt_story.GetComponent<TweenColour>()!.Restart();
    }

    /// <summary>A noise, written into the picture.</summary>
    private void Cry(string key, float size, float x = 0)
    {
        txt_speech.Object.SetActive(true).LocalPosition = txt_speech.Object.LocalPosition with { X = x };
        (txt_speech.Text, txt_speech.Size) = (Localization.Get(key), size);
        // Restarted by hand, since a second noise may find the label already showing.
        txt_speech.GetComponent<TweenScale>()!.Restart();
    }
}

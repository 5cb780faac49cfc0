/*
 * Plays the game with random input and tells each kind of fault once. Play enters the game and
 * repeats Act until its seconds are used up; Act has Notice check the state first, then fights,
 * presses, drags, goes back, waits or restarts. Step moves the game and the counters together, so
 * waiting and tapping both use up the run. Guard turns an exception into a report, after which
 * Play enters anew. The counts in pressed lead to what is least known, and deeds gives each report
 * the latest actions.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Tools;

namespace Drumroad.Trial;

/// <summary>
/// Somebody who has never seen the game and presses whatever can be pressed, most of all what is new; clicks twice, drags, goes back in the
/// middle of a show, stays up past midnight, leaves and comes back another day. Tells each exception, each place without a way out, each text that
/// nobody wrote, each purchase that is not what it showed, and whatever a restart loses.
/// </summary>
/// <param name="isVeteran">Finds a save in which every door is open.</param>
public sealed partial class Wanderer(Playground game, int seed, bool isVeteran, Action<string> tell)
{
    private const int Looks = 60, Remembered = 25, MostHints = 20;
    private const float LongestBattle = 600, LongestStay = 1200, LongestResult = 120, LongestSilence = 60;
    private static readonly Vector2 middle = new(Canvas.LeastWidth / 2, Canvas.LeastHeight / 2);

    private readonly Random random = new(seed);
    private readonly Dictionary<string, int> pressed = [];
    private readonly Queue<string> deeds = new();
    private readonly HashSet<string> told = [];
    private string scene = "";
    /// <summary>
    /// Step lowers left and raises inScene and sinceHome, in seconds of stepped time. silence is no
    /// time: it grows by one whenever Press finds no button.
    /// </summary>
    private float left, inScene, sinceHome, silence;
    private (int, int, int, int) lastProgress;
    private int obeyed;
    private Hand? hand;

    /// <summary>Everything that was pressed, and how often.</summary>
    public IReadOnlyDictionary<string, int> Pressed => pressed;
    public int Purchases { get; private set; }
    public int Faults { get; private set; }

    /// <summary>Plays for so many seconds of the game's time.</summary>
    public void Play(float seconds)
    {
        using var receipts = new Receipts(Report);
        Guard(Enter);
        // The loop has no step of its own, because Step lowers left while the deeds run. Enter is
        // guarded too, so a failure there is reported and does not end the run.
        for (left = seconds; left > 0;)
            if (!Guard(Act)) Guard(Enter);
        Purchases += receipts.Checked;
    }

    private void Enter()
    {
        game.Restart();
        // Made only when the store holds no guild data, so coming back here after a fault or a
        // restart keeps what was played since.
        if (isVeteran && !Stores.SaveFile.Has("my_guild_data")) VeteranSave.Make();
        // The empty name makes the next Notice see a new scene, even if it is the same one as
        // before, and start the counters and the hand afresh.
        scene = "";
        Playground.World.LoadScene("Login");
        Wait(0.5f);
    }

    private bool Guard(Action deed)
    {
        try
        {
            deed();
            return true;
        }
        catch (Exception e)
        {
            // The title holds the exception's type and up to three of the game's own frames, but
            // not its message. The same failure with another message therefore counts as already
            // told.
            Report(e.GetType().Name + " " + string.Join(" < ", Frames().Matches(e.ToString()).Take(3).Select(m => m.Groups[1].Value)), e.ToString());
            return false;
        }
    }

    private void Act()
    {
        if (GameManager.Instance.loadSceneOn)
        {
            game.FinishLoading();
            return;
        }
        Notice();
        // On a stage without open screens 19 of 20 turns go to fighting; the rest try the other
        // deeds in the middle of a battle.
        if (scene == "Stage" && UI_Control.Instance.GetOpenUICount() == 0 && random.Next(20) > 0)
        {
            Fight();
            return;
        }
        // The bounds are tried from the top, so each case takes what the ones above left over. In
        // the house Press gets 200 to 649, or 45 percent; elsewhere the first case does not hold
        // and Press gets 65 percent. Leave gets 3 in 1000.
        switch (random.Next(1000))
        {
            case < 200 when scene == "House": PressTwo(); break;
            case < 650: Press(); break;
            case < 700: Click("anywhere", Anywhere()); break;
            case < 770: Drag(); break;
            case < 850: GoBack(); break;
            case < 880: StayUp(); break;
            case < 997: Wait(random.NextSingle() * 4); break;
            default: Leave(); break;
        }
    }

    /// <summary>Looks round and complains.</summary>
    private void Notice()
    {
        if (Playground.World.SceneName != scene)
        {
            (scene, inScene, sinceHome, silence) = (Playground.World.SceneName, 0, 0, 0);
            hand = Playground.World.FindTag<Cha_Control>("Player") is { } knights && scene == "Stage" ? new(Playground.World, knights, Habits.Attentive) : null;
            Note(scene == "Stage" ? $"[Stage, mode {StageManager.Instance.m_gameMode}]" : $"[{scene}]");
        }
        // Each moment in the town with nothing open starts this count again, so it tells how long
        // the player has not been back there.
        if (scene == "House" && UI_Control.Instance.GetOpenUICount() == 0 && !Dialogs.IsPopupOn()) sinceHome = 0;
        // Only time without an open screen counts against the result.
        if (scene == "Reward" && UI_Control.Instance.GetOpenUICount() > 0) inScene = 0;
        if (scene == "Reward" && inScene > LongestResult) Escape("the result leads nowhere");
        // A battle is measured by its own length, everything else by the time since the town was
        // last free.
        if (scene == "Stage" ? inScene > LongestBattle : sinceHome > LongestStay) Escape("no way out");
        if (UI_Control.Instance.GetOpenUICount() == 1 && UI_Control.Instance.IsOpenUI(eGUISetID.Popup_Detail)) Report("details without their screen", "");
        if (silence > LongestSilence) Escape("nothing can be pressed");
        // A text like "shop_title" fits the pattern of a key, while "Shop title" with its space
        // does not.
        foreach (var label in Playground.World.Roots.Where(r => r.IsActive).SelectMany(r => r.GetComponentsBelow<Label>()))
            if (label.IsShown && Unwritten().IsMatch(label.Text)) Report($"text \"{label.Text}\"", label.Object.ToString());
        if (GuildManager.Instance.GetGold() < 0 || GuildManager.Instance.GetCash() < 0) Report("debts", "");
    }

    private void Escape(string why)
    {
        string where = scene == "Stage" ? "mode " + StageManager.Instance.m_gameMode : UI_Control.Instance.FrontUI?.Name ?? "";
        Report($"{why} in {scene}, {where}", $"time runs at {Time.Scale}, {inScene:0} s in the scene");
        Enter();
    }

    private void Fight()
    {
        // Up to 60 frames in one turn, ended early when loading begins, so that Act can finish the
        // loading.
        for (int i = 0; i < 60 && !GameManager.Instance.loadSceneOn; i++)
        {
            hand?.Step();
            Step();
        }
        // Lets go of whatever the hand may still hold down, or the next deed would begin with a
        // press.
        Input.Feed(default, false);
    }

    /// <summary>Presses what the hand of the lessons points at. It must lead somewhere.</summary>
    private bool Obey(SceneObject pointer)
    {
        int lessons = Tutorial.Instance.FinishedSteps, level = GuildManager.Instance.GetLevel();
        var progress = (lessons, level, ScoreManager.Instance.GetHighStageId(), KnightManager.Instance.GetCount());
        // Any change in these four numbers shows that following the hand has led somewhere, and
        // the count begins again.
        if (progress != lastProgress) (lastProgress, obeyed) = (progress, 0);
        if (++obeyed > MostHints)
        {
            // Must come before LeadsOn, which calls Obey itself. With the count still over
            // MostHints that call would land here again; from 0, its 12 rounds at most stay below
            // the limit of 20.
            obeyed = 0;
            if (!LeadsOn()) Report($"the hand leads nowhere in step {Tutorial.Instance.GetStoryIndex()}", pointer.ToString());
            return true;
        }
        var place = middle;
        // The pointer's own place, found by looking twice from somewhere else.
        for (int i = 0; i < 3; i++)
        {
            Input.Feed(place, false);
            if (Touch.ToLocal(pointer) is not { } away) return false;
            // An offset of 2 units in X lowers place.X by twice PixelsPerUnit, and the next round
            // measures what remains.
            place -= away * Canvas.PixelsPerUnit;
        }
        Click("hand on " + pointer.Parent, place);
        return true;
    }

    /// <summary>Follows the hand alone, and closes what lies over it. False when it still wants the same after that.</summary>
    private bool LeadsOn()
    {
        int lesson = Tutorial.Instance.GetStoryIndex();
        for (int i = 0; i < MostSteps; i++)
        {
            var pointer = Playground.World.FindName("mark_tutorial");
            // Done when the town is left, the lesson has changed, or there is no lesson and no
            // hand any more.
            if (Playground.World.SceneName != "House" || Tutorial.Instance.GetStoryIndex() != lesson || lesson < 0 && pointer is null) return true;
            var front = Dialogs.Shown?.Object ?? UI_Control.Instance.FrontUI;
            // A screen in front covers the hand only if the mark is not somewhere inside that
            // screen.
            bool isCovered = front is not null && front.FindDeep("mark_tutorial") is null;
            if (pointer is null || isCovered || !Obey(pointer)) GoBack();
            Wait(Rest);
        }
        return false;
    }

    /// <summary>Of what can be pressed, mostly the least known.</summary>
    private void Press()
    {
        // Two times in five the hand is followed. If Obey cannot find its place, an ordinary press
        // follows.
        if (random.Next(5) < 2 && Playground.World.FindName("mark_tutorial") is { } pointer && Obey(pointer)) return;
        var seen = Look();
        if (seen.Count == 0)
        {
            Click("anywhere", Anywhere());
            silence += 1;
            return;
        }
        silence = 0;
        // One press in three is pure chance. Otherwise the smallest count wins, and the random
        // part below 1 chooses among equals.
        var choice = random.Next(3) == 0 ? seen.ElementAt(random.Next(seen.Count)) : seen.MinBy(s => pressed.GetValueOrDefault(s.Key) + random.NextSingle());
        pressed[choice.Key] = pressed.GetValueOrDefault(choice.Key) + 1;
        Click(choice.Key, choice.Value);
    }

    /// <summary>
    /// Tries 60 random places, so a small button can be missed and two calls can differ. Digits in
    /// the key become "#": Slot_3 and Slot_12 are both Slot_#, so a long list counts as one thing,
    /// and the last place hit stands for it.
    /// </summary>
    private Dictionary<string, Vector2> Look()
    {
        var seen = new Dictionary<string, Vector2>();
        for (int i = 0; i < Looks; i++)
        {
            var place = Anywhere();
            if (Touch.Find(Canvas.FromPixels(place)) is { } area && area.Object.GetComponent<Button>() is not null)
                seen[Numbers().Replace(area.Object.ToString(), "#")] = place;
        }
        return seen;
    }

    private void Click(string what, Vector2 place)
    {
        Remember(what);
        Tap(place);
        if (random.Next(6) == 0)
        {
            Remember("again");
            Wait(random.NextSingle() * 0.2f);
            Tap(place);
        }
        if (InputLock.IsOn && !GameManager.Instance.loadSceneOn && random.Next(2) == 0)
        {
            Note("[back during a show]");
            GoBack();
        }
        // Some are impatient.
        Wait(random.Next(3) == 0 ? 0.05f : random.NextSingle());
    }

    private void Tap(Vector2 place)
    {
        // Held for three frames and released in a fourth.
        for (int i = 0; i < 3; i++) Feed(place, true);
        Feed(place, false);
    }

    /// <summary>Sits before an open screen until the day has only a moment left.</summary>
    private void StayUp()
    {
        if (UI_Control.Instance.FrontUI is not { } screen) return;
        Note($"[midnight over {screen.Name}]");
        // Stops up to two seconds before the day ends, so that midnight falls into the next deeds.
        // With 1 second left and 1.5 taken off, Max makes it 0 instead of a negative sleep.
        game.Sleep(TimeSpan.FromSeconds(Math.Max(0, NetUser.Tomorrow() - random.NextSingle() * 2)));
    }

    private void Drag()
    {
        Vector2 from = Anywhere(), to = Anywhere();
        Remember($"drag {from:0} {to:0}");
        for (float way = 0; way <= 1; way += 0.1f) Feed(Vector2.Lerp(from, to, way), true);
        Feed(to, false);
    }

    private void GoBack()
    {
        Remember("back");
        Input.Feed(middle, false, back: true);
        Step();
        Feed(middle, false);
        Wait(0.3f);
    }

    private void Leave()
    {
        var before = Belongings();
        bool hadSave = SceneManager.Instance.bLoadUserData;
        game.Restart();
        if (hadSave)
        {
            // Loaded and compared before any sleep or Enter, so that only the restart lies between
            // the two descriptions.
            SceneManager.Instance.LoadUserData();
            var after = Belongings();
            if (after != before) Report("a restart changes what the player has", $"{before}\n{after}");
        }
        Remember("restart");
        if (random.Next(2) == 0) game.Sleep(TimeSpan.FromHours(random.Next(1, 40)));
        Enter();
    }

    /// <summary>
    /// Two such texts are compared as a whole. Knights are sorted by code, so their order in the
    /// list does not matter; items keep theirs, and a changed order counts as a difference.
    /// </summary>
    private static string Belongings()
    {
        var guild = GuildManager.Instance;
        var bags = Enumerable.Range(0, 5).Select(slot => InvenManager.Instance.GetItemCount(InvenManager.GetSlotType(slot)));
        var knights = KnightManager.Instance.ltKnightPlayer.OrderBy(k => k.code).Select(k => $"{k.code}:{k.level}:{k.weaponLevel}");
        var items = GuildItemManager.Instance.itemList.Select(i => $"{i.GetCode()}:{i.GetCount()}");
        return $"gold {guild.GetGold()} gems {guild.GetCash()} medals {guild.GetCoin()} level {guild.GetLevel()} "
            + $"knights {string.Join(' ', knights)} pieces {string.Join(' ', bags)} items {string.Join(' ', items)}";
    }

    private Vector2 Anywhere() => new(random.NextSingle() * Screen.Width, random.NextSingle() * Screen.Height);

    private void Wait(float seconds)
    {
        // Rounds up to whole steps: 0.12 seconds take three steps of 0.05, zero takes none.
        for (; seconds > 0; seconds -= 0.05f) Step(0.05f);
    }

    private void Feed(Vector2 place, bool isDown)
    {
        Input.Feed(place, isDown);
        Step();
        // What went down or up did so in this frame only.
        Input.Feed(place, isDown);
    }

    private void Step(float seconds = Playground.Frame)
    {
        game.Step(seconds);
        left -= seconds;
        inScene += seconds;
        sinceHome += seconds;
    }

    /// <summary>Something that is counted along with the presses.</summary>
    private void Note(string happening)
    {
        pressed[happening] = pressed.GetValueOrDefault(happening) + 1;
        Remember(happening);
    }

    private void Remember(string deed)
    {
        deeds.Enqueue(deed);
        if (deeds.Count > Remembered) deeds.Dequeue();
    }

    private void Report(string fault, string details)
    {
        // Only the title decides what is new; the same title with other details is dropped and not
        // counted in Faults.
        if (!told.Add(fault)) return;
        Faults++;
        tell($"{fault}\n{details}\n  after: {string.Join(" | ", deeds)}\n");
    }

    /// <summary>
    /// From "at Drumroad.Game.Ui.Shop.Open(" this captures "Shop.Open": the namespaces are skipped,
    /// the last two names stay.
    /// </summary>
    [GeneratedRegex(@"at Drumroad\.(?:\w+\.)*(\w+\.[\w<>]+)")]
    private static partial Regex Frames();
    /// <summary>Keys, not sentences.</summary>
    [GeneratedRegex(@"^[a-zA-Z]+_[\w]+$")]
    private static partial Regex Unwritten();
    [GeneratedRegex(@"\d+")]
    private static partial Regex Numbers();
}

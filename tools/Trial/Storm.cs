/*
 * Rage listens to the scenes that the game asks for and calls Fight once for each battle. Fight
 * enters a random stage, gathers a few timed deeds and steps the game until the next scene loads,
 * doing each deed when its moment comes and then watching what returns to normal. Enter renews the
 * knights and the hand, which the other methods use, so it has to come first. The storm's own
 * choices come from one seeded generator, so adding or moving a draw changes all that follow it.
 */
using System.Numerics;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Trial;

/// <summary>
/// Lets two or three things of a battle that mostly come one by one fall within half a second. The battle must still end once, with one result,
/// and time, light, view, armour and reins must come back to where they were.
/// </summary>
public sealed class Storm(Playground game, int seed, Action<string> tell)
{
    /// <summary>
    /// The storm breaks between Earliest and Latest, and BackWithin counts from that moment, not
    /// from the last deed.
    /// </summary>
    private const float Earliest = 3, Latest = 60, Span = 0.5f, BackWithin = 25, Endless = 400, ScreenStays = 1;
    /// <summary>Seconds between the clicks of a quick finger, and those of a drag to the edge.</summary>
    private const float ClickEvery = 0.12f, DragTime = 0.4f;
    private const int Chapters = 40, MostDeeds = 3;
    private static readonly Vector2 upright = new(800, 1280), wide = new(1280, 800), rest = new(400, 420), toTheEdge = new(360, 0);

    /// <summary>
    /// The first entry must stay the explorer's, as Fight favours index 0 and Enter gives that mode
    /// a random stage instead of looking up the code.
    /// </summary>
    private static readonly (int Mode, int Stage)[] battles =
    [
        (GAMEMODE.EXPLORE, 0), (GAMEMODE.CORP, 110010501), (GAMEMODE.RESCUE, 110020101), (GAMEMODE.COLLECT, 110020401), (GAMEMODE.ESCORT, 110020201),
        (GAMEMODE.TRANSPORT, 110020301), (GAMEMODE.DUNGEON, 110020501), (GAMEMODE.PVP, 0), (GAMEMODE.PVPCONTROL, 110040102), (GAMEMODE.WEEKLY, 110022801),
        (GAMEMODE.DEFENSE, 110040101), (GAMEMODE.UNDEAD, 110015301), (GAMEMODE.RAID_CLAN, 110040103),
    ];

    private readonly Random random = new(seed);
    private readonly List<string> results = [];
    private Cha_Control knights = null!;
    private Hand hand = null!;
    /// <summary>
    /// Set by the "escape" deed and used up by the next Frame, so that back is pressed for one
    /// frame only.
    /// </summary>
    private bool goesBack;
    private float screenOpen;

    public int Faults { get; private set; }

    /// <summary>Fights so many battles.</summary>
    public void Rage(int battles)
    {
        // The list itself takes the names, so it may be cleared but not replaced while Rage runs.
        StageManager.SceneWanted += results.Add;
        for (int i = 0; i < battles; i++) Fight();
        StageManager.SceneWanted -= results.Add;
    }

    private void Fight()
    {
        // Half of the draws take the explorer outright and the rest choose among all 13, which
        // gives it 7 battles in 13.
        var (mode, code) = battles[random.Next(2) == 0 ? 0 : random.Next(battles.Length)];
        var deeds = new List<string>();
        string Name() => $"mode {mode}, {string.Join(", ", deeds)}";
        try
        {
            Enter(mode, code);
            var storm = Gather();
            bool isStranded = random.Next(3) == 0;
            if (isStranded) storm.AddRange(CastAll());
            bool awaitsBoss = random.Next(2) == 0;
            // A negative value of since means that the storm has not broken yet. When it awaits
            // the boss, the boss's appearance can only bring the start forward; the drawn time
            // still holds if no boss comes.
            float begins = Earliest + random.NextSingle() * (Latest - Earliest), passed = 0, since = -1;
            HashSet<string> away = ["time", "light", "view", "armour", "reins"];
            while (!GameManager.Instance.loadSceneOn)
            {
                if (passed > Endless) throw new TimeoutException("It does not end.");
                if (since < 0 && (passed > begins || awaitsBoss && knights.Referee.Boss.bossAppear))
                {
                    since = 0;
                    if (isStranded) Strand();
                }
                if (since >= 0)
                {
                    // Copied, because deeds are removed from the list on the way. Deeds that fall
                    // due in the same frame are done together.
                    foreach (var deed in storm.Where(d => d.At <= since).ToArray())
                    {
                        storm.Remove(deed);
                        deeds.Add($"{deed.Name} at {deed.At:0.00}");
                        deed.Do();
                    }
                    since += Playground.Frame;
                }
                // Casts added for a stranded team may come later than Span if there are many
                // knights, so the list must be empty too.
                bool isOver = storm.Count == 0 && since >= Span;
                // Whoever touches the road again takes the reins back, so the hand rests until all is well.
                Frame(rests: isOver ? since < BackWithin && away.Count > 0 : isStranded && since >= 0);
                passed += Playground.Frame;
                if (!isOver) continue;
                // Names only leave the set: each thing has to be seen back once, not all of them
                // at the same moment.
                away.RemoveWhere(IsBack);
                // The window is one frame wide, so that a missing thing is reported once and not
                // in each later frame. A battle that is finished or out of time by then is not
                // judged.
                if (since is > BackWithin and < BackWithin + Playground.Frame && !knights.stageFinish && knights.Referee.Clock.TimeLeft > 0)
                    foreach (string thing in away) Report($"{thing} does not come back", Name());
            }
            // Entering asks for "Stage" and the end for "Reward". A battle that ended twice would
            // show a further name here.
            if (!results.SequenceEqual(["Stage", "Reward"])) Report("it ends in " + string.Join(", ", results), Name());
            if (Time.Scale != 1) Report("time stays behind", Name());
            game.FinishLoading();
        }
        catch (Exception e)
        {
            // A failure counts as one fault, and the next battle begins in a restarted game.
            Report(e.GetType().Name, $"{Name()}\n{e}");
            game.Restart();
        }
    }

    private void Enter(int mode, int code)
    {
        // An earlier "resize" may have left the screen wide.
        Screen.Resize((int)upright.X, (int)upright.Y);
        var jobs = Enumerable.Range(1, defKnightJob.MAX - 1).OrderBy(_ => random.Next()).Take(KnightManager.TeamSize).ToArray();
        var squad = new Squad(jobs);
        var stages = AssetManager.Instance.StageList;
        var road = stages.FindStage(1 + random.Next(Chapters), 1 + random.Next(6))!;
        // The share lies between 0.4 and 1.4, from far too weak to stronger than the stage asks.
        squad.Train(road, 0.4f + random.NextSingle());
        squad.DressUp(random);
        foreach (var (slot, knight) in squad.Team.Index()) KnightManager.Instance.SetWeeklyTeamPlayer(slot, knight);
        Stores.Preferences.SetInt("autoSkill", random.Next(2));
        GuildManager.Instance.SetHeartAllMax();
        // Cleared before the stage is set, so that the list holds this battle's scenes from the
        // first on.
        results.Clear();
        var stage = mode == GAMEMODE.EXPLORE ? road : stages.FindCode(code);
        if (!StageManager.Instance.SetStageMode(mode, stage)) throw new InvalidOperationException("It does not begin.");
        game.FinishLoading();
        // The game's own chance is seeded from the storm's generator, and only after loading, so
        // that draws made while loading do not shift the battle.
        Chance.Seed(random.Next());
        knights = Playground.World.FindTag<Cha_Control>("Player")!;
        hand = new(Playground.World, knights, random.Next(2) == 0 ? Habits.Attentive : Habits.Careless);
    }

    /// <summary>
    /// Deeds pick their knight when they are done, not when they are gathered. "Time up" leaves one
    /// second on the clock: with 40 left it adds -39.
    /// </summary>
    private List<(float At, string Name, Action Do)> Gather()
    {
        var referee = knights.Referee;
        int Somebody() => random.Next(knights.allyChaCount);
        (string Name, Action Do)[] deeds =
        [
            ("cast", () => Cast(Somebody())), ("cast", () => Cast(Somebody())), ("clear the road", ClearRoad),
            ("fall", () => knights.DeadReady(Somebody())), ("fall", () => knights.DeadReady(Somebody())),
            ("all fall", () => { for (int i = 0; i < knights.allyChaCount; i++) knights.DeadReady(i); }),
            ("boss dies", knights.BossKillDirect), ("time up", () => referee.Clock.PlusTime(1 - referee.Clock.TimeLeft)),
            ("escape", () => goesBack = true), ("look away", () => Screen.IsWatched = false),
            ("resize", () => Screen.Resize((int)wide.X, (int)wide.Y)),
        ];
        // Draws two or three deeds, and the same one may come twice. "Cast" and "fall" stand in
        // the table twice, so each has 2 chances in 11.
        return [.. Enumerable.Range(0, 2 + random.Next(MostDeeds - 1)).Select(_ => deeds[random.Next(deeds.Length)])
            .Select(deed => (random.NextSingle() * Span, deed.Name, deed.Do)).OrderBy(deed => deed.Item1)];
    }

    /// <summary>
    /// Three knights click at 0.12, 0.24 and 0.36 seconds, in random order.
    /// </summary>
    private IEnumerable<(float At, string Name, Action Do)> CastAll() => Enumerable.Range(0, knights.allyChaCount).OrderBy(_ => random.Next())
        .Select((caster, i) => ((i + 1) * ClickEvery, $"{caster} casts at the edge", (Action)(() => ClickPortrait(caster))));

    private void ClickPortrait(int caster)
    {
        knights.Referee.Vitals.ChargeUltimate(caster, 1);
        var portrait = Playground.World.FindName("portraits_ally")!.Child(caster)!.Position;
        // Press and release each get a frame of their own, or the game would see no click.
        foreach (bool isDown in (bool[])[true, false])
        {
            Input.Feed(Canvas.ToPixels(new(portrait.X, portrait.Y)), isDown);
            game.Step();
        }
    }

    private void Cast(int caster)
    {
        knights.Referee.Vitals.ChargeUltimate(caster, 1);
        knights.UltimateSkillCast(caster);
    }

    /// <summary>Leads the knights to the edge of the road, clears it and lets go.</summary>
    private void Strand()
    {
        // The finger ends at x 760 or 40 on a screen 800 wide.
        var edge = random.Next(2) == 0 ? rest + toTheEdge : rest - toTheEdge;
        Input.Feed(rest, false);
        game.Step();
        for (float t = 0; t < DragTime; t += Playground.Frame)
        {
            // The first frame presses at the resting point, so that the jump to the edge is a drag
            // and not a touch there.
            Input.Feed(t == 0 ? rest : edge, true);
            game.Step();
        }
        ClearRoad();
        Input.Feed(rest, false);
    }

    private void ClearRoad()
    {
        // Copied first, since destroying things can change the list of the living.
        foreach (var thing in knights.Referee.Road.Slots.Live.ToArray())
        {
            // Bosses are spared; other monsters and hurdles go.
            if (thing.GetComponent<Enemy_Control>() is { enemyKind: < EnemyKind.Boss } monster) monster.Crash(0);
            thing.GetComponent<Hurdle_Move>()?.DestroyObj(0);
        }
    }

    /// <summary>Plays on, takes every offer to get up, and closes what has opened after a while.</summary>
    private void Frame(bool rests)
    {
        bool isOpen = UI_Control.Instance.GetOpenUICount() > 0;
        screenOpen = isOpen ? screenOpen + Playground.Frame : 0;
        // While a screen is open the hand does nothing. Back is pressed on an "escape" or once the
        // screen has stood for over a second; the count then starts anew, so a screen that stays
        // gets another second before the next press.
        if (isOpen) Input.Feed(default, false, back: goesBack || screenOpen > ScreenStays);
        else
        {
            if (rests) Input.Feed(Input.Pointer, false);
            else hand.Step();
            // Repeats the pointer as it was just fed, so that back is added without lifting the
            // finger.
            if (goesBack) Input.Feed(Input.Pointer, Input.IsDown, back: true);
        }
        if (screenOpen > ScreenStays) screenOpen = 0;
        goesBack = false;
        game.Step();
        // "Look away" thus lasts for a single step.
        Screen.IsWatched = true;
        if (knights.stageFinish && !knights.Referee.IsOver) knights.Revive();
    }

    /// <summary>
    /// The view may be that of the boss if one has appeared and the mode has such a view. Fallen
    /// knights do not count for the armour. Any name without an arm of its own is judged as the
    /// reins, so a new thing in Fight's set needs one here.
    /// </summary>
    private bool IsBack(string thing) => thing switch
    {
        "time" => Time.Scale == 1,
        "light" => Playground.World.FindName("darkSky") is not { ActiveSelf: true },
        "view" => knights.Referee.Mode is var mode && Playground.World.FindComponent<Camera>() is { Omitted: 0 } camera
            && MathF.Abs(camera.FieldOfView - (knights.Referee.Boss.bossAppear ? mode.BossView ?? mode.View : mode.View).Lens) < 1,
        "armour" => knights.cha.All(fighter => !fighter._life || !fighter._superArmor && !fighter._attackStop && !fighter._fixPos),
        _ => knights.autoOn,
    };

    private void Report(string fault, string details)
    {
        Faults++;
        tell($"{fault}: {details}");
    }
}

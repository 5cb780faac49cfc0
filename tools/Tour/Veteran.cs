/*
 * Describes the longest tour as one lazy chain of stops, which Guide pulls along. The methods are
 * iterators: the code between two yields runs only when the stop before it is reached, so game
 * objects are looked up and state is changed at that point of the journey and not when the chain
 * is built. Most visits go through Open, which clicks its way to a screen and checks it, and are
 * followed by BareTown, so that the next path of buttons starts from the town without windows.
 * Order matters, since each part relies on where the last one ended.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;
using Drumroad.Tools;

namespace Drumroad.Tour;

/// <summary>With every door open: each screen of the hub, a duel, the photo, the cloud copy, other languages and the clan hall.</summary>
internal sealed class Veteran(Guide guide)
{
    private const double Glance = 1;

    /// <summary>The buttons that lead to a screen, from where the door before has left the hand.</summary>
    private static readonly (string Buttons, eGUISetID Screen)[] doors =
    [
        ("set_level", eGUISetID.GuildlReward),
        ("bt_relay", eGUISetID.Present3),
        ("bt_shop_lvUp", eGUISetID.Shop_LevelUp),
        ("bt_shop_wing", eGUISetID.Shop_SpecialWing),
        ("bt_shop_newPackage", eGUISetID.Shop_NewPackage),
        ("row/bt_mission", eGUISetID.DailyMission),
        ("bt_book", eGUISetID.Book),
        ("bt_shop", eGUISetID.Shop),
        ("bt_inven", eGUISetID.InvenGuildItem),
        ("bt_mail", eGUISetID.MailList),
        ("bt_gacha", eGUISetID.GachaShop),
        ("bt_gacha bt_rate", eGUISetID.GachaRate),
        ("ui_nameCard", eGUISetID.KnightInfo),
        ("ui_nameCard set_costume/slot0", eGUISetID.InvenEquip),
        ("ui_nameCard bt_craft", eGUISetID.UpgradeWeapon),
        ("bt_menu bt_present", eGUISetID.Present),
        ("bt_menu bt_present bt_other", eGUISetID.Present2),
        ("bt_menu bt_achievements", eGUISetID.Milestones),
        ("bt_battle bt_explore", eGUISetID.GameMode_Explore),
        ("bt_explore bt_world", eGUISetID.World),
        ("bt_explore bt_reward", eGUISetID.StageReward),
        ("set1/bt_mission bt_quest", eGUISetID.Quest),
        ("bt_weekly", eGUISetID.Weekly),
        ("bt_defense bt_team", eGUISetID.TeamSet),
        ("bt_defense", eGUISetID.GameMode_Defense),
        ("bt_undead", eGUISetID.GameMode_Undead),
        ("bt_arena", eGUISetID.Arena),
        ("bt_raid", eGUISetID.ClanRaid),
        ("bt_raid bt_treasure", eGUISetID.ClanTreasure),
        ("bt_raid window/bt_shop", eGUISetID.ShopMaterial),
    ];

    /// <summary>One language of each way of setting text: shaped, without spaces, and with the longest words.</summary>
    private static readonly string[] languages = ["tl", "jp", "de"];

    private static UI_Control Screens => UI_Control.Instance;

    /// <summary>
    /// The count is asked again every frame, so the nudges go on until the last of several stacked
    /// windows is gone. A question with bt_ok is answered first; Escape is only the second choice.
    /// </summary>
    private static Stop BareTown => new("the town without a window", () => Screens.GetOpenUICount() == 0, () =>
    {
        if (!Hand.Press("bt_ok")) Hand.Back();
    });

    /// <summary>
    /// Concat asks for the stops of a part only after the part before has run out. VisitKeepers can
    /// therefore look for the hub, which must already be there.
    /// </summary>
    public IEnumerable<Stop> Way() => Arrive()
        .Concat(VisitKeepers())
        .Concat(doors.SelectMany(door => Open(door.Buttons, door.Screen).Append(BareTown)))
        .Concat(Duel())
        .Concat(TakePhoto())
        .Concat(SaveAndLoad())
        .Concat(ChangeLanguage())
        .Concat(VisitHall())
        .Append(Newcomer.WayOut);

    private IEnumerable<Stop> Arrive()
    {
        yield return Stop.Scene("Login");
        // The save is made once the title scene is up and before anything leaves it, so that the
        // town is entered with the veteran's data.
        VeteranSave.Make();
        VeteranSave.SkipGreetings();
        foreach (var stop in EnterTown(Newcomer.LeaveTitle)) yield return stop;
        // Seeing the name card is the proof of being home; until it can be pressed, the nudge
        // tries the corner button.
        yield return new("the way home from the gate", () => Hand.PlaceOf("ui_nameCard") is not null, () => Hand.Press("corner/bt_home"));
    }

    private IEnumerable<Stop> EnterTown(Action nudge)
    {
        yield return Stop.Scene("House", nudge);
        yield return guide.Look("town");
        yield return BareTown;
    }

    /// <summary>These open at figures in the town or for a player who lacks a knight, so the hub is asked for them.</summary>
    private IEnumerable<Stop> VisitKeepers()
    {
        var hub = World.Current.FindComponent<UI_House>()!;
        (Action Ask, eGUISetID Screen)[] visits =
            [(hub.UIOn_Roulette, eGUISetID.Roulette), (hub.UIOn_Dispatch, eGUISetID.Dispatch), (hub.UIOn_BuyCha, eGUISetID.set_buyCha)];
        foreach (var (ask, screen) in visits)
        {
            // Asks for the screen directly, so Open gets no buttons: the empty string splits into
            // nothing and only the checks remain.
            ask();
            foreach (var stop in Open("", screen).Append(BareTown)) yield return stop;
        }
    }

    private IEnumerable<Stop> Open(string buttons, eGUISetID screen)
    {
        // "bt_menu bt_present" becomes two stops, one click each. A click has no nudge, so a
        // button that never comes within reach ends the tour by its time limit.
        foreach (string button in buttons.Split(' ', StringSplitOptions.RemoveEmptyEntries)) yield return Stop.Click(button);
        yield return new($"the screen {screen}", () => Screens.IsOpenUI(screen));
        yield return guide.Look($"{screen}", Glance);
        // Asked again after the glance, because a screen may open and then close by itself; in
        // that case this stop is not reached.
        yield return new($"{screen} still open", () => Screens.IsOpenUI(screen));
    }

    private IEnumerable<Stop> Duel()
    {
        foreach (var stop in Open("set2/bt_back bt_pvp", eGUISetID.GameMode_Pvp)) yield return stop;
        yield return Stop.Click("bt_search_free");
        yield return Stop.Click("bt_stageStart");
        yield return Stop.Scene("Stage");
        yield return guide.Look("duel");
        yield return Stop.Scene("Reward");
        yield return guide.Look("result");
        // The nudge is what leads from the result back to the town; EnterTown itself only waits,
        // looks and clears the windows.
        foreach (var stop in EnterTown(LeaveResult)) yield return stop;

        // The trophy has to be opened first.
        static void LeaveResult()
        {
            if (!Hand.Press("bt_home", "bt_ok")) Hand.PressAt(0, -200);
        }
    }

    private IEnumerable<Stop> TakePhoto()
    {
        foreach (var stop in Open("bt_menu bt_screenShot", eGUISetID.ScreenShot)) yield return stop;
        yield return Stop.Click("bt_shot");
        // The click alone proves nothing, so the tour waits until the photo can be loaded again.
        yield return new("the photo's file", () => Photo.Load() is not null);
        yield return BareTown;
    }

    private IEnumerable<Stop> SaveAndLoad()
    {
        // Remembered before anything is saved; the last stop of this part compares against it.
        long gold = GuildManager.Instance.GetGold();
        foreach (var stop in Open("bt_menu bt_option", eGUISetID.OptionInfo)) yield return stop;
        // A copy with less play time is refused, and that time goes on in steps: both have to fall within one.
        long played = SavedGame.PlayTime;
        // Waiting for a fresh step leaves nearly a whole step for saving, emptying the purse and
        // loading.
        yield return new("the next step of the play time", () => SavedGame.PlayTime > played);
        yield return Stop.Click("bt_save");
        yield return Stop.Click("bt_ok");
        // What is lost now must come back with the copy.
        GuildManager.Instance.GetData().SetGold(0);
        // The zero has to reach the stored game too, or the old gold could come back from there
        // and the last check would pass without the copy.
        GuildManager.Instance.SaveGameData();
        yield return Stop.Click("bt_load");
        // Loading leads back to the title; the nudge confirms whatever is asked on the way.
        yield return Stop.Scene("Login", () => Hand.Press("bt_yes", "bt_ok"));
        foreach (var stop in EnterTown(Newcomer.LeaveTitle)) yield return stop;
        yield return new("the gold of the copy", () => GuildManager.Instance.GetGold() == gold);
    }

    private IEnumerable<Stop> ChangeLanguage()
    {
        foreach (var stop in Open("bt_menu bt_option", eGUISetID.OptionInfo)) yield return stop;
        foreach (string code in languages)
        {
            // Read while the settings are still in the language before: for "jp" this is the title
            // in "tl".
            string before = Title;
            yield return Stop.Click("bt_language");
            yield return Stop.Click(code);
            // The code shows that the language was chosen, the title that the open screen was
            // written anew. A language added to the list therefore needs a title that differs from
            // its predecessor's, or this stop is never reached.
            yield return new($"the settings in {code}", () => Language.Current.Code == code && Title != before);
            yield return guide.Look($"language-{code}", Glance);
        }
        yield return BareTown;
    }

    /// <summary>No button leads there.</summary>
    private IEnumerable<Stop> VisitHall()
    {
        // Runs when the tour arrives here, after the settings are closed, and only starts the
        // move; the next stop waits for its end.
        GameManager.Instance.MoveScene("Clan");
        yield return Stop.Scene("Clan");
        yield return guide.Look("hall");
        yield return Stop.Click("bt_town");
        yield return Stop.Scene("House");
    }

    /// <summary>
    /// The first visible label below the settings stands for the title, so this may be asked only
    /// while that screen exists.
    /// </summary>
    private static string Title => Screens.GetUIObj(eGUISetID.OptionInfo)!.GetComponentsBelow<Label>().First(label => label.IsShown).Text;
}

/*
 * Follows the pointing hand of the tutorial through its town lessons, as a player would. Begin
 * prepares the world for one lesson and loads the town; WaitForHand then runs the world until a
 * hand can be followed, and the test clicks at its place. This repeats until the lesson is
 * finished or a limit on presses is reached. Other tests leave the path on purpose, or look at
 * when the praise and the page on duels appear.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Tests.House;

public sealed class GuideTests : TownFixture
{
    /// <summary>
    /// Bounds each loop of presses, so that a hand that leads in circles fails the test instead of
    /// hanging it.
    /// </summary>
    private const int MostPresses = 12;
    private const float LongestShow = 30;

    public GuideTests() => SceneManager.Instance.StartScene(eSceneType.House);

    /// <summary>
    /// Gives one test case for each tutorial row with action 1 that does not belong to a stage.
    /// </summary>
    public static TheoryData<int> TownSteps =>
        [.. AssetManager.Instance.Tutorial.GetList().Where(step => step is { _action: 1, _isStage: 0 }).Select(step => step._index)];

    /// <summary>Whoever presses where the hand points gets through, also one who presses everything twice and keeps going back.</summary>
    [Theory]
    [MemberData(nameof(TownSteps))]
    public void The_hand_leads_through_every_step(int step)
    {
        Begin(AssetManager.Instance.Tutorial[step]!);
        Assert.Equal(step, Tutorial.Instance.TownStep);
        var way = new List<string>();
        for (int press = 0; !IsDone(step); press++)
        {
            // The message lists the buttons pressed so far, which shows where the hand got stuck.
            Assert.True(press < MostPresses, string.Join("\n", way));
            var hand = WaitForHand(step);
            // A lesson can finish while waiting, without a further press; there is then no hand to
            // look for.
            if (IsDone(step)) return;
            Assert.True(hand?.Parent!.GetComponent<Button>() is not null, $"After {string.Join(", ", way)} nothing is pointed at.");
            way.Add(hand.Parent!.ToString());
            var place = new Vector2(hand.Position.X, hand.Position.Y);
            // Presses 1, 5 and 9, counted from zero, are the clumsy ones: a double click, then a
            // step back and a closed box. The next hand must lead on from wherever that ends.
            bool isClumsy = press % 4 == 1;
            if (isClumsy) Pointer.DoubleClick(place);
            else Pointer.Click(place);
            Run(1);
            if (!isClumsy) continue;
            Pointer.Back();
            Dialogs.ClosePopup();
        }
    }

    [Theory]
    [InlineData(TutorialStep.WearGlasses)]
    [InlineData(TutorialStep.UpgradeHeadwear)]
    public void The_hand_leads_back_from_picking_pieces(int step)
    {
        Begin(AssetManager.Instance.Tutorial[step]!);
        // Follows the hand only until the button for picking several pieces is in view, then
        // leaves the path by pressing it.
        for (int press = 0; press < MostPresses && World.FindName("bt_multi") is null; press++) Follow();
        Pointer.Click(World.FindName("bt_multi")!);
        Assert.NotNull(World.FindName("set_multiSelect"));
        // One press at the hand must end the picking.
        Follow();
        Assert.Null(World.FindName("set_multiSelect"));

        void Follow()
        {
            var hand = WaitForHand(step)!;
            Pointer.Click(new Vector2(hand.Position.X, hand.Position.Y));
            Run(1);
        }
    }

    [Fact]
    public void The_lesson_of_upgrading_leads_to_a_hat_that_can_be_paid()
    {
        Begin(AssetManager.Instance.Tutorial[TutorialStep.UpgradeHeadwear]!);
        var hats = InvenManager.Instance.GetItemList(defEquipSlotType.Costume1)!;
        var gift = new CUserRewardPacket(showUI: false);
        var helmets = AssetManager.Instance.EquipList.FindAll(row => row._resName.StartsWith("hair_Knight"));
        // Adds a helmet of grade 1 and one of grade 4. The hand must lead to the upgrade of the
        // grade 1 piece.
        foreach (int grade in (int[])[1, 4]) gift.AddReward(defRewardType.EquipItem, helmets.First(row => row._grade == grade)._code, 1);
        RewardManager.Instance.Create(gift);
        for (int press = 0; press < MostPresses && WaitForHand(TutorialStep.UpgradeHeadwear) is { } hand; press++)
        {
            Pointer.Click(new Vector2(hand.Position.X, hand.Position.Y));
            Run(1);
        }
        Run(3);
        Assert.Equal(1, Assert.Single(hats, hat => hat.Data.upgrade > 0).GetGrade());
    }

    [Fact]
    public void The_praise_for_a_lesson_waits_until_its_screen_and_page_are_closed()
    {
        Begin(AssetManager.Instance.Tutorial[TutorialStep.LevelUp]!);
        var hub = World.FindTag<UI_House>("ui")!;
        for (int press = 0; press < MostPresses && WaitForHand(TutorialStep.LevelUp) is { } hand && !IsDone(TutorialStep.LevelUp); press++)
        {
            Pointer.Click(new Vector2(hand.Position.X, hand.Position.Y));
            Run(1);
        }
        // The lesson is done, but its screen is still open, so no praise may show yet.
        Assert.Null(World.FindName("txt_tutorialFinish"));
        Run(4);
        Pointer.Back();
        Run(1);
        // Closing the screen brings up a page first. The praise comes only after that page is
        // confirmed.
        Assert.True(hub.GetSubTutorial());
        var okay = World.FindName("tutorialsub")!.Part("window/bt_ok").Position;
        Pointer.Click(new Vector2(okay.X, okay.Y));
        Run(.5f);
        Assert.True(World.FindName("txt_tutorialFinish")?.IsActive);
    }

    [Fact]
    public void The_page_on_duels_waits_for_who_fights_at_once()
    {
        Begin(AssetManager.Instance.Tutorial[TutorialStep.Duel]!);
        UI_Control.Instance.StartUI(eGUISetID.GameMode_Pvp);
        Run(1);
        // The town is loaded twice. The first time the page shows and is confirmed; the second
        // time it must stay away.
        foreach (bool isRead in (bool[])[false, true])
        {
            World.LoadScene("House");
            Run(1);
            UI_Control.Instance.CloseAllUI();
            Run(.5f);
            Assert.Equal(!isRead, World.FindTag<UI_House>("ui")!.GetSubTutorial());
            if (!isRead) Pointer.Click(World.FindName("tutorialsub")!.Part("window/bt_ok"));
        }
    }

    private void Begin(AssetTutorial row)
    {
        if (row._con_stageNum > 0) ScoreManager.Instance.ClearStage(AssetManager.Instance.StageList.FindStage(1, 1)!.ID, 100, 3, true);
        BeginLesson(row._index);
        Crypto.SetPrefsInt("GuildLvUp", 0);
        Stores.SaveFile.SetBool("review", true);
        Enter(row._con_chaCount > 0 ? row._con_chaCount : 3);
        BuildManager.Instance.BeginDay();
        TakeRewardOf(row._index - 1);
        // Taking the earlier reward switches to the lesson before, so the wanted one is begun
        // again. The scene loads last, so that the town is built with all of this in place.
        BeginLesson(row._index);
        World.LoadScene("House");
        Run(.5f);
    }

    /// <summary>Some steps use what the one before has brought.</summary>
    private static void TakeRewardOf(int step)
    {
        // Nothing to take before the first step, or when the player has no building of the kind
        // named in that step.
        if (step < 0 || BuildManager.Instance.FindID(AssetManager.Instance.Tutorial[step]!._buildId) is not { } building) return;
        BeginLesson(step);
        var packet = new CUserRewardPacket(defRewardPacket.Product);
        packet.rewardList.AddRange(LifeItemManager.Instance.RewardItem_House(building, out _));
        RewardManager.Instance.Create(packet);
    }

    private static bool IsDone(int step) => Tutorial.Instance.IsFinished(step);

    /// <summary>The hand goes while knights walk and work. Boxes that it does not point into are sent away.</summary>
    private SceneObject? WaitForHand(int step)
    {
        for (float waited = 0; waited < LongestShow && !IsDone(step); waited += .5f)
        {
            var hand = World.FindName("mark_tutorial");
            bool isInBox = hand?.Parent!.ToString().Contains("yesno") == true;
            // Both sides must agree: with a box open the hand has to point into it, and with none
            // open it has to point elsewhere. A hand behind a box is not returned.
            if (hand is { IsActive: true } && isInBox == Dialogs.IsPopupOn()) return hand;
            // A box gets three seconds in which the hand may still move into it. From the check at
            // 3.5 seconds on it is closed.
            if (waited > 3) Dialogs.ClosePopup();
            Run(.5f);
        }
        return null;
    }
}

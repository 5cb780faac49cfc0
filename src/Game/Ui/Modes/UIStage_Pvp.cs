/*
 * Runs the duel ladder: it shows the steps, the search for opponents and the start of a fight.
 * Wake finds the parts and wires the buttons, and must come before the rest, because the fields
 * are null until then. Hearts, wins, waiting time and opponents live in GuildManager and
 * PvpManager; the screen keeps no copy, so after a change it has to be redrawn through
 * RefreshButton and MoveScrollToIndex. A search, whether it passes at once or is bought with gems,
 * ends in SearchEnemy_CB, which does that redrawing.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Modes;

/// <summary>A ladder of ten duels a day, with the next opponents on a stage.</summary>
public sealed partial class UIStage_Pvp : Component
{
    private const int MAXUNIT = UI_OtherKnights.MAXUNIT;

    private RowList list = null!;
    private SceneObject bt_search = null!, bt_searchFree = null!, bt_quickSearch = null!;
    private SceneObject bt_stageStart = null!, bt_team = null!, set_allComplete = null!;
    /// <summary>
    /// No clock second is -1, so the first Update is sure to refresh the buttons.
    /// </summary>
    private int secondShown = -1;

    /// <summary>How many steps of the ladder were won today.</summary>
    private static int Won => GuildManager.Instance.GetPvpMatchPoint();

    public void OnStartUI()
    {
        MoveScrollToIndex();
        RefreshButton();
        Tutorial.Instance.Finish(TutorialStep.Duel);
    }

    /// <summary>
    /// The three search buttons all come here. The heart is checked first, so that nobody is asked
    /// for gems without one; only when Search returns false does the question appear, and
    /// SearchEnemyConfirm goes on from its answer.
    /// </summary>
    public void SearchEnemy()
    {
        if (GuildManager.Instance.GetPvpHeart() < 1) Dialogs.SimpleError("confirm_buy_pvp");
        else if (PvpManager.Instance.Search()) SearchEnemy_CB();
        else Question.ForGems(Localization.Get("Quick Search Guide"), BALANCE.Cost_InitPvpSearchTime, SearchEnemyConfirm);
    }

    public void StageStart()
    {
        if (GuildManager.Instance.GetPvpHeart() < 1) Dialogs.SimpleError("errorMsg_102");
        else StageManager.Instance.SetStageMode(GAMEMODE.PVP, null);
    }

    protected override void Wake()
    {
        list = Object.Part<RowList>("panel/well/view/content");
        list.Fill = RefreshItem;
        bt_search = Press("bt_search", SearchEnemy);
        bt_searchFree = Press("bt_search_free", SearchEnemy);
        bt_quickSearch = Press("bt_quickSearch", SearchEnemy);
        bt_stageStart = Press("bt_stageStart", StageStart);
        bt_team = Press("bt_custom", () => UI_Control.Instance.StartUI(eGUISetID.TeamSet));
        Object.Part<Button>("bt_arena").OnClick(() => UI_Control.Instance.StartUI(eGUISetID.Arena));
        set_allComplete = Object.Part("panel/set_allComplete");
    }

    /// <summary>
    /// Update runs far more often than the countdown changes, so the buttons are redrawn only when
    /// the server's second differs from the last one. This is also what swaps bt_quickSearch for
    /// bt_search when the wait reaches zero.
    /// </summary>
    protected override void Update()
    {
        int second = UserManager.GetServerTime().Second;
        if (second != secondShown) RefreshButton();
        secondShown = second;
    }

    private SceneObject Press(string button, Action action) => Object.Part<Button>($"panel/{button}").OnClick(action).Object;

    private void SearchEnemyConfirm()
    {
        // If the purchase does not go through, the opponents and the buttons stay as they are.
        if (PvpManager.Instance.BuySearch()) SearchEnemy_CB();
    }

    private void SearchEnemy_CB()
    {
        // "Others", for gems, comes where "Find opponents" was.
        Dialogs.SkipSecondClick();
        GetComponent<UI_OtherKnights>()!.RefreshEnemyUI();
        MoveScrollToIndex();
        RefreshButton();
    }

    /// <summary>
    /// A finished ladder hides the buttons switched here and shows set_allComplete. Otherwise,
    /// without opponents only the wide search button joins the team button; with opponents the
    /// start button appears beside one search button. With a wait of 40 seconds that is
    /// bt_quickSearch, with 0 it is bt_search.
    /// </summary>
    private void RefreshButton()
    {
        int wait = GuildManager.Instance.GetPvpRemainSecond();
        bool hasOpponents = PvpManager.Instance.GetCountPvp() > 0, isOver = PvpManager.IsLadderDone;
        set_allComplete.SetActive(isOver);
        bt_team.SetActive(!isOver);
        bt_stageStart.SetActive(!isOver && hasOpponents);
        bt_searchFree.SetActive(!isOver && !hasOpponents);
        bt_search.SetActive(!isOver && hasOpponents && wait == 0);
        bt_quickSearch.SetActive(!isOver && hasOpponents && wait > 0);
        bt_quickSearch.Part<Label>("num_count").Text = TaStdUtil.TimeFormatedString(wait);
        bt_stageStart.Part<Label>("num_amount").Text = $"{GuildManager.Instance.GetPvpHeart()}/{GuildManager.Instance.GetData().GetMaxHeart(defHeart.Pvp)}";
    }

    /// <summary>The highest step stands on top; the view begins just above the next fight.</summary>
    private void MoveScrollToIndex() => list.Show(PvpManager.Steps, Math.Max(0, PvpManager.Steps - 2 - Won));

    private static void RefreshItem(SceneObject row, int entry)
    {
        // Entries count from the top and steps from the bottom. With 10 steps and 3 won, entry 6
        // is step 4, the next fight, and MoveScrollToIndex begins at entry 5, which is step 5.
        // Once the whole ladder is won, current lies one past the last step, so each row counts as
        // done.
        int step = PvpManager.Steps - entry, current = Won + 1;
        row.Part<Sprite>("bg").Colour = step == current ? now : step < current ? done : Colour.White;
        row.Part<Sprite>("icon_badge").Name = $"icon_badge2_{step}";
        row.Part<Label>("num_step").Text = $"{step}";
        var (medals, gold) = PvpManager.PrizeOf(step);
        row.Part<Label>("num_medal").Text = medals.Grouped();
        row.Part<Label>("num_gold").Text = gold.Grouped();
        row.Part("set_complete").SetActive(step < current);
        row.Part("set_lock").SetActive(step > current);
        var info = row.Part("set_info").SetActive(step == current);
        // set_info is hidden in the other rows by now, so their slots need no drawing.
        if (step != current) return;
        for (int i = 0; i < MAXUNIT; i++)
        {
            var slot = info.Part<KnightSlot>($"{i}");
            // An empty place is cleared, so that a knight shown there earlier does not remain.
            if (PvpManager.Instance.enemyKnight.GetPvpPlayer(i) is { } knight) slot.Show(knight);
            else slot.Clear();
        }
    }
}

/*
 * Runs the collection book: which pieces are listed, which of them count as found, and how rewards
 * are claimed. A tab changes one of three selection fields through Turn, and ShowItem then fetches
 * the matching pieces into page and has the list draw them by FillRow. RefreshPossessUI works
 * apart from the selection and counts over all kinds, grades and rarities. It runs at opening and
 * after a successful claim. Wake connects the tabs, the list and the reward buttons.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>The collection book: every piece there is, those found in colour. Ten finds earn gems.</summary>
public sealed partial class UI_Book : Component
{
    /// <summary>
    /// Stored as the index of the reward buttons. GetReward tests for Epic alone, so another index
    /// claims the normal reward.
    /// </summary>
    private const int Normal = 1, Epic = 2;
    private const int FirstKind = defEquipSlotType.Costume1, FirstGrade = 1, FirstRarity = 1;

    /// <summary>
    /// Replaced as a whole by ShowItem and read by FillRow, which turns a row and column into an
    /// index here.
    /// </summary>
    private List<AssetEquipData> page = [];
    private int selectEquipType = FirstKind, selectEquipGrade = FirstGrade, selectEquipRarity = FirstRarity;

    /// <summary>What it shows when it is opened.</summary>
    internal static IEnumerable<string> FirstIcons =>
        AssetManager.Instance.EquipList.FindEquipListAll(FirstKind, FirstGrade, FirstRarity).Take(InView).Select(piece => piece._resName);

    public void OnStartUI() => CheckDataAll();
    public void OnCloseUI() => UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);

    public bool CheckContain(int code) => HistoryManager.Instance.Knows(code);

    /// <summary>Pays for ten finds.</summary>
    public void GetReward(Button pressed)
    {
        // The details are closed whether or not the claim succeeds; the counts are redrawn only
        // when it does.
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        if (Album.Claim(isEpic: pressed.Index == Epic)) RefreshPossessUI();
    }

    protected override void Wake()
    {
        // Tabs count from 0, grades and rarities from 1, so the third grade tab selects grade 3. A
        // kind is translated into its slot type by InvenManager instead.
        tabY.Changed += kind => Turn(() => selectEquipType = InvenManager.GetSlotType(kind));
        tabX.Changed += grade => Turn(() => selectEquipGrade = grade + 1);
        tabX2.Changed += rarity => Turn(() => selectEquipRarity = rarity + 1);
        list.Fill = FillRow;
        foreach (string panel in new[] { "normal", "epic" }) set_reward.Part<Button>(panel + "/bt_reward").OnClick(GetReward);
    }

    /// <summary>
    /// The choice has to come first, because ShowItem reads the selection fields. The details are
    /// closed as they may belong to a piece of the page being left.
    /// </summary>
    private void Turn(Action choose)
    {
        choose();
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        ShowItem();
    }

    private void CheckDataAll()
    {
        RefreshPossessUI();
        ShowItem();
    }

    private void ShowItem()
    {
        // Must be set before list.Show, since the rows are filled from it.
        page = AssetManager.Instance.EquipList.FindEquipListAll(selectEquipType, selectEquipGrade, selectEquipRarity);
        // Rounds up to whole rows: 13 pieces give 18 / 6 = 3 rows, and an empty page gives 5 / 6 =
        // 0.
        list.Show((page.Count + Columns - 1) / Columns);
        txt_empty.SetActive(page.Count == 0);
    }

    private void ShowDetail(Button pressed)
    {
        // Index holds the code that FillRow put there; 0 means no piece, and nothing opens.
        if (pressed.Index != 0) GearCard.Show((int)pressed.Index);
    }

    private void RefreshPossessUI()
    {
        var pages = from kind in Enumerable.Range(0, Kinds) from grade in Enumerable.Range(1, Grades) from rarity in Enumerable.Range(1, Rarities)
                    from piece in AssetManager.Instance.EquipList.FindEquipListAll(InvenManager.GetSlotType(kind), grade, rarity) select piece;
        // Made into a list once, because the query would otherwise search the tables again at each
        // use below.
        var pieces = pages.ToList();
        Show("normal", pieces, Album.Finds(isEpic: false));
        // Rarities is the best rarity as well as their number, so the epic card counts pieces of
        // the top rarity only.
        Show("epic", pieces.FindAll(piece => piece._rarity == Rarities), Album.Finds(isEpic: true));

        void Show(string name, List<AssetEquipData> all, int finds)
        {
            var panel = set_reward.Part(name);
            int owned = all.Count(row => CheckContain(row._code));
            panel.Part<Label>("possess/text").Text = $"{owned.Grouped()} / {all.Count.Grouped()}";
            panel.Part<ProgressBar>("possess").Value = (float)owned / all.Count;
            // The text stops at the full amount while the surplus goes into ready: with 10 finds
            // to a reward, 23 finds read "10 / 10".
            panel.Part<Label>("finds/text").Text = $"{Math.Min(finds, Album.FindsPerReward)} / {Album.FindsPerReward}";
            panel.Part<ProgressBar>("finds").Value = (float)finds / Album.FindsPerReward;
            // Whole division gives the rewards that can be claimed now: 23 finds at 10 each make
            // 2.
            int ready = finds / Album.FindsPerReward;
            panel.Part("bt_reward/mark").SetActive(ready > 0);
            panel.Part<Label>("bt_reward/mark/txt_num").Text = $"{ready}";
            panel.Part("bt_reward").Paint(ready > 0 ? Tone.Green : Tone.Grey);
        }
    }
}

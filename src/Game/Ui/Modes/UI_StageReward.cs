/*
 * Turns the reward rows of a code into a list of icons with amounts and chances.
 * SetRewardAssetCode filters the rows, lets Read merge them and work out the chances, and then has
 * the list call Fill for its rows. An action handed over with the code runs once when the popup
 * closes.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

/// <summary>Lists what a stage may pay, with the chances.</summary>
public sealed class UI_StageReward : Component
{
    private const float RowHeight = 104;

    /// <summary>A kind of reward in the list.</summary>
    public readonly record struct IconReward(int _type, int _code, string _value, float _probability);

    private List<IconReward> rewardIcons = [];
    private RowList list = null!;
    private Action? closeAction;

    public static void Open(AssetStageData stage) =>
        UI_Control.Instance.StartUI<UI_StageReward>(eGUISetID.StageReward, popup => popup.SetRewardAssetCode(stage._rewardCode, null));

    public void SetRewardAssetCode(int code, Action? closed)
    {
        // Must be replaced before Show, because Fill reads from it by index.
        rewardIcons = Read(AssetManager.Instance.GameReward.GetList().Where(row => row._rewardCode == code).ToList());
        list.Show(rewardIcons.Count);
        closeAction = closed;
    }

    public void OnCloseUI()
    {
        var action = closeAction;
        // Cleared before the call, so an action that opens the list again can set a new one
        // without losing it.
        closeAction = null;
        action?.Invoke();
    }

    /// <summary>The rarest first. One of all rows above the first grade is drawn, and one of a row's codes.</summary>
    public static List<IconReward> Read(IReadOnlyList<AssetGameReward> rows)
    {
        var icons = new List<IconReward>();
        // Counted over all rows before any merging, since each row is one lot in the draw. Where
        // it is used as a divisor it is at least 1, because that row was counted itself.
        int drawn = rows.Count(row => row._grade >= 2);
        foreach (var row in rows)
        {
            // Only these two types are told apart by code. Zeros are dropped, so a row with
            // nothing but zeros adds no entry; other types get a single entry with code 0.
            int[] codes = row._rewardType is defRewardType.FreeGacha or defRewardType.Item ? [.. row._codes.Where(code => code != 0)] : [0];
            // A row of grade below 2 keeps its full chance for each code. With four drawn rows and
            // two codes, each code gets 1/8.
            float share = row._grade < 2 ? 1 : 1f / drawn / codes.Length;
            foreach (int code in codes)
            {
                string value = $"× {row._rewardValue.Grouped()}";
                int known = icons.FindIndex(icon => icon._type == row._rewardType && icon._code == code);
                // _probability is in hundredths of a percent: 10000 is 100 percent, and with a
                // share of 1/8 it becomes 12.5.
                float percent = row._probability * .01f * share;
                // A repeated type and code keeps its first place in the list. The chances add up,
                // to at most 100, but the amount shown is that of the later row.
                if (known < 0) icons.Add(new(row._rewardType, code, value, percent));
                else icons[known] = icons[known] with { _value = value, _probability = MathF.Min(100, icons[known]._probability + percent) };
            }
        }
        // Nothing is sorted: the rarest come first only if the rows ran from common to rare.
        icons.Reverse();
        return icons;
    }

    protected override void Wake()
    {
        list = Object.FindDeep("content")!.GetComponent<RowList>()!;
        list.Fill = Fill;
    }

    private void Fill(SceneObject row, int index)
    {
        // Guards against a row asked for beyond the current rewards, which are fewer after a
        // shorter list was set.
        if (index >= rewardIcons.Count) return;
        var reward = rewardIcons[index];
        row.Part<Sprite>("icon").Name = RewardManager.GetIconName(reward._type, reward._code);
        row.Part<Sprite>("icon_grade").Name = $"star_circle_{RewardManager.GetGrade(reward._type, reward._code)}";
        row.Part<Label>("txt_name").Text = RewardManager.GetName(reward._type, reward._code);
        row.Part<Label>("num_count").Text = reward._value;
        row.Part<Label>("txt_chance").Text = reward._probability.Percent(decimals: 1);
    }

    [Template("UI/set_stageReward")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_stageReward");
        screen.Dim();
        var window = screen.Window("window", "reward_title", 720, 900);
        // RowHeight is both the list's step and the base of the card's height, which is 10 less to
        // leave a gap between rows.
        window.Well("well", 0, -24, 668, 760).List("view", 0, 0, 650, 740, RowHeight, MakeRow);
        screen.Add<UI_StageReward>();
        return screen;
    }

    private static SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        row.Image("card", "card", 0, 0, 636, RowHeight - 10);
        row.Image("frame", "well_light", -262, 0, 82, 82);
        row.Icon("icon", "", -262, 0, 72);
        row.Icon("icon_grade", "", -294, 28, 38);
        row.Text("txt_name", "", -62, 16, 290, 27, align: Align.Left);
        row.Text("num_count", "", -62, -20, 290, 23, Ink.Soft, Align.Left);
        row.Text("txt_chance", "", 226, 0, 150, 28, align: Align.Right);
        return row;
    }
}

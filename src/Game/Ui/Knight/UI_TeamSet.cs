/*
 * Lets the player set the order in which knights enter a battle. The working order lives in
 * teamKnightPlayer: a press below adds a knight at its end, a press above takes one out, and Draw
 * then refills both grids from it. Order finds which entry screen is open and reads or writes that
 * screen's own list. OnStartUI must run first, since it sets max and loads the stored order; only
 * AutoSet and SaveTeam store anything.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The order in which all knights enter a battle of the whole roster. It belongs to the entry screen that is open below.</summary>
public sealed partial class UI_TeamSet : Component
{

    /// <summary>
    /// The order being edited, first to enter at index 0, with no knight twice.
    /// </summary>
    private readonly List<KnightPlayer> teamKnightPlayer = [];
    /// <summary>
    /// How many knights a full order has: the roster's size, but no more than there are slots.
    /// </summary>
    private int max;

    private static List<KnightPlayer> Roster => KnightManager.Instance.ltKnightPlayer;

    protected override void Wake()
    {
        for (int i = 0; i < KnightManager.MostKnights; i++)
        {
            Slot("set_knightPosess", i).GetComponent<Button>()!.OnClick(AddKnight);
            Slot("set_cha_ready", i).GetComponent<Button>()!.OnClick(RemoveKnight);
        }
        Object.Part<Button>("window/bt_auto").OnClick(AutoSet);
        Object.Part<Button>("window/bt_clear").OnClick(ClearSet);
        Object.Part<Button>("window/bt_save").OnClick(SaveTeam);
    }

    public void OnStartUI()
    {
        max = Math.Min(Roster.Count, KnightManager.MostKnights);
        Arrange(Order.Stored());
    }

    public void AddKnight(Button pressed)
    {
        // An empty slot and a knight already in the order are both ignored.
        if (KnightManager.Instance.FindSlot((int)pressed.Index) is not { } knight || teamKnightPlayer.Contains(knight)) return;
        teamKnightPlayer.Add(knight);
        Draw();
    }

    public void RemoveKnight(Button pressed)
    {
        // Slots past the end of the order are empty but can still be pressed.
        if (pressed.Index >= teamKnightPlayer.Count) return;
        teamKnightPlayer.RemoveAt((int)pressed.Index);
        Draw();
    }

    /// <summary>
    /// Empties only the working order; what is stored stays until SaveTeam or AutoSet.
    /// </summary>
    public void ClearSet() => Arrange([]);

    /// <summary>The strongest first; in a defence they come last. Stored at once.</summary>
    public void AutoSet()
    {
        // Nothing is sorted here: the order is the roster's own, cut to max, and reversed for a
        // defence.
        var jobs = Roster.Take(max).Select(knight => knight.GetJobIndex());
        if (Order.Mode == eGUISetID.GameMode_Defense) jobs = jobs.Reverse();
        int[] order = [.. jobs];
        // If no entry screen took the order, the grid is emptied rather than showing one that was
        // not stored.
        Arrange(Order.Store(order) ? order : []);
    }

    public void SaveTeam()
    {
        // Only a complete order is saved; otherwise an error shows and the screen stays open.
        if (teamKnightPlayer.Count != max)
        {
            Dialogs.SimpleError("errorMsg_032");
            return;
        }
        Order.Store([.. teamKnightPlayer.Select(knight => knight.GetJobIndex())]);
        UI_Control.Instance.CloseUI(eGUISetID.TeamSet);
    }

    private void Arrange(IEnumerable<int> jobs)
    {
        teamKnightPlayer.Clear();
        // Stored jobs may no longer match the roster. Jobs without a knight drop out and repeats
        // count once, so jobs 3, 3 and 5 with no knight for 5 leave a single knight, and later
        // ones move up.
        teamKnightPlayer.AddRange(jobs.Select(KnightManager.Instance.FindJob).OfType<KnightPlayer>().Distinct());
        Draw();
    }

    private void Draw()
    {
        for (int i = 0; i < KnightManager.MostKnights; i++)
        {
            var owned = KnightManager.Instance.FindSlot(i);
            // A knight in the order leaves its waiting slot empty, and the other knights keep
            // their places.
            Fill(Slot("set_knightPosess", i), owned is null || teamKnightPlayer.Contains(owned) ? null : owned, i < max);
            Fill(Slot("set_cha_ready", i), teamKnightPlayer.ElementAtOrDefault(i), i < max);
        }
        // The faded icon is only a hint; the button still works and SaveTeam answers with the
        // error.
        Object.Part<Button>("window/bt_save").Object.Part<Sprite>("icon").Alpha = teamKnightPlayer.Count == max ? 1 : .4f;
    }

    private SceneObject Slot(string grid, int index) => Object.Part($"window/{grid}/slot{index}");

    private static void Fill(SceneObject slot, KnightPlayer? knight, bool isUsable)
    {
        slot.GetComponent<Sprite>()!.Alpha = isUsable ? 1 : .35f;
        slot.Find("num_count")?.SetActive(isUsable);
        var portrait = slot.Part("knight").SetActive(knight is not null);
        // The portrait is already hidden by now, so its old texts may stay.
        if (knight is null) return;
        portrait.GetComponent<KnightSlot>()!.Show(knight);
        portrait.Part<Label>("name").Text = knight.GetCharName();
        portrait.Part<Label>("power/num").Text = KnightManager.AttackPointUI(knight).Grouped();
    }

    /// <summary>Where the open entry screen keeps its order.</summary>
    private static class Order
    {
        /// <summary>
        /// Must cover the same modes as Store and the list in Mode, or an order could be saved and
        /// not read back.
        /// </summary>
        public static IReadOnlyList<int> Stored() => Mode switch
        {
            eGUISetID.GameMode_Pvp => GuildManager.Instance.GetPvpKnightList(),
            eGUISetID.GameMode_Defense => KnightManager.Instance.GetDefenceJobIndex(),
            eGUISetID.ClanRaid => KnightManager.Instance.GetRaidJobIndex(),
            _ => [],
        };

        /// <summary>False when no such screen is open.</summary>
        public static bool Store(int[] jobs)
        {
            switch (Mode)
            {
                case eGUISetID.GameMode_Pvp: GuildManager.Instance.SetPvpKnightList([.. jobs]); return true;
                case eGUISetID.GameMode_Defense: KnightManager.Instance.SetDefenceJobIndex(jobs); return true;
                case eGUISetID.ClanRaid: KnightManager.Instance.SetRaidJobIndex(jobs); return true;
                default: return false;
            }
        }

        /// <summary>
        /// Asked anew each time, as it depends on what is open. If several are open, the first in
        /// this list wins; if none is, the enum's default comes back.
        /// </summary>
        public static eGUISetID Mode =>
            new[] { eGUISetID.GameMode_Pvp, eGUISetID.GameMode_Defense, eGUISetID.ClanRaid }.FirstOrDefault(UI_Control.Instance.IsOpenUI);
    }
}

/*
 * Keeps the row of knights in step with KnightManager: slot p shows the knight at roster index p.
 * ShowItem redraws the whole row, while the other methods redraw one slot or a single mark. The
 * team marks and the main knight's frame are single objects that move from slot to slot. A press
 * is passed on to the weekly screen, the dispatch, the battle team or the town, depending on what
 * is going on.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub.Parts;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The row of the player's knights, and a place to hire another. Who is pressed depends on what the screen is doing.</summary>
public sealed class MenuCharacterList : Component
{
    private const int Spacing = 110;
    private static readonly Colour mainFrame = Colour.Rgb(0xff9628);

    /// <summary>
    /// Slots are only ever added, at the end, so a slot's place here stays equal to its button's
    /// index.
    /// </summary>
    private readonly List<KnightSlot> slots = [];
    /// <summary>
    /// One mark for each team position, hung on the slot of the knight who holds it, or on the row
    /// itself while unused.
    /// </summary>
    private readonly SceneObject[] mark_v = new SceneObject[KnightManager.TeamSize];
    private SceneObject mark_mainCha = null!, bt_newCharacter = null!;
    private Cha_Control_House? town;
    private UI_House? hub;

    /// <summary>
    /// Made on first use, so it does not matter which method asks for it first.
    /// </summary>
    internal KnightRow Row => field ??= new(Object);

    internal static void Build(SceneObject panel)
    {
        panel.Add<Panel>();
        var list = panel.Node("list");
        var hire = list.Image("bt_cha", "frame_empty", 0, 0, 102, 102).Object;
        hire.Icon("icon", "icon_plus", 0, 8, 54);
        hire.Text("text", "hub_hire", 0, -34, 92, 18);
        hire.Mark("icon_new", 38, 38, size: 34).Object.SetActive(false);
        hire.Add(new Button());
        list.Image("mark_mainCha", "select", 0, 0, 114, 114).Tint(mainFrame).Object
            .Add(new TweenScale { From = new(.97f), To = new(1.02f), Duration = .5f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
        for (int i = 0; i < KnightManager.TeamSize; i++) list.Icon("mark_v" + i, "icon_check", 34, 32, 38).Object.SetActive(false);
        list.Add<MenuCharacterList>();
    }

    protected override void Wake()
    {
        town = World.FindTag<Cha_Control_House>("Player");
        hub = World.FindTag<UI_House>("ui");
        bt_newCharacter = Object.Part("bt_cha");
        bt_newCharacter.GetComponent<Button>()!.OnClick(() => hub?.UIOn_BuyCha());
        mark_mainCha = Object.Part("mark_mainCha");
        for (int i = 0; i < mark_v.Length; i++) mark_v[i] = Object.Part($"mark_v{i}");
    }

    protected override void Start() => ShowItem();
    protected override void Enabled() => Row.KeepInView(mark_mainCha.LocalPosition.X);

    public void ShowItem()
    {
        var roster = KnightManager.Instance;
        while (slots.Count < roster.GetCount()) AddButton();
        // All marks come off first, because drawing a slot only adds them; a knight who has left
        // the team would otherwise keep his.
        for (int i = 0; i < mark_v.Length; i++) RemoveTeamMark(i);
        for (int p = 0; p < roster.GetCount(); p++) DrawKnightSlot(p);
        bt_newCharacter.SetActive(roster.GetCount() < KnightManager.MostKnights);
        // The hire button takes the place right after the last knight.
        bt_newCharacter.LocalPosition = Layout.RowFrom(roster.GetCount(), Spacing, 0);
        // The hire button counts as a place until the roster is full. Three knights make four
        // places, so the span is 3 * 110 = 330.
        Row.SetDragSpanX((Math.Min(roster.GetCount() + 1, KnightManager.MostKnights) - 1) * Spacing);
    }

    /// <summary>
    /// An unknown id is ignored. A knight who has no slot yet leads to a full redraw, which adds
    /// the missing buttons.
    /// </summary>
    public void DrawKnightSlot_ID(long id)
    {
        int p = KnightManager.Instance.FindIndex(id);
        if (p < 0) return;
        if (p < slots.Count) DrawKnightSlot(p);
        else ShowItem();
    }

    /// <summary>Only these: the team marks may be those of a week's team.</summary>
    public void DrawPresents() => slots.ForEach(DrawPresent);

    public void DrawKnightEnergyGaugeAll()
    {
        foreach (var slot in slots) slot.ShowEnergy();
    }

    public void AddTeamMark(int teamPosition, KnightPlayer knight)
    {
        if (SlotOf(knight) is not { } slot) return;
        // The mark may come from another slot, so it is set anew in the corner that Build gave it.
        mark_v[teamPosition].SetParent(slot.Object, keepWorldPose: false);
        mark_v[teamPosition].LocalPosition = new(34, 32, 0);
        mark_v[teamPosition].SetActive(true);
    }

    public void RemoveTeamMark(int teamPosition)
    {
        mark_v[teamPosition].SetParent(Object, keepWorldPose: false);
        mark_v[teamPosition].SetActive(false);
    }

    public void NewMark(bool on) => bt_newCharacter.Part("icon_new").SetActive(on);

    public void DispatchStart(KnightPlayer knight)
    {
        // A negative position means that the knight is not in the team. Otherwise he leaves it, as
        // he is about to be away.
        if (knight.IsGameTeam() is >= 0 and var position)
        {
            RemoveTeamMark(position);
            KnightManager.Instance.SetGameTeamId(position, 0, true);
        }
        // Comes after the team has changed, or drawing the slot would put the mark back.
        DrawKnightSlot_ID(knight.id);
    }

    public void DispatchComplete(KnightPlayer knight) => SlotOf(knight)?.Object.Part("icon_alarm").SetActive(true);

    public void DispatchFinish(KnightPlayer knight)
    {
        SlotOf(knight)?.Object.Part("icon_alarm").SetActive(false);
        DrawKnightSlot_ID(knight.id);
    }

    public void OnClick_KnightList(Button pressed)
    {
        // Letting go after dragging the row does not count as a press.
        if (Row.IsDragged) return;
        if (slots[(int)pressed.Index].Knight is not { } knight || hub is null) return;
        // The first case that fits wins. A knight who is away is caught before the battle check,
        // so pressing him leads to the dispatch and not into the team.
        if (UI_Control.Instance.OpenScreen<UIStage_Weekly>(eGUISetID.Weekly) is { } weekly) weekly.SelectKnightConfirm(knight);
        else if (IsAway(knight)) hub.UIOn_Dispatch();
        else if (hub.IsBattleReady()) hub.BattleReady_Add(knight, true);
        else town?.SelectMainKnight(knight, false);
    }

    /// <summary>
    /// Both must hold: a knight entered for the raid counts as away only while exploring time is
    /// left.
    /// </summary>
    private static bool IsAway(KnightPlayer knight) => GuildManager.Instance.GetExploreTime() > 0 && knight.GetEnterRaid();

    private KnightSlot? SlotOf(KnightPlayer knight) => slots.Find(slot => slot.Knight == knight);

    private void DrawKnightSlot(int p)
    {
        if (KnightManager.Instance.FindSlot(p) is not { } knight) return;
        var slot = slots[p];
        slot.Show(knight);
        slot.IsAway = IsAway(knight);
        slot.Object.Part("txt_away").SetActive(IsAway(knight));
        DrawPresent(slot);
        if (knight.id == KnightManager.Instance.GetMainKnightId()) MarkMain(slot.Object);
        if (knight.IsGameTeam() is >= 0 and var position) AddTeamMark(position, knight);
    }

    private static void DrawPresent(KnightSlot slot) =>
        slot.Object.Part("icon_gift").SetActive(slot.Knight is { } knight && !knight.GetMissionReward() && !IsAway(knight));

    private void MarkMain(SceneObject slot)
    {
        // Redrawing the same main knight stops here, so the row does not scroll back to him each
        // time.
        if (mark_mainCha.LocalPosition == slot.LocalPosition) return;
        mark_mainCha.LocalPosition = slot.LocalPosition;
        Row.KeepInView(slot.LocalPosition.X);
    }

    private void AddButton()
    {
        int n = slots.Count;
        var slot = KnightSlot.Build(Object, $"knight{n}", n * Spacing, 0);
        // Build put the hire button and the marks under the same parent first; this moves the slot
        // ahead of them, in roster order.
        slot.Object.SetSibling(n);
        slot.Object.Icon("icon_gift", "gift", -34, -14, 36);
        slot.Object.Text("txt_away", "hub_away", 0, -4, 88, 24, Ink.White);
        slot.Object.Mark("icon_alarm", 36, 36).Object.SetActive(false);
        // Lets the one shared handler find the pressed slot.
        slot.Button.Index = n;
        slot.Button.OnClick(OnClick_KnightList);
        slot.Object.SetLayer(Layers.Gui);
        slots.Add(slot);
    }
}

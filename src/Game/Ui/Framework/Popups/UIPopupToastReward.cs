using System.Collections;
using System.Globalization;
using System.Numerics;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Tables;
using Drumroad.Game.Texts;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>
/// What the player won, revealed one after the other. It closes by itself, and then lies on a window's title, where it hides nothing that changes;
/// or it waits for its button, larger and before a dimmed screen.
/// </summary>
public sealed class UIPopupToastReward : Component
{
    private const int PerRow = 5;
    private const float Frame = 90, Padding = 8, WaitingSize = 1.2f, Dimness = .68f;
    /// <summary>The height of two lines, in sizes of their letters.</summary>
    private const float NameLines = 2.7f;
    /// <summary>Kept free at the top for the purse, whose numbers count up meanwhile.</summary>
    private const float PurseRoom = 134, FootRoom = 6;
    private const float Step = 0.2f, Suspense = 0.5f, Linger = 1.4f, MailLinger = 4;
    /// <summary>A note has one line, which keeps the band above a window's tabs; the word about the post has two.</summary>
    private const float NoteLine = 30, MailLines = 52;
    /// <summary>It covers the whole of a title.</summary>
    private const float LeastWidth = 520;
    private static readonly Colour failed = Colour.Rgb(0x9a90a4);

    /// <summary>One or two things have their names beside them, which keeps the band low; more have them below.</summary>
    private static readonly Cell
        beside = new(Size: new(290, 96), Picture: new(-88, 0, 0), Name: new(52, 2, 0), NameWidth: 166, NameSize: 26),
        below = new(Size: new(122, 148), Picture: new(0, 24, 0), Name: new(0, -48, 0), NameWidth: 116, NameSize: 18);

    private readonly List<Slot> slots = [];
    private SceneObject place = null!, set_reward = null!, dim = null!;
    private Sprite band = null!;
    private Label txt_note = null!;
    private Button bt_confirm = null!;
    private Burst pt_reward = null!, pt_fail = null!;

    private sealed record Cell(Vector2 Size, Vector3 Picture, Vector3 Name, float NameWidth, float NameSize);

    private sealed record Slot(SceneObject Object, Sprite Frame, SceneObject Content, Sprite Icon, Sprite Outline, Label Count, Label Name,
        Sprite Grade, SceneObject Glow, SceneObject Envelope);

    protected override void Enabled()
    {
        if (ItemPopupManager.Instance.GetItemPopup() is { } toast) StartRoutine(Reveal(toast));
        else Object.SetActive(false);
    }

    private IEnumerator Reveal(ItemPopupData toast)
    {
        int count = toast.m_ltRewardItem.Count;
        var cell = count <= 2 ? beside : below;
        Lay(toast, cell);
        while (slots.Count < count) slots.Add(MakeSlot());
        foreach (var slot in slots) slot.Object.SetActive(false);

        for (int i = 0; i < count; i++)
        {
            var slot = slots[i];
            Fill(slot, toast.m_ltRewardItem[i], toast.m_event);
            slot.Object.LocalPosition = Layout.Grid(count, PerRow, i, cell.Size.X, cell.Size.Y) + cell.Picture;
            slot.Name.Object.LocalPosition = cell.Name - cell.Picture;
            (slot.Name.Width, slot.Name.Height, slot.Name.Size) = (cell.NameWidth, cell.NameSize * NameLines, cell.NameSize);
            StartRoutine(Show(slot, i * Step, toast.m_event));
        }
        float linger = toast is { HasMail: true, m_bAutoDestroy: true } ? MailLinger : Linger;
        yield return Wait.RealSeconds(count * Step + linger + (toast.m_event != 0 ? Suspense : 0));
        if (toast.m_bAutoDestroy) ItemPopupManager.Instance.DelItemPopup(false);
        else bt_confirm.Object.SetActive(true);
    }

    private void Lay(ItemPopupData toast, Cell cell)
    {
        int count = toast.m_ltRewardItem.Count, rows = (count + PerRow - 1) / PerRow;
        txt_note.Text = toast.HasMail ? Localization.Get("reward_mailed", TimeSpan.FromMilliseconds(BALANCE.MailKeepTime_Item).Days)
            : toast.Note is { } note ? Localization.Get(note) : "";
        txt_note.Height = toast.HasMail ? MailLines : NoteLine;
        float grid = cell.Size.Y * rows, line = txt_note.Text == "" ? 0 : txt_note.Height, size = toast.m_bAutoDestroy ? 1 : WaitingSize;
        band.Width = MathF.Max(cell.Size.X * Math.Min(count, PerRow), LeastWidth) + 2 * Padding;
        band.Height = grid + line + 2 * Padding;
        band.Object.LocalScale = new(1, 0, 1);
        band.Object.ScaleTo(Vector3.One, .2f, Ease.OutBack);
        set_reward.LocalPosition = new(0, line / 2, 0);
        txt_note.Object.LocalPosition = new(0, -grid / 2, 0);
        bt_confirm.Object.SetActive(false).LocalPosition = new(0, -band.Height / 2 - 56, 0);
        dim.SetActive(!toast.m_bAutoDestroy);

        float reach = (Canvas.Height - band.Height * size) / 2;
        float y = MathF.Max(MathF.Min(toast.m_posY, reach - PurseRoom), FootRoom - reach);
        (place.LocalPosition, place.LocalScale) = (new(0, y, 0), new(size));
        ItemPopupManager.Instance.LastPosY = (int)y;
    }

    private IEnumerator Show(Slot slot, float delay, int kind)
    {
        if (kind != 0) delay += Suspense;
        yield return Wait.RealSeconds(delay);
        slot.Content.SetActive(false);
        slot.Glow.SetActive(false);
        slot.Object.SetActive(true);
        slot.Object.LocalScale = new(.3f);
        slot.Object.ScaleTo(Vector3.One, Step, Ease.OutBack);
        yield return Wait.RealSeconds(Step);
        slot.Content.SetActive(true);
        slot.Glow.SetActive(kind >= 0);
        (kind >= 0 ? pt_reward : pt_fail).Play(slot.Object);
    }

    private static void Fill(Slot slot, stRewardItemData item, int kind)
    {
        int grade = RewardManager.GetGrade(item.m_Type, item.m_Code);
        string icon = RewardManager.GetIconName(item.m_Type, item.m_Code);
        int? rarity = item.m_Type == defRewardType.EquipItem ? AssetManager.Instance.EquipList.FindCode(item.m_Code)?._rarity : null;
        slot.Frame.Name = Looks.Frame(rarity ?? grade);
        slot.Frame.Colour = kind < 0 ? failed : Colour.White;
        slot.Icon.Name = icon;
        slot.Outline.Name = rarity is null ? "" : icon + "_ol";
        slot.Outline.Colour = Palette.Rarity(rarity ?? 0).Light;
        // Only bare digits are an amount: "+4" is a step.
        bool isAmount = long.TryParse(item.m_Count, NumberStyles.None, CultureInfo.InvariantCulture, out long count);
        slot.Count.Text = isAmount ? count.Grouped() : item.m_Count;
        slot.Name.Text = RewardManager.GetName(item.m_Type, item.m_Code);
        slot.Grade.Name = grade > 0 ? $"star_circle_{grade}" : "";
        slot.Envelope.SetActive(item.IsMailed);
    }

    private Slot MakeSlot()
    {
        var slot = set_reward.Node("item");
        var glow = slot.Icon("glow", "rays", 0, 0, below.Size.X).Object;
        glow.Add(new TweenRotation { To = new(0, 0, -360), Duration = 8, Repeat = Repeat.Loop, PlaysOnShow = true });
        var frame = slot.Image("frame", Looks.Frame(1), 0, 0, Frame, Frame);
        var content = slot.Node("content");
        var outline = content.Icon("outline", "", 0, 3, Frame * .78f);
        var icon = content.Icon("icon", "", 0, 3, Frame * .74f);
        var count = content.Text("count", "", 0, -29, Frame - 8, 24, Ink.White, Align.Right);
        var name = content.Text("name", "", 0, 0, below.NameWidth, below.NameSize, Ink.White, lines: 2);
        var grade = content.Icon("grade", "", -32, 34, 28);
        var envelope = content.Icon("envelope", "mail", 32, 32, 44).Object;
        return new(slot, frame, content, icon, outline, count, name, grade, glow, envelope);
    }

    private static void Confirm()
    {
        var toasts = ItemPopupManager.Instance;
        var action = toasts.CloseButtonAction;
        toasts.CloseButtonAction = null;
        action?.Invoke();
        toasts.DelItemPopup(false);
    }

    [Template("UI/set_popup_toast_reward")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("set_popup_toast_reward");
        popup.GetComponent<Panel>()!.Depth = 50;
        var toast = new UIPopupToastReward { dim = popup.Dim(Dimness).Object, place = popup.Node("place") };
        toast.band = toast.place.Image("band", "reward_band", 0, 0, 0, 0);
        toast.set_reward = toast.place.Node("set_reward");
        toast.txt_note = toast.place.Text("txt_note", "", 0, 0, LeastWidth - 20, 22, Ink.Gold, lines: 2);
        toast.bt_confirm = toast.place.Button("bt_confirm", "button_ok", 0, -180, 220, 80).OnClick(Confirm);
        toast.pt_reward = Burst.Create(toast.place, "star", 8, 26);
        toast.pt_fail = Burst.Create(toast.place, "dot", 8, 20, failed);
        popup.Add(toast);
        return popup;
    }
}

using System.Globalization;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>
/// What the player won, revealed one after the other. Most news passes through a strip beside the bread, where no screen has anything.
/// What has a height of its own is a block, and one that waits for its button is larger and stands before a dimmed screen.
/// </summary>
public sealed partial class UIPopupToastReward : Component
{
    private const int PerRow = 5;
    private const float Frame = 90, StarSize = 20, CountSize = 24, SmallCountSize = 30, Padding = 8, WaitingSize = 1.2f, Dimness = .68f;
    /// <summary>The height of two lines, in sizes of their letters.</summary>
    private const float NameLines = 2.7f;
    /// <summary>Kept free at the top for the purse, whose numbers count up meanwhile.</summary>
    private const float PurseRoom = 134, FootRoom = 6;
    private const float Step = 0.2f, Suspense = 0.5f, Linger = 1.4f, MailLinger = 4;
    private const float NoteHeight = 56, LeastWidth = 520;
    private static readonly Colour failed = Colour.Rgb(0x9a90a4);

    /// <summary>
    /// One or two things have their names beside them, which keeps the band low; more have them below. A lone thing that waits to be admired is large.
    /// </summary>
    private static readonly Cell
        prize = new(Size: new(440, 330), Picture: new(0, 62, 0), Name: new(0, -116, 0), NameWidth: 430, NameSize: 32) { Scale = 2, HasStars = true },
        beside = new(Size: new(290, 96), Picture: new(-88, 0, 0), Name: new(52, 2, 0), NameWidth: 166, NameSize: 26),
        below = new(Size: new(122, 148), Picture: new(0, 24, 0), Name: new(0, -48, 0), NameWidth: 116, NameSize: 18),
        // At the foot there is room for one low row.
        three = new(Size: new(248, 96), Picture: new(-72, 0, 0), Name: new(46, 2, 0), NameWidth: 136, NameSize: 23),
        nameless = new(Size: new(110, 96), Picture: default, Name: default, NameWidth: 0, NameSize: 18);

    private readonly List<Slot> slots = [];
    private SceneObject place = null!, set_reward = null!, dim = null!;
    private Sprite band = null!;
    private Label txt_note = null!;
    private Button bt_confirm = null!;
    private Burst pt_reward = null!, pt_fail = null!;

    private sealed record Cell(Vector2 Size, Vector3 Picture, Vector3 Name, float NameWidth, float NameSize)
    {
        /// <summary>The size of the slot. Its name and their distance shrink with it.</summary>
        public float Scale { get; init; } = 1;
        /// <summary>Whether the grade is a row of stars instead of a mark.</summary>
        public bool HasStars { get; init; }
    }

    private sealed record Slot(SceneObject Object, Sprite Frame, SceneObject Content, Sprite Icon, Sprite Outline, Label Count, Label Name,
        Sprite Grade, Sprite Stars, SceneObject Glow, SceneObject Envelope);

    protected override void Enabled()
    {
        if (ItemPopupManager.Instance.GetItemPopup() is { } toast) StartRoutine(Reveal(toast));
        else Object.SetActive(false);
    }

    private IEnumerator Reveal(ItemPopupData toast)
    {
        while (slots.Count < toast.m_ltRewardItem.Count) slots.Add(MakeSlot());
        bt_confirm.Object.SetActive(false);
        dim.SetActive(!toast.m_bAutoDestroy);
        band.Object.LocalScale = new(1, ItemPopupManager.Instance.IsSuccessor ? 1 : 0, 1);
        band.Object.ScaleTo(Vector3.One, .2f, Ease.OutBack);
        yield return toast.m_posY == ItemPopupData.Top ? RevealStrip(toast) : RevealBlock(toast);
        if (toast.m_bAutoDestroy) ItemPopupManager.Instance.DelItemPopup(false);
        else bt_confirm.Object.SetActive(true);
    }

    private IEnumerator RevealBlock(ItemPopupData toast)
    {
        int count = toast.m_ltRewardItem.Count;
        var cell = CellOf(toast);
        LayBlock(toast, cell);
        float seconds = Deal(toast, toast.m_ltRewardItem, cell, i => Layout.Grid(count, PerRow, i, cell.Size.X, cell.Size.Y));
        yield return Wait.RealSeconds(seconds + (toast is { HasMail: true, m_bAutoDestroy: true } ? MailLinger : Linger));
    }

    private static Cell CellOf(ItemPopupData toast) => toast.m_ltRewardItem.Count switch
    {
        1 when !toast.m_bAutoDestroy => prize,
        <= 2 => beside,
        _ when toast.m_posY != ItemPopupData.Foot => below,
        3 => three,
        _ => nameless,
    };

    private void LayBlock(ItemPopupData toast, Cell cell)
    {
        int count = toast.m_ltRewardItem.Count, rows = (count + PerRow - 1) / PerRow;
        (txt_note.Text, txt_note.Width) = (NoteOf(toast), LeastWidth - 2 * Padding);
        float grid = cell.Size.Y * rows, line = txt_note.Text == "" ? 0 : NoteHeight, size = toast.m_bAutoDestroy ? 1 : WaitingSize;
        band.Width = MathF.Max(cell.Size.X * Math.Min(count, PerRow), LeastWidth) + 2 * Padding;
        band.Height = grid + line + 2 * Padding;
        set_reward.LocalPosition = new(0, line / 2, 0);
        txt_note.Object.LocalPosition = new(0, -grid / 2, 0);
        bt_confirm.Object.LocalPosition = new(0, -band.Height / 2 - 56, 0);

        float reach = (Canvas.Height - band.Height * size) / 2;
        // Without a dimmed screen, further rows hang below the first, away from what stands above it.
        float drop = toast.m_bAutoDestroy && rows > 1 ? (grid - cell.Size.Y) / 2 : 0;
        float y = MathF.Max(MathF.Min(toast.m_posY - drop, reach - PurseRoom), FootRoom - reach);
        (place.LocalPosition, place.LocalScale) = (new(0, y, 0), new(size));
        ItemPopupManager.Instance.LastPosY = (int)y;
    }

    private static string NoteOf(ItemPopupData toast) =>
        toast.HasMail ? Localization.Get("reward_mailed", TimeSpan.FromMilliseconds(BALANCE.MailKeepTime_Item).Days)
        : toast.Note is { } note ? Localization.Get(note) : "";

    /// <summary>Shows these goods in place of the last, and tells how many seconds that takes.</summary>
    private float Deal(ItemPopupData toast, IReadOnlyList<stRewardItemData> goods, Cell cell, Func<int, Vector3> placeOf)
    {
        foreach (var slot in slots) slot.Object.SetActive(false);
        for (int i = 0; i < goods.Count; i++)
        {
            var slot = slots[i];
            Fill(slot, goods[i], toast.m_event, cell);
            slot.Object.LocalPosition = placeOf(i) + cell.Picture;
            slot.Name.Object.LocalPosition = (cell.Name - cell.Picture) / cell.Scale;
            (slot.Name.Width, slot.Name.Size) = (cell.NameWidth / cell.Scale, cell.NameSize / cell.Scale);
            slot.Name.Height = slot.Name.Size * NameLines;
            StartRoutine(Show(slot, i * Step, toast.m_event, cell.Scale));
        }
        return goods.Count * Step + (toast.m_event != 0 ? Suspense : 0);
    }

    private IEnumerator Show(Slot slot, float delay, int kind, float scale)
    {
        if (kind != 0) delay += Suspense;
        yield return Wait.RealSeconds(delay);
        // Taking all the post replaces the strip too quickly for an empty frame to come first.
        slot.Content.SetActive(scale < 1 && kind == 0);
        slot.Glow.SetActive(false);
        slot.Object.SetActive(true);
        slot.Object.LocalScale = new(.3f * scale);
        slot.Object.ScaleTo(new Vector3(scale), Step, Ease.OutBack);
        yield return Wait.RealSeconds(Step);
        slot.Content.SetActive(true);
        slot.Glow.SetActive(kind >= 0);
        (kind >= 0 ? pt_reward : pt_fail).Play(slot.Object);
    }

    private static void Fill(Slot slot, stRewardItemData item, int kind, Cell cell)
    {
        int grade = RewardManager.GetGrade(item.m_Type, item.m_Code);
        string icon = RewardManager.GetIconName(item.m_Type, item.m_Code);
        int? rarity = item.m_Type == defRewardType.EquipItem ? AssetManager.Instance.EquipList.FindCode(item.m_Code)?._rarity : null;
        slot.Frame.Name = Looks.Frame(rarity ?? grade);
        slot.Frame.Colour = slot.Icon.Colour = slot.Name.Colour = kind < 0 ? failed : Colour.White;
        slot.Icon.Name = icon;
        slot.Outline.Name = rarity is null ? "" : icon + "_ol";
        slot.Outline.Colour = Palette.Rarity(rarity ?? 0).Light;
        // Only bare digits are an amount: "+4" is a step.
        bool isAmount = long.TryParse(item.m_Count, NumberStyles.None, CultureInfo.InvariantCulture, out long count);
        string amount = isAmount ? count.Grouped() : item.m_Count;
        string name = cell.NameWidth > 0 ? RewardManager.GetName(item.m_Type, item.m_Code) : "";
        // A small picture has little room for digits: they go below the name, if there is one.
        bool isSmall = cell.Scale < 1, isAside = isSmall && name != "" && count > 1;
        (slot.Count.Text, slot.Count.Size) = (isAside ? "" : amount, isSmall ? SmallCountSize : CountSize);
        slot.Name.Text = isAside ? $"{name}\n[ffd447]× {amount}[-]" : name;
        slot.Grade.Name = grade > 0 && !cell.HasStars ? $"star_circle_{grade}" : "";
        (slot.Stars.Name, slot.Stars.Width) = (grade > 0 && cell.HasStars ? $"star_line_{grade}" : "", StarSize * grade);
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
        var count = content.Text("count", "", 0, -29, Frame - 8, SmallCountSize, Ink.White, Align.Right);
        var name = content.Text("name", "", 0, 0, below.NameWidth, below.NameSize, Ink.White, lines: 2);
        var grade = content.Icon("grade", "", -32, 34, 28);
        var stars = content.Image("stars", "", 0, -Frame / 2 - StarSize * .6f, 0, StarSize);
        var envelope = content.Icon("envelope", "mail", 32, 32, 44).Object;
        return new(slot, frame, content, icon, outline, count, name, grade, stars, glow, envelope);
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
        toast.txt_note = toast.place.Text("txt_note", "", 0, 0, LeastWidth, 22, Ink.Gold, lines: 2);
        toast.txt_note.Height = NoteHeight;
        toast.bt_confirm = toast.place.Button("bt_confirm", "button_ok", 0, -180, 220, 80).OnClick(Confirm);
        toast.pt_reward = Burst.Create(toast.place, "star", 8, 26);
        toast.pt_fail = Burst.Create(toast.place, "dot", 8, 20, failed);
        popup.Add(toast);
        return popup;
    }
}

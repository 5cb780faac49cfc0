using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

// It grows with what it shows: head, abilities, the extra line, rows of buttons.
public sealed partial class UI_PopupDetail
{
    private const float Edge = 16, Gap = 7, IconSize = 106, RoundSize = 64, AbilityLine = 26, PortraitSize = 84;
    private const float MainHeight = 72, SideHeight = 58, WidestButton = 250;

    private Vector3 place = BesideKnight;
    private Vector2 size = new(Width, Height);
    /// <summary>It shows something else than in the last frame.</summary>
    private bool isFilled;

    private Sprite bg = null!, abilityBox = null!;
    private SceneObject txt_ability = null!, pBtnLock = null!, pBtnVisible = null!, bt_close = null!;
    private Label pTitleStr = null!, txt_rarity = null!, pInfoStr = null!, pErrorStr = null!;
    private Label[] pAbilStr = [];
    private ItemSlot pItemIcon = null!;
    private Forge forge = null!;
    private KnightSlot portrait = null!;
    private DetailButton[] buttons = [];
    private DetailButton pBtnEquip = null!, pBtnUnEquip = null!, pBtnShop = null!, pBtnBook = null!;
    private DetailButton pBtnUpgrade = null!, pBtnCompose = null!, pBtnPolishing = null!, pBtnDissolve = null!, pBtnExtraction = null!;
    private DetailButton pBtnSell = null!, pBtnCombine = null!, pBtnCombine10 = null!;

    protected override void LateUpdate()
    {
        if (isFilled) Arrange();
    }

    /// <summary>Places everything and tells how tall it has become.</summary>
    public float Arrange()
    {
        isFilled = false;
        float width = size.X, inner = width - 2 * Edge;
        var rows = Rows(width).ToList();
        float abilities = count_ability == 0 ? 0 : count_ability * AbilityLine + 14;
        if (portrait.Object.ActiveSelf) abilities = MathF.Max(abilities, PortraitSize + 12);
        float extra = pErrorStr.Object.ActiveSelf ? 28 : 0;
        float needed = Edge + IconSize + Gap + (abilities > 0 ? abilities + Gap : 0) + extra + rows.Sum(RowHeight) + Gap * rows.Count + Edge - 4;
        float height = MathF.Max(size.Y, needed);
        abilities += abilities > 0 ? height - needed : 0;

        Object.LocalPosition = place with { Y = place.Y + (height - size.Y) / 2 };
        (bg.Width, bg.Height) = (width, height);
        float y = height / 2 - Edge;
        PlaceHead(y, width);
        y -= IconSize + Gap;

        float portraitRoom = portrait.Object.ActiveSelf ? PortraitSize + Gap : 0;
        abilityBox.Object.SetActive(abilities > 0);
        (abilityBox.Width, abilityBox.Height) = (inner, abilities);
        abilityBox.Object.LocalPosition = new(0, y - abilities / 2, 0);
        txt_ability.LocalPosition = new(-portraitRoom / 2, y - abilities / 2, 0);
        portrait.Object.LocalPosition = new(inner / 2 - PortraitSize / 2 - 6, y - abilities / 2, 0);
        foreach (var line in pAbilStr) line.Width = inner - 24 - portraitRoom;
        if (abilities > 0) y -= abilities + Gap;

        pErrorStr.Width = inner;
        pErrorStr.Object.LocalPosition = new(0, y - extra / 2 + 2, 0);
        y -= extra;
        foreach (var row in rows)
        {
            float tall = RowHeight(row), each = MathF.Min((inner - Gap * (row.Length - 1)) / row.Length, WidestButton);
            for (int i = 0; i < row.Length; i++) row[i].Place(Layout.Row(row.Length, i, each + Gap).X, y - tall / 2, each, tall);
            y -= tall + Gap;
        }
        return height;
    }

    private void PlaceHead(float top, float width)
    {
        float left = -width / 2 + Edge, right = width / 2 - Edge;
        bt_close.LocalPosition = new(width / 2 - 14, top + Edge - 12, 0);
        pItemIcon.Object.LocalPosition = new(left + IconSize / 2, top - IconSize / 2, 0);
        var round = pBtnLock.ActiveSelf ? pBtnLock : pBtnVisible;
        round.LocalPosition = new(right - RoundSize / 2, top - IconSize + RoundSize / 2 - 2, 0);

        float from = left + (pItemIcon.Object.ActiveSelf ? IconSize + 14 : 8);
        Stretch(pTitleStr, from, right - 36, top - 20);
        float to = round.ActiveSelf ? right - RoundSize - 10 : right;
        Stretch(txt_rarity, from, to, top - 55);
        Stretch(pInfoStr, from, to, top - (txt_rarity.Object.ActiveSelf ? 87 : 72));
    }

    private static void Stretch(Label label, float from, float to, float y)
    {
        label.Width = to - from;
        label.Object.LocalPosition = new((from + to) / 2, y, 0);
    }

    private static float RowHeight(DetailButton[] row) => row[0].IsAside ? SideHeight : MainHeight;

    private IEnumerable<DetailButton[]> Rows(float width)
    {
        int most = width > 520 ? 3 : 2;
        var shown = buttons.Where(b => b.Object.ActiveSelf).ToArray();
        if (shown.Length <= most) return shown.Length == 0 ? [] : [shown];
        return shown.Where(b => !b.IsAside).Chunk(most).Concat(shown.Where(b => b.IsAside).Chunk(3));
    }

    [Template("UI/set_pop_detail")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("set_pop_detail");
        var script = new UI_PopupDetail { bg = popup.Image("bg", "panel", 0, 0, Width, Height).Block() };
        script.abilityBox = popup.Image("box_ability", "well_light", 0, 0, 100, 100);
        script.forge = Forge.Build(popup, IconSize);
        script.pItemIcon = popup.Slot("img_item", 0, 0, IconSize);
        script.pItemIcon.GetComponent<Button>()!.IsEnabled = false;
        script.pTitleStr = popup.Text("txt_title", "", 0, 0, 100, 29, align: Align.Left).OrTwoLines();
        script.txt_rarity = popup.Text("txt_rarity", "", 0, 0, 100, 24, align: Align.Left);
        script.pInfoStr = popup.Text("txt_info", "", 0, 0, 100, 22, Ink.Soft, Align.Left, 3);
        script.pErrorStr = popup.Text("txt_error", "", 0, 0, 100, 22, Ink.Soft);
        script.txt_ability = popup.Node("txt_ability");
        script.pAbilStr = [.. Enumerable.Range(0, MostAbilities).Select(i => script.txt_ability.Text("line" + i, "", 0, 0, 100, 23))];
        script.portrait = KnightSlot.Build(popup, "portrait", 0, 0, PortraitSize);
        script.portrait.Button.OnClick(script.SearchTargetKnight);
        script.pBtnLock = popup.RoundButton("bt_lock", "icon_lock", 0, 0, Tone.Grey, RoundSize).OnClick(script.LockToggle).Object;
        script.pBtnVisible = popup.RoundButton("bt_visible", "icon_eye_open", 0, 0, Tone.Blue, RoundSize).OnClick(script.VisibleToggle).Object;
        script.bt_close = popup.RoundButton("bt_close", "close", 0, 0, Tone.Red, RoundSize).Object;

        DetailButton Make(string name, string text, Tone tone, bool isAside = false) => DetailButton.Build(popup, name, text, tone, isAside);
        script.buttons =
        [
            script.pBtnUpgrade = Make("bt_upgrade", "gear_upgrade", Tone.Orange),
            script.pBtnCompose = Make("bt_compose", "Compose", Tone.Violet),
            script.pBtnEquip = Make("bt_equip", "gear_wear", Tone.Green),
            script.pBtnUnEquip = Make("bt_equip_cancel", "gear_take_off", Tone.Blue),
            script.pBtnSell = Make("bt_sell", "gear_sell", Tone.Red),
            script.pBtnCombine = Make("bt_combine", "gear_combine", Tone.Orange),
            script.pBtnCombine10 = Make("bt_combine10", "gear_combine10", Tone.Orange),
            script.pBtnShop = Make("bt_shop", "gear_shop", Tone.Orange),
            script.pBtnBook = Make("bt_book", "gear_book", Tone.Blue),
            script.pBtnPolishing = Make("bt_polishing", "gear_polish", Tone.Violet, true),
            script.pBtnExtraction = Make("bt_extraction", "gear_extract", Tone.Blue, true),
            script.pBtnDissolve = Make("bt_dissolve", "gear_dissolve", Tone.Red, true),
        ];
        return popup.Add(script).Object;
    }
}

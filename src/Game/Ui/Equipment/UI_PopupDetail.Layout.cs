/*
 * Builds the detail popup and arranges it to fit what is currently shown. Build creates all parts
 * once, and other methods of the class switch them on and fill them. OnOpenPopupUI sets isFilled,
 * and LateUpdate then calls Arrange once, which adds up the heights, sizes the background and
 * places the parts from top to bottom. Arrange relies on which objects are active and on
 * count_ability, so these must be settled before it runs.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

// It grows with what it shows: head, abilities, the extra line, rows of buttons.
public sealed partial class UI_PopupDetail
{
    private const float Edge = 16, Gap = 7, IconSize = 106, RoundSize = 64, AbilityLine = 26, PortraitSize = 84;
    private const float MainHeight = 72, SideHeight = 58, WidestButton = 250;

    /// <summary>
    /// Place and size are what was asked for; Arrange derives the real position and height from
    /// them and leaves them unchanged, so it can run again without drifting.
    /// </summary>
    private Vector3 place = BesideKnight;
    private Vector2 size = new(Width, Height);
    /// <summary>It shows something else than in the last frame.</summary>
    private bool isFilled;

    private Sprite bg = null!, abilityBox = null!;
    private SceneObject txt_ability = null!, lockButton = null!, visibleButton = null!, bt_close = null!;
    private Label title = null!, txt_rarity = null!, info = null!, error = null!;
    private Label[] abilityLines = [];
    private ItemSlot icon = null!;
    private Forge forge = null!;
    private KnightSlot portrait = null!;
    /// <summary>
    /// The order in this array is the order on screen, and buttons marked as aside must stay last
    /// for RowHeight to be right.
    /// </summary>
    private DetailButton[] buttons = [];
    private DetailButton equipButton = null!, unEquipButton = null!, shopButton = null!, bookButton = null!;
    private DetailButton upgradeButton = null!, composeButton = null!, polishingButton = null!, dissolveButton = null!, extractionButton = null!;
    private DetailButton sellButton = null!, combineButton = null!, combine10Button = null!;

    /// <summary>
    /// Waits for the end of the frame, so whatever is set after opening in the same frame is
    /// measured together.
    /// </summary>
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
        // Three lines take 3 * 26 + 14 = 92. A portrait raises this to at least 96, even when
        // there are no lines.
        float abilities = count_ability == 0 ? 0 : count_ability * AbilityLine + 14;
        if (portrait.Object.ActiveSelf) abilities = MathF.Max(abilities, PortraitSize + 12);
        float extra = error.Object.ActiveSelf ? 28 : 0;
        // Three abilities and one row of main buttons need 16 + 106 + 7 + 99 + 72 + 7 + 16 - 4 =
        // 319.
        float needed = Edge + IconSize + Gap + (abilities > 0 ? abilities + Gap : 0) + extra + rows.Sum(RowHeight) + Gap * rows.Count + Edge - 4;
        float height = MathF.Max(size.Y, needed);
        // Height left over goes to the ability box: at 376 the 57 to spare make it 149 instead of
        // 92. Without abilities or a portrait there is no box to stretch.
        abilities += abilities > 0 ? height - needed : 0;

        // The centre rises by half the growth, which keeps the lower edge in place: at Y -70,
        // growing from 376 to 436 puts the centre at -40 and the edge still at -258.
        Object.LocalPosition = place with { Y = place.Y + (height - size.Y) / 2 };
        (bg.Width, bg.Height) = (width, height);
        // From here y is the upper edge of what comes next, and moves down as parts are placed.
        float y = height / 2 - Edge;
        PlaceHead(y, width);
        y -= IconSize + Gap;

        float portraitRoom = portrait.Object.ActiveSelf ? PortraitSize + Gap : 0;
        abilityBox.Object.SetActive(abilities > 0);
        (abilityBox.Width, abilityBox.Height) = (inner, abilities);
        abilityBox.Object.LocalPosition = new(0, y - abilities / 2, 0);
        // Moved left by half the room of the portrait, so the lines are centred in what is left
        // beside it.
        txt_ability.LocalPosition = new(-portraitRoom / 2, y - abilities / 2, 0);
        portrait.Object.LocalPosition = new(inner / 2 - PortraitSize / 2 - 6, y - abilities / 2, 0);
        foreach (var line in abilityLines) line.Width = inner - 24 - portraitRoom;
        if (abilities > 0) y -= abilities + Gap;

        error.Width = inner;
        error.Object.LocalPosition = new(0, y - extra / 2 + 2, 0);
        y -= extra;
        foreach (var row in rows)
        {
            // With 448 inside, two buttons get 220.5 each; a single one is held at 250 and not
            // stretched across.
            float tall = RowHeight(row), each = MathF.Min((inner - Gap * (row.Length - 1)) / row.Length, WidestButton);
            for (int i = 0; i < row.Length; i++) row[i].Place(Layout.Row(row.Length, i, each + Gap).X, y - tall / 2, each, tall);
            y -= tall + Gap;
        }
        return height;
    }

    /// <summary>
    /// Top is the upper edge inside the margin. The head has a fixed height, so nothing here
    /// changes what Arrange has added up.
    /// </summary>
    private void PlaceHead(float top, float width)
    {
        float left = -width / 2 + Edge, right = width / 2 - Edge;
        bt_close.LocalPosition = new(width / 2 - 14, top + Edge - 12, 0);
        icon.Object.LocalPosition = new(left + IconSize / 2, top - IconSize / 2, 0);
        // Lock and visibility share one spot, and the lock has it when both are active.
        var round = lockButton.ActiveSelf ? lockButton : visibleButton;
        round.LocalPosition = new(right - RoundSize / 2, top - IconSize + RoundSize / 2 - 2, 0);

        // Without an icon the texts begin near the left edge and use its room.
        float from = left + (icon.Object.ActiveSelf ? IconSize + 14 : 8);
        Stretch(title, from, right - 36, top - 20);
        float to = round.ActiveSelf ? right - RoundSize - 10 : right;
        Stretch(txt_rarity, from, to, top - 55);
        // The info line moves up when there is no rarity line above it.
        Stretch(info, from, to, top - (txt_rarity.Object.ActiveSelf ? 87 : 72));
    }

    /// <summary>
    /// From and to are the left and right ends: -100 and 60 give a width of 160 centred on -20.
    /// </summary>
    private static void Stretch(Label label, float from, float to, float y)
    {
        label.Width = to - from;
        label.Object.LocalPosition = new((from + to) / 2, y, 0);
    }

    /// <summary>
    /// The first button decides for the row, which must not be empty. In a mixed row a main button
    /// comes first, so the row gets the greater height.
    /// </summary>
    private static float RowHeight(DetailButton[] row) => row[0].IsAside ? SideHeight : MainHeight;

    /// <summary>
    /// If all the active buttons fit in one row they share it, aside or not. Otherwise main buttons
    /// come first in rows of most, then the aside ones in threes: at width 480, three main and two
    /// aside give rows of 2, 1 and 2.
    /// </summary>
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
        // Sizes and positions given here are only a start; Arrange sets them when the popup is
        // filled.
        var script = new UI_PopupDetail { bg = popup.Image("bg", "panel", 0, 0, Width, Height).Block() };
        script.abilityBox = popup.Image("box_ability", "well_light", 0, 0, 100, 100);
        script.forge = Forge.Build(popup, IconSize);
        script.icon = popup.Slot("img_item", 0, 0, IconSize);
        // The slot brings a button of its own, which is switched off since the icon here only
        // shows the piece.
        script.icon.GetComponent<Button>()!.IsEnabled = false;
        script.title = popup.Text("txt_title", "", 0, 0, 100, 29, align: Align.Left).OrTwoLines();
        script.txt_rarity = popup.Text("txt_rarity", "", 0, 0, 100, 24, align: Align.Left);
        script.info = popup.Text("txt_info", "", 0, 0, 100, 22, Ink.Soft, Align.Left, 3);
        script.error = popup.Text("txt_error", "", 0, 0, 100, 22, Ink.Soft);
        script.txt_ability = popup.Node("txt_ability");
        // MostAbilities fixes the number of lines; SetAbilityText returns false for an index
        // beyond them.
        script.abilityLines = [.. Enumerable.Range(0, MostAbilities).Select(i => script.txt_ability.Text("line" + i, "", 0, 0, 100, 23))];
        script.portrait = KnightSlot.Build(popup, "portrait", 0, 0, PortraitSize);
        script.portrait.Button.OnClick(script.SearchTargetKnight);
        script.lockButton = popup.RoundButton("bt_lock", "icon_lock", 0, 0, Tone.Grey, RoundSize).OnClick(script.LockToggle).Object;
        script.visibleButton = popup.RoundButton("bt_visible", "icon_eye_open", 0, 0, Tone.Blue, RoundSize).OnClick(script.VisibleToggle).Object;
        script.bt_close = popup.RoundButton("bt_close", "close", 0, 0, Tone.Red, RoundSize).Object;

        DetailButton Make(string name, string text, Tone tone, bool isAside = false) => DetailButton.Build(popup, name, text, tone, isAside);
        // Each button goes into its own field and into the array at once. One left out of the
        // array would be neither hidden at opening nor given a place by Arrange.
        script.buttons =
        [
            script.upgradeButton = Make("bt_upgrade", "gear_upgrade", Tone.Orange),
            script.composeButton = Make("bt_compose", "Compose", Tone.Violet),
            script.equipButton = Make("bt_equip", "gear_wear", Tone.Green),
            script.unEquipButton = Make("bt_equip_cancel", "gear_take_off", Tone.Blue),
            script.sellButton = Make("bt_sell", "gear_sell", Tone.Red),
            script.combineButton = Make("bt_combine", "gear_combine", Tone.Orange),
            script.combine10Button = Make("bt_combine10", "gear_combine10", Tone.Orange),
            script.shopButton = Make("bt_shop", "gear_shop", Tone.Orange),
            script.bookButton = Make("bt_book", "gear_book", Tone.Blue),
            script.polishingButton = Make("bt_polishing", "gear_polish", Tone.Violet, true),
            script.extractionButton = Make("bt_extraction", "gear_extract", Tone.Blue, true),
            script.dissolveButton = Make("bt_dissolve", "gear_dissolve", Tone.Red, true),
        ];
        return popup.Add(script).Object;
    }
}

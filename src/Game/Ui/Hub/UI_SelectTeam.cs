/*
 * Shows the team as a row of places, each with a round button and, above it, a knight's card.
 * Build creates both under names that end in the place's index, and Wake collects them into two
 * arrays and connects the buttons, whose Index tells the handlers which place was pressed.
 * DrawSelectKnightIcon refreshes the row from KnightManager whenever the panel is enabled, then
 * passes the team's total attack to the hub. It needs the arrays that Wake fills.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The team as it stands ready: a card under each knight, with a button that frees or fills the place.</summary>
public sealed class UI_SelectTeam : Component
{
    private const float Width = 244, Height = 74, Gap = 6, RowY = -276, ButtonSize = 64;

    /// <summary>
    /// Both arrays are indexed by place in the team, as in KnightManager.
    /// </summary>
    private readonly SceneObject[] nameCard = new SceneObject[KnightManager.TeamSize], bt_plus = new SceneObject[KnightManager.TeamSize];
    private UI_House? hub;

    internal static void Build(SceneObject hub)
    {
        const float inner = Width - ButtonSize - 26, middle = -ButtonSize / 2, arrow = 24;
        var panel = hub.Node("set_selectTeam", 0, RowY).Pin(0, -1);
        panel.Add<Panel>();
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            // The sign sorts the places into columns 250 apart. Place 0 is compared with itself
            // and gets 0, a place with a larger X in the line-up gets -250 and one with a smaller
            // X gets 250.
            float x = MathF.Sign(Cha_AI_House.LineupPlace(0).X - Cha_AI_House.LineupPlace(i).X) * (Width + Gap);
            var place = panel.Image("plus" + i, "card_dark", x, 0, Width, Height).Object;
            place.Text("txt_free", "hub_freePlace", middle, 0, inner, 23, Ink.Plain);
            place.RoundButton("button", "icon_plus", (Width - ButtonSize) / 2 - 5, 1, Tone.Violet, ButtonSize).Index = i;

            // The card is a sibling of the place, not its child, so it can be hidden while the
            // button below stays.
            var card = panel.Node("card" + i, x + middle, 0);
            var info = card.Node("info");
            var name = info.Text("txt_name", "", -arrow / 2 - 1, 19, inner - arrow - 2, 22, Ink.Plain, Align.Left);
            name.Object.Icon("icon_up", "bt_levelup", inner / 2, 0, arrow);
            info.Text("num_level", "", 30 - inner / 2, -4, 60, 19, Ink.Gold, Align.Left);
            info.Icon("icon_power", "sword", -4, -4, 22);
            info.Text("num_attack", "", inner / 2 - 34, -4, 68, 19, Ink.Plain, Align.Left);
            EnergyGauge.Build(info, 0, -22, inner, 14);
            // The area is 170 wide and centred 32 left of the place's middle, from -117 to 53. The
            // round button begins at 53, so the two touch without overlapping.
            info.Add(new HitArea { Size = new(Width - ButtonSize - 10, Height) });
            info.Add(new Button { Index = i });
            card.SetActive(false);
        }
        panel.Add<UI_SelectTeam>();
    }

    protected override void Wake()
    {
        hub = World.FindTag<UI_House>("ui");
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            nameCard[i] = Object.Part($"card{i}");
            bt_plus[i] = Object.Part($"plus{i}");
            nameCard[i].Part<Button>("info").OnClick(OpenKnight);
            bt_plus[i].Part<Button>("button").OnClick(pressed => hub?.OnClick_PlusButton((int)pressed.Index));
        }
    }

    protected override void Enabled() => DrawSelectKnightIcon();

    /// <summary>The name card of the first knight who is there.</summary>
    internal SceneObject? FirstCard => Array.Find(nameCard, card => card.ActiveSelf)?.Find("info");

    private void OpenKnight(Button pressed)
    {
        var knight = KnightManager.Instance.GetGameTeamPlayer((int)pressed.Index);
        World.FindTag<Cha_Control_House>("Player")?.OpenChaDetail(knight);
    }

    public void DrawSelectKnightIcon()
    {
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            var knight = KnightManager.Instance.GetGameTeamPlayer(i);
            // A card needs a knight with a body, while the button and the free text ask only for a
            // knight. One without a body therefore has no card, but can still be taken out with
            // the minus.
            nameCard[i].SetActive(knight?.body is not null);
            bt_plus[i].Part("txt_free").SetActive(knight is null);
            bt_plus[i].Part<Sprite>("button").Name = Looks.Button(knight is null ? Tone.Green : Tone.Violet);
            bt_plus[i].Part<Sprite>("button/icon").Name = knight is null ? "icon_plus" : "minus";
            if (knight is not null) Fill(nameCard[i], knight);
        }
        AddUp();
    }

    /// <summary>For a show of training, whose levels the knight has already.</summary>
    internal void ShowLevel(KnightPlayer knight, int level)
    {
        // A negative slot means that the knight is not in the team, and nothing is written. Only
        // the label changes, so the next full draw brings back knight.level.
        if (knight.IsGameTeam() is >= 0 and var slot) nameCard[slot].Part<Label>("info/num_level").Say("level_short", level);
    }

    private static void Fill(SceneObject card, KnightPlayer knight)
    {
        var info = card.Part("info");
        info.Part<Label>("num_level").Say("level_short", knight.level);
        info.Part<Label>("txt_name").Say(knight.GetCharName);
        info.Part("txt_name/icon_up").SetActive(knight.CheckUpgradeKnight());
        info.Part<EnergyGauge>("gauge_energy").SetEnergyGauge(knight.GetActionEnergy());
        info.Part<Label>("num_attack").Say(() => KnightManager.AttackPointUI(knight).Grouped());
    }

    /// <summary>
    /// Empty places come as null, and OfType drops them before the sum.
    /// </summary>
    private void AddUp() => hub?.SetTotalAtkPoint(
        Enumerable.Range(0, KnightManager.TeamSize).Select(KnightManager.Instance.GetGameTeamPlayer).OfType<KnightPlayer>().Sum(KnightManager.AttackPointUI));
}

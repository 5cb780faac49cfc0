/*
 * Builds and runs the panel over the lined-up team, with one card and one button for each slot.
 * Build makes the nodes under fixed names, and Wake finds them again by those names, so both must
 * change together. DrawSelectKnightIcon redraws all slots from KnightManager and RefreshKnight
 * only one; both end in AddUp, which passes the team's total attack to UI_House. The slot number
 * ties everything together: it is in the node names, in Button.Index and in the calls to
 * KnightManager.
 */
using System.Globalization;
using System.Numerics;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.House.Town;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.House.Hub;

/// <summary>The team as it stands ready: a card over each knight, and a button at each place.</summary>
public sealed class UI_SelectTeam : Component
{
    private const float Width = 138;
    private static readonly Vector3 aboveHead = new(0, 3.5f, 0), atFeet = new(0, -0.5f, 0);

    private readonly SceneObject[] nameCard = new SceneObject[KnightManager.TeamSize], bt_plus = new SceneObject[KnightManager.TeamSize];
    private UI_House? script_UI_House;

    internal static void Build(SceneObject hub)
    {
        var panel = hub.Node("set_selectTeam");
        panel.Add<Panel>();
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            var place = panel.Node("plus" + i);
            var button = place.Image("button", Looks.Button(Tone.Violet), 0, 0, 96, 64).Object;
            button.Icon("icon", "icon_plus", 0, 4, 40);
            button.Add(new Button { Index = i });
            // The button follows a fixed point of the line-up, so it has its place even when no
            // knight stands there.
            place.Add(new Follower { Point = Cha_AI_House.LineupPlace(i) + atFeet });

            var card = panel.Node("card" + i);
            var info = card.Image("info", "card_dark", 0, 62, Width, 92).Object;
            info.Text("num_level", "", 0, 29, Width - 24, 19, Ink.Gold, Align.Left);
            var name = info.Text("txt_name", "", 0, 8, Width - 24, 21, Ink.Plain);
            name.Object.Icon("icon_up", "arrow_up", Width / 2 - 14, 22, 32);
            EnergyGauge.Build(info, 0, -14, Width - 26, 15);
            info.Icon("icon_power", "sword", -40, -32, 22);
            info.Text("num_attack", "", 12, -32, 86, 19, Ink.Plain, Align.Left);
            info.Add(new Button { Index = i });
            // No target yet: the card gets its knight's body in DrawSelectKnightIcon, and stays
            // hidden until then.
            card.Add(new Follower { Shift = aboveHead });
            card.SetActive(false);
        }
        // Added last, so that the nodes Wake looks for are already there.
        panel.Add<UI_SelectTeam>();
    }

    protected override void Wake()
    {
        script_UI_House = World.FindTag<UI_House>("ui");
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            nameCard[i] = Object.Part($"card{i}");
            bt_plus[i] = Object.Part($"plus{i}");
            nameCard[i].Part<Button>("info").OnClick(OpenKnight);
            bt_plus[i].Part<Button>("button").OnClick(pressed => script_UI_House?.OnClick_PlusButton((int)pressed.Index));
        }
    }

    /// <summary>
    /// Redraws each time the panel is switched on, which catches team changes made while it was
    /// hidden.
    /// </summary>
    protected override void Enabled() => DrawSelectKnightIcon();

    /// <summary>Of the first knight who is there.</summary>
    internal SceneObject? FirstCard => Array.Find(nameCard, card => card.ActiveSelf)?.Find("info");

    /// <summary>
    /// The knight is looked up by slot at the press, so the card need not remember whom it shows.
    /// </summary>
    private void OpenKnight(Button pressed) => World.FindTag<Cha_Control_House>("Player")?.OpenChaDetail(KnightManager.Instance.GetGameTeamPlayer((int)pressed.Index));

    public void DrawSelectKnightIcon()
    {
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            var knight = KnightManager.Instance.GetGameTeamPlayer(i);
            // Three cases: an empty slot hides the card and shows the plus; a knight without a
            // body hides the card but shows the retry icon; a knight with a body shows both card
            // and retry icon.
            nameCard[i].SetActive(knight?.body is not null);
            bt_plus[i].Part<Sprite>("button/icon").Name = knight is null ? "icon_plus" : "retry";
            if (knight is null) continue;
            nameCard[i].GetComponent<Follower>()!.Target = knight.body;
            Fill(nameCard[i], knight);
        }
        AddUp();
    }

    public void RefreshKnight(KnightPlayer? knight)
    {
        // Lets through only a knight whose slot is 0 or more, and takes that number along. A null
        // knight or a negative slot ends here, so knights outside the team may be passed in
        // freely.
        if (knight?.IsGameTeam() is not (>= 0 and var slot)) return;
        Fill(nameCard[slot], knight);
        // One knight's attack changes the sum, so the total is worked out anew.
        AddUp();
    }

    private static void Fill(SceneObject card, KnightPlayer knight)
    {
        var info = card.Part("info");
        info.Part<Label>("num_level").Text = $"Lv.{knight.level}";
        info.Part<Label>("txt_name").Text = knight.GetCharName();
        info.Part("txt_name/icon_up").SetActive(knight.CheckUpgradeKnight());
        info.Part<EnergyGauge>("gauge_energy").SetEnergyGauge(knight.GetActionEnergy());
        // Whole number with commas in whatever language the device uses: 12345 becomes 12,345.
        info.Part<Label>("num_attack").Text = KnightManager.AttackPointUI(knight).ToString("N0", CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Empty slots come back as null and are dropped by OfType, so they add nothing; a team without
    /// knights gives 0.
    /// </summary>
    private void AddUp() => script_UI_House?.SetTotalAtkPoint(
        Enumerable.Range(0, KnightManager.TeamSize).Select(KnightManager.Instance.GetGameTeamPlayer).OfType<KnightPlayer>().Sum(KnightManager.AttackPointUI));
}

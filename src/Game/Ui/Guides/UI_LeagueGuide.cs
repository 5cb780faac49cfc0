/*
 * Builds the league guide window and fills its ten rows. Build lays out one card for each league
 * with empty labels and adds the component; Wake then finds the cards by league number and writes
 * in their point ranges and rewards. The two meet only through the part names, so a name changed
 * in one has to change in the other.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Guides;

/// <summary>The ten leagues: how many points each takes, and what it pays.</summary>
public sealed class UI_LeagueGuide : Component
{
    private const int Leagues = 10;
    private const int GemsPerLeague = 5;

    protected override void Wake()
    {
        // The rate scales only the gems, and a value below one counts as 1. With a rate of 2,
        // league 3 shows 5 * 2 * 3 = 30 gems.
        int rate = Math.Max(1, ServerAsset.Instance.GetInt("PvpWeeklyReawrdRate", 1));
        for (int league = 1; league <= Leagues; league++)
        {
            var row = Object.Part($"window/well/{league}");
            // Each league begins where the one below it ends: league 1 runs from 0 to one
            // LeaguePoint, league 3 from two to three. The last has no upper end, so it takes
            // another text.
            int from = BALANCE.LeaguePoint * (league - 1), to = from + BALANCE.LeaguePoint;
            row.Part<Label>("txt_points").Text = Localization.Get(league == Leagues ? "league_pointsFrom" : "league_points", from, to);
            row.Part<Label>("txt_name").Text = Localization.Get($"league_{league}");
            row.Part<Label>("num_medal").Text = BALANCE.PvpWinRewardCoin.Grouped();
            row.Part<Label>("num_gold").Text = (BALANCE.PvpWinRewardGold * league).Grouped();
            row.Part<Label>("num_gem").Text = (GemsPerLeague * rate * league).Grouped();
        }
    }

    /// <summary>The first league stands at the bottom.</summary>
    [Template("UI/set_leagueGuide3")]
    private static SceneObject Build()
    {
        const float each = 92;
        var screen = Kit.Screen("set_leagueGuide3");
        screen.Dim();
        var window = screen.Window("window", "league_title", 740, 1050, 0, -60);
        var well = window.Well("well", 0, -20, 700, 946);
        for (int league = 1; league <= Leagues; league++)
        {
            // Rows are centred on the well: league 1 lies at (1 - 5.5) * 92 = -414 and league 10
            // at +414. Cards are 84 high, which leaves a gap of 8.
            var row = well.Card($"{league}", 0, (league - (Leagues + 1) / 2f) * each, 680, each - 8);
            row.Icon("icon", $"icon_badge2_{league}", -298, 0, 76);
            row.Text("txt_name", "", -146, 17, 210, 26, align: Align.Left);
            row.Text("txt_points", "", -146, -17, 210, 21, Ink.Soft, Align.Left);
            Value("num_medal", "icon_medal", 10, 70);
            Value("num_gold", "icon_coin", 126, 110);
            Value("num_gem", "icon_soul", 272, 70);

            void Value(string name, string icon, float x, float width)
            {
                row.Icon(name + "_icon", icon, x, 0, 42);
                row.Text(name, "", x + 26 + width / 2, 0, width - 6, 23, align: Align.Left);
            }
        }
        screen.Add<UI_LeagueGuide>();
        return screen;
    }
}

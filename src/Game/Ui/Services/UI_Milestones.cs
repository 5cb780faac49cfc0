/*
 * Shows the milestones as a column of rows, each with a goal, a gauge and a stamp. Build makes the
 * rows once and names them 1 up to GuildManager.Milestones; OnStartUI finds them again by these
 * names and fills them, so names and count must agree in both. The stamp follows the achievements
 * that LoginMng holds, while the gauge follows the level of the guild.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Services;

/// <summary>The achievements: one for every tenth level.</summary>
public sealed class UI_Milestones : Component
{
    private const int RowSpan = 92;

    private static readonly Colour unreached = Colour.Rgb(0x000000, 51);

    public void OnStartUI()
    {
        int level = GuildManager.Instance.GetLevel(), reached = 0;
        for (int number = 1; number <= GuildManager.Milestones; number++)
        {
            int goal = number * GuildManager.LevelsPerMilestone;
            // Asked of the achievements and not worked out from the level, so a row can have a
            // full gauge and still no stamp.
            bool isReached = LoginMng.Instance.Achievements.Has(LoginMng.GetPlatformAchivementKey(number));
            if (isReached) reached++;
            var row = Object.Part($"window/list/{number}");
            row.Part<Sprite>("icon").Colour = isReached ? Colour.White : unreached;
            row.Part<Label>("txt_goal").Text = Localization.Get("milestone_goal", goal);
            row.Part("reached").SetActive(isReached);
            row.Part("gauge").SetActive(!isReached);
            // The cast keeps the fraction, which whole numbers would lose. Only the text is
            // capped: level 37 against a goal of 30 gives a Value of about 1.23 but reads 30/30.
            row.Part<ProgressBar>("gauge").Value = (float)level / goal;
            row.Part<Label>("gauge/text").Text = $"{Math.Min(level, goal)}/{goal}";
        }
        Object.Part<Label>("window/txt_count").Text = Localization.Get("milestone_count", reached, GuildManager.Milestones);
    }

    [Template("UI/set_milestones")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_milestones");
        var window = screen.Window("window", "hub_achievements", 770, 1076, 0, -92);
        window.Text("txt_count", "", 0, 460, 560, 26, Ink.Soft);
        var list = window.Well("list", 0, -40, 726, 946);
        for (int i = 0; i < GuildManager.Milestones; i++)
        {
            // Six less than the span, so cards of 86 leave a gap between rows.
            var row = list.Card($"{i + 1}", 0, Layout.Column(GuildManager.Milestones, i, RowSpan).Y, 700, RowSpan - 6);
            row.Icon("icon", "trophy", -298, 0, 68);
            row.Text("txt_title", $"milestone_name{i + 1}", -60, 16, 370, 28, align: Align.Left);
            row.Text("txt_goal", "", -60, -18, 370, 22, Ink.Soft, Align.Left);
            row.Gauge("gauge", 238, 0, 184, 38, Palette.Gold);
            row.Icon("reached", "icon_checkstamp", 238, 0, 72);
        }
        screen.Add<UI_Milestones>();
        return screen;
    }
}

/*
 * Builds and fills the popup of the quest held in curStageData. PopOn writes the texts and
 * rewards, then DrawWanted fills the knight slots and counts the knights who can go. That count,
 * chaCount, is what StageStart tests, so PopOn has to run before the start button is of use.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Modes;

// The notice that is read: what happens, what it pays, and who is wanted.
public sealed partial class UI_Quest
{
    private const int MostRewards = 3;

    public void PopOn()
    {
        // OnButton_SelectStage sets the quest before it starts the popup; with no quest or no
        // popup object nothing is drawn.
        if (curStageData is not { } quest || UI_Control.Instance.GetUIObj(eGUISetID.Popup_Quest) is not { } pop_quest) return;
        var window = pop_quest.Part("window");
        window.Part<Button>("bt_stageStart").OnClick(StageStart);
        int kind = quest.m_Assset._mode;
        window.Part<Sprite>("img_quest").Name = $"daily_image{kind}";
        window.Part<Label>("title/text").Text = Localization.Get($"questNameDetail_{kind}");
        window.Part<Label>("txt_info").Text = Localization.Get($"questInfo_{kind}");
        ShowLevel(window.Part("level"), quest.m_Data.m_Level);
        // Three tiles of 150 take 450 of the 600, so they keep their full size here.
        ShowRewards(window.Part("reward"), quest, 150, 600);
        DrawWanted(window, quest.m_Assset);
    }

    /// <summary>Three jobs that are asked for, or the player's own team.</summary>
    private void DrawWanted(SceneObject window, AssetStageData stage)
    {
        var knights = KnightManager.Instance;
        bool isForJobs = stage._condType == ThreeJobs;
        window.Part<Label>("txt_guide").Text = Localization.Get(isForJobs ? "quest_jobs" : stage._condType == WholeTeam ? "all member" : "no limitation");
        int[] wanted = Wanted(stage);
        // For jobs, a slot gets the knight FindJob gives for that job, in the team or not. Wanted
        // has three entries, so TeamSize must not be above 3.
        var team = Enumerable.Range(0, KnightManager.TeamSize).Select(i => isForJobs ? knights.FindJob(wanted[i]) : knights.GetGameTeamPlayer(i)).ToArray();
        for (int i = 0; i < team.Length; i++)
        {
            var slot = window.Part<KnightSlot>($"set_cha/{i}");
            if (team[i] is { } knight) slot.Show(knight);
            else slot.Clear();
            // The job's icon marks a slot that nobody can fill; in the other cases the empty name
            // leaves it without a picture.
            slot.Object.Part<Sprite>("icon_job").Name = isForJobs && team[i] is null ? $"jobicon{wanted[i]}" : "";
        }
        // For jobs only the knights found are counted. Two out of three give 2, and StageStart
        // lets any number above 0 through.
        chaCount = isForJobs ? team.Count(knight => knight is not null) : knights.GetGameTeamCount();
    }

    private static int[] Wanted(AssetStageData stage) => [stage._jobType1, stage._jobType2, stage._jobType3];

    [Template("UI/pop_quest")]
    private static SceneObject BuildPopup()
    {
        var screen = Kit.Screen("pop_quest");
        screen.Dim();
        // The title is blank only until PopOn writes the quest's name into title/text.
        var window = screen.Window("window", " ", 700, 940, 0, -20);
        window.Image("stage", "stage", -200, 270, 244, 244);
        window.Icon("img_quest", "", -200, 272, 210);
        BuildLevel(window, -50, 366);
        window.Text("txt_info", "", 130, 244, 360, 26, Ink.Soft, Align.Left, lines: 5);

        window.Well("reward_well", 0, 36, 640, 170);
        var reward = window.Node("reward", 0, 36);
        // Built for the most kinds that ShowRewards can draw; it hides the tiles that aren't
        // needed.
        for (int i = 0; i < MostRewards; i++) RewardTile.Build(reward, $"{i}", 0, 0, 128).TellOnClick();

        window.Card("wanted", 0, -174, 640, 222);
        window.Text("txt_guide", "", 0, -90, 580, 26, Ink.Soft);
        var team = window.Node("set_cha", 0, -192);
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            var slot = KnightSlot.Build(team, $"{i}", Layout.Row(KnightManager.TeamSize, i, 164).X, 0, 144, works: false);
            slot.Object.Icon("icon_job", "", 0, 0, 96);
        }

        window.Button("bt_stageStart", "quest_go", 0, -366, 380, 120).Object.Add(Liveliness.Pulsing(.98f, 1.03f, .5f));
        return screen;
    }
}

using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model;

/// <summary>The guided tutorial: which <see cref="TutorialStep"/> waits for the player, which ones are finished, and what finishing does.</summary>
public sealed class Tutorial : Singleton<Tutorial>
{
    private const string PagesKey = "lessonPages";

    /// <summary>What the end of a step is counted as.</summary>
    private static readonly Dictionary<int, string> events = new()
    {
        [TutorialStep.Steer] = "Tutorial1_Control", [TutorialStep.LevelUp] = "Tutorial2_Levelup", [TutorialStep.OpenBox] = "Tutorial3_Item",
        [TutorialStep.SearchSofa] = "Tutorial4_Energy", [TutorialStep.Forge] = "Tutorial5_Upgrade", [TutorialStep.ReadQuests] = "Tutorial6_Quest",
        [TutorialStep.UpgradeHeadwear] = "Tutorial7_fusion", [TutorialStep.ChopWood] = "Tutorial8_House", [TutorialStep.Fish] = "Tutorial9_Fishing",
        [TutorialStep.Garden] = "Tutorial10_Enchance", [TutorialStep.Duel] = "Tutorial11_Pvp",
    };

    /// <summary>The first step that is not finished and whose conditions hold: a lesson, or only a story.</summary>
    private AssetTutorial? present;

    /// <summary>A bit for each finished step, as the profile keeps it.</summary>
    public int FinishedSteps
    {
        get => GuildManager.Instance.GetTutorialIndex();
        set
        {
            GuildManager.Instance.SetTutorialIndex(value);
            CheckTutorial();
        }
    }

    /// <summary>The lesson that waits in the town, or <see cref="TutorialStep.None"/>.</summary>
    public int TownStep => LessonOf(isStage: 0);
    /// <summary>The lesson that waits in a battle, or <see cref="TutorialStep.None"/>.</summary>
    public int BattleStep => LessonOf(isStage: 1);
    /// <summary>The key of what the town's lesson asks for, or nothing.</summary>
    public string Wish => TownStep >= 0 && present is { _text: >= 0 } step ? $"tutorial_{step._text}" : "";

    /// <summary>The page that explains a finished lesson and was not read yet, or nothing.</summary>
    public string PageDue => SaveFile.GetText(PagesKey) is var due && due.IndexOf(' ') is > 0 and var end ? due[..end] : due;

    public bool IsFinished(int step) => (FinishedSteps >> step & 1) != 0;

    /// <summary>The story that comes before the present lesson, or stands for itself; -1 for none.</summary>
    public int GetStoryIndex() => present?._index ?? -1;
    /// <summary>The one building that the step lets the player use; below 1 for any.</summary>
    public int GetAllowBuildID() => present?._buildId ?? -1;
    /// <summary>The one screen that the step lets the player open; 0 for any.</summary>
    public int OnlyOpenUI() => present?._uiIndex ?? 0;

    /// <summary>Finds the present step anew. A lesson once begun stays until this is asked, whatever its conditions say meanwhile.</summary>
    public void CheckTutorial()
    {
        int level = GuildManager.Instance.GetLevel(), knights = KnightManager.Instance.GetCount();
        int stage = ScoreManager.Instance.GetHighStageAsset()?._level ?? 0;
        present = AssetManager.Instance.Tutorial.Find(step => !IsFinished(step._index)
            && Allows(step._con_guildLv, level) && Allows(step._con_stageNum, stage) && Allows(step._con_chaCount, knights));

        static bool Allows(int condition, int value) => condition < 1 || condition == value;
    }

    /// <summary>Who has come to the town has the first fight behind them, even if they left it.</summary>
    public void LeaveFirstFight()
    {
        if (GetStoryIndex() == TutorialStep.Steer) FinishedSteps |= 1 << TutorialStep.Steer;
    }

    /// <summary>The player has done what a lesson asks for. It counts when that is the present one.</summary>
    public void Finish(int lesson)
    {
        if (TownStep == lesson) CompleteTutorialIndex();
    }

    /// <summary>The present step is done.</summary>
    public void CompleteTutorialIndex()
    {
        if (present is not { } done) return;
        FinishedSteps |= 1 << done._index;
        if (events.TryGetValue(done._index, out string? name)) Signals.Count(name);
        // A battle shows its page itself.
        if (done._isStage == 0 && done._etc != "") SaveFile.SetText(PagesKey, $"{SaveFile.GetText(PagesKey)} {done._etc}".Trim());
        Signals.TellLesson();
    }

    /// <summary>The player has read the page that was due.</summary>
    public void ClosePage() => SaveFile.SetText(PagesKey, SaveFile.GetText(PagesKey)[PageDue.Length..].Trim());

    /// <summary>A step that is only a story ends with it.</summary>
    public void FinishStory()
    {
        if (present is { _action: 0 }) CompleteTutorialIndex();
    }

    private int LessonOf(int isStage) => present is { _action: not 0 } step && step._isStage == isStage ? step._index : TutorialStep.None;
}

namespace Drumroad.Game.App;

/// <summary>Which step of the guided tutorial is due, and what finishing it does.</summary>
public sealed partial class GameManager
{
    private const int MaskBits = 32;

    /// <summary>The row of the step that waits for the player, or -1. A story step leaves it at -1 and has its row all the same.</summary>
    public int curTutorial { get; private set; } = -1;
    public AssetTutorial? curTutorialAsset { get; private set; }

    private ITutor? Tutor => World.FindTag<ITutor>("ui");

    /// <summary>Finds the first unfinished step whose conditions hold.</summary>
    public int CheckTutorial()
    {
        (curTutorial, curTutorialAsset) = (-1, null);
        var progress = TutorialProgress.Read();
        var steps = AssetManager.Instance.Tutorial;
        for (int i = 0; i < steps.GetCount(); i++)
        {
            var step = steps[i]!;
            if ((progress.Mask >> i % MaskBits & 1) != 0) continue;
            if (step._con_guildLv >= 1 && step._con_guildLv != progress.Level) continue;
            if (step._con_stageNum >= 1 && step._con_stageNum != progress.Stage) continue;
            if (step._con_chaCount >= 1 && step._con_chaCount != progress.Knights) continue;
            curTutorialAsset = step;
            curTutorial = step._action == 0 ? -1 : i;
            break;
        }
        return curTutorial;
    }

    /// <summary>The step that this scene is asked for, or -1.</summary>
    public int GetTutorialIndex() =>
        curTutorialAsset is { } step && curTutorial >= 0 && (step._isStage == 1) == SceneManager.Instance.IsGame() ? curTutorial : -1;

    /// <summary>Shows the present step's message on the scene's main screen, once a step.</summary>
    public void TellTutorial()
    {
        if (GetTutorialIndex() >= 0 && curTutorialAsset is { _text: >= 0 } step) Tutor?.ShowMsgTutoOn($"tutorial_{step._text}");
    }

    public int GetStoryIndex() => curTutorialAsset?._index ?? -1;
    public int GetAllowBuildID() => curTutorialAsset?._buildId ?? -1;
    /// <summary>The one screen that the step lets the player open; 0 for any.</summary>
    public int OnlyOpenUI() => curTutorialAsset?._uiIndex ?? 0;

    public void CompleteTutorialIndex()
    {
        if (curTutorialAsset is not { } done) return;
        TutorialProgress.Save(TutorialProgress.Read().Mask | 1 << done._index % MaskBits);
        if (tutorialEvents.TryGetValue(done._index, out string? name)) Signals.Count(name);
        CheckTutorial();
        if (!SceneManager.Instance.IsHouse()) return;
        Tutor?.TutorialStepDone(done._etc);
        TellTutorial();
    }

    public void FinishStory()
    {
        if (curTutorialAsset is { _action: 0 }) CompleteTutorialIndex();
    }

    public void SetTutorialIndex(int index)
    {
        curTutorial = index;
        TutorialProgress.Save(index);
    }
}

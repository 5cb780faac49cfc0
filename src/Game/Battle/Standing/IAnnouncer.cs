namespace Drumroad.Game.Battle.Standing;

/// <summary>Shows what is said in a battle. All texts are keys.</summary>
public interface IAnnouncer
{
    /// <summary>A new land begins.</summary>
    void SetStageLV(string place);
    /// <summary>One line for so many seconds; the next one takes its place.</summary>
    void ShowMsg(string key, string icon, float duration, int y);

    void SpeechOn(int chaIndex, string key);
    void SpeechOnLoudly(int chaIndex, string key);
    void NpcSpeechOn(SceneObject npc, string key);
    /// <summary>Shows the name of an ability (<see cref="eAbilityType"/>) over a knight.</summary>
    void SkillTxtOn(int chaIndex, int ability);
    /// <summary>A knight says that a song has made it stronger.</summary>
    void BoostTxtOn(int chaIndex);
    /// <summary>The caster calls out the name of its job's ultimate.</summary>
    void ShowSkillName(string jobName);
    void HideSkillName();

    void TutorialAddOn(string name);
    void TutorialAddOff();
    /// <summary>A finger points at a fighter's portrait.</summary>
    void PointAt(int chaIndex);
    /// <summary>Asks for the next ultimate; at -1 the finger goes.</summary>
    void ShowUltimateSkillMark(int chaIndex);
}

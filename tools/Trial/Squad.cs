using Drumroad.Engine.Storage;
using Drumroad.Game.App;
using Drumroad.Game.Model.Equipment;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;

namespace Drumroad.Trial;

/// <summary>A player with up to three knights, who are as strong as a stage asks for.</summary>
public sealed class Squad
{
    private const int RecommendedBase = 50;
    private const float RecommendedFactor = 1.6f, Tolerance = 0.95f, LevelsPerStage = 0.45f;
    private const int ChaptersPerGrade = 3, HighestGrade = 3;

    private static KnightManager Roster => KnightManager.Instance;

    public IEnumerable<KnightPlayer> Team => Enumerable.Range(0, KnightManager.TeamSize).Select(Roster.GetGameTeamPlayer).OfType<KnightPlayer>();
    public int Attack => Team.Sum(k => k.attackUI);

    public Squad(params int[] jobs)
    {
        SceneManager.Instance.InitDefaultData();
        SceneManager.Instance.LoadUserData();
        // The lessons have their own trial; here they would only stand in the way.
        Stores.Preferences.SetInt("autoTutorial", 1);
        for (int slot = 0; slot < KnightManager.TeamSize; slot++)
        {
            long id = 0;
            if (slot < jobs.Length)
            {
                if (!Roster.IsExistJob(jobs[slot])) Roster.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, AssetManager.Instance.KnightList.FindJob(jobs[slot])!._code));
                id = Roster.FindJob(jobs[slot])!.id;
            }
            Roster.SetGameTeamId(slot, id, true);
        }
    }

    public static int Recommended(AssetStageData stage) => (int)(StageManager.GetRequireAttackPoint(stage._level, RecommendedBase) * RecommendedFactor);

    /// <summary>Gives everybody the level that the way there brings, and the weapons that make up a share of the attack that the stage recommends.</summary>
    public void Train(AssetStageData stage, float share)
    {
        int level = 1 + (int)((stage._level - 1) * LevelsPerStage);
        foreach (var knight in Team)
        {
            Dress(knight, Math.Min(stage._chapterNum / ChaptersPerGrade, HighestGrade));
            knight.SetLevelGrade((level + DEFINE.KNIGHT_LIMITLEVEL_GRADE - 1) / DEFINE.KNIGHT_LIMITLEVEL_GRADE);
            knight.SetLevel(level, false);
            knight.ChangeWeaponLevel(0);
        }
        while (Attack < Recommended(stage) * share * Tolerance && Team.MinBy(k => k.weaponLevel)!.AddWeaponLevel()) { }
    }

    private static void Dress(KnightPlayer knight, int grade)
    {
        foreach (int slot in (int[])[defEquipSlotType.Costume1, defEquipSlotType.Costume2])
        {
            if (knight.myEquip.GetItemSlot(slot)!.GetGrade() == grade) continue;
            var own = AssetManager.Instance.EquipList.Find(row => row._type == slot && row._grade == grade && row._jobType == knight.GetJobIndex());
            if (grade > 0 && own is not null) knight.myEquip.NewEquipItem(own._code);
        }
    }
}

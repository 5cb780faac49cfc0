using Drumroad.Game.App;

namespace Drumroad.Trial;

/// <summary>A player with up to three knights, who are as strong as a stage asks for.</summary>
public sealed class Squad
{
    private const int RecommendedBase = 50;
    private const float RecommendedFactor = 1.6f, Tolerance = 0.95f, LevelsPerStage = 0.485f;
    private const int ChaptersPerRarity = 13, HighestRarity = 5;
    /// <summary>The chapters from which a player wears gear of the first grade, the second, and so on.</summary>
    private static readonly int[] gradesFrom = [3, 6, 9, 17, 26, 36];
    /// <summary>What is worn, and from which grade on.</summary>
    private static readonly (int Slot, int Grade)[] gear =
    [
        (defEquipSlotType.Costume1, 1), (defEquipSlotType.Costume2, 1), (defEquipSlotType.Costume3, 3), (defEquipSlotType.Pet, 3), (defEquipSlotType.Wing, 4),
    ];

    private static readonly (int Type, float Weight)[] prized =
    [
        (eAbilityType.critical_rate, 2), (eAbilityType.boss_killer, 1), (eAbilityType.freeStyle, 1), (eAbilityType.critical_damage, 0.3f),
        (eAbilityType.ultimate_boost, 0.3f), (eAbilityType.skill_boost, 0.3f), (eAbilityType.attack_boost, 0.05f),
    ];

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
                int code = AssetManager.Instance.KnightList.FindJob(jobs[slot])!._code;
                if (!Roster.IsExistJob(jobs[slot])) Roster.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, code));
                id = Roster.FindJob(jobs[slot])!.id;
            }
            Roster.SetGameTeamId(slot, id, true);
        }
    }

    public static int Recommended(AssetStageData stage) => (int)(StageManager.GetRequireAttackPoint(stage._level, RecommendedBase) * RecommendedFactor);

    /// <summary>
    /// Gives everybody the level and the gear that the way there brings. Then weapons, upgrades and rarity grow, in this order,
    /// until they make up a share of the attack that the stage recommends.
    /// </summary>
    public void Train(AssetStageData stage, float share)
    {
        int level = 1 + (int)((stage._level - 1) * LevelsPerStage);
        int grade = gradesFrom.Count(from => from <= stage._chapterNum), rarity = 1 + stage._chapterNum / ChaptersPerRarity;
        foreach (var knight in Team)
        {
            knight.SetLevelGrade((level + DEFINE.KNIGHT_LIMITLEVEL_GRADE - 1) / DEFINE.KNIGHT_LIMITLEVEL_GRADE);
            knight.SetLevel(level, false);
            knight.ChangeWeaponLevel(0);
        }
        Dress(grade, rarity, 0);
        bool IsWeak() => Attack < Recommended(stage) * share * Tolerance;
        while (IsWeak() && Team.MinBy(k => k.weaponLevel)!.AddWeaponLevel()) { }
        int upgrade = 0;
        while (IsWeak() && upgrade < InvenManager.GetMaxEquipUpgrade(grade)) Dress(grade, rarity, ++upgrade);
        while (IsWeak() && rarity < HighestRarity) Dress(grade, ++rarity, upgrade);
    }

    /// <summary>Trades what everybody wears for other pieces of the same grade, whatever those can do.</summary>
    public void DressUp(Random random)
    {
        foreach (var knight in Team)
        {
            foreach (var (slot, _) in gear)
            {
                var worn = knight.myEquip.GetItemSlot(slot)!;
                if (!worn.IsExist()) continue;
                var pieces = AssetManager.Instance.EquipList.FindAll(row =>
                    row._type == slot && row._grade == worn.GetGrade() && (row._jobType <= 0 || row._jobType == knight.GetJobIndex()));
                worn.SetCode(pieces[random.Next(pieces.Count)]._code);
            }
            knight.UpdateStatus();
        }
    }

    private void Dress(int grade, int rarity, int upgrade)
    {
        foreach (var knight in Team)
        {
            foreach (var (slot, _) in gear.Where(piece => piece.Grade <= grade))
            {
                int code = Piece(knight, slot, grade, rarity)._code;
                var worn = knight.myEquip.GetItemSlot(slot)!;
                // What is worn is changed in place, or the bag would fill up on the way.
                if (worn.IsExist()) worn.SetCode(code);
                else knight.myEquip.NewEquipItem(code);
                InvenManager.Instance.SetUpgradeItem(knight.myEquip.GetItemSlot(slot)!, upgrade);
            }
            knight.UpdateStatus();
        }
    }

    /// <summary>The job's own where there is one, else the one that adds most to a fight.</summary>
    private static AssetEquipData Piece(KnightPlayer knight, int slot, int grade, int rarity) => AssetManager.Instance.EquipList
        .FindAll(row => row._type == slot && row._grade == grade && row._rarity == rarity && (row._jobType <= 0 || row._jobType == knight.GetJobIndex()))
        .MaxBy(row => (row._jobType > 0, Worth(new(new() { code = row._code }))))!;

    private static float Worth(TaEquipItemData piece) => prized.Sum(ability => ability.Weight * piece.GetAbilityValue(ability.Type));
}

namespace Drumroad.Rules.Model.Knights;

// Single precision in the order written: players know these numbers.
public sealed partial class KnightPlayer
{
    private const int MaxSkillLevel = 6;

    public int maxHp { get; private set; }
    public int attack { get; private set; }
    /// <summary>The attack figure that the screens show and the roster is sorted by.</summary>
    public int attackUI { get; private set; }
    public int defence { get; private set; }

    /// <summary>Works out the stats, and with them the place in the roster; due after every change of level, weapon, equipment or looks.</summary>
    public void UpdateStatus()
    {
        var before = (maxHp, attackUI, defence);
        maxHp = assetData._maxhp + BALANCE.LevelUpHP * (level - 1) + (int)GetAbilityValue(eAbilityType.hp_boost);
        attack = CalculateAttackPower();
        defence = assetData._defence + (int)GetAbilityValue(eAbilityType.defence_boost);
        attackUI = CalculateAttackPower_Rate();
        if (IsOfRoster && (maxHp, attackUI, defence) != before) KnightManager.Instance.SortKnightList();
    }

    /// <summary>The attack of one blow.</summary>
    public int CalculateAttackPower() =>
        (int)(GetKnightAttack() + (int)(GetAbilityValue(eAbilityType.attack_boost) / assetData._attackRate));

    public int CalculateAttackPower_Rate() =>
        (int)((GetKnightAttack() * assetData._attackRate + GetAbilityValue(eAbilityType.attack_boost)) * 1.5f);

    public float CalculateExSkillPow() => assetData._exSkillPow + assetData._exSkillUpgrade * (GetSkillLevel(2) - 1);

    /// <summary>The level of the first, second or third skill, which rise with the weapon.</summary>
    public int GetSkillLevel(int index) => GetSkillLevel(index, weaponLevel);

    /// <summary>The share by which the Bard's song strengthens her side.</summary>
    public static float SongBoost(int skillLevel) => (skillLevel - 1) * 0.2f + 0.1f;

    /// <summary>The figure in the text of an ultimate: its power, or what the Bard's song adds.</summary>
    public static int UltimatePercent(AssetKnightData job, int skillLevel) =>
        (int)MathF.Round(100 * (job._job == defKnightJob.Bard ? SongBoost(skillLevel) : job._ultimateSkillPow));

    public static int GetSkillLevel(int index, int weaponLevel) => index switch
    {
        0 => Math.Min((weaponLevel + 10) / 10, MaxSkillLevel),
        1 => (weaponLevel + 10) / 10,
        2 => Math.Min((weaponLevel + 7) / 10, MaxSkillLevel),
        _ => 0,
    };

    /// <summary>What birth, equipment and looks add up to for one <see cref="eAbilityType"/>, up to its maximum.</summary>
    public float GetAbilityValue(int type)
    {
        float sum = (myAbility._type == type ? myAbility._value : 0) + myEquip.GetAbilityValue(type);
        sum += OfCostume(assetCostume1, type);
        sum += OfCostume(assetCostume2, type);
        sum += OfCostume(assetCostume3, type);
        sum += OfCostume(assetCostume4, type);
        float max = AssetManager.Instance.AbilityList.GetMaxValue(type);
        return max > 0 ? Math.Min(sum, max) : sum;
    }

    /// <summary>The ability of birth, then those of the equipment; looks are not among them.</summary>
    public List<AssetAbilityData> GetAbilityAssetList() => [myAbility, .. myEquip.Items.SelectMany(item => item.abilityList)];

    private float GetKnightAttack() =>
        assetData._attackPow * level * BALANCE.LevelUpAttack + FindWeaponAsset()!._attackPoint / assetData._attackRate;

    private static float OfCostume(AssetEquipData? costume, int type) =>
        costume is not null && AssetManager.Instance.AbilityList.FindCode(costume._abilExCode1) is { } row && row._type == type ? row._value : 0;
}

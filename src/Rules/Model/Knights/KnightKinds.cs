/*
 * Fixes, as plain ints that compare with table values without a cast, the numbers for a knight's
 * owner, its work in the town and its abilities.
 */
namespace Drumroad.Rules.Model.Knights;

/// <summary>Whose knight it is.</summary>
public static class defPlayerType
{
    /// <summary>
    /// KnightPlayer.GetCaptureImgName chooses the portrait's file name by these, so that a friend
    /// or an enemy does not overwrite the picture of the player's own knight.
    /// </summary>
    public const int Knight = 0, Friend = 1, Enemy = 2;
}

/// <summary>What a knight does in the town.</summary>
public static class eKnightActionType
{
    /// <summary>
    /// KnightManager.RandomActionState takes Enumerable.Range(MINING, WALKING), whose second number
    /// is a count: 12 values from 1, thus 1 to 12. That holds only while MINING is 1 and no number
    /// up to WALKING is skipped.
    /// </summary>
    public const int
        NONE = 0, MINING = 1, LOGGING = 2, FISHING = 3, FARMING = 4, COOKING = 5, SEWING = 6, SLEEPING = 7, SEATING = 8,
        DESK = 9, FIREPLACE = 10, ITEMBOX = 11, WALKING = 12, MAX_ACTION = 13;
}

/// <summary>Kinds of abilities, as the ability table numbers them.</summary>
public static class eAbilityType
{
    public const int
        nullify_damage = 10001, critical_rate = 10002, rage = 10003, critical_damage = 10004, absorb_hp = 10005,
        skill_boost = 10006, bullet_eraser = 10007, ultimate_boost = 10008, explode_guard = 10009, boss_killer = 10010,
        freeStyle = 10011, gold_boost = 10012, magnetic = 10013, ultimate_rate = 10014, after_power = 10015,
        after_time = 10016, evade_heal = 10017, night_vision = 10018, weapon_master = 10020,
        attack_boost = 20001, defence_boost = 20002, hp_boost = 20003,
        creatShield = 30001, freeze = 30002, stream = 30003, evade_ego = 30004, lockOn = 30005, hit_lightning = 30006,
        item_use = 30007, revenge = 30008, dash = 30009, dead_rage = 30010, party_heal = 30011, fire_pillar = 30012,
        pet_master = 30013,
        pet_attack_boost_melee = 50001, pet_attack_boost_range = 50002, pet_attack_boost_gun = 50003,
        pet_attack_boost_magic = 50004, pet_attackRate_boost = 50010,
        additional_attack = 60001, skill_coolTime = 60002, additional_hp = 60003, additional_attackRate = 60004,
        mirroring = 60005;
}

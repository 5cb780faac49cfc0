using System.Runtime.CompilerServices;
using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.Battle.Team;

/// <summary>What a knight is besides its figure: something that can be struck, that hears its clips, and that has power.</summary>
public static class KnightBodies
{
    private const float Girth = 0.7f, Height = 5, Middle = 2.2f;

    /// <summary>Gives a fighter its knight's power, and the knight its weapons. False without a knight.</summary>
    public static bool SetStageCharacterJobData(this CharacterManager figures, KnightPlayer? knight, stageCharacter fighter)
    {
        if (knight is null) return false;
        var row = knight.assetData;
        (fighter.Arms._bulletKind, fighter.Arms._firePosZ, fighter.Arms._centerFire) = (row._bulletKind, row._firePos_Z, row._fireCenter > 0);
        var power = fighter.Power;
        power._exPower = knight.CalculateExSkillPow();
        power._ultimatePower = row._ultimateSkillPow;
        float rate = fighter._isEnemy ? 1 : StageManager.Instance.GetBuffAmount_Rate(row._attribute);
        power._atkPower = (int)(rate * knight.CalculateAttackPower());
        power._powerBoost_normal = 1 + knight.GetAbilityValue(eAbilityType.boss_killer) * 0.01f;
        power._powerBoost_freeStyle = 1 + knight.GetAbilityValue(eAbilityType.freeStyle) * 0.01f;
        power._criticalRate = (int)(knight.GetAbilityValue(eAbilityType.critical_rate) * 10 + BALANCE.CriticalRate_Base);
        power._criticalPower = (int)knight.GetAbilityValue(eAbilityType.critical_damage) + BALANCE.CriticalPower_Base;
        figures.SetWeapon(knight);
        return true;
    }

    [ModuleInitializer]
    internal static void Arrange() => CharacterManager.BodyMade += Fit;

    private static void Fit(SceneObject body)
    {
        body.Add<Cha_Animator_Receiver>();
        body.Add(new CapsuleCollider { Offset = new(0, Middle, 0), Radius = Girth, Height = Height });
    }
}

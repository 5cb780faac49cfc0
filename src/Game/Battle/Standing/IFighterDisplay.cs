namespace Drumroad.Game.Battle.Standing;

/// <summary>Shows the fighters. Once it knows a fighter's record it reads the numbers there.</summary>
public interface IFighterDisplay
{
    void SetCharacter(int chaIndex, statCharacter fighter, KnightPlayer player, SceneObject body);
    /// <summary>The whole roster fights in turn.</summary>
    void TotalBattle(int allies, int enemies);
    void ShowPortrait(bool on, int chaIndex);

    void Damage(int chaIndex, int damage, HitKind kind, Vector3 hitPos);
    void Heal(int chaIndex);
    void Dead(int chaIndex);
    /// <summary>A knight's shot did damage to something.</summary>
    void HitOn(int chaIndex, int damage, Vector3 hitPos, bool critical);

    /// <summary>The fighter has come: its gauge can be seen.</summary>
    void ShowUltimateSkillIcon(int chaIndex, bool on);
    void ChargeUltimate(int chaIndex);
    void UseUltimateSkill(int chaIndex);
    /// <summary>Whether the player lets the knights cast by themselves.</summary>
    bool GetAutoSkill();

    /// <summary>Shows over a knight how soon it can dodge again.</summary>
    void EvadeGaugeOn(int chaIndex, float delay, SceneObject target);
    void ShowEvadeGauges(bool on);
}

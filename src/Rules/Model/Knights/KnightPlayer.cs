using Drumroad.Rules.Model.Equipment;

namespace Drumroad.Rules.Model.Knights;

/// <summary>A knight as the game shows it and fights with it: its state, what it wears and what follows from both.</summary>
public sealed partial class KnightPlayer : KnightData
{
    /// <summary>A <see cref="defPlayerType"/>.</summary>
    public readonly int playerType;
    public readonly AssetKnightData assetData;
    /// <summary>The ability that the job is born with.</summary>
    public readonly AssetAbilityData myAbility;
    public readonly TaEquipKnight myEquip;
    /// <summary>It has already fought in a battle of the whole roster.</summary>
    public bool used;
    /// <summary>The player whose knight it is, where those of a clan meet.</summary>
    public int userID;

    public KnightPlayer(int playerType, long id, int code, string name = "", int level = 1)
        : this(playerType, new KnightData(id, code, level) { name = name }) { }

    public KnightPlayer(int playerType, SaveKnightData record) : base(record)
    {
        this.playerType = playerType;
        var jobs = AssetManager.Instance.KnightList;
        assetData = jobs.FindCode(code) ?? jobs[0]!;
        code = assetData._code;
        myAbility = AssetManager.Instance.AbilityList.FindCode(assetData._abilCode)!;
        myEquip = new(this);
        UpdateActionEnergy(false);
        UpdateStatus();
    }

    public int GetJobIndex() => assetData._job;
    /// <summary>The knight's slot in the team, or -1.</summary>
    public int IsGameTeam() => KnightManager.Instance.GetGameTeamSlot(this);

    /// <summary>Whether this is one of the player's own, and not a preview or somebody else's.</summary>
    internal bool IsOfRoster => playerType == defPlayerType.Knight && KnightManager.Instance.FindId(id) == this;

    private void Save()
    {
        if (IsOfRoster) KnightManager.Instance.Save_KnightData(code);
    }
}

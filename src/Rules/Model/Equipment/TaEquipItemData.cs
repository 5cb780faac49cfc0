using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>A piece of equipment with what the tables say of it. An empty slot holds one without an id.</summary>
public sealed class TaEquipItemData
{
    public const long DisplayId = -1;
    /// <summary>The highest grade goes on where the others end.</summary>
    private const int TopGradeUpgrade = 10;

    private static readonly AssetEquipData nothing = new(0, 0, 0, 0, 0, 0, 0, 0, -1, 0, 0, 0, 0, 0, 0, 0, 0, "", 0, 0);

    public readonly BaseEquipItem Data;

    /// <summary>An empty place.</summary>
    public TaEquipItemData() => Data = new();

    public TaEquipItemData(BaseEquipItem data)
    {
        Data = data;
        if (Row(data.code) is { } row) SetLocalData(row);
    }

    /// <summary>The row of the piece; a blank one in an empty slot.</summary>
    public AssetEquipData assetEquip { get; private set; } = nothing;
    public IReadOnlyList<AssetAbilityData> abilityList { get; private set; } = [];

    /// <summary>The player keeps it from being given away.</summary>
    public bool IsLocked => GetParam1() == 1;
    /// <summary>It has had its last upgrade.</summary>
    public bool IsFinished => Data.upgrade >= InvenManager.GetMaxEquipUpgrade(GetGrade());
    public bool IsRarest => GetRarity() >= AssetEquipData.BestRarity;
    public int RarerCode => Data.code + AssetEquipData.RarityStep;
    /// <summary>Its bag, 0 to 4.</summary>
    public int SlotIndex => InvenManager.GetSlotIndex(GetEquipSlotType());
    /// <summary>The knight of the player who wears it.</summary>
    public KnightPlayer? Wearer => KnightManager.Instance.Find(Data.knightCode);

    public long GetID() => Data.id;
    public int GetCode() => Data.code;
    public int GetParam1() => Data.param1;
    public bool IsExist() => Data.id != 0;
    public bool IsEquiped() => IsExist() && Data.knightCode != 0;
    public int GetEquipSlotType() => assetEquip._type;
    public int GetGrade() => assetEquip._grade;
    public int GetRarity() => assetEquip._rarity;
    /// <summary>-1 fits everybody.</summary>
    public int GetSexType() => assetEquip._sexType;
    /// <summary>0 fits every job.</summary>
    public int GetJobType() => assetEquip._jobType;
    public int GetDissolveMagicStone() => assetEquip._magicStone;
    public string GetSpriteName() => assetEquip._resName;

    /// <summary>The upgrade that counts and is shown.</summary>
    public int GetUpgrade() => GetGrade() < AssetEquipData.TopGrade ? Data.upgrade : Data.upgrade + TopGradeUpgrade;

    public AssetAbilityData? GetAbilityAsset(int abilType) => abilityList.FirstOrDefault(row => row._type == abilType);

    public float GetAbilityValue(int abilType)
    {
        float total = 0;
        for (int i = 0; i < abilityList.Count; i++)
            if (abilityList[i]._type == abilType) total += ValueOf(abilityList[i]);
        return total;
    }

    /// <summary>What its first ability is worth, which tells the best piece of a bag.</summary>
    public float GetMainValue() => abilityList.Count > 0 ? ValueOf(abilityList[0]) : 0;

    /// <summary>What one of its abilities has come to.</summary>
    public float ValueOf(AssetAbilityData ability) => ability._value * BALANCE.RarityValue(assetEquip._rarity) + GetUpgrade() * ability._lvupValue;

    /// <summary>Whether such a knight may wear it; -1 and 0 leave sex and job open.</summary>
    public bool IsPossibleEquip(int sexType, int jobType) =>
        FitsSex(sexType) && (jobType < 1 || assetEquip._jobType < 1 || assetEquip._jobType == jobType);

    public bool FitsSex(int sexType) => sexType == -1 || assetEquip._sexType == -1 || assetEquip._sexType == sexType;

    /// <summary>Makes another piece of it, which its wearer goes on wearing. False when there is no such piece.</summary>
    public bool SetCode(int code)
    {
        if (Row(code) is not { } row) return false;
        Data.code = code;
        SetLocalData(row);
        UpdateTime();
        RefreshWearer(true);
        return true;
    }

    /// <summary>One rarity more; false at the highest.</summary>
    public bool AddRarity() => IsExist() && !IsRarest && SetCode(RarerCode);

    internal void SetUpgrade(int upgrade)
    {
        Data.upgrade = upgrade;
        RefreshWearer(false);
    }

    internal void SetWearer(int knightCode)
    {
        Data.knightCode = knightCode;
        UpdateTime();
    }

    private void SetLocalData(AssetEquipData row)
    {
        assetEquip = row;
        var abilities = AssetManager.Instance.AbilityList;
        int[] codes = [row._abilCode1, row._abilCode2, row._abilCode3, row._abilCode4, row._abilCode5];
        abilityList = [.. codes.Where(code => code != 0).Select(abilities.FindCode).OfType<AssetAbilityData>()];
    }

    private void UpdateTime() => Data.updateTime = GameClock.Current.Now;

    private void RefreshWearer(bool showsIt)
    {
        if (Wearer is { } wearer && wearer.myEquip.GetItemSlot(GetEquipSlotType()) == this)
            wearer.myEquip.ChangeEquipSlot(GetEquipSlotType(), showsIt);
    }

    private static AssetEquipData? Row(int code) => AssetManager.Instance.EquipList.FindCode(code);
}

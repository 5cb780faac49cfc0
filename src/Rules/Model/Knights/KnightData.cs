namespace Drumroad.Rules.Model.Knights;

/// <summary>A knight's own state, without anything that follows from it.</summary>
public class KnightData : SaveKnightData
{
    public const int MaxLevelGrade = 14, MaxWeaponLevel = 59, MaxEnergy = 100;

    public KnightData(long id, int code, int level)
    {
        this.id = id;
        this.code = code;
        this.level = level;
        levelGrade = BALANCE.StartKnightLevelGrade;
        weaponLevel = BALANCE.StartKnightWeaponLevel;
        actionEnergy = MaxEnergy;
    }

    /// <summary>Values that no knight can have, as a damaged record may hold, become the nearest possible ones.</summary>
    public KnightData(SaveKnightData record) : base(record)
    {
        levelGrade = Math.Clamp(levelGrade, 1, MaxLevelGrade);
        level = Math.Clamp(level, 1, MaxLevelGrade * DEFINE.KNIGHT_LIMITLEVEL_GRADE);
        weaponLevel = Math.Clamp(weaponLevel, 0, MaxWeaponLevel);
        actionEnergy = Math.Clamp(actionEnergy, 0, MaxEnergy);
    }

    public long GetID() => id;
    public int GetWeaponLevel() => weaponLevel;
    public bool GetEnterRaid() => enterRaid;
    public void SetEnterRaid(bool on) => enterRaid = on;

    public void SetEquipCode1(int equipCode) => equipCode1 = equipCode;
    public void SetEquipCode2(int equipCode) => equipCode2 = equipCode;
    public void SetEquipCode3(int equipCode) => equipCode3 = equipCode;
    public void SetEquipCode4(int equipCode) => equipCode4 = equipCode;

    /// <summary>The code of the look in a slot (<see cref="defEquipSlotType"/>): negative while it is hidden, 0 for none.</summary>
    public int LookOf(int slotType) => slotType switch
    {
        defEquipSlotType.Costume1 => equipCode1,
        defEquipSlotType.Costume2 => equipCode2,
        defEquipSlotType.Costume3 => equipCode3,
        defEquipSlotType.Pet => equipCode4,
        _ => 0,
    };

    /// <summary>The rows of the looks, hidden ones included.</summary>
    public AssetEquipData? assetCostume1 => Costume(equipCode1);
    public AssetEquipData? assetCostume2 => Costume(equipCode2);
    public AssetEquipData? assetCostume3 => Costume(equipCode3);
    public AssetEquipData? assetCostume4 => Costume(equipCode4);

    public AssetKnightWeapon? FindWeaponAsset() => AssetManager.Instance.KnightWeapon[weaponLevel];
    public int GetWeaponGrade() => FindWeaponAsset()?._equipGrade ?? 1;

    // Math.Abs throws at the lowest int, which a damaged record may hold.
    private static AssetEquipData? Costume(int code) => code == 0 ? null : AssetManager.Instance.EquipList.FindCode(code < 0 ? -code : code);
}

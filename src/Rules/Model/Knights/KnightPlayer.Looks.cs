using Drumroad.Rules.Model.Equipment;
using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.Knights;

public sealed partial class KnightPlayer
{
    private const int CommonMaleBody = 20007000, CommonFemaleBody = 20007001;

    /// <summary>The player's own name for it, or that of its job.</summary>
    public string GetCharName() => string.IsNullOrEmpty(name) ? NewKnightName() : name;
    public string NewKnightName() => Localization.Get($"knight_name_{GetJobIndex()}");
    /// <summary>The job as the models name it.</summary>
    public string GetJobName() => assetData._resName;

    /// <summary>What to show on the head and the body: the equipment, or what the job wears from the start.</summary>
    public int GetHairCode() => myEquip.head.IsExist() ? myEquip.head.GetCode() : GetDefHairCode(0);
    public int GetBodyCode() => myEquip.body.IsExist() ? myEquip.body.GetCode() : GetDefBodyCode(0);
    /// <summary>The glasses, or 0.</summary>
    public int GetEtcCode() => myEquip.glass.GetCode();
    public int GetWingCode() => myEquip.wing.GetCode();

    public int GetDefHairCode(int grade) => DefaultPiece(defEquipSlotType.Costume1, grade);

    public int GetDefBodyCode(int grade)
    {
        if (grade > 0) return DefaultPiece(defEquipSlotType.Costume2, grade);
        return assetData._sex == defKnightSexType.Male ? CommonMaleBody : CommonFemaleBody;
    }

    /// <summary>Dresses the knight in its job's own pieces of a grade (none for the first) and gives it a weapon.</summary>
    public void SetDefaultKnight(int equipGrade, int weaponLevel)
    {
        if (equipGrade > 1)
        {
            myEquip.NewEquipItem(GetDefHairCode(equipGrade));
            myEquip.NewEquipItem(GetDefBodyCode(equipGrade));
        }
        ChangeWeaponLevel(weaponLevel);
    }

    /// <summary>Gives a slot a look, which a negative code hides. Stats, save, figure and portrait follow.</summary>
    public void ChangeLook(int slotType, int lookCode)
    {
        switch (slotType)
        {
            case defEquipSlotType.Costume1: SetEquipCode1(lookCode); break;
            case defEquipSlotType.Costume2: SetEquipCode2(lookCode); break;
            case defEquipSlotType.Costume3: SetEquipCode3(lookCode); break;
            case defEquipSlotType.Pet: SetEquipCode4(lookCode); break;
        }
        UpdateStatus();
        Save();
        TellLookChanged(slotType);
        SetThumbnail(false);
    }

    /// <summary>The grade that colours the knight's portrait.</summary>
    public int GetMyGrade() => GetWeaponGrade();

    public TaEquipItemData? GetMyPet() => myEquip.pet.IsExist() ? myEquip.pet : null;

    /// <summary>The knight's look stands in for the worn pet, unless it is hidden.</summary>
    public AssetEquipData ShownPet(AssetEquipData worn) => equipCode4 > 0 && assetCostume4 is { } look ? look : worn;

    private int DefaultPiece(int slotType, int grade) =>
        AssetManager.Instance.EquipList.FindEquip(slotType, GetJobIndex(), Math.Clamp(grade, 0, DEFINE.MAX_EQUIP_GRADE))?._code ?? 0;
}

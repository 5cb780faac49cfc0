namespace Drumroad.Rules.Tables;

/// <summary>One form (rarity and grade) of one piece of equipment. Mind the order of the fourth and fifth ability.</summary>
public sealed record AssetEquipData(
    int ID, int _code, int _index, int _subindex, int _uniqueID, int _type, int _grade, int _setType, int _sexType,
    int _jobType, int _magicStone, int _abilCode1, int _abilCode2, int _abilCode3, int _abilCode5, int _abilCode4,
    int _abilExCode1, string _resName, int _rarity, int _eventType) : IAssetRow
{
    /// <summary>The code of a piece's next rarer form is this much higher.</summary>
    public const int RarityStep = 1_000_000;
    public const int BestRarity = 5;
    /// <summary>The grade that only transcending reaches.</summary>
    public const int TopGrade = DEFINE.MAX_EQUIP_GRADE + 1;

    /// <summary>The localization key of the description, which all numbers of a name share.</summary>
    public string InfoKey => "equipInfo_" + _resName.Split('0', '1', '2', '3', '4', '5', '6', '7', '8', '9')[0];
}

public sealed partial class AssetEquipData_Helper() : AssetHelper<AssetEquipData>(Rows())
{
    private ILookup<(int, int), AssetEquipData> ByGrade => field ??= GetList().ToLookup(row => (row._type, row._grade));
    private ILookup<int, int> PartsByType => field ??= GetList()
        .Select(row => (row._type, row._subindex)).Distinct().ToLookup(part => part._type, part => part._subindex);

    /// <summary>The localization key of a piece's name; empty for an unknown code.</summary>
    public string FindName(int assetCode) => FindCode(assetCode) is { } row ? "equipName_" + row._resName : "";

    /// <summary>The piece made for exactly this job.</summary>
    public AssetEquipData? FindEquip(int type, int jobType, int grade) =>
        ByGrade[(type, grade)].FirstOrDefault(row => row._jobType == jobType);

    /// <summary>The first piece that a knight of this job may wear.</summary>
    public AssetEquipData? FindKnightEquip(int type, int jobType, int grade) =>
        ByGrade[(type, grade)].FirstOrDefault(row => row._jobType < 1 || row._jobType == jobType);

    public AssetEquipData? FindEquipUniqueID(int type, int uniqueID, int grade) =>
        ByGrade[(type, grade)].FirstOrDefault(row => row._uniqueID == uniqueID);

    /// <summary>One page of the collection book.</summary>
    public List<AssetEquipData> FindEquipListAll(int type, int grade, int rarity) =>
        [.. ByGrade[(type, grade)].Where(row => row._rarity == rarity && row._eventType >= 0)];

    /// <summary>How many different pieces of a slot kind exist, whatever their rarity and grade; 0 counts every kind.</summary>
    public int FindEquipCountPart(int type) =>
        type == 0 ? PartsByType.SelectMany(parts => parts).Distinct().Count() : PartsByType[type].Count();
}

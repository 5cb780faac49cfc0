namespace Drumroad.Rules.Tables;

/// <summary>One kind of item. Five items of a family (<c>_lifeType</c>) combine into one of the next grade.</summary>
public sealed record AssetItemData(
    int ID, int _code, int _index, int _type, int _grade, int _lifeType, string _sprName,
    int _sellGold, int _cash, int _max, int _point, int _dropRate, int _combine) : IAssetRow;

public sealed partial class AssetItemData_Helper() : AssetHelper<AssetItemData>(Rows())
{
    public AssetItemData? FindGradeAndLifeType(int grade, int lifeType) =>
        Find(row => row._grade == grade && row._lifeType == lifeType);

    public AssetItemData? FindTypeAndIndex(int type, int index) => Find(row => row._type == type && row._index == index);
}

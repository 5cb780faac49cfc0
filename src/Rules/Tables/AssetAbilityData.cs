namespace Drumroad.Rules.Tables;

/// <summary>One ability at one grade. A maximum of 0 leaves the sum over a knight uncapped.</summary>
public sealed record AssetAbilityData(
    int ID, int _code, int _index, int _type, int _grade, string _name,
    int _value, float _lvupValue, int _point, float _max) : IAssetRow;

public sealed partial class AssetAbilityData_Helper() : AssetHelper<AssetAbilityData>(Rows())
{
    private Dictionary<int, float> MaxByType =>
        field ??= GetList().DistinctBy(row => row._type).ToDictionary(row => row._type, row => row._max);

    public float GetMaxValue(int type) => MaxByType.GetValueOrDefault(type);
}

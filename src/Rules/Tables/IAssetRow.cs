namespace Drumroad.Rules.Tables;

/// <summary>The three keys of every table row. A code of 0 means that the row has none.</summary>
public interface IAssetRow
{
    int ID { get; }
    int _code { get; }
    int _index { get; }
}

namespace Drumroad.Rules.Tables;

/// <summary>One line of a story scene in the town. A story is every row of one index, in table order.</summary>
public sealed record AssetStory(
    int ID, int _code, int _index, int _subIndex, int _cha, string _imgName, int _emotion, int _lookX, int _txtPosX,
    int _txtBG, int _duration, int _chaPosX, int _fontSize, int _motion) : IAssetRow;

public sealed partial class AssetStory_Helper() : AssetHelper<AssetStory>(Rows());

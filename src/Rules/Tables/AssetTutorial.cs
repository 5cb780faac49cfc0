namespace Drumroad.Rules.Tables;

/// <summary>One step of the guided tutorial. A condition of 0 does not count.</summary>
public sealed record AssetTutorial(
    int ID = 0, int _code = 0, int _index = 0, int _con_stageNum = 0, int _action = 0, int _con_guildLv = 0,
    int _text = 0, int _uiIndex = 0, int _isStage = 0, int _con_chaCount = 0, int _buildId = 0, string _etc = "") : IAssetRow;

public sealed partial class AssetTutorial_Helper() : AssetHelper<AssetTutorial>(Rows());

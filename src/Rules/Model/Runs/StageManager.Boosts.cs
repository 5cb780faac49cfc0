namespace Drumroad.Rules.Model.Runs;

public sealed partial class StageManager
{
    private int boostItem;
    // The arena's of today, in the order of the attributes; none in other modes.
    private List<AssetArenaBuffdata> buffDatas = [];

    /// <summary>The change in percent of knights of an attribute, in the arena.</summary>
    public int GetBuffAmount(int attribute) => buffDatas.ElementAtOrDefault(attribute - 1)?._buff ?? 0;

    public float GetBuffAmount_Rate(int attribute) => 1 + GetBuffAmount(attribute) * 0.01f;

    /// <summary>Whether a boost of the coming runs is switched on.</summary>
    public bool GetBoostItem(int index) => (boostItem >> index & 1) != 0;
    public void SetBoostItemToggle(int index) => boostItem ^= 1 << index;
    public void SetBoostItemOff(int index) => boostItem &= ~(1 << index);

    private void SetAttibuteBuff() =>
        buffDatas = m_gameMode == GAMEMODE.PVPCONTROL ? AssetManager.Instance.ArenaBuff.FindAll(row => row._day == Today) : [];
}

namespace Drumroad.Game.Model.Economy;

/// <summary>Every piece of equipment that the player ever had, for the collection book.</summary>
public sealed partial class HistoryManager : PlayerData<HistoryManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

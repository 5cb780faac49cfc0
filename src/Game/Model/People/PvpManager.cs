namespace Drumroad.Game.Model.People;

/// <summary>The opponents of the day.</summary>
public sealed partial class PvpManager : PlayerData<PvpManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

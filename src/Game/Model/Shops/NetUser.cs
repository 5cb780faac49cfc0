namespace Drumroad.Game.Model.Shops;

/// <summary>What the player bought, and what is still to be delivered.</summary>
public sealed partial class NetUser : PlayerData<NetUser>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

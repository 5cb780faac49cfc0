namespace Drumroad.Game.Model.Items;

/// <summary>The bag of items that are not worn.</summary>
public sealed partial class GuildItemManager : PlayerData<GuildItemManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

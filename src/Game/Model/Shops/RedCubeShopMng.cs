namespace Drumroad.Game.Model.Shops;

/// <summary>The goods of the red cube shop.</summary>
public sealed partial class RedCubeShopMng : PlayerData<RedCubeShopMng>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

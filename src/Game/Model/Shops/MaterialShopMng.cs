/*
 * Makes the material shop one of the PlayerData owners; its four hooks run without effect.
 */
namespace Drumroad.Game.Model.Shops;

/// <summary>The goods of the material shop.</summary>
public sealed partial class MaterialShopMng : PlayerData<MaterialShopMng>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

/*
 * Looks up how many of an item are owned and which sprite shows it, giving an empty name for a
 * code the item list does not know.
 */
namespace Drumroad.Game.Ui.Knight;

/// <summary>The things that growth costs.</summary>
internal static class Stock
{
    public static int Owned(int item) => GuildItemManager.Instance.GetItemCodeCount(item);
    public static string SpriteOf(int item) => AssetManager.Instance.ItemList.FindCode(item)?._sprName ?? "";
}

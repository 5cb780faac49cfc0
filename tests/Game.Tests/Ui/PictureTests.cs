/*
 * Collects the picture names that seven data tables hold or imply and looks them up in the sprite
 * book, so that a missing picture fails here by its name.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Tests.Ui;

public class PictureTests
{
    [Fact]
    public void Every_picture_that_a_row_names_is_drawn()
    {
        Looks.Register();
        var tables = AssetManager.Instance;
        string[] named =
        [
            .. tables.ItemList.GetList().Select(row => row._sprName),
            .. tables.ShopItem.GetList().Select(row => row._iconName),
            .. tables.BillingItem.GetList().Select(row => row._icon),
            .. tables.BuildList.GetList().Select(row => "houseicon" + row.ID),
            .. tables.FlagList.GetList().Select(row => "guild_flag" + row._index),
            .. tables.KnightList.GetList().SelectMany(row => new[] { "jobicon" + row._job, $"skill_{row._resName}4", $"attack_{row._resName}6" }),
            .. tables.EquipList.GetList().Where(row => row._resName.StartsWith("item_")).Select(row => row._resName),
        ];
        // Empty names are passed over. The others are reported once each, however many rows share
        // the same missing picture.
        Assert.Empty(named.Where(name => name != "" && SpriteBook.Find(name) is null).Distinct());
    }
}

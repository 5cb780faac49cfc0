/*
 * Holds the catalogue of designs against the game's tables and against itself: what knights wear
 * or hold must be found by name, no two worn designs may look the same, and a repainted one must
 * share its original's shape.
 */
using Drumroad.Game.Art;

namespace Drumroad.Game.Tests.Art;

public class CatalogueTests
{
    [Fact]
    public void Every_model_that_a_knight_can_wear_or_hold_is_known()
    {
        var tables = AssetManager.Instance;
        // Rows whose job is MAX are left out, and weapons are looked up by their sixth grade only.
        var worn = tables.EquipList.FindAll(row => row._type <= defEquipSlotType.Wing && row._jobType != defKnightJob.MAX).Select(row => row._resName);
        var held = tables.KnightList.GetList().Select(knight => $"wp_{knight._weaponName_R}6");
        Assert.DoesNotContain(worn.Concat(held), name => Catalogue.Find(name) is null);
    }

    [Fact]
    public void No_two_models_look_alike()
    {
        var worn = Catalogue.Everything.Where(design => design.Slot != defEquipSlotType.Weapon);
        // Blanking name, original and hair leaves only the looks to be compared, so two designs
        // that differ in those three alone count as a duplicate.
        Assert.Distinct(worn.Select(design => design with { Name = "", Original = null, Hair = 0 }));
    }

    [Fact]
    public void A_repainted_costume_keeps_the_shape_of_its_original()
    {
        var swan = Catalogue.Find("hair_Costume42")!;
        var duck = Catalogue.Find(swan.Original!)!;
        Assert.Equal("hair_Costume2", duck.Name);
        Assert.Equal((duck.Family, duck.Emblem), (swan.Family, swan.Emblem));
        Assert.NotEqual(duck.Main, swan.Main);
        Assert.Equal("body_Costume33_2", Catalogue.Find("body_Costume52_2")!.Original);
    }
}

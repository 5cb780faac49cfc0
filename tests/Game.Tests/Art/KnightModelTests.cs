/*
 * Checks the models of knights, their gear and pets, going from the tables to the finished meshes.
 * One test asks only whether a recipe exists for each path, which is cheap enough for the whole
 * tables. The others build chosen models through Templates and measure their outline, their
 * triangles and the bones that their points hang on.
 */
using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.Tests.Art;

public sealed class KnightModelTests : FreshGame
{
    private const int Budget = 12_000;

    [Fact]
    public void Every_piece_of_the_tables_has_a_model()
    {
        // Serves twice: its keys choose the rows to check, its values give the folder that goes
        // before the resource name.
        var folders = new Dictionary<int, string>
        {
            [defEquipSlotType.Costume1] = "CharacterHead/",
            [defEquipSlotType.Costume2] = "CharacterBody/",
            [defEquipSlotType.Costume3] = "CharacterGlass/",
            [defEquipSlotType.Wing] = "CharacterWing/",
        };
        var worn = AssetManager.Instance.EquipList.GetList().Where(row => folders.ContainsKey(row._type)).Select(row => folders[row._type] + row._resName);
        // An empty weapon name means nothing in that hand. Each other name stands for six models,
        // one a grade.
        var held = AssetManager.Instance.KnightList.GetList().SelectMany(k => new[] { k._weaponName_R, k._weaponName_L }).Where(w => w != "")
            .SelectMany(w => Enumerable.Range(1, 6).Select(grade => $"Weapon/wp_{w}{grade}"));
        string[] usual = ["CharacterBody/body_CommonMale", "CharacterBody/body_CommonFemale"];
        Assert.DoesNotContain(worn.Concat(held).Concat(usual).Distinct(), path => !KnightModels.RecipesOf(path).Any());
        // Shows that an unknown path yields no recipe; otherwise the check before it could not
        // fail.
        Assert.Empty(KnightModels.RecipesOf("CharacterHead/hair_Nobody1"));
    }

    [Theory]
    [InlineData("CharacterHead/hair_Costume10", "CharacterHead/hair_Costume10_2")]
    [InlineData("CharacterBody/body_Costume33", "CharacterBody/body_Costume33_2")]
    [InlineData("CharacterBody/body_Costume9", "CharacterBody/body_Costume13")]
    [InlineData("CharacterHead/hair_Sorceress3", "CharacterHead/hair_Sorceress6")]
    [InlineData("Weapon/wp_spear2", "Weapon/wp_spear3")]
    [InlineData("Pet/pet5", "Pet/pet15")]
    public void What_is_saved_up_for_has_another_outline(string plain, string finer)
    {
        static Vector3 Size(string path)
        {
            var (low, high) = Templates.Create(path)!.GetComponentsBelow<MeshRenderer>().First().Mesh!.Bounds;
            return high - low;
        }
        // Compares the extents of the bounding boxes, so a mere change of colours is not enough.
        Assert.True(Vector3.Distance(Size(plain), Size(finer)) > .4f);
    }

    [Theory]
    [InlineData("Berserker", 9, "axe", "axe", "Costume32_2")]
    [InlineData("Knight", 9, "sword", "shield")]
    [InlineData("Knight", 1, "sword", "shield")]
    public void A_dressed_knight_keeps_to_its_budget_and_its_bones(string job, int look, string right, string left, string? costume = null)
    {
        // Looks go up to 9 but weapon grades end at 6: look 9 wears body_Knight9 and holds
        // wp_sword6.
        int grade = Math.Min(look, 6);
        string dress = costume ?? job + look;
        string[] worn = [$"CharacterBody/body_{dress}", $"CharacterHead/hair_{dress}", $"CharacterFace/face_{job}"];
        // The body has to come first, since the skin is later read from parts[0].
        var parts = worn.Concat([$"Weapon/wp_{right}{grade}", $"Weapon/wp_{left}{grade}"]).Select(path => Templates.Create(path)!).ToList();
        var meshes = parts.SelectMany(part => part.GetComponentsBelow<MeshRenderer>()).ToList();
        // The lower bound catches parts that came out empty or nearly so.
        Assert.InRange(meshes.Sum(m => m.Mesh!.Triangles.Length / 3), 3000, Budget);

        var figure = parts[0].Part<MeshRenderer>("figure");
        // A point names its two bones by index, and an index past the end of the array would only
        // show once the figure is posed.
        Assert.All(figure.Mesh!.Skin!, s => Assert.True(s.First < figure.Bones!.Length && s.Second < figure.Bones.Length));
        Assert.All(figure.Bones!, Assert.NotNull);
        // What the right hand wears follows it.
        var hand = figure.Mesh.Points.Zip(figure.Mesh.Skin!).Where(p => p.First.X > 1.1f && p.First.Y < 1.05f).ToList();
        // Assert.All passes on an empty list, so the region must be shown to hold points.
        Assert.NotEmpty(hand);
        Assert.All(hand, p => Assert.Contains("Bip01 R ", figure.Bones![p.Second.First].Name));
    }
}

using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art;

/// <summary>Every model that a knight can wear, hold or be followed by, under the name by which it is loaded.</summary>
public static partial class Catalogue
{
    private static readonly Dictionary<string, (int Main, int Trim)> WingColours = new()
    {
        ["angle"] = (White, Gold),
        ["butterfly"] = (Pink, Sky),
        ["devil"] = (Plum, Red),
        ["eagle"] = (Brown, Cream),
    };

    // Made at the first use: it needs the lists of the other files, whose order is not fixed.
    private static readonly Lazy<Dictionary<string, Design>> Designs = new(() => All().ToDictionary(design => design.Name));

    public static IReadOnlyCollection<Design> Everything => Designs.Value.Values;

    public static Design? Find(string model) => Designs.Value.GetValueOrDefault(model);

    private static IEnumerable<Design> All()
    {
        var worn = AssetManager.Instance.EquipList.GetList()
            .Where(row => row._type is >= defEquipSlotType.Costume1 and <= defEquipSlotType.Wing && row._jobType < defKnightJob.MAX)
            .DistinctBy(row => row._resName)
            .Select(Wearable);
        return worn.Concat(AssetManager.Instance.KnightList.GetList().SelectMany(Weapons));
    }

    private static Design Wearable(AssetEquipData row) => row._type switch
    {
        defEquipSlotType.Costume3 => GlassesDesign(row),
        defEquipSlotType.Pet => PetDesign(row),
        defEquipSlotType.Wing => WingDesign(row),
        _ when row._jobType > 0 => JobDesign(row),
        _ when row._jobType < 0 => Describe(row, "Plain", Cream, Tan),
        _ => CostumeDesign(row),
    };

    private static Design WingDesign(AssetEquipData row)
    {
        var family = row._resName["wing_".Length..^1];
        return Describe(row, family, WingColours[family].Main, WingColours[family].Trim);
    }

    /// <summary>The models in a knight's hands, and the icon that shows them together.</summary>
    private static IEnumerable<Design> Weapons(AssetKnightData knight)
    {
        string[] hands = [knight._weaponName_R, knight._weaponName_L];
        for (var grade = 1; grade <= 6; grade++)
        {
            yield return WeaponDesign($"weapon_{knight._resName}{grade}", knight._weaponName_R, knight, grade);
            foreach (var weapon in hands.Distinct().Where(weapon => weapon != ""))
                yield return WeaponDesign($"wp_{weapon}{grade}", weapon, knight, grade);
        }
    }

    private static Design Describe(AssetEquipData row, string family, int main, int trim) =>
        new(row._resName, row._type, family, row._grade, main, trim) { Job = Math.Max(row._jobType, 0), Sex = row._sexType };

    /// <summary>The first number in a name: 42 in "hair_Costume42_2".</summary>
    private static int NumberIn(string name)
    {
        var digits = name.SkipWhile(c => !char.IsAsciiDigit(c)).TakeWhile(char.IsAsciiDigit);
        return int.Parse(string.Concat(digits));
    }
}

/*
 * Describes an outfit as plain data: one choice per kind of garment, plus colours as 0xRRGGBB
 * integers. The wardrobe derives variants by copying a design with some properties replaced, and
 * the tailor reads the result to decide which pieces to build. A copy keeps whatever it does not
 * replace, and that includes Inks: they start as Cloth and Second, but changing those two in a
 * copy leaves the old Inks in place.
 */
namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>
/// In these enums the first member is the zero value, so it is what a design gets when it leaves
/// that property unset. Putting another member first would change the designs that rely on it.
/// </summary>
public enum Top { Tunic, Cuirass, Robe, Coat, Dress, Kimono, Vest, Dungarees }

public enum Sleeve { Long, Short, Wide, Bare, Puffed }

public enum Glove { Bare, Leather, Gauntlet, Wraps }

public enum Shoulder { None, Pauldron, Spiked, Fur, Plates, Epaulette, Leather }

public enum Hem { None, Tabard, Tassets, Robe, Flared, CoatTails, Sash, Kilt, Tutu, Apron, Barrel, Cap, Gourd, Bells }

public enum Legs { Trousers, Greaves, Wide, Tights, Bare }

public enum Feet { Boots, Sabatons, Sandals, FurBoots, Shoes }

public enum Collar { None, Plain, Scarf, Fur, Bow, Ruff, High }

public enum Cape { None, Long, Short, Tattered, Tails }

public enum Extra { None, Quiver, Pouch, Bandolier, Baldric }

/// <summary>What a body wears, from the neck down.</summary>
public sealed record BodyDesign(int Cloth, int Second)
{
    /// <summary>
    /// Properties with no initializer fall back to zero or false, so a bare design is a man in a
    /// long-sleeved tunic, trousers and boots.
    /// </summary>
    public bool IsFemale { get; init; }
    public int Skin { get; init; } = Complexion.Usual;
    public int Trim { get; init; } = Paint.Gold;
    public int Leather { get; init; } = Paint.Brown;
    public int Metal { get; init; } = Paint.Snow;
    public int Accent { get; init; } = Paint.Red;
    public int Trousers { get; init; } = 0x4a4468;

    public Top Top { get; init; }
    public Sleeve Sleeve { get; init; }
    public Glove Glove { get; init; }
    public Shoulder Shoulder { get; init; }
    public Hem Hem { get; init; }
    public Legs Legs { get; init; }
    public Feet Feet { get; init; }
    public Collar Collar { get; init; }
    public Cape Cape { get; init; }
    public Extra Extra { get; init; }
    /// <summary>What chest and cape bear.</summary>
    public Emblem Emblem { get; init; }
    /// <summary>1 plain to 6 splendid.</summary>
    public int Grade { get; init; } = 1;
    public Pattern Pattern { get; init; }
    public Rear Rear { get; init; }
    /// <summary>The main and the second colour of its pattern and of what it wears behind.</summary>
    public int[] Inks { get; init; } = [Cloth, Second];
}

/*
 * Turns a pet's equipment row into a Design by looking up its species and colours under the first
 * number in the row's resource name. PetDesign, which Wearable calls for rows in the pet slot,
 * asks OddPets for that exact number first and otherwise uses the last two digits as an index into
 * Species. The grade is taken from the row by Describe, not worked out from the number.
 */
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art;

public static partial class Catalogue
{
    /// <summary>The species in the order of their numbers; each comes as pet n, 100 + n, 200 + n, 300 + n and 500 + n, richer every time.</summary>
    private static readonly (string Species, int Main, int Trim)[] Species =
    [
        ("Hedgehog", Brown, Cream),
        ("Squirrel", Bronze, Cream),
        ("Woodpecker", Teal, Gold),
        ("Owl", Tan, White),
        ("Piglet", Apricot, Tan),
        ("Badger", Grey, White),
        ("Monkey", Brown, Tan),
        ("Pelican", White, Orange),
        ("Cat", Black, Yellow),
        ("Penguin", Navy, White),
        ("Calf", White, Brown),
        ("Raccoon", Grey, Black),
        ("Toad", Moss, Lime),
        ("Fox", Orange, White),
        ("Elephant", Sky, Lilac),
        ("Bear", Bronze, Straw),
        ("Duck", Yellow, Orange),
        ("Dragon", Green, Orange),
        ("Rabbit", Lilac, White),
        ("Lamb", White, Grey),
        ("Crab", Blue, Straw),
        ("Mouse", Silver, Apricot),
        ("Turtle", Green, Bronze),
        ("Jellyfish", Lilac, Sky),
        ("Snail", Straw, Violet),
    ];

    /// <summary>
    /// These go by the whole number, so 400 is the Egg here, where its last two digits alone would
    /// give the Hedgehog.
    /// </summary>
    private static readonly Dictionary<int, (string Species, int Main, int Trim)> OddPets = new()
    {
        [400] = ("Egg", Cream, Orange),
        [401] = ("Sock", Sky, White),
        [402] = ("Teapot", Sky, White),
        [403] = ("Candle", Cream, Yellow),
        [404] = ("Pebble", Grey, White),
        [900] = ("Rocket", Blue, White),
        [901] = ("Pony", Cream, Teal),
        [902] = ("Cuckoo", Brown, Yellow),
        [903] = ("Cannon", Bronze, Navy),
        [904] = ("Popcorn", Teal, Cream),
        [905] = ("Ghost", White, Yellow),
        [906] = ("Gift", Mint, Gold),
        [907] = ("Rabbit", Bronze, Cream),
    };

    private static Design PetDesign(AssetEquipData row)
    {
        var number = NumberIn(row._resName);
        // 213 is no odd pet, so 213 % 100 gives 13, the Fox. Species holds 25 entries, so a number
        // ending in 25 or more must stand in OddPets, or the index throws.
        var (species, main, trim) = OddPets.TryGetValue(number, out var odd) ? odd : Species[number % 100];
        return Describe(row, species, main, trim);
    }
}

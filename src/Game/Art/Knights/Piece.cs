namespace Drumroad.Game.Art.Knights;

/// <summary>What a model's name says: "hair_Costume10_2" is the second form of costume 10.</summary>
internal readonly record struct Piece(string Family, int Number, bool IsSecond)
{
    /// <summary>Looks 1 to 5 are the grades, 6 to 8 the finest of grades 3 to 5, 9 is grade 6.</summary>
    public int Grade => Number switch { >= 1 and <= 5 => Number, >= 6 and <= 8 => Number - 3, _ => 6 };

    /// <summary>Costumes are numbered from 1 for men, from 101 for women and from 800 for both.</summary>
    public bool IsWomansCostume => Number is > 100 and < 800;

    public static Piece Read(string name)
    {
        bool isSecond = name.EndsWith("_2", StringComparison.Ordinal);
        if (isSecond) name = name[..^2];
        name = name[(name.IndexOf('_') + 1)..];
        var family = name.TrimEnd("0123456789".ToCharArray());
        return new(family, int.TryParse(name[family.Length..], out int number) ? number : 0, isSecond);
    }
}

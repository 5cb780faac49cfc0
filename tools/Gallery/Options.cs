/*
 * Turns the gallery's command line into one object that the drawing code only reads. Read walks
 * the arguments once, left to right, and lets a later option replace an earlier one, while words
 * that are no option gather as patterns. It reports what it refuses by a FormatException, which
 * the program answers with the message and the usage text.
 */
namespace Drumroad.Gallery;

/// <summary>What to draw, and how.</summary>
internal sealed record Options
{
    public const string Usage = """
        gallery <template paths or parts of them, * for any text> [-o file.png]
          --size WxH                     of the picture, or of each field of a sheet (720x1152; sheet 240x288)
          --sheet                        one picture of all that match, with their names
          --view front|back|side|three|game   where the camera stands (three)
          --time seconds                 how long the world runs first (0.1)
          --clip name                    an animation clip or state to play
          --strip moments                one picture of so many moments of the clip, or of the time given, with a row for each view (back,side)
          --ground rrggbb                colour behind it (a warm cream)
          --quality low|middle|high      (high)
        gallery --scene name [-o file.png]   a scene of the game as it stands after --time
          --clock "2027-05-01 12:50"     the game's date and time; night falls after minute 45
          --stage 2-3                    which road the scene Stage shows (1-1)
        gallery --list [part of a path]  names the templates
        """;

    /// <summary>
    /// Holds at least one entry once Read has returned, which the program relies on when it takes
    /// the first path found.
    /// </summary>
    public List<string> Patterns { get; } = [];
    public string File { get; private set; } = "gallery.png";
    /// <summary>
    /// Stays null when not given, because a single picture and a field of a sheet each put in a
    /// default of their own.
    /// </summary>
    public (int Width, int Height)? Size { get; private set; }
    public (int Chapter, int Number) Stage { get; private set; } = (1, 1);
    public bool IsSheet { get; private set; }
    /// <summary>
    /// The program makes a strip only when this is above 0, so 0 leaves a single picture.
    /// </summary>
    public int Moments { get; private set; }
    public bool IsList { get; private set; }
    public string? Scene { get; private set; }
    public DateTime? Clock { get; private set; }
    public string View { get; private set; } = "three";
    public float Time { get; private set; } = 0.1f;
    public string? Clip { get; private set; }
    public Colour? Ground { get; private set; }
    public Engine.Graphics.Quality Quality { get; private set; } = Engine.Graphics.Quality.High;

    public static Options Read(string[] args)
    {
        var options = new Options();
        for (int i = 0; i < args.Length; i++)
        {
            // Moves the loop's own index on, so the value is not read again as a pattern. At the
            // end of the arguments the index already points past them, and args[i - 1] is the
            // option that lacks its value.
            string Next() => ++i < args.Length ? args[i] : throw new FormatException($"{args[i - 1]} needs a value.");
            switch (args[i])
            {
                case "-o": options.File = Next(); break;
                case "--size":
                    var sides = Next().Split('x');
                    options.Size = (int.Parse(sides[0]), int.Parse(sides[1]));
                    break;
                case "--stage":
                    // Needs just two parts: "2-3" becomes chapter 2, number 3, while "2" or
                    // "1-2-3" is refused.
                    options.Stage = Next().Split('-') is [var chapter, var number] ? (int.Parse(chapter), int.Parse(number)) : throw new FormatException();
                    break;
                case "--sheet": options.IsSheet = true; break;
                case "--strip": options.Moments = int.Parse(Next()); break;
                case "--scene": options.Scene = Next(); break;
                case "--clock": options.Clock = DateTime.Parse(Next()); break;
                case "--list": options.IsList = true; break;
                case "--view": options.View = Next(); break;
                case "--time": options.Time = float.Parse(Next()); break;
                case "--clip": options.Clip = Next(); break;
                // Read as hexadecimal digits, so "ff0000" becomes 0xff0000, and a leading # raises
                // a FormatException.
                case "--ground": options.Ground = Colour.Rgb(Convert.ToInt32(Next(), 16)); break;
                case "--quality": options.Quality = Enum.Parse<Engine.Graphics.Quality>(Next(), ignoreCase: true); break;
                // Cases are tried in order, so this one must stay below the named options, or it
                // would catch them too. It keeps a mistyped option from passing as a pattern.
                case var other when other.StartsWith('-'): throw new FormatException($"Unknown option {other}.");
                case var pattern: options.Patterns.Add(pattern); break;
            }
        }
        if (options.Patterns.Count == 0)
        {
            if (!options.IsList && options.Scene is null) throw new FormatException("Which template?");
            options.Patterns.Add("");
        }
        return options;
    }
}

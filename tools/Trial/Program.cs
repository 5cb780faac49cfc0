using Drumroad.Game.Tables;
using Drumroad.Trial;

// Plays the game by itself. "trial road [chapters] [seed]" walks the road with a player who lives on it, and tries every stage with a weak team too.
string what = args.ElementAtOrDefault(0) ?? "road";
int size = int.Parse(args.ElementAtOrDefault(1) ?? "1"), seed = int.Parse(args.ElementAtOrDefault(2) ?? "1");
switch (what)
{
    case "road":
        Road.Walk(size, seed);
        return 0;
    default:
        Console.Error.WriteLine("trial road [chapters] [seed]");
        return 2;
}

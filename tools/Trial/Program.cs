using Drumroad.Trial;

// Plays the game by itself and tells how it went.
switch (args)
{
    case ["road", var first, var last, var runs]:
        Road.Walk(int.Parse(first), int.Parse(last), int.Parse(runs));
        return 0;
    case ["jobs", var runs]:
        Jobs.Compare(int.Parse(runs));
        return 0;
    default:
        Console.Error.WriteLine("trial road FIRST-CHAPTER LAST-CHAPTER RUNS\ntrial jobs RUNS");
        return 2;
}

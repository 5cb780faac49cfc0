/*
 * Picks one trial by the shape of the arguments and turns its findings into an exit code. The
 * single-word cases need an exact number of arguments, whereas "quests" takes as many levels as
 * are given after its number of runs. Arguments that fit no case print the usage and give 2.
 * Faults counted by a wanderer or a storm give 1 at once; the other trials print their tables and
 * leave the verdict to the log.
 */
using System.Globalization;
using Drumroad.Tools;
using Drumroad.Trial;

// Plays the game by itself and tells how it went.
using var data = new ScratchData();
switch (args)
{
    case ["road", var first, var last, var runs]:
        Road.Walk(int.Parse(first), int.Parse(last), int.Parse(runs));
        break;
    case ["quests", var runs, .. var levels]:
        Quests.Compare(levels.Select(int.Parse), int.Parse(runs));
        break;
    case ["jobs", var runs]:
        Jobs.Weigh(int.Parse(runs));
        Jobs.Compare(int.Parse(runs));
        break;
    case ["wander" or "veteran", var hours, var seed]:
        using (var game = new Playground(int.Parse(seed)))
        {
            var wanderer = new Wanderer(game, int.Parse(seed), args[0] == "veteran", Console.WriteLine);
            // Hours may be a fraction and are read with a point in any locale: "0.5" becomes 1800
            // seconds.
            wanderer.Play(float.Parse(hours, CultureInfo.InvariantCulture) * 3600);
            foreach (var (what, times) in wanderer.Pressed.OrderBy(p => p.Key)) Console.WriteLine($"{times,5} {what}");
            Console.WriteLine($"{wanderer.Pressed.Count} things pressed, {wanderer.Purchases} purchases checked, "
                + $"player level {GuildManager.Instance.GetLevel()}, {ScoreManager.Instance.m_scoreList.Count} stages won, {wanderer.Faults} faults");
            // Returning here still disposes the game, since the using block is left in the usual
            // way.
            if (wanderer.Faults > 0) return 1;
        }
        break;
    case ["storm", var battles, var seed]:
        using (var game = new Playground(int.Parse(seed)))
        {
            var storm = new Storm(game, int.Parse(seed), Console.WriteLine);
            storm.Rage(int.Parse(battles));
            Console.WriteLine($"{battles} battles, {storm.Faults} faults");
            if (storm.Faults > 0) return 1;
        }
        break;
    default:
        Console.Error.WriteLine("trial road FIRST-CHAPTER LAST-CHAPTER RUNS\ntrial quests RUNS LEVEL…");
        Console.Error.WriteLine("trial jobs RUNS\ntrial wander HOURS SEED\ntrial veteran HOURS SEED\ntrial storm BATTLES SEED");
        return 2;
}
// A trial that counted no faults itself still gives 1 if the log holds some.
return Log.Faults.Count == 0 ? 0 : 1;

using Drumroad.Engine;
using Drumroad.Game.Texts;

namespace Drumroad.Game.App;

/// <summary>Spans of time as texts, in seconds, and draws without repetition.</summary>
public static class TaStdUtil
{
    private const int Minute = 60, Hour = 3600, Day = 86400;

    /// <summary>A countdown: hours and minutes, or minutes and seconds below an hour.</summary>
    public static string TimeFormatedString(long remainTime) => remainTime >= Hour
        ? $"{remainTime / Hour}:{remainTime % Hour / Minute:00}"
        : $"{remainTime / Minute}:{remainTime % Minute:00}";

    /// <summary>The two largest units with their words, as in "1d 2h".</summary>
    public static string TimeFormatedPastString(long pastTime) => WithUnits(pastTime, Localization.Get);

    /// <summary>The same with small unit words.</summary>
    public static string TimeFormatedPastStringSmall(long pastTime) => WithUnits(pastTime, key => $"[sub]{Localization.Get(key)}[/sub]");

    private static string WithUnits(long span, Func<string, string> unit) => span switch
    {
        >= Day => $"{span / Day}{unit("day")} {span % Day / Hour}{unit("hour")}",
        >= Hour => $"{span / Hour}{unit("hour")} {span % Hour / Minute}{unit("minute")}",
        >= Minute => $"{span / Minute}{unit("minute")} {span % Minute}{unit("second")}",
        _ => $"{span}{unit("second")}",
    };

    /// <summary>Draws different numbers from a range, both ends included. False, with an empty list, when it holds too few.</summary>
    public static bool OutRandomRangeNumber(int stNum, int edNum, int count, out List<int> outNumList)
    {
        outNumList = [];
        if (stNum == edNum) count = 1;
        if (edNum < stNum || edNum - stNum + 1 < count) return false;

        var left = Enumerable.Range(stNum, edNum - stNum + 1).ToList();
        for (int i = 0; i < count; i++)
        {
            int place = Chance.Range(0, left.Count);
            outNumList.Add(left[place]);
            left.RemoveAt(place);
        }
        return true;
    }
}

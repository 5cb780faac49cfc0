using System.Text.RegularExpressions;
using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Common;

/// <summary>Spans of time as texts, in seconds, and draws without repetition.</summary>
public static class TaStdUtil
{
    private const int Minute = 60, Hour = 3600, Day = 86400;

    /// <summary>A countdown: hours and minutes, or minutes and seconds below an hour.</summary>
    public static string TimeFormatedString(long remainTime) => remainTime >= Hour
        ? $"{remainTime / Hour}:{remainTime % Hour / Minute:00}"
        : $"{remainTime / Minute}:{remainTime % Minute:00}";

    /// <summary>The two largest units with their words, as in "1d 2h".</summary>
    public static string TimeFormatedPastString(long pastTime) => pastTime switch
    {
        >= Day => Localization.Get("day", pastTime / Day, pastTime % Day / Hour),
        >= Hour => Localization.Get("hour", pastTime / Hour, pastTime % Hour / Minute),
        >= Minute => Localization.Get("minute", pastTime / Minute, pastTime % Minute),
        _ => Localization.Get("second", pastTime),
    };

    /// <summary>The same with small unit words.</summary>
    public static string TimeFormatedPastStringSmall(long pastTime) => Regex.Replace(TimeFormatedPastString(pastTime), @"[^\d\s]+", "[sub]$0[/sub]");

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

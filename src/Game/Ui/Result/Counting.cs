namespace Drumroad.Game.Ui.Result;

/// <summary>Numbers that count and gauges that fill. The caller runs these routines, so that they end with it.</summary>
public static class Counting
{
    private const float CountingSize = 1.12f;

    /// <summary>Counts a label from one number to another, at least by 1 a second.</summary>
    public static IEnumerator PointAnimation(Label label, float delay, float duration, long curValue, long targetValue)
    {
        void Show(long value) => label.Text = value.Grouped();
        Show(curValue);
        yield return Wait.Seconds(delay);
        long distance = Math.Abs(targetValue - curValue);
        double pace = Math.Max(distance / (double)duration, 1);
        for (double gone = 0; gone < distance;)
        {
            gone = Math.Min(gone + pace * Time.Delta, distance);
            Show(curValue + Math.Sign(targetValue - curValue) * (long)gone);
            // No wider than its box.
            label.Object.LocalScale = new(Math.Clamp(label.Width / label.PrintedSize.X, 1, CountingSize));
            yield return null;
        }
        label.Object.LocalScale = Vector3.One;
        Show(targetValue);
    }

    /// <summary>Fills a gauge up to a value, through its end as many times as levels were gained.</summary>
    public static IEnumerator GaugeAnimation(
        ProgressBar gauge, float delay, float duration, float curValue, float targetValue, int overCount, Action? wrapped = null)
    {
        gauge.Value = curValue;
        float pace = (targetValue + overCount - curValue) / duration;
        yield return Wait.Seconds(delay);
        while (overCount > 0 || curValue < targetValue)
        {
            curValue += pace * Time.Delta;
            for (; curValue >= 1 && overCount > 0; overCount--)
            {
                curValue--;
                wrapped?.Invoke();
            }
            gauge.Value = overCount > 0 ? curValue : MathF.Min(curValue, targetValue);
            yield return null;
        }
        gauge.Value = targetValue;
    }
}

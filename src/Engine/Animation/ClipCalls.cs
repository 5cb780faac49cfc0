using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Animation;

/// <summary>The events that a frame has passed. They are told once the new pose stands, and may start other clips.</summary>
internal sealed class ClipCalls
{
    /// <summary>Where a clip that begins comes from, so that an event at its very start counts.</summary>
    public const double Start = -1e-6;

    private readonly List<ClipEvent> passed = [];

    /// <summary>Notes the events between two times, counted on over all laps of a loop.</summary>
    public void Pass(Clip clip, double from, double to, bool loops)
    {
        if (clip.Events.Count == 0 || to <= from) return;
        int lap = loops ? Math.Max(0, (int)Math.Floor(from / clip.Length)) : 0;
        do
        {
            for (int i = 0; i < clip.Events.Count; i++)
            {
                double time = (double)lap * clip.Length + clip.Events[i].Time;
                if (time > from && time <= to) passed.Add(clip.Events[i]);
            }
            lap++;
        }
        while (loops && (double)lap * clip.Length <= to);
    }

    public void Tell(SceneObject receiver)
    {
        for (int i = 0; i < passed.Count; i++) receiver.SendMessage(passed[i].Method, passed[i].Argument);
        passed.Clear();
    }
}

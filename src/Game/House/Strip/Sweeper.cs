using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Town;

namespace Drumroad.Game.House.Strip;

/// <summary>The litter that lies about, and the main knight's errand to sweep it away.</summary>
internal sealed class Sweeper(StripControl strip, MainWalker walker)
{
    private const float SweepSeconds = 0.5f, TreasureDistance = 1.6f;
    private const int Nothing = -1;

    private int eventActionIndex = Nothing;

    /// <summary>Something was found, and paid for.</summary>
    public event Action? Swept;

    /// <summary>Whether the main knight's errand is litter.</summary>
    public bool IsSent => eventActionIndex != Nothing;

    private SceneObject Heaps => strip.eventDummy;

    /// <summary>Shows the litter that the player's state says lies about.</summary>
    public void OnCreateHouseEventObject()
    {
        for (int i = 0; i < Heaps.Children.Count; i++) Heaps.Children[i].SetActive(GuildManager.Instance.GetHouseEventObj(i) != 0);
    }

    public void Visit(SceneObject heap)
    {
        int found = Heaps.Children.ToList().IndexOf(heap);
        if (found < 0 || walker.Mind is null) return;
        eventActionIndex = found;
        var place = heap.Position with { Y = 0 };
        var way = place - walker.mainChaPos;
        if (way.LengthSquared() > 0.0001f) walker.SendTo(heap, place - Vector3.Normalize(way) * TreasureDistance, Maths.LookRotation(way, Vector3.UnitY), "");
        else walker.SendTo(heap, place, null, "");
        walker.Mind.SetLookObj(heap);
        strip.view.Follow(heap);
        strip.CinemaOn(true);
    }

    /// <summary>The main knight has another errand.</summary>
    public void Forget() => eventActionIndex = Nothing;

    public IEnumerator GetTreasure()
    {
        int found = eventActionIndex;
        yield return Wait.Seconds(SweepSeconds);
        if (!Sweeping.HasStrength(strip.mainKnightPlayer)) strip.Speech.Say("speech_error_shortEnergy", force: true, eEmotionKind.tired);
        else if (Sweeping.Sweep(strip.mainKnightPlayer!, found))
        {
            strip.pt_shine.BurstAt(Heaps.Children[found].SetActive(false).Position);
            Swept?.Invoke();
        }
        yield return Wait.Seconds(SweepSeconds);
        Forget();
        strip.DisactiveObj();
    }
}

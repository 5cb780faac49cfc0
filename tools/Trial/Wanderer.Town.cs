/*
 * Taps two different buttons of the town in quick succession, then goes back out of all screens,
 * waits, and checks where the knights have ended up. PressTwo picks the pair and hands over to
 * LookRound, which asks Complaint for a verdict on each knight with a body and passes it to
 * Report. Act calls PressTwo only in the scene House, and the counts in pairsPressed steer later
 * rounds to other pairs.
 */
using System.Numerics;
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Trial;

/// <summary>Two things at once in the town, and whether everybody has found back to its place afterwards.</summary>
public sealed partial class Wanderer
{
    private const float LongestGap = .3f, Rest = 8, AtPlace = 1.5f, LineupEdge = -60;
    private const int MostSteps = 12;

    /// <summary>
    /// The order is part of the key: (A, B) and (B, A) are counted apart, since it matters which is
    /// tapped first.
    /// </summary>
    private readonly Dictionary<(string, string), int> pairsPressed = [];

    /// <summary>Presses one thing, and before it has led anywhere another that was beside it: mostly what was not yet tried together.</summary>
    private void PressTwo()
    {
        var seen = Look();
        // With fewer than two keys there is no pair, and MinBy throws on an empty sequence of
        // tuples.
        if (seen.Count < 2) return;
        var pairs = from first in seen from second in seen where first.Key != second.Key select (first, second);
        // The random part stays below 1, so it only decides between equal counts: a pair tried 0
        // times scores at most .99 or so, one tried once at least 1.
        var (one, other) = pairs.MinBy(pair => pairsPressed.GetValueOrDefault((pair.first.Key, pair.second.Key)) + random.NextSingle());
        pairsPressed[(one.Key, other.Key)] = pairsPressed.GetValueOrDefault((one.Key, other.Key)) + 1;
        Remember("quick " + one.Key);
        Tap(one.Value);
        Wait(random.NextSingle() * LongestGap);
        Remember("quick " + other.Key);
        // This place was found before the first tap, so the tap hits whatever lies there by now.
        Tap(other.Value);
        Wait(random.NextSingle() * LongestGap);
        LookRound();
    }

    /// <summary>Leaves all screens, waits until everybody has had the time to arrive, and looks where they are.</summary>
    private void LookRound()
    {
        for (int i = 0; i < MostSteps && (UI_Control.Instance.GetOpenUICount() > 0 || Dialogs.IsPopupOn()); i++) GoBack();
        Wait(Rest);
        if (GameManager.Instance.loadSceneOn || Playground.World.FindTag<Cha_Control_House>("Player") is not { } town) return;
        // Asked again after the wait, because a screen or a show may have begun meanwhile;
        // positions would then prove nothing.
        if (UI_Control.Instance.GetOpenUICount() > 0 || Dialogs.IsPopupOn() || town.IsCinemaOn()) return;
        if (Playground.World.FindTag<UI_House>("ui")!.IsUiOff()) return;

        Note("[looks round the town]");
        if (town.disableControl) Report($"the hand stays off the town: {town.Locks}", "");
        if (town.cam_extra is { IsActive: true }) Report("the extra camera films on", "");
        foreach (var knight in KnightManager.Instance.ltKnightPlayer)
            if (knight.body is { } body && Complaint(town, knight, body) is { } wrong) Report(wrong, $"{knight.GetCharName()} at {body.Position}");
    }

    /// <summary>
    /// The first complaint that fits is the answer, null means none.
    /// </summary>
    private static string? Complaint(Cha_Control_House town, KnightPlayer knight, SceneObject body)
    {
        bool isRider = KnightManager.Instance.GetRideKnightCode() == knight.code, isMain = knight == town.mainKnightPlayer;
        if (CharacterManager.GetTransformHandR(body)!.Children.Count > 1) return "a knight holds two tools";
        if (!isRider && body.Position.Y != 0) return "a knight hangs in the air";
        bool isLineup = Playground.World.FindTag<UI_House>("ui")!.IsBattleReady();
        int slot = knight.IsGameTeam();
        // A negative slot goes on to the checks below: such a knight at X = -70 stands beyond
        // LineupEdge and is reported.
        if (isLineup && slot >= 0)
            return Vector3.Distance(body.Position, Cha_AI_House.LineupPlace(slot)) > AtPlace ? "a knight has not found its place in the line" : null;
        if (body.Position.X < LineupEdge) return "a knight stands where the team lines up";
        // Only X counts here: with gotoX at 10, a main knight at 11 passes and one at 12 does not.
        return !isLineup && isMain && MathF.Abs(body.Position.X - town.gotoX) > AtPlace ? "the main knight is not with the player" : null;
    }
}

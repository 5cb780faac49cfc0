/*
 * Puts the run's team before the camera and keeps it alive while the rewards are shown. LoadCha
 * must come first: it fills gameTeamPlayers, which the other methods walk through, and moves, from
 * which RndMotion draws. Fidget and LookAround reckon with Time.Delta and are meant to be called
 * once a frame, while LookUp is a routine that spreads its gestures over time. The gaze follows
 * lookTargetPos, which other parts of the class may set, as Home does to turn it back to the
 * camera.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Ui.Result;

/// <summary>Those who fought stand before the camera, glad or sorry, and watch what comes.</summary>
public sealed partial class UI_Reward
{
    /// <summary>
    /// At a pace of 3 the gaze takes a third of a second to go from no weight to full.
    /// </summary>
    private const float LookEase = 10, WeightPace = 3;
    private static readonly string[]
        gladMoves = ["emo_clapping", "emo_nose", "emo_V", "emo_thumb", "emo_Cheerup"],
        sorryMoves = ["emo_disappointing", "emo_angry", "emo_pain", "emo_what", "emo_nose"],
        joyMoves = ["getItem", "emo_bazinga", "getItem2"];

    private readonly List<KnightPlayer> gameTeamPlayers = [];
    private readonly List<string> moves = [];
    private float nextMove = 3;
    private Vector3 curLookTargetPos, lookTargetPos;
    private float lookWeight;

    /// <summary>
    /// Gives the places for one, two or three knights, the third form with one in front and two a
    /// step behind. LoadCha indexes the result by knight, so a team must not exceed three.
    /// </summary>
    private static Vector3[] Places(int count) => count switch
    {
        1 => [default],
        2 => [new(2, 0, 0), new(-2, 0, 0)],
        _ => [default, new(-3, 0, -1), new(3, 0, -1)],
    };

    private void LoadCha()
    {
        // Team may yield null for an empty slot. OfType drops those, so the places are counted for
        // the knights who are really there.
        gameTeamPlayers.AddRange(Team().OfType<KnightPlayer>());
        moves.AddRange(result.IsSuccess ? gladMoves : sorryMoves);
        var places = Places(gameTeamPlayers.Count);
        // Both start at the camera, so the gaze does not swing in from elsewhere at the start.
        lookTargetPos = curLookTargetPos = World.FindTag("MainCamera")?.Position ?? default;
        for (int i = 0; i < gameTeamPlayers.Count; i++)
        {
            var knight = gameTeamPlayers[i];
            CharacterManager.Instance.SetCharacterFromDetail(-1, 0, knight);
            if (knight.body is not { } body) continue;
            body.Position = places[i];
            body.GetOrAdd<Animator>().Controller = KnightMotions.Find(KnightMotions.Town);
            body.Add<Cha_AI_Stage>();
            Templates.Create("shadow", body);
            RndMotion(knight);
        }
    }

    /// <summary>While they wait, one or the other goes on about it.</summary>
    private void Fidget()
    {
        // The countdown starts at 3 seconds, then each gesture sets a new wait of 1.6 to 3.2. It
        // draws from the full list, not from moves, which RndMotion has used up in part, so
        // gestures may repeat here.
        if ((nextMove -= Time.Delta) > 0 || gameTeamPlayers.Count == 0) return;
        nextMove = Chance.Range(1.6f, 3.2f);
        var feelings = result.IsSuccess ? gladMoves : sorryMoves;
        gameTeamPlayers[Chance.Range(0, gameTeamPlayers.Count)].body?.GetComponent<Animator>()?.Play(feelings[Chance.Range(0, feelings.Length)]);
    }

    /// <summary>
    /// The mode decides who fought: in a dungeon those with the stage's three jobs, in CORP the
    /// main knight and the friend, otherwise members by slot or from the front of the list.
    /// </summary>
    private IEnumerable<KnightPlayer?> Team()
    {
        var (knights, stage) = (KnightManager.Instance, result.Stage);
        var slots = Enumerable.Range(0, KnightManager.TeamSize);
        return result.Mode switch
        {
            GAMEMODE.DUNGEON => [knights.FindJob(stage._jobType1), knights.FindJob(stage._jobType2), knights.FindJob(stage._jobType3)],
            GAMEMODE.PVP => knights.ltKnightPlayer.Take(KnightManager.TeamSize),
            GAMEMODE.WEEKLY => slots.Select(knights.GetWeeklyTeamPlayer),
            GAMEMODE.CORP => [knights.GetMainKnight(), result.Friend],
            _ => slots.Select(knights.GetGameTeamPlayer),
        };
    }

    /// <summary>No two knights make the same gesture.</summary>
    private void RndMotion(KnightPlayer knight)
    {
        string move = moves[Chance.Range(0, moves.Count)];
        // Taking the move out of the shared list keeps the next knight from drawing it. The list
        // must hold at least as many moves as there are knights.
        moves.Remove(move);
        knight.body!.GetComponent<Animator>()!.Play(move);
        var face = knight.face?.GetComponent<Emotion>();
        if (result.IsSuccess) face?.EmotionOn(eEmotionKind.smile, 2);
        else face?.SetDefaultEmotion(eEmotionKind.tired);
        if (move == "emo_angry") face?.EmotionOn(eEmotionKind.angry, 1);
    }

    private void AllFeel(eEmotionKind kind)
    {
        foreach (var knight in gameTeamPlayers) knight.face?.GetComponent<Emotion>()?.EmotionOn(kind, 1);
    }

    /// <summary>The gift is open: they jump for joy, one after the other.</summary>
    private IEnumerator LookUp()
    {
        foreach (var knight in gameTeamPlayers)
        {
            // The wait comes before each jump, so three knights start at .2, .4 and .6 seconds.
            yield return Wait.Seconds(0.2f);
            knight.body?.GetComponent<Animator>()?.Play(joyMoves[Chance.Range(0, joyMoves.Length)]);
        }
    }

    private void LookAround()
    {
        // After a failure the weight stays at 0, and the knights do not follow the target with
        // their eyes.
        lookWeight = Maths.MoveTowards(lookWeight, result.IsSuccess ? 1 : 0, WeightPace * Time.Delta);
        curLookTargetPos = Maths.Lerp(curLookTargetPos, lookTargetPos, LookEase * Time.Delta);
        foreach (var knight in gameTeamPlayers) knight.body?.GetComponent<Cha_AI_Stage>()?.SetLook(curLookTargetPos, lookWeight, true);
    }
}

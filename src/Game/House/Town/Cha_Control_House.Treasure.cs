using Drumroad.Game.Art.Knights.Faces;

namespace Drumroad.Game.House.Town;

/// <summary>Who tidies the town, and the present that each knight has for the player once a day.</summary>
public sealed partial class Cha_Control_House
{
    private const int GiftLines = 12;
    private const float GiftSeconds = 0.5f;

    /// <summary>Hands over the day's present, unless the player has turned to something else.</summary>
    public IEnumerator GetKnightReward()
    {
        if (mainKnightPlayer is not { } knight || mainAnim is not { } anim) yield break;
        anim.Play("emo_gift");
        StartRoutine(SpeechOn(script_mainAI, Localization.Get($"speech_gift{Chance.Range(1, GiftLines + 1)}"), "", false, eEmotionKind.noface));
        for (float left = GiftSeconds; left > 0; left -= Time.Delta)
        {
            if (dragOn || script_ui?.IsUiOff() == true)
            {
                anim.CrossFade("idle1", MotionFade);
                changeCha = dragOn;
                yield break;
            }
            yield return null;
        }
        KnightPresents.Give(knight);
    }

    protected override void GetTreasure_CB()
    {
        AchiveManager.Instance.UpdateMissionProgress(defMissionType.Clean);
        RefreshCharacterSlot_Index(mainKnightPlayer);
        RefreshNameCard();
    }

    /// <summary>Sees to it that the main knight has the strength to sweep. False when nobody has.</summary>
    private bool CallSweeper()
    {
        if (Sweeping.HasStrength(mainKnightPlayer)) return true;
        var able = KnightManager.Instance.ltKnightPlayer.Find(k => IsHere(k) && Sweeping.HasStrength(k));
        if (able is null) SayError("speech_error_shortEnergy");
        else SelectMainKnight(able, false);
        return able is not null;
    }
}

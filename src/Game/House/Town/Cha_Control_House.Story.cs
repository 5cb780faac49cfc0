using Drumroad.Engine;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.House.Strip;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Texts;

namespace Drumroad.Game.House.Town;

/// <summary>The stories that knights play.</summary>
public sealed partial class Cha_Control_House
{
    private bool storyOn;

    public override bool IsStoryOn() => storyOn;
    public bool GetStory() => storyOn;
    public bool SetStory() => storyOn = cinematic?.CheckStory() == true;

    public void FinishStory()
    {
        script_cam.FixCam(null, 0, 0, 0, false);
        script_mainAI?.SetLookObj(null);
        storyOn = false;
        ResetLookPos();
    }

    /// <summary>While the bars are in nobody follows the camera by itself. The main knight runs along, and speaks when it is there.</summary>
    public void FollowStory(float x)
    {
        if (!mainCha.IsAlive() || mainChaPos.X == x) return;
        MoveDirect(x);
        speedFactor = NewcomerPace;
        changeCha = true;
    }

    /// <summary>A line of a story. Who is away lets somebody else speak.</summary>
    public void StorySpeech(int jobIndex, string key, eEmotionKind emotion)
    {
        if (KnightManager.Instance.FindJob(jobIndex) is not { } knight) return;
        if (!IsHere(knight)) knight = KnightManager.Instance.ltKnightPlayer.Find(k => k.body is not null) ?? knight;
        if (script_ui?.IsBattleReady() != true) SelectMainKnight(knight, false);
        delay_rndLook = Chance.Range(2f, 3f);
        rndLookPos = default;
        StartRoutine(SpeechOn(knight.body?.GetComponent<StripKnight>(), Localization.Get(key), "", true, emotion));
    }
}

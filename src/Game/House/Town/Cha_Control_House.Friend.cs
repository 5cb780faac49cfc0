using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.House.Town;

/// <summary>A friend's knight visits the town, and asks whoever comes up to it for help.</summary>
public sealed partial class Cha_Control_House
{
    /// <summary>Where the main knight stands at a meeting, and how near it is when the friend begins to speak.</summary>
    private const float FriendSide = 3, FriendFront = 2, FriendEarshot = 5;
    /// <summary>The camera looks so much lower, so that both knights stand above the window.</summary>
    private const float MeetingView = -3.8f;

    private SceneObject? friendBody;

    /// <summary>The knight who has come to visit.</summary>
    public KnightPlayer? Visitor { get; private set; }

    private Cha_AI_House_Friend? FriendAI => friendBody.IsAlive() ? friendBody.GetComponent<Cha_AI_House_Friend>() : null;

    public void LoadFriendKnights(KnightPlayer friend)
    {
        friendBody = BuildBody(WholeFigure, friend, default, 0);
        if (friendBody is null) return;
        Visitor = friend;
        friendBody.Add<Cha_AI_House_Friend>().SetKnightPlayer(friend, nightTime);
        script_ui?.ShowVisitor(friendBody);
    }

    public void GotoFriend()
    {
        if (GameManager.Instance.GetTutorialIndex() > 0) GameManager.Instance.SimpleError("errorMsg_601");
        else if (FriendAI is { } friend && targetObj != friendBody) StartRoutine(MeetFriendOn(friend));
    }

    public void MeetFriendOff()
    {
        if (FriendAI is not { } friend) return;
        friend.MeetFriend(false);
        DisactiveObj();
        script_cam.ResetCam();
    }

    private IEnumerator MeetFriendOn(Cha_AI_House_Friend friend)
    {
        var place = friend.Object.Position with { Y = 0 };
        targetObj = friend.Object;
        friend.MeetFriend(true);
        script_cam.SetPosX_Direct(place.X, false);
        // From the lineup, the camera has to come home first.
        while (!mainCha.IsAlive()) yield return null;

        (targetObj, gotoX, targetAni, activeObjDistance, eventActionIndex, changeCha) = (friend.Object, place.X, "idle3", 0, -1, false);
        targetPos = place + new Vector3(mainChaPos.X < place.X ? -FriendSide : FriendSide, 0, FriendFront);
        targetRot = Maths.LookRotation(place - targetPos, Vector3.UnitY) ?? targetRot;
        script_mainAI?.SetLookObj(CharacterManager.GetTransformHair(friend.Object));
        while (targetObj == friend.Object && MathF.Abs(mainChaPos.X - targetPos.X) > FriendEarshot) yield return null;
        if (targetObj != friend.Object)
        {
            // The player has thought of something else on the way.
            friend.MeetFriend(false);
            yield break;
        }
        script_cam.FixCam(friend.Object, MeetingView, 0, 0, false);
        script_cam.SetPosX_Focus(place.X);
        if (script_ui?.UIOn_StageFriend() != true) MeetFriendOff();
    }
}

using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>A friend's knight visits the town, and asks whoever comes up to it for help.</summary>
public sealed class FriendVisit(Cha_Control_House town, MainWalker walker)
{
    /// <summary>Where the main knight stands at a meeting, and how near it is when the friend begins to speak.</summary>
    private const float FriendSide = 3, FriendFront = 2, FriendEarshot = 5;
    /// <summary>The camera looks so much lower, so that both knights stand above the window.</summary>
    private const float MeetingView = -3.8f;

    private Cha_AI_House_Friend? friend;

    public KnightPlayer? Visitor => friend?.GetKnightPlayer();

    public void LoadFriendKnights(KnightPlayer knight)
    {
        if (town.BuildBody(StripControl.WholeFigure, knight, default, 0) is not { } body) return;
        friend = body.Add<Cha_AI_House_Friend>();
        friend.SetKnightPlayer(knight, town.nightTime);
        town.hub?.ShowVisitor(body);
    }

    public void Meet()
    {
        if (Tutorial.Instance.TownStep >= 0) Refusal.Because("errorMsg_601");
        else if (friend.IsAlive() && walker.targetObj != friend.Object) town.StartRoutine(MeetFriendOn(friend));
    }

    public void Leave()
    {
        if (!friend.IsAlive()) return;
        friend.MeetFriend(false);
        town.DisactiveObj();
        town.view.ResetCam();
    }

    private IEnumerator MeetFriendOn(Cha_AI_House_Friend guest)
    {
        var body = walker.targetObj = guest.Object;
        var place = body.Position with { Y = 0 };
        guest.MeetFriend(true);
        town.view.SetPosX_Direct(place.X, false);
        // From the lineup, the camera has to come home first.
        while (!walker.Body.IsAlive()) yield return null;

        var beside = place + new Vector3(walker.mainChaPos.X < place.X ? -FriendSide : FriendSide, 0, FriendFront);
        town.Sweeper.Forget();
        walker.SendTo(body, beside, Maths.LookRotation(place - beside, Vector3.UnitY), "idle3");
        (walker.gotoX, walker.changeCha) = (place.X, false);
        walker.Mind?.SetLookObj(CharacterManager.GetTransformHair(body));
        while (walker.targetObj == body && MathF.Abs(walker.mainChaPos.X - walker.targetPos.X) > FriendEarshot) yield return null;
        if (walker.targetObj != body)
        {
            // The player has thought of something else on the way.
            guest.MeetFriend(false);
            yield break;
        }
        town.view.FixCam(body, MeetingView, 0, 0);
        town.view.SetPosX_Focus(place.X);
        if (town.hub?.UIOn_StageFriend() != true) Leave();
    }
}

namespace Drumroad.Game.House.Town;

/// <summary>How a knight that was called comes and greets the player, on foot or mounted, and where the others stroll.</summary>
public sealed partial class Cha_Control_House
{
    private const float WorkPace = 2.5f, NewcomerPace = 4, ShowPace = 15;

    private readonly List<int> rndWalkPosX = [96, 57, 41, 22, 10, -13, -25];
    private readonly Queue<int> rndWalkPosX_used = [];
    private int rndWalkPosIndex = -1;

    protected override SceneObject Mover => rideOn ? dino!.Object : mainCha!;

    public void RndMotion(int index)
    {
        if (mainAnim is not null) RndMotionTarget(index, mainAnim, null);
    }

    /// <summary>A spot for a stroll; one comes back only after four others.</summary>
    public float GetRandomWalkPos()
    {
        int i = Chance.Range(0, rndWalkPosX.Count);
        if (i == rndWalkPosIndex) i = (i + 1) % rndWalkPosX.Count;
        rndWalkPosIndex = i;
        int drawn = rndWalkPosX[i];
        rndWalkPosX.RemoveAt(i);
        rndWalkPosX_used.Enqueue(drawn);
        if (rndWalkPosX.Count <= 2) rndWalkPosX.Add(rndWalkPosX_used.Dequeue());
        return drawn;
    }

    protected override void Stand()
    {
        if (changeCha && !rideOn) Arrive();
        if (!rotationMode) Turn(rideOn ? Maths.Euler(0, lastDir, 0) : Quaternion.Identity, 10);
    }

    protected override void Stride(float speed)
    {
        if (speed > 0 && targetPos.X != mainChaPos.X) lastDir = targetPos.X > mainChaPos.X ? SideView : -SideView;
        if (rideOn) Spur();
        else base.Stride(speed);
    }

    /// <summary>A knight that was called greets the player, one way or another.</summary>
    private void Arrive()
    {
        changeCha = dragOn = false;
        speedFactor = UsualPace;
        if (mainKnightPlayer?.GetMissionReward() == false) StartRoutine(GetKnightReward());
        else if (Chance.Range(0, 4) == 2) SpeechOneTime(Gossip, null, Art.Knights.Faces.eEmotionKind.noface);
        else RndMotion(rndMotion);
    }
}

using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Clan;

/// <summary>A knight in the clan hall: it is dealt one spot, and stays there.</summary>
public sealed class Cha_AI_Clan : StripKnight
{
    protected override Cha_Control_Clan strip => field ??= World.FindTag<Cha_Control_Clan>("Player")!;

    protected override bool IsOutdoors(float x) => MathF.Abs(x) > Camera_Main_Clan.Door;

    protected override void Choose(KnightPlayer knight)
    {
        int index = strip.RandomActionState();
        knight.SetAction(index);
        if (strip.actionPoint.Child(index)?.GetComponent<Obj_Inhouse>() is { } spot) TakeSpot(spot);
    }
}

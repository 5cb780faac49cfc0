using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Town;

namespace Drumroad.Game.House.Strip;

/// <summary>The litter that lies about, and what knights find in it.</summary>
public abstract partial class StripControl
{
    protected const int TreasureEnergy = 5;
    private const int Trash = 10003101, TreasureKinds = 5, TreasureRolls = 10000;
    private const float SweepSeconds = 0.5f, TreasureDistance = 1.6f;

    /// <summary>The rarest treasure that a roll reaches, or trash.</summary>
    public static int TreasureOf(int roll)
    {
        for (int kind = TreasureKinds; kind > 0; kind--)
            if (AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.Gold, kind) is { } item && roll < item._dropRate) return item._code;
        return Trash;
    }

    /// <summary>Shows the litter that the player's state says lies about.</summary>
    public void OnCreateHouseEventObject()
    {
        for (int i = 0; i < eventDummy.Children.Count; i++) eventDummy.Children[i].SetActive(GuildManager.Instance.GetHouseEventObj(i) != 0);
    }

    public IEnumerator GetTreasure()
    {
        int found = eventActionIndex;
        targetAni = "clean";
        yield return Wait.Seconds(SweepSeconds);
        if (mainKnightPlayer is { } knight && knight.GetActionEnergy() >= TreasureEnergy)
        {
            var packet = new CUserRewardPacket(defRewardPacket.GetEtcItem)
            {
                paramStr = $"{knight.code}", resultStr1 = $"{knight.GetActionEnergy() - TreasureEnergy}", resultStr2 = $"{knight.actionChargeTime}",
            };
            packet.AddReward(defRewardType.Item, TreasureOf(Chance.Range(0, TreasureRolls)), 1);
            if (RewardManager.Instance.Create(packet))
            {
                pt_shine.BurstAt(eventDummy.Child(found)!.Position);
                eventDummy.Child(found)!.SetActive(false);
                GuildManager.Instance.SetHouseEventObj(found, false);
                GetTreasure_CB();
            }
        }
        else StartRoutine(SpeechOn(script_mainAI, Localization.Get("speech_error_shortEnergy"), "", true, eEmotionKind.tired));
        yield return Wait.Seconds(SweepSeconds);
        eventActionIndex = -1;
        DisactiveObj();
    }

    /// <summary>Something was found, and paid for.</summary>
    protected virtual void GetTreasure_CB() { }

    /// <summary>Sends the main knight to what lies about.</summary>
    protected void VisitTreasure(SceneObject hit)
    {
        int found = eventDummy.Children.ToList().IndexOf(hit);
        if (found < 0 || mainCha is null) return;
        targetObj = hit;
        eventActionIndex = found;
        var place = hit.Position with { Y = 0 };
        var way = place - mainChaPos;
        if (way.LengthSquared() > 0.0001f)
        {
            targetRot = Maths.LookRotation(way, Vector3.UnitY) ?? targetRot;
            place -= Vector3.Normalize(way) * TreasureDistance;
        }
        targetPos = place;
        targetAni = "";
        activeObjDistance = 0;
        script_mainAI?.SetLookObj(hit);
        script_cam.FixCam(hit, 0, 1, 0, false);
        CinemaOn(true);
    }
}

using System.Collections;
using Drumroad.Engine;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;
using Drumroad.Game.Texts;

namespace Drumroad.Game.House.Town;

/// <summary>What knights find in the town's litter, and the present that each has for the player once a day.</summary>
public sealed partial class Cha_Control_House
{
    private const int Trash = 10003101, TreasureKinds = 5, TreasureRolls = 10000;
    private const int GiftClearType = 3, GiftLines = 12;
    private const float SweepSeconds = 0.5f, GiftSeconds = 0.5f;

    /// <summary>The rarest treasure that a roll reaches, or trash.</summary>
    public static int TreasureOf(int roll)
    {
        for (int kind = TreasureKinds; kind > 0; kind--)
            if (AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.Gold, kind) is { } item && roll < item._dropRate) return item._code;
        return Trash;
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
                Burst(pt_shine, eventDummy.Child(found)!.Position);
                eventDummy.Child(found)!.SetActive(false);
                GuildManager.Instance.SetHouseEventObj(found, false);
                AchiveManager.Instance.UpdateMissionProgress(defMissionType.Clean);
                RefreshCharacterSlot_Index(knight);
                RefreshNameCard();
            }
        }
        yield return Wait.Seconds(SweepSeconds);
        eventActionIndex = -1;
        DisactiveObj();
    }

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
        if (knight.GetMissionReward()) yield break;
        var gifts = AssetManager.Instance.ChapterReward.GetList().Where(row => row._chapterNum == knight.levelGrade && row._clearType == GiftClearType).ToList();
        var packet = new CUserRewardPacket(defRewardPacket.KnightReward) { paramStr = $"{knight.code}" };
        if (gifts.Count > 0 && gifts[Chance.Range(0, gifts.Count)] is var gift) packet.AddReward(gift._rewardType, gift._rewardCode, gift._rewardValue);
        RewardManager.Instance.Create(packet, () => RefreshCharacterSlot_Index(knight));
    }
}

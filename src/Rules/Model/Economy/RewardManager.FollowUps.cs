/*
 * Applies the side effects of a reward request to knights, buildings and equipment. FollowUp reads
 * the packet's texts as numbers, and the request type decides what each one means. The small
 * finders turn a number into the object it names, or null, and a step whose number or object is
 * missing is skipped.
 */
using System.Globalization;
using Drumroad.Rules.Model.Equipment;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.Town;

namespace Drumroad.Rules.Model.Economy;

/// <summary>What a request changes besides goods, as part of the same transaction.</summary>
public sealed partial class RewardManager
{
    private static void FollowUp(CUserRewardPacket packet)
    {
        long? param = Number(packet.paramStr), first = Number(packet.resultStr1), second = Number(packet.resultStr2), third = Number(packet.resultStr3);
        switch (packet.reqType)
        {
            case defRewardPacket.GetEtcItem when Knight(param) is { } knight:
                if (first is { } energy) knight.SetActionEnergy((int)energy);
                if (second is { } since) knight.SetActionChargeTime(since, true);
                break;
            case defRewardPacket.Product:
                // The two halves are independent: a paramStr of "12" and a resultStr3 of "40" set
                // building 12 to 40 points, even when no knight is named.
                if (second is { } left) Knight(first)?.SetActionEnergy((int)left);
                if (third is { } points && Building(param) is { } building) BuildManager.Instance.SetBuildPoint(building, (int)points);
                break;
            case defRewardPacket.EquipUpgrade when first is { } upgrade && Piece(param) is { } piece:
                InvenManager.Instance.SetUpgradeItem(piece, (int)upgrade);
                break;
            // The new code is set on the piece itself, so its bag is saved here, under the slot
            // type read after the change.
            case defRewardPacket.EquipRarityUpgrade when first is { } code && Piece(param) is { } piece:
                piece.SetCode((int)code);
                InvenManager.Instance.SaveData(piece.GetEquipSlotType());
                break;
            case defRewardPacket.KnightReward when Knight(param) is { } knight:
                knight.SetMissionReward(true);
                Signals.TellPresent(knight);
                break;
            case defRewardPacket.ServerEventReward:
                Signals.TellEventReward();
                break;
        }
    }

    /// <summary>
    /// Null or text that is no whole number gives null, which is how a request leaves a value out.
    /// </summary>
    private static long? Number(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? number : null;

    private static KnightPlayer? Knight(long? code) => code is { } known ? KnightManager.Instance.Find((int)known) : null;
    private static TaBuildData? Building(long? code) => code is { } known ? BuildManager.Instance.FindCode((int)known) : null;
    private static TaEquipItemData? Piece(long? id) => id is { } known ? InvenManager.Instance.FindItem(known) : null;
}

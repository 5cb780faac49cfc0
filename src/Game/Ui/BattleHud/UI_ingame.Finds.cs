using System.Globalization;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>What the knights pick up, and the scrolls that they read at the start.</summary>
public sealed partial class UI_ingame
{
    private const int Boosts = 4;
    private const float BoostStep = 100;

    public void SetAddCoin(int amount, float boost)
    {
        int gold = playData.AddGoldCount((int)(amount * (boost * 0.01f + 1)));
        txt_coin.Say(() => gold.Grouped());
        Pop(txt_coin.Object.Parent!.Part("icon"), 1.3f);
    }

    public void SetAddStone(int amount, int kind)
    {
        if (!playData.AddPieceItem(kind, amount)) return;
        var stone = set_stones.Child(kind)!;
        stone.Part<Label>("num").Text = playData.GetPieceItem(kind).ToString(CultureInfo.InvariantCulture);
        Pop(stone.Part("icon"), 1.3f);
    }

    private IEnumerator ShowBoostItem()
    {
        yield return Wait.Seconds(0.5f);
        var packet = new CUserRewardPacket(defRewardPacket.UseScroll) { showUI = false };
        int read = 0;
        for (int i = 0; i < Boosts; i++)
        {
            if (!StageManager.Instance.GetBoostItem(i) || AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.Scroll, i + 1) is not { } scroll) continue;
            if (GuildItemManager.Instance.GetItemCodeCount(scroll._code) <= 0) continue;
            BoostItemAbility(i);
            ShowScroll(i, read++, scroll._sprName);
            packet.AddReward(defRewardType.Item, scroll._code, -1);
            yield return Wait.Seconds(0.5f);
        }
        if (read == 0) yield break;
        RewardManager.Instance.Create(packet);
        yield return Wait.Seconds(1.5f);
        set_boostItem.SetActive(false);
    }

    private void ShowScroll(int index, int place, string picture)
    {
        set_boostItem.SetActive(true);
        set_boostItem.LocalPosition = new(-BoostStep / 2 * place, set_boostItem.LocalPosition.Y, 0);
        var icon = set_boostItem.Child(index)!;
        icon.GetComponent<Sprite>()!.Name = picture;
        icon.LocalPosition = new(BoostStep * place, 0, 0);
        icon.SetActive(true);
        Pop(icon, 2);
        var glow = set_boostItem.Child(Boosts)!;
        glow.LocalPosition = icon.LocalPosition;
        glow.SetActive(true);
    }

    private void BoostItemAbility(int index)
    {
        float skill = script_cha?.GetItemBoostFactor() ?? 1;
        switch (index)
        {
            case 0: script_cha?.ItemBoostAttack(); break;
            case 1: itemBoostDefence = 0.6f / skill; break;
            case 2: script_spawn?.SetBoostGoldValue(1.5f); break;
            case 3:
                maxStageTime += 20 * skill;
                PlusTime(20 * skill);
                break;
        }
    }
}

/*
 * Runs the wheel of fortune in its two forms, one paid with candy and one with gems. Choose sets
 * the form and redraws the fields and prices. RotationRoulette asks FortuneWheel for the winning
 * slot first, and only then does the routine Rotation turn the wheel to it. The field toast holds
 * the prize for as long as the wheel turns and thereby also marks that it is turning. Stop ends
 * the spin, whether the wheel came to rest or the screen was closed, and hands the prize over
 * once.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Shop;

/// <summary>The fox's wheel of fortune. What it will stop on is won before it turns.</summary>
public sealed partial class UI_Roulette : Component
{
    /// <summary>
    /// Three whole turns come before the winning field. Stray, in degrees, must stay below half a
    /// field, which is 15 on the wheel of 12 and 22.5 on the wheel of 8, or the needle would point
    /// at a neighbour.
    /// </summary>
    private const float FullTurns = 1080, Stray = 12, Hurry = .7f, LastPace = 6;
    private const float NeedleBend = -40, NeedleBack = 10;

    private SceneObject roulette1 = null!, roulette2 = null!, needle = null!, set_cost = null!, set_gem = null!, bt_rotate = null!, bt_switch = null!;
    private readonly Keeper keeper = new(defHouseBuildType.Npc_Fox);
    private UI_House? hub;
    /// <summary>
    /// Not null from the start of a spin until Stop, which is what refuses a second spin meanwhile.
    /// </summary>
    private ItemPopupData? toast;
    private bool isGems;
    private int costCount = 1;

    private static GuildManager Guild => GuildManager.Instance;

    public void OnStartUI()
    {
        keeper.Show(true);
        costCount = 1;
        bt_switch.SetActive(FortuneWheel.IsGemWheelOut);
        // The wheel chosen last is kept between openings, unless the gem wheel is no longer out.
        Choose(isGems && FortuneWheel.IsGemWheelOut);
    }

    /// <summary>Closed while the wheel turns, it still hands over the prize.</summary>
    public void OnCloseUI()
    {
        // Does nothing unless a prize is still waiting.
        Stop();
        keeper.Show(false);
    }

    public void SetRouletType()
    {
        int level = ServerAsset.Instance.GetInt("GemRoulette_VipLimit", 0);
        if (Guild.GetVIPLevel() >= level) Choose(!isGems);
        else Dialogs.SimpleError_Direct(Localization.Get("need_vipLv", level));
    }

    public void ChangeBet(int by)
    {
        // The inner clamp keeps the upper limit at 1 or more, even with no candy, as Math.Clamp
        // throws when its limits cross. With 3 candies owned, a bet of 3 plus 1 stays 3. With none
        // the bet shows 1, and RotationRoulette refuses it.
        costCount = Math.Clamp(costCount + by, 1, Math.Clamp(FortuneWheel.CandyOwned, 1, FortuneWheel.MostBet));
        RefreshUI();
    }

    public void RotationRoulette()
    {
        if (toast is not null) return;
        if (isGems && FortuneWheel.Round >= FortuneWheel.Rounds) Dialogs.SimpleError("errorCode_11010");
        else if (!isGems && FortuneWheel.CandyOwned < costCount) Dialogs.SimpleError("errorMsg_020");
        else
        {
            // Read before the spin, so that the slot is looked up in the list as it stood when the
            // player pressed.
            var fields = isGems ? FortuneWheel.Gems : FortuneWheel.Materials;
            // Without a slot no routine starts and the screen stays as it is.
            if ((isGems ? FortuneWheel.SpinForGems() : FortuneWheel.Spin(costCount)) is { } slot) StartRoutine(Rotation(slot, fields));
        }
    }

    protected override void Wake()
    {
        hub = World.FindTag<UI_House>("ui");
        var window = Object.Part("window");
        roulette1 = window.Part("roulette1");
        roulette2 = window.Part("roulette2");
        needle = window.Part("needle");
        set_cost = window.Part("set_cost");
        set_gem = window.Part("set_gem");
        bt_rotate = window.Part("bt_rotate");
        bt_switch = window.Part("bt_switch");
        bt_rotate.GetComponent<Button>()!.OnClick(RotationRoulette);
        bt_switch.GetComponent<Button>()!.OnClick(SetRouletType);
        set_cost.Part<Button>("bt_plus").OnClick(() => ChangeBet(1));
        set_cost.Part<Button>("bt_minus").OnClick(() => ChangeBet(-1));
    }

    private void Choose(bool gems)
    {
        isGems = gems;
        roulette1.SetActive(!gems);
        roulette2.SetActive(gems);
        // The switch shows the wheel it leads to, not the one on view.
        bt_switch.Part<Sprite>("icon").Name = gems ? "item_star" : "icon_soul";
        bt_switch.Part<Label>("text").Text = Localization.Get(gems ? "wheel_candy" : "Cash");
        DrawFields();
        RefreshUI();
    }

    private void DrawFields()
    {
        var fields = isGems ? FortuneWheel.Gems : FortuneWheel.Materials;
        for (int i = 0; i < fields.Count; i++)
        {
            var (field, goods) = ((isGems ? roulette2 : roulette1).Part($"{i}"), fields[i]);
            field.Part<Label>("num_count").Text = goods._rewardCount.Grouped();
            // Gem fields all carry the same icon, set once in Build, so only their counts change.
            if (isGems) continue;
            field.Part<Sprite>("icon").Name = RewardManager.GetIconName(goods._rewardType, goods._rewardCode);
            field.Part<Sprite>("icon_grade").Name = $"star_circle_{RewardManager.GetGrade(goods._rewardType, goods._rewardCode)}";
        }
    }

    private void RefreshUI()
    {
        set_cost.SetActive(!isGems);
        set_gem.SetActive(isGems);
        Object.Part("window/words").SetActive(false);
        set_cost.Part<Label>("owned/num").Text = FortuneWheel.CandyOwned.Grouped();
        set_cost.Part<Label>("bet/num_betting").Text = costCount.Grouped();
        set_gem.Part<Label>("price/num").Text = FortuneWheel.GemPrice.Grouped();
        int left = FortuneWheel.Rounds - FortuneWheel.Round;
        // The cast keeps the division from dropping the fraction: with 2 of 5 rounds used, 3 are
        // left and the gauge stands at 0.6.
        set_gem.Part<ProgressBar>("gauge_use").Value = (float)left / FortuneWheel.Rounds;
        set_gem.Part<Label>("gauge_use/text").Text = Localization.Get("wheel_spinsLeft", left, FortuneWheel.Rounds);
    }

    /// <summary>It slows down toward the field that has won, and each border bends the needle.</summary>
    private IEnumerator Rotation(int slot, List<AssetCasinoGoods> fields)
    {
        toast = new();
        var won = fields[slot];
        // A candy bet multiplies the prize by adding it once for each candy staked, while a gem
        // spin always brings one.
        for (int i = 0; i < (isGems ? 1 : costCount); i++) toast.AddItem(won._rewardType, won._rewardCode, $"{won._rewardCount}");
        Lock(true);
        World.FindTag<Sound_manager>("sound")?.TempSoundLoad("ui_rattle", false);

        var wheel = isGems ? roulette2 : roulette1;
        // Slot 3 of 12 gives a span of 30 and an end of 1080 + 90, give or take 12, so field 3
        // comes to rest under the needle.
        float span = 360f / fields.Count, end = FullTurns + slot * span + Chance.Range(-Stray, Stray), angle = 0;
        while (angle < end)
        {
            float before = angle;
            // The step shrinks with the distance left, which slows the wheel down. LastPace adds a
            // remainder of 6 * 0.7 = 4.2 degrees a second, without which the angle would creep
            // toward the end and the loop would hardly finish.
            angle = Maths.MoveTowards(angle, end, (end - angle + LastPace) * Hurry * Time.Delta);
            wheel.LocalEuler = new(0, 0, angle);
            // Fields are centred on whole spans, so borders lie at the halves, and adding .5 turns
            // a crossing into a step of the floor. With a span of 30, going from 14 to 16 passes
            // the border at 15 and the floor rises from 0 to 1.
            bool isBorder = MathF.Floor(angle / span + .5f) > MathF.Floor(before / span + .5f);
            // Brings an angle read as 320 back to -40, so that the needle eases home the short
            // way.
            float bend = needle.LocalEuler.Z > 180 ? needle.LocalEuler.Z - 360 : needle.LocalEuler.Z;
            // Off the borders the bend loses a share of itself each frame: at 60 frames a second
            // -40 becomes about -33. The clamp stops a frame longer than a tenth of a second from
            // throwing it past the middle.
            needle.LocalEuler = new(0, 0, isBorder ? NeedleBend : bend * (1 - Math.Clamp(NeedleBack * Time.Delta, 0, 1)));
            yield return null;
        }
        needle.LocalEuler = default;
        Stop();
    }

    /// <summary>Shows the prize of a spin and frees everything again.</summary>
    private void Stop()
    {
        if (toast is not { } prize) return;
        // Cleared before anything else, so that closing the screen later finds no prize to give
        // again.
        toast = null;
        // When Rotation itself calls this, the rest still runs, because stopping a routine only
        // keeps it from being resumed.
        StopRoutines();
        Lock(false);
        ItemPopupManager.Instance.NewItemPopup(prize);
        hub?.CheckStarOrb();
        hub?.RefreshCashUI(true);
        // A change of 0 fits the bet to the candy now owned and redraws the prices. If 2 are left
        // after a bet of 3, the bet becomes 2.
        ChangeBet(0);
        if (isGems) DrawFields();
    }

    /// <summary>While it turns, the purse does not give away how it ends.</summary>
    private void Lock(bool on)
    {
        // Start and end of a spin both pass through here, so each part hidden with true comes back
        // with false, and only the price row of the current wheel returns.
        bt_rotate.SetActive(!on);
        set_cost.SetActive(!on && !isGems);
        set_gem.SetActive(!on && isGems);
        Object.Part("window/words").SetActive(on);
        bt_switch.SetActive(!on && FortuneWheel.IsGemWheelOut);
        hub?.HideTopBar(on);
    }
}

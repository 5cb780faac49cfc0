/*
 * Lets the player look at clan chests, see their prizes and open them with keys. OpenTreasureUI is
 * the resting state: it shows the chests and redraws the key counts, and it is reached on start,
 * on the way back from the prize list and after a successful opening. An opening runs as a routine
 * under an input lock, with an overlay on top. However it ends, by itself or by closing the
 * screen, EndOpening has to run, because it alone hides the overlay and gives input back.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>Three chests, each of which opens with five keys of its kind.</summary>
public sealed partial class UI_ClanTreasure : Component, IBackKey
{
    private const float Rattling = 1.2f, Marvelling = 1;
    private static readonly Colour missing = Colour.Rgb(0x000000, 77);

    private SceneObject pop_Chest = null!, pop_TreasureList = null!, pop_boxOpen = null!;
    private Burst sparks = null!;
    /// <summary>
    /// Kept so that closing the screen can stop an opening halfway.
    /// </summary>
    private Routine? opening;

    public void OnStartUI() => OpenTreasureUI();

    /// <summary>
    /// Closing during the rattle stops the routine before it reaches Open, and the lock is released
    /// here because the routine no longer gets to it.
    /// </summary>
    public void OnCloseUI() => EndOpening();

    /// <summary>From a list of prizes back to the chests.</summary>
    public void Back()
    {
        // The back key first leaves the prize list and closes the screen only from the chests.
        if (pop_TreasureList.ActiveSelf) OpenTreasureUI();
        else UI_Control.Instance.CloseUI(eGUISetID.ClanTreasure);
    }

    protected override void Wake()
    {
        pop_Chest = Object.Part("window/chests");
        pop_TreasureList = Object.Part("window/list");
        pop_boxOpen = Object.Part("pop_boxOpen");
        sparks = pop_boxOpen.Part<Burst>("burst");
        for (int chest = 1; chest <= ClanChests.Count; chest++)
        {
            pop_Chest.Part<Button>($"{chest}/bt_open").OnClick(GetTreasure);
            pop_Chest.Part<Button>($"{chest}/bt_list").OnClick(OpenTreasureReward);
        }
        pop_TreasureList.Part<Button>("bt_back").OnClick(OpenTreasureUI);
    }

    private void OpenTreasureUI()
    {
        pop_Chest.SetActive(true);
        pop_TreasureList.SetActive(false);
        for (int chest = 1; chest <= ClanChests.Count; chest++)
        {
            int keys = ClanChests.KeysOf(chest);
            pop_Chest.Part<Label>($"{chest}/num_key").Text = $"× {keys.Grouped()}";
            // With 3 keys, the keys 0 to 2 are white and the rest are tinted. Keys beyond those
            // one chest needs appear only in the number above.
            for (int i = 0; i < ClanChests.KeysPerChest; i++) pop_Chest.Part<Sprite>($"{chest}/slot_key/{i}").Colour = i < keys ? Colour.White : missing;
        }
    }

    private void OpenTreasureReward(Button button)
    {
        int chest = (int)button.Index;
        pop_Chest.SetActive(false);
        pop_TreasureList.SetActive(true);
        pop_TreasureList.Part<Label>("title").Text = Localization.Get($"Treasure Chest{chest}");
        pop_TreasureList.Part<Sprite>("treasureBox").Name = $"clanbox{chest}";
        pop_TreasureList.Part<Label>("txt_bonuskeyInfo").Text = Localization.Get($"bonusKey Info{chest}");
        var prizes = ClanChests.PrizesOf(chest);
        for (int i = 0; i < MostPrizes; i++)
        {
            // Switches off the cards that this chest does not need, which an earlier chest with
            // more prizes may have left on.
            var line = pop_TreasureList.Part($"prize{i}").SetActive(i < prizes.Count);
            if (i >= prizes.Count) continue;
            line.Part<RewardTile>("reward").Show(prizes[i]._rewardType, prizes[i]._rewardCode, prizes[i]._rewardCount);
            line.Part<Label>("txt_name").Text = RewardManager.GetName(prizes[i]._rewardType, prizes[i]._rewardCode);
        }
    }

    private void GetTreasure(Button button)
    {
        int chest = (int)button.Index;
        // The visible overlay means that an opening is under way; a second one would overwrite the
        // routine kept in opening.
        if (pop_boxOpen.ActiveSelf) return;
        if (!ClanChests.CanOpen(chest)) Dialogs.SimpleError("errorCode_11012");
        else opening = StartRoutine(GetTreasure_Loop(chest));
    }

    private IEnumerator GetTreasure_Loop(int chest)
    {
        var box = pop_boxOpen.Part<Sprite>("box");
        var rattle = box.GetComponent<TweenRotation>()!;
        box.Name = $"clanbox{chest}";
        pop_boxOpen.SetActive(true);
        // Must be matched by the release in EndOpening with the same owner.
        InputLock.DisableInput(this, true);
        rattle.Play();
        yield return Wait.Seconds(Rattling);
        rattle.Stop();
        // Sets the box upright again, since the swaying may stop at any angle.
        box.Object.LocalRotation = Quaternion.Identity;
        // The chest is really opened only now, after the rattle. If that fails, the closed box
        // disappears without sparks.
        if (ClanChests.Open(chest))
        {
            // Redraws the key counts behind the overlay, as they may have changed with the
            // opening.
            OpenTreasureUI();
            box.Name = $"clanbox_open{chest}";
            sparks.Play();
            yield return Wait.Seconds(Marvelling);
        }
        EndOpening();
    }

    private void EndOpening()
    {
        opening?.Stop();
        pop_boxOpen.SetActive(false);
        InputLock.DisableInput(this, false);
    }
}

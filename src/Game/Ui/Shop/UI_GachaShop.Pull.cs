/*
 * Carries a draw from the choice of goods to the opened capsules. SelectItem checks the money and
 * hands over to Drag, which runs on each frame while the shelf is hidden and calls BuyConfirm once
 * the rope is down; a free draw skips the rope and enters at Begin. Begin starts Play, which
 * raises the colour, drops the capsules, flies them to the camera and lists the prizes.
 * selectShopAsset is set only while a rope waits to be pulled, current only while a show runs.
 * Skip and ForgetPull cut a show short, and rely on current to know that there is one.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Services;
using Drumroad.Game.Ui.Shop.Machine;

namespace Drumroad.Game.Ui.Shop;

/// <summary>The pull and its show. What was won is the player's before the first capsule drops.</summary>
public sealed partial class UI_GachaShop
{
    /// <summary>How far down the rope must come, in units of the canvas.</summary>
    private const float PullLength = 330;
    /// <summary>
    /// How far the rope gives at full pull; Drag scales it by the share already pulled.
    /// </summary>
    private const float RopeGives = 2.6f;
    private const int PlainGrade = 2, BestGrade = 5, PerRow = 5;
    private const float RiseStep = 0.5f, DropStep = 0.13f, Settling = 1.3f, FlightSpeed = 26, OpenStep = 0.2f;
    /// <summary>The camera's jolts: when the mouth opens, and when the capsules come down on the drum.</summary>
    private const float BangHeight = 1.2f, ThudHeight = 1.4f, ThudAfter = 0.35f;
    private const int BangPace = 15, ThudPace = 3;
    /// <summary>
    /// The negative factor turns the direction round and halves the distance, so a jolt of 1.2 goes
    /// 1.2, -0.6, 0.3, -0.15.
    /// </summary>
    private const float SwingTime = 0.1f, SwingDecay = -0.5f;
    private const int Swings = 4;
    /// <summary>From the camera to the capsules that wait to be opened.</summary>
    private const float ShowDistance = 20;
    private static readonly Colour clover = Colour.Rgb(0x5fd068);
    /// <summary>What the choice of goods is counted as, by their place.</summary>
    private static readonly Dictionary<long, string> goodsEvents = new()
    {
        [0] = "Function_Shop_Deluxe1", [1] = "Function_Shop_Deluxe10", [3] = "Function_Shop_Normal1", [4] = "Function_Shop_Normal10",
    };

    private sealed record Prize(bool IsClover, CRewardData[] Pieces)
    {
        public IEnumerable<int> Codes => Pieces.Select(piece => (int)piece.assetCode);
        /// <summary>
        /// Filled one by one as Play drops them, so a show skipped early has fewer capsules than
        /// pieces. The list of prizes is therefore made from Pieces.
        /// </summary>
        public List<Capsule> Capsules { get; } = [];
    }

    private AssetShopData? selectShopAsset;
    private Prize? current;
    private Routine? show, jolts;
    /// <summary>
    /// Pointer height at which the present pull began, or null when no finger is down.
    /// </summary>
    private float? pressedAt;

    /// <summary>Nothing is paid before the rope has been pulled.</summary>
    public void SelectItem(Button button)
    {
        if (goodsEvents.TryGetValue(button.Index, out string? name)) Signals.Count(name);
        var goods = Surprises.Goods[(int)button.Index];
        var (money, price) = Surprises.PriceOf(goods);
        // Only a check: the draw itself is made in BuyConfirm.
        if (!GuildManager.Instance.IsCheckMoney(money, -price)) return;
        selectShopAsset = goods;
        pressedAt = null;
        contents.SetActive(false);
        set_pull.SetActive(true);
        set_pull.Part<Label>("set_title/name/text").Text = Localization.Get(goods._name);
        set_pull.Part<Label>("set_title/txt_info").Text = Localization.Get("info_" + goods._name);
        Showroom?.MoveTo(pullView, .5f, Ease.InOut);
        stage?.Puller.CrossFade("get_start_loop");
    }

    private void WatchForOne()
    {
        if (Surprises.TimeToFree > 0)
        {
            // Rounded up to whole seconds, so a single millisecond left still reads as one second
            // and not as zero.
            Dialogs.SimpleError_Direct(Localization.Get("wait_ads", TaStdUtil.TimeFormatedPastString((Surprises.TimeToFree + 999) / 1000)));
            return;
        }
        Interlude.Show(() =>
        {
            // The screen may have changed during the interlude. The show starts only if the shelf
            // is still in view; otherwise the prizes, drawn already, are just listed.
            if (Surprises.DrawFree() is not { } pieces) return;
            if (this.IsAlive() && IsShown && contents.ActiveSelf) Begin(new(false, pieces));
            else ItemPopupManager.Instance.NewItemPopup(Listed(pieces));
        });
    }

    /// <summary>The rope follows the finger and springs back. Far enough down, the bell rings and the machine is paid.</summary>
    private void Drag()
    {
        // Also the case during the show, when the shelf is hidden but no goods are chosen: the
        // rope is let go.
        if (stage is null || selectShopAsset is not { } goods)
        {
            stage?.LetGo();
            return;
        }
        // A lifted finger or an open popup cancels the pull, and the next press starts again from
        // its own height.
        if (!Input.IsDown || Dialogs.IsPopupOn())
        {
            if (pressedAt is not null) stage.Puller.CrossFade("get_start_loop");
            pressedAt = null;
            stage.Thrill = 0;
            stage.LetGo();
            return;
        }
        float height = Canvas.FromPixels(Input.Pointer).Y;
        // The first frame of a press only notes where it began, so pulling counts from the finger
        // and not from a fixed point.
        if (pressedAt is not { } start)
        {
            pressedAt = height;
            stage.Puller.CrossFade("get_ing", .1f);
            Sound?.TempSoundLoad("d_sound", false);
            return;
        }
        // Upward movement is clamped to 0. At 165 of 330 units the share is .5, the rope gives 1.3
        // and the thrill is .25; at 1 the purchase goes ahead.
        float pulled = Math.Clamp((start - height) / PullLength, 0, 1);
        stage.Pull(pulled * RopeGives);
        stage.Thrill = pulled * .5f;
        if (pulled >= 1) BuyConfirm(goods);
    }

    private void BuyConfirm(AssetShopData goods)
    {
        // Cleared before the draw, so that the next frame's Drag cannot buy the same goods again.
        selectShopAsset = null;
        if (Surprises.Draw(goods) is { } pieces) Begin(new(goods._buyClover > 0, pieces));
        else ShowGoodsUI_On();
    }

    private void Begin(Prize prize)
    {
        current = prize;
        // Pictures that were never seen take a moment to make.
        if (!prize.IsClover) foreach (int code in prize.Codes) _ = SpriteBook.Find(RewardManager.GetIconName(defRewardType.EquipItem, code));
        selectShopAsset = null;
        contents.SetActive(false);
        set_pull.SetActive(false);
        set_show.SetActive(true);
        hub?.ShowCloseButton(false);
        Showroom?.MoveTo(pullView, .3f, Ease.Out);
        show = StartRoutine(Play(prize));
    }

    /// <summary>The colour climbs as high as the best that is coming; then the mouth opens.</summary>
    private IEnumerator Play(Prize prize)
    {
        var machine = stage!;
        machine.Puller.Play("get_finish");
        machine.Puller.Queue("idle_npc");
        Sound?.Explode();
        // Without pieces the best is 0, and the loop below still runs once for the plain grade.
        // With a best of 5 it climbs through 2, 3, 4 and 5 in two seconds, the thrill rising from
        // .5 to 1; the last two steps share a sound.
        int best = prize.Codes.Select(Grade).DefaultIfEmpty().Max();
        for (int grade = PlainGrade; grade <= Math.Max(best, PlainGrade); grade++)
        {
            machine.Mood = prize.IsClover ? clover : ColourOf(grade);
            machine.Thrill = (grade + 1f) / (BestGrade + 1);
            Sound?.TempSoundLoad($"snd_star{Math.Clamp(grade - PlainGrade, 0, 2)}", false);
            yield return Wait.Seconds(RiseStep);
        }
        machine.Cheer();
        if (Showroom is { } camera) jolts = StartRoutine(Jolt(camera));
        foreach (int code in prize.Codes)
        {
            int grade = Grade(code);
            prize.Capsules.Add(machine.Spit(prize.IsClover ? clover : ColourOf(grade), grade >= BestGrade && !prize.IsClover, prize.IsClover));
            Sound?.TempSoundLoad("snd_boxDrop", false);
            yield return Wait.Seconds(DropStep);
        }
        machine.Thrill = .15f;
        // In the loop that follows, ToArray makes Fly move each capsule on each frame. All by
        // itself would stop at the first one still on its way and leave the others hanging.
        yield return Wait.Seconds(Settling);
        while (!prize.Capsules.Select(Fly).ToArray().All(isThere => isThere)) yield return null;

        ListPrizes(prize);
        foreach (var capsule in prize.Capsules)
        {
            yield return Wait.Seconds(OpenStep);
            capsule.Open();
            Sound?.DragOn();
        }
        // Held until the last capsule is open, so Skip still works while they open; by then
        // set_show is off, and the prizes are not listed twice.
        current = null;
    }

    private static IEnumerator Jolt(SceneObject camera)
    {
        yield return ShakeTrans(camera, pullView, BangHeight, BangPace);
        yield return ShakeTrans(camera, pullView, ThudHeight, ThudPace, ThudAfter);
    }

    /// <summary>Jolts a camera up and down about its place, half as far each time, and leaves it there.</summary>
    private static IEnumerator ShakeTrans(SceneObject camera, Vector3 origin, float dy, int speed, float delay = 0)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        for (int swing = 0; swing < Swings; swing++, dy *= SwingDecay)
        {
            for (float left = SwingTime; left > 0; left -= Time.Delta)
            {
                // Moves only a share of the remaining way per frame, so the pace sets how sharply
                // the camera follows the swing.
                camera.LocalPosition = Maths.Lerp(camera.LocalPosition, origin + Vector3.UnitY * dy, speed * Time.Delta);
                yield return null;
            }
        }
        camera.LocalPosition = origin;
    }

    /// <summary>To the end of the show at once.</summary>
    private void Skip()
    {
        if (current is not { } prize) return;
        // Both routines have to stop before the camera is put back, or a jolt would move it again.
        show?.Stop();
        jolts?.Stop();
        Showroom?.LocalPosition = pullView;
        if (set_show.ActiveSelf) ListPrizes(prize);
        foreach (var capsule in prize.Capsules)
        {
            capsule.IsFalling = false;
            capsule.Open();
        }
        if (stage is not null) stage.Thrill = 0;
        current = null;
    }

    /// <summary>Closed in the middle of the show, the screen still tells what was won.</summary>
    private void ForgetPull()
    {
        // Skip needs the capsules that Clear is about to take away, so it comes first.
        if (current is not null) Skip();
        selectShopAsset = null;
        stage?.Clear();
        stage?.Puller.CrossFade("idle_npc");
    }

    private void ListPrizes(Prize prize)
    {
        set_show.SetActive(false);
        ItemPopupManager.Instance.CloseButtonAction = () =>
        {
            // The popup can outlive this screen, so the shelf is brought back only if the screen
            // is still there and shown.
            if (this.IsAlive() && IsShown) ShowGoodsUI_On();
        };
        ItemPopupManager.Instance.NewItemPopup(Listed(prize.Pieces));
    }

    /// <summary>Below the capsules that they come from.</summary>
    private static ItemPopupData Listed(CRewardData[] pieces)
    {
        var list = new ItemPopupData(-230, autoDestroy: false);
        foreach (var piece in pieces) list.AddItem(piece.type, (int)piece.assetCode, "", piece.IsMailed);
        return list;
    }

    /// <summary>Toward its place before the camera; true when it is there.</summary>
    private bool Fly(Capsule capsule, int index)
    {
        capsule.IsFalling = false;
        if (Showroom?.GetComponent<Camera>() is not { } camera) return true;
        // The place is measured from the middle of the canvas; dividing by its size and adding .5
        // turns it into a share of the view, with the middle at (.5, .5).
        var spot = Layout.Grid(current!.Capsules.Count, PerRow, index, 140, 170) + new Vector3(0, 230, 0);
        var (origin, direction) = camera.Ray(new Vector2(spot.X, spot.Y) / Canvas.Size + new Vector2(.5f), Screen.Aspect);
        var target = origin + direction * ShowDistance;
        var ball = capsule.Object;
        // MoveTowards ends exactly on the target, which the comparison below depends on.
        ball.Position = Maths.MoveTowards(ball.Position, target, FlightSpeed * Time.Delta);
        ball.Rotation = Quaternion.Slerp(ball.Rotation, Quaternion.Identity, Math.Clamp(6 * Time.Delta, 0, 1));
        return ball.Position == target;
    }

    /// <summary>
    /// A code that is not in the equipment list counts as grade 0, which ColourOf paints as plain.
    /// </summary>
    private static int Grade(int code) => AssetManager.Instance.EquipList.FindCode(code)?._grade ?? 0;
    private static Colour ColourOf(int grade) => grade <= PlainGrade ? Palette.Rarity(1).Light : Palette.Rarity(grade).Deep;
}

/*
 * Shows a calendar week by week and hands over the present of the day shortly after opening.
 * OnStartUI picks the week of the next day, draws it and, if today's present is still open, starts
 * the glow and the delayed handover side by side. The handover takes the present from the
 * calendar, redraws, stamps the slot and shows a toast. Drawing depends on two things only, the
 * chosen tab and the field day. Subclasses supply the calendar, the news text and the neighbouring
 * screen.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>A calendar with a present for each day on which the player comes. It hands over the day's by itself.</summary>
public abstract partial class DayCalendar : Component
{
    private const int DaysOfWeek = 7;
    private const float Suspense = .6f, MarkFade = 2, StampTime = .3f;

    private readonly SceneObject[] slots = new SceneObject[DaysOfWeek];
    private SceneObject ef = null!;
    private TabRow tabs = null!;
    private Burst sparks = null!;
    // Days before this one are drawn as taken.
    private int day;

    protected abstract PresentCalendar Calendar { get; }
    /// <summary>What tells the player where the present went.</summary>
    protected abstract string News { get; }
    /// <summary>The other calendar, and whether something waits there.</summary>
    protected abstract eGUISetID Neighbour { get; }
    protected abstract bool NeighbourWaits { get; }

    public void OnStartUI()
    {
        day = Math.Clamp(Calendar.NextDay, 0, Calendar.Days);
        // Held to the last day, so a finished calendar opens on its last week: with 14 days, day
        // 14 gives 13 / 7 = 1, not a third tab.
        tabs.ChooseSilently(Math.Min(day, Calendar.Days - 1) / DaysOfWeek);
        for (int week = 0; week < tabs.Tabs.Count; week++) tabs.Tabs[week].Object.Part<Label>("text").Text = Localization.Get("weekCount", week + 1);
        ShowUI();
        Object.Part("window/bt_other/icon_new").SetActive(NeighbourWaits);
        ef.SetActive(false);
        if (Calendar.IsTakenToday) return;
        StartRoutine(GetPresent());
        // The glow loses 2 per second and so lasts about half a second, ending just before the
        // present comes after 0.6.
        StartRoutine(EfOn(slots[day % DaysOfWeek]));
    }

    protected override void Wake()
    {
        var week = Object.Part("window/week");
        for (int i = 0; i < DaysOfWeek; i++) slots[i] = week.Part($"day{i}");
        ef = week.Part("ef");
        tabs = Object.Part<TabRow>("window/tabs");
        // Redraws when the player changes the week. OnStartUI chooses its tab silently and
        // therefore calls ShowUI itself.
        tabs.Changed += _ => ShowUI();
        sparks = Object.Part<Burst>("window/burst");
        Object.Part<Button>("window/bt_other").OnClick(() => UI_Control.Instance.StartUI(Neighbour));
    }

    private IEnumerator GetPresent()
    {
        yield return Wait.Seconds(Suspense);
        SetTodayRewardReceive();
    }

    private IEnumerator EfOn(SceneObject slot)
    {
        var frame = slot.Part<Sprite>("bg");
        var mark = ef.GetComponent<Sprite>()!;
        (mark.Width, mark.Height) = (frame.Width + 14, frame.Height + 14);
        ef.Position = slot.Position;
        ef.SetActive(true);
        // Scaled by the frame time, so it lasts equally long at any frame rate: a frame of 0.02
        // seconds takes off 0.04.
        for (float alpha = 1; alpha > 0; alpha -= MarkFade * Time.Delta)
        {
            mark.Colour = Colour.White.Fade(alpha);
            yield return null;
        }
        ef.SetActive(false);
    }

    private void SetTodayRewardReceive()
    {
        // Read before Take, which moves the calendar on. For the last of 14 days this holds 13,
        // and day becomes 14, so the whole second week is drawn as taken even if the calendar now
        // stands at its beginning.
        int taken = Calendar.NextDay;
        // If the calendar gives nothing, the screen stays as it was and no toast appears.
        if (Calendar.Take() is not { } present) return;
        // The last day shows its stamp too, though the calendar has begun anew.
        day = taken + 1;
        ShowUI();
        // The player may have turned to another week during the suspense, and its slot must not be
        // stamped. Day 9 belongs to tab 1, slot 2.
        if (taken / DaysOfWeek == tabs.Chosen) Stamp(slots[taken % DaysOfWeek]);
        var toast = new ItemPopupData { Note = News };
        toast.AddItem(present.rewardType, present.itemCode, $"{present.count}");
        ItemPopupManager.Instance.NewItemPopup(toast);
    }

    /// <summary>
    /// Needs ShowUI to have run with the new day, as that is what makes the stamp visible; this
    /// only lets it shrink from 2.4 times its size into place.
    /// </summary>
    private void Stamp(SceneObject slot)
    {
        var stamp = slot.Part("txt_complete");
        stamp.LocalScale = new(2.4f);
        stamp.ScaleTo(Vector3.One, StampTime, Ease.OutBack);
        sparks.Play(slot);
    }

    private void ShowUI()
    {
        for (int i = 0; i < DaysOfWeek; i++)
        {
            // The day counted through the whole calendar: slot 2 on tab 1 is day 9. The title uses
            // the slot instead and so starts again at 1 each week.
            int shown = tabs.Chosen * DaysOfWeek + i;
            if (Calendar.PresentOf(shown) is not { } present) continue;
            var slot = slots[i];
            bool isTaken = shown < day;
            slot.Part<RewardTile>("reward").Show(present.rewardType, present.itemCode, present.count);
            slot.Part("txt_title").SetActive(!isTaken);
            slot.Part<Label>("txt_title").Text = Localization.Get("daily check reward", i + 1);
            slot.Part<Label>("txt_name").Text = RewardManager.GetName(present.rewardType, present.itemCode);
            slot.Part("txt_complete").SetActive(isTaken);
            // Taken goes before best, so the last day loses its highlight once it has been
            // received.
            slot.Part<Sprite>("bg").Colour = isTaken ? taken : i == DaysOfWeek - 1 ? best : Colour.White;
        }
    }
}

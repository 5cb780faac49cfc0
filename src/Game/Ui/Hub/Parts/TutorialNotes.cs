/*
 * Shows the tutorial's texts in the hub: a strip with the present wish, a ribbon of praise, and
 * pages that explain something. Build makes strip and ribbon hidden; Update, to be called each
 * frame, shows the strip and opens a page when one is due. While a page is open, tutorialEtcBase
 * holds it and keeps a second from opening. The ribbon has its own routine, started by
 * ShowMsgTutoOff.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>What the tutorial has to say: the present step's wish, praise at the end, and pages that explain something new.</summary>
internal sealed class TutorialNotes(UI_House owner, SceneObject hub)
{
    private const float FinishSeconds = 3;

    private SceneObject? tutorialEtcBase;

    /// <summary>Whether an explaining page is open.</summary>
    public bool subTutorialOn => tutorialEtcBase is not null;

    public void Update()
    {
        var strip = hub.Part("txt_msg");
        string wish = Tutorial.Instance.Wish;
        bool isShown = !owner.IsUiOff() && wish != "";
        if (strip.ActiveSelf != isShown) strip.SetActive(isShown);
        if (isShown) strip.Part<Label>("text").Text = Localization.Get(wish);
        // The pattern both rejects an empty name and keeps the name as page, so PageDue is read
        // once.
        if (!owner.IsUiOff() && !subTutorialOn && Tutorial.Instance.PageDue is not "" and var page) TutorialAddOn(page);
    }

    /// <summary>No lesson is left for now.</summary>
    public void ShowMsgTutoOff() => owner.StartRoutine(ShowTutorialFinish());

    private void TutorialAddOn(string name)
    {
        var page = tutorialEtcBase = Templates.Create("tutorialImg/tutorialsub", UiRoot.GetRootUI())!;
        owner.UnuseUIOff(true);
        Templates.Create("tutorialImg/" + name, page.Find("window/picture"));
        page.Part<Label>("window/text").Text = Localization.Get(name);
        page.Part<Button>("window/bt_ok").OnClick(TutorialAddOff);
    }

    public void TutorialAddOff()
    {
        // A call with no page open does nothing.
        if (!subTutorialOn) return;
        tutorialEtcBase!.Destroy();
        tutorialEtcBase = null;
        // The tutorial must learn that the page is closed, or Update would open it again as long
        // as PageDue still named it.
        Tutorial.Instance.ClosePage();
        owner.UnuseUIOff(false);
    }

    public static void Build(SceneObject hub)
    {
        var message = hub.Node("txt_msg", 0, 340).Pin(0, 1);
        message.Add(new Panel { Depth = 4 });
        var text = message.Node("text");
        text.Image("bg", "ribbon", 0, 0, 660, 84);
        text.Add(new Label { Width = 600, Height = 66, Size = 28, Wraps = true, Depth = 1 });
        Ink.On(Tone.Red).Write(text.GetComponent<Label>()!);
        message.SetActive(false);

        // Lies in the same place as the strip. They take turns, since the strip needs a wish and
        // the praise lasts only while there is none.
        var done = hub.Node("txt_tutorialFinish", 0, 340).Pin(0, 1);
        done.Add(new Panel { Depth = 4 });
        done.Ribbon("ribbon", "hub_stepDone", 0, 0, 480);
        done.Add(new TweenScale { From = new(.6f), Duration = .3f, Ease = Ease.OutBack, PlaysOnShow = true });
        done.SetActive(false);
    }

    private IEnumerator ShowTutorialFinish()
    {
        var done = hub.Part("txt_tutorialFinish");
        // Screens and pages lie over the praise, so its time runs only while the town is in view.
        for (float shown = 0; shown < FinishSeconds && Tutorial.Instance.Wish == "";)
        {
            bool isSeen = !owner.IsUiOff() && !subTutorialOn;
            if (done.ActiveSelf != isSeen) done.SetActive(isSeen);
            // Only seen time counts: after two seconds in view and ten behind a screen, one second
            // is still to come.
            if (isSeen) shown += Time.Delta;
            yield return null;
        }
        done.SetActive(false);
    }
}

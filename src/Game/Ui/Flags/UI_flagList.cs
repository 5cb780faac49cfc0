/*
 * Shows the flags of FlagList in a grid, with a card that describes the chosen one. Build makes
 * the widgets, and Wake finds them by path and collects one button per flag. OnStartUI redraws the
 * flags and opens on the guild's current icon. A touch runs SendMessageClick, which tries to claim
 * the reward, then redraws the flag and fills the card.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Flags;

/// <summary>All flags at a glance. Touching one that was earned takes its reward.</summary>
public sealed class UI_flagList : Component
{
    private static readonly Colour locked = Colour.Rgb(0x000000, 51);

    private readonly List<Button> flags = [];
    private SceneObject set_info = null!, select = null!;
    private Burst sparks = null!;

    public void OnStartUI()
    {
        foreach (var flag in flags) Draw(flag);
        // Clamp keeps a stray index inside the list: with 30 flags, 35 becomes 29 and -1 becomes
        // 0. The list must not be empty, or the upper bound falls below the lower and Clamp
        // throws. As this is the click handler, opening the screen also tries to claim the current
        // flag.
        SendMessageClick(flags[Math.Clamp(GuildManager.Instance.GetIconIndex(), 0, flags.Count - 1)]);
    }

    protected override void Wake()
    {
        set_info = Object.Part("window/set_info");
        select = Object.Part("window/well/view/content/select");
        sparks = Object.Part<Burst>("window/burst");
        for (int i = 0; i < AssetManager.Instance.FlagList.GetCount(); i++)
            flags.Add(Object.Part<Button>($"window/well/view/content/{i}").OnClick(SendMessageClick));
    }

    private void SendMessageClick(Button flag)
    {
        // The claim comes first because Draw and Show read the ready and taken states that it can
        // change.
        if (AchiveManager.ClaimFlag((int)flag.Index)) sparks.Play(flag.Object);
        Draw(flag);
        Show(flag);
    }

    private static void Draw(Button flag)
    {
        int i = (int)flag.Index;
        bool isReady = AchiveManager.IsFlagReady(i);
        // A flag that is ready or already taken has its full colours; the rest are tinted as
        // locked.
        flag.Object.Part<Sprite>("icon").Colour = isReady || AchiveManager.IsFlagTaken(i) ? Colour.White : locked;
        flag.Object.Part("icon_new").SetActive(isReady);
    }

    private void Show(Button flag)
    {
        int i = (int)flag.Index;
        var row = AssetManager.Instance.FlagList[i]!;
        // The frame and the flags share the parent "content", so the local position can be copied
        // as it is.
        select.LocalPosition = flag.Object.LocalPosition;
        // Text keys count from 1 but pictures from 0: flag 0 has the title flag_title1 and the
        // picture guild_flag0.
        set_info.Part<Label>("txt_title").Text = Localization.Get($"flag_title{i + 1}");
        set_info.Part<Label>("txt_info").Text = Localization.Get($"unlock_flag_Condition{row._unLockType}", row._unLockValue);
        set_info.Part<Sprite>("img_flag").Name = $"guild_flag{i}";
        bool isTaken = AchiveManager.IsFlagTaken(i);
        // Stamp and reward tile lie on the same spot of the card, so just one of them may be
        // visible.
        set_info.Part("select").SetActive(isTaken);
        set_info.Part("reward").SetActive(!isTaken);
        set_info.Part<RewardTile>("reward").Show(row._rewardType, row._rewardCode, row._rewardCount);
    }

    [Template("UI/set_flag")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_flag");
        screen.Dim();
        var window = screen.Window("window", "flags_title", 740, 1076, 0, -72);
        var info = window.Card("set_info", 0, 366, 690, 224);
        info.Icon("img_flag", "", -236, 0, 180);
        info.Text("txt_title", "", 30, 46, 330, 34, align: Align.Left);
        info.Text("txt_info", "", 30, -24, 330, 25, Ink.Soft, Align.Left, lines: 3);
        RewardTile.Build(info, "reward", 264, 0, 124);
        info.Icon("select", "icon_checkstamp", 264, 0, 120);
        // Must build as many cells as Wake looks up; both take the number from FlagList.
        FlagGrid.Build(window.Well("well", 0, -136, 690, 756), AssetManager.Instance.FlagList.GetCount(), 738);
        Burst.Create(window, "star", 12, 34);
        screen.Add<UI_flagList>();
        return screen;
    }
}

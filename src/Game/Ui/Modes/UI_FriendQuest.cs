/*
 * Introduces a visiting knight and starts the battle fought for his friend. OnStartUI fills in the
 * knight from one of two sources, and StageStart goes to a fixed stage if a friend heart is left.
 * Closing the screen, by whatever way, ends the meeting in town.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

/// <summary>A friend's knight is in town and asks for help.</summary>
public sealed class UI_FriendQuest : Component
{
    private const int Chapter = 5, Stage = 1;

    public void OnStartUI()
    {
        Object.Part<Label>("window/bt_stageStart/num_amount").Text = $"{GuildManager.Instance.GetFriendGameHeart()}";
        // A friend selected in FriendManager comes before the visitor in town. If there is
        // neither, only the count of hearts is written.
        if (FriendManager.Instance.GetSelectFriendData() is { } friend)
        {
            ShowKnight(friend.strNickName, friend.knightLevel, friend.knightJobType);
            // The guild level is known only for a selected friend; for a visitor from town the
            // label is not touched.
            Object.Part<Label>("window/num_guildLevel").Text = Localization.Get("level_short", friend.guildLevel);
        }
        else if (World.FindTag<Cha_Control_House>("Player")?.Visit.Visitor is { } knight)
            ShowKnight(knight.GetCharName(), knight.level, knight.GetJobIndex());
    }

    /// <summary>Whatever came of it, the meeting is over.</summary>
    public void OnCloseUI() => World.FindTag<Cha_Control_House>("Player")?.MeetFriendOff();

    protected override void Wake() => Object.Part<Button>("window/bt_stageStart").OnClick(StageStart);

    private void ShowKnight(string name, int level, int job)
    {
        Object.Part<Label>("window/txt_name").Text = name;
        Object.Part<Label>("window/num_level").Text = Localization.Get("level_short", level);
        Object.Part<Sprite>("window/portrait").Name = $"chaList_{job}";
    }

    private static void StageStart()
    {
        // Only checks that a heart is there; this method doesn't take it away.
        if (GuildManager.Instance.GetFriendGameHeart() < 1) Dialogs.SimpleError("errorMsg_102");
        else StageManager.Instance.SetStageMode(GAMEMODE.CORP, AssetManager.Instance.StageList.FindStage(Chapter, Stage));
    }

    [Template("UI/set_friendQuest")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_friendQuest");
        var window = screen.Window("window", "friend_title", 700, 560, 0, -344);
        window.Image("stage", "stage", -206, 60, 236, 280);
        window.Icon("portrait", "", -206, 66, 220);
        // An empty plate as background; the level is a text of its own on the same spot, which
        // ShowKnight finds directly under the window.
        window.Plate("num_level_bg", "", -206, -52, 160, 44);
        window.Text("num_level", "", -206, -52, 130, 25, Ink.Plain);
        window.Text("txt_name", "", 84, 166, 280, 34, align: Align.Left);
        window.Text("num_guildLevel", "", 274, 166, 90, 25, Ink.Soft, Align.Right);
        window.Card("words", 126, 46, 380, 170);
        window.Text("txt_help", "helpMe", 126, 46, 340, 27, lines: 4);
        var go = window.Button("bt_stageStart", "friend_go", 0, -184, 420, 116).Object;
        go.Icon("icon", "friends", 128, 6, 56);
        go.Text("num_amount", "", 174, 6, 40, 32, Ink.White);
        // Moves the caption left, so that the icon at 128 and the number of hearts at 174 have
        // room on its right.
        go.Part("text").LocalPosition = new(-44, 5, 0);
        screen.Add<UI_FriendQuest>();
        return screen;
    }
}

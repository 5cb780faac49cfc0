/*
 * Builds the mailbox window: a scrolling list of mails, a message for an empty box and a button to
 * take all. MakeRow makes one blank row for the list; RefreshItem in the other half fills it by
 * the names given here.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Rewards;

public sealed partial class UI_MailBox
{
    private const float RowWidth = 690, RowHeight = 128;

    [Template("UI/set_mailbox")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_mailbox");
        var window = screen.Window("window", "mail_title", 770, 1060, 0, -84);
        window.Well("well", 0, 44, 726, 860).List("view", 0, 0, 712, 842, RowHeight + 4, MakeRow);
        var empty = window.Node("txt_message", 0, 60);
        empty.Icon("icon", "mail", 0, 90, 190);
        empty.Text("text", "mail_empty", 0, -70, 520, 32, lines: 2);
        window.Button("bt_getAll", "mail_getAll", 0, -458, 380, 100, icon: "gift");
        Burst.Create(window, "star", 12, 34);
        screen.Add<UI_MailBox>();
        return screen;
    }

    private static SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        row.Image("bg", "card", 0, 0, RowWidth, RowHeight - 4);
        RewardTile.Build(row, "reward", -282, 0, 100);
        row.Icon("img_sender", "", -200, 32, 40);
        row.Text("txt_send_name", "", -9, 26, 328, 23, align: Align.Left, lines: 2);
        row.Text("txt_mail_body", "", -33, -34, 376, 23, Ink.Soft, Align.Left);
        // A row is built without a screen at hand, so the handler looks up the tree for its
        // UI_MailBox when clicked. Which mail is meant comes from the button's Index, set by
        // RefreshItem.
        row.Button("bt_item", "daily_take", 254, 18, 160, 76).OnClick(button => button.Object.GetComponentAbove<UI_MailBox>()!.ConfirmMail(button));
        row.Icon("icon_time", "clock", 188, -42, 28);
        row.Text("txt_timestr", "", 268, -43, 120, 20, Ink.Soft, Align.Left);
        return row;
    }
}

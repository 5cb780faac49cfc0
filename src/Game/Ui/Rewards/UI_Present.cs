using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>Four weeks of presents, over and over. They come by post.</summary>
public sealed class UI_Present : DayCalendar
{
    private const long KeepTime = 86_400_000;

    private static GuildManager Guild => GuildManager.Instance;

    protected override int Days => AssetManager.Instance.TodayReward.GetCount();
    protected override int NextDay => Guild.GetAttendanceDay();
    protected override bool IsTakenToday => Guild.GetAttendReward() != 0;
    protected override string News => "errorMsg_501";
    protected override eGUISetID Neighbour => eGUISetID.Present2;
    protected override bool NeighbourWaits => Guild.GetEventLoginReward() == 0;

    protected override Present? Of(int day) =>
        AssetManager.Instance.TodayReward.FindIndex(day) is { } row ? new(row._rewardType, row._rewardCode, row._rewardValue) : null;

    protected override bool Take(Present present)
    {
        if (MailManager.Instance.NewMail(defMailType.Attendance, "present reward", present.Type, present.Code, present.Count, KeepTime) == 0) return false;
        Guild.SetAttendReward(1);
        Guild.SetAttendanceDay((Guild.GetAttendanceDay() + 1) % Days);
        return true;
    }

    [Template("UI/set_present")]
    private static SceneObject Build() => Build<UI_Present>("set_present", "present_title", 4, "gift", "present2_button");
}

using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>A week of great presents, once in a player's life.</summary>
public sealed class UI_Present2 : DayCalendar
{
    private static GuildManager Guild => GuildManager.Instance;

    protected override int Days => AssetManager.Instance.LoginReward.GetCount();
    protected override int NextDay => Guild.GetEventLoginDay();
    protected override bool IsTakenToday => Guild.GetEventLoginReward() != 0;
    protected override string News => "Sent Reward Msg";
    protected override eGUISetID Neighbour => eGUISetID.Present;
    protected override bool NeighbourWaits => Guild.GetAttendReward() == 0;

    protected override Present? Of(int day) =>
        AssetManager.Instance.LoginReward.FindIndex(day) is { } row ? new(row._rewardType, row._rewardCode, row._rewardValue) : null;

    protected override bool Take(Present present)
    {
        var packet = new CUserRewardPacket(defRewardPacket.EventLoginReward);
        packet.AddReward(present.Type, present.Code, present.Count);
        return RewardManager.Instance.Create(packet, () =>
        {
            Guild.SetEventLoginReward(1);
            Guild.SetEventLoginDay(Guild.GetEventLoginDay() + 1);
        });
    }

    [Template("UI/set_present2")]
    private static SceneObject Build() => Build<UI_Present2>("set_present2", "present2_title", 1, "calendar", "hub_calendar");
}

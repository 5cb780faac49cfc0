/*
 * Sets up the shared DayCalendar with the welcome calendar and a single week; its neighbour is the
 * attendance calendar, which waits as long as today's present there is not taken.
 */
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>The calendar of a player's first week.</summary>
public sealed class UI_Present2 : DayCalendar
{
    protected override PresentCalendar Calendar => PresentCalendar.Welcome;
    protected override string News => "Sent Reward Msg";
    protected override eGUISetID Neighbour => eGUISetID.Present;
    protected override bool NeighbourWaits => !PresentCalendar.Attendance.IsTakenToday;

    [Template("UI/set_present2")]
    private static SceneObject Build() => Build<UI_Present2>("set_present2", "present2_title", 1, "calendar", "hub_calendar");
}

/*
 * Sets up the shared DayCalendar with the attendance calendar and four weeks, and names the
 * welcome calendar as its neighbour, which waits as long as today's present there is not taken.
 */
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>The calendar of four weeks.</summary>
public sealed class UI_Present : DayCalendar
{
    protected override PresentCalendar Calendar => PresentCalendar.Attendance;
    protected override string News => "errorMsg_501";
    protected override eGUISetID Neighbour => eGUISetID.Present2;
    protected override bool NeighbourWaits => !PresentCalendar.Welcome.IsTakenToday;

    [Template("UI/set_present")]
    private static SceneObject Build() => Build<UI_Present>("set_present", "present_title", 4, "gift", "present2_button");
}

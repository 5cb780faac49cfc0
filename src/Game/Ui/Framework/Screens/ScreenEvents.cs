/*
 * Passes a screen's id on to Signals.Count under a fixed name, and does nothing for an id without
 * one. UI_Control.Open calls it before the tutorial check, so a refused opening is counted too.
 */
using static Drumroad.Game.Ui.Framework.Screens.eGUISetID;

namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>The screens whose openings are counted, and under what name.</summary>
internal static class ScreenEvents
{
    private static readonly Dictionary<eGUISetID, string> names = new()
    {
        [GameMode_Pvp] = "Function_PVP", [Quest] = "Function_Quest", [Weekly] = "Function_Gapofdimension",
        [GameMode_Defense] = "Function_Kingdomdefense", [GameMode_Undead] = "Function_Thefortress", [ClanRaid] = "Function_Raid",
        [DailyMission] = "Function_Mission", [Book] = "Function_Closet", [GachaShop] = "Function_Shop",
    };

    public static void Count(eGUISetID id)
    {
        if (names.TryGetValue(id, out string? name)) Signals.Count(name);
    }
}

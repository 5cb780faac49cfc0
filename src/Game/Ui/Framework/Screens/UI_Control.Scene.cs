/*
 * Passes the opening and closing of screens on to the scene: blur, close button and sound in the
 * house, reward and clan scenes, and the player's steering in a battle. Other scenes notice
 * nothing.
 */
using Drumroad.Game.App;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>What the scene behind the screens notices of them.</summary>
public sealed partial class UI_Control
{
    private static Sound_manager? Sound => World.Current.FindTag<Sound_manager>("sound");
    private static IMainScreen? Main => World.Current.FindTag<IMainScreen>("ui");

    private void TellOpening(BaseTwinUIData screen)
    {
        switch (SceneManager.Instance.GetScene())
        {
            case eSceneType.House or eSceneType.Reward or eSceneType.Clan:
                if (screen.bEnableBlur) WorldBlur.Set(true);
                // Show calls this before it adds the screen to the open list, so zero means that
                // this is the first one.
                if (open.Count == 0)
                {
                    if (screen.Entry.Layer != eGUILayer.Fix) Main?.ShowCloseButton(true);
                    Main?.UnuseUIOff(true);
                }
                Sound?.OpenUI();
                break;
            case eSceneType.Game:
                World.Current.FindTag<Cha_Control>("Player")?.SetControlEnable(false, NoSteering.Screen);
                break;
        }
    }

    private void TellClosed()
    {
        switch (SceneManager.Instance.GetScene())
        {
            case eSceneType.House or eSceneType.Reward or eSceneType.Clan:
                // CloseUI has already taken the screen off the list, so zero means that none is
                // left. Until then the blur stays, even under a front screen that asks for none.
                if (open.Count == 0)
                {
                    WorldBlur.Set(false);
                    Main?.ShowCloseButton(false);
                    Main?.UnuseUIOff(false);
                }
                Sound?.CloseUI();
                break;
            case eSceneType.Game:
                World.Current.FindTag<Cha_Control>("Player")?.SetControlEnable(open.Count == 0, NoSteering.Screen);
                break;
        }
    }
}

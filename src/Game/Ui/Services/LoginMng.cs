using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Services;

/// <summary>The way to the services around the game. None is needed to play; the player is signed in when one is wanted.</summary>
public sealed partial class LoginMng : Singleton<LoginMng>
{
    public IPlatforms Platform { get; set; } = new LocalPlayer();
    public IAchievements Achievements { get; set; } = new LocalAchievements();
    public ICloud Cloud { get; set; } = new FolderCloud();
    public IAnalytics Analytics { get; set; } = new NoAnalytics();
    public INotifications Notifications { get; set; } = new NoNotifications();

    private static GameManager Game => GameManager.Instance;

    public void ShowAchievement() => SignedIn(() =>
    {
        Game.CheckAchivement();
        UI_Control.Instance.StartUI(eGUISetID.Milestones);
    });

    /// <summary>A sign-in that fails only ends the request.</summary>
    private void SignedIn(Action then)
    {
        if (Platform.IsLogin)
        {
            then();
            return;
        }
        Game.LoadingMarkOn(true);
        Platform.login(success =>
        {
            Game.LoadingMarkOn(false);
            if (success) then();
        });
    }
}

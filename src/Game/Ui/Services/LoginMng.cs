using Drumroad.Game.Ui.Framework;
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

    public void ShowAchievement() => SignedIn(() =>
    {
        CheckAchivement();
        UI_Control.Instance.StartUI(eGUISetID.Milestones);
    });

    /// <summary>Reports the level milestones that the service has not taken yet.</summary>
    public void CheckAchivement()
    {
        if (!Platform.IsLogin) return;
        foreach (int milestone in GuildManager.Instance.MilestonesToReport)
            Achievements.Report(GetPlatformAchivementKey(milestone), () => GuildManager.SetMilestoneReported(milestone));
    }

    public static string GetPlatformAchivementKey(int milestone) => $"level_milestone_{milestone}";

    /// <summary>A sign-in that fails only ends the request.</summary>
    private void SignedIn(Action then)
    {
        if (Platform.IsLogin)
        {
            then();
            return;
        }
        BusyMark.LoadingMarkOn(true);
        Platform.login(success =>
        {
            BusyMark.LoadingMarkOn(false);
            if (success) then();
        });
    }
}

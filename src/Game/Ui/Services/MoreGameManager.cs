using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Services;

/// <summary>Offers the publisher's other games. Nobody waits long for them: a list that comes late is kept for the next offer.</summary>
public sealed class MoreGameManager : Component
{
    private const float TimeLimit = 3;

    private Task<MoreGameList> loading = Task.FromResult(MoreGameList.Empty);

    public static MoreGameManager Instance => GameManager.Instance.Object.GetOrAdd<MoreGameManager>();

    /// <summary>Whether the games were offered since the program began.</summary>
    public bool isFirstShowMoreGame { get; set; }
    public MoreGameList List => loading.IsCompletedSuccessfully ? loading.Result : MoreGameList.Empty;

    /// <param name="action">Runs when the popup has closed, or is not shown.</param>
    /// <param name="isButton">The player has asked, and so is told when there is nothing.</param>
    public void ShowMoreGame(Action? action, bool isButton) => StartRoutine(Offer(action, isButton));

    /// <summary>Loads the list, unless it is there or on its way.</summary>
    public Task<MoreGameList> Initialize()
    {
        if (!Common.MoreGames.IsSet || !loading.IsCompleted || List.Games.Count > 0) return loading;
        int roll = isFirstShowMoreGame ? 0 : Chance.Range(1, 100);
        return loading = Task.Run(() => MoreGameList.Fetch(roll));
    }

    private IEnumerator Offer(Action? action, bool isAsked)
    {
        if (!Initialize().IsCompleted)
        {
            BusyMark.LoadingMarkOn(true);
            for (float waited = 0; waited < TimeLimit && !loading.IsCompleted; waited += Time.RealDelta) yield return null;
            BusyMark.LoadingMarkOn(false);
        }
        isFirstShowMoreGame = true;
        if (List.Games.Count > 0 && MoreGameContainer.Open(action)) yield break;
        action?.Invoke();
        if (isAsked) Dialogs.SimpleError("cant_internet");
    }
}

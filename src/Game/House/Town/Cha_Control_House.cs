using Drumroad.Game.App;
using Drumroad.Game.Art.Town;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>Runs the town: any knight may become the main one, and there is work to do, a story to play and a mount to ride.</summary>
public sealed partial class Cha_Control_House : StripControl
{
    /// <summary>The balloon of new knights; set where the scene is built.</summary>
    public SceneObject toCastle = null!;

    private KnightWorkControl script_work = null!;
    private TaBuildData? pBuildData;
    private bool actionStart;

    public int buildID { get; private set; }

    protected override Camera_Main_House script_cam => field ??= World.FindComponent<Camera_Main_House>()!;
    protected override ITownHub? script_ui => field ??= World.FindTag<ITownHub>("ui");

    protected override void Wake()
    {
        base.Wake();
        script_work = GetComponent<KnightWorkControl>()!;
        toCastle.GetComponent<Carrier>()!.Arrived += ArrivalTown;
        cart.GetComponent<Wagon>()!.Left += CartArrival;
        GameManager.Instance.CheckTutorial();
    }

    protected override void Enabled()
    {
        base.Enabled();
        KnightPlayer.LookChanged += FollowLook;
        Signals.KnightJoined += Welcome;
    }

    protected override void Disabled()
    {
        base.Disabled();
        KnightPlayer.LookChanged -= FollowLook;
        Signals.KnightJoined -= Welcome;
    }

    protected override void Start()
    {
        base.Start();
        RefreshNameCard();
        if (GuildManager.Instance.GetFriendGameHeart() > 0 && FriendManager.Instance.GetSelectFriendPlayer() is { } friend) LoadFriendKnights(friend);
    }

    public void RefreshNameCard()
    {
        if (mainKnightPlayer is not null) script_ui?.RefreshNameCard(mainKnightPlayer);
    }

    public void RefreshCharacterSlot_Index(KnightPlayer? knight)
    {
        if (knight is not null) script_ui?.RefreshCharacterSlot(knight);
    }
}

/*
 * Runs the town as a front for its parts: riding, the close view, stories, friend visits, strolls
 * and building errands each have their own object, and calls from screens and knights are passed
 * on to them. What stays here is the choice between those parts where they meet the StripControl
 * hooks for standing, striding and touch. Riding.rideOn is the main switch: it decides what Mover
 * is, whether a knight strides or greets, and what a tap does. Wake and Enabled connect the events
 * that bring arrivals, departures, finished sweeping and changed looks back in.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Town;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>Runs the town: any knight may become the main one, and there is work to do, a story to play and a mount to ride.</summary>
public sealed partial class Cha_Control_House : StripControl
{
    // Set where the scene is built
    /// <summary>The balloon of new knights.</summary>
    public SceneObject toCastle = null!;
    /// <summary>The wagon of expeditions; showing it lets it depart.</summary>
    public SceneObject cart = null!;
    /// <summary>
    /// Read without a null check whenever rideOn holds, so it has to be set before anybody mounts.
    /// </summary>
    public RidePet_House dino = null!;

    private readonly StrollSpots strolls = new();
    private readonly BuildingErrand work;

    /// <summary>
    /// The parts need this object, which field initialisers cannot refer to, so they are made here.
    /// The scene's fields, such as dino and cart, are not set yet at this point, so the parts must
    /// not read them while being built.
    /// </summary>
    public Cha_Control_House()
    {
        (work, Riding, CloseUp) = (new(this, Walker), new(this, Walker), new(this));
        (Story, Visit) = (new(this, Walker), new(this, Walker));
    }

    internal Riding Riding { get; }
    internal CloseUp CloseUp { get; }
    internal StoryStage Story { get; }
    public FriendVisit Visit { get; }

    /// <summary>
    /// Looked up at first use and then kept. A null is not kept, so as long as hub finds nothing,
    /// each use searches again.
    /// </summary>
    internal override Camera_Main_House view => field ??= World.FindComponent<Camera_Main_House>()!;
    internal override ITownHub? hub => field ??= World.FindTag<ITownHub>("ui");
    internal KnightWorkControl workers => field ??= GetComponent<KnightWorkControl>()!;
    internal override SceneObject Mover => Riding.rideOn ? dino.Object : base.Mover;

    protected override void Wake()
    {
        base.Wake();
        // Both objects must be set and carry their components by now, otherwise waking fails here.
        toCastle.GetComponent<Carrier>()!.Arrived += ArrivalTown;
        cart.GetComponent<Wagon>()!.Left += CartArrival;
        Sweeper.Swept += GetTreasure_CB;
        // Comes last, so that the handlers above are already attached when the tutorial is
        // checked.
        Tutorial.Instance.CheckTutorial();
    }

    protected override void Enabled()
    {
        base.Enabled();
        // These events belong to types, not to an object of the scene, so they outlive this one.
        // Disabled has to remove the same two handlers, or enabling again would make each run
        // twice.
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
        if (GuildManager.Instance.GetFriendGameHeart() > 0 && FriendManager.Instance.GetSelectFriendPlayer() is { } friend) Visit.LoadFriendKnights(friend);
    }

    // What screens and knights ask of the town's parts
    public void ButtonCharacterAction(int id, bool isMain) => work.Use(id, isMain);
    public void ValidActionComplete() => work.Complete();
    public void ValidActionCancel() => work.Cancel();
    public void JudgeRechargeBuildPoint() => work.Refill();
    /// <summary>
    /// Null closes the view, so opening with nobody selected asks for the same as closing.
    /// </summary>
    public void ChaInfoOn(bool on) => CloseUp.Show(on ? KnightManager.Instance.selectPlayer : null);
    public void GotoFriend() => Visit.Meet();
    public void MeetFriendOff() => Visit.Leave();
    public bool SetStory() => Story.Begin();
    public void StorySpeech(int jobIndex, string key, eEmotionKind emotion, int motion) => Story.Speak(jobIndex, key, emotion, motion);
    public void FinishStory() => Story.Finish();
    public override bool IsStoryOn() => Story.storyOn;
    public float GetRandomWalkPos() => strolls.Next();

    public void RideOn(bool on, SceneObject? target = null)
    {
        if (on) Riding.Mount(target);
        else Riding.Dismount();
    }

    /// <summary>Uses a building that the player has clicked. The tutorial lets only its own be used.</summary>
    public void ClickBuilding(int building)
    {
        // Below 1 means no restriction. With 3 wanted, a click on 3 is used and a click on 5 gives
        // the error.
        int wanted = Tutorial.Instance.GetAllowBuildID();
        if (wanted < 1 || wanted == building) ButtonCharacterAction(building, false);
        else Refusal.Because("errorMsg_601");
    }

    /// <summary>The spot at which a building's work is done.</summary>
    public Obj_Inhouse? SpotOf(TaBuildData building) => actionPoint.Find(building.m_Assset._pointName)?.GetComponent<Obj_Inhouse>();

    public void OpenChaDetail(KnightPlayer? knight)
    {
        // Set before the panel is opened, because ChaInfoOn takes its knight from selectPlayer
        // too.
        KnightManager.Instance.selectPlayer = knight;
        hub?.UIOn_KnightInfo(true);
    }

    /// <summary>Opens the details of the team's weakest.</summary>
    public void OpenPlayerUI()
    {
        // OfType drops empty places in the team, so attackUI is read from real knights only.
        var team = Enumerable.Range(0, KnightManager.TeamSize).Select(KnightManager.Instance.GetGameTeamPlayer).OfType<KnightPlayer>();
        // Of 40, 25 and 31 the knight with 25 is taken, and the first one on a tie. An empty team
        // gives null, and then the main knight is shown.
        OpenChaDetail(team.MinBy(k => k.attackUI) ?? mainKnightPlayer);
    }

    public void OpenPlayerUI_WeaponUpgrade()
    {
        OpenPlayerUI();
        hub?.UIOn_UpgradeWeapon();
    }

    public void RefreshNameCard()
    {
        if (mainKnightPlayer is not null) hub?.RefreshNameCard(mainKnightPlayer);
    }

    public void RefreshCharacterSlot_Index(KnightPlayer? knight)
    {
        if (knight is not null) hub?.RefreshCharacterSlot(knight);
    }

    internal void RefreshMainKnight()
    {
        RefreshNameCard();
        RefreshCharacterSlot_Index(mainKnightPlayer);
    }

    internal override void ActiveObjImpact()
    {
        // The dismount is asked for before the errand hears that its place is reached, so that
        // work does not begin from the saddle.
        Riding.Dismount();
        RefreshNameCard();
        work.Reach();
        base.ActiveObjImpact();
    }

    internal override void Stand()
    {
        // A greeting waits while the knight rides: changeCha is left as it is, and is looked at
        // again when the knight stands on foot.
        if (Walker.changeCha && !Riding.rideOn) Greet();
        Walker.Turn(Riding.rideOn ? Riding.Facing : Quaternion.Identity, 10);
    }

    internal override void Stride(float speed)
    {
        // Riding hears of the speed on foot too, while the base stride is kept for a knight that
        // walks itself.
        Riding.KeepPace(speed);
        if (!Riding.rideOn) base.Stride(speed);
    }

    /// <summary>
    /// The close view is asked first; if it takes the press, the base class does not see it.
    /// </summary>
    internal override bool TakePress(bool isOnWidget) => CloseUp.Grip() || base.TakePress(isOnWidget);

    internal override void HoldPress()
    {
        if (CloseUp.rotationMode) CloseUp.Turn();
        else base.HoldPress();
    }

    internal override void SwipeUp()
    {
        hub?.UIOn_GachaShop();
        Hand.dragOn = true;
    }

    internal override void Tap(SceneObject hit)
    {
        switch (hit.Layer)
        {
            case StripHand.MountLayer:
            case Layers.Knight when Riding.rideOn && hit == Walker.Body:
                Riding.Dismount();
                break;
            // The order of cases matters: mount and rider come first and end the ride, then this
            // one ignores everything but other knights. Those fall through to the last case and
            // can be selected from the saddle.
            case not Layers.Knight when Riding.rideOn: break;
            case Layers.EventObject:
                // This may change the main knight, so it has to run before the sweeper is sent.
                if (CallSweeper()) Sweeper.Visit(hit);
                break;
            case Layers.Building when hit.GetComponentAbove<Obj_Inhouse>() is { } building:
                ClickBuilding(building.objCollisionType);
                break;
            case Layers.Knight when KnightManager.Instance.ltKnightPlayer.Find(k => k.body == hit) is { } knight:
                // Selecting the knight who leads already would do nothing useful, and in a lineup
                // the leader is not to change, so both open the details.
                if (knight == KnightManager.Instance.GetMainKnight() || IsLineup) OpenChaDetail(knight);
                else SelectMainKnight(knight, false);
                break;
        }
    }

    /// <summary>Sees to it that the main knight has the strength to sweep. False when nobody has.</summary>
    private bool CallSweeper()
    {
        // The main knight is preferred; only when it is too weak does the first able one present
        // become main, before the caller goes on.
        if (Sweeping.HasStrength(mainKnightPlayer)) return true;
        var able = KnightsHere.FirstOrDefault(Sweeping.HasStrength);
        if (able is null) Speech.Say("speech_error_shortEnergy");
        else SelectMainKnight(able, false);
        return able is not null;
    }

    private void GetTreasure_CB()
    {
        AchiveManager.Instance.UpdateMissionProgress(defMissionType.Clean);
        RefreshMainKnight();
    }
}

using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.House.Town;

namespace Drumroad.Game.House.Strip;

/// <summary>
/// Runs a place where knights live, the town or the clan hall: a strip along x that the player drags past.
/// It builds the knights, and holds the parts that let the main one walk, look, speak and tidy up.
/// </summary>
public abstract class StripControl : Component, IFootpath
{
    internal const int WholeFigure = -1;
    /// <summary>Units of the strip for a drag over the whole window, and how many more at the highest sensitivity.</summary>
    private const int SlowestDrag = 30, DragRange = 30;

    // Set where the scene is built
    public SceneObject eventDummy = null!, actionPoint = null!, viewDummy = null!;
    public SceneObject pt_gather = null!, pt_shine = null!, ef_upgrade = null!;
    /// <summary>Films what stands high above the strip.</summary>
    public SceneObject? cam_extra;
    /// <summary>Templates that every knight gets a copy of.</summary>
    public string shadow = "House/shadow", d_look_og = "House/look";

    protected StripControl()
    {
        Walker = new(this);
        (Gaze, Speech, Hand, Sweeper) = (new(this, Walker), new(this, Walker), new(this, Walker), new(this, Walker));
    }

    public AnimatorController animator_knight { get; private set; } = null!;

    /// <summary>The knight that the player steers, or would steer.</summary>
    public KnightPlayer? mainKnightPlayer { get; protected set; }

    public StripLock Locks { get; set; }
    /// <summary>Whether touches of the strip are ignored.</summary>
    public bool disableControl => Locks != StripLock.None;

    /// <summary>Where the view is centred: the main knight's goal.</summary>
    public float gotoX => Walker.gotoX;

    /// <summary>Where the main knight, or else the centre of attention, is.</summary>
    public Vector3 Centre => Object.Position;

    /// <summary>Where the player looks from.</summary>
    public Vector3 Viewer => view.Object.Position;

    internal MainWalker Walker { get; }
    internal MainGaze Gaze { get; }
    internal StripSpeech Speech { get; }
    internal StripHand Hand { get; }
    internal Sweeper Sweeper { get; }

    internal abstract StripCamera view { get; }
    internal abstract IStripHub? hub { get; }
    internal Sound_manager? sound { get; private set; }
    internal ICinema? cinematic { get; private set; }
    internal bool nightTime { get; private set; }
    internal bool IsLineup => hub?.IsBattleReady() == true;

    /// <summary>What moves along the strip: the knight, or what it rides.</summary>
    internal virtual SceneObject Mover => Walker.Body!;

    protected override void Wake()
    {
        sound = World.FindTag<Sound_manager>("sound");
        cinematic = World.FindComponent<ICinema>();
        animator_knight = KnightMotions.Find(KnightMotions.Town)!;
        CharacterManager.Instance.ChangesBodies = false;
    }

    protected override void Enabled() => Signals.TreasureTurnedUp += Sweeper.OnCreateHouseEventObject;
    protected override void Disabled() => Signals.TreasureTurnedUp -= Sweeper.OnCreateHouseEventObject;

    protected override void Start()
    {
        nightTime = Almanac.IsNightTime();
        if (nightTime) World.FindTag<HouseManager>("houseObjPoint")?.SetNight(true);
        KnightManager.Instance.SetRideKnightCode(0);
        Sweeper.OnCreateHouseEventObject();
        LoadAllKnights();
        SetControlSensitivity(Crypto.GetPrefsFloat("controlSensitivity", DEFINE.DEF_CONTROLSENSITIVITY));
    }

    protected override void Update()
    {
        if (Walker.Body.IsAlive())
        {
            Object.Position = Mover.Position;
            Walker.MoveOn();
        }
        else Object.Position = Speech.speechCha.IsAlive() ? Speech.speechCha.Position : new(gotoX, 0, 0);
        if (!disableControl && !InputLock.IsOn && Hand.Read()) Walker.FollowView();
    }

    public void SetControlSensitivity(float value) => Hand.controlSensitivity = (int)(value * DragRange) + SlowestDrag;
    public void CinemaOn(bool on) => cinematic?.SetCoverOn(on);
    public bool IsCinemaOn() => cinematic?.cinemaOn == true;
    public virtual bool IsStoryOn() => false;
    public void SpeechOff() => hub?.DisplaySpeechOff();

    /// <summary>What the main knight looks at while nothing draws its eyes.</summary>
    public Vector3 RandomLookPos() => Gaze.Wander() + Viewer;

    public SceneObject? CreatLookDummy() => Templates.Create(d_look_og);

    public void FootStep(int chaIndex)
    {
        if (Walker.Body?.GetComponent<Cha_Animator_Receiver>()?.chaIndex == chaIndex) sound?.FootStep();
    }

    public abstract void LoadAllKnights();

    /// <summary>Builds a knight's body, or builds it anew in other clothes, and gives it its part in the place.</summary>
    public abstract void LoadKnight(int type, KnightPlayer knight, bool isMain, bool aiOn, Vector3 pos, int bodyCode);

    public void LoadPet(KnightPlayer knight)
    {
        if (knight.GetMyPet() is not { } item || PetMove_House.LoadPet_House(item.assetEquip, knight) is not { } pet) return;
        knight.pet = pet;
        knight.myPetItemId = item.GetID();
    }

    /// <summary>Lights up the place of an upgrade.</summary>
    public void EfOn_Upgrade(Vector3 pos)
    {
        pt_shine.BurstAt(pos);
        pt_gather.BurstAt(pos);
        ef_upgrade.Position = pos;
        ef_upgrade.SetActive(false).SetActive(true);
    }

    public void SoundAnyUpgrade() => sound?.SkillImpact();

    /// <summary>Frees the main knight of its errand, and gives the player the view back.</summary>
    public void DisactiveObj()
    {
        Walker.DropErrand();
        hub?.CloseScreens();
        if (IsStoryOn()) return;
        view.Release();
        CinemaOn(false);
    }

    /// <summary>A figure that moves as knights do at home, and has no mind yet.</summary>
    internal SceneObject? BuildBody(int type, KnightPlayer knight, Vector3 pos, int bodyCode)
    {
        CharacterManager.Instance.SetCharacterFromDetail(type, bodyCode, knight);
        if (knight.body is not { } body) return null;
        body.GetComponent<Cha_Animator_Receiver>()!.Init(Object, knight.GetJobIndex());
        body.GetComponent<Animator>()!.Controller = animator_knight;
        CharacterManager.Instance.SetWeapon(knight);
        body.Place(pos, Quaternion.Identity);
        return body;
    }

    /// <summary>The main knight has reached its errand.</summary>
    internal virtual void ActiveObjImpact()
    {
        Gaze.SetLookWeight(0);
        if (Sweeper.IsSent) StartRoutine(Sweeper.GetTreasure());
        Walker.BeginErrand(Sweeper.IsSent ? "clean" : null);
    }

    /// <summary>Each frame in which the main knight has nowhere to go.</summary>
    internal virtual void Stand() => Walker.Turn(Quaternion.Identity, 10);

    /// <summary>The feet keep pace with the ground.</summary>
    internal virtual void Stride(float speed) => Walker.Animator!.SetFloat("Move_speed", speed / TownMoves.RunSpeed);

    /// <summary>The pointer went down. True keeps the press from the strip.</summary>
    internal virtual bool TakePress(bool isOnWidget) => hub?.TakePress(isOnWidget) ?? isOnWidget;

    /// <summary>Each frame of a press that was taken.</summary>
    internal virtual void HoldPress() => hub?.HoldPress();

    internal virtual void SwipeUp() { }

    /// <summary>A short press has met something.</summary>
    internal abstract void Tap(SceneObject hit);

    protected void MakeMain(KnightPlayer knight, StripKnight ai)
    {
        mainKnightPlayer = knight;
        Walker.Steer(ai);
    }
}

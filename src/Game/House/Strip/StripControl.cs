using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.House.Town;

namespace Drumroad.Game.House.Strip;

/// <summary>
/// Runs a place where knights live, the town or the clan hall: a strip along x that the player drags past.
/// It builds the knights, walks the main one to where the player looks, and lets it look, speak and tidy up.
/// </summary>
public abstract partial class StripControl : Component, IFootpath, IWorkplace
{
    protected const int WholeFigure = -1;
    /// <summary>Before the camera that shows goods high above the strip.</summary>
    private static readonly Vector3 showroom = new(2, 44.9f, 0.33f);

    // Set where the scene is built
    public SceneObject eventDummy = null!, actionPoint = null!, viewDummy = null!;
    public SceneObject pt_gather = null!, pt_shine = null!, ef_upgrade = null!, pt_mining = null!, pt_logging = null!, pt_sleep = null!;
    /// <summary>Films what stands high above the strip.</summary>
    public SceneObject? cam_extra;
    public AnimatorController animator_knight = null!;
    /// <summary>Templates that every knight gets a copy of.</summary>
    public string shadow = "House/shadow", d_look_og = "House/look";
    public AudioClip?
        work_mining = Sounds.Find("mining"), work_wood = Sounds.Find("wood"), work_fishing = Sounds.Find("fishing"), work_farming = Sounds.Find("farming"),
        work_sleep = Sounds.Find("sleep"), work_metal = Sounds.Find("metal"), work_potion = Sounds.Find("potion"), work_bake = Sounds.Find("bake");

    protected SceneObject myTransform = null!, mainCam = null!;
    protected Camera cam = null!;
    protected Sound_manager? script_sound;
    protected ICinema? cinematic;
    protected bool nightTime;

    // The main knight
    protected SceneObject? mainCha;
    protected Animator? mainAnim;
    protected StripKnight? script_mainAI;
    protected Vector3 mainChaPos;

    // What it is about to do
    protected SceneObject? targetObj;
    protected string targetAni = "";
    protected Vector3 targetPos;
    protected Quaternion targetRot = Quaternion.Identity;
    protected float activeObjDistance, speedFactor = UsualPace, moveSpeed;
    protected int eventActionIndex = -1, rndMotion = -1;
    protected bool objImpact, changeCha;

    /// <summary>The knight that the player steers, or would steer.</summary>
    public KnightPlayer? mainKnightPlayer { get; protected set; }
    /// <summary>Where the view is centred: the main knight's goal.</summary>
    public float gotoX { get; protected set; }
    /// <summary>Whether touches of the strip are ignored.</summary>
    public bool disableControl { get; protected set; }

    /// <summary>Where the main knight, or else the centre of attention, is.</summary>
    public Vector3 Centre => myTransform.Position;
    /// <summary>Where the player looks from.</summary>
    public Vector3 Viewer => mainCam.Position;

    protected abstract StripCamera script_cam { get; }
    protected abstract IStripHub? script_ui { get; }

    protected override void Wake()
    {
        myTransform = Object;
        mainCam = script_cam.Object;
        cam = script_cam.GetComponent<Camera>()!;
        script_sound = World.FindTag<Sound_manager>("sound");
        cinematic = World.FindComponent<ICinema>();
        animator_knight = KnightMotions.Find(KnightMotions.Town)!;
        CharacterManager.Instance.ChangesBodies = false;
    }

    protected override void Enabled() => Signals.TreasureTurnedUp += OnCreateHouseEventObject;
    protected override void Disabled() => Signals.TreasureTurnedUp -= OnCreateHouseEventObject;

    protected override void Start()
    {
        nightTime = GameManager.IsNightTime();
        if (nightTime) World.FindTag<HouseManager>("houseObjPoint")?.SetNight(true);
        KnightManager.Instance.SetRideKnightCode(0);
        OnCreateHouseEventObject();
        LoadAllKnights();
        SetControlSensitivity(Crypto.GetPrefsFloat("controlSensitivity", 0.5f));
    }

    protected override void Update()
    {
        WalkMainKnight();
        if (!disableControl && !GameManager.Instance.IsInputLocked && ReadTouch()) FollowCamera();
    }

    public void SetStopControl(bool on) => disableControl = on;
    public void SetControlSensitivity(float value) => controlSensitivity = (int)(value * 30) + 30;

    public void FootStep(int chaIndex)
    {
        if (mainCha?.GetComponent<Cha_Animator_Receiver>()?.chaIndex == chaIndex) script_sound?.FootStep();
    }

    public abstract void LoadAllKnights();

    /// <summary>Builds a knight's body, or builds it anew in other clothes, and gives it its part in the place.</summary>
    public abstract void LoadKnight(int type, KnightPlayer knight, bool isMain, bool aiOn, Vector3 pos, int bodyCode);

    /// <summary>Shows somebody who is not of the player's own, in whatever mood.</summary>
    public void LoadKnightTemp(KnightPlayer player)
    {
        LoadKnight(WholeFigure, player, false, false, showroom, 0);
        if (player.body?.GetComponent<Animator>() is { } animator) RndMotionTarget(-1, animator, player.face?.GetComponent<Emotion>());
    }

    public void LoadPet(KnightPlayer knight)
    {
        if (knight.GetMyPet() is not { } item || PetMove_House.LoadPet_House(item.assetEquip, knight) is not { } pet) return;
        knight.pet = pet;
        knight.myPetItemId = item.GetID();
    }

    /// <summary>Lights up the place of an upgrade.</summary>
    public void EfOn_Upgrade(Vector3 _pos)
    {
        pt_shine.BurstAt(_pos);
        pt_gather.BurstAt(_pos);
        ef_upgrade.Position = _pos;
        ef_upgrade.SetActive(false).SetActive(true);
    }

    public void SoundAnyUpgrade() => script_sound?.SkillImpact();

    /// <summary>A figure that moves as knights do at home, and has no mind yet.</summary>
    protected SceneObject? BuildBody(int type, KnightPlayer knight, Vector3 pos, int bodyCode)
    {
        CharacterManager.Instance.SetCharacterFromDetail(type, bodyCode, knight);
        if (knight.body is not { } body) return null;
        body.GetComponent<Cha_Animator_Receiver>()!.Init(myTransform, knight.GetJobIndex());
        body.GetComponent<Animator>()!.Controller = animator_knight;
        CharacterManager.Instance.SetWeapon(knight);
        body.Place(pos, Quaternion.Identity);
        return body;
    }

    protected void MakeMain(KnightPlayer knight, StripKnight ai)
    {
        mainKnightPlayer = KnightManager.Instance.selectPlayer = knight;
        Steer(ai);
        ai.SetAIFirstTime(false);
    }

    /// <summary>Takes a body under control.</summary>
    protected void Steer(StripKnight? ai)
    {
        script_mainAI = ai;
        mainCha = ai?.Object;
        mainAnim = mainCha?.GetComponent<Animator>();
        if (mainCha is not null) mainChaPos = mainCha.Position;
    }
}

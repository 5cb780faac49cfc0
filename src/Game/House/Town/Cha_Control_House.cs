using System.Numerics;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Audio;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.House.Hub;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.Town;

namespace Drumroad.Game.House.Town;

/// <summary>Runs the town: builds its knights, steers the main one, and turns presses into walks, looks and work.</summary>
public sealed partial class Cha_Control_House : Component
{
    // Set where the scene is built
    public SceneObject eventDummy = null!, actionPoint = null!, viewDummy = null!, toCastle = null!;
    public SceneObject pt_gather = null!, pt_shine = null!, ef_upgrade = null!, pt_mining = null!, pt_logging = null!, pt_sleep = null!;
    public AnimatorController animator_knight = null!;
    /// <summary>Templates that every knight gets a copy of.</summary>
    public string shadow = "House/shadow", d_look_og = "House/look";
    public AudioClip?
        work_mining = Sounds.Find("mining"), work_wood = Sounds.Find("wood"), work_fishing = Sounds.Find("fishing"), work_farming = Sounds.Find("farming"),
        work_sleep = Sounds.Find("sleep"), work_metal = Sounds.Find("metal"), work_potion = Sounds.Find("potion"), work_bake = Sounds.Find("bake");

    private SceneObject myTransform = null!, mainCam = null!;
    private Camera cam = null!;
    private Camera_Main_House script_cam = null!;
    private UI_House? script_ui;
    private Sound_manager? script_sound;
    private Pet_Control? script_petControl;
    private KnightWorkControl script_work = null!;
    private CinematicShow? cinematic;

    // The main knight
    private SceneObject? mainCha;
    private Animator? mainAnim;
    private Cha_AI_House? script_mainAI;
    private Vector3 mainChaPos;

    // What it is about to do
    private SceneObject? targetObj;
    private string targetAni = "";
    private Vector3 targetPos;
    private Quaternion targetRot = Quaternion.Identity;
    private float activeObjDistance, distance = 10, speedFactor = UsualPace, moveSpeed;
    private int eventActionIndex = -1, rndMotion = -1;
    private bool objImpact, changeCha, actionStart, nightTime;
    private TaBuildData? pBuildData;

    /// <summary>The knight that the player steers, or would steer.</summary>
    public KnightPlayer? mainKnightPlayer { get; private set; }
    /// <summary>Where the view is centred: the main knight's goal.</summary>
    public float gotoX { get; private set; }
    public int buildID { get; private set; }
    /// <summary>Whether touches of the town are ignored.</summary>
    public bool disableControl { get; private set; }

    public void SetStopControl(bool on) => disableControl = on;

    /// <summary>Where the main knight, or else the centre of attention, is.</summary>
    public Vector3 Centre => myTransform.Position;

    /// <summary>Where the player looks from.</summary>
    public Vector3 Viewer => mainCam.Position;

    public void FootStep(int chaIndex)
    {
        if (mainCha?.GetComponent<Cha_Animator_Receiver>()?.chaIndex == chaIndex) script_sound?.FootStep();
    }

    public void SetControlSensitivity(float value) => controlSensitivity = (int)(value * 30) + 30;

    public void RefreshNameCard()
    {
        if (mainKnightPlayer is not null) script_ui?.RefreshNameCard(mainKnightPlayer);
    }

    public void RefreshCharacterSlot_Index(KnightPlayer? knight)
    {
        if (knight is not null) script_ui?.RefreshCharacterSlot(knight.id);
    }

    protected override void Wake()
    {
        myTransform = Object;
        cam = World.FindComponent<Camera_Main_House>()!.GetComponent<Camera>()!;
        mainCam = cam.Object;
        script_cam = cam.GetComponent<Camera_Main_House>()!;
        script_ui = World.FindTag<UI_House>("ui");
        script_sound = World.FindTag<Sound_manager>("sound");
        script_petControl = World.FindTag<Pet_Control>("pet");
        script_work = GetComponent<KnightWorkControl>()!;
        cinematic = World.FindComponent<CinematicShow>();
        animator_knight = KnightMotions.Find(KnightMotions.Town)!;
        CharacterManager.Instance.ChangesBodies = false;
        KnightPlayer.LookChanged += FollowLook;
        GameManager.Instance.CheckTutorial();
    }

    protected override void Destroyed() => KnightPlayer.LookChanged -= FollowLook;

    protected override void Start()
    {
        nightTime = GameManager.IsNightTime();
        if (nightTime) World.FindTag<HouseManager>("houseObjPoint")?.SetNight();
        KnightManager.Instance.SetRideKnightCode(0);
        OnCreateHouseEventObject();
        LoadAllKnights();
        RefreshNameCard();
        SetControlSensitivity(Crypto.GetPrefsFloat("controlSensitivity", 0.5f));
    }

    protected override void Update()
    {
        WalkMainKnight();
        if (!disableControl && !GameManager.Instance.IsInputLocked && ReadTouch()) FollowCamera();
    }

    /// <summary>Shows the litter that the player's state says lies about.</summary>
    public void OnCreateHouseEventObject()
    {
        for (int i = 0; i < eventDummy.Children.Count; i++) eventDummy.Children[i].SetActive(GuildManager.Instance.GetHouseEventObj(i) != 0);
    }
}

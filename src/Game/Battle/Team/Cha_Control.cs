using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Ui.BattleHud;

namespace Drumroad.Game.Battle.Team;

/// <summary>
/// Runs the knights of a battle: the player's, and in fights between knights the other side's too. Everything names a fighter
/// by its place in <see cref="cha"/>, allies first; after the set-up the list keeps its length and order.
/// </summary>
public sealed partial class Cha_Control : Component
{
    private const float FollowShare = 0.6f;
    private const float AllyShots = 0.5f, EnemyShots = 0.15f, ShotPitchSpread = 0.04f;

    public List<stageCharacter> cha { get; } = [];
    /// <summary>The knights of this battle. Beyond the third they wait for a comrade to fall.</summary>
    private IReadOnlyList<KnightPlayer> allyTeamPlayers => Plan.Team;
    private IReadOnlyList<KnightPlayer> enemyTeamPlayers => Plan.Rivals;
    private int allyChaCount_total => allyTeamPlayers.Count;
    private int enemyChaCount_total => enemyTeamPlayers.Count;
    private int deadAllyCount, deadEnemyCount;
    /// <summary>The whole roster fights in turn.</summary>
    private bool totalBattle => Mode.FightsInTurn;
    private bool existPvpCha => Mode.Rivals is not null;
    private bool tagOn;

    public int allyChaCount { get; private set; }
    public int enemyChaCount { get; private set; }
    public int mainAllyIndex { get; private set; }
    public int mainEnemyIndex { get; private set; }
    public int gameMode => Plan.GameMode;
    public bool nightTime { get; private set; }
    public bool stageFinish { get; private set; }

    private Vector3 myPos, lastChaPos;
    private bool controlEnable;
    private double sceneStart;

    private Respawn script_spawn = null!;
    private UI_ingame? script_ui;
    private Camera_Main? script_cam;
    private Sound_manager? script_sound;
    private Cha_Magic? script_magic;
    private EffectManager? script_ef;
    /// <summary>The turning world.</summary>
    private SceneObject spawn = null!;

    private IEnumerable<stageCharacter> Allies => cha.Take(allyChaCount);
    private IEnumerable<stageCharacter> Enemies => cha.Skip(allyChaCount);
    private stageCharacter? MainAlly => mainAllyIndex < cha.Count ? cha[mainAllyIndex] : null;

    public SceneObject? GetKnight(int chaIndex) => cha[chaIndex]._body;
    public SceneObject? GetLeftHandDummy(int chaIndex) => cha[chaIndex]._d_hand_L;

    /// <summary>Whether the player may steer. Open screens switch it off for their time; in the duel nobody steers.</summary>
    public void SetControlEnable(bool on)
    {
        if (gameMode != GAMEMODE.PVP) controlEnable = on;
    }

    public bool GetControlEnable() => controlEnable;

    public void EffectOn(int index, Vector3 pos) => script_ef?.EffectOn(index, pos);

    /// <summary>Lets a fighter shout now and then. It counts how often it was asked, not the time.</summary>
    public void Yell(int chaIndex)
    {
        var fighter = cha[chaIndex];
        if (fighter._delay_yell >= 0)
        {
            fighter._delay_yell -= 0.2f;
            return;
        }
        script_sound?.Yell(chaIndex);
        fighter._delay_yell = NextYell();
    }

    protected override void Wake()
    {
        spawn = World.FindTag("Respawn")!;
        script_spawn = spawn.GetComponent<Respawn>()!;
        script_ui = World.FindTag<UI_ingame>("ui");
        script_cam = World.FindComponent<Camera_Main>();
        script_sound = World.FindTag<Sound_manager>("sound");
        script_magic = World.FindTag<Cha_Magic>("magic");
        script_ef = World.FindTag<EffectManager>("ef");
        music = World.FindComponent<GetVolmue>();
        sceneStart = Time.Now;
        MakeEffects();
    }

    protected override void Start()
    {
        nightTime = script_spawn.IsNightTime();
        SetStageModeStart();
        StartRoutine(ControlStart());
    }

    protected override void Update()
    {
        if (stageFinish) return;
        if (IsOnCart) RideCart();
        else MoveAlly();
        if (existPvpCha) MoveEnemy();
        AwaitStrikes();
        Object.Position = myPos;
        FollowSideways();
    }

    private static void SoundShot(stageCharacter fighter)
    {
        if (fighter._audio is not { } audio) return;
        audio.Volume = Volumes.Effects * (fighter._isEnemy ? EnemyShots : AllyShots);
        audio.Play();
    }
    private static float NextYell() => Chance.Range(0.4f, 4f);
}

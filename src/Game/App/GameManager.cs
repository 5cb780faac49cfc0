namespace Drumroad.Game.App;

/// <summary>The application object. It outlives every scene and is reached from everywhere.</summary>
public sealed partial class GameManager : Component
{
    /// <summary>The pace of town and battle clocks: an hour's last minutes are night.</summary>
    private const int NightFrom = 45;

    private static GameManager? s_instance;

    public static string Version => VersionManager.GameVersion;

    /// <summary>Equipment won by the last draw, for the screen that shows it.</summary>
    public static List<CRewardData> item_gacha => RewardManager.Instance.item_gacha;

    public static GameManager Instance
    {
        get
        {
            if (s_instance.IsAlive() && s_instance.World == World.Current) return s_instance;
            var o = new SceneObject("GameManager") { Survives = true };
            s_instance = new GameManager();
            return o.Add(s_instance);
        }
    }

    public static DateTime GetServerTime() => UserManager.GetServerTime();
    public static bool IsWinter() => GetServerTime().Month is 12 or 1;
    public static bool IsNightTime() => IsNightTime(GetServerTime().Minute);
    public static bool IsNightTime(int minute) => minute > NightFrom;

    public static void ClearGachaResultItem() => item_gacha.Clear();

    protected override void Wake()
    {
        Listen();
        LanguageFonts.Follow();
        BeginReports();
        StartRoutine(CountPlayTime());
    }

    protected override void Destroyed()
    {
        StopListening();
        EndReports();
    }

    protected override void Update()
    {
        if (Input.WentBack) Back();
        TellStoreProblem();
    }
}

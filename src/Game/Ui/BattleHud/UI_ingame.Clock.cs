using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The stage's time, and the stars that a run may still bring.</summary>
public sealed partial class UI_ingame
{
    private const int SecondsPerMap = 50;
    private const int HurryFrom = 20, PanicFrom = 10;
    private const int RaidDamageWindow = 6;
    private const float PvpRampEvery = 10, PvpRamp = 0.1f;
    private const int PvpRamps = 8;
    private static readonly Colour calm = Colour.Rgb(0x7fe05c), hurried = Colour.Rgb(0xffb02e), panicked = Colour.Rgb(0xff5040);

    private float stageTime, maxStageTime;
    private bool stopTime = true;
    private bool hurryUp;
    private ResultTitle? timeUp;

    public float TimeLeft => stageTime;

    /// <summary>Adds 50 seconds a map to the stage's time.</summary>
    /// <param name="gaugeDistance">1 runs the clock, 2 the distance, 0 neither.</param>
    public void SetStageTime(int mapCount, int gaugeDistance)
    {
        stageTime = maxStageTime += SecondsPerMap * mapCount;
        if (gaugeDistance == 2) StartRoutine(StartDistanceRun());
        else if (gaugeDistance == 1) StartRoutine(gameMode == GAMEMODE.RAID_CLAN ? StartPlayTimeReal() : StartPlayTime());
    }

    public void TimeStop(bool on) => stopTime = on;

    public void PlusTime(float seconds)
    {
        stageTime += seconds;
        ShowTime(stageTime);
        Pop(num_countDown.Object, 1.6f);
    }

    /// <summary>After the paid return everything can be won again.</summary>
    public void ResetStarCount()
    {
        hurryUp = false;
        playData.ResetStar();
        damageCount = deadCount = 0;
        ShowStars();
        foreach (var ally in uiCha.Where(f => !f._isEnemy).Take(3))
        {
            ally._skillPoint = 0.9f;
            ShowGauge(ally);
        }
        HideOffer();
    }

    private void ReduceStarCount(int star)
    {
        if (!starGrade.IsActive) return;
        playData.ReduceStar(star - 1);
        ShowStars();
    }

    private void LoseStar(int star, string reason)
    {
        if (!starGrade.IsActive || !playData.GetStar(star - 1)) return;
        ReduceStarCount(star);
        ShowMsg(reason, "icon_x", 2, -160);
    }

    private void ShowStars()
    {
        int count = playData.GetStarCount();
        for (int i = 0; i < 3; i++)
        {
            var star = starGrade.Child(i)!.GetComponent<Sprite>()!;
            string name = i < count ? "star" : "star_empty";
            if (star.Name == name) continue;
            star.Name = name;
            Pop(star.Object, 1.8f);
        }
    }

    private IEnumerator StartPlayTime()
    {
        gauge_time.Object.Parent!.SetActive(true);
        ShowTime(stageTime);
        yield return Wait.Seconds(2);
        while (stageTime > 0)
        {
            yield return Wait.Seconds(1);
            if (stopTime) continue;
            if (finishStage) yield break;
            stageTime--;
            Tick(stageTime);
        }
        if (!finishStage) TimeUp();
    }

    /// <summary>In the raid real time counts, pauses included.</summary>
    private IEnumerator StartPlayTimeReal()
    {
        gauge_time.Object.Parent!.SetActive(true);
        ShowTime(maxStageTime);
        yield return Wait.Seconds(2);
        double start = Time.RealNow;
        for (int ticks = 1; Time.RealNow - start < maxStageTime; ticks++)
        {
            yield return Wait.Seconds(1);
            if (finishStage) yield break;
            if (ticks % RaidDamageWindow == 0) playData.SetTempDamage(0);
            if (!stopTime) Tick(MathF.Max(0, maxStageTime - (float)(Time.RealNow - start)));
        }
        TimeUp();
    }

    private void TimeUp()
    {
        txt_msg.SetActive(false);
        txt_combo.SetActive(false);
        if (gameMode != GAMEMODE.TUTORIAL) timeUp = ResultTitle.ShowTimeUp(set_stageClear);
        script_spawn?.TimeOver();
    }

    private IEnumerator StartDistanceRun()
    {
        gauge_distance.Object.SetActive(true);
        while (stageTime > 0)
        {
            yield return Wait.Seconds(1);
            if (stopTime) continue;
            if (finishStage) yield break;
            stageTime--;
            gauge_distance.Value = 1 - stageTime / maxStageTime;
        }
        if (!finishStage) script_spawn?.TimeOver();
    }

    private void Tick(float left)
    {
        if (left < HurryFrom && !hurryUp)
        {
            hurryUp = true;
            LoseStar(2, "conditionType2");
        }
        ShowTime(left);
        if (left < PanicFrom) Pop(num_countDown.Object, 1.45f);
    }

    private void ShowTime(float left)
    {
        num_countDown.Text = TaStdUtil.TimeFormatedString((int)left);
        gauge_time.Value = left / maxStageTime;
        bool isLate = left < PanicFrom;
        gauge_time.Colour = isLate ? panicked : left < HurryFrom ? hurried : calm;
        num_countDown.OutlineColour = isLate ? Palette.Bad : Palette.DeepPlum;
        ef_glow.SetActive(isLate);
    }

    /// <summary>The longer knights fight knights, the harder they hit.</summary>
    private static IEnumerator PvpTimeFlow()
    {
        for (int i = 0; i < PvpRamps; i++)
        {
            yield return Wait.Seconds(PvpRampEvery);
            PvpManager.Instance.ChangePvpDamageRate(PvpRamp);
        }
    }

    /// <summary>A widget jumps and settles.</summary>
    private static void Pop(SceneObject o, float size)
    {
        o.LocalScale = new(size);
        o.ScaleTo(Vector3.One, .3f, Engine.Animation.Ease.Out);
    }
}

/*
 * Puts up to three bodies on a stage at height 50, films them with the town's extra camera and
 * labels them with a header and plates. OnStartUI turns the stage on and calls RefreshEnemyUI,
 * which clears the places whose knight has changed and starts DrawEnemyUI to fill the empty ones
 * one after another. The array staged links these steps: a place without a body is one to fill,
 * and Present draws whatever is there. The arena is prepared apart from this, and Update sets it
 * up once the task has ended. OnCloseUI hides the stage but keeps the bodies for the next opening.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.House.Strip;
using Drumroad.Game.House.Town;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The next opponents of the duels, or three strangers until some are found. Their stage stands high above the town, behind the widgets.</summary>
public sealed partial class UI_OtherKnights : Component
{
    public const int MAXUNIT = 3;
    private const int WidgetsInFront = 20, Badges = 10;
    /// <summary>
    /// Also serves as a mark: a town camera with this Far is already blinded, and the value is not
    /// its own.
    /// </summary>
    private const float NothingInSight = 1.1f;
    private const float Entrance = .2f, ExcitedFor = 10;
    private const string Arena = "Map/map_cube";

    private static readonly CameraShot shot = new(new(0, 53.4f, 13.4f), Tilt: 13, View: 80, Far: 130);
    private static readonly Vector3 ground = new(0, -9.4f, 0);
    private static readonly Vector3[] places = [new(0, 50, .6f), new(-4.1f, 50, 0), new(4.1f, 50, 0)];
    /// <summary>
    /// "idle3" stands here twice, so it comes up more often than the others.
    /// </summary>
    private static readonly string[] poses = ["idle3", "idle2", "idle1", "idle_attack", "idle3"];

    /// <summary>Who stands at each place; a body without a knight is a stranger.</summary>
    private readonly (KnightPlayer? Knight, SceneObject? Body)[] staged = new (KnightPlayer?, SceneObject?)[MAXUNIT];
    private Cha_Control_House? townControl;
    private SceneObject? bigBg;
    private Task? arenaMade;
    private Routine? entering;
    private float townSight;

    protected override void Wake() => townControl = World.FindTag<Cha_Control_House>("Player");

    /// <summary>The arena appears as soon as it has been made.</summary>
    protected override void Update()
    {
        // IsCompleted is true for a failed task too. If Create gives null, bigBg stays null and
        // the next frame tries again.
        if (bigBg is not null || arenaMade is not { IsCompleted: true }) return;
        bigBg = Templates.Create("Map/house_etc_pvp");
        if (bigBg is null) return;
        bigBg.LocalPosition = ground;
        bigBg.LocalScale = new(.3f);
    }

    protected override void Destroyed()
    {
        // The bodies and the arena are not placed under this screen's object here, so they are
        // destroyed one by one.
        for (int i = 0; i < MAXUNIT; i++) Dismiss(i);
        bigBg?.Destroy();
    }

    public void OnStartUI()
    {
        ShowStage(true);
        RefreshEnemyUI();
    }

    public void OnCloseUI() => ShowStage(false);

    /// <summary>Who is new steps onto the stage; who stays takes another pose. After the day's last duel it is empty.</summary>
    public void RefreshEnemyUI()
    {
        // Two routines at once could both fill the same empty place. Bodies that the stopped one
        // has already staged stay.
        entering?.Stop();
        var team = PvpManager.Instance.enemyKnight;
        bool isOver = PvpManager.IsLadderDone;
        DrawHeader(team.m_FriendData, team.GetCount());
        Object.Part("set_info_enemy").SetActive(!isOver);
        for (int i = 0; i < MAXUNIT; i++)
        {
            // If A, B, C becomes A, D, C, only place 1 is cleared. A stranger counts as null, so
            // he stays as long as no knight is found for his place.
            if (isOver || staged[i].Knight != team.GetPvpPlayer(i)) Dismiss(i);
            Present(i);
        }
        if (!isOver && townControl is { } town) entering = StartRoutine(DrawEnemyUI(town, team));
    }

    private void ShowStage(bool on)
    {
        // Without both cameras nothing is switched, and the arena isn't prepared either.
        if (townControl?.cam_extra is not { } extra || World.FindTag<Camera>("MainCamera") is not { } town) return;
        arenaMade ??= Maps.Prepare([Arena]);
        // Showing the stage twice in a row would otherwise save 1.1 as the town's own range, and
        // closing would leave the town out of sight.
        if (on && town.Far != NothingInSight) townSight = town.Far;
        town.Far = on ? NothingInSight : townSight;
        UiRoot.SetUIcamLayer(on ? WidgetsInFront : 0);
        shot.Film(extra, on);
        bigBg?.SetActive(on);
        foreach (var (_, body) in staged) body?.SetActive(on);
    }

    private void DrawHeader(BaseFriendData? leader, int knights)
    {
        Object.Part("set_info_enemy/txt_nobody").SetActive(leader is null);
        var header = Object.Part("set_info_enemy/leader").SetActive(leader is not null);
        if (leader is null) return;
        header.Part<Label>("set_guildLV").Text = Localization.Get("level_short", leader.guildLevel);
        header.Part<Label>("txt_guildName").Text = leader.strNickName;
        header.Part<Label>("txt_clanName").Text = leader.ClanName == "" ? Localization.Get("Free Member") : leader.ClanName;
        // Despite its name this label holds the number of knights, and num_rank below holds the
        // duel points.
        header.Part<Label>("num_point").Text = $"{knights}";
        header.Part<Label>("num_rank").Text = leader.pvpPoint.Grouped();
        // Points below one LeaguePoint give badge 1, each further LeaguePoint gives the next, and
        // from nine on it stays at 10.
        header.Part<Sprite>("set_badge").Name = $"icon_badge2_{Math.Min(leader.pvpPoint / BALANCE.LeaguePoint + 1, Badges)}";
    }

    private void Dismiss(int slot)
    {
        staged[slot].Body?.Destroy();
        staged[slot] = default;
    }

    private IEnumerator DrawEnemyUI(Cha_Control_House town, EnemyKnightList team)
    {
        for (int i = 0; i < MAXUNIT; i++)
        {
            if (staged[i].Body is not null) continue;
            // Only empty places cost a pause: with three of them the bodies come after about .2,
            // .4 and .6 seconds.
            yield return Wait.Seconds(Entrance);
            var knight = team.GetPvpPlayer(i);
            // If no body can be had, the place stays empty and its plate hidden until a later
            // refresh tries again.
            if ((knight is null ? Templates.Create(Stranger.Path) : Summon(town, knight)) is not { } body) continue;
            // Must come before Present, which reads the place from staged; the controller must be
            // set by then too, since Present plays a pose.
            staged[i] = (knight, body);
            body.Position = places[i];
            body.GetComponent<Animator>()!.Controller = town.animator_knight;
            body.Add<Cha_AI_Stage>().SetLook(shot.Place, 1, headOnly: true);
            town.EfOn_Upgrade(places[i]);
            Present(i);
        }
    }

    private static SceneObject? Summon(Cha_Control_House town, KnightPlayer knight)
    {
        // LoadKnight hands nothing back here; the body is read from the knight afterwards and may
        // be null.
        town.LoadKnight(-1, knight, false, false, default, 0);
        // It poses here and has nothing to do in the town.
        if (knight.body?.GetComponent<Cha_AI_House>() is { } mind) mind.Object.Remove(mind);
        knight.SetThumbnail(false);
        return knight.body;
    }

    /// <summary>A pose, and the plate at its feet.</summary>
    private void Present(int slot)
    {
        // Also called for empty places, where it only hides the plate, and for knights who stay,
        // who thereby get a new pose.
        var (knight, body) = staged[slot];
        var plate = Object.Part($"set_cha_enemy/{slot}").SetActive(body is not null);
        if (body is null) return;
        plate.Part<Label>("text").Text = knight is null ? "?" : KnightManager.AttackPointUI(knight).Grouped();
        RandomMotion(body.GetComponent<Animator>()!);
        knight?.face?.GetComponent<Emotion>()?.EmotionOn(eEmotionKind.exciting, ExcitedFor);
    }

    private static void RandomMotion(Animator animator)
    {
        animator.SetFloat("Move_speed", 0);
        animator.Play(poses[Chance.Range(0, poses.Length)]);
    }
}

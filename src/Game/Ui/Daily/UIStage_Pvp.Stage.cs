/*
 * Sets up the arena scene behind the arena screen and fills it with up to three enemy knights.
 * ShowStage swaps the town's view for the extra camera, LightStage puts up the arena once its
 * preparation has ended, and DrawEnemies compares the knights on stage with the current team.
 * Enter then brings in the missing ones, one after another. The array staged is shared by all of
 * these: its index also picks the place on the ground and the name plate.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.World;
using Drumroad.Game.House.Town;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.People;
using Drumroad.Game.Ui.Framework;

namespace Drumroad.Game.Ui.Daily;

// The arena stands high above the town, before a camera of its own and behind the widgets.
public sealed partial class UIStage_Pvp
{
    private const int MAXUNIT = 3;
    private const int WidgetsInFront = 20;
    private const float View = 80, Sight = 130, NothingInSight = 1.1f;
    private const float Entrance = .2f, ExcitedFor = 10;
    private const string Arena = "Map/map_cube";

    private static readonly Vector3 camera = new(0, 54.4f, 12.4f), cameraTurn = new(25, 180, 0), ground = new(0, -9.4f, 0);
    private static readonly Vector3[] places = [new(0, 50, 1), new(-3.9f, 50, 0), new(3.9f, 50, 0)];
    /// <summary>
    /// The pose idle3 is listed twice, so an even draw picks it twice as often as any other.
    /// </summary>
    private static readonly string[] poses = ["idle3", "idle2", "idle1", "idle_attack", "idle3"];

    private readonly KnightPlayer?[] staged = new KnightPlayer?[MAXUNIT];
    private SceneObject? bigBg;
    private Task? arenaMade;
    private Routine? entering;
    private float townSight;

    private void ShowStage(bool on)
    {
        if (script_HouseControl?.cam_extra is not { } extra || World.FindTag<Camera>("MainCamera") is not { } town) return;
        // The preparation is started once and its task kept; later calls find it there.
        arenaMade ??= Maps.Prepare([Arena]);
        // A second ShowStage(true) in a row finds the short sight already set. Saving that would
        // lose the town's real range, and the town would stay unseen after the arena closes.
        if (on && town.Far != NothingInSight) townSight = town.Far;
        town.Far = on ? NothingInSight : townSight;
        GameManager.Instance.SetUIcamLayer(on ? WidgetsInFront : 0);
        extra.SetActive(on);
        extra.Place(camera, Maths.Euler(cameraTurn.X, cameraTurn.Y, cameraTurn.Z));
        var lens = extra.GetComponent<Camera>()!;
        (lens.FieldOfView, lens.IsOrthographic, lens.Far) = (View, false, Sight);
        bigBg?.SetActive(on);
        foreach (var knight in staged) knight?.body?.SetActive(on);
        if (on) DrawEnemies();
    }

    /// <summary>The arena appears as soon as it has been made.</summary>
    private void LightStage()
    {
        // Can be called repeatedly: it does nothing before the task has ended or once the arena
        // stands. If the template yields nothing, bigBg stays null and the next call tries again.
        if (bigBg is not null || arenaMade is not { IsCompleted: true }) return;
        bigBg = Templates.Create("Map/house_etc_pvp");
        if (bigBg is null) return;
        bigBg.LocalPosition = ground;
        bigBg.LocalScale = new(.3f);
    }

    private void ClearStage()
    {
        for (int i = 0; i < MAXUNIT; i++) Dismiss(i);
        bigBg?.Destroy();
    }

    private void Dismiss(int slot)
    {
        staged[slot]?.body?.Destroy();
        staged[slot] = null;
    }

    private void DrawEnemies()
    {
        // An entrance still under way would go on placing knights of the former team into the
        // slots cleared below.
        entering?.Stop();
        var wanted = IsOver ? [] : PvpManager.Instance.enemyKnight.GetPvpPlayerList();
        for (int i = 0; i < MAXUNIT; i++)
        {
            // Knights are compared by slot, and a slot beyond the team wants null. With A, B, C on
            // stage and A, D wanted, A takes a new pose, B and C are dismissed, and Enter later
            // puts D in the second slot. When the contest is over the list is empty and everyone
            // goes.
            if (staged[i] != wanted.ElementAtOrDefault(i)) Dismiss(i);
            else if (staged[i] is { } knight) Pose(knight);
            Object.Part($"set_cha_enemy/{i}").SetActive(staged[i] is not null);
        }
        if (script_HouseControl is { } town) entering = StartRoutine(Enter(town, wanted));
    }

    private IEnumerator Enter(Cha_Control_House town, List<KnightPlayer> team)
    {
        for (int i = 0; i < Math.Min(MAXUNIT, team.Count); i++)
        {
            // Knights who stayed are skipped before the wait, so only newcomers cost time.
            if (staged[i] is not null) continue;
            yield return Wait.Seconds(Entrance);
            // The slot is taken after the wait, and nothing yields from here to the end of the
            // pass, so stopping the routine cannot leave a knight half prepared.
            var knight = staged[i] = team[i];
            town.LoadKnight(-1, knight, false, false, places[i], 0);
            if (knight.body is not { } body) continue;
            // It poses here and has nothing to do in the town.
            if (body.GetComponent<Cha_AI_House>() is { } mind) body.Remove(mind);
            Pose(knight);
            town.EfOn_Upgrade(body.Position);
            // DrawEnemies hid the plate of the empty slot; it returns only now that the knight has
            // a body.
            var plate = Object.Part($"set_cha_enemy/{i}").SetActive(true);
            plate.Part<Label>("text").Text = KnightManager.AttackPointUI(knight).ToString("N0", CultureInfo.InvariantCulture);
            knight.SetThumbnail(false);
        }
    }

    private static void Pose(KnightPlayer knight)
    {
        if (knight.body?.GetComponent<Animator>() is not { } animator) return;
        // The walking values are cleared before the pose is played, since the animator may still
        // hold them from elsewhere.
        animator.SetBool("move_mode", false);
        animator.SetFloat("Move_speed", 0);
        animator.Play(poses[Chance.Range(0, poses.Length)]);
        knight.face?.GetComponent<Emotion>()?.EmotionOn(eEmotionKind.exciting, ExcitedFor);
    }
}

/*
 * Lets a knight's body repeat the moves of a chosen skill. Wake remembers the controller the body
 * came with; Play swaps it for the stage one, or puts it back for a number outside the skills.
 * Plain blows need only a state of the animator, while the other skills run in an endless routine
 * that the next Play stops.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Ui.Shop;

/// <summary>On a knight's body: shows the moves of a skill over and over, the weapons drawn.</summary>
internal sealed class SkillShow : Component
{
    private const int Blows = 0, Ultimate = 1, Extra = 2;
    private const float Pause = 0.9f, CastSeconds = 2.6f, HeldScale = 1.25f;
    private const string Casting = "magicCastOn";

    /// <summary>
    /// Also the sign of the present state: while the body has this controller, the weapons are not
    /// drawn.
    /// </summary>
    private AnimatorController? calm;
    private Animator body = null!;
    private Routine? show;

    public required KnightPlayer Knight { get; init; }

    /// <summary>A skill from 0 to 2; anything else lets the knight stand at ease.</summary>
    public void Play(int skill)
    {
        // Stopped first, or two routines would drive one body. It may have been halfway through a
        // cast, so the flag is cleared as well.
        show?.Stop();
        body.SetBool(Casting, false);
        if (skill is < Blows or > Extra)
        {
            if (body.Controller == calm) return;
            body.Controller = calm;
            CharacterManager.Instance.SetWeapon(Knight);
            return;
        }
        Draw();
        body.SetInt("shootMode", skill == Blows ? 1 : 0);
        body.Play("idle_attack", 0);
        if (skill != Blows) show = StartRoutine(Repeat(skill));
    }

    protected override void Wake()
    {
        body = GetComponent<Animator>()!;
        calm = body.Controller;
        // The clips' events are meant for a battle.
        GetComponent<Cha_Animator_Receiver>()?.Erase();
    }

    private void Draw()
    {
        // With the stage controller already on, the weapons are in the hands, so going from skill
        // to skill leaves them there.
        if (body.Controller != calm) return;
        body.Controller = KnightMotions.Find(KnightMotions.OnStage(Knight.GetJobName()));
        Hold(Knight.weapon_R, CharacterManager.GetTransformHandR(Object));
        Hold(Knight.weapon_L, CharacterManager.GetTransformHandL(Object));
    }

    private static void Hold(SceneObject? weapon, SceneObject? hand)
    {
        if (weapon is null || hand is null) return;
        // Takes the hand's pose instead of keeping its own place in the world; the scale is set
        // afterwards.
        weapon.SetParent(hand, keepWorldPose: false);
        weapon.LocalScale = new(HeldScale);
    }

    private IEnumerator Repeat(int skill)
    {
        while (true)
        {
            yield return Wait.Seconds(Pause);
            body.SetBool(Casting, skill == Ultimate);
            body.Play(skill == Ultimate ? "chargeAttack" : "ex1", 0);
            // The extra move waits only the pause of 0.9 seconds. The ultimate also holds its cast
            // for 2.6, so its round takes 3.5.
            if (skill != Ultimate) continue;
            yield return Wait.Seconds(CastSeconds);
            body.SetBool(Casting, false);
        }
    }
}

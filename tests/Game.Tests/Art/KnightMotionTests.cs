/*
 * Plays the stage animations of every job and checks both what they trigger and how they look.
 * Stand builds a rig, puts a Relay on it and then an Animator with the job's controller; Run steps
 * the world and returns what the Relay heard meanwhile. The first test leads one animator through
 * switching weapons, shooting, casting and single states, so its steps build on each other. The
 * second measures the foot and the head during a run.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Motion;

namespace Drumroad.Game.Tests.Art;

public sealed class KnightMotionTests : FreshGame
{
    private SceneObject body = null!;
    private Animator animator = null!;

    /// <summary>
    /// Takes the calls that the clips make and notes them by name, with their argument where there
    /// is one. That turns the timing of a clip into a list that can be compared.
    /// </summary>
    private sealed class Relay : Component
    {
        public List<string> Heard { get; } = [];
        public void SwitchWeapon()
        {
            Heard.Add("SwitchWeapon");
            // Clearing the flag here ends the switch, so three seconds bring only one call.
            GetComponent<Animator>()!.SetBool("equipSwitch", false);
        }
        public void BulletShoot(int side) => Heard.Add("BulletShoot" + side);
        public void AttackThrowOn(int hand) => Heard.Add("AttackThrowOn" + hand);
        public void BulletShootExtra() => Heard.Add("BulletShootExtra");
        public void Ef_ImpactGround() => Heard.Add("Ef_ImpactGround");
        public void MagicCastImpact() => Heard.Add("MagicCastImpact");
        public void ResetAction() => Heard.Add("ResetAction");
        /// <summary>
        /// Accepted but not noted, or steps would turn up in the exact lists expected below.
        /// </summary>
        public void FootStep() { }
    }

    /// <summary>
    /// The digits are the arguments of BulletShoot in the order they are first heard: "0-11" means
    /// 0, then -1, then 1.
    /// </summary>
    public static TheoryData<string, string> Jobs => new()
    {
        { "Knight", "0123" }, { "Berserker", "01" }, { "LanceKnight", "0" }, { "Wizard", "0" }, { "Gunner", "0" }, { "Samurai", "01234567" },
        { "Sorceress", "0-11" }, { "Archer", "0" }, { "Pirates", "01" }, { "Ninja", "0123" }, { "Rogue", "01" }, { "Bard", "0" },
    };

    private Relay Stand(string job)
    {
        body = new SceneObject(job);
        KnightRig.Build(body);
        var relay = body.Add<Relay>();
        animator = body.Add(new Animator { Controller = KnightMotions.Find("animator/ani_stage_" + job) });
        return relay;
    }

    private string Run(Relay relay, float seconds)
    {
        // Each run starts with an empty list, so a result covers only its own seconds.
        relay.Heard.Clear();
        for (float t = 0; t < seconds; t += 1 / 30f) World.Step(1 / 30f);
        return string.Join(' ', relay.Heard);
    }

    [Theory, MemberData(nameof(Jobs))]
    public void Clips_drive_the_fight(string job, string sides)
    {
        var relay = Stand(job);
        animator.Play("idle_attack", 0);
        animator.SetBool("equipSwitch", true);
        Assert.Equal("SwitchWeapon", Run(relay, 3));

        animator.SetFloat("Move_speed", 1);
        animator.SetInt("shootMode", 1);
        Run(relay, 20);
        Assert.True(animator.IsIn("MoveAction"));
        var shots = relay.Heard.Where(h => h.StartsWith("BulletShoot")).Select(h => h["BulletShoot".Length..]).ToList();
        Assert.Equal(sides, string.Concat(shots.Distinct()));
        // Damage a second is the same for all: who strikes harder strikes less often.
        var row = AssetManager.Instance.KnightList.Find(k => k._resName == job)!;
        Assert.Equal(64 * row._attackRate, shots.Count, 4f);
        // Throws and shots may differ by one, because the twenty seconds can begin or end between
        // the two.
        if (row._bulletKind == 1) Assert.InRange(relay.Heard.Count(h => h.StartsWith("AttackThrowOn")), shots.Count - 1, shots.Count + 1);

        // Shooting is still switched on; without weight on layer 1 no shots mix into the lists
        // that follow.
        animator.SetLayerWeight(1, 0);
        animator.Play("ex1", 0);
        Assert.Equal(job == "Berserker" ? "BulletShootExtra Ef_ImpactGround" : "BulletShootExtra", Run(relay, 0.5f));
        animator.SetBool("magicCastOn", true);
        animator.Play("chargeAttack", 0);
        Assert.Equal("MagicCastImpact ResetAction", Run(relay, 4));
        // While magicCastOn is set the state holds, even after its last call; clearing it leads
        // back to MoveAction.
        Assert.True(animator.IsIn("chargeAttack"));
        animator.SetBool("magicCastOn", false);
        Run(relay, 0.5f);
        Assert.True(animator.IsIn("MoveAction"));
        foreach (var state in new[] { "rolling", "jump_dodge", "block", "dead", "ride_jump", "emo_manner", "emo_V", "emo_nose" })
        {
            animator.Play(state, 0);
            Assert.True(animator.IsIn(state), state);
        }
        animator.Play("victory", 1);
        Assert.True(animator.IsIn("victory", 1));
    }

    [Theory, MemberData(nameof(Jobs))]
    public void Running_feet_hold_the_ground_and_the_head_stays_level(string job, string _)
    {
        var relay = Stand(job);
        animator.SetFloat("Move_speed", 1);
        // Lets the run settle before anything is measured.
        Run(relay, 2);
        var foot = body.Part(KnightRig.FootR);
        var (head, before, held) = (body.Part(KnightRig.Head), foot.Position, 0);
        for (int i = 0; i < 500; i++)
        {
            World.Step(0.002f);
            var now = foot.Position;
            Assert.InRange(now.Y, 0.1f, 1.2f);
            Assert.True(head.Up.Y > 0.98f);
            // A low foot that is rising again counts as standing. There it must move back with the
            // road: 10 degrees are 0.1745 radians, times 78.5 gives 13.7 a second.
            if (now.Y < 0.186f && now.Y > before.Y)
            {
                held++;
                // The ground of the drum turns by ten degrees a second at a radius of 78.5.
                Assert.Equal(-13.7f, (now.Z - before.Z) / 0.002f, 1.6f);
            }
            before = now;
        }
        // Without this the speed check could pass by never being reached.
        Assert.True(held > 5);
    }
}

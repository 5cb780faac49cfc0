/*
 * Drives a World step by step and checks the order of component callbacks, the running of routines
 * and the arithmetic of poses. The life cycle tests hang Teller components on scene objects; each
 * callback adds the object's name and a word to one static log. Told hands that log over and
 * empties it, so an assertion sees only what happened since the call before. As the log outlives a
 * test instance, the constructor clears it for each test.
 */
using System.Collections;
using System.Numerics;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Tests;

public sealed class SceneTests
{
    private static readonly List<string> log = [];
    private readonly World world = new();

    public SceneTests() => log.Clear();

    private class Teller : Component
    {
        private string Note(string what) { log.Add($"{Object.Name} {what}"); return what; }
        protected override void Wake() => Note("wake");
        protected override void Enabled() => Note("on");
        protected override void Disabled() => Note("off");
        protected override void Start() => Note("start");
        protected override void Update() => Note("update");
        protected override void Destroyed() => Note("gone");
        public void Hear(float number) => log.Add(number.ToString("0.0"));
    }

    private static string[] Told()
    {
        var told = log.ToArray();
        log.Clear();
        return told;
    }

    [Template("test/pair")]
    private static SceneObject Pair()
    {
        var a = new SceneObject("a");
        a.Add<Teller>();
        var b = new SceneObject("b", a);
        b.Add<Teller>();
        // Switching b off inside the template leaves "b wake" without "b on" or "b off" in the
        // log, which shows that callbacks wait until the whole tree is built.
        b.SetActive(false);
        return a;
    }

    [Fact]
    public void A_template_wakes_inside_the_call_and_lives_in_order()
    {
        Templates.Register(typeof(SceneTests).Assembly);
        // The name is found whatever its case: the template is registered as "test/pair".
        var a = Templates.Create("TEST/Pair")!;
        Assert.Equal(["a wake", "a on", "b wake"], Told());
        world.Step();
        Assert.Equal(["a start", "a update"], Told());
        a.Child(0)!.SetActive(true);
        Assert.Equal(["b on"], Told());
        world.Step();
        Assert.Equal(["b start", "a update", "b update"], Told());
        // The int 3 is converted to the float that Hear takes, hence "3.0" in the log.
        a.SendMessage("Hear", 3);
        // Destroying only marks the object: it stays alive and gets one more update, and goes at
        // the end of the next step, the child before its parent.
        a.Destroy();
        Assert.True(a.IsAlive());
        world.Step();
        Assert.Equal(["3.0", "a update", "b update", "a off", "b off", "b gone", "a gone"], Told());
        Assert.False(a.IsAlive());
        Assert.Null(Templates.TryCreate("test/none"));
    }

    [Fact]
    public void Hidden_components_leave_the_frame_and_the_others_keep_their_order()
    {
        var all = Enumerable.Range(0, 4).Select(i => new SceneObject(i.ToString())).ToList();
        foreach (var o in all) o.Add<Teller>();
        world.Step();
        all[1].SetActive(false);
        all[0].Destroy();
        // Throws away the wakes, the first step and the "off" of object 1, so that only the two
        // steps below are compared.
        Told();
        for (int i = 0; i < 2; i++) world.Step();
        Assert.Equal(["0 update", "2 update", "3 update", "0 off", "0 gone", "2 update", "3 update"], Told());
    }

    [Fact]
    public void Routines_run_at_once_wait_and_end_with_hiding()
    {
        var owner = new SceneObject("o").Add<Teller>();
        int steps = 0;
        IEnumerator Count()
        {
            steps++;
            yield return Wait.Seconds(0.05f);
            steps++;
            yield return null;
            owner.Object.SetActive(false);
            steps++;
            yield return null;
            steps++;
        }
        owner.StartRoutine(Count());
        // StartRoutine itself runs the body up to its first yield, without waiting for a step.
        Assert.Equal(1, steps);
        for (int i = 0; i < 2; i++) world.Step(0.02f);
        Assert.Equal(1, steps);
        // The third step of 0.02 passes the 0.05 seconds and counts to 2. The next one hides the
        // owner and still counts to 3, since the body runs on to its next yield; only then does
        // the routine end, and showing the owner again does not revive it.
        for (int i = 0; i < 9; i++) world.Step(0.02f);
        Assert.Equal(3, steps);
        owner.Object.SetActive(true);
        world.Step();
        Assert.Equal(3, steps);
        Assert.False(new SceneObject("hidden").SetActive(false).Add<Teller>().StartRoutine(Count()).IsRunning);
    }

    [Fact]
    public void A_stopped_routine_takes_its_nested_ones_along()
    {
        var owner = new SceneObject("o").Add<Teller>();
        int steps = 0;
        IEnumerator Count()
        {
            for (; ; steps++) yield return null;
        }
        IEnumerator Nest(IEnumerator part)
        {
            yield return part;
        }
        var outer = owner.StartRoutine(Nest(Nest(Count())));
        world.Step();
        Assert.Equal(1, steps);
        // Only the outermost routine is stopped, yet the counter two levels down stands still as
        // well.
        outer.Stop();
        world.Step();
        Assert.Equal(1, steps);
    }

    [Fact]
    public void Poses_follow_parents_and_reparenting_keeps_the_place()
    {
        var parent = new SceneObject("parent") { LocalPosition = new(1, 2, 3), LocalScale = new(2) };
        parent.LocalEuler = new(0, 90, 0);
        var child = new SceneObject("child", parent) { LocalPosition = new(0, 0, 1) };
        // A positive turn about y takes forward to the right.
        Assert.True(Maths.IsNear(new(3, 2, 3), child.Position));
        child.SetParent(null);
        Assert.True(Maths.IsNear(new(3, 2, 3), child.Position));
        Assert.True(Vector3.Distance(new(0, 90, 0), child.Euler) < 0.01f);
        Assert.True(Vector3.Distance(new(2), child.LocalScale) < 0.001f);
        child.SetParent(parent);
        parent.LocalPosition = default;
        Assert.True(Vector3.Distance(new(2, 0, 0), child.Position) < 0.001f);
        foreach (var angles in new Vector3[] { new(10, 20, 30), new(315, 180, 0), new(80, 300, 200) })
            Assert.True(Vector3.Distance(angles, Maths.ToEuler(Maths.Euler(angles))) < 0.01f);
    }
}

/*
 * Provokes mistakes that the engine reports as faults instead of throwing, and compares the texts
 * in the static Log. Most tests first do the permitted variant and expect no fault, then the wrong
 * one, and take the faults out with TakeFaults.
 */
using System.Numerics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;

namespace Drumroad.Engine.Tests;

public class FaultTests
{
    /// <summary>
    /// Added to no object: it only makes "Ring" a message that some component could hear, so
    /// offering it is no fault.
    /// </summary>
    private sealed class Bell : Component
    {
        public void Ring() => Object.Name = "rung";
    }

    private readonly World world = new();

    [Fact]
    public void A_message_that_is_sent_must_be_heard_and_one_that_is_offered_must_exist()
    {
        var deaf = new SceneObject("deaf");
        deaf.OfferMessage(nameof(Bell.Ring));
        Assert.Empty(Log.Faults);

        deaf.SendMessage(nameof(Bell.Ring));
        deaf.SendMessage(nameof(Bell.Ring));
        deaf.OfferMessage("Rnig");
        // The same fault sent twice is listed once, and the list is sorted by text, not by time:
        // "Rnig" was offered last but stands first.
        Assert.Equal(["No component hears \"Rnig\".", "Nothing on deaf hears \"Ring\"."], Log.TakeFaults());
    }

    [Fact]
    public void A_shown_sprite_needs_a_picture_or_the_promise_of_one()
    {
        SpriteBook.AddFamily(_ => null, name => name == "coming");
        var sprite = new SceneObject("icon").Add(new Sprite { Name = "stand-in" });
        // The first name is replaced before the step, so it is not held against the sprite. The
        // later change to "misspelt" is reported without another step.
        sprite.Name = "coming";
        world.Step();
        Assert.Empty(Log.Faults);

        sprite.Name = "misspelt";
        Assert.Contains("misspelt", Assert.Single(Log.TakeFaults()));
    }

    [Fact]
    public void A_template_that_nobody_builds_is_a_fault_unless_it_may_be_absent()
    {
        Assert.Null(Templates.TryCreate("test/absent"));
        Assert.Empty(Log.Faults);

        Assert.Null(Templates.Create("test/absent"));
        Assert.Equal(["There is no template \"test/absent\"."], Log.TakeFaults());
    }

    [Fact]
    public void Twin_recipes_and_empty_meshes_are_faults()
    {
        MeshCache.Get(new("test-twin", () => new Sculpture().Add(Shapes.Ball(Vector3.Zero, 1), 0xffffff).Make()));
        // A recipe without clay passes only because MayBeEmpty is set.
        MeshCache.Get(new("test-spare", () => new Sculpture().Make()) { MayBeEmpty = true });
        Assert.Empty(Log.Faults);

        MeshCache.Get(new("test-twin", () => new Sculpture().Add(Shapes.Ball(Vector3.Zero, 2), 0xffffff).Make()));
        MeshCache.Get(new("test-empty", () => new Sculpture().Make()));
        Assert.Equal(["The mesh \"test-empty\" is empty.", "Two recipes are named \"test-twin\"."], Log.TakeFaults());
    }

    [Fact]
    public void The_exception_of_a_worker_is_a_fault()
    {
        _ = Task.Run(() => throw new InvalidOperationException("out of clay")).Logged("Casting");
        // The exception is logged from another thread, so the test must wait for it; the limit
        // keeps a lost fault from hanging the run.
        Assert.True(SpinWait.SpinUntil(() => Log.Faults.Count > 0, TimeSpan.FromSeconds(20)));
        Assert.Contains("out of clay", Assert.Single(Log.TakeFaults()));
    }
}

/*
 * Checks how Sound_manager picks an audio source for a sound, and which volume that sound gets.
 * The constructor hangs four sources below one object before it adds the manager there, then steps
 * the world so that the manager is running when a test begins. Most tests ask for sounds through
 * the manager and then look in the pool to see which sources play. The one about the ultimate
 * builds an effect with a source of its own and leaves the pool alone.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using static Drumroad.Game.App.Sound_manager.eSoundPlayType;

namespace Drumroad.Game.Tests.App;

public sealed class SoundManagerTests : FreshGame
{
    private static readonly AudioClip tone = new("tone", new short[AudioClip.Rate]);

    private readonly Sound_manager sounds;
    private readonly List<AudioSource> pool;

    public SoundManagerTests()
    {
        var o = new SceneObject("sound");
        pool = [.. Enumerable.Range(0, 4).Select(i => new SceneObject($"{i}", o).Add<AudioSource>())];
        sounds = o.Add<Sound_manager>();
        sounds.click = sounds.openUI = tone;
        World.Step(0.01f);
    }

    [Fact]
    public void Interrupt_walks_round_and_cuts_off()
    {
        // The query is lazy, so the five requests are made while the assertion walks it. The fifth
        // finds all four sources playing and cuts off source 1, the one taken first.
        var taken = Enumerable.Range(0, 5).Select(_ =>
        {
            var source = sounds.CurAudio(Interrupt)!;
            source.Clip = tone;
            source.Play();
            return pool.IndexOf(source);
        });
        Assert.Equal([1, 2, 3, 0, 1], taken);
    }

    [Fact]
    public void Single_keeps_its_distance()
    {
        // The second call comes 0.05 s after the first and is dropped; the third comes at 0.11 s
        // and takes another source, while the first still plays.
        sounds.OpenUI();
        World.Step(0.05f);
        sounds.OpenUI();
        Assert.Equal(1, pool.Count(s => s.IsPlaying));
        World.Step(0.06f);
        sounds.OpenUI();
        Assert.Equal(2, pool.Count(s => s.IsPlaying));
    }

    [Fact]
    public void Full_pool_refuses_what_may_not_interrupt()
    {
        // The fifth click finds four busy sources and must leave them as they are.
        for (int i = 0; i < 5; i++) sounds.Click();
        Assert.Null(sounds.CurAudio(None));
        Assert.Null(sounds.CurAudio(OnlyLast));
        Assert.Same(pool[0], sounds.CurAudio(OnlyFirst));
    }

    [Fact]
    public void Shouts_follow_the_volume_of_effects()
    {
        // The two volumes differ, so 0.7 can only have come from the effects.
        sounds.SetVoice(5, [tone, tone]);
        (Volumes.Effects, Volumes.Voices) = (0.7f, 0);
        sounds.Yell(0);
        Assert.Equal(0.7f, Assert.Single(pool, s => s.IsPlaying).Volume);
    }

    [Fact]
    public void An_ultimate_that_was_built_earlier_follows_the_volume()
    {
        // The volume changes between building and showing, so a value stored at building time
        // would fail here.
        var effect = Templates.Create("SkillCharge/charge_attack_Knight")!.SetActive(false);
        Volumes.Effects = 0;
        effect.SetActive(true);
        Assert.True(effect.Part<AudioSource>("sound") is { IsPlaying: true, Volume: 0 });
    }

    [Fact]
    public void Speech_ends_after_its_time()
    {
        // Two steps of 0.1 s pass the 0.15 s; after the first alone the loop would still be
        // playing.
        sounds.StartRoutine(sounds.SpeechOn(0.15f, tone));
        Assert.True(pool[0] is { IsPlaying: true, Loop: true });
        World.Step(0.1f);
        World.Step(0.1f);
        Assert.False(pool[0].IsPlaying);
    }
}

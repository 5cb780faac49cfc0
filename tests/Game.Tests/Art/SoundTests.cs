/*
 * Renders every clip and measures its samples, then checks that each job finds its sounds by name.
 * The limits depend on the clip's name: loops must join end to start, other clips must fade out,
 * and frequent ones must be short.
 */
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.Tests.Art;

public class SoundTests
{
    private static readonly string[] loops =
        ["d_sound", "outDoor_daylight", "outDoor_night", "inDoor", "bgm_title", "bgm_house", "bgm_house_night", "bgm_stage", "bgm_boss"];

    /// <summary>What the game plays again and again.</summary>
    private static readonly string[] repeated =
        ["click", "openUI", "closeUI", "getCoin", "footstep", "bulletHit0", "bulletHit1", "bulletHit2", "enemyDestroy", "dodge", "shoot_"];

    /// <summary>
    /// Clips are rendered side by side, so each message names its clip.
    /// </summary>
    [Fact]
    public void Every_clip_is_clean_and_heard() => Parallel.ForEach(Sounds.All, clip =>
    {
        var samples = clip.Render();
        // The cast to int matters because the absolute value of the lowest short does not fit a
        // short. Channels are interleaved, so last is the first channel's sample in the final
        // frame.
        int peak = samples.Max(s => Math.Abs((int)s)), last = samples.Length - clip.Channels;
        float seconds = samples.Length / (float)AudioClip.Rate / clip.Channels;

        Assert.True(peak is > 2000 and < 31_500, $"{clip.Name} peaks at {peak}");
        if (loops.Contains(clip.Name)) Assert.True(Math.Abs(samples[0] - samples[last]) < 1000, $"{clip.Name} clicks where it loops");
        else Assert.True(Math.Abs((int)samples[last]) < 50, $"{clip.Name} ends with a click");
        // Names are matched by their beginning: "shoot_" covers the shots of all jobs.
        if (repeated.Any(clip.Name.StartsWith)) Assert.True(seconds <= 0.6f, $"{clip.Name} takes {seconds} s");
        // The storm in it is entered at its 54th second.
        if (clip.Name == "bgm_boss") Assert.True(seconds > 80);
    });

    [Fact]
    public void Every_job_has_its_shot_and_voices()
    {
        var names = from job in Enumerable.Range(1, 12)
                    from kind in new[] { "shoot", "speech", "Shouts", "Shouts2", "wonder", "elated", "surprise", "laugh", "sulk", "admiration", "pain2" }
                    select $"soundEf/{kind}_{job}";
        Assert.DoesNotContain(names, n => Sounds.Find(n) is null);
        Assert.Null(Sounds.Find("soundEf/never"));
        // A failed look-up must return null and also report exactly one fault that names the clip.
        Assert.Contains("soundEf/never", Assert.Single(Log.TakeFaults()));
    }
}

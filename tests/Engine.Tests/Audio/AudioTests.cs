/*
 * Tests sound without a device, and the music notation. Sources move on with the world's steps,
 * while playbacks and the mixer are asked directly for samples, two channels interleaved in one
 * float buffer.
 */
using Drumroad.Engine.Audio;
using Drumroad.Engine.Audio.Music;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Tests.Audio;

public class AudioTests
{
    private const int Second = AudioClip.Rate;

    [Fact]
    public void Source_runs_through_its_clip_without_a_sound_card()
    {
        var world = new World();
        var o = new SceneObject("horn");
        var source = o.Add(new AudioSource { Clip = Tone(0.5f), Position = 0.3f });
        source.Play();
        world.Step(0.1f);
        Assert.True(source.IsPlaying);
        // From 0.3 two steps reach the end of the clip at 0.5, which stops it. Looped from the
        // start, twelve steps make 1.2, two laps and 0.2.
        Assert.Equal(0.4f, source.Position, 3);
        world.Step(0.1f);
        world.Step(0.1f);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        for (int i = 0; i < 12; i++) world.Step(0.1f);
        Assert.Equal(0.2f, source.Position, 3);
        o.SetActive(false);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Cutting_off_fades_instead_of_clicking()
    {
        var playback = new Playback(Tone(1), 0.1);
        var heard = new float[Second / 5];
        playback.Mix(heard.AsSpan(0, 2000));
        playback.Release();
        playback.Mix(heard.AsSpan(2000));

        Assert.True(playback.IsOver);
        // Compares neighbours of one channel across the release, which comes at i = 1000. The tone
        // itself moves by less than 0.05 a sample, so a larger jump is a click.
        Assert.All(Enumerable.Range(1, 1200), i => Assert.InRange(heard[2 * i] - heard[2 * i - 2], -0.1f, 0.1f));
        Assert.Equal(0, heard[^1]);
    }

    [Fact]
    public void Many_loud_sounds_do_not_clip()
    {
        var playing = Enumerable.Range(0, 8).Select(_ => new Playback(Tone(1), 0)).ToList();
        playing.ForEach(Mixer.Add);
        var heard = new float[4000];
        Mixer.Mix(heard);
        playing.ForEach(p => p.Release());
        // The mixer is static, so the released tones get time to fade out of it.
        Mixer.Mix(new float[4000]);

        Assert.InRange(heard.Max(), 0.9f, 1);
    }

    /// <summary>
    /// A bar is split evenly among its signs and a bracket shares one part: four parts of 0.25, the
    /// third halved to 0.125. A dash lengthens the sign before it, even over the bar line, where
    /// the rest grows from 0.5 to 1.
    /// </summary>
    [Theory]
    [InlineData("1 - [2 3] .", "1 0 0.5, 2 0.5 0.125, 3 0.625 0.125, . 0.75 0.25")]
    [InlineData("5 . | - 1", "5 0 0.5, . 0.5 1, 1 1.5 0.5")]
    public void Signs_share_their_bar(string line, string expected) =>
        Assert.Equal(expected, string.Join(", ", Steps.Read(line).Steps.Select(s => FormattableString.Invariant($"{s.Sign} {s.Start} {s.Length}"))));

    [Fact]
    public void Scales_and_chords_follow_the_key()
    {
        var major = new Score("key 5 major");
        var minor = new Score("key -3 minor");

        // Semitones above the key: "b3" is 4 - 1 + 5 = 8, and "#4," is 5 + 1 + 5 - 12 = -1.
        Assert.Equal([5, 17, 8, -1], new[] { "1", "1'", "b3", "#4," }.Select(major.Pitch));
        Assert.Equal([0, 12, 8], new[] { "3", "3'", "#7" }.Select(minor.Pitch));
        Assert.Equal([12, 16, 19, 22], major.Chord("57"));
        Assert.Equal([4, 8, 11], minor.Chord("5M"));
    }

    private static AudioClip Tone(float seconds) =>
        new("tone", [.. Enumerable.Range(0, (int)(seconds * Second)).Select(i => (short)(32000 * Math.Sin(i * 0.05)))]);
}

/*
 * Gives each job nine short cries, one for each mood, and a babble that passes for speech. All
 * walks through the jobs from 1, and OfJob names each clip by mood and job, such as laugh_3 or
 * speech_3. The sound is made inside the function each clip is given: Throat.Say turns words,
 * seconds and melody into a tape, and Mastering.Level brings it to the one loudness all voices
 * share.
 */
using Drumroad.Engine.Audio.Synthesis;

namespace Drumroad.Game.Art.Sounds;

/// <summary>The knights' voices: a throat for each job, and for each mood what it says and to which melody of half steps.</summary>
public static class Voices
{
    private const float Loudness = -17;

    /// <summary>
    /// The place in this array is the job's number less one, in the order of the ultimates. Another
    /// throat here adds another job's clips.
    /// </summary>
    private static readonly Throat[] throats =
    [
        new() { Pitch = 205, Size = 0.85f },                      // Knight
        new() { Pitch = 140, Size = 0.98f, Roughness = 0.5f },    // Berserker
        new() { Pitch = 180, Size = 0.9f },                       // Lance knight
        new() { Pitch = 165, Size = 0.92f, Breath = 0.3f },       // Wizard
        new() { Pitch = 225, Size = 0.82f },                      // Gunner
        new() { Pitch = 155, Size = 0.94f, Roughness = 0.2f },    // Samurai
        new() { Pitch = 330, Size = 0.74f, Breath = 0.25f },      // Sorceress
        new() { Pitch = 240, Size = 0.8f },                       // Archer
        new() { Pitch = 150, Size = 0.96f, Roughness = 0.35f },   // Pirate
        new() { Pitch = 375, Size = 0.72f },                      // Ninja
        new() { Pitch = 350, Size = 0.73f, Breath = 0.2f },       // Rogue
        new() { Pitch = 395, Size = 0.7f },                       // Bard
    ];

    private sealed record Mood(string Name, float Seconds, string[] Words, float[] Melody);

    private static readonly Mood[] moods =
    [
        new("Shouts", 0.38f, ["hya", "tey", "hoa"], [2, 8, 5]),
        new("Shouts2", 0.55f, ["ta-hya", "eyaa", "uryaa"], [0, 4, 9, 6]),
        new("wonder", 0.6f, ["ooh", "hmm", "ehh"], [0, -1, 2, 7]),
        new("elated", 0.6f, ["yahu", "yey", "wahey"], [3, 5, 12, 10]),
        new("surprise", 0.4f, ["wah", "oya", "hya"], [2, 11, 9]),
        new("laugh", 0.75f, ["hahaha", "hehehe", "hihihi"], [7, 8, 5, 6, 3, 3]),
        new("sulk", 0.65f, ["mmu", "hmm", "nuu"], [2, 3, -1, -4]),
        new("admiration", 0.8f, ["uwaa", "oooh", "waao"], [0, 3, 9, 8, 5]),
        new("pain2", 0.35f, ["au", "uh", "ow"], [7, 4, -2]),
    ];

    public static IEnumerable<AudioClip> All => Enumerable.Range(1, throats.Length).SelectMany(OfJob);

    private static IEnumerable<AudioClip> OfJob(int job)
    {
        var throat = throats[job - 1];
        // The remainder spreads the words over the jobs: with three words, job 1 says the second,
        // job 2 the third and job 3 the first.
        foreach (var mood in moods)
            yield return Clip($"{mood.Name}_{job}", () => throat.Say(mood.Words[job % mood.Words.Length], mood.Seconds, mood.Melody));
        yield return Clip($"speech_{job}", () => Babble(throat, job));
    }

    private static AudioClip Clip(string name, Func<Tape> say) => new(name, 1, () => Mastering.Level([say()], Loudness));

    /// <summary>Three phrases in no language.</summary>
    private static Tape Babble(Throat throat, int job)
    {
        string[] syllables = ["na", "li", "po", "ma", "ki", "yo", "te", "ru", "wa", "mi"];
        // Seeded by the job, so a knight babbles the same each time. The draws depend on their
        // order; another one in between changes the speech.
        var chance = new Random(job);
        var pause = new Tape(new float[Tape.Rate / 12]);
        var speech = new Tape([]);
        for (int phrase = 0; phrase < 3; phrase++)
        {
            int count = chance.Next(4, 7);
            string words = string.Concat(Enumerable.Range(0, count).Select(_ => syllables[chance.Next(syllables.Length)]));
            // Four to six syllables take 0.15 s each, and the melody sinks by half a step with
            // each one. ToArray draws the numbers once, here.
            var melody = Enumerable.Range(0, count).Select(i => chance.Next(-2, 6) - i * 0.5f).ToArray();
            speech = speech.Then(throat.Say(words, count * 0.15f, melody)).Then(pause);
        }
        return speech;
    }
}

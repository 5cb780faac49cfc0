/*
 * Turns the text of a score into two tapes, left and right. PlayForm walks the sections and lists
 * each sound with its start, level and side; Mix renders the notes and adds them up in the left,
 * right and room buffers; Record puts the reverb of the room onto both sides. The steps must run
 * in this order, and an instance serves one piece, as its buffers only ever add up.
 */
using Drumroad.Engine.Audio.Synthesis;

namespace Drumroad.Engine.Audio.Music;

/// <summary>Plays a score and records it in stereo.</summary>
public sealed class Band
{
    private const float TailSeconds = 3, RoomSeconds = 1.6f, DrumLevel = 0.62f, DrumRoom = 0.06f;
    /// <summary>How much the treble is lifted in the end.</summary>
    private const float Air = 1.4f, AirFrequency = 2000;
    /// <summary>No player is a machine: a note comes up to so many seconds late, and up to this share softer or louder.</summary>
    private const float Lateness = 0.012f, Unevenness = 0.12f;

    private readonly Score score;
    /// <summary>
    /// The fixed seed makes the same score come out with the same unevenness, as long as the notes
    /// are played in the same order.
    /// </summary>
    private readonly Random hands = new(1);
    /// <summary>
    /// Keyed by instrument, pitch and length in milliseconds, so that a repeated note is rendered
    /// once.
    /// </summary>
    private readonly Dictionary<(Instrument, int, int), Lazy<Tape>> notes = [];
    private readonly Dictionary<char, Lazy<Tape>> drums = [];
    /// <summary>
    /// Start counts samples, Side goes from -1 to 1, and Ring is the share sent to the room.
    /// </summary>
    private readonly List<(Lazy<Tape> Sound, int Start, float Level, float Side, float Ring)> played = [];
    private readonly float[] left, right, room;
    private readonly int length;

    private Band(Score score)
    {
        this.score = score;
        // Samples of the form without its tail: 8 bars of 4 beats at tempo 120 last 16 seconds.
        // Record cuts a loop at this point.
        length = (int)(score.Form.Sum(s => s.Chords.Length) * score.BarSeconds * Tape.Rate);
        int whole = length + (int)(TailSeconds * Tape.Rate);
        (left, right, room) = (new float[whole], new float[whole], new float[whole]);
    }

    /// <summary>A loop lets its last notes ring into its beginning; anything else ends with their fading.</summary>
    public static Tape[] Play(string score, bool isLoop, float loudness = Mastering.Usual)
    {
        var band = new Band(new(score));
        band.PlayForm();
        band.Mix();
        return Mastering.Level(band.Record(isLoop), loudness, isLoop);
    }

    private void PlayForm()
    {
        int bar = 0;
        foreach (var section in score.Form)
        {
            foreach (var (player, line) in section.Lines)
            {
                var (steps, bars) = Steps.Read(line);
                // A line of 2 bars in a section of 5 begins at bars 0, 2 and 4; the steps of the
                // last round that lie beyond the section are dropped.
                for (int from = 0; from < section.Chords.Length; from += bars)
                    foreach (var step in steps)
                        if (step.Sign != "." && from + step.Start < section.Chords.Length)
                            Play(player, section.Chords[from + (int)step.Start], step with { Start = bar + from + step.Start });
            }
            bar += section.Chords.Length;
        }
    }

    private void Play(string player, string chord, Step step)
    {
        // Lateness is only ever added, so the first note cannot begin before the buffer does.
        int start = (int)((Place(step.Start) + Lateness * hands.NextSingle()) * Tape.Rate);
        float accent = Accent(step.Start) * (1 + Unevenness * (hands.NextSingle() * 2 - 1));
        if (player == "kit")
        {
            foreach (char drum in step.Sign)
            {
                // Unlike a note, a drum is rendered right here at its first hit, and an unknown
                // letter throws here.
                if (!drums.TryGetValue(drum, out var hit)) drums[drum] = hit = new(Instrument.Drum(drum));
                played.Add((hit, start, accent * DrumLevel, drum is 'h' or 'o' or 'b' ? 0.25f : 0, DrumRoom));
            }
            return;
        }

        var instrument = Instrument.Named(player.TrimStart('~'));
        // Both ends go through Place, so swing changes the length of a note along with its start.
        float seconds = Place(step.Start + step.Length) - Place(step.Start);
        // A tune stands on the register cut to whole octaves towards zero: 6 gives 0, and -20
        // gives -12.
        var pitches = player[0] == '~' ? Tones(instrument, score.Chord(chord), step.Sign) : [score.Pitch(step.Sign) + instrument.Register / 12 * 12];
        // The root keeps a chord about as loud as a single note: three tones get 0.58 of the level
        // each.
        float level = accent * instrument.Level / MathF.Sqrt(pitches.Length);
        for (int i = 0; i < pitches.Length; i++)
            // A strummed chord comes string by string.
            played.Add((Note(instrument, pitches[i], seconds), start + i * Tape.Rate / 90, level, instrument.Side, instrument.Room));
    }

    /// <summary>Chords stay near the instrument's register, so that one melts into the next; a bass keeps to the order from the root.</summary>
    private static int[] Tones(Instrument instrument, int[] chord, string sign)
    {
        // Chord tones are folded into the 12 half steps from here. At register 0 that is -6 to 5,
        // so the chord 0, 4, 7 becomes -5, 0, 4 in order; a bass at -20 gets -24, -20, -17
        // instead.
        int low = instrument.Register - 6;
        var near = chord.Select(t => low + ((t - low) % 12 + 12) % 12);
        int[] tones = instrument.Register < -12 ? [near.First(), .. chord.Skip(1).Select(t => near.First() + t - chord[0])] : [.. near.Order()];
        if (sign == "x") return tones;
        // Numbers beyond the chord climb by octaves: with three tones, "4" is the first one 12
        // half steps higher.
        int index = sign[0] - '1';
        return [tones[index % tones.Length] + 12 * (index / tones.Length + sign.Count('\'') - sign.Count(','))];
    }

    private Lazy<Tape> Note(Instrument instrument, int pitch, float seconds)
    {
        var key = (instrument, pitch, (int)(seconds * 1000));
        return notes.TryGetValue(key, out var note) ? note : notes[key] = new(() => instrument.Play(Tape.Note(pitch), seconds));
    }

    private void Mix()
    {
        // Notes do not depend on each other and can be rendered side by side; the adding below
        // shares the buffers and stays on one thread.
        Parallel.ForEach(notes.Values, static note => _ = note.Value);
        foreach (var (sound, start, level, side, ring) in played) Add(sound.Value, start, level, side, ring);
    }

    private void Add(Tape sound, int start, float level, float side, float ring)
    {
        // Square roots keep the power the same wherever a sound sits: in the middle each side gets
        // 0.71 of the level.
        float toLeft = level * MathF.Sqrt((1 - side) / 2), toRight = level * MathF.Sqrt((1 + side) / 2), toRoom = level * ring;
        var samples = sound.Samples;
        // What would ring on beyond the tail is cut off.
        int count = Math.Min(samples.Length, left.Length - start);
        for (int i = 0; i < count; i++)
        {
            left[start + i] += samples[i] * toLeft;
            right[start + i] += samples[i] * toRight;
            room[start + i] += samples[i] * toRoom;
        }
    }

    /// <summary>The second of a place in bars. Swing lets the second half of a beat come late.</summary>
    private float Place(float bars)
    {
        // The 0.001 catches beats that rounding left just below a whole number. With swing 0.1,
        // beat 1.5 moves to 1.6 and beat 1.75 to 1.8, while whole beats stay.
        float beats = bars * score.Beats, beat = MathF.Floor(beats + 0.001f), part = Math.Max(0, beats - beat), late = 0.5f + score.Swing;
        return (beat + (part < 0.5f ? part * 2 * late : late + (part - 0.5f) * 2 * (1 - late))) * 60 / score.Tempo;
    }

    private float Accent(float bars)
    {
        float beats = bars * score.Beats, part = beats - MathF.Floor(beats + 0.001f);
        // Full level on the first beat of a bar, 0.9 on the other beats, 0.78 between them.
        return part > 0.01f ? 0.78f : bars - MathF.Floor(bars + 0.001f) < 0.01f ? 1 : 0.9f;
    }

    private Tape[] Record(bool isLoop)
    {
        var ears = new Tape[2];
        Parallel.Invoke(() => ears[0] = Record(left, 0, isLoop), () => ears[1] = Record(right, 1, isLoop));
        return ears;
    }

    private Tape Record(float[] side, int ear, bool isLoop)
    {
        var ringing = new Reverb(RoomSeconds, ear).Run(room);
        var treble = new Filter(AirFrequency);
        for (int i = 0; i < side.Length; i++)
        {
            treble.Step(side[i] + ringing[i]);
            side[i] += ringing[i] + Air * treble.High;
        }
        if (!isLoop) return new(side);
        // Lays the tail over the beginning, so that notes and reverb ring on across the seam when
        // the piece starts again.
        for (int i = length; i < side.Length; i++) side[i - length] += side[i];
        return new(side[..length]);
    }
}

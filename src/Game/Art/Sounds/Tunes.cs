/*
 * Holds the music as scores in plain text and wraps each in a clip whose function has Band.Play
 * perform it. All pairs each score with the name the game asks for, through Loop for music that
 * goes round and Once for a fanfare that ends. In a score, chords gives one chord a bar, and the
 * bars of a melody are parted by strokes and hold eight slots, two to a beat. Sections are named
 * by a letter and perhaps a number, and the form line, where there is one, sets their order and
 * may repeat them. Scores share no text, so a melody that returns in another one is written out
 * again there.
 */
using Drumroad.Engine.Audio.Music;
using Drumroad.Engine.Audio.Synthesis;

namespace Drumroad.Game.Art.Sounds;

/// <summary>The music. The title's motif comes back by night and in the fanfares: three steps up, a hop on the fifth, and back (3 4 5 5, 6 5 3).</summary>
public static class Tunes
{
    /// <summary>
    /// Each get builds new clips; Sounds reads the list once and keeps them. The names share one
    /// dictionary with the effects and voices, compared without regard to case, and a duplicate
    /// makes ToDictionary throw while Sounds is being initialised. LevelUp alone brings its own
    /// loudness, -14, where the other two fanfares take the usual one.
    /// </summary>
    public static IEnumerable<AudioClip> All =>
    [
        Loop("bgm_title", Title),
        Loop("bgm_house", Town),
        Loop("bgm_house_night", TownAtNight),
        Loop("bgm_stage", Battle),
        Loop("bgm_boss", Boss),
        Once("bgm_success", Victory),
        Once("bgm_fail", Defeat),
        Once("bgm_guildup", LevelUp, -14),
    ];

    /// <summary>
    /// Passes no loudness, so the default of Band.Play holds for looping music. The score is
    /// performed inside the function given to the clip, not while the list is put together.
    /// </summary>
    private static AudioClip Loop(string name, string score) => new(name, 2, () => Band.Play(score, isLoop: true));
    /// <summary>
    /// The loudness goes on to Band.Play. As the default of a parameter, Mastering.Usual has to
    /// stay a compile-time constant.
    /// </summary>
    private static AudioClip Once(string name, string score, float loudness = Mastering.Usual) => new(name, 2, () => Band.Play(score, isLoop: false, loudness));

    /// <summary>
    /// A bar of four beats at tempo 96 takes 2.5 s, and the form adds up to 4 + 8 + 8 + 8 + 8 = 36
    /// bars, or 90 s. Two lines for one instrument follow each other: four bars and four bars fill
    /// the eight chords of A. An accompaniment of one bar, such as the harp's, serves for all
    /// eight. Square brackets put two strokes into one slot, so the bar still counts eight. A stays
    /// open on chord 5, while A2 and A3 have the same melody in the brass but close on chord 1. The
    /// indentation of the closing quotes is cut from each line, so no line may be indented less.
    /// </summary>
    private const string Title = """
        tempo 96
        key 0 major
        form I A A2 B A3

        I
        chords 1 4 1 5
        ~harp  1 2 3 4 5 4 3 2
        kit    d . . r d . r [r r]

        A
        chords  1 6 4 5 1 6 2 5
        flute   3 - 4 5 - - 5 - | 6 - 5 3 - - - - | 4 - 5 6 - - 1' - | 7 - 6 5 - - - -
        flute   3 - 4 5 - - 1' - | 1' - 7 6 - - 5 - | 4 - 6 - 5 4 2 - | 5 - - - - - . .
        ~harp   1 2 3 4 5 4 3 2
        ~bass   1 - - - 3 - - -
        kit     d . . . d . . r

        A2
        chords   1 6 4 5 1 6 2 1
        brass    3 - 4 5 - - 5 - | 6 - 5 3 - - - - | 4 - 5 6 - - 1' - | 7 - 6 5 - - - -
        brass    3 - 4 5 - - 1' - | 1' - 7 6 - - 5 - | 4 - 6 - 5 4 2 - | 1 - - - - - . .
        ~strings x - - - - - - -
        ~harp    1 2 3 4 5 4 3 2
        ~bass    1 - - 1 3 - 3 -
        kit      dk h rh h k h rh [r r]

        B
        chords   4 5 3 6 4 5 1 57
        flute    1' - - 6 - - 4 - | 2' - - 7 - - 5 - | 3' - 2' 1' 7 - 5 - | 6 - - - - - . .
        flute    4 - 5 6 1' - 6 - | 5 - 6 7 2' - 7 - | 3' - 2' 1' 5 - - - | 2' - 2' - 7 - 5 -
        ~strings x - - - - - - -
        ~pluck   1 2 3 2 4 3 2 3
        ~bass    1 - - - 3 - - -
        kit      k b r b k k r b

        A3
        chords   1 6 4 5 1 6 2 1
        brass    3 - 4 5 - - 5 - | 6 - 5 3 - - - - | 4 - 5 6 - - 1' - | 7 - 6 5 - - - -
        brass    3 - 4 5 - - 1' - | 1' - 7 6 - - 5 - | 4 - 6 - 5 4 2 - | 1 - - - 5, - - -
        flute    5 - 6 1' - - 1' - | 1' - 7 6 - - - - | 6 - 1' 1' - - 3' - | 2' - 1' 7 - - - -
        flute    5 - 6 1' - - 3' - | 3' - 2' 1' - - 7 - | 6 - 2' - 7 6 4 - | 5 - - - - - . .
        ~strings x - - - - - - -
        ~bass    1 - - 1 3 - 3 -
        kit      dk h rh h k h rh [r r]
        """;

    /// <summary>
    /// Forty bars at tempo 108 take about 89 s. In A the marimba is silent but for bars 4 and 8,
    /// where the whistle rests; moving one melody means moving the other. Notes outside the key go
    /// with altered chords and must change with them: #4 in the clarinet is the major third of 2M
    /// in bar 7 of B, and b6 in the flute is the minor third of 4m in bar 2 of D. At the end of D
    /// the flute holds 1' over 5s, a fourth above the root, and lets it fall to 7 over the plain 5.
    /// </summary>
    private const string Town = """
        tempo 108
        key 5 major
        swing 0.12
        form A B C A2 D

        A
        chords   1 4 1 5 1 4 5 1
        whistle  5, . 5, 3, 5, - 1 - | 6, . 6, 4, 6, - - . | 5, 6, 5, 3, 1, - 3, - | 2, - . . . . . .
        whistle  5, . 5, 3, 5, - 1 - | 2 1 6, - 4, - 6, - | 5, . 7, . 2 - 7, - | 1 - - . . . . .
        marimba  . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . 5, 7, . 2 .
        marimba  . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . 5, 1 . 3 .
        ~pluck   . x . x . x x .
        ~bass    1 - . . 3 - . .
        kit      k b r b k b r b

        B
        chords   6 3 4 1 2 6 2M 5
        clarinet 3 - 6 - 1' - 7 6 | 7 - 5 - 3 - - . | 4 - 6 - 1' - 7 6 | 5 - 3 - 1 - - .
        clarinet 2 3 4 - 6 - 4 - | 3 4 3 - 1 - 3 - | #4 - 6 - 2' - 1' - | 7 - 6 - 5 - - .
        ~strings x - - - - - - -
        ~pizz    1 . 2 . 3 . 2 .
        ~bass    1 - - . 3 - - .
        kit      k b . b r b . b

        C
        chords   4 4 1 1 5 5 1 57
        marimba  4 6 1' 6 4 . 1 . | 4 6 1' 2' 1' . 6 . | 3 5 1' 5 3 . 1 . | 3 4 5 6 5 . 3 .
        marimba  2 5 7 5 2 . 7, . | 2 3 4 5 4 . 2 . | 1 3 5 3 1' . 5 . | 7 . 5 . 4 . 2 .
        clarinet 1 - - - - - . . | . . . . 1 . 2 . | 3 - - - - - . . | . . . . 5 . 3 .
        clarinet 2 - - - - - . . | . . . . 7, . 2 . | 3 - - - 5 - - - | 5 - - - . . . .
        ~pluck   x . . x . . x .
        ~bass    1 - . 1 3 - . 3
        kit      kh h ch h kh kh ch h

        A2
        chords   1 4 1 5 1 4 5 1
        flute    5 . 5 3 5 - 1' - | 6 . 6 4 6 - - . | 5 6 5 3 1 - 3 - | 2 - . 5, 7, - 2 .
        flute    5 . 5 3 5 - 1' - | 2' 1' 6 - 4 - 6 - | 5 . 7 . 2' - 7 - | 1' - - . 5 6 7 1'
        clarinet 3 - - - 3 - 5 - | 4 - - - 1 - - . | 3 - - - 5 - 1 - | 7, - - - 2 - - .
        clarinet 3 - - - 3 - 5 - | 6 - 4 - 1 - 4 - | 2 - 5 - 4 - 2 - | 3 - - - . . . .
        ~pluck   . x . x . x x .
        ~bass    1 - . 1 3 - . 3
        kit      k b c b k k c b

        D
        chords   4 4m 1 6 2 2M 5s 5
        flute    6 - - - 1' - 6 - | b6 - - - 4 - - . | 5 - - 3 1' - 7 - | 6 - - - 3 - - .
        flute    4 - 6 - 2' - - 1' | 6 - - - #4 - - . | 5 - - - 1' - - - | 7 - 6 - 5 4 3 2
        ~bells   . . . . . . . . | . . . . 1 2 3 .
        ~harp    1 2 3 4 5 4 3 2
        ~strings x - - - - - - -
        ~bass    1 - - - 3 - - -
        kit      . b . b r b . b
        """;

    /// <summary>
    /// Has the key of Town, so day and night fit together, but a slower tempo and no kit. Its 24
    /// bars at tempo 76 take about 76 s. The clarinet in A and the flute in A2 play the melody that
    /// the brass has in A2 of Title, over the same chords, and B opens with the same four bars of
    /// flute as B there. A change to the title's melody therefore has to be made here as well. The
    /// bells of A2 enter late in the bar, under the flute's long notes.
    /// </summary>
    private const string TownAtNight = """
        tempo 76
        key 5 major
        swing 0.08
        form A B A2

        A
        chords   1 6 4 5 1 6 2 1
        clarinet 3 - 4 5 - - 5 - | 6 - 5 3 - - - - | 4 - 5 6 - - 1' - | 7 - 6 5 - - - -
        clarinet 3 - 4 5 - - 1' - | 1' - 7 6 - - 5 - | 4 - 6 - 5 4 2 - | 1 - - - - - . .
        ~harp    1 2 3 4 5 4 3 2
        ~bass    1 - - - - - - -

        B
        chords   4 5 3 6 4 5 1 5s
        flute    1' - - 6 - - 4 - | 2' - - 7 - - 5 - | 3' - 2' 1' 7 - 5 - | 6 - - - - - . .
        flute    4 - 5 6 - - 1' - | 5 - 6 7 - - 2' - | 1' - - 5 3 - - - | 2 - - - 5 - - .
        ~strings x - - - - - - -
        ~harp    1 2 3 4 5 4 3 2
        ~bass    1 - - - 3 - - -

        A2
        chords   1 6 4 5 1 6 2 1
        flute    3 - 4 5 - - 5 - | 6 - 5 3 - - - - | 4 - 5 6 - - 1' - | 7 - 6 5 - - - -
        flute    3 - 4 5 - - 1' - | 1' - 7 6 - - 5 - | 4 - 6 - 5 4 2 - | 1 - - - - - . .
        bells    . . . . . 1 . 3 | . . . . . 6, . 1 | . . . . . 1 . 4 | . . . . . 2 . 5
        bells    . . . . . 1 . 3 | . . . . . 6, . 1 | . . . . . 2 . 4 | . . . 5, . 3 . 1'
        ~strings x - - - - - - -
        ~harp    1 2 3 4 5 4 3 2
        ~bass    1 - - - 3 - - -
        """;

    /// <summary>
    /// The form plays A2 twice, the second time after B2, and comes to 4 + 6 * 8 = 52 bars, about
    /// 84 s at tempo 148. A2 repeats the trumpet of A and adds a flute that answers at the ends of
    /// phrases; B2 repeats the flute of B and sets a trumpet below it. Keep each pair alike when
    /// editing. In minor the plain 7 is the low one, so #7 is written wherever the melody needs the
    /// major third of 5M, as in bar 8 of A. Kit patterns may be one, two or four bars long, since
    /// each of these goes evenly into eight.
    /// </summary>
    private const string Battle = """
        tempo 148
        key -3 minor
        form I A A2 B B2 A2 C

        I
        chords   1 1 6 7
        ~strings x . x x . x x .
        ~bass    1 1 4 1 1 1 4 1
        kit      k . k . k . k . | k . k . k . k . | ks . s . ks . s . | s s s s ts Ts ts Ts

        A
        chords   1 1 6 7 1 1 4 5M
        trumpet  1 - 1 2 3 - 5 - | 4 3 2 3 1 - - . | 1 - 1 2 3 - 6 - | 5 - 4 3 2 - - .
        trumpet  1 - 1 2 3 - 5 - | 7 - 5 4 3 - 5 - | 4 - 6 - 5 4 3 2 | #7, - 2 - 5 - - .
        ~pluck   x . x x . x x .
        ~bass    1 1 4 1 1 1 4 1
        kit      kh h sh h kh kh sh h

        A2
        chords   1 1 6 7 1 1 4 5M
        trumpet  1 - 1 2 3 - 5 - | 4 3 2 3 1 - - . | 1 - 1 2 3 - 6 - | 5 - 4 3 2 - - .
        trumpet  1 - 1 2 3 - 5 - | 7 - 5 4 3 - 5 - | 4 - 6 - 5 4 3 2 | #7, - 2 - 5 - - .
        flute    . . . . . . . . | . . . . . 1' 7 5 | . . . . . . . . | . . . . . 2' 1' 7
        flute    . . . . . . . . | . . . . . 5 7 1' | 6 - 4 - 1' - 6 - | 5 - #7 - 2' - - .
        ~strings x - - - x - - -
        ~pluck   x . x x . x x .
        ~bass    1 1 4 1 1 1 4 1
        kit      kh h sh h kh kh sh h | kh h sh h kh kh sh h | kh h sh h kh kh sh h | kh h sh h kh s ts Ts

        B
        chords   6 7 3 3 6 7 1 5M
        flute    1' - - 7 1' - 3' - | 2' - - 1' 2' - 4' - | 3' - - - 5' - 3' - | 2' - 1' - 7 - 5 -
        flute    1' - - 7 1' - 3' - | 2' - - 3' 4' - 2' - | 5' - - - 3' - 1' - | #7 - 2' - 5' - - .
        ~strings x - - - - - - -
        ~marimba 1 2 3 2 4 3 2 3
        ~bass    1 - 1 . 3 - 3 .
        kit      kh h h h sh h h h | kh h kh h sh h h o

        B2
        chords   6 7 3 3 6 7 1 5M
        flute    1' - - 7 1' - 3' - | 2' - - 1' 2' - 4' - | 3' - - - 5' - 3' - | 2' - 1' - 7 - 5 -
        flute    1' - - 7 1' - 3' - | 2' - - 3' 4' - 2' - | 5' - - - 3' - 1' - | #7 - 2' - 5' - - .
        trumpet  3 - - 2 3 - 6 - | 4 - - 2 4 - 7 - | 5 - - - 7 - 5 - | 5 - 5 - 3 - 3 -
        trumpet  3 - - 2 3 - 6 - | 4 - - 5 7 - 4 - | 1' - - - 5 - 3 - | 2 - 5 - #7 - - .
        ~strings x - - - x - x -
        ~pluck   x . x x . x x .
        ~bass    1 1 4 1 1 1 4 1
        kit      kh h sh h kh kh sh h | kh h sh h kh kh sh o

        C
        chords   4 4 1 1 2 2 5M 5M
        clarinet 4 . 4 . 5 4 3 2 | 4 - . 1 4 - . . | 3 . 3 . 4 3 2 1 | 3 - . 1 5, - . .
        clarinet 4 . 4 . 5 4 3 2 | 4 - . 2 6 - . . | 5 . #7, . 2 . 5 . | 5 6 #7 1' 2' - . .
        ~pizz    1 . 2 . 3 . 2 .
        ~bass    1 . . 1 3 . . .
        kit      k . r . k k r . | k . r . k k r . | k . r . k k r . | k . r . s s ts Ts
        """;

    // A bar takes 1.5 s: the storm of the second half breaks loose at 54 s.
    private const string Boss = """
        tempo 160
        key 2 minor
        form I A A2 P A2 S S2 P2 S2

        I
        chords   1 1 1 5M
        ~bass    1 . 1 1 . 1 4 1
        kit      d . . . d . . . | d . . t d . T t | dk . t . dk . T t | ks . s . s s ts Ts

        A
        chords   1 1 4 1 6 b2M 5M 5M
        trumpet  5, - - b5, 5, - 1 - | 7, - 5, - 3, - - . | 4, - - 3, 4, - 6, - | 5, - 3, - 1, - - .
        trumpet  6, - - 5, 6, - 1 - | b2 - 1 - 6, - 4, - | 5, - - - #7, - 2 - | 5, 5, . 5, 5 - - .
        ~pizz    1 . 3 . 2 . 3 .
        ~bass    1 . 1 1 . 1 4 1
        kit      kh h sh h kh kh sh h

        A2
        chords   1 1 4 1 6 b2M 5M 5M
        trumpet  5, - - b5, 5, - 1 - | 7, - 5, - 3, - - . | 4, - - 3, 4, - 6, - | 5, - 3, - 1, - - .
        trumpet  6, - - 5, 6, - 1 - | b2 - 1 - 6, - 4, - | 5, - - - #7, - 2 - | 5, 5, . 5, 5 - - .
        clarinet . . . . . . 5 b5 | 5 - . . . . 3 #3 | 4 - . . . . 1 3 | 5 - . . . . 1' 7
        clarinet 6 - . . . . 3 5 | 4 - . . . . 6 4 | 5 - #7 - 2' - #7 - | 5 5 . 5 5 - - .
        ~strings x - - - - - - -
        ~bass    1 1 4 1 1 1 4 1
        kit      kh h sh h kh kh sh h | kh h sh h kh kh sh o

        P
        chords   1 1 b2M b2M 1 1 5M 5M
        clarinet 1 . 5 . b5 . 4 . | 3 . #3 . 4 . 1 . | b2 . 6 . 5 . 4 . | b2 . 4 . 6 . . .
        clarinet 1 . 5 . b5 . 4 . | 3 . 5 . 1' . 5 . | #7 - 5 - 2 - 5 - | 5 6 #7 1' 2' - - .
        ~pizz    1 . 2 . 3 . 2 .
        ~bass    1 . . . 3 . . .
        kit      k . r . k . r . | k . r . k k r [r r]

        S
        chords   1 6 3 7 1 6 4 5M
        strings  1' - - 2' 3' - 5' - | 3' - - 1' 6 - - - | 3' - - 4' 5' - 7' - | 4' - 3' - 2' - - -
        strings  1' - - 2' 3' - 5' - | 6' - 5' - 3' - 1' - | 4' - - 3' 4' - 6' - | 5' - 2' - #7 - - .
        ~brass   x . . x . . x .
        ~bass    1 1 4 1 1 1 4 1
        kit      xkh h sh h kh kh sh h | kh h sh h kh kh sh h | kh h sh h kh kh sh h | kh h sh h kh s ts Ts

        S2
        chords   1 6 3 7 1 6 4 5M
        flute    1' - - 2' 3' - 5' - | 3' - - 1' 6 - - - | 3' - - 4' 5' - 7' - | 4' - 3' - 2' - - -
        flute    1' - - 2' 3' - 5' - | 6' - 5' - 3' - 1' - | 4' - - 3' 4' - 6' - | 5' - 2' - #7 - - .
        trumpet  1 - - . 5 - 3 - | 6 - - . 3 - 1 - | 3 - - . 7 - 5 - | 7 - 4 - 2 - - -
        trumpet  1 - - . 5 - 3 - | 6 - - . 1' - 6 - | 4 - - . 1' - 6 - | 5 - 5 - #7 - - .
        ~strings x - - - x - x -
        ~marimba 1 2 3 2 4 3 2 3
        ~bass    1 1 4 1 1 1 4 1
        kit      xkh h sh h kh kh sh h | kh h sh h kh kh sh h | kh h sh h kh kh sh h | kh h sh h kh s ts Ts

        P2
        chords   4 4 1 1 b2M b2M 5M 5M
        trumpet  4, - 6, - 1 - 4 - | 4 3 1 6, 4, - - . | 3, - 5, - 1 - 3 - | 3 1 5, 3, 1, - - .
        trumpet  b2 - 4 - 6 - 4 - | b2 - 1 - b2 - - . | 5, - #7, - 2 - 4 - | 5 5 . 5 5 5 5 .
        ~strings x - - - - - - -
        ~bass    1 1 4 1 1 1 4 1
        kit      d t t T d t t T | d t t T s s ts Ts
        """;

    /// <summary>
    /// Without a form line there is just the one section: eight bars at tempo 132, about 14.5 s.
    /// The flute takes up the title's 3 4 5 5 in the second half of bar 4, under the long note of
    /// the brass. Chords b6M and b7M then climb to 1, and the melody uses b6, b7 and b3 to agree
    /// with them. The final notes are held for twelve slots, and the half bar of rests after them
    /// is part of the length.
    /// </summary>
    private const string Victory = """
        tempo 132
        key 0 major

        A
        chords   1 4 5 1 b6M b7M 1 1
        brass    5 5 5 . 5 - 1' - | 1' - 7 6 - - 6 - | 7 7 7 . 7 - 2' - | 1' - - - - - . .
        brass    1' - - b7 b6 - 1' - | 2' - - 1' b7 - 2' - | 3' - - - - - - - | - - - - . . . .
        flute    3 3 3 . 3 - 5 - | 6 - 5 4 - - 4 - | 5 5 5 . 5 - 7 - | 5 - - - 3 4 5 5
        flute    b6 - - 5 b3 - b6 - | b7 - - b6 4 - b7 - | 5 - - - - - - - | - - - - . . . .
        ~strings x - - - - - - -
        ~bass    1 - 1 . 1 - 3 - | 1 - 1 . 1 - 3 - | 1 - 1 . 1 - 3 - | 1 - - - 3 - - -
        ~bells   1 2 3 4 5 6 7 6
        kit      xk . s [s s] k . s . | k . s [s s] k . s . | k . s [s s] k . s . | k . s s s s ts Ts
        kit      xk . s [s s] k . s . | k . s [s s] k . s s | xkd . . . . . . . | . . . . . . . .
        """;

    /// <summary>
    /// Five bars at tempo 112, about 10.7 s. As five is odd, the plucked strings, bass and kit are
    /// written out bar by bar, and only the bowed strings keep a pattern of one bar. The kit falls
    /// silent in bar 4, where the clarinet's #7, leans on 5M. The end comes on the fifth slot of
    /// the last bar, where clarinet, plucked strings, bass and kit strike together; move one and
    /// the others must follow.
    /// </summary>
    private const string Defeat = """
        tempo 112
        key 0 minor
        swing 0.08

        A
        chords   1 6 4 5M 1
        clarinet 5 - . 5 b5 - 4 - | 3 - . 3 2 - 1 - | 4 - . 3 1 - 6, - | 5, - - - #7, - - - | 1 - . . 1, - - -
        ~pizz    1 . 2 . 3 . 2 . | 1 . 2 . 3 . 2 . | 1 . 2 . 3 . 2 . | 1 . 2 . 3 . . . | 1 . . . x . . .
        ~strings x - - - - - - -
        ~bass    1 - - . 3 - - . | 1 - - . 3 - - . | 1 - - . 3 - - . | 1 - - - - - - - | 1 - . . 1 - - -
        kit      b . . b . . b . | b . . b . . b . | b . . b . . b . | . . . . . . . . | . . . . d . . .
        """;

    /// <summary>
    /// Three bars at tempo 144 take 5 s. The brass begins with the title's 3 4 5 5, here in even
    /// short notes, and the 7 that ends bar 2 leads up to the long 1'. The last bar has a single
    /// stroke of the kit at its start, so the closing chord rings alone.
    /// </summary>
    private const string LevelUp = """
        tempo 144
        key 5 major

        A
        chords   1 4 1
        brass    3 4 5 5 - - 5 6 | 6 - 1' - 6 - 7 - | 1' - - - - - . .
        flute    5, 6, 1 1 - - 3 3 | 4 - 6 - 4 - 5 - | 5 - - - - - . .
        ~bells   1 2 3 4 5 6 7 6
        ~strings x - - - - - - -
        ~bass    1 - - - 3 - - -
        kit      xk . s . k . s . | k . s . s s s s | xkd . . . . . . .
        """;
}

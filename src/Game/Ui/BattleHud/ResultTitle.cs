/*
 * Writes a title letter by letter and drops the letters in on a timetable. Both public entries
 * choose a text key and a Pace and end in the private Show, which builds the object and calls
 * Write. Write measures and places the hidden letters in a row, bends the row into an arc and
 * starts DropIn. DropIn reveals them in the order of the letters list and, after a win, ends with
 * Glint.
 */
using System.Globalization;
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>How a stage ended, in large letters that drop in one after the other.</summary>
public sealed class ResultTitle : Component
{
    private const float Size = 104, Width = 740, Gap = 2, Space = 30, Arc = 34;
    private const float DropTime = .2f, GlintAfter = .35f;
    private const int GlintSpeed = 1000;

    private static readonly (Ink Even, Ink Odd)
        won = (new(Colour.Rgb(0xfff0a0), Colour.Rgb(0xb4451c), .12f), new(Colour.Rgb(0xffd447), Colour.Rgb(0xb4451c), .12f)),
        lost = (new(Colour.Rgb(0xe6dcf4), Colour.Rgb(0x3f3560), .12f), new(Colour.Rgb(0xc3b4e0), Colour.Rgb(0x3f3560), .12f));

    private static readonly Pace
        stately = new(FirstLetter: .5f, Spread: .4f, StartSize: 5, Sparks: 5),
        quick = new(FirstLetter: 0, Spread: .18f, StartSize: 2.2f, Sparks: 1);

    private readonly List<SceneObject> letters = [];

    /// <summary>Seconds until the first letter drops and from that to the last, how large they begin, and the stars that each strikes.</summary>
    private sealed record Pace(float FirstLetter, float Spread, float StartSize, int Sparks);

    /// <param name="isQuick">For a scene that is about to fade.</param>
    public static ResultTitle Show(SceneObject parent, int mode, bool isWon, bool isQuick = false)
    {
        var (victory, defeat) = BattleModes.Of(mode).Titles;
        return Show(parent, isWon ? victory : defeat, isWon, isQuick ? quick : stately);
    }

    public static ResultTitle ShowTimeUp(SceneObject parent) => Show(parent, "time_up", isWon: false, quick);

    private static ResultTitle Show(SceneObject parent, string key, bool isWon, Pace pace)
    {
        var o = parent.Node("title");
        o.Add<Panel>();
        var title = o.Add<ResultTitle>();
        title.Write(Localization.Get(key), isWon, pace);
        return title;
    }

    private void Write(string text, bool isWon, Pace pace)
    {
        if (isWon)
        {
            var rays = Object.Icon("rays", "rays", 0, 10, 640).Tint(Colour.White.Fade(.55f)).Object;
            rays.Add(new TweenRotation { To = new(0, 0, -360), Duration = 24, Repeat = Repeat.Loop, PlaysOnShow = true });
        }
        var row = Object.Node("letters");
        float x = 0;
        // A letter drops together with its marks.
        for (var signs = StringInfo.GetTextElementEnumerator(text); signs.MoveNext();)
        {
            string sign = signs.GetTextElement();
            // Blanks widen the gap but do not enter the list, so the even and odd colours
            // alternate over visible letters, across words too.
            if (string.IsNullOrWhiteSpace(sign))
            {
                x += Space;
                continue;
            }
            var (even, odd) = isWon ? won : lost;
            var letter = row.Text("letter", sign, 0, 0, 200, Size, letters.Count % 2 == 0 ? even : odd);
            // A fifth of Size, 20.8, comes off the measured width, which draws the letters closer
            // together.
            float width = letter.PrintedSize.X - Size * .2f;
            letter.Object.LocalPosition = new(x + width / 2, 0, 0);
            letter.Object.LocalScale = new(pace.StartSize);
            // Hidden at its starting size until DropIn reaches it.
            letter.Object.SetActive(false);
            letters.Add(letter.Object);
            x += width + Gap;
        }
        foreach (var letter in letters)
        {
            // Place runs from -1 at the left end to 1 at the right, and must be read before the
            // letter is shifted. In a row 600 long, a letter at 300 has place 0, rises by 34 and
            // stands upright; one at 30 has -0.9, rises by 6.5 and leans 6.3 degrees.
            float place = (letter.LocalPosition.X - x / 2) / (x / 2);
            letter.LocalPosition += new Vector3(-x / 2, Arc * (1 - place * place), 0);
            letter.LocalEuler = new(0, 0, -7 * place);
        }
        // Shrinks a long row and never enlarges a short one: 925 units give 0.8. An empty text
        // leaves x at 0, the division gives infinity, and the scale stays 1.
        row.LocalScale = new(MathF.Min(1, Width / x));
        // A defeat gets no burst, and the missing burst also keeps DropIn from the glint.
        StartRoutine(DropIn(pace, isWon ? Burst.Create(Object, "star", pace.Sparks) : null));
    }

    private IEnumerator DropIn(Pace pace, Burst? sparks)
    {
        // Each letter has a fixed moment, so a slow frame does not delay the later ones. Four
        // letters at the stately pace drop after .5, .6, .7 and .8 seconds.
        double first = Time.RealNow + pace.FirstLetter;
        foreach (var (i, letter) in letters.Index())
        {
            while (Time.RealNow < first + pace.Spread * i / letters.Count) yield return null;
            letter.SetActive(true);
            // The sparks wait for the landing, DropTime after the letter appeared.
            letter.ScaleTo(Vector3.One, DropTime).Finished += _ => sparks?.Play(letter);
        }
        if (sparks is null || letters.Count == 0) yield break;
        yield return Wait.RealSeconds(GlintAfter);
        Glint();
    }

    private void Glint()
    {
        // The letters lie in a scaled row, so their places are brought into this object's space,
        // where the glint travels.
        var (first, last) = (Object.ToLocal(letters[0].Position), Object.ToLocal(letters[^1].Position));
        var sparkles = Object.Node("sparkles").Add(new Burst { Picture = "sparkle", Count = 1, Size = 70, Speed = 130 });
        Object.Node("glint", first.X, Arc).Add(new MoveTargetPos_particle { targetPos = last with { Y = Arc }, speed = GlintSpeed, myParticle = sparkles });
    }
}

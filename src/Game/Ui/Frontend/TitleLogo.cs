/*
 * Builds the title from painted letters and moves them by a single clock, in real time. Build lays
 * out two arched rows and two sticks; Wake notes where each letter rests, and Show works out each
 * pose from that place and the time passed, so nothing adds up from frame to frame. Once the
 * letters have arrived, beats counts from zero and drives wave, drum and sticks together.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>The game's name. Its letters hop in one after the other; then two sticks drum on the O, and the letters feel it.</summary>
public sealed class TitleLogo : Component
{
    /// <summary>Beats of the title's tune, in seconds.</summary>
    private const float Beat = 60f / 96;
    private const float Drop = 0.45f, Between = 0.07f, Height = 620;
    private const float StickRest = -8, StickDown = 22, StickSize = 180;

    private readonly List<(SceneObject Letter, Vector3 Place, float Tilt)> letters = [];
    private SceneObject drum = null!;
    private readonly SceneObject[] sticks = new SceneObject[2];
    private float passed;

    protected override void Wake()
    {
        foreach (var letter in Object.Part("letters").Children) letters.Add((letter, letter.LocalPosition, letter.LocalEuler.Z));
        drum = Object.Part("letters/O");
        for (int i = 0; i < 2; i++) sticks[i] = Object.Part("stick" + i);
        // Lifts the letters out of their resting places before the first Update.
        Show();
    }

    protected override void Update()
    {
        passed += Time.RealDelta;
        Show();
    }

    private void Show()
    {
        // With eight letters this is 8 × 0.07 + 0.45 = 1.01 seconds. Until then beats is negative,
        // which the lines below take as not yet drumming.
        float arrived = letters.Count * Between + Drop, beats = (passed - arrived) / Beat;
        for (int i = 0; i < letters.Count; i++)
        {
            var (letter, place, _) = letters[i];
            float way = Math.Clamp((passed - i * Between) / Drop, 0, 1);
            // Every fourth beat a wave runs through the name.
            float sinceWave = beats % 8 - i * 0.18f;
            // The wave comes round once in eight beats, 5 seconds. Each letter starts 0.18 of a
            // beat after the one before and takes one beat to rise and sink.
            float wave = beats >= 0 && sinceWave is > 0 and < 1 ? MathF.Sin(sinceWave * MathF.PI) : 0;
            letter.LocalPosition = place + new Vector3(0, Height * (1 - Ease.OutBack(way)) + wave * 16, 0);
        }
        // Before the drumming 1 stands for a beat long past, which leaves the drum almost at its
        // own size; on a beat it is 9 percent larger.
        float sinceBeat = beats < 0 ? 1 : beats % 1;
        drum.LocalScale = Vector3.One * (1 + 0.09f * MathF.Exp(-sinceBeat * 7));
        for (int i = 0; i < 2; i++)
        {
            // They take turns: each strikes on every second beat.
            float turn = beats < 0 ? 1 : (beats + i) % 2 / 2, up = MathF.Min(1, MathF.Min(turn * 5, (1 - turn) * 9));
            int side = i * 2 - 1;
            // With up at 0 the stick is at StickDown, 22 degrees, and at 1 at StickRest, -8; side
            // mirrors the second stick.
            sticks[i].LocalEuler = new(0, 0, -side * (StickDown + (StickRest - StickDown) * up));
            sticks[i].SetActive(passed > arrived);
        }
    }

    [Template("UI/logo")]
    private static SceneObject Build()
    {
        var logo = Kit.Screen("logo");
        var letters = logo.Node("letters");
        string[] words = ["DRUM", "ROAD"];
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 4; i++)
            {
                float off = i - 1.5f;
                char name = words[row][i];
                // Wake finds the drum by the name "O". The others carry row and column, as D and R
                // occur twice: "D00" and "D13". The outer letters, 1.5 from the middle, sit 20.25
                // lower and the inner ones 2.25, which bends the row.
                var letter = letters.Node(name == 'O' ? "O" : $"{name}{row}{i}", off * 150 * (row == 0 ? 1 : 1.03f), (row == 0 ? 78 : -82) - off * off * 9);
                letter.LocalEuler = new(0, 0, off * 4);
                var glyph = name == 'O' ? LogoPainter.Drum() : LogoPainter.Letter(name, row == 1);
                letter.Add(new Picture { Width = LogoPainter.Size, Height = LogoPainter.Size, Texture = glyph });
            }
        var stick = LogoPainter.Stick();
        for (int i = 0; i < 2; i++)
        {
            // It turns about the hand, far below its head.
            var hand = logo.Node("stick" + i, -78 + (i * 2 - 1) * 60, -214);
            // The picture hangs 74 above its node, so turning the node swings the head in an arc.
            // The nodes stand 60 to either side of -78, about where the O is.
            hand.Node("picture", 0, 74).Add(new Picture { Width = StickSize, Height = StickSize, Texture = stick });
        }
        logo.Add<TitleLogo>();
        return logo;
    }
}

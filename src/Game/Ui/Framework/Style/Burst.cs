/*
 * Throws a ring of sprites outwards and lets them fall and shrink until their time is up. Play
 * takes sprites from the spare stack, or makes new ones when it is empty, and puts them in the
 * flying list; Update moves them and gives them back. Playing again before the last burst has
 * ended simply adds more.
 */
namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>Small pictures that fly apart from a widget and fall.</summary>
public sealed class Burst : Component
{
    private const float Life = .7f, Pull = 900;

    private readonly List<(Sprite Sprite, Vector3 Speed, float Age)> flying = [];
    private readonly Stack<Sprite> spare = new();

    public required string Picture { get; init; }
    public int Count { get; init; } = 8;
    public float Size { get; init; } = 26;
    public float Speed { get; init; } = 420;
    public Colour Colour { get; init; } = Colour.White;

    public static Burst Create(SceneObject parent, string picture, int count = 8, float size = 26, Colour? colour = null) =>
        parent.Node("burst").Add(new Burst { Picture = picture, Count = count, Size = size, Colour = colour ?? Colour.White });

    /// <summary>From the place of a widget, or from its own.</summary>
    public void Play(SceneObject? from = null)
    {
        if (!Object.IsActive) return;
        var start = from is null ? default : Object.ToLocal(from.Position);
        for (int i = 0; i < Count; i++)
        {
            var sprite = spare.Count > 0 ? spare.Pop() : Object.Icon("spark", Picture, 0, 0, Size).Tint(Colour);
            // Each sprite gets its own slice of the circle and a random place within it, so none
            // of the ring stays bare. With 8 sprites, the third at a chance of .5 flies at 2.5 / 8
            // of a turn, or 112.5 degrees.
            float angle = (i + Chance.Range(0f, 1f)) / Count * MathF.Tau;
            sprite.Object.LocalPosition = start with { Z = 0 };
            sprite.Object.SetActive(true);
            flying.Add((sprite, new Vector3(MathF.Cos(angle), MathF.Sin(angle) + .5f, 0) * Speed * Chance.Range(.5f, 1f), 0));
        }
    }

    protected override void Update()
    {
        // Backwards, because RemoveAt moves the later entries down.
        for (int i = flying.Count - 1; i >= 0; i--)
        {
            var (sprite, speed, age) = flying[i];
            age += Time.RealDelta;
            if (age >= Life)
            {
                flying.RemoveAt(i);
                sprite.Object.SetActive(false);
                spare.Push(sprite);
                continue;
            }
            speed.Y -= Pull * Time.RealDelta;
            sprite.Object.LocalPosition += speed * Time.RealDelta;
            sprite.Object.LocalScale = new(Ease.Out(1 - age / Life));
            // The tuple was copied out of the list, so the new speed and age have to be written
            // back.
            flying[i] = (sprite, speed, age);
        }
    }
}

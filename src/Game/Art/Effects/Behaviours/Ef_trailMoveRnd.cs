namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Draws its children's trails into the middle, each a little later, in a spiral. Each child holds the "light" that bears its trail.</summary>
public sealed class Ef_trailMoveRnd : Component
{
    /// <summary>Seconds from one trail to the next, and how long each lingers in the middle.</summary>
    public float interval = 0.2f, linger = 0.5f;
    /// <summary>Units and degrees a second.</summary>
    public float pace = 2000, spin = 600;

    private Vector3[] starts = [];
    private float age;

    protected override void Wake() => starts = [.. Object.Children.Select(holder => holder.Part("light").LocalPosition)];

    protected override void Enabled()
    {
        age = 0;
        for (int i = 0; i < starts.Length; i++)
        {
            var holder = Object.Children[i].SetActive(false);
            holder.Part("light").LocalPosition = starts[i];
        }
    }

    protected override void Update()
    {
        age += Time.Delta;
        bool isOver = true;
        for (int i = 0; i < starts.Length; i++)
        {
            float own = age - interval * i, way = starts[i].Length() / pace;
            var holder = Object.Children[i];
            holder.SetActive(own >= 0 && own < way + linger);
            isOver &= own >= way + linger;
            if (!holder.IsActive || own >= way) continue;
            holder.Rotate(0, 0, spin * Time.Delta);
            holder.Part("light").LocalPosition = Maths.Lerp(starts[i], default, own / way);
        }
        if (isOver) Object.SetActive(false);
    }
}

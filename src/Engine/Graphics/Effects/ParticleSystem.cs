/*
 * Keeps the live particles packed in the first places of one array, as many as count says. Play
 * resets the clocks and sends the burst; each LateUpdate then moves and retires particles, adds
 * those the rate has made due, and applies WhenEmpty once emission is off and none are left. Ball
 * and Fill only read that state, the one to bound it, the other to turn each particle into a piece
 * of the batch. With IsLocal, particles live in the object's space and reach the world's only in
 * those two.
 */
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics.Effects;

/// <summary>What an effect's object does once the effect has stopped and its last particle is gone.</summary>
public enum WhenEmpty { Stay, Hide, Destroy }

/// <summary>Sends out particles. They stay in the world when the object moves on; hiding the object removes them.</summary>
public sealed class ParticleSystem : Effect
{
    // From the middle of a turned square to its corner.
    private const float LargestHalf = 0.71f;

    /// <summary>
    /// Made by the first Emit with Settings.Most places; once it has any, its length stays, even if
    /// Settings is replaced. What lies beyond count is left over and must not be read.
    /// </summary>
    private Particle[] particles = [];
    private int count;
    /// <summary>
    /// The fraction of a particle carried over to the next frame, and the seconds emitted since
    /// Play.
    /// </summary>
    private float owed, played;

    public ParticleSettings Settings { get; set; } = new();
    /// <summary>Whether it plays whenever its object is shown.</summary>
    public bool PlaysWhenShown { get; set; } = true;
    public WhenEmpty WhenEmpty { get; set; }

    /// <summary>Whether new particles come at the settings' rate; may be switched at any time.</summary>
    public bool IsEmitting { get; set; }
    public int Count => count;

    protected override void Enabled()
    {
        base.Enabled();
        if (PlaysWhenShown) Play();
    }

    protected override void Disabled()
    {
        base.Disabled();
        Clear();
        IsEmitting = false;
    }

    protected override void LateUpdate()
    {
        float seconds = Settings.IsRealTime ? Time.RealDelta : Time.Delta;
        // Moving comes first, so that particles born in this frame are not aged by it.
        Move(seconds);
        if (IsEmitting) EmitAtRate(seconds);
        // A slow rate may leave no particle in the air for a while; IsEmitting keeps that from
        // counting as the end.
        if (count > 0 || IsEmitting) return;
        if (WhenEmpty == WhenEmpty.Hide) Object.SetActive(false);
        if (WhenEmpty == WhenEmpty.Destroy) Object.Destroy();
    }

    /// <summary>Starts from the beginning: the burst, then the rate.</summary>
    public void Play()
    {
        (owed, played) = (0, 0);
        // Without a rate there is only the burst, and the system counts as stopped from the start.
        IsEmitting = Settings.Rate > 0;
        Emit(Settings.Burst);
    }

    /// <summary>No new particles; those in the air end by themselves.</summary>
    public void Stop() => IsEmitting = false;

    /// <summary>Removes all particles at once.</summary>
    public void Clear() => count = 0;

    /// <summary>Sends out so many now, from the object's place or another. A shown system only.</summary>
    public void Emit(int number, Vector3? place = null)
    {
        if (number <= 0 || !IsShown) return;
        if (particles.Length == 0) particles = new Particle[Settings.Most];
        var (rotation, scale) = (Object.Rotation, Scale);
        var origin = Settings.IsLocal ? Vector3.Zero : place ?? Object.Position;
        // Fill and Ball apply the object's matrix and scale to local particles, so applying them
        // here too would count them twice. A given place is ignored for these.
        if (Settings.IsLocal) (rotation, scale) = (Quaternion.Identity, 1);
        // What finds no room is dropped, not sent later.
        for (int i = 0; i < number && count < particles.Length; i++) particles[count++] = Born(origin, rotation, scale);
    }

    internal override int Order => Settings.Order;
    internal override Texture? Texture => Settings.Texture;
    private float Scale => MathF.Abs(Object.WorldScale.Y);

    internal override (Vector3, float) Ball()
    {
        if (count == 0) return (default, -1);
        Vector3 low = particles[0].Place, high = low;
        float size = 0;
        for (int i = 0; i < count; i++)
        {
            (low, high) = (Vector3.Min(low, particles[i].Place), Vector3.Max(high, particles[i].Place));
            size = MathF.Max(size, particles[i].Size);
        }
        var centre = (low + high) / 2;
        // Half the box's diagonal plus half a piece's: places 5 apart with size 1 give 2.5 + 0.71
        // = 3.21.
        float radius = (high - low).Length() / 2 + size * LargestHalf;
        return Settings.IsLocal ? (Object.ToWorld(centre), radius * Scale) : (centre, radius);
    }

    internal override void Fill(EffectBatch batch, in Viewpoint view)
    {
        var s = Settings;
        var area = s.Texture is null ? ShapeSheet.Area(s.Shape) : new(0, 0, 1, 1);
        var matrix = Object.Matrix;
        // Particles in the world took the scale into their size at birth.
        float scale = s.IsLocal ? Scale : 1;
        for (int i = 0; i < count; i++)
        {
            ref var p = ref particles[i];
            // Age stays below 1, as Move removes a particle that reaches its life.
            float age = p.Age / p.Life, half = p.Size * Along(s.Sizes, age) * scale / 2;
            var place = s.IsLocal ? Vector3.Transform(p.Place, matrix) : p.Place;
            var (sin, cos) = MathF.SinCos(p.Angle * Maths.Degrees);
            Vector3 right = view.Right * cos + view.Up * sin, up = view.Up * cos - view.Right * sin;
            if (s.Stretch > 0)
            {
                var flight = s.IsLocal ? Vector3.TransformNormal(p.Flight, matrix) : p.Flight;
                // Takes away the flight toward or away from the camera, which cannot be seen as
                // length. If hardly any is left, the piece keeps its turned square.
                var seen = flight - view.Forward * Vector3.Dot(flight, view.Forward);
                float speed = seen.Length();
                if (speed > 1e-4f)
                {
                    // Adds speed times Stretch to the whole length: half 0.2, speed 5 and Stretch
                    // 0.1 give a factor of 2.25, so a length of 0.9 instead of 0.4.
                    up = seen / speed * (1 + speed * s.Stretch / MathF.Max(half * 2, 1e-4f));
                    right = Vector3.Normalize(Vector3.Cross(up, view.Forward));
                }
            }
            batch.Add(place, right * half, up * half, area, Along(s.Colours, age), s.IsGlow);
        }
    }

    private void EmitAtRate(float seconds)
    {
        played += seconds;
        owed += Settings.Rate * seconds;
        // Only whole particles go out: 25 a second at 0.1 seconds owes 2.5, sends 2 and keeps 0.5,
        // so the next frame sends 3.
        int due = (int)owed;
        owed -= due;
        Emit(due);
        if (Settings.Duration > 0 && played >= Settings.Duration) IsEmitting = false;
    }

    // These draws are for the eye only: they leave the game's own source alone.
    private Particle Born(Vector3 origin, Quaternion rotation, float scale)
    {
        var s = Settings;
        // A Variety of 0.3 gives factors from 0.7 to 1.3.
        float Vary(float value) => value * (1 + Random.Shared.NextSingle() * s.Variety * 2 - s.Variety);
        float Either() => Random.Shared.NextSingle() * 2 - 1;
        var start = new Vector3(Either(), Either(), Either()) * s.Area;
        // Life has a floor because Fill divides by it, and a Variety of 1 or more could bring it
        // to zero or below.
        return new()
        {
            Place = origin + Vector3.Transform(start, rotation) * scale,
            Flight = Vector3.Transform(Way(), rotation) * Vary(s.Speed) * scale,
            Life = MathF.Max(Vary(s.Life), 0.01f),
            Size = Vary(s.Size) * scale,
            Angle = s.IsTurned ? Either() * 180 : 0,
            Spin = s.Spin * Either(),
        };
    }

    /// <summary>A way within the spread, every one as likely.</summary>
    private Vector3 Way()
    {
        // Equal steps of height cut equal areas from a ball, so an even draw of height favours no
        // way. Spread 180 draws from -1 to 1, 90 from 0 to 1, and 0 leaves only straight ahead.
        float low = MathF.Cos(Settings.Spread * Maths.Degrees), height = low + Random.Shared.NextSingle() * (1 - low);
        var (sin, cos) = MathF.SinCos(Random.Shared.NextSingle() * MathF.Tau);
        float wide = MathF.Sqrt(MathF.Max(0, 1 - height * height));
        return Vector3.Transform(new Vector3(wide * cos, height, wide * sin), Maths.Between(Vector3.UnitY, Settings.Direction));
    }

    private void Move(float seconds)
    {
        var s = Settings;
        // The exponential makes drag independent of the frame rate: Drag 1 leaves about 37% of the
        // speed after a second, in however many steps. World particles need the scale in their
        // fall, as their speed has it.
        float keep = MathF.Exp(-s.Drag * seconds), fall = s.Gravity * (s.IsLocal ? 1 : Scale) * seconds;
        for (int i = 0; i < count; i++)
        {
            ref var p = ref particles[i];
            p.Age += seconds;
            if (p.Age >= p.Life)
            {
                // The last particle fills the gap, and stepping back lets it be moved in this same
                // pass. The order of particles is not kept.
                particles[i--] = particles[--count];
                continue;
            }
            p.Flight = p.Flight * keep - new Vector3(0, fall, 0);
            p.Place += p.Flight * seconds;
            // Life serves as each particle's phase, so that they do not sway in step. The sway
            // shifts the place alone and leaves Flight, and with it the stretch, as it was.
            if (s.Sway > 0) p.Place += new Vector3(MathF.Sin(p.Age * 2.3f + p.Life * 40), 0, MathF.Cos(p.Age * 1.7f + p.Life * 40)) * s.Sway * seconds;
            p.Angle += p.Spin * seconds;
        }
    }

    private static float Along(float[] values, float age)
    {
        float at = age * (values.Length - 1);
        // The limit keeps i + 1 inside the array at age 1. Sizes 1 and 0.2 at age 0.5 give 0.6. A
        // single value makes i -1, which is then not used; an empty array fails.
        int i = Math.Min((int)at, values.Length - 2);
        return values.Length == 1 ? values[0] : values[i] + (values[i + 1] - values[i]) * (at - i);
    }

    private static Colour Along(Colour[] values, float age)
    {
        if (values.Length == 1) return values[0];
        float at = age * (values.Length - 1);
        int i = Math.Min((int)at, values.Length - 2);
        return Colour.From(Vector4.Lerp(values[i].ToVector(), values[i + 1].ToVector(), at - i));
    }

    /// <summary>
    /// Place and Flight are in the object's space with IsLocal, else in the world's. Size is the
    /// full side before the factors over life; Angle and Spin are in degrees.
    /// </summary>
    private struct Particle
    {
        public Vector3 Place, Flight;
        public float Age, Life, Size, Angle, Spin;
    }
}

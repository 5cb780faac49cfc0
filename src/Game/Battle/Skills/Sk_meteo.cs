namespace Drumroad.Game.Battle.Skills;

/// <summary>Falls at a slant, and strikes where it lands. Its "rock" falls, its "landing" shows on the road.</summary>
public sealed class Sk_meteo : Component
{
    /// <summary>Units a second ahead, and how much it falls for each of them.</summary>
    public float speed = 48, slope = 0.7f;
    /// <summary>Seconds that it strikes on the road.</summary>
    public float lies = 2;

    private Vector3 directionVector;
    private float finish_delay;
    private bool falldown;

    protected override void Enabled()
    {
        directionVector = Object.Forward - slope * Object.Up;
        Object.Up = -directionVector;
        finish_delay = 0;
        Fall(true);
    }

    protected override void Update()
    {
        if (!falldown)
        {
            if ((finish_delay += Time.Delta) > lies) Object.SetActive(false);
            return;
        }
        Object.Position += directionVector * (speed * Time.Delta);
        if (Drum.HeightOf(Object.Position) > 0) return;
        Drum.Lay(Object, Object.Position);
        Fall(false);
    }

    private void Fall(bool on)
    {
        falldown = on;
        Object.Part("rock").SetActive(on);
        Object.Part("landing").SetActive(!on);
        GetComponent<Collider>()!.IsOn = !on;
    }
}

namespace Drumroad.Game.Battle.Skills;

/// <summary>A storm of blows from both sides. Its children are the blows, in turn.</summary>
public sealed class Skill_Swing : SkillObject
{
    /// <summary>How long the last blows are seen, and strike.</summary>
    private const float LastBlow = 0.2f;

    /// <summary>Seconds between the blows.</summary>
    public float delay = 0.2f;
    public int swingCount = 10;

    private float untilNext;
    private int nextSwing, count;
    private bool magicOn;

    public override void MagicStart() => (nextSwing, count, untilNext, magicOn) = (0, 0, delay, true);

    protected override void Update()
    {
        if (!magicOn) return;
        if (untilNext >= 0)
        {
            untilNext -= Time.Delta;
            return;
        }
        if (count > swingCount) End();
        else SwingOn();
    }

    private void SwingOn()
    {
        var swing = Object.Children[nextSwing].SetActive(false);
        swing.LocalPosition = new(0, 4, 7);
        swing.LocalEuler = new(0, 0, Chance.Range(-30, 30) + 180 * (count % 2));
        swing.SetActive(true);
        nextSwing = (nextSwing + 1) % Object.Children.Count;
        untilNext = ++count > swingCount ? LastBlow : delay;
    }

    private void End()
    {
        magicOn = false;
        foreach (var swing in Object.Children) swing.SetActive(false);
    }
}

namespace Drumroad.Game.Battle.Skills;

/// <summary>Turns about the drum's own axis; its parts lie on the road, a drum's radius from it.</summary>
public sealed class Skill_Rotation : SkillObject
{
    private const int EnemyPitch = -20;

    public int startRotX;
    /// <summary>Degrees a second.</summary>
    public int rotSpeed = 50;
    public float duration = 3;

    private float delay;

    public override void MagicStart()
    {
        bool isAlly = IsAlly;
        Object.Place(Drum.Centre, Maths.Euler(startRotX + (isAlly ? 0 : EnemyPitch), isAlly ? 0 : 180, 0));
        delay = 0;
    }

    protected override void Update()
    {
        if (delay >= duration)
        {
            Object.SetActive(false);
            return;
        }
        Object.Rotate(rotSpeed * Time.Delta, 0, 0);
        delay += Time.Delta;
    }
}

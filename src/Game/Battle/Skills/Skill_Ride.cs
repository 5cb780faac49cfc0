/*
 * MagicStart restarts the clip and gives the mount 1.5 seconds, which Update counts down before it
 * hides. Spawn and FootStep take no part in that count and only add effects when called.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>A mount shows up behind the caster. Its clip calls for the dust and the thuds.</summary>
public sealed class Skill_Ride : SkillObject
{
    private const float Stays = 1.5f;

    private ClipPlayer? clips;
    private float left;

    public override void MagicStart()
    {
        clips?.Stop();
        clips?.Play("robot_spawn");
        Object.Position -= Vector3.UnitZ * 2;
        left = Stays;
    }

    public void Spawn()
    {
        knights?.FogOnRotDissolve(Object.Position);
        knights?.Vibration(true);
    }

    /// <param name="side">-1 left, 1 right.</param>
    public void FootStep(int side)
    {
        // A left step, -1, puts the dust 3 to the left and 2 ahead of the mount.
        knights?.FogOnStep(Object.Position + Object.Right * (side * 3) + Object.Forward * 2, Object.Forward);
        knights?.Vibration(true);
    }

    protected override void Wake()
    {
        base.Wake();
        clips = GetComponent<ClipPlayer>();
        // Set once for all casts; at this speed a second of the clip lasts about 1.4 seconds.
        if (clips?["robot_spawn"] is { } spawn) spawn.Speed = 0.7f;
    }

    protected override void Update()
    {
        if ((left -= Time.Delta) <= 0) Object.SetActive(false);
    }
}

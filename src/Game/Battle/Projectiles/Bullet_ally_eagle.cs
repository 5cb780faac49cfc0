using System.Collections;
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Keeps with its knight, and on command climbs and dives at the target. It strikes whatever it touches.</summary>
public sealed class Bullet_ally_eagle : Striker
{
    private const float Fall = 30, TrailLength = 0.3f;

    public int skyPosY = 21;
    /// <summary>How briskly it climbs and dives.</summary>
    public int accelSpeed = 4;
    public bool explode, hitHigh;
    public Trail[] trail = [];

    private SceneObject? myParent;
    private Vector3 followPos, forwardOg;
    private bool fire;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        float side = record._isEnemyBullet ? -1 : 1;
        (followPos, forwardOg) = (new(0, 5, -2 * side), new(0, 0, 4 * side));
        (record._jump, record._explode) = (hitHigh, explode);
        myParent = script_cha?.GetKnight(record._chaIndex);
    }

    public void MagicStart() => StartRoutine(Attack(script_cha?.GetTargetObj(myBulletStat._chaIndex)));

    protected override void Start()
    {
        if (Object.Child(0)?.GetComponent<ClipPlayer>() is { } wings && wings["flap"] is { } flap) flap.Speed = 0.6f;
        Draw(0);
    }

    protected override void Disabled() => fire = false;

    protected override void Update()
    {
        if (fire || !myParent.IsAlive()) return;
        var goal = myParent.Position + followPos;
        Object.Position = Maths.Lerp(Object.Position, goal, 2 * Time.Delta);
        var look = Maths.LookRotation(goal - Object.Position + forwardOg, Vector3.UnitY) ?? myParent.Rotation;
        Object.Rotation = Maths.Lerp(Object.Rotation, look, 8 * Time.Delta);
    }

    private IEnumerator Attack(SceneObject? target)
    {
        fire = true;
        Draw(TrailLength);
        var aim = new Vector3(Object.Position.X, -10, 30);
        var top = new Vector3(aim.X, skyPosY, Object.Position.Z + (aim.Z - Object.Position.Z) * 0.3f);
        while (MathF.Abs(Object.Position.Y - top.Y) > 1)
        {
            var way = aim - Object.Position;
            Object.Position = Maths.Lerp(Object.Position, top, Time.Delta * accelSpeed);
            Face(top - Object.Position + way * 0.02f);
            yield return null;
        }

        for (float pace = 0; Object.Position.Y > aim.Y;)
        {
            if (target.IsAlive()) aim = target.Position;
            else target = script_cha?.GetTargetObj(myBulletStat._chaIndex);
            pace += Time.Delta * accelSpeed * Fall;
            var way = aim - Object.Position;
            Face(Maths.Lerp(Object.Forward, way == default ? -Vector3.UnitY : way, 5 * Time.Delta));
            Object.Position += Object.Forward * Time.Delta * pace;
            yield return null;
        }

        aim = new(aim.X, 5, (aim.Z + (myParent.IsAlive() ? myParent.Position.Z : 0)) * 0.5f);
        while (Object.Position.Y < 4)
        {
            yield return null;
            Object.Position = Maths.Lerp(Object.Position, aim, 5 * Time.Delta);
        }
        fire = false;
        Draw(0);
    }

    private void Draw(float length)
    {
        foreach (var line in trail) line.Length = length;
    }

    private void Face(Vector3 way)
    {
        if (Maths.LookRotation(way, Vector3.UnitY) is { } turn) Object.Rotation = turn;
    }
}

/*
 * Keeps a whirlwind on the knight that SetBullet finds by the record's _chaIndex; Update grows it
 * from nothing, shrinks it after Blows seconds and then switches it off.
 */
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A whirlwind that rises around its knight and dies down.</summary>
public sealed class Wind_axe : Component, IArmed
{
    private const float Blows = 1.5f;

    private SceneObject? cha1;
    private Vector3 originscale;
    private float finish_delay;

    public void SetBullet(bulletStat record) => cha1 = World.FindTag<Cha_Control>("Player")?.GetKnight(record._chaIndex);

    protected override void Wake()
    {
        // Has to be read before Enabled sets the scale to zero, since it is the size to grow to.
        originscale = Object.LocalScale;
        Object.Part<ClipPlayer>("gusts")["tornado"]!.Speed = 0.2f;
    }

    protected override void Enabled()
    {
        Object.LocalScale = default;
        finish_delay = 0;
    }

    protected override void Update()
    {
        if (cha1.IsAlive()) Object.Position = cha1.Position;
        finish_delay += Time.Delta;
        Object.LocalScale = finish_delay > Blows
            ? Maths.MoveTowards(Object.LocalScale, default, 5 * Time.Delta)
            : Maths.MoveTowards(Object.LocalScale, originscale, 3 * Time.Delta);
        // MoveTowards lands exactly on its goal, so the equality is reached.
        if (finish_delay > Blows && Object.LocalScale == default) Object.SetActive(false);
    }
}

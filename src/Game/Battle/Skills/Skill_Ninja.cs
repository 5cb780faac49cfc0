/*
 * MagicStart hides the caster and starts SlashOn, which half a second later shows the slash and
 * sets off both volleys. From then on slashOn lets Update scroll the slash's texture, until Finish
 * shows the caster again and hides the whole. SetBullet must come before a cast, as its record
 * tells which caster to hide and arms the volleys.
 */
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>The caster vanishes in smoke, a slash sweeps by and two volleys fly. Its parts are the "slash" and the "smoke".</summary>
public sealed class Skill_Ninja : SkillObject
{
    private const float aniSpeed = 2, SlashWay = 2;

    public required BulletEmitter bullet1, bullet2;

    private SceneObject slash = null!;
    private Material mymaterial = null!;
    private float dy;
    private bool slashOn;

    public override void SetBullet(bulletStat record)
    {
        foreach (var volley in (ReadOnlySpan<BulletEmitter>)[bullet1, bullet2]) volley.SetBullet(record);
        base.SetBullet(record);
    }

    public override void MagicStart()
    {
        Drum.Carry(Object, TravelAxis, 2);
        knights?.HideCharacter(myBulletStat._chaIndex, true);
        Object.Part<ParticleSystem>("smoke").Play();
        StartRoutine(SlashOn());
    }

    protected override void Wake()
    {
        base.Wake();
        slash = Object.Part("slash").SetActive(false);
        var surface = slash.GetComponent<MeshRenderer>()!;
        // Its own copy, so that scrolling the texture moves this slash and not others that share
        // the material.
        mymaterial = surface.Material = surface.Material.Copy();
    }

    protected override void Disabled()
    {
        // Hidden in mid-slash, it must still bring the caster back.
        if (slashOn) Finish();
    }

    protected override void Update()
    {
        if (!slashOn) return;
        // Counted in real time: 2 a second up to 2 gives one second of slash, whatever the pace of
        // the game.
        dy += aniSpeed * Time.RealDelta;
        if (dy >= SlashWay)
        {
            Finish();
            return;
        }
        Object.Position += Object.Forward * 0.1f * Time.Delta;
        mymaterial.TextureOffset = new(dy, 0);
    }

    private IEnumerator SlashOn()
    {
        yield return Wait.Seconds(0.5f);
        (dy, slashOn) = (0, true);
        slash.SetActive(true);
        knights?.ResetCam(3);
        foreach (var volley in (BulletEmitter[])[bullet1, bullet2])
        {
            volley.Object.SetActive(true);
            volley.Object.LocalPosition = Vector3.Zero;
            volley.MagicStart();
        }
    }

    private void Finish()
    {
        // Cleared first, since hiding the object below brings on Disabled, which would call Finish
        // again.
        slashOn = false;
        knights?.HideCharacter(myBulletStat._chaIndex, false);
        slash.SetActive(false);
        Object.SetActive(false);
    }
}

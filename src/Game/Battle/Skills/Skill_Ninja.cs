using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>The caster vanishes in smoke, a slash sweeps by and two volleys fly. The first child is the slash, the second the smoke.</summary>
public sealed class Skill_Ninja : SkillObject
{
    private const float aniSpeed = 2, SlashWay = 2;

    public required BulletEmitter bullet1, bullet2;

    private Material? mymaterial;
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
        script_cha?.HideCharacter(myBulletStat._chaIndex, true);
        Object.Child(1)?.GetComponent<ParticleSystem>()?.Play();
        StartRoutine(SlashOn());
    }

    protected override void Wake()
    {
        base.Wake();
        if (Object.Child(0)?.GetComponent<MeshRenderer>() is { } slash) mymaterial = slash.Material = slash.Material.Copy();
        Object.Child(0)?.SetActive(false);
    }

    protected override void Disabled()
    {
        if (slashOn) Finish();
    }

    protected override void Update()
    {
        if (!slashOn) return;
        dy += aniSpeed * Time.RealDelta;
        if (dy >= SlashWay)
        {
            Finish();
            return;
        }
        Object.Position += Object.Forward * 0.1f * Time.Delta;
        if (mymaterial is not null) mymaterial.TextureOffset = new(dy, 0);
    }

    private IEnumerator SlashOn()
    {
        yield return Wait.Seconds(0.5f);
        (dy, slashOn) = (0, true);
        Object.Child(0)?.SetActive(true);
        script_cha?.ResetCam(3);
        foreach (var volley in (BulletEmitter[])[bullet1, bullet2])
        {
            volley.Object.SetActive(true);
            volley.Object.LocalPosition = Vector3.Zero;
            volley.MagicStart();
        }
    }

    private void Finish()
    {
        slashOn = false;
        script_cha?.HideCharacter(myBulletStat._chaIndex, false);
        Object.Child(0)?.SetActive(false);
        Object.SetActive(false);
    }
}

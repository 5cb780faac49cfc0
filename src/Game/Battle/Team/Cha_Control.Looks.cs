namespace Drumroad.Game.Battle.Team;

/// <summary>How fighters are shown: their light, see-through or hidden.</summary>
public sealed partial class Cha_Control
{
    private const float GhostShare = 0.35f;

    private ToonLook defaultToonTex => nightTime ? ToonLook.Night : ToonLook.Day;

    public void ColorChange(int chaIndex, ToonLook look) => look.Apply(cha[chaIndex]._body);

    /// <summary>Makes a fighter see-through, or solid again.</summary>
    private void ClearCharacter(int chaIndex, bool on)
    {
        if (!cha[chaIndex]._body.IsAlive()) return;
        foreach (var renderer in cha[chaIndex]._body!.GetComponentsBelow<MeshRenderer>())
        {
            var material = renderer.Material;
            material.Shade = on ? Shade.Glass : Shade.Toon;
            material.Tint = material.Tint with { A = on ? (byte)(GhostShare * 255) : (byte)255 };
            (material.HasOutline, material.CastsShadow) = (!on, !on);
        }
    }

    /// <summary>Hides or shows body and shadow, for effects that take the knight's place.</summary>
    public void HideCharacter(int chaIndex, bool on)
    {
        if (!ultimateSkill_ing_ally) ResetCam(3);
        var fighter = cha[chaIndex];
        if (fighter._body.IsAlive())
            foreach (var renderer in fighter._body.GetComponentsBelow<MeshRenderer>()) renderer.IsOn = !on;
        if (fighter._shadow.IsAlive()) fighter._shadow.SetActive(!on);
    }

    /// <summary>Ends a held pose.</summary>
    private void ResetMotion(int chaIndex)
    {
        var fighter = cha[chaIndex];
        if (fighter._ultimateSkillOn) return;
        fighter._fixPos = fighter._attackStop = false;
        fighter._lookWeight = 1;
        fighter._anim?.SetLayerWeight(1, 1);
    }

    /// <summary>Event of the casting clip: the darkness goes and the view returns.</summary>
    public void ResetAction(int chaIndex)
    {
        if (burstOn) BurstModeOff();
        if (!cha[chaIndex]._isEnemy) ResetCam(3);
    }
}

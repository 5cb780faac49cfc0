using Drumroad.Engine.Animation;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Tables;

namespace Drumroad.Gallery;

/// <summary>"knight/Wizard": a job's first outfit with drawn weapons and its battle moves, to look at clips.</summary>
internal static class DressedKnight
{
    [TemplateFamily("knight/")]
    private static SceneObject? Build(string job)
    {
        if (AssetManager.Instance.KnightList.Find(k => k._resName.Equals(job, StringComparison.OrdinalIgnoreCase)) is not { } row) return null;
        var body = Templates.Create($"CharacterBody/body_{row._resName}1")!;
        var head = body.Find(KnightRig.HeadDummy)!;
        foreach (string path in new[] { "CharacterFace/face_" + row._resName, $"CharacterHead/hair_{row._resName}1" })
            if (Templates.Create(path, head) is { } part) part.LocalPosition = new(0, 0, -0.1f);
        foreach (var (weapon, hand, grip) in new[] { (row._weaponName_R, KnightRig.HandR, KnightRig.GripR), (row._weaponName_L, KnightRig.HandL, KnightRig.GripL) })
        {
            body.Find(hand)!.LocalScale = new(row._sex == 1 ? 0.7f : 0.8f);
            if (weapon != "" && Templates.Create($"Weapon/wp_{weapon}1", body.Find(grip)) is { } held) held.LocalScale = new(1.25f);
        }
        body.Add(new Animator { Controller = KnightMotions.Find("animator/ani_stage_" + row._resName) });
        return body;
    }
}

using Drumroad.Game.Art.Story;

namespace Drumroad.Gallery;

/// <summary>"knight/Wizard": a job's first outfit with drawn weapons and its battle moves, to look at clips.</summary>
internal static class DressedKnight
{
    [TemplateFamily("knight/")]
    private static SceneObject? Build(string job) =>
        AssetManager.Instance.KnightList.Find(k => k._resName.Equals(job, StringComparison.OrdinalIgnoreCase)) is null ? null : Hero.Make(job);
}

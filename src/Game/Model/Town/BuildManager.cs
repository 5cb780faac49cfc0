/*
 * Makes the town's buildings one of the PlayerData owners; its four hooks have empty bodies.
 */
namespace Drumroad.Game.Model.Town;

/// <summary>The buildings of the town.</summary>
public sealed partial class BuildManager : PlayerData<BuildManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

/*
 * Makes the store of equipment one of the PlayerData owners; its four hooks have empty bodies.
 */
namespace Drumroad.Game.Model.Equipment;

/// <summary>The equipment that the player owns.</summary>
public sealed partial class InvenManager : PlayerData<InvenManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

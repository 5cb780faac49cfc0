/*
 * Makes the list of friends one of the PlayerData owners; its four hooks run without effect.
 */
namespace Drumroad.Game.Model.People;

/// <summary>The player's friends.</summary>
public sealed partial class FriendManager : PlayerData<FriendManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

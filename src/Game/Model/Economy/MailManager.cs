/*
 * Makes the mailbox one of the PlayerData owners, with four hooks that do nothing when called.
 */
namespace Drumroad.Game.Model.Economy;

/// <summary>The mailbox.</summary>
public sealed partial class MailManager : PlayerData<MailManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

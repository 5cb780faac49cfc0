/*
 * Makes the knights one of the PlayerData owners; the four hooks here leave all state untouched.
 */
namespace Drumroad.Game.Model.Knights;

/// <summary>The player's knights and their teams.</summary>
public sealed partial class KnightManager : PlayerData<KnightManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

/*
 * Makes the daily dungeons one of the PlayerData owners; its four hooks have empty bodies.
 */
namespace Drumroad.Game.Model.Runs;

/// <summary>The dungeons of the day.</summary>
public sealed partial class DailyDungeonManager : PlayerData<DailyDungeonManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

namespace Drumroad.Game.Model.Runs;

/// <summary>The missions of the day, and achievements.</summary>
public sealed partial class AchiveManager : PlayerData<AchiveManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

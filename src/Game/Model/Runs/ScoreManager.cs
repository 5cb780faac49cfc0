namespace Drumroad.Game.Model.Runs;

/// <summary>Scores and stars of the stages.</summary>
public sealed partial class ScoreManager : PlayerData<ScoreManager>
{
    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

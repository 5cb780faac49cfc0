namespace Drumroad.Game.Model.People;

/// <summary>The opponents of the day.</summary>
public sealed partial class PvpManager : PlayerData<PvpManager>
{
    /// <summary>How many opponents there are.</summary>
    public int GetCountPvp() => throw new NotImplementedException();

    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}

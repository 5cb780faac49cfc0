namespace Drumroad.Game.Battle.Modes;

/// <summary>What the display shows in a mode, where that differs from a plain stage.</summary>
public sealed record HudStyle
{
    public bool ShowsGold { get; init; } = true;
    /// <summary>Knights that are only lent have no portrait; their heads stand in.</summary>
    public bool ShowsPortraits { get; init; } = true;
    /// <summary>A click on a portrait casts its ultimate.</summary>
    public bool HasUltimateButtons { get; init; } = true;
    public bool HasAutoSwitch { get; init; } = true;
    /// <summary>The score and the magic stones, in place of combos and the numbers of wounds.</summary>
    public bool ShowsScore { get; init; }
    /// <summary>The warning tells a halfway boss from the last one and from a master.</summary>
    public bool RanksBosses { get; init; }
    /// <summary>The boss's hit points lie in many layers.</summary>
    public bool HasLayeredBoss { get; init; }
    /// <summary>The template of the gauge of what is escorted.</summary>
    public string? ChargeGauge { get; init; }
}

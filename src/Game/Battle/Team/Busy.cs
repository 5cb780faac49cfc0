namespace Drumroad.Game.Battle.Team;

/// <summary>What a fighter is in the middle of. It may be several things at once, and each of them ends by itself.</summary>
[Flags]
public enum Busy
{
    Casting = 1,
    /// <summary>Its extra attack waits for a chance, then runs.</summary>
    Gathering = 1 << 1,
    Bursting = 1 << 2,
    /// <summary>Gets out of a shot's way, mostly with a roll or a leap.</summary>
    Dodging = 1 << 3,
    Rolling = 1 << 4,
    /// <summary>Takes a blow. On its own it also stands still for it.</summary>
    Blocking = 1 << 5,
    Reeling = 1 << 6,
    /// <summary>A boss enters.</summary>
    Watching = 1 << 7,
    /// <summary>Rushes through a stage that it knows.</summary>
    Rushing = 1 << 8,
    /// <summary>Has just got up again.</summary>
    Rising = 1 << 9,

    /// <summary>Cannot be hit.</summary>
    Armoured = Casting | Dodging | Watching | Rushing | Rising,
    /// <summary>Does not shoot.</summary>
    HoldingFire = Casting | Bursting | Rolling | Blocking | Reeling | Watching | Rushing,
    /// <summary>Keeps its place.</summary>
    Rooted = Casting | Rolling | Reeling,
    /// <summary>Neither aims nor looks at its target.</summary>
    Posing = Casting | Bursting | Rolling | Blocking | Reeling | Rushing,
}

namespace Drumroad.Game.Art.Motion;

/// <summary>
/// What an animator takes hold of in a knight. Places and angles are in the body's space: x to the figure's right, y up, z ahead.
/// </summary>
internal enum Part
{
    /// <summary>Shift from standing upright.</summary>
    Hips,
    /// <summary>Angles (pitch, yaw, roll); a positive pitch bends forward, a positive yaw turns to the figure's right.</summary>
    HipsTurn,
    /// <summary>Angles from the world's upright, whatever the hips do. So the head stays level by itself.</summary>
    Chest, Head,
    /// <summary>The wrist's place. The chest carries it along: it is where the wrist would be with the chest upright.</summary>
    HandR, HandL,
    /// <summary>Where a held weapon points, carried by the chest too. Zero leaves the fist in line with the arm.</summary>
    BladeR, BladeL,
    /// <summary>How far along the right hand's weapon the left one holds it too; zero leaves the left hand free.</summary>
    Grasp,
    /// <summary>To which side the elbow bends.</summary>
    ElbowR, ElbowL,
    /// <summary>The ankle's place.</summary>
    FootR, FootL,
    /// <summary>Angles of the sole.</summary>
    SoleR, SoleL,
    /// <summary>Degrees that the cape lifts behind, sways aside, and its hem lifts further.</summary>
    Cape,
    /// <summary>Angles by which the finished pose is turned as one piece about its middle: rolls, spins, falls.</summary>
    Tumble,
    /// <summary>Shift of the finished pose: jumps.</summary>
    Lift,
}

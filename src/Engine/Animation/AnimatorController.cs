namespace Drumroad.Engine.Animation;

/// <summary>A condition on a parameter: its value lies between two bounds, or its trigger was fired.</summary>
public readonly record struct When(string Parameter, float Least, float Most, bool IsTrigger = false)
{
    public static When On(string flag) => new(flag, 0.5f, float.PositiveInfinity);
    public static When Off(string flag) => new(flag, float.NegativeInfinity, 0.5f);
    public static When Is(string number, int value) => new(number, value - 0.5f, value + 0.5f);
    public static When Over(string number, float value) => new(number, value, float.PositiveInfinity);
    public static When Under(string number, float value) => new(number, float.NegativeInfinity, value);
    /// <summary>Taking the way uses the trigger up.</summary>
    public static When Fired(string trigger) => new(trigger, 0.5f, float.PositiveInfinity, true);
}

/// <summary>A way to another state that is taken by itself: once all conditions hold, and not before a part of the present state has passed.</summary>
public sealed record Transition(string To, float Seconds, params When[] Conditions)
{
    /// <summary>1 is the end of the clip.</summary>
    public float After { get; init; }
}

/// <summary>A named movement: nothing, one clip, or clips mixed by a float parameter and kept in step.</summary>
public sealed class AnimatorState
{
    public AnimatorState(string name, Clip? clip = null) => (Name, Clips) = (name, clip is null ? [] : [(0, clip)]);
    public AnimatorState(string name, string parameter, params (float At, Clip Clip)[] clips) => (Name, Parameter, Clips) = (name, parameter, clips);

    public string Name { get; }
    public string? Parameter { get; }
    public (float At, Clip Clip)[] Clips { get; }
    public float Speed { get; init; } = 1;
    /// <summary>Seconds in which the pose slides over when the state is played by name.</summary>
    public float Entry { get; init; } = 0.08f;
    public Transition[] Next { get; init; } = [];

    public bool Loops => Clips.Length == 0 || Clips[0].Clip.Loops;
}

/// <summary>States of which one shows at a time; the first is the one to begin with. A layer's clips cover the layers before it, bone by bone.</summary>
public sealed class AnimatorLayer(params AnimatorState[] states)
{
    public AnimatorState[] States => states;
    public float Weight { get; init; } = 1;
    /// <summary>Ways that are open from every other state.</summary>
    public Transition[] Always { get; init; } = [];
}

/// <summary>What an <see cref="Animator"/> can do. Shared by all who move alike.</summary>
public sealed class AnimatorController(params AnimatorLayer[] layers)
{
    public AnimatorLayer[] Layers => layers;
    /// <summary>The bones that turn the upper body to what it looks at, from below to above.</summary>
    public string[] BodyBones { get; init; } = [];
    public string[] HeadBones { get; init; } = [];
}

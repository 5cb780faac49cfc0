using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Runs its actions when it is clicked. It yields under the finger and sounds through <see cref="AnyClicked"/>.</summary>
public sealed class Button : Component
{
    private const float Squeezed = .92f, SqueezeSpeed = 1.6f;

    private readonly List<Delegate> actions = [];
    private HitArea area = null!;
    private float squeeze = 1;
    private bool isDown;

    /// <summary>The name of the sound that a click makes; empty for none.</summary>
    public string Sound { get; set; } = "click";
    /// <summary>What it stands for among its neighbours, for handlers that serve a whole row: a place, a tab, the id of a thing.</summary>
    public long Index { get; set; }
    /// <summary>What yields under the finger; the button's own object by default.</summary>
    public SceneObject? Face { get; set; }

    /// <summary>The button whose actions are running.</summary>
    public static Button? Current { get; private set; }
    /// <summary>Told of every click before the button's own actions run.</summary>
    public static event Action<Button>? AnyClicked;

    public HitArea Area => area ??= Object.GetOrAdd<HitArea>();
    /// <summary>Whether it can be pressed; it looks the same.</summary>
    public bool IsEnabled { get => Area.IsOn; set => Area.IsOn = value; }

    /// <summary>Adds an action; the same one twice counts once.</summary>
    public Button OnClick(Action<Button> action) => Add(action);
    public Button OnClick(Action action) => Add(action);

    /// <summary>Does what a click does.</summary>
    public void Click()
    {
        var outer = Current;
        Current = this;
        try
        {
            AnyClicked?.Invoke(this);
            foreach (var action in actions.ToArray())
            {
                if (action is Action<Button> told) told(this);
                else ((Action)action)();
            }
        }
        finally
        {
            Current = outer;
        }
    }

    protected override void Wake()
    {
        Area.Pressed += down => isDown = down;
        Area.Clicked += Click;
    }

    protected override void Disabled()
    {
        isDown = false;
        Squeeze(1);
    }

    protected override void Update()
    {
        float target = isDown ? Squeezed : 1;
        if (squeeze != target) Squeeze(Maths.MoveTowards(squeeze, target, SqueezeSpeed * Time.RealDelta));
    }

    private void Squeeze(float to)
    {
        if (to == squeeze) return;
        var face = Face ?? Object;
        face.LocalScale *= to / squeeze;
        squeeze = to;
    }

    private Button Add(Delegate action)
    {
        if (!actions.Contains(action)) actions.Add(action);
        return this;
    }
}

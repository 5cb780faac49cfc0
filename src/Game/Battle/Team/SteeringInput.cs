namespace Drumroad.Game.Battle.Team;

/// <summary>
/// One finger steers: dragging anywhere moves the leading knight aside from where it stood, lifting leaves the knights to themselves,
/// a short tap casts. It also sets the pace at which the knights look for targets. Each mode has one of these, until the stage ends.
/// </summary>
public abstract class SteeringInput : Component
{
    private const float SearchEvery = 0.1f, LongestTap = 0.1f;
    /// <summary>Units of the road for a drag over the whole screen, at the usual sensitivity.</summary>
    private const float FullDrag = 40;

    private float sensitivity = DEFINE.DEF_CONTROLSENSITIVITY;
    private float startX, knightX, held;
    private int sideLimit = 9;

    protected Cha_Control knights { get; private set; } = null!;
    /// <summary>The player steers.</summary>
    public bool keydown { get; private set; }
    /// <summary>Where the player last steered to.</summary>
    protected float mainAllyPosX { get; private set; }
    protected float delay_retarget { private get; set; } = 3;
    /// <summary>Whether a screen that closes at the touch uses it up.</summary>
    protected virtual bool ScreensTakeTouch => true;

    public void SetSideLimit(int value) => sideLimit = value;
    public void SetControlSensitivity(float value) => sensitivity = value;
    /// <summary>The stage is over.</summary>
    public void ControlStop() => Object.Remove(this);

    protected abstract void Search();
    protected abstract bool Grip();
    protected virtual void Steer(float x) => knights.SetMainAllyPosX(x);
    protected abstract void LetGo();
    protected virtual void Tap() { }

    protected override void Wake() => knights = GetComponent<Cha_Control>()!;
    protected override void Start() => sensitivity = Crypto.GetPrefsFloat("controlSensitivity", DEFINE.DEF_CONTROLSENSITIVITY);

    protected override void Update()
    {
        if (keydown && !knights.GetControlEnable()) Leave();
        else if (!Input.IsDown) End();
        else if (keydown) Drag();
        else Begin();

        if (delay_retarget < 0)
        {
            delay_retarget = SearchEvery;
            Search();
        }
        else delay_retarget -= Time.Delta;
    }

    private void Begin()
    {
        if (Touch.Pressed is not null) return;
        if (knights.Display.HasOpenScreen && ScreensTakeTouch) return;
        if (Time.Scale == 0 || !Grip()) return;
        keydown = true;
        (startX, knightX, held) = (Input.Pointer.X, knights.GetMainChaPos().X, 0);
    }

    private void Drag()
    {
        // Slow motion does not make a drag a tap.
        held += Time.RealDelta;
        float x = knightX + (Input.Pointer.X - startX) * (sensitivity + 0.5f) / Screen.Width * FullDrag;
        if (MathF.Abs(x) > sideLimit)
        {
            // The drag begins anew at the edge, so that the way back counts at once.
            x = MathF.CopySign(sideLimit, x);
            (knightX, startX) = (x, Input.Pointer.X);
        }
        Steer(mainAllyPosX = x);
    }

    private void End()
    {
        if (!keydown) return;
        Leave();
        if (held < LongestTap) Tap();
    }

    private void Leave()
    {
        keydown = false;
        LetGo();
    }
}

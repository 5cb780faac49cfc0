/*
 * Runs one knight's frame: the shadow and the gaze dummy follow the body, the gaze weight is
 * eased, and then the knight either walks by its own choice or only turns its gaze while something
 * else moves it. SetKnightPlayer comes first, since Update does nothing without a player; SetAIOn
 * then picks the mode and creates the dummy and the shadow. Update turns the dummy through
 * LookDummyRotation, and Aim points the head at its "seen" part.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Battle;

namespace Drumroad.Game.House.Strip;

/// <summary>A knight at home: it looks about, pulls faces, and walks to what it has chosen unless the player steers it.</summary>
public abstract partial class StripKnight : Component
{
    private const float BodyHeight = 5, ShadowHeight = 0.02f;
    private const float Highest = 10;
    private static readonly ToonLook lanternlit = new(Colour.Rgb(0xfff4e4));

    protected SceneObject myTransform = null!;
    protected Animator myAnim = null!;
    protected KnightPlayer? player;
    protected SceneObject? lookObj;
    protected float lookWeight;
    protected bool aiOn;
    private Emotion? face;
    private AudioClip? voice_speech;
    private SceneObject? d_look, shadow;
    /// <summary>
    /// Follows lookWeight a little each frame, so that the head doesn't snap to a new target.
    /// </summary>
    private float currentWeight;
    private bool nightTime, outDoor;

    /// <summary>Whether it stands elsewhere to be looked at. Until it is back, neither its own will nor the player moves it.</summary>
    public virtual bool IsOnShow => false;

    /// <summary>Where its pet floats, from the knight: on whichever side it is already.</summary>
    public virtual Vector3 PetPlace(bool isLeft) => new(isLeft ? 2 : -2, 1, -2);

    protected abstract StripControl strip { get; }
    /// <summary>
    /// True only for the main knight, and only while its code is the one set as riding; walking
    /// motions are then left out.
    /// </summary>
    protected bool IsRiding => player == strip.mainKnightPlayer && player?.code == KnightManager.Instance.GetRideKnightCode();

    public KnightPlayer? GetKnightPlayer() => player;
    public AudioClip? GetVoice() => voice_speech;

    public void SetKnightPlayer(KnightPlayer knight, bool night)
    {
        player = knight;
        face = knight.face?.GetComponent<Emotion>();
        voice_speech = Sounds.Find($"soundEf/speech_{knight.GetJobIndex()}");
        if (night) StartRoutine(NightFalls());
    }

    /// <summary>Hands the knight to this behaviour, or takes it away for the player to steer.</summary>
    public virtual void SetAIOn(bool on)
    {
        // Set before ResetColliderRadius, which reads it: 0.7 for a knight with its own will, 1.2
        // for a steered one.
        aiOn = on;
        delay_move = 0;
        // The walk reckons from mypos, so it is taken anew from the body, which may have been
        // moved meanwhile.
        mypos = myTransform.Position with { Y = 0 };
        // Created once and kept, so switching modes back and forth adds no second dummy or shadow.
        d_look ??= strip.CreatLookDummy();
        shadow ??= Templates.Create(strip.shadow);
        ResetColliderRadius();
        if (!on)
        {
            player?.SetAction(eKnightActionType.NONE);
            // From now on TakeSpot makes the knight walk to its spot instead of placing it there
            // at once.
            isFirstTime = false;
            return;
        }
        if (!IsRiding) myAnim.CrossFade("MoveAction", 0);
        JudgeRandomAction();
    }

    public void SetColliderRadius(float r)
    {
        if (GetComponent<CapsuleCollider>() is { } body) (body.Radius, body.Height) = (r, BodyHeight);
    }

    public void ResetColliderRadius() => SetColliderRadius(aiOn ? 0.7f : 1.2f);

    public void SetLookObj(SceneObject? target) => lookObj = target;
    public void SetLookWeight(int weight) => lookWeight = weight;
    /// <summary>
    /// Drops the gaze at once, but lookWeight stays, so the gaze grows back unless that is 0 too.
    /// </summary>
    public void SetLookWeightDirect() => currentWeight = 0;

    /// <summary>Turns the eyes to a side of the screen for so many seconds; no direction, straight ahead.</summary>
    public void LookSide(Vector3 dir, float seconds)
    {
        if (face is null) return;
        if (dir == Vector3.Zero) face.ResetLook();
        else StartRoutine(dir.X < 0 ? face.LookRight(seconds) : face.LookLeft(seconds));
    }

    public void EmotionAction(eEmotionKind kind, float seconds) => face?.EmotionOn(kind, seconds);
    public void ResetEmotion() => face?.ResetEmotion();

    public void MoveModeOn(bool on) => myAnim.SetFloat("Move_speed", on ? StrollMix : 0);

    /// <summary>Light of the lanterns on a knight that steps out at night.</summary>
    public void SetOutDoor(bool @out)
    {
        // Only a change of side repaints the parts. As outDoor starts false, a knight first seen
        // indoors keeps the look it has.
        if (!nightTime || @out == outDoor) return;
        outDoor = @out;
        var look = @out ? lanternlit : ToonLook.Day;
        var knight = player;
        SceneObject?[] parts = [myTransform.Part("figure"), knight?.hair, knight?.face, knight?.glass, knight?.wing, knight?.weapon_L, knight?.weapon_R];
        foreach (var part in parts) look.Apply(part);
    }

    protected override void Wake()
    {
        myTransform = Object;
        myAnim = GetComponent<Animator>()!;
    }

    protected override void Destroyed()
    {
        d_look?.Destroy();
        shadow?.Destroy();
    }

    protected override void Update()
    {
        if (player is null) return;
        float x = myTransform.Position.X;
        if (nightTime) SetOutDoor(IsOutdoors(x));
        if (shadow.IsAlive()) shadow.Position = new(x, ShadowHeight, myTransform.Position.Z);
        if (d_look.IsAlive() && player.face is { } face) d_look.Position = face.Position;
        // Closes a share of the gap: at 0.02 seconds a frame that is a tenth, so from 0 towards 1
        // it goes 0.1, then 0.19.
        currentWeight = Maths.Lerp(currentWeight, lookWeight, 5 * Time.Delta);
        if (!aiOn || IsOnShow)
        {
            LookDummyRotation(lookObj.IsAlive() ? lookObj.Position : strip.RandomLookPos());
            return;
        }
        float passing = LookAround();
        // Above this height the knight stays where it is, though its gaze has already been
        // updated.
        if (myTransform.Position.Y > Highest) return;
        if (objImpact) Stay();
        else Walk(passing);
    }

    protected override void Aim()
    {
        if (d_look.IsAlive() && currentWeight > 0.01f) myAnim.LookAt(d_look.Part("seen").Position, currentWeight, 0, 1, 0.5f);
    }

    protected abstract bool IsOutdoors(float x);

    protected void LookDummyRotation(Vector3 p)
    {
        // The share is capped at 1, so a long frame ends on the target: 0.3 seconds would give
        // 1.5. Without a direction the dummy keeps its rotation.
        if (d_look.IsAlive() && Maths.LookRotation(p - d_look.Position, Vector3.UnitY) is { } turn)
            d_look.Rotation = Quaternion.Slerp(d_look.Rotation, turn, MathF.Min(1, 5 * Time.Delta));
    }

    private IEnumerator NightFalls()
    {
        // Until both waits are over nightTime is false, and SetOutDoor leaves the knight's look
        // alone.
        yield return null;
        yield return null;
        nightTime = true;
    }
}

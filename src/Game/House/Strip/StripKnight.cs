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
    protected KnightPlayer? pKnightPlayer;
    protected SceneObject? lookObj;
    protected float lookWeight;
    protected bool aiOn;
    private Emotion? script_emotion;
    private AudioClip? voice_speech;
    private SceneObject? d_look, c_shadow;
    private float cur_lookWeight;
    private bool nightTime, outDoor;

    /// <summary>Whether it stands elsewhere to be looked at. Until it is back, neither its own will nor the player moves it.</summary>
    public virtual bool IsOnShow => false;

    /// <summary>Where its pet floats, from the knight: on whichever side it is already.</summary>
    public virtual Vector3 PetPlace(bool isLeft) => new(isLeft ? 2 : -2, 1, -2);

    protected abstract StripControl script_cha { get; }
    protected bool IsRiding => pKnightPlayer == script_cha.mainKnightPlayer && pKnightPlayer?.code == KnightManager.Instance.GetRideKnightCode();

    public KnightPlayer? GetKnightPlayer() => pKnightPlayer;
    public AudioClip? GetVoice() => voice_speech;

    public void SetKnightPlayer(KnightPlayer knight, bool night)
    {
        pKnightPlayer = knight;
        script_emotion = knight.face?.GetComponent<Emotion>();
        voice_speech = Sounds.Find($"soundEf/speech_{knight.GetJobIndex()}");
        if (night) StartRoutine(NightFalls());
    }

    /// <summary>Hands the knight to this behaviour, or takes it away for the player to steer.</summary>
    public virtual void SetAIOn(bool on)
    {
        aiOn = on;
        delay_move = 0;
        mypos = myTransform.Position with { Y = 0 };
        d_look ??= script_cha.CreatLookDummy();
        c_shadow ??= Templates.Create(script_cha.shadow);
        ResetColliderRadius();
        if (!on)
        {
            pKnightPlayer?.SetAction(eKnightActionType.NONE);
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
    public void SetLookWeightDirect() => cur_lookWeight = 0;

    /// <summary>Turns the eyes to a side of the screen for so many seconds; no direction, straight ahead.</summary>
    public void LookSide(Vector3 dir, float seconds)
    {
        if (script_emotion is null) return;
        if (dir == Vector3.Zero) script_emotion.ResetLook();
        else StartRoutine(dir.X < 0 ? script_emotion.LookRight(seconds) : script_emotion.LookLeft(seconds));
    }

    public void EmotionAction(eEmotionKind kind, float seconds) => script_emotion?.EmotionOn(kind, seconds);
    public void ResetEmotion() => script_emotion?.ResetEmotion();

    public void MoveModeOn(bool on)
    {
        myAnim.SetBool("move_mode", on);
        myAnim.SetFloat("Move_speed", on ? StrollMix : 0);
    }

    /// <summary>Light of the lanterns on a knight that steps out at night.</summary>
    public void SetOutDoor(bool @out)
    {
        if (!nightTime || @out == outDoor) return;
        outDoor = @out;
        var look = @out ? lanternlit : ToonLook.Day;
        var knight = pKnightPlayer;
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
        c_shadow?.Destroy();
    }

    protected override void Update()
    {
        if (pKnightPlayer is null) return;
        float x = myTransform.Position.X;
        if (nightTime) SetOutDoor(IsOutdoors(x));
        if (c_shadow.IsAlive()) c_shadow.Position = new(x, ShadowHeight, myTransform.Position.Z);
        if (d_look.IsAlive() && pKnightPlayer.face is { } face) d_look.Position = face.Position;
        cur_lookWeight = Maths.Lerp(cur_lookWeight, lookWeight, 5 * Time.Delta);
        if (!aiOn || IsOnShow)
        {
            LookDummyRotation(lookObj.IsAlive() ? lookObj.Position : script_cha.RandomLookPos());
            return;
        }
        float passing = LookAround();
        if (myTransform.Position.Y > Highest) return;
        if (objImpact) Stay();
        else Walk(passing);
    }

    protected override void Aim()
    {
        if (d_look.IsAlive() && cur_lookWeight > 0.01f) myAnim.LookAt(d_look.Part("seen").Position, cur_lookWeight, 0, 1, 0.5f);
    }

    protected abstract bool IsOutdoors(float x);

    protected void LookDummyRotation(Vector3 p)
    {
        if (d_look.IsAlive() && Maths.LookRotation(p - d_look.Position, Vector3.UnitY) is { } turn)
            d_look.Rotation = Quaternion.Slerp(d_look.Rotation, turn, MathF.Min(1, 5 * Time.Delta));
    }

    private IEnumerator NightFalls()
    {
        yield return null;
        yield return null;
        nightTime = true;
    }
}

namespace Drumroad.Game.House.Town;

/// <summary>On show the knight stands still, with empty hands. Its life in the town waits, and goes on where it was.</summary>
public partial class Cha_AI_House
{
    private const float ShowRadius = 2, ShowTurn = 10;
    /// <summary>The share of the camera's way aside that the pet comes along, to stay in the picture.</summary>
    private const float PetDrift = .5f;
    /// <summary>Where the pet waits: before the wings on show, and out of the way in a story.</summary>
    private static readonly Vector3 beforeWings = new(1.7f, -0.5f, 2), behind = new(0, 0.4f, -2.4f);

    /// <summary>Where it stood in the town, as long as it is away from there.</summary>
    private (Vector3 Place, Quaternion Facing)? left;

    public override bool IsOnShow => left is not null;

    public override Vector3 PetPlace(bool isLeft) =>
        IsOnShow ? beforeWings with { X = beforeWings.X + PetDrift * strip.cam_extra!.Position.X }
        : strip.IsStoryOn() ? behind
        : base.PetPlace(isLeft);

    public void StepUp(Vector3 podium, SceneObject? viewer)
    {
        left ??= (myTransform.Position, myTransform.Rotation);
        myTransform.Place(podium, Quaternion.Identity);
        PickWorkToolOff();
        ResetEmotion();
        SetLookObj(viewer);
        SetLookWeight(1);
        SetColliderRadius(ShowRadius);
        MoveModeOn(false);
        myAnim.CrossFade("MoveAction", 0.1f);
    }

    public void StepDown()
    {
        if (left is not { } home) return;
        left = null;
        myTransform.Place(home.Place, home.Facing);
        PickWorkToolOff();
        SetLookObj(null);
        ResetColliderRadius();
        myAnim.Play("MoveAction");
        MoveModeOn(true);
        if (aiOn && objImpact) ActiveObjImpact();
    }

    protected override void Update()
    {
        base.Update();
        if (IsOnShow && !strip.CloseUp.rotationMode) Turn(Quaternion.Identity, ShowTurn);
    }
}

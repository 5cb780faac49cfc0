using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Pets;

namespace Drumroad.Game.House.Strip;

/// <summary>Lets a pet float after its knight. To the cameras both are one figure.</summary>
public sealed class PetMove_House : Component
{
    private const float Size = 0.8f, Pace = 0.3f, FirstDistance = 5;
    /// <summary>Units between two frames that nobody walks. Whoever is put somewhere has its pet along.</summary>
    private const float Leap = 5;

    private KnightPlayer owner = null!;
    private SceneObject? shadow;
    private Vector3 followed;

    /// <summary>Sets a pet down beside its knight, in place of the one before; null when there is no such model.</summary>
    public static SceneObject? LoadPet_House(AssetEquipData row, KnightPlayer player)
    {
        RemovePet(player.pet);
        if (Templates.Create("Pet/" + player.ShownPet(row)._resName) is not { } pet) return null;
        var shadow = PetShadow.Create();
        pet.SetLayer(Layers.Knight);
        shadow.SetLayer(Layers.Knight);
        pet.Add(new PetMove_House { owner = player, shadow = shadow, followed = player.body?.Position ?? default });
        if (player.body is { } body) pet.Position = body.Position + new Vector3(FirstDistance, 0, 0);
        return pet;
    }

    public static void RemovePet(SceneObject? pet) => pet?.GetComponent<PetMove_House>()?.DestroyObj();

    public void DestroyObj()
    {
        shadow?.Destroy();
        Object.Destroy();
    }

    protected override void Wake() => Object.LocalScale *= Size;

    protected override void Start()
    {
        if (GetComponent<ClipPlayer>() is not { } player) return;
        if (player["run"] is { } run) run.Speed = Pace;
        player.Play("run");
    }

    protected override void Update()
    {
        if (owner.body is not { } cha) return;
        var goal = cha.Position + (cha.GetComponent<StripKnight>()?.PetPlace(Object.Position.X > cha.Position.X) ?? default);
        if (Vector3.Distance(cha.Position, followed) > Leap) Object.Position = goal;
        followed = cha.Position;
        var way = goal - Object.Position;
        // Far to go, it rises.
        Object.Position = Maths.Lerp(Object.Position, goal + new Vector3(0, MathF.Abs(way.X), 0), 3 * Time.Delta);
        var facing = MathF.Abs(way.X) > 1 && Maths.LookRotation(way, Vector3.UnitY) is { } turn ? turn : Quaternion.Identity;
        Object.Rotation = Quaternion.Slerp(Object.Rotation, facing, MathF.Min(1, 5 * Time.Delta));
        if (shadow.IsAlive()) shadow.Position = new(Object.Position.X, 0.2f, Object.Position.Z);
    }
}

using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Town;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Loads the knights' pets, for the road and for the town.</summary>
public sealed class Pet_Control : Component
{
    private const float ShadowRadius = 1;

    /// <summary>The pet of a fighter; null when there is no such model.</summary>
    public SceneObject? LoadPet_Stage(AssetEquipData row, KnightPlayer player, int chaIndex, bool isEnemy)
    {
        row = player.ShownPet(row);
        player.pet?.Destroy();
        if (Templates.Create("Pet/" + row._resName) is not { } pet) return null;
        pet.Add<PetMove_Stage>().InitPet(isEnemy, chaIndex, row._grade, player, isEnemy ? null : Shadow());
        return pet;
    }

    public SceneObject? LoadPet_House(AssetEquipData row, KnightPlayer player)
    {
        RemovePet(player.pet);
        if (Templates.Create("Pet/" + player.ShownPet(row)._resName) is not { } pet) return null;
        var follower = pet.Add<PetMove_House>();
        follower.SetCha(player.body);
        follower.SetShadow(Shadow());
        if (player.body is { } body) pet.Position = body.Position + new Vector3(5, 0, 0);
        return pet;
    }

    /// <summary>Takes a pet of the town away.</summary>
    public void RemovePet(SceneObject? pet) => pet?.GetComponent<PetMove_House>()?.DestroyObj();

    private static SceneObject Shadow()
    {
        var spot = new SceneObject("petShadow");
        spot.Add(new BlobShadow { Radius = ShadowRadius });
        return spot;
    }
}

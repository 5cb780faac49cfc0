using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Pets;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Loads the knights' pets for the road.</summary>
public sealed class Pet_Control : Component
{
    /// <summary>The pet of a fighter; null when there is no such model.</summary>
    public SceneObject? LoadPet_Stage(AssetEquipData row, KnightPlayer player, int chaIndex, bool isEnemy)
    {
        row = player.ShownPet(row);
        player.pet?.Destroy();
        if (Templates.Create("Pet/" + row._resName) is not { } pet) return null;
        pet.Add<PetMove_Stage>().InitPet(isEnemy, chaIndex, row._grade, player, isEnemy ? null : PetShadow.Create());
        return pet;
    }
}

/*
 * Checks the pet that comes along with a knight: that its shot flies out and vanishes with it, and
 * which model it wears. Both tests Enter a stage first, because the Pet_Control that loads the pet
 * and the knight it belongs to are taken from the scene.
 */
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Tests.Battle;

public sealed class PetTests : StageFixture
{
    [Fact]
    public void Pet_fires_at_its_knights_target_and_goes_with_its_knight()
    {
        Enter();
        var row = AssetManager.Instance.EquipList.GetList().First(r => r._type == defEquipSlotType.Pet);
        var pet = World.FindTag<Pet_Control>("pet")!.LoadPet_Stage(row, Knights.cha[0]._knightPlayer!, 0, false)!;
        var shot = World.FindComponent<PetShotEnd>()!;
        float furthest = 0;
        // Waits at most 20 half seconds for the shot to pass 10 along Z. It is measured only while
        // shown.
        for (int i = 0; i < 20 && furthest < 10; i++)
        {
            Run(0.5f);
            if (shot.IsShown) furthest = MathF.Max(furthest, shot.Object.Position.Z);
        }
        Assert.True(furthest > 10);

        // Destroying the pet must take its shot along, so both are checked.
        pet.GetComponent<PetMove_Stage>()!.DestroyObj();
        Run(0.1f);
        Assert.True(pet.IsDestroyed && shot.Object.IsDestroyed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_look_stands_in_for_the_pet_unless_it_is_hidden(bool isHidden)
    {
        Enter();
        // One row for each model name, so the first two are sure to differ and the name tells
        // which was loaded.
        var pets = AssetManager.Instance.EquipList.GetList().Where(r => r._type == defEquipSlotType.Pet).DistinctBy(r => r._resName).ToList();
        var (worn, look, knight) = (pets[0], pets[1], Knights.cha[0]._knightPlayer!);
        // A negative code hides the look: the knight keeps it, but the worn pet is shown.
        knight.SetEquipCode4(isHidden ? -look._code : look._code);
        Assert.Equal((isHidden ? worn : look)._resName, World.FindTag<Pet_Control>("pet")!.LoadPet_Stage(worn, knight, 0, false)!.Name);
    }
}

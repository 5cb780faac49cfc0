/*
 * Gives the dinosaur its stable: the recipes and the building of the animal are passed on to
 * Dinosaur, while Stall models the nest, the shed with its sign, a spotted egg and a barrel of
 * apples. Nothing here goes into lamps.
 */
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Friendly, fast and a bit bumpy.</summary>
internal sealed class DinoStable : Resident
{
    protected override string Name => "dino";
    protected override IEnumerable<Recipe> AnimalRecipes => Dinosaur.Recipes;

    public override void BuildAnimal(SceneObject building) => Dinosaur.Build("npc", building, new Material());

    protected override void Stall(Sculpture s, Sculpture lamps)
    {
        var nest = Forms.Lathe([new(2.9f, 0), new(2.8f, 0.35f), new(2.2f, 0.45f), new(1.9f, 0.1f)], 20, depth: 0.75f).Move(0, 0, -0.6f);
        s.Add(nest, Paint.Straw);
        // 22 steps of 0.286 make a full turn. The outer end runs 0.3 ahead, about one step, so the
        // straws lie aslant and cross the gaps between them.
        for (int i = 0; i < 22; i++)
        {
            var inner = V(MathF.Cos(i * 0.286f) * 2.2f, 0.2f, -0.6f + MathF.Sin(i * 0.286f) * 1.6f);
            var outer = V(MathF.Cos(i * 0.286f + 0.3f) * 3, 0.5f, -0.6f + MathF.Sin(i * 0.286f + 0.3f) * 2.2f);
            var straw = Beam(inner, outer, 0.08f, 0.08f);
            s.Add(straw, i % 2 == 0 ? Paint.Lamplight : 0xd8b050);
        }

        foreach (float x in (float[])[-3.3f, 3.3f])
            foreach (float z in (float[])[-3.6f, -1.2f])
            {
                // The posts at z -3.6 are shorter than those at -1.2, so the shed is lower at the
                // back.
                var post = Box(0.36f, z < -2 ? 4.8f : 5.4f, 0.36f).Move(x, 0, z);
                s.Add(post, Paint.Wood);
            }
        var wall = Box(6.8f, 4.4f, 0.2f).Move(0, 0, -3.8f);
        // Planks are 1 / 1.3, about 0.77, wide. Floor comes before the cast because a cast rounds
        // towards zero, which would make the plank around x = 0 twice as wide.
        var planks = new Dye(p => Dye.ToVector((int)MathF.Floor(p.X * 1.3f) % 2 == 0 ? Paint.Wood : 0xa97048));
        s.Add(wall, planks);
        s.Roof(0, 5.2f, -2.4f, 7.6f, 4.2f, 2, 0xe0a84a, 5);

        var egg = Shapes.Ball(V(2.3f, 0.75f, 0.3f), V(0.42f, 0.56f, 0.42f));
        var spots = new Dye(p => Dye.ToVector(MathF.Sin(p.X * 9) * MathF.Cos(p.Y * 8) > 0.45f ? 0xff9a5a : Paint.Ivory));
        s.Add(egg, spots);
        s.Barrel(-3.7f, 0, 0.3f, 0.75f, inside: Paint.Red);
        for (int i = 0; i < 5; i++)
        {
            // Whole-number division stacks them: apples 0 to 2 lie at 1.2, and 3 and 4 at 1.34.
            var apple = Shapes.Ball(V(-3.9f + i % 3 * 0.22f, 1.2f + i / 3 * 0.14f, 0.2f + i % 2 * 0.24f), 0.17f);
            s.Add(apple, Paint.Red, cell: 0.15f);
        }

        var eggSign = Shapes.Ball(V(0, 5.85f, 0.05f), V(0.34f, 0.26f, 0.08f));
        s.Signboard(0, 5.5f, -0.1f, 1.5f, 0.85f);
        s.Add(eggSign, Paint.Cream);
    }
}

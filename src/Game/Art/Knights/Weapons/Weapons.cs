namespace Drumroad.Game.Art.Knights.Weapons;

/// <summary>Weapons by name and grade ("sword3"): the grip is the origin, the length runs along z, edges look down. Shots leave from "d_fire".</summary>
public static class Weapons
{
    [TemplateFamily("Weapon/wp_")]
    private static SceneObject? Build(string name)
    {
        if (RecipeOf(name) is not { } recipe) return null;
        var weapon = new SceneObject("wp_" + name);
        var mesh = MeshCache.Get(recipe);
        weapon.Add(new MeshRenderer { Mesh = mesh });
        new SceneObject("d_fire", weapon) { LocalPosition = new(0, 0, mesh.Bounds.High.Z) };
        return weapon;
    }

    /// <summary>How far it turns about its length until its broad side shows, in degrees.</summary>
    public static float BroadsideOf(string name) => Smith.BroadsideOf(name);

    public static Recipe? RecipeOf(string name)
    {
        int grade = name.Length == 0 ? 0 : name[^1] - '0';
        if (grade is < 1 or > Smith.Finest || Smith.For(name[..^1], grade) is not { } make) return null;
        return new("weapon-" + name, make);
    }
}

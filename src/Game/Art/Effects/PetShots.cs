/*
 * Builds pet shots from shared props, where the grade, from 1 to 5, sets the size and the tail and
 * picks the hues of arrows, stars and tails.
 */
using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Art.Effects;

/// <summary>The looks of what pets fire, in five grades.</summary>
internal static class PetShots
{
    private const float TailSeconds = 0.35f;
    private static readonly Hues[] grades = [Hues.Sand, Hues.Leaf, Hues.Sky, Hues.Violet, Hues.Gold];

    public static void Acorn(SceneObject shot, int grade) => Figure(shot, Missiles.Acorn, grade).Spin(700);
    public static void Arrow(SceneObject shot, int grade) => Figure(shot, Props.Arrow(grades[grade - 1]), grade);
    public static void Bomb(SceneObject shot, int grade) => Figure(shot, Props.Bomb, grade).Spin(700);
    public static void Star(SceneObject shot, int grade) => Figure(shot, Props.Star(grades[grade - 1]), grade).Spin(700, 'y');

    public static TrailManager Tail(SceneObject shot, int grade) => shot.Tail(grades[grade - 1].Main, 0.8f + 0.12f * grade, TailSeconds);

    /// <summary>
    /// Grade 1 gives a size of 0.98 and grade 5 gives 1.3. The figure is returned, so spinning it
    /// leaves the shot unturned.
    /// </summary>
    private static SceneObject Figure(SceneObject shot, Recipe look, int grade) =>
        shot.Solid(look, 0.9f + 0.08f * grade).Named("figure");
}

using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;

namespace Drumroad.Game.Art.Story;

/// <summary>The three who keep the world turning, on top of the little drum. They are those of the first battle.</summary>
internal static class Runners
{
    private const float Size = 1.15f;
    private const int Grade = 5;

    /// <summary>Places are beside the middle of the road and ahead of the top.</summary>
    private static readonly (string Job, Vector2 Place, Mood Usual)[] team =
        [("Knight", new(1.1f, 2.2f), Mood.Smile), ("Rogue", new(3.2f, 0), Mood.Joyful), ("Pirates", new(-2.9f, 2.3f), Mood.Smile)];

    public static Task Prepare() => KnightModels.Prepare(team.SelectMany(r => Hero.Models(r.Job, Grade)));

    /// <summary>The Knight first.</summary>
    public static IEnumerable<SceneObject> Dressed(Mood mood) => team.Select(r => Hero.Make(r.Job, Grade, mood));

    public static void Stand(SceneObject world, float speed, Mood? mood = null)
    {
        foreach (var (job, place, usual) in team)
        {
            var knight = Hero.Make(job, Grade, mood ?? usual);
            knight.SetParent(world, keepWorldPose: false);
            float along = place.Y / LittleDrum.Radius;
            knight.LocalPosition = new(place.X, LittleDrum.Radius * MathF.Cos(along), LittleDrum.Radius * MathF.Sin(along));
            knight.LocalEuler = new(along / Maths.Degrees, 0, 0);
            knight.LocalScale = new(Size);
            knight.GetComponent<Animator>()!.SetFloat("Move_speed", speed);
        }
    }
}

namespace Drumroad.Game.Battle.Team;

/// <summary>Small moves that the parts of the team share.</summary>
internal static class Staging
{
    /// <summary>Shows an effect from its beginning.</summary>
    public static void Restart(this SceneObject effect) => effect.SetActive(false).SetActive(true);

    public static void PlayAt(this ParticleSystem effect, Vector3 place)
    {
        effect.Object.Position = place;
        effect.Play();
    }

    /// <summary>Close-ups know shots by their layers; what has none of its own gets one.</summary>
    public static void KeepFromCloseUps(this SceneObject effect)
    {
        if (effect.GetComponent<Collider>() is null) effect.Layer = Layers.ShotFigure;
    }

    public static void TurnTowards(this SceneObject figure, Vector3 direction, Vector3 up, float pace)
    {
        if (Maths.LookRotation(direction, up) is { } turn) figure.Rotation = Maths.Lerp(figure.Rotation, turn, pace * Time.Delta);
    }
}

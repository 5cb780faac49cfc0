namespace Drumroad.Game.Battle.Team;

/// <summary>Hears each stroke of the knights who work in a town, and which body made it.</summary>
public interface IWorkplace
{
    void Work_mining(SceneObject knight);
    void Work_logging(SceneObject knight);
    void Work_fishing(SceneObject knight);
    void Work_farming(SceneObject knight);
    void Work_craft(SceneObject knight);
    void Work_potion(SceneObject knight);
    void Work_bake(SceneObject knight);
    void Sleep(SceneObject cha);
}

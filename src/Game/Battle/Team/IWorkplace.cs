namespace Drumroad.Game.Battle.Team;

/// <summary>Hears each stroke of the knights who work in a town, and which body made it.</summary>
public interface IWorkplace
{
    void Work_mining(SceneObject _cha);
    void Work_logging(SceneObject _cha);
    void Work_fishing(SceneObject _cha);
    void Work_farming(SceneObject _cha);
    void Work_craft(SceneObject _cha);
    void Work_potion(SceneObject _cha);
    void Work_bake(SceneObject _cha);
    void Sleep(SceneObject cha);
}

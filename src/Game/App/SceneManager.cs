namespace Drumroad.Game.App;

public enum eSceneType { None = 0, Loading = 1, Login = 2, House = 4, Game = 5, Reward = 6, Clan = 7 }

/// <summary>Knows which kind of scene runs, and loads or clears the player's state as scenes change.</summary>
public sealed class SceneManager : Singleton<SceneManager>
{
    public bool bLoadUserData { get; private set; }
    public eSceneType m_SceneType { get; private set; }

    public eSceneType GetScene() => m_SceneType;
    public bool IsHouse() => m_SceneType == eSceneType.House;
    public bool IsGame() => m_SceneType == eSceneType.Game;

    public static eSceneType GetSceneType(string sceneName) => sceneName switch
    {
        "Login" => eSceneType.Login,
        "House" => eSceneType.House,
        "Stage" => eSceneType.Game,
        "Reward" => eSceneType.Reward,
        "Clan" => eSceneType.Clan,
        _ => eSceneType.None,
    };

    /// <summary>Prepares the player's state for a scene. False stops the change: the save was written by a newer game.</summary>
    public bool StartScene(eSceneType eType)
    {
        bool needsData = eType is eSceneType.House or eSceneType.Game or eSceneType.Reward or eSceneType.Clan;
        // A scene that was refused for its save must be refused again, so the kind alone does not decide.
        if (eType == m_SceneType && (!needsData || bLoadUserData)) return true;

        var before = m_SceneType;
        m_SceneType = eType;
        if (!needsData || LoadUserData()) return true;
        m_SceneType = before;
        return false;
    }

    public bool LoadUserData()
    {
        if (bLoadUserData) return true;
        if (!SavedGame.Adopt())
        {
            Signals.TellNewerSave();
            return false;
        }
        PlayerState.Load();
        bLoadUserData = true;
        if (IsHouse()) PlayerState.BeginDay();
        return true;
    }

    /// <summary>For the title, once the scene that lived on the data is gone.</summary>
    public void ClearData()
    {
        if (!bLoadUserData) return;
        PlayerState.Clear();
        bLoadUserData = false;
    }

    public void InitDefaultData()
    {
        VersionManager.Save("user_data_ver", "150708c");
        PlayerState.BeginNew();
    }
}

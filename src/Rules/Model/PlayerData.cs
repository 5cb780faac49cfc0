namespace Drumroad.Rules.Model;

/// <summary>What every manager of the player's state can be asked for.</summary>
public interface IPlayerData
{
    bool IsLoaded { get; }
    /// <summary>Reads the stores, once; what is missing starts at its defaults.</summary>
    void LoadData();
    /// <summary>Forgets everything in memory. The stores stay as they are.</summary>
    void ClearData();
    /// <summary>Makes and saves the state of a new player.</summary>
    void SetDefaultData();
    /// <summary>Writes the manager's own keys.</summary>
    void SaveData();
    /// <summary>Renews, and saves, what is new each day.</summary>
    void BeginDay();
}

/// <summary>Base of the managers that own a part of the player's state. One that has not loaded never writes.</summary>
public abstract class PlayerData<T> : Singleton<T>, IPlayerData where T : PlayerData<T>, new()
{
    public bool IsLoaded { get; private set; }

    public void LoadData()
    {
        if (IsLoaded) return;
        IsLoaded = true;
        Read();
    }

    public void ClearData()
    {
        IsLoaded = false;
        Forget();
    }

    public void SetDefaultData()
    {
        Forget();
        IsLoaded = true;
        BeginNew();
        Write();
    }

    public void SaveData()
    {
        if (IsLoaded) Write();
    }

    public virtual void BeginDay()
    {
    }

    /// <summary>Fills the fields from the stores.</summary>
    protected abstract void Read();
    /// <summary>Empties the fields.</summary>
    protected abstract void Forget();
    /// <summary>Fills the fields for a new player.</summary>
    protected abstract void BeginNew();
    protected abstract void Write();
}

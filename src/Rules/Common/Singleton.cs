namespace Drumroad.Rules.Common;

/// <summary>Base of every process-wide manager: the first read of <see cref="Instance"/> creates it.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    private static readonly object gate = new();
    private static T? instance;
    private static int epoch;

    public static T Instance
    {
        get
        {
            if (instance is { } live && epoch == Singletons.Epoch) return live;
            // A manager's constructor may read other managers; the lock is one per class and re-entrant.
            lock (gate)
            {
                if (instance is null || epoch != Singletons.Epoch)
                {
                    epoch = Singletons.Epoch;
                    instance = new T();
                }
                return instance;
            }
        }
    }

    /// <summary>Lets it be created anew at its next use.</summary>
    public static void Renew() => instance = null;
}

public static class Singletons
{
    internal static int Epoch { get; private set; }

    /// <summary>Lets every manager be created anew at its next use, as in a fresh process.</summary>
    public static void Renew() => Epoch++;
}

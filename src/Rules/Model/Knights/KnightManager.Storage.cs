/*
 * Stores each knight under a key made from its job, and rebuilds the roster from those keys. Read
 * goes through the jobs of the knight list, repairs what does not fit, and then restores what
 * hangs on the roster: order, timed effects, team and main knight. When no knight is found it sets
 * up the default state instead.
 */
namespace Drumroad.Rules.Model.Knights;

public sealed partial class KnightManager
{
    private static readonly int[] firstJobs = [defKnightJob.Knight, defKnightJob.Sorceress];

    /// <summary>Writes one knight of the player.</summary>
    public bool Save_KnightData(int knightCode)
    {
        if (!IsLoaded || Find(knightCode) is not { } knight) return false;
        SaveFile.Save<SaveKnightData>(SaveKey(knight.GetJobIndex()), knight);
        return true;
    }

    protected override void Read()
    {
        bool isComplete = true;
        foreach (var job in AssetManager.Instance.KnightList.GetList())
        {
            if (ReadKnight(job) is not { } knight) continue;
            string key = SaveKey(job._job);
            // Join comes first, so a knight of job 2 found under job 1's key still enters the
            // roster; key 1 is then set aside and Write stores the knight under key 2.
            if (Join(knight) && knight.GetJobIndex() == job._job && SaveFile.Has(key)) continue;
            // Damaged, under another job's key, or there twice: kept aside, and the knight written anew.
            SaveFile.SetAside(key);
            isComplete = false;
        }
        if (!isComplete) Write();
        if (GetCount() == 0)
        {
            SetDefaultData();
            return;
        }
        // Effects and teams look knights up by id and need the full roster. GetMainKnight comes
        // last, as it needs the stored id and otherwise falls back to the first, strongest knight.
        SortKnightList();
        LoadKnightTimeData();
        LoadSelectKnightList();
        selectPlayer = GetMainKnight();
    }

    protected override void Forget()
    {
        ltKnightPlayer.Clear();
        selectPlayer = null;
        ForgetTeams();
    }

    protected override void BeginNew()
    {
        VersionManager.Save("knight_data_ver", "150709a");
        // Records left under any job's key would bring old knights back at the next Read.
        foreach (var job in AssetManager.Instance.KnightList.GetList()) SaveFile.Delete(SaveKey(job._job));
        foreach (int job in firstJobs) CreateKnight(GetCreatePlayer(defPlayerType.Knight, AssetManager.Instance.KnightList.FindJob(job)!._code));
        selectPlayer = GetMainKnight();
    }

    protected override void Write()
    {
        foreach (var knight in ltKnightPlayer) Save_KnightData(knight.code);
    }

    /// <summary>The knight under a job's key. One whose record is damaged stays the player's and begins anew.</summary>
    private static KnightPlayer? ReadKnight(AssetKnightData job)
    {
        string key = SaveKey(job._job);
        if (SaveFile.GetText(key) == "") return null;
        if (SaveFile.Load<SaveKnightData>(key) is not { } record) return GetCreatePlayer(defPlayerType.Knight, job._code);
        if (!AssetManager.Instance.KnightList.isExist(record.code)) record.code = job._code;
        // Join and FindId go by id, so it must equal the code, even one just replaced.
        record.id = record.code;
        return new(defPlayerType.Knight, record);
    }

    private static string SaveKey(int job) => $"knight_data_{job}";
}

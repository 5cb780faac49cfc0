namespace Drumroad.Rules.Model.Knights;

/// <summary>The player's knights, one a job at most, the strongest first. A knight's code is its id.</summary>
public sealed partial class KnightManager : PlayerData<KnightManager>
{
    private const float PowerPerSkillLevel = 0.3f;
    private const int GradeMedicine = 10004201;

    private int unlockedJob;
    private int rideKnightCode;

    /// <summary>The strongest first. For reading.</summary>
    public List<KnightPlayer> ltKnightPlayer { get; private set; } = [];
    /// <summary>The knight that the town and the screens deal with.</summary>
    public KnightPlayer? selectPlayer;

    public int GetCount() => ltKnightPlayer.Count;
    public KnightPlayer? Find(int knightCode) => ltKnightPlayer.Find(knight => knight.code == knightCode);
    public KnightPlayer? FindId(long knightId) => ltKnightPlayer.Find(knight => knight.id == knightId);
    public KnightPlayer? FindJob(int job) => ltKnightPlayer.Find(knight => knight.GetJobIndex() == job);
    public KnightPlayer? FindSlot(int position) => ltKnightPlayer.ElementAtOrDefault(position);
    public int FindIndex(long knightId) => ltKnightPlayer.FindIndex(knight => knight.id == knightId);
    public bool IsExistJob(int job) => FindJob(job) is not null;

    /// <summary>A knight that has not joined yet.</summary>
    public static KnightPlayer GetCreatePlayer(int playerType, int knightCode) => new(playerType, knightCode, knightCode);

    /// <summary>Lets a knight join, in the team too where there is room. False when the player has that job already.</summary>
    public bool CreateKnight(KnightPlayer knight)
    {
        if (!Join(knight)) return false;
        if (GetGameTeamCount() < TeamSize) SetGameTeamId(Enumerable.Range(0, TeamSize).First(slot => GetGameTeamPlayer(slot) is null), knight.id, true);
        SortKnightList();
        // One that was taken for an earlier game shows other clothes.
        Disk.Delete(knight.GetCaptureFile());
        Save_KnightData(knight.code);
        return true;
    }

    /// <summary>Puts the strongest first, and the higher job of two equals.</summary>
    public void SortKnightList()
    {
        // A new list: whoever goes through the old one may be what changes a knight's strength.
        ltKnightPlayer = [.. ltKnightPlayer.Order(Comparer<KnightPlayer>.Create(SortKnightAttackFunc))];
        Signals.TellRoster();
    }

    public static int SortKnightAttackFunc(KnightPlayer a, KnightPlayer b)
    {
        int byAttack = b.attackUI.CompareTo(a.attackUI);
        return byAttack != 0 ? byAttack : b.GetJobIndex().CompareTo(a.GetJobIndex());
    }

    /// <summary>A knight's power in one number, for comparing teams.</summary>
    public static int AttackPointUI(KnightPlayer knight)
    {
        int sum = knight.attackUI + knight.GetAbilityAssetList().Sum(row => row._point);
        return (int)(sum * (1.0f + PowerPerSkillLevel * knight.GetSkillLevel(2)));
    }

    /// <summary>Something to do in the town that no other knight does.</summary>
    public int RandomActionState()
    {
        var free = Enumerable.Range(eKnightActionType.MINING, eKnightActionType.WALKING).Except(ltKnightPlayer.Select(knight => knight.actionType)).ToList();
        return free.Count > 0 ? free[Chance.Range(0, free.Count)] : eKnightActionType.WALKING;
    }

    public void CheckEnergyTime(bool save)
    {
        foreach (var knight in ltKnightPlayer) knight.UpdateActionEnergy(save);
    }

    /// <summary>Every knight has a present again.</summary>
    public override void BeginDay()
    {
        foreach (var knight in ltKnightPlayer) knight.SetMissionReward(false);
    }

    /// <summary>The large medicine that a knight of an attribute needs for its next grade; the small one's code is 100 less.</summary>
    public static int GetNeedItemCodeLevelGrade(int attribute) =>
        GradeMedicine + (attribute is >= defAttribute.Melee and <= defAttribute.Magic ? attribute - defAttribute.Melee : 0);

    /// <summary>The job of the knight that the player has just won, for the screen that shows it.</summary>
    public void SetUnlockKnight(int job) => unlockedJob = job;
    public int GetUnlockKnight() => unlockedJob;

    public void SetRideKnightCode(int knightCode) => rideKnightCode = knightCode;
    public int GetRideKnightCode() => rideKnightCode;

    private bool Join(KnightPlayer knight)
    {
        if (FindId(knight.id) is not null) return false;
        ltKnightPlayer.Add(knight);
        return true;
    }
}

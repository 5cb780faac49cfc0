using Drumroad.Rules.Model.Equipment;

namespace Drumroad.Rules.Model.Knights;

// Who goes where: the team of most battles, the main knight, and the selections that live only in memory.
public sealed partial class KnightManager
{
    public const int TeamSize = 3, MostKnights = defKnightJob.MAX - 1;
    private const string TeamKey = "knight_select_list", MainKey = "knight_active_id";

    private readonly long[] gameTeam = new long[TeamSize];
    private readonly KnightPlayer?[] weeklyTeam = new KnightPlayer?[TeamSize];
    private readonly KnightPlayer?[] tempKnightPlayer = new KnightPlayer?[TeamSize];
    private long activeKnightId;

    /// <summary>The knight in a slot of the team, unless it is away.</summary>
    public KnightPlayer? GetGameTeamPlayer(int slot) => FindId(gameTeam[slot]) is { enterRaid: false } knight ? knight : null;
    public int GetGameTeamCount() => gameTeam.Count(id => id != 0);
    /// <summary>Whether the team is whole, as most roads ask.</summary>
    public bool CanSetOut() => GetGameTeamCount() == TeamSize || Refusal.Because("errorMsg_007");
    /// <summary>The slot that a knight has in the team, or -1.</summary>
    public int GetGameTeamSlot(KnightPlayer knight) => Array.IndexOf(gameTeam, knight.id);
    public List<int> GetGameTeamCodeList() => [.. gameTeam.Select(FindId).OfType<KnightPlayer>().Select(knight => knight.code)];

    /// <summary>Puts a knight into a slot, out of any other that it had; 0 empties the slot. False when nothing changes.</summary>
    public bool SetGameTeamId(int slot, long knightId, bool save)
    {
        if (gameTeam[slot] == knightId || knightId != 0 && FindId(knightId) is null) return false;
        gameTeam.AsSpan().Replace(knightId, 0);
        gameTeam[slot] = knightId;
        if (save) SaveSelectKnightList();
        return true;
    }

    public void SaveSelectKnightList()
    {
        if (!IsLoaded) return;
        Crypto.SetPrefsRecord(TeamKey, gameTeam);
        Crypto.SetPrefsLong(MainKey, GetMainKnightId());
    }

    /// <summary>The knight that leads in the town.</summary>
    public KnightPlayer? GetMainKnight()
    {
        var knight = FindId(activeKnightId) ?? ltKnightPlayer.FirstOrDefault();
        activeKnightId = knight?.id ?? 0;
        return knight;
    }

    public long GetMainKnightId() => GetMainKnight()?.id ?? 0;

    public void SetMainKnight(KnightPlayer knight)
    {
        activeKnightId = knight.id;
        Crypto.SetPrefsLong(MainKey, activeKnightId);
    }

    /// <summary>Who is not away on an expedition, the strongest first.</summary>
    public IEnumerable<KnightPlayer> AtHome => ltKnightPlayer.Where(knight => !knight.GetEnterRaid());

    /// <summary>The knight in a slot of the dungeon's team, unless it is away.</summary>
    public KnightPlayer? GetWeeklyTeamPlayer(int slot) => weeklyTeam[slot] is { enterRaid: false } knight ? knight : null;

    /// <summary>Puts a knight into a slot, out of any other that it had.</summary>
    public void SetWeeklyTeamPlayer(int slot, KnightPlayer? knight)
    {
        if (knight is not null && Array.IndexOf(weeklyTeam, knight) is >= 0 and var before) weeklyTeam[before] = null;
        weeklyTeam[slot] = knight;
    }

    /// <summary>Knights that only fight or pose once, outside the roster.</summary>
    public KnightPlayer? GetTempKnightPlayer(int slot) => tempKnightPlayer[slot];
    public void SetTempKnightPlayer(int slot, KnightPlayer? knight) => tempKnightPlayer[slot] = knight;
    public void SetTempKnightPlayer(int slot, int knightCode) => SetTempKnightPlayer(slot, GetCreateTempPlayer(defPlayerType.Knight, knightCode));
    public void ClearTempKnightPlayer() => Array.Clear(tempKnightPlayer);

    public static KnightPlayer GetCreateTempPlayer(int playerType, int knightCode) => new(playerType, TaEquipItemData.DisplayId, knightCode);

    private void LoadSelectKnightList()
    {
        var team = Crypto.GetPrefsRecord<long[]>(TeamKey) ?? [];
        for (int slot = 0; slot < Math.Min(team.Length, TeamSize); slot++) SetGameTeamId(slot, team[slot], false);
        activeKnightId = Crypto.GetPrefsLong(MainKey);
    }

    private void ForgetTeams()
    {
        Array.Clear(gameTeam);
        Array.Clear(weeklyTeam);
        activeKnightId = 0;
        defence.Forget();
        raid.Forget();
    }
}

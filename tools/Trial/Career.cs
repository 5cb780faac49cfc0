/*
 * Plays the economy of a player between battles. The constructor loads the game's data, makes sure
 * that a knight exists for each job that has a slot, and fills the team. Grow then dresses and
 * forges knight by knight and afterwards buys levels, always for the lowest knight who can learn,
 * until none can or a payment fails. At lowers the team's levels for a while without touching that
 * progress, as long as its result is disposed before the next Grow.
 */
using Drumroad.Engine.Storage;
using Drumroad.Game.App;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Equipment;
using Drumroad.Game.Model.Items;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;

namespace Drumroad.Trial;

/// <summary>A player who lives on what the road brings: three knights, who learn, are armed and dressed as soon as that can be paid.</summary>
public sealed class Career
{
    /// <summary>
    /// A price must stay below this; Pay refuses anything dearer without booking it.
    /// </summary>
    private const int Dearest = 100_000_000;
    private static readonly int[] firstJobs = [defKnightJob.Knight, defKnightJob.Berserker, defKnightJob.Sorceress];

    private static KnightManager Roster => KnightManager.Instance;

    /// <summary>
    /// Read from the roster at each enumeration, so changes of the team show at once; slots without
    /// a knight are left out.
    /// </summary>
    public IEnumerable<KnightPlayer> Team => Enumerable.Range(0, KnightManager.TeamSize).Select(Roster.GetGameTeamPlayer).OfType<KnightPlayer>();

    public Career() : this(firstJobs) { }

    public Career(params int[] jobs)
    {
        SceneManager.Instance.InitDefaultData();
        SceneManager.Instance.LoadUserData();
        // The lessons have their own trial; here they would only stand in the way.
        Stores.Preferences.SetInt("autoTutorial", 1);
        // Slots beyond the given jobs get id 0, and jobs beyond the team's size are ignored.
        for (int slot = 0; slot < KnightManager.TeamSize; slot++)
        {
            long id = 0;
            if (slot < jobs.Length)
            {
                if (!Roster.IsExistJob(jobs[slot])) Roster.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, AssetManager.Instance.KnightList.FindJob(jobs[slot])!._code));
                id = Roster.FindJob(jobs[slot])!.id;
            }
            Roster.SetGameTeamId(slot, id, true);
        }
    }

    /// <summary>Spends everything on the team, the weakest first.</summary>
    public void Grow()
    {
        foreach (var knight in Team)
        {
            Dress(knight);
            while (Forge(knight)) { }
        }
        while (Team.Where(k => k.CheckLevelUp()).MinBy(k => k.level) is { } learner && Pay(BALANCE.CostLevelUp(learner.level))) learner.SetLevelUp();
    }

    /// <summary>Gives everybody one level for a while; disposing gives the old ones back.</summary>
    public IDisposable At(float share) => new Weakened([.. Team.Select(k => (k, k.level))], share);

    private static void Dress(KnightPlayer knight)
    {
        for (int slot = defEquipSlotType.Costume1; slot <= defEquipSlotType.Wing; slot++)
        {
            var better = InvenManager.Instance.GetItemList(slot)!
                .Where(item => !item.IsEquiped() && item.FitsSex(knight.assetData._sex) && item.IsPossibleEquip(knight.assetData._sex, knight.assetData._job))
                .MaxBy(item => item.assetEquip._grade);
            // Only a strictly higher grade replaces what is worn, so equal pieces are not swapped.
            // A bare slot counts as grade 0.
            if (better is not null && better.assetEquip._grade > (knight.myEquip.Items.FirstOrDefault(worn => worn.assetEquip._type == slot)?.assetEquip._grade ?? 0))
                InvenManager.Instance.SetKnightEquip(knight.code, slot, better.GetID());
        }
    }

    private static bool Forge(KnightPlayer knight)
    {
        if (!knight.CheckWeaponUpgrade() || AssetManager.Instance.KnightWeapon.Find(knight.weaponLevel) is not { } step) return false;
        // A code of zero or less marks an unused place among the four materials. They are taken
        // before the level rises, so the check above must come first.
        foreach (var (item, count) in new[] { (step._needItemCode1, step._needItemCount1), (step._needItemCode2, step._needItemCount2), (step._needItemCode3, step._needItemCount3), (step._needItemCode4, step._needItemCount4) })
            if (item > 0) GuildItemManager.Instance.DelItemCode(item, count);
        return knight.AddWeaponLevel();
    }

    private static bool Pay(int gold) => gold < Dearest && RewardManager.Instance.Create(defRewardType.Gold, 0, -gold, defRewardPacket.LevelUp, showUI: false);

    private sealed class Weakened : IDisposable
    {
        private readonly (KnightPlayer Knight, int Level)[] before;

        public Weakened((KnightPlayer Knight, int Level)[] team, float share)
        {
            before = team;
            // Rounds down but never below 1: at a share of 0.5, level 15 becomes 7 and level 1
            // stays 1.
            foreach (var (knight, level) in team) knight.SetLevel(Math.Max(1, (int)(level * share)), false);
        }

        public void Dispose()
        {
            // Sets the remembered levels outright, so a level gained in the meantime is lost.
            foreach (var (knight, level) in before) knight.SetLevel(level, false);
        }
    }
}

using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Art.Npcs;
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>After an install nothing is cached. While a new player hears the tale and fights for the first time, one worker makes what comes next.</summary>
internal static class FirstHour
{
    /// <summary>In the order in which it is needed: the first fight, the town, who can be hired there, the first road, the album.</summary>
    public static Task Prepare()
    {
        var stages = AssetManager.Instance.StageList;
        var jobs = AssetManager.Instance.KnightList.GetList().Select(job => $"hair_{job._resName}1");
        return MeshCache.MakeAhead(
        [
            .. MonstersOf(StageManager.FirstFight), Props.Crust, .. Villagers.Recipes,
            .. TownArt.InView, .. Hero.PlainModels.SelectMany(KnightModels.RecipesOf), .. Heads(jobs), .. TownArt.OutOfView,
            .. MonstersOf(stages.FindStageList(defMapType.Explorer)[0]), .. UIStage_Explore.FirstIcons().Select(Monsters.Recipe).OfType<Recipe>(),
            .. Heads(UI_Book.FirstIcons),
        ]);
    }

    private static IEnumerable<Recipe> Heads(IEnumerable<string> names) => names.SelectMany(name => KnightModels.RecipesOf("CharacterHead/" + name));

    private static IEnumerable<Recipe> MonstersOf(AssetStageData stage) =>
        from code in new[] { stage._mapCode1, stage._mapCode2 }
        let map = AssetManager.Instance.MapList.FindCode(code)
        where map is not null
        from monster in new[] { map._monCode1, map._monCode2, map._flycode, map._bossCode, stage._bossmonCode }
        let row = AssetManager.Instance.MonList.FindCode(monster)
        where row is not null
        select Monsters.Recipe(row._resName) into recipe
        where recipe is not null
        select recipe;
}

using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Art.Npcs;
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Ui.Equipment;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>After an install nothing is cached. While a new player hears the tale and fights for the first time, one worker makes what comes next.</summary>
internal static class FirstHour
{
    /// <summary>In the order in which it is needed: the first fight, the town, who can be hired there, the first chapter of the road, the album.</summary>
    public static Task Prepare()
    {
        var jobs = AssetManager.Instance.KnightList.GetList().Select(job => $"hair_{job._resName}1");
        var chapter = AssetManager.Instance.StageList.FindStageList(defMapType.Explorer).TakeWhile(stage => stage._chapterNum == 1);
        return MeshCache.MakeAhead(
        [
            .. MonstersOf(StageManager.FirstFight), Props.Crust, .. Villagers.Recipes,
            .. TownArt.InView, .. Hero.PlainModels.SelectMany(KnightModels.RecipesOf), .. Heads(jobs), .. TownArt.OutOfView,
            .. chapter.SelectMany(MonstersOf), .. Heads(UI_Book.FirstIcons),
        ]);
    }

    private static IEnumerable<Recipe> Heads(IEnumerable<string> names) => names.SelectMany(name => KnightModels.RecipesOf("CharacterHead/" + name));

    private static IEnumerable<Recipe> MonstersOf(AssetStageData stage) => new[] { stage._mapCode1, stage._mapCode2 }
        .Select(AssetManager.Instance.MapList.FindCode).OfType<AssetMapData>()
        .SelectMany(map => new[] { map._monCode1, map._monCode2, map._flycode, map._bossCode, stage._bossmonCode })
        .Select(AssetManager.Instance.MonList.FindCode).OfType<AssetMonData>()
        .Select(monster => Monsters.Recipe(monster._resName)).OfType<Recipe>();
}

/*
 * Brings a gallery world into a named scene. Enter redirects the stores before it touches the
 * game, prepares a save and dressed knights for the scenes that need them, starts the load in the
 * way that scene requires, and steps the world until loading ends.
 */
using Drumroad.Game.App;
using Drumroad.Tools;

namespace Drumroad.Gallery;

/// <summary>Who is seen in the scenes that need a player: a well-dressed veteran whom nothing greets, and who leaves no files.</summary>
internal static class Visitor
{
    private const int Outfit = 4;

    public static void Enter(string scene, Options options)
    {
        Stores.MoveTo(null);
        var game = GameManager.Instance;
        if (scene is "House" or "Clan" or "Stage") MoveIn();
        if (scene is "House" or "Clan") game.MoveScene(scene, direct: true);
        else if (scene is "Stage") SetOut(options.Stage.Chapter, options.Stage.Number);
        else World.Current.LoadScene(scene);
        while (game.loadSceneOn) World.Current.Step();
    }

    private static void MoveIn()
    {
        VeteranSave.Make();
        foreach (var knight in KnightManager.Instance.ltKnightPlayer) Dress(knight);
        VeteranSave.SkipGreetings();
    }

    private static void Dress(KnightPlayer knight)
    {
        foreach (string part in (string[])["hair", "body"])
        {
            // For a resource name x this looks for hair_x4 and body_x4; both rows have to exist.
            var piece = AssetManager.Instance.EquipList.Find(row => row._resName == $"{part}_{knight.assetData._resName}{Outfit}")!;
            knight.myEquip.NewEquipItem(piece._code);
        }
    }

    private static void SetOut(int chapter, int number)
    {
        // Only the explorer road is searched; a stage that is missing there or refused ends in the
        // exception.
        var road = AssetManager.Instance.StageList.FindStageList(defMapType.Explorer);
        var stage = road.FirstOrDefault(row => row._chapterNum == chapter && row._stageNum == number);
        if (stage is null || !StageManager.Instance.SetStageMode(GAMEMODE.EXPLORE, stage))
            throw new FormatException($"Stage {chapter}-{number} does not begin.");
    }
}

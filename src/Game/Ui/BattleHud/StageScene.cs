/*
 * Builds the battle scene step by step and yields a rising number: 0.2 once the display stands,
 * 0.8 while the models are still being prepared, and 1 at the end. The plan and the display come
 * first because the Referee is given both, and the Referee in turn is handed to Respawn and
 * Cha_Control.
 */
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The battle and its display. What is listed first wakes first.</summary>
public static class StageScene
{
    [Scene("Stage")]
    private static IEnumerable<float> Build()
    {
        var plan = new BattlePlan();
        // Not waited for here: the rest of the scene is built meanwhile, and the loop at the end
        // polls for completion.
        var models = plan.Prepare();
        var ui = UiRoot.Build();
        // The template has to exist and carry a UI_ingame, for the Referee cannot be made without
        // it.
        var display = Templates.Create("UI/set_ingame", ui)!.GetComponent<UI_ingame>()!;
        yield return 0.2f;

        new SceneObject("shots") { Tag = "bulletManager" }.Add<BulletManager>();
        new SceneObject("effects") { Tag = "ef" }.Add<EffectManager>();
        new SceneObject("magic") { Tag = "magic" }.Add<Cha_Magic>();
        new SceneObject("pets") { Tag = "pet" }.Add<Pet_Control>();
        var camera = new SceneObject("camera") { Tag = "MainCamera", LocalPosition = new(0, 5, 15) };
        camera.Add(new Camera { FieldOfView = Camera_Main.ShowLens });
        camera.Add<Camera_Main>();
        Sound_manager.Create();
        GetVolmue.Create(Sounds.Find("BGM/bgm_stage"), Sounds.Find("BGM/bgm_boss"));
        var referee = new SceneObject("referee").Add(new Referee(plan, display));
        // Respawn and the player share this one Referee, so it has to exist before either.
        new SceneObject("Respawn") { Tag = "Respawn" }.Add(new Respawn { Referee = referee });
        new SceneObject("Player") { Tag = "Player" }.Add(new Cha_Control { Referee = referee });
        while (!models.IsCompleted) yield return 0.8f;
        yield return 1;
    }
}

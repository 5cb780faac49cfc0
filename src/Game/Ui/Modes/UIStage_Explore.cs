using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Ui.Modes;

public sealed class UIStage_Explore : Component
{
    public SceneObject GetStageStartButton() => Object.Find("set_stageStart/bt_stageStart")!;
}

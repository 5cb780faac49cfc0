using Drumroad.Engine.Scenes;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Tables;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Loads the knights' pets.</summary>
public sealed partial class Pet_Control : Component
{
    public SceneObject? LoadPet_Stage(AssetEquipData row, KnightPlayer player, int chaIndex, bool isEnemy) => null;
    public SceneObject? LoadPet_House(AssetEquipData row, KnightPlayer player) => null;
}

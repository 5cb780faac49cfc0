using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>With friends the monsters grow stronger with every step of the way.</summary>
internal sealed class FriendRules(Referee referee) : ModeRules(referee)
{
    public override void SetLevel(int segment) { }

    public override void Spawn()
    {
        if (Road.Slots.SelectEmptyObj() < 0) return;
        Road.goldDropLv++;
        Road.stageLV++;
        base.Spawn();
    }

    public override MonsterRole CastBoss(AssetMonData? boss) => new(EnemyKind.Boss, HpPlus: 3, Scale: 2);
}

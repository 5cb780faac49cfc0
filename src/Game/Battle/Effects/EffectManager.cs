using System.Numerics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Effects;

/// <summary>The shared effects of a battle, shown by number, and splash damage.</summary>
public sealed partial class EffectManager : Component
{
    public void EffectOn(int index, Vector3 pos) { }
    public void SplashOn(bulletStat bullet, Vector3 pos) { }
}

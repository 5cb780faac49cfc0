using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Knights.Heads;
using Drumroad.Game.Tables;

namespace Drumroad.Benchmark;

internal static class Loading
{
    public static string Tables() => Clock.Once(() => _ = AssetManager.Instance);

    public static string Hair() => Clock.Once(() => Heads.Recipe("benchmark", new(0x7a3f1e, Fringe.Swept, Back.Shaggy)).Make());

    public static string Face() => Clock.Once(() => Faces.Recipe("Knight").Make());
}

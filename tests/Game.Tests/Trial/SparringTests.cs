using Drumroad.Trial;
using static Drumroad.Rules.Tables.defKnightJob;

namespace Drumroad.Game.Tests.Trial;

public sealed class SparringTests
{
    private const int Chapter = 33, EarlyWeapon = 13, LateWeapon = 53;

    /// <summary>Before a master or a giant, every ultimate is worth its wait, and an extra attack finds the boss each time.</summary>
    [Theory]
    [InlineData(false, EarlyWeapon, Knight, Wizard, Pirates)]
    [InlineData(false, LateWeapon, Samurai, Sorceress, Gunner)]
    [InlineData(true, EarlyWeapon, Berserker, Rogue, Samurai)]
    [InlineData(true, LateWeapon, LanceKnight, Archer, Ninja)]
    public void Every_job_reaches_the_boss(bool isGiant, int weaponLevel, params int[] jobs)
    {
        using var game = new Playground(1);
        var ring = Sparring.Enter(game, jobs, weaponLevel, isGiant ? null : Chapter);
        foreach (var knight in ring.Team)
        {
            Assert.InRange(ring.Ultimate(knight), 15, 50);
            for (int cast = 0; cast < 2; cast++) Assert.True(ring.Burst(knight) > 1, $"Burst {cast} of job {knight._job} misses.");
        }
    }
}

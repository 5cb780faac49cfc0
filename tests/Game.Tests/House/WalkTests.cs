/*
 * Exercises how knights and camera move through the town. One test asks MainWalker.NextStop for
 * single legs of a route. The others open the town with Enter, act on the knights' minds or on the
 * camera, and then read positions, mostly after time has passed through Run or World.Step. The
 * number given to Enter matters, because the lineup exists only for a whole team.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.Tests.House;

public sealed class WalkTests : TownFixture
{
    /// <summary>
    /// X positions in ascending order. The first four are also the walls that the wandering test
    /// watches.
    /// </summary>
    private static readonly float[] doorways = [-42.2f, -11.3f, 7.5f, 36, 45, 57, 86.5f];

    /// <summary>
    /// NextStop answers with the next corner of the route, not with the goal. From X 20 to 50 the
    /// doorway at 36 lies between, so it comes first; from 36 itself the next is 45. A spot at Z -6
    /// is entered and left through the point at its own X and Z -2.6.
    /// </summary>
    [Theory]
    [InlineData(20, 0, 30, 0, 30, 0)]           // within a room
    [InlineData(20, 0, 50, 0, 36, 0)]           // out of the house by its door
    [InlineData(36, 0, 50, 0, 45, 0)]           // from one doorway to the next
    [InlineData(20, 0, 28, -6, 28, -2.6f)]      // along the path first, then up to the spot
    [InlineData(28, -2.6f, 28, -6, 28, -6)]
    [InlineData(28, -6, 60, 0, 28, -2.6f)]      // away from a spot the way it came
    public void A_walk_leads_around_walls_and_furniture(float x, float z, float goalX, float goalZ, float nextX, float nextZ) =>
        Assert.Equal(new Vector3(nextX, 0, nextZ), MainWalker.NextStop(new(x, 0, z), new(goalX, 0, goalZ), doorways));

    [Fact]
    public void Nobody_walks_through_a_wall()
    {
        Enter();
        LeaveAlone();
        // Too tired to work, they wander from place to place.
        foreach (var knight in Knights) knight.SetActionEnergy(0);
        float[] walls = [-42.2f, -11.3f, 7.5f, 36];
        int crossings = 0;
        for (int i = 0; i < 12; i++)
        {
            foreach (var knight in Knights) MindOf(knight).JudgeRandomAction();
            for (int frame = 0; frame < 900; frame++)
            {
                // The positions have to be copied before the step, since a lazy query would read
                // them after it.
                var before = Knights.Select(k => k.body!.Position).ToArray();
                World.Step();
                // A crossing is a change of sign of X minus wall, or a landing on the wall: 35.9
                // to 36.1 gives -0.1 * 0.1, below zero. Who starts the frame exactly on the wall
                // is skipped, as the arrival was already counted.
                for (int k = 0; k < before.Length; k++)
                    foreach (float wall in walls)
                        if (before[k].X != wall && (before[k].X - wall) * (Knights[k].body!.Position.X - wall) <= 0)
                        {
                            crossings++;
                            // The path reaches to Z 2.6 on either side, which leaves 0.2 of margin
                            // in the doorway.
                            Assert.InRange(before[k].Z, -2.8f, 2.8f);
                        }
            }
        }
        // Without this, knights that never leave their room would pass the test.
        Assert.True(crossings > 5, $"Only {crossings} walls were passed.");
    }

    [Theory]
    [InlineData(3, 100, true)]
    [InlineData(3, 70, false)]      // exactly what it takes is not enough
    [InlineData(0, 100, false)]
    public void Knights_take_up_a_tool_only_where_there_is_work_that_they_can_do(int points, int energy, bool works)
    {
        Enter(1);
        LeaveAlone();
        var knight = Knights[0];
        var mine = BuildManager.Instance.FindActionType(eKnightActionType.MINING)!;
        BuildManager.Instance.SetBuildPoint(mine, points);
        knight.SetActionEnergy(energy);
        var mind = MindOf(knight);
        // The action is drawn at random, so the mind is asked until mining comes up, at most 200
        // times.
        for (int i = 0; i < 200 && knight.actionType != eKnightActionType.MINING; i++) mind.JudgeRandomAction();
        Run(30);

        var spot = Town.SpotOf(mine)!.Object.Position;
        Assert.Equal(works, mind.GetAutoAction());
        // Who cannot work ends up 4 units in front of the spot with an empty hand. Positions are
        // compared to one decimal place.
        Assert.Equal(works ? spot.Z : spot.Z + 4, knight.body!.Position.Z, 1);
        Assert.Equal(works, CharacterManager.GetTransformHandR(knight.body!)!.Children.Count > 0);
    }

    [Theory]
    [InlineData(1, -80, -40)]       // without a whole team there is no lineup to see
    [InlineData(3, -80, -80)]
    [InlineData(3, 200, 108)]
    public void The_view_stays_within_the_town(int knights, float wanted, float reached)
    {
        Enter(knights);
        // Requests beyond the bounds are cut: 200 becomes 108, and -80 becomes -40 unless the
        // whole team is there.
        Camera.SetPosX_Direct(wanted, true);
        Assert.Equal(reached, Camera.dx);
    }

    [Fact]
    public void The_team_lines_up_when_the_view_reaches_its_place_and_goes_home_again()
    {
        Enter();
        Camera.SetPosX_Direct(0, true);
        Run(2);
        Camera.SetPosX(50);
        Run(8);
        var places = Enumerable.Range(0, 3).Select(slot => KnightManager.Instance.GetGameTeamPlayer(slot)!.body!.Position);
        // Slot 0 stands in the middle; slots 1 and 2 stand 3 to its sides and 2 further back in Z.
        Assert.Equal([new(-80, 0, 0), new(-83, 0, -2), new(-77, 0, -2)], places);

        Camera.SetPosX(-10);
        Run(12);
        // The range leaves out the lineup around X -80, so a knight that stayed there fails.
        Assert.All(Knights, knight => Assert.InRange(knight.body!.Position.X, -44, 110));
    }
}

/*
 * Checks that what the battle draws stays readable: the rim on enemy shots, the damage numbers,
 * the speech bubble and the close-up of an ultimate. Apart from the tests of the rim and of the
 * short numbers, they Enter a stage, call the HUD or cast an ultimate, and then look at labels,
 * positions and the camera's mask of omitted layers.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Ui.BattleHud;

namespace Drumroad.Game.Tests.Battle;

/// <summary>A battle can be read at a glance.</summary>
public sealed class PictureTests : StageFixture
{
    private const float Portrait = 0.625f;

    private UI_ingame Hud => World.FindTag<UI_ingame>("ui")!;

    [Fact]
    public void Every_solid_that_a_monster_fires_wears_the_rim()
    {
        Open(GAMEMODE.EXPLORE, AssetManager.Instance.StageList[0]);
        // A number below 0 means that the monster has no such shot. Distinct keeps one of each, as
        // many monsters share theirs.
        var numbers = AssetManager.Instance.MonList.GetList().SelectMany(m => new[] { m._bulletIndex, m._bulletIndex_extra }).Where(n => n >= 0).Distinct();
        var solids = numbers.Select(n => "bulletEnemy" + n).Concat(["meteo", "finishBullet"])
            .SelectMany(name => Templates.TryCreate("BulletEnemy/" + name)?.SetActive(false).GetComponentsBelow<MeshRenderer>() ?? [])
            .Where(r => r.Material.Shade is Shade.Toon or Shade.Flat).ToList();
        // Assert.All passes on an empty list, so a search that finds nothing has to fail here.
        Assert.NotEmpty(solids);
        Assert.All(solids, solid => Assert.Equal(Hues.Danger.Main, solid.Material.Rim));
    }

    /// <summary>
    /// Digits are cut off, not rounded: 12,399 gives 12.3k and 999,999 stays 999k. A zero after the
    /// point is dropped, as in 40k, and beyond the millions there is no further unit.
    /// </summary>
    [Theory]
    [InlineData(9_999, "9,999")]
    [InlineData(12_399, "12.3k")]
    [InlineData(40_000, "40k")]
    [InlineData(999_999, "999k")]
    [InlineData(1_713_993, "1.7M")]
    [InlineData(3_000_000_000, "3,000M")]
    public void Large_damage_is_shortened(long amount, string shown) => Assert.Equal(shown, UI_ingame.ShortNumber(amount));

    [Fact]
    public void Numbers_keep_clear_of_each_other_and_of_the_boss_bar()
    {
        Enter();
        Run(2);
        float bar = Hud.Object.Part("set_top/boss").Position.Y;
        for (int hit = 0; hit < 90; hit++)
        {
            // Scatters the blows in a fixed pattern, from -6 to 6 across and 0 to 15 up, with
            // every third one critical. One step between them leaves older numbers on the screen
            // to collide with.
            Hud.HitOn(0, 1_713, new(hit * 7 % 13 - 6, hit * 5 % 16, 20), critical: hit % 3 == 0);
            World.Step();
            var shown = Hud.Object.Part("num_damage").GetComponentsBelow<Label>().Where(l => l.IsShown).ToList();
            Assert.NotEmpty(shown);
            // A number must stay below the bar by at least its own size.
            Assert.All(shown, number => Assert.True(number.Object.Position.Y < bar - number.Size));
            Assert.All(shown, number => Assert.DoesNotContain(shown, other => other != number && Overprint(number, other)));
        }

        // Two labels overlap when their centres are nearer than half their widths together and
        // nearer than the height of a line. Widths of 40 and 60 thus need 50 between them
        // sideways, unless one stands a line above the other.
        static bool Overprint(Label a, Label b) =>
            Vector3.Abs(a.Object.Position - b.Object.Position) is var apart && apart.X < (a.PrintedSize.X + b.PrintedSize.X) / 2 && apart.Y < a.Size;
    }

    [Fact]
    public void The_shortest_word_has_a_bubble()
    {
        Enter();
        Hud.SpeechOnLoudly(0, "hub_level");
        World.Step();
        Assert.Equal("Lv.", Hud.Object.Part<Label>("set_speech/bubble/text").Text);
    }

    [Fact]
    public void A_caster_stands_in_the_middle_and_names_the_ultimate_until_it_strikes()
    {
        Enter();
        var call = Hud.Object.Part<Label>("set_skillName/bubble/text");
        Knights.UltimateSkillCast(1);
        // Still within the cast, when the camera is on the caster. Two seconds later the call must
        // be gone and the camera must leave out no layer.
        Run(0.7f);
        Assert.InRange(Seen(Knights.cha[1]._face!.Position).X, 0.4f, 0.6f);
        Assert.Equal((true, "Winter Garden"), (call.IsShown, call.Text));
        Run(2);
        Assert.False(call.IsShown);
        Assert.Equal(0u, World.FindComponent<Camera>()!.Omitted);
    }

    [Fact]
    public void No_monster_stands_in_a_casters_close_up()
    {
        Enter();
        // Time for monsters to come up, since the check means nothing without any.
        Run(4);
        Knights.UltimateSkillCast(1);
        uint omitted = World.FindComponent<Camera>()!.Omitted;
        var monsters = World.Roots.SelectMany(root => root.GetComponentsBelow<Enemy_Control>()).Where(m => m.Object.IsActive).ToList();
        Assert.NotEmpty(monsters);
        // Omitted holds one bit for each layer, and the shift is done before the &: for layer 9
        // the bit looked at is 512.
        Assert.All(monsters, monster => Assert.NotEqual(0u, omitted & 1u << monster.Object.Layer));
    }

    private Vector3 Seen(Vector3 point) => World.FindComponent<Camera>()!.WorldToView(point, Portrait);
}

/*
 * Keeps the list of fighters with their portraits, and the rows of heads for battles between whole
 * rosters. SetCharacter enters a fighter under its index, which Damage, Heal, Dead and
 * ShowPortrait then use. TotalBattle sets the two counts and draws the heads, and CountOut, called
 * by Dead, lowers a count and greys a head.
 */
using System.Globalization;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>Who fights, with portraits in a column on each side, and how many are left where the whole roster fights.</summary>
public sealed partial class UI_ingame
{
    private const int PortraitStep = 110;
    private const float HeadStep = 38, HeadSize = 44;
    /// <summary>Between the portraits, and of that on either side of the numbers.</summary>
    private const float HeadsRoom = 520, SideRoom = 210;
    private static readonly Colour fallenHead = Colour.Rgb(0x50486a, 130);

    /// <summary>
    /// The position in this list is the chaIndex of the other methods, so entries must not be moved
    /// or removed.
    /// </summary>
    private readonly List<(statCharacter Fighter, FighterPortrait Portrait, SceneObject Body)> uiCha = [];
    private int allyCount, enemyCount;

    public void SetCharacter(int chaIndex, statCharacter fighter, KnightPlayer player, SceneObject body)
    {
        bool isEnemy = fighter._isEnemy;
        // A new entry goes to the end whatever its index, so new indices have to arrive in order
        // from 0. For a known index the body is replaced, while fighter and portrait stay.
        if (chaIndex >= uiCha.Count) uiCha.Add((fighter, MakePortrait(chaIndex, isEnemy), body));
        else uiCha[chaIndex] = uiCha[chaIndex] with { Body = body };
        uiCha[chaIndex].Portrait.Show(player, onlyHead: isEnemy || !Style.ShowsPortraits);
    }

    /// <summary>Shows the heads of both sides instead of the gold.</summary>
    public void TotalBattle(int allies, int enemies)
    {
        (allyCount, enemyCount) = (allies, enemies);
        txt_coin.Object.Parent!.SetActive(false);
        mans.SetActive(true);
        mans.Part("count").SetActive(allies > 0 && enemies > 0);
        if (enemies == 0) LineUp("allies", allies, rows: 1, 0, HeadsRoom);
        else
        {
            // The sides are centred 155 from the middle. Each reaches 105 inward, which leaves 100
            // free for the numbers.
            const float aside = (HeadsRoom - SideRoom) / 2;
            LineUp("allies", allies, rows: 2, -aside, SideRoom);
            LineUp("enemies", enemies, rows: 2, aside, SideRoom);
        }
        ShowCount();

        void LineUp(string side, int count, int rows, float middle, float room)
        {
            // Rounds up: seven heads in two rows make four and three.
            int perRow = (count + rows - 1) / rows;
            for (int i = 0; i < count; i++)
            {
                // Heads stand 44 apart, or closer if the row is short of room. Four in 210 stand
                // at -66, -22, 22 and 66 around the middle; five move together to 42. A shorter
                // second row fills from the left.
                float x = middle + (i % perRow - (perRow - 1) / 2f) * MathF.Min(HeadSize, room / perRow);
                mans.Part(side).Icon("icon_man", "head_" + side, x, -HeadStep * (i / perRow), HeadSize);
            }
        }
    }

    public void ShowPortrait(bool on, int chaIndex) => uiCha[chaIndex].Portrait.Object.SetActive(on);

    private FighterPortrait MakePortrait(int chaIndex, bool isEnemy)
    {
        var column = isEnemy ? portraits_enemy : portraits_ally;
        var portrait = FighterPortrait.Build(column, isEnemy);
        // Placed by the number of children in the column, so the portraits stack downwards.
        portrait.Object.LocalPosition = new(0, -PortraitStep * column.Children.Count, 0);
        portrait.Object.SetActive(false);
        // A knight's portrait is also the button of its ultimate; an enemy's gets no click.
        if (!isEnemy) portrait.Button.OnClick(() => UltimateSkillButton(chaIndex));
        return portrait;
    }

    private void CountOut(bool isEnemy)
    {
        // The lowered count is also the index of the last head still lit: from 5 it goes to 4, the
        // fifth head. Heads go out from the end, whichever fighter fell.
        int left = isEnemy ? --enemyCount : --allyCount;
        if (mans.Part(isEnemy ? "enemies" : "allies").Child(left)?.GetComponent<Sprite>() is { } head) head.Colour = fallenHead;
        ShowCount();
    }

    private void ShowCount() =>
        mans.Part<Label>("count").Text = string.Create(CultureInfo.InvariantCulture, $"[99aaff]{allyCount}[-] : [ffaa99]{enemyCount}[-]");
}

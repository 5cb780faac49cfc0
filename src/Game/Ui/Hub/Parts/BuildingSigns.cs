/*
 * Makes the signs that float over buildings and keeps them in step with levels and remaining
 * points. Raise comes first: for each building SetBuildIcon picks a kind with KindOf, has MakeSign
 * build the widgets and records both in levelSigns. ShowPoints, ShowNames and Alarm find their
 * sign there and pass over a building that has none. Raise leaves the points blank, so ShowPoints
 * has to follow it. Two numberings meet here: Of and Alarm count buildings from 1, while the
 * array, ShowPoints and SetBuildIcon count from 0.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>The signs over the town's buildings: what each offers, for how much, and how often still.</summary>
internal sealed class BuildingSigns(SignBoard board, Cha_Control_House town)
{
    private const int Buildings = 17;
    /// <summary>One for each piece of work that a building offers in a day.</summary>
    private const int Pips = 3;
    private const float NpcHeight = 2.6f, PlateHeight = 32;

    private static readonly Colour spent = Colour.Rgb(0x7a6890), idle = Colour.Rgb(0x000000, 102);
    private static readonly Vector3 outOfSight = new(0, 500, 0), overFriend = new(0, 3.6f, 0);

    private enum Sign { Product, Bed, Npc, Unbuilt, Friend }

    /// <summary>
    /// Indexed from 0. An entry stays null where the building is not found or KindOf gives it no
    /// sign.
    /// </summary>
    private readonly (Sign Kind, SceneObject Icon)?[] levelSigns = new (Sign, SceneObject)?[Buildings];

    public SceneObject? Of(int building) => levelSigns[building - 1]?.Icon;

    public void Raise()
    {
        // SetBuildIcon adds shortcuts to the board as it goes, so the board is refreshed once,
        // after the last of them.
        for (int i = 0; i < Buildings; i++) SetBuildIcon(i);
        board.RefreshBuildShortCut();
    }

    public void ShowPoints()
    {
        for (int i = 0; i < Buildings; i++) ShowPoints(i);
    }

    public void ShowPoints(int index)
    {
        // Needs both the building and its sign. Kinds other than Product and Bed match no case
        // below, as they show no points.
        if (BuildManager.Instance.FindIndex(index) is not { } building || levelSigns[index] is not (var kind, var icon)) return;
        var face = icon.Part("face");
        int points = building.GetPoint();
        switch (kind)
        {
            case Sign.Product:
                // With 2 points, pips 0 and 1 turn gold and pip 2 is spent; with 3 or more, all
                // are gold.
                for (int i = 0; i < Pips; i++) face.Part<Sprite>($"set_count/{i}").Colour = i < points ? Palette.Gold : spent;
                // The shortcut is found by the index as text. It can be missing, since
                // SetBuildIcon adds one only when the building has a spot in the town.
                if (board.Shortcuts.Find($"{index}") is { } shortcut) shortcut.Part<Sprite>("icon").Colour = points > 0 ? Colour.White : idle;
                // With no points the sign stays only while refills are left, and then shows the
                // refill tag; with neither, the whole sign goes.
                icon.SetActive(points > 0 || WorkRefills.AreLeft(building));
                face.Part("set_ads").SetActive(points < 1);
                face.Part<Sprite>("set_ads/icon").Name = WorkRefills.IsForFilm(building) ? "icon_watch" : "icon_soul";
                break;
            case Sign.Bed:
                face.Part<Label>("num_value").Text = points.Grouped();
                face.Part<Sprite>("gauge").Amount = building.GetPointGaugeValue();
                break;
        }
    }

    /// <summary>The names in another language.</summary>
    public void ShowNames()
    {
        // Find, unlike a fixed lookup, tolerates signs without a name label, so buildings without
        // a sign and faces without txt_name are skipped.
        for (int id = 1; id <= Buildings; id++) Of(id)?.Find("face/txt_name")?.GetComponent<Label>()!.Text = Localization.Get($"build_name{id}");
    }

    public void Alarm(int building, bool on)
    {
        // A building at level 0 is left alone in both directions, so its alarm stays hidden as
        // MakeSign made it.
        if (BuildManager.Instance.GetBuildLevel(building - 1) > 0) Of(building)?.Part("face/icon_alarm").SetActive(on);
    }

    /// <summary>A sign that follows a friend who has come to visit.</summary>
    public void IconFollow_friend(SceneObject friend)
    {
        // This sign is not recorded in levelSigns, so Of and the methods that go through it do not
        // reach it.
        var icon = MakeSign(Sign.Friend);
        var follower = icon.GetComponent<Follower>()!;
        (follower.Target, follower.Shift) = (friend, overFriend);
        icon.Part<Button>("face").OnClick(town.GotoFriend);
    }

    private void SetBuildIcon(int buildIndex)
    {
        if (BuildManager.Instance.FindIndex(buildIndex) is not { } building) return;
        var row = building.m_Assset;
        if (KindOf(row._buildType, building.m_Data.m_level) is not { } kind) return;
        var spot = town.SpotOf(building)?.Object;
        var icon = MakeSign(kind);
        levelSigns[buildIndex] = (kind, icon);
        var face = icon.Part("face");
        var follower = icon.GetComponent<Follower>()!;
        // A built keeper's plate hangs at the roof height from the town plan. Other types from
        // Npc_Guard upwards, such as a keeper not yet built, use the fixed NpcHeight, and the rest
        // the board's usual height.
        float height = kind == Sign.Npc ? TownPlan.Of(row.ID).Roof
            : row._buildType >= defHouseBuildType.Npc_Guard ? NpcHeight : SignBoard.SignHeight;
        // Without a spot in the town the sign is still made and recorded, but parked 500 units up.
        follower.Point = spot is null ? outOfSight : spot.Position + new Vector3(0, height, 0);
        if (kind == Sign.Npc) face.Part<Label>("txt_name").Text = Localization.Get($"build_name{row.ID}");
        if (kind is Sign.Product or Sign.Bed)
        {
            face.Part<Sprite>("icon").Name = row._spriteName;
            face.Part<Sprite>("icon_grade").Colour = Palette.Rarity(building.m_Data.m_level).Deep;
            face.Part<Label>("icon_grade/num_level").Text = $"{building.m_Data.m_level}";
        }
        if (kind == Sign.Product) face.Part<Label>("num_energy").Text = $"{row._requireEnergy}";
        face.GetComponent<Button>()!.OnClick(() => town.ClickBuilding(row.ID));
        // Only Product signs get a shortcut, because ShowPoints dims it by their points; the index
        // given here is the key it searches for.
        if (kind == Sign.Product && spot is not null) board.AddShortcut(row._index, row._spriteName, TownPlan.ViewOf(row.ID));
    }

    /// <summary>
    /// The order of the arms matters: level 0 is caught before the general cases. A Product at
    /// level 0 is Unbuilt and at level 1 a Product; an Ad at level 0 gets no sign at all, and from
    /// level 1 it shares the Product sign.
    /// </summary>
    private static Sign? KindOf(int buildType, int level) => buildType switch
    {
        defHouseBuildType.Ad when level < 1 => null,
        >= defHouseBuildType.Npc_Guard and <= defHouseBuildType.Npc_Dino => level < 1 ? Sign.Unbuilt : Sign.Npc,
        defHouseBuildType.Product or defHouseBuildType.Energy when level < 1 => Sign.Unbuilt,
        defHouseBuildType.Product or defHouseBuildType.Ad => Sign.Product,
        defHouseBuildType.Energy => Sign.Bed,
        _ => null,
    };

    /// <summary>What a piece of work costs, and how many are left.</summary>
    private static void MakeTerms(SceneObject face)
    {
        face.Image("cost", "chip", 0, 62, 84, 36);
        face.Icon("icon_energy", "bolt", -23, 63, 30);
        face.Text("num_energy", "", 12, 63, 44, 24, Ink.Plain);
        var pips = face.Image("set_count", "chip", 0, -40, 84, 32).Object;
        // The names 0 to 2 are the paths under set_count by which ShowPoints colours the pips.
        for (int i = 0; i < Pips; i++) pips.Image($"{i}", "round", Layout.Row(Pips, i, 22).X, 1, 17, 17);
    }

    /// <summary>
    /// Builds the face and returns its parent, the whole sign that carries the Follower; callers
    /// reach the widgets through the "face" part. Texts start empty, and the alarm and refill tag
    /// start hidden, until the other methods fill or show them.
    /// </summary>
    private SceneObject MakeSign(Sign kind)
    {
        bool isOnPlate = kind == Sign.Npc;
        var face = board.NewSign("sign_" + kind, floats: !isOnPlate);
        switch (kind)
        {
            case Sign.Npc:
                face.Image("bg", "card_dark", 0, PlateHeight, 200, 54);
                face.Text("txt_name", "", 0, PlateHeight + 1, 178, 25, Ink.Plain);
                break;
            case Sign.Friend:
                SignBoard.Bubble(face, "friends");
                break;
            case Sign.Unbuilt:
                face.Image("bg", "round", 0, 0, 64, 64).Tint(Palette.DeepPlum.Fade(.55f));
                face.Icon("lock", "icon_lock", 0, 2, 40);
                break;
            default:
                SignBoard.Bubble(face, "");
                if (kind == Sign.Bed)
                {
                    var gauge = face.Image("gauge", "round", 0, 1, 78, 78).Tint(Palette.Energy);
                    (gauge.Fill, gauge.Amount) = (Fill.FromBottom, 0);
                    // The gauge has just been added as the last child; this moves it one place
                    // forward, ahead of what Bubble made last.
                    gauge.Object.SetSibling(face.Children.Count - 2);
                }
                face.Image("edge", "round", 44, 26, 44, 44).Tint(Palette.Plum);
                face.Image("icon_grade", "round", 44, 26, 37, 37).Object.Text("num_level", "", 0, 1, 32, 26, Ink.White);
                if (kind == Sign.Bed) face.Text("num_value", "", 0, -32, 84, 25, Ink.White);
                else MakeTerms(face);
                var refill = face.Node("set_ads", -44, 24);
                refill.Icon("icon", "icon_watch", 0, 0, 44);
                refill.SetActive(false);
                break;
        }
        face.Mark("icon_alarm", isOnPlate ? 92 : 40, isOnPlate ? PlateHeight + 26 : 26).Object.SetActive(false);
        // The plate sits PlateHeight above the face's origin, so the area that takes presses is
        // moved up with it.
        if (isOnPlate && face.GetComponent<HitArea>() is { } area) (area.Size, area.Centre) = (new(190, 70), new(0, PlateHeight));
        return face.Parent!;
    }
}

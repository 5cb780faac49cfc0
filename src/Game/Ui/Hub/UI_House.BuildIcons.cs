/*
 * Keeps one floating sign per building and shows the day's work on it. SetBuildIcon chooses a kind
 * from the building's type and level, lets MakeSign put the pieces together, places the result and
 * stores it in c_icon_buildLV. The refresh methods then find signs there by building index, with
 * work points and levels redrawn separately so that neither needs a new sign. A visitor's sign
 * also comes from MakeSign, but it follows a scene object and is not stored. Alarms take a
 * building ID, which is one more than the index.
 */
using Drumroad.Game.App;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The signs that float over the buildings, and the row of shortcuts to them.</summary>
public sealed partial class UI_House
{
    private const int Buildings = 17;
    /// <summary>One for each piece of work that a building offers in a day.</summary>
    private const int Pips = 3;
    private const int StarOrb = 10003102;
    private const float NpcHeight = 2.6f, PlateHeight = 32;

    /// <summary>
    /// The first colours pips whose work is used up, the second the shortcut icon of a building
    /// that has no points.
    /// </summary>
    private static readonly Colour spent = Colour.Rgb(0x7a6890), idle = Colour.Rgb(0x000000, 102);
    /// <summary>
    /// A sign without a spot in the town is parked 500 units up instead of being left unplaced.
    /// </summary>
    private static readonly Vector3 outOfSight = new(0, 500, 0), overFriend = new(0, 3.6f, 0);

    private enum Sign { Product, Bed, Npc, Unbuilt, Friend }

    /// <summary>
    /// Slots 0 to 16 go by building index. A slot stays null while its building has no sign, so
    /// readers test for that first.
    /// </summary>
    private readonly SceneObject?[] c_icon_buildLV = new SceneObject?[Buildings];

    public void SetBuildIcon(int _buildIndex)
    {
        if (BuildManager.Instance.FindIndex(_buildIndex) is not { } building) return;
        var row = building.m_Assset;
        if (KindOf(row._buildType, building.m_Data.m_level) is not { } kind) return;
        var spot = script_cha.SpotOf(building)?.Object;
        // The slot must be filled before RefreshBuildIconLV_Index is called below: that method
        // calls back here when it finds the slot empty, and the two would call each other without
        // end.
        var icon = c_icon_buildLV[_buildIndex] = MakeSign(kind);
        var face = icon.Child(0)!;
        var follower = icon.GetComponent<Follower>()!;
        // A built keeper's sign sits at the roof height from the town plan, and First throws if no
        // place there has this ID. The remaining types from Npc_Guard upwards, such as a keeper
        // not yet built, use NpcHeight, and lower types use SignHeight.
        float height = kind == Sign.Npc ? TownPlan.Places.First(place => place.ID == row.ID).Roof
            : row._buildType >= defHouseBuildType.Npc_Guard ? NpcHeight : SignHeight;
        follower.Point = spot is null ? outOfSight : spot.Position + new Vector3(0, height, 0);
        if (kind == Sign.Npc) face.Part<Label>("txt_name").Text = Localization.Get($"build_name{row.ID}");
        if (kind is Sign.Product or Sign.Bed)
        {
            face.Part<Sprite>("icon").Name = row._spriteName;
            RefreshBuildIconLV_Index(_buildIndex);
        }
        // Only a Product sign has num_energy, because MakeTerms is skipped for beds.
        if (kind == Sign.Product) face.Part<Label>("num_energy").Text = $"{row._requireEnergy}";
        // The button carries the building ID, not the slot index, and ButtonCallBack_ActionButton
        // hands that number on to ClickBuilding.
        face.GetComponent<ButtonHelper>()!.index = row.ID;
        face.GetComponent<Button>()!.OnClick(ButtonCallBack_ActionButton);
        if (kind == Sign.Product && spot is not null) AddShortcut(row._index, row._spriteName, TownPlan.ViewOf(row.ID));
    }

    public void RefreshBuildIconPoint()
    {
        for (int i = 0; i < Buildings; i++) RefreshBuildIconPoint_Index(i);
    }

    public void RefreshBuildIconPoint_Index(int _index)
    {
        // Passes only a building that exists, has reached level 1 and has a sign. An Unbuilt sign
        // has neither pips nor a gauge to write to.
        if (BuildManager.Instance.FindIndex(_index) is not { m_Data.m_level: > 0 } building || c_icon_buildLV[_index] is not { } icon) return;
        var face = icon.Child(0)!;
        int points = building.GetPoint();
        switch (building.m_Assset._buildType)
        {
            case defHouseBuildType.Product or defHouseBuildType.Ad:
                // With 2 points, pips 0 and 1 turn gold and pip 2 takes the spent colour. More
                // than 3 points simply leave them all gold.
                for (int i = 0; i < Pips; i++) face.Part<Sprite>($"set_count/{i}").Colour = i < points ? Palette.Gold : spent;
                if (Shortcuts.Find($"{_index}") is { } shortcut) shortcut.Part<Sprite>("icon").Colour = points > 0 ? Colour.White : idle;
                // At zero points the sign stays only while a refill is left, and then shows
                // set_ads with the film or soul icon. With neither points nor refills it
                // disappears.
                icon.SetActive(points > 0 || WorkRefills.AreLeft(building));
                face.Part("set_ads").SetActive(points < 1);
                face.Part<Sprite>("set_ads/icon").Name = WorkRefills.IsForFilm(building) ? "icon_watch" : "icon_soul";
                break;
            case defHouseBuildType.Energy:
                face.Part<Label>("num_value").Text = points.ToString();
                face.Part<Sprite>("gauge").Amount = building.GetPointGaugeValue();
                break;
        }
    }

    /// <summary>One more piece of work, free of charge.</summary>
    public void ChargeBuildPoint(int _index)
    {
        // The point is added before the redraw, which reads the count back from the building.
        BuildManager.Instance.ChangeBuildPoint(_index, 1);
        RefreshBuildIconPoint_Index(_index);
    }

    public void RefreshBuildIconLV()
    {
        for (int i = 0; i < Buildings; i++) RefreshBuildIconLV_Index(i);
    }

    public void RefreshBuildIconLV_Index(int _index)
    {
        // An empty slot goes to SetBuildIcon, which also writes the level if the sign has one.
        // Keeper and Unbuilt signs have no icon_grade and pass through unchanged.
        if (c_icon_buildLV[_index] is not { } icon) SetBuildIcon(_index);
        else if (icon.Find("face/icon_grade") is { } grade)
        {
            int level = BuildManager.Instance.GetBuildLevel(_index);
            grade.GetComponent<Sprite>()!.Colour = Palette.Rarity(level).Deep;
            grade.Part<Label>("num_level").Text = $"{level}";
        }
    }

    /// <summary>The names in another language.</summary>
    public void RefreshBuildIconName()
    {
        // Only keeper signs hold a txt_name, so the null checks skip the others. Slot 0 takes the
        // text build_name1.
        for (int i = 0; i < Buildings; i++)
            if (c_icon_buildLV[i]?.Child(0)!.Find("txt_name")?.GetComponent<Label>() is { } name) name.Text = Localization.Get($"build_name{i + 1}");
    }

    public void BuildIconAlarm(bool _on, int _id)
    {
        // IDs run from 1 to 17, so ID 17 reaches slot 16. An ID outside that range, or a building
        // below level 1, is ignored.
        if (_id is < 1 or > Buildings || BuildManager.Instance.GetBuildLevel(_id - 1) < 1) return;
        c_icon_buildLV[_id - 1]?.Child(0)!.Find("icon_alarm")?.SetActive(_on);
    }

    public void CheckStarOrb()
    {
        // This only clears the mark when the last one is gone; having some does not switch it on.
        if (GuildItemManager.Instance.GetItemCodeCount(StarOrb) < 1) BuildIconAlarm(false, defBuildID.Npc3);
    }

    /// <summary>
    /// One good not yet bought is enough for the mark, while an empty list clears it.
    /// </summary>
    public void CheckMaterialShopItem() => BuildIconAlarm(MaterialShopMng.Instance.m_ltGoodsData.Exists(goods => !goods.m_Data.m_Buying), defBuildID.Npc2);

    public void ButtonCallBack_ActionButton(Button button) => script_cha.ClickBuilding(button.GetComponent<ButtonHelper>()!.index);

    /// <summary>A sign follows the friend who has come, and a button leads there.</summary>
    public void ShowVisitor(SceneObject friend)
    {
        var icon = MakeSign(Sign.Friend);
        // A friend moves about, so the follower gets a target and a shift of 3.6 upwards instead
        // of a fixed point.
        var follower = icon.GetComponent<Follower>()!;
        (follower.Target, follower.Shift) = (friend, overFriend);
        Press(icon, "face", script_cha.GotoFriend);
        ShowFriendQuestIcon();
    }

    public void ShowFriendQuestIcon()
    {
        // The button is built hidden, and the row counts only visible buttons, so it has to be
        // spaced again once this one appears.
        LeftRow.Part("bt_friendQuest").SetActive(true);
        Press(LeftRow, "bt_friendQuest", script_cha.GotoFriend);
        ArrayShortcut_L();
    }

    /// <summary>
    /// The level is tested first: a Product building gives Unbuilt at level 0 and Product at level
    /// 1. Types that the first arm does not list, such as Ad, get no sign at all below level 1.
    /// </summary>
    private static Sign? KindOf(int buildType, int level) => buildType switch
    {
        _ when level < 1 => buildType is defHouseBuildType.Product or defHouseBuildType.Energy or (>= defHouseBuildType.Npc_Guard and <= defHouseBuildType.Npc_Dino) ? Sign.Unbuilt : null,
        >= defHouseBuildType.Npc_Guard and <= defHouseBuildType.Npc_Dino => Sign.Npc,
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
        // Pips are named 0, 1 and 2 because the refresh looks them up as set_count/0 and so on.
        for (int i = 0; i < Pips; i++) pips.Image($"{i}", "round", Layout.Row(Pips, i, 22).X, 1, 17, 17);
    }

    /// <summary>
    /// Returns the parent of the face, which is why callers reach the pieces through Child(0).
    /// </summary>
    private SceneObject MakeSign(Sign kind)
    {
        bool isOnPlate = kind == Sign.Npc;
        var face = NewSign("sign_" + kind, floats: !isOnPlate);
        switch (kind)
        {
            case Sign.Npc:
                face.Image("bg", "card_dark", 0, PlateHeight, 190, 54);
                face.Text("txt_name", "", 0, PlateHeight + 1, 166, 25, Ink.Plain);
                break;
            case Sign.Friend:
                Bubble(face, "friends");
                break;
            case Sign.Unbuilt:
                face.Image("bg", "round", 0, 0, 64, 64).Tint(Palette.DeepPlum.Fade(.55f));
                face.Icon("lock", "icon_lock", 0, 2, 40);
                break;
            default:
                Bubble(face, "");
                if (kind == Sign.Bed)
                {
                    var gauge = face.Image("gauge", "round", 0, 1, 78, 78).Tint(Palette.Energy);
                    (gauge.Fill, gauge.Amount) = (Fill.FromBottom, 0);
                    // Moves the new gauge from last place to last but one, so that the piece
                    // Bubble added last comes after it.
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
        // The plate hangs 32 above the sign's centre, so the press area is moved up with it and
        // widened to the plate's 190.
        if (isOnPlate && face.GetComponent<HitArea>() is { } area) (area.Size, area.Centre) = (new(190, 70), new(0, PlateHeight));
        return face.Parent!;
    }
}

/*
 * Runs the popup in which the knight's weapon is forged, and shows the weapon itself beside the
 * figure. OnOpenWeaponUI clears the widgets away, moves the camera and hangs the weapon on a
 * holder; OnCloseWeaponUI undoes each of these. WeaponUpgrade makes the change first and then
 * starts Ef_WeaponUpgrade, which plays the effect and redraws popup, buttons and status. The
 * holder is made at the first opening and kept, switched off, between openings.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The knight's weapon, forged higher with material. Skills grow with it.</summary>
public sealed partial class InvenKnightEquip
{
    /// <summary>
    /// Both numbers match the names in the popup, material0 to material3 and skill0 to skill2.
    /// Below the highest level, WeaponMaterials must hold at least four entries.
    /// </summary>
    private const int Materials = 4, Skills = 3;
    private const float ForgeSeconds = .95f, SingleLean = 25, SwayDegrees = 24, SwayPace = 1.3f, LargestScale = 1.3f, WeaponRoom = 3.4f;
    private static readonly Vector3 weaponPlace = new(-4.7f, 52.6f, 3);
    private static readonly Quaternion upright = Maths.Euler(-85, 0, 0);

    /// <summary>
    /// Both stay null until the popup is first opened.
    /// </summary>
    private SceneObject? set_weaponUpgrade, weaponParent;

    /// <summary>
    /// The inner object, which carries lean and scale, so that changing them leaves the place of
    /// weaponParent alone. Use it only after MakeHolder has run.
    /// </summary>
    private SceneObject Holder => weaponParent!.Child(0)!;

    public void OpenWeaponUpgrade() => UI_Control.Instance.StartUI(eGUISetID.UpgradeWeapon);

    public void OnOpenWeaponUI()
    {
        Popup(eGUISetID.UpgradeWeapon, ref set_weaponUpgrade, root =>
        {
            for (int i = 0; i < Materials; i++) root.Part<Button>($"window/set_upgrade/set_materials/material{i}").OnClick(ShowMaterialUI);
            root.Part<Button>("window/set_upgrade/bt_upgrade").OnClick(WeaponUpgrade);
        });
        OffAllSet(false);
        ShowLookCostume(false);
        script_UI_House?.MoveCam_chaInfo(BesideWeapon);
        wantedTilt = OverHigh;
        weaponParent ??= MakeHolder();
        weaponParent.SetActive(true);
        if (targetKnightPlayer is { } knight)
        {
            // A knight with no left weapon has its single one leaned by 25 degrees; a pair stands
            // straight. The order of the product matters, as rotations do not commute.
            Holder.LocalRotation = Maths.Euler(0, 0, knight.weapon_L is null ? SingleLean : 0) * upright;
            FitWeapon(knight);
            CharacterManager.Instance.ShowWeaponOnly(knight, Holder, true, true);
        }
        // The knight looks at its weapon while the popup is open; closing turns its look back to
        // the camera.
        Ai?.SetLookObj(weaponParent);
        RefreshWeaponUI();
    }

    public void OnCloseWeaponUI()
    {
        OffAllSet(true);
        ShowLookCostume(true);
        script_UI_House?.MoveCam_chaInfo(0);
        wantedTilt = 0;
        PutWeaponBack();
        Ai?.SetLookObj(script_HouseControl?.cam_extra);
        // RefreshWeaponUI has moved the hand to the button inside the popup. Closing during this
        // lesson puts it back on the button that opens the popup.
        if (GameManager.Instance.GetTutorialIndex() == WeaponStep) script_UI_House?.Mark_Tutorial(true, subMenu.Find("bt_craft"), default);
    }

    /// <summary>
    /// Fetches the selected knight anew, then leaves everything undrawn if there is no knight, no
    /// weapon row or no living popup.
    /// </summary>
    public void RefreshWeaponUI()
    {
        targetKnightPlayer = KnightManager.Instance.selectPlayer;
        if (targetKnightPlayer is not { } knight || knight.FindWeaponAsset() is not { } row || !set_weaponUpgrade.IsAlive()) return;
        var popup = set_weaponUpgrade.Part("window");
        string job = knight.GetJobName(), step = row._levelIndex > 0 ? $" +{row._levelIndex}" : "";
        popup.Part<Label>("txt_weaponName").Text = Localization.Get($"equipName_weapon_{job}{row._equipGrade}") + step;
        DrawStars(popup.Part<Sprite>("icon_grade/spr_star"), row._equipGrade);

        bool isMax = knight.GetWeaponLevel() >= KnightData.MaxWeaponLevel;
        popup.Part("set_upgrade").SetActive(!isMax);
        popup.Part("set_maxLevel").SetActive(isMax);
        var needs = knight.WeaponMaterials;
        // The test of isMax in the loop keeps needs from being indexed at the highest level, where
        // the materials are hidden anyway.
        for (int i = 0; i < Materials && !isMax; i++) DrawUpgradeMaterial(popup.Part($"set_upgrade/set_materials/material{i}"), needs[i].Code, needs[i].Count);
        for (int i = 0; i < Skills; i++) DrawSkill(popup.Part($"set_char_skill/skill{i}"), knight, row, i);
        if (GameManager.Instance.GetTutorialIndex() == WeaponStep) script_UI_House?.Mark_Tutorial(true, popup.Find("set_upgrade/bt_upgrade"), default);
    }

    public void WeaponUpgrade()
    {
        // The order counts: ForgeWeapon is reached only if the lesson allows it and there is a
        // knight, and the effect starts only if it returns true.
        if (IsLesson(WeaponStep) && targetKnightPlayer is { } knight && Training.ForgeWeapon(knight)) StartRoutine(Ef_WeaponUpgrade(knight));
    }

    /// <summary>The material flies into the weapon, which then shows what became of it.</summary>
    private IEnumerator Ef_WeaponUpgrade(KnightPlayer knight)
    {
        // Locks the screen for the 0.95 seconds of the effect. The new level already holds by now;
        // what follows only shows it.
        BeginShow();
        var popup = set_weaponUpgrade!.Part("window");
        var upgrade = popup.Part("set_upgrade");
        var materials = Enumerable.Range(0, Materials).Select(i => upgrade.Part<Sprite>($"set_materials/material{i}/img_item"));
        popup.Part<Emitter_spr>("ef_upgrade").SetSpr([.. materials]);
        upgrade.SetActive(false);
        yield return Wait.Seconds(ForgeSeconds);
        EndShow();
        // The holder may have been switched off during the wait, and then the new weapon is not
        // hung on it.
        if (weaponParent is { IsActive: true })
        {
            CharacterManager.Instance.SetWeapon(knight, Holder);
            FitWeapon(knight);
        }
        // Must come before RefreshWeaponUI, which hides the set again if this forging reached the
        // highest level.
        upgrade.SetActive(true);
        RefreshWeaponUI();
        RefreshIcons();
        DrawCharStatus();
        Shine(weaponPlace);
        Cheer(eEmotionKind.smile, "knight_forged", CheerLines);
        Pop(popup.Part("txt_weaponName"));
        int level = knight.GetWeaponLevel();
        var weapons = AssetManager.Instance.KnightWeapon;
        // The level is already the new one, so the row before it holds the old attack: after
        // forging from 4 to 5, rows 4 and 5 are compared.
        ShowHud(Localization.Get("alarm_weaponAttack", weapons[level - 1]!._attackPoint, weapons[level]!._attackPoint));
    }

    private static void DrawUpgradeMaterial(SceneObject slot, int code, int count)
    {
        // A code without an item leaves the slot as it was last drawn. Owning exactly the needed
        // count is enough for the good colour.
        if (AssetManager.Instance.ItemList.FindCode(code) is not { } item) return;
        int owned = Owned(code);
        slot.Part<Sprite>("img_item").Name = item._sprName;
        DrawStars(slot.Part<Sprite>("icon_grade"), item._grade);
        slot.Part<Label>("num_amount").Text = $"{count}";
        slot.Part<Label>("icon_combine").Text = owned.Grouped();
        (owned < count ? Ink.Bad : Ink.Good).Write(slot.Part<Label>("icon_combine"));
    }

    /// <summary>
    /// Each star is as wide as the sprite is high: at height 20, three stars are 60 wide. A count
    /// of 0 gives no name and no width.
    /// </summary>
    private static void DrawStars(Sprite stars, int count) => (stars.Name, stars.Width) = (count > 0 ? $"star_line_{count}" : "", stars.Height * count);

    private static void DrawSkill(SceneObject line, KnightPlayer knight, AssetKnightWeapon row, int i)
    {
        string job = knight.GetJobName();
        int level = knight.GetSkillLevel(i);
        // Below level 1 a lock is shown. Skill 0 changes its icon with its level, while the others
        // keep one icon by position: at level 2, skill 0 ends in 2, and so does skill 1.
        line.Part<Sprite>("icon").Name = level < 1 ? "icon_lock" : i == 0 ? $"attack_{job}{level}" : $"skill_{job}{i + 1}";
        // Skill 0 shows the weapon's level, which counts from 0, hence the added one.
        line.Part<Label>("icon/num_level").Text = level < 1 ? "" : Localization.Get("level_short", i == 0 ? knight.GetWeaponLevel() + 1 : level);
        line.Part<Label>("txt_name").Text = Localization.Get($"skillName_{job}{i}");
        int value = i switch
        {
            0 => row._attackPoint,
            1 => KnightPlayer.UltimatePercent(knight.assetData, level),
            _ => (int)((knight.assetData._exSkillPow + (Math.Max(level, 1) - 1) * knight.assetData._exSkillUpgrade) * 100),
        };
        // The text's second line tells the figure, which stands beside the name.
        string[] info = Localization.Get($"skillInfo_{job}{i}", $"[c][2a8a45]{value.Grouped()}[-][/c]").Split('\n', 2);
        line.Part<Label>("txt_info").Text = info[0];
        // A text of one line leaves the value empty. Breaks after the first stay within the value.
        line.Part<Label>("txt_value").Text = info.ElementAtOrDefault(1) ?? "";
    }

    /// <summary>
    /// Does nothing unless the weapon is out. It relies on targetKnightPlayer still being the
    /// knight whose weapon was shown.
    /// </summary>
    private void PutWeaponBack()
    {
        if (weaponParent is not { ActiveSelf: true }) return;
        if (targetKnightPlayer is { } knight) CharacterManager.Instance.ShowWeaponOnly(knight, Holder, false, false);
        weaponParent.SetActive(false);
    }

    /// <summary>
    /// Scales by the larger of length and summed breadth, as a pair needs room side by side. A size
    /// of 4 gives 3.4 / 4 = 0.85; a size of 2 would give 1.7 and is held at 1.3.
    /// </summary>
    private void FitWeapon(KnightPlayer knight)
    {
        float length = CharacterManager.SizeOf(knight.weapon_R ?? knight.weapon_L).Length();
        float breadth = CharacterManager.BreadthOf(knight.weapon_R) + CharacterManager.BreadthOf(knight.weapon_L);
        Holder.LocalScale = new(MathF.Min(LargestScale, WeaponRoom / MathF.Max(length, breadth)));
    }

    /// <summary>
    /// The inner object must be the first child, since Holder looks it up by position.
    /// </summary>
    private static SceneObject MakeHolder()
    {
        var holder = new SceneObject("weaponParent") { LocalPosition = weaponPlace };
        _ = new SceneObject("weapon", holder);
        return holder;
    }
}

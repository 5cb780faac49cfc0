/*
 * Shows a knight's weapon with its skills and forges it to the next level for four materials.
 * Opening moves the screen aside and puts the weapon on the stand; closing undoes both.
 * WeaponUpgrade has Training make the change first, and the Forge routine then plays the effect,
 * renews the stand and redraws. A press on a material opens MaterialPopup for it.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The knight's weapon, forged higher with material. Skills grow with it.</summary>
public sealed partial class WeaponPopup : KnightPopup
{
    private const int Materials = 4, Skills = 3;
    /// <summary>
    /// How long the effect runs before the forged weapon is shown.
    /// </summary>
    private const float ForgeSeconds = .95f;

    /// <summary>
    /// Holds the displayed weapon: taken on opening, given back on closing, and destroyed with the
    /// popup.
    /// </summary>
    private readonly WeaponStand stand = new();

    protected override void Wake()
    {
        for (int i = 0; i < Materials; i++) Object.Part<Button>($"window/set_upgrade/set_materials/material{i}").OnClick(ShowMaterialUI);
        Object.Part<Button>("window/set_upgrade/bt_upgrade").OnClick(WeaponUpgrade);
    }

    protected override void Update() => stand.Sway();

    protected override void Destroyed() => stand.Destroy();

    public void OnOpenWeaponUI()
    {
        Screen.GiveWay(KnightStage.OverHigh, KnightStage.BesideWeapon);
        if (Knight is { } knight) stand.Take(knight);
        Draw();
    }

    public void OnCloseWeaponUI()
    {
        Screen.ComeBack();
        stand.GiveBack();
        // The knight's gaze returns to the viewer once the weapon is gone from the stand.
        InvenKnightEquip.Ai?.SetLookObj(Screen.Stage.Viewer);
        if (GrowthLessons.Is(TutorialStep.Forge)) Screen.RefreshIcons();
    }

    public override void Draw()
    {
        // Without a knight or a row for its weapon, the popup keeps what it last showed.
        if (Knight is not { } knight || knight.FindWeaponAsset() is not { } row) return;
        // Level index 0 shows no suffix, and 2 shows +2.
        string job = knight.GetJobName(), step = row._levelIndex > 0 ? $" +{row._levelIndex}" : "";
        Window.Part<Label>("txt_weaponName").Text = Localization.Get($"equipName_weapon_{job}{row._equipGrade}") + step;
        DrawStars(Window.Part<Sprite>("icon_grade/spr_star"), row._equipGrade);

        bool isMax = knight.GetWeaponLevel() >= KnightData.MaxWeaponLevel;
        Window.Part("set_upgrade").SetActive(!isMax);
        Window.Part("set_maxLevel").SetActive(isMax);
        var needs = knight.WeaponMaterials;
        // Skipped at the highest level, where the slots are hidden, so the needs are not read
        // then.
        for (int i = 0; i < Materials && !isMax; i++) DrawUpgradeMaterial(Window.Part($"set_upgrade/set_materials/material{i}"), needs[i].Code, needs[i].Count);
        for (int i = 0; i < Skills; i++) DrawSkill(Window.Part($"set_char_skill/skill{i}"), knight, row, i);
        if (GrowthLessons.Is(TutorialStep.Forge)) Screen.Point(Window.Part("set_upgrade/bt_upgrade"));
    }

    public void WeaponUpgrade()
    {
        // The order of the tests matters: ForgeWeapon makes the change, so it may run only once
        // the lesson allows forging and there is a knight.
        if (GrowthLessons.Allow(TutorialStep.Forge) && Knight is { } knight && Training.ForgeWeapon(knight)) Screen.StartRoutine(Forge(Screen, knight));
    }

    /// <summary>All grades of the material that the pressed slot asks for.</summary>
    private void ShowMaterialUI(Button pressed) => Open<MaterialPopup>(eGUISetID.Popup_Material, popup => popup.SetMaterial((int)pressed.Index));

    /// <summary>The material flies into the weapon, which then shows what became of it.</summary>
    private IEnumerator Forge(InvenKnightEquip screen, KnightPlayer knight)
    {
        // The weapon's level is already raised at this point, but the popup shows the old one
        // until Draw below. EndShow must follow on the same path.
        screen.BeginShow();
        var upgrade = Window.Part("set_upgrade");
        var materials = Enumerable.Range(0, Materials).Select(i => upgrade.Part<Sprite>($"set_materials/material{i}/img_item"));
        // The query is carried out here, while the slots are still active; the next line hides
        // them.
        Window.Part<Emitter_spr>("ef_upgrade").SetSpr([.. materials]);
        // Also takes the forge button away during the effect. Draw brings the group back unless
        // the weapon is now at its highest level.
        upgrade.SetActive(false);
        yield return Wait.Seconds(ForgeSeconds);
        screen.EndShow();
        stand.Renew();
        Draw();
        screen.Celebrate(WeaponStand.Place, Window.Part("txt_weaponName"), eEmotionKind.smile, "knight_forged");
        int level = knight.GetWeaponLevel();
        var weapons = AssetManager.Instance.KnightWeapon;
        // The level was raised before, so level - 1 gives the attack before forging and level the
        // attack after it.
        GrowthBanner.Show(Window, Localization.Get("alarm_weaponAttack", weapons[level - 1]!._attackPoint, weapons[level]!._attackPoint));
    }

    private static void DrawUpgradeMaterial(SceneObject slot, int code, int count)
    {
        // A code missing from the item list leaves the slot as it was.
        if (AssetManager.Instance.ItemList.FindCode(code) is not { } item) return;
        int owned = Stock.Owned(code);
        slot.Part<Sprite>("img_item").Name = item._sprName;
        DrawStars(slot.Part<Sprite>("icon_grade"), item._grade);
        slot.Part<Label>("num_amount").Text = $"{count}";
        // Left of the slash stands what is owned, right of it what is needed; the owned figure
        // turns to the bad colour when it falls short.
        slot.Part<Label>("icon_combine").Text = owned.Grouped();
        (owned < count ? Ink.Bad : Ink.Good).Write(slot.Part<Label>("icon_combine"));
    }

    private static void DrawSkill(SceneObject line, KnightPlayer knight, AssetKnightWeapon row, int i)
    {
        string job = knight.GetJobName();
        int level = knight.GetSkillLevel(i);
        // Below level 1 a skill shows a lock. The first skill's icon changes with its level, while
        // the others have one icon each, numbered from 1.
        line.Part<Sprite>("icon").Name = level < 1 ? "icon_lock" : i == 0 ? $"attack_{job}{level}" : $"skill_{job}{i + 1}";
        // The first skill shows the weapon's level, raised by one because that level counts from
        // 0; the others show their own.
        line.Part<Label>("icon/num_level").Text = level < 1 ? "" : Localization.Get("level_short", i == 0 ? knight.GetWeaponLevel() + 1 : level);
        line.Part<Label>("txt_name").Text = Localization.Get($"skillName_{job}{i}");
        // The last case turns a factor into whole percent. A power of 0.5 with 0.25 per level
        // gives 0.5 + 2 * 0.25 = 1 at level 3, so 100. A locked skill shows its level 1 figure,
        // since Math.Max keeps the level from going below 1.
        int value = i switch
        {
            0 => row._attackPoint,
            1 => KnightPlayer.UltimatePercent(knight.assetData, level),
            _ => (int)((knight.assetData._exSkillPow + (Math.Max(level, 1) - 1) * knight.assetData._exSkillUpgrade) * 100),
        };
        // The text's second line tells the figure, which stands beside the name.
        string[] info = Localization.Get($"skillInfo_{job}{i}", $"[c][2a8a45]{value.Grouped()}[-][/c]").Split('\n', 2);
        line.Part<Label>("txt_info").Text = info[0];
        // A text without a line break has no second part, and the figure's place stays empty.
        line.Part<Label>("txt_value").Text = info.ElementAtOrDefault(1) ?? "";
    }
}

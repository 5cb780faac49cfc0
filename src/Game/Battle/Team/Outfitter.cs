/*
 * Turns a KnightPlayer into a fighter and brings it onto the road in two steps. SetCharacter comes
 * first: it fills the stageCharacter with body, sensors, weapons, shots, ability object and voice,
 * and leaves the body off stage with its animator off. SummonCha then takes the fighter from
 * knights.cha by index, places it as ally or rival, marks it alive and shows its portrait and
 * weapon. Both steps may run again for the same fighter, so the sensor, shots, ability object and
 * shadow of the time before are destroyed as they are replaced.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Team;

/// <summary>Makes a fighter of a knight, with all that it will need, and brings it onto the road. A revive and a comrade's turn do the same.</summary>
internal sealed class Outfitter(Cha_Control knights)
{
    private const int HighestShotLevel = 6;
    private const float CollectorRadius = 2;
    private const int UsualSideRange = 3;
    private const float ShotPitchSpread = 0.04f;
    /// <summary>
    /// Parking places out of the way: bodies wait far below the road until SummonCha places them,
    /// new shots wait 60 above it.
    /// </summary>
    private static readonly Vector3 offStage = new(0, -300, -100), unused = new(0, 60, 0);

    /// <summary>What the knights of each ability keep beside them, and how hard it strikes.</summary>
    private static readonly Dictionary<int, (string Path, int Power, short Status)> abilityObjects = new()
    {
        [eAbilityType.creatShield] = ("Bullet/ex_shield", 0, 0),
        [eAbilityType.freeze] = ("Bullet/ex_iceCrystal", 1, bulletStat.Status.Freeze),
        [eAbilityType.stream] = ("Bullet/ex_stream", 5, 0),
        [eAbilityType.evade_ego] = ("Bullet/ex_log", 2, 0),
        [eAbilityType.hit_lightning] = ("Bullet/ex_lightning", 2, 0),
        [eAbilityType.fire_pillar] = ("Bullet/ex_firePillar", 5, 0),
        [eAbilityType.pet_master] = ("Bullet/ex_eagle", 10, 0),
    };

    /// <summary>
    /// The order matters. The sensor copies the position of the body, the weapons need the job
    /// data, and the shots and the ability object take their strength from _atkPower, so each step
    /// stands after those it reads from.
    /// </summary>
    public void SetCharacter(stageCharacter fighter, int index, KnightPlayer knight, bool isEnemy)
    {
        knight.used = true;
        fighter._knightPlayer = knight;
        (fighter._index, fighter._isEnemy, fighter._job) = (index, isEnemy, knight.GetJobIndex());
        fighter.Steps._evadeCool = fighter._ready = false;
        fighter.Shots._delay_skill = Chance.Range(3f, 5f);
        fighter.Power._powerBoost_rage = 1;
        // The knight at index 0 never gets this flag here; the others get it only in modes with
        // friends.
        fighter.Steps._autoMove = index != 0 && knights.Mode.HasFriends;
        // The three levels serve different attacks: 0 picks the usual shot, 1 grades the ultimate,
        // 2 picks the burst shot, where a level below 1 means none.
        fighter.Power._skill = [knight.GetSkillLevel(0), knight.GetSkillLevel(1), knight.GetSkillLevel(2)];

        TakeBody(fighter, knight);
        TakeSensors(fighter, knight);
        // Weapons and the ultimate's record are set up only if the job data was accepted, since
        // the record multiplies _atkPower by _ultimatePower.
        if (CharacterManager.Instance.SetStageCharacterJobData(knight, fighter)) TakeWeapons(fighter, knight);
        // The ability counts in percent and the result is cut to a whole number: 25 turns an
        // _atkPower of 101 into 126. It must come before MakeShots and MakeAbility, which read the
        // raised power.
        if (knights.nightTime) fighter.Power._atkPower = (int)((1 + 0.01f * knight.GetAbilityValue(eAbilityType.night_vision)) * fighter.Power._atkPower);
        if (knight.GetMyPet() is { } pet)
            knight.pet = knights.World.FindTag<Pet_Control>("pet")?.LoadPet_Stage(pet.assetEquip, knight, index, isEnemy);

        MakeShots(fighter, knight);
        // Each weapon level adds a thousandth of the ability's value: a value of 10 at weapon
        // level 20 gives 0.2.
        fighter.Power._weaponMasterPower = knight.GetAbilityValue(eAbilityType.weapon_master) * knight.weaponLevel * 0.001f;
        fighter.Gaze._sideRange = UsualSideRange + (int)knight.GetAbilityValue(eAbilityType.lockOn);
        fighter._ef_gather = KnightEffects.Gather();
        // A burst effect that is still alive is kept, so outfitting again does not pile up a
        // second one.
        if (!fighter._pt_burst.IsAlive()) fighter._pt_burst = KnightEffects.Rage();
        knights.Vitals.SetCharacter(index, knight, fighter._body!, isEnemy);
        GiveVoice(fighter);
        knights.RestoreColour(index);
        MakeAbility(fighter, knight);
    }

    /// <summary>
    /// Expects that SetCharacter has run for this index, since placing uses the body and the sensor
    /// without a null check. The three delays follow one another: before the knight appears, then
    /// before its portrait, and the last is passed on to the weapon switch.
    /// </summary>
    public IEnumerator SummonCha(float startDelay, float uiDelay, float weaponDelay, int index)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        var fighter = knights.cha[index];
        // TakeBody switched the animator off; it comes on before the knight is placed, so that it
        // arrives in its fighting stance.
        if (fighter._anim is { } anim)
        {
            anim.IsOn = true;
            anim.Play("idle_attack", 0);
        }
        if (fighter._isEnemy)
        {
            yield return null;
            PlaceRival(fighter);
        }
        else PlaceAlly(fighter);

        // Set only once the fighter stands in its place: RivalLine.MoveEnemy passes over those
        // without _life and so cannot pull a rival that is still off stage.
        fighter._life = true;
        knights.ChangeMainIndex(fighter._isEnemy);
        yield return Wait.Seconds(uiDelay);
        // The stage may have ended during the wait; then neither portrait nor weapon appears.
        if (knights.stageFinish) yield break;
        knights.Display.ShowPortrait(true, index);
        knights.Display.ShowUltimateSkillIcon(index, true);
        knights.StartRoutine(knights.SwitchWeaponAction(index, true, weaponDelay));

        // Only the knight at index 0 greets with a face and a word; for the others the routine
        // ends here.
        if (index != 0) yield break;
        fighter.Emotion?.EmotionOn(eEmotionKind.exciting, 2);
        yield return Wait.Seconds(0.3f);
        knights.Opening.Speak(fighter);
    }

    /// <summary>Light where an ally comes in. Before a boss they come from out of sight, and the light waits for them at the front.</summary>
    public void Ef_Summon(int chaIndex) =>
        knights.SceneFx.EfOnSummon_Ally(knights.Boss.IsNear ? knights.Formation.myPos : knights.cha[chaIndex].Steps._chaTargetPos);

    /// <summary>
    /// The body belongs to the KnightPlayer and may have served before, so components are looked up
    /// first and added only where missing.
    /// </summary>
    private void TakeBody(stageCharacter fighter, KnightPlayer knight)
    {
        var body = fighter._body = knight.body!;
        body.GetComponent<Cha_Animator_Receiver>()?.Init(knights.Object, fighter._index);
        var anim = fighter._anim = body.GetOrAdd<Animator>();
        anim.Controller = KnightMotions.Find(KnightMotions.OnStage(knight.GetJobName()));
        anim.IsOn = false;
        fighter.Gaze._script_ai = body.GetOrAdd<Cha_AI_Stage>();
        fighter.Gaze._lookWeight = 1;
        body.Place(offStage, Quaternion.Identity);
        // An ally keeps the layer its body came with.
        if (fighter._isEnemy) body.Layer = Layers.EnemyKnight;

        var arms = fighter.Arms;
        arms._d_hand_R = CharacterManager.GetTransformHandR(body);
        arms._d_hand_L = CharacterManager.GetTransformHandL(body);
        arms._d_spine = CharacterManager.GetTransformSpine(body);
        fighter._face = knight.face;
    }

    /// <summary>The object that the formation moves: around it the knight feels shots, and its child draws pickups in.</summary>
    private static void TakeSensors(stageCharacter fighter, KnightPlayer knight)
    {
        fighter.Steps._childCollider?.Destroy();
        var sensor = fighter.Steps._childCollider = new SceneObject("childCollider") { Layer = Layers.DodgeSensor };
        sensor.Add<ColliderTrigger>().SetIndex(fighter._index);
        // Rivals get no box. Their sensor still matters, as RivalLine moves it and lets the body
        // follow.
        if (!fighter._isEnemy) sensor.Add(new BoxCollider { Offset = new(0, 2.4f, 3), Size = new(3.4f, 5, 5) });
        sensor.Position = fighter._body!.Position;
        new SceneObject("collector", sensor) { Layer = Layers.OrbCollector }
            .Add(new SphereCollider { Radius = knight.GetAbilityValue(eAbilityType.magnetic) + CollectorRadius });
    }

    private void TakeWeapons(stageCharacter fighter, KnightPlayer knight)
    {
        (fighter.Arms._weaponL, fighter.Arms._weaponR) = (knight.weapon_L, knight.weapon_R);
        // Right hand first, then left. An entry is null where the knight has no weapon in that
        // hand.
        fighter.Arms._d_fire = [knight.weapon_R?.Part("d_fire"), knight.weapon_L?.Part("d_fire")];

        var power = fighter.Power;
        // Percent again: 50 makes the ultimate one and a half times as strong.
        float boost = 1 + 0.01f * knight.GetAbilityValue(eAbilityType.ultimate_boost);
        var ultimate = Record(fighter, power._skill[1], power._atkPower * power._ultimatePower * boost);
        ultimate._camShake = true;
        knights.Magic.SetUltimateSkill(fighter._index, knight.GetJobName(), ultimate);
    }

    /// <summary>
    /// Fills the whole ring with shots of one level and one record, then makes the single burst
    /// shot if the knight has that skill. Former shots are destroyed first, so a change of level
    /// leaves none of the old ones behind.
    /// </summary>
    private static void MakeShots(stageCharacter fighter, KnightPlayer knight)
    {
        var (power, shots) = (fighter.Power, fighter.Shots);
        int level = ShotLevel(fighter), burst = power._skill[2];
        var record = Record(fighter, level, power._atkPower * power._powerBoost_normal);
        for (int i = 0; i < FighterShots.Ring; i++)
        {
            shots._bulletTrans[i]?.Destroy();
            shots._bulletTrans[i] = MakeShot($"Bullet/bullet_{knight.GetJobName()}{level}", record);
        }

        shots._bulletEx?.Destroy();
        shots._bulletEx = null;
        // _bulletEx has just been set to null and stays so for a knight without the burst skill;
        // users must check it.
        if (burst < 1) return;
        var strong = Record(fighter, burst, power._atkPower * power._exPower * (1 + 0.01f * knight.GetAbilityValue(eAbilityType.skill_boost)));
        strong._status = (short)knight.assetData._status;
        shots._bulletEx = MakeShot($"Bullet/bullet_{knight.GetJobName()}_burst{burst}", strong);
    }

    /// <summary>
    /// Answers null if the template cannot be created, so places in the ring may be empty and
    /// whoever walks through it has to check.
    /// </summary>
    private static SceneObject? MakeShot(string path, bulletStat record)
    {
        if (Templates.Create(path) is not { } shot) return null;
        shot.Position = unused;
        shot.KeepFromCloseUps();
        shot.SetBullet(record);
        return shot;
    }

    /// <summary>
    /// Clears what the former ability left before it looks in the table, so a knight whose ability
    /// is not listed ends with no object, no record and no shield.
    /// </summary>
    private void MakeAbility(stageCharacter fighter, KnightPlayer knight)
    {
        var ability = fighter.Ability;
        int type = knight.myAbility._type;
        ability._extraEf?.Destroy();
        (ability._extraEf, ability._extraBulletStat, ability._additionalAtk, ability._shieldCount) = (null, null, type == eAbilityType.hit_lightning, 0);
        if (!abilityObjects.TryGetValue(type, out var kind)) return;

        var effect = ability._extraEf = Templates.Create(kind.Path);
        if (effect is not null) effect.KeepFromCloseUps();
        // The shield deals no damage: it gets one charge and follows the body, and no record is
        // made for it.
        if (type == eAbilityType.creatShield)
        {
            ability._shieldCount = 1;
            if (effect?.GetComponent<FollowTargetPos>() is { } follower) follower.target = fighter._body;
            return;
        }
        // The table's Power multiplies the attack: with an _atkPower of 120 the eagle, at 10, gets
        // 1200 and the ice crystal, at 1, gets 120.
        var record = ability._extraBulletStat = Record(fighter, ShotLevel(fighter), fighter.Power._atkPower * kind.Power);
        record._status = kind.Status;
        // Who carries the record depends on the ability. For lightning it stays in
        // _extraBulletStat with attribute 0; the log hands it to its "rolling" part and waits
        // hidden under the road object; the others carry it themselves.
        if (ability._additionalAtk) record._attribute = 0;
        else if (type != eAbilityType.evade_ego) effect?.SetBullet(record);
        else if (effect is not null)
        {
            effect.SetParent(knights.Road.Object);
            effect.Part("rolling").SetBullet(record);
            effect.SetActive(false);
        }
    }

    private void GiveVoice(stageCharacter fighter)
    {
        var audio = fighter._audio = fighter._body!.GetOrAdd<AudioSource>();
        audio.PitchSpread = ShotPitchSpread;
        audio.Clip = Sounds.Find($"soundEf/shoot_{fighter._job}");
        knights.Sound.SetVoice(fighter._index, [Sounds.Find($"soundEf/Shouts_{fighter._job}"), Sounds.Find($"soundEf/Shouts2_{fighter._job}")]);
        fighter._delay_yell = stageCharacter.NextYell();
    }

    private void PlaceAlly(stageCharacter fighter)
    {
        if (!knights.Boss.IsNear) fighter.Steps._delay_move = 5;
        // Before a boss all enter from 20 behind. Otherwise index 0 takes the middle, 1 the left
        // and 2 the right, each of these two 3 further back.
        var place = knights.Boss.IsNear ? new(0, 0, -20) : fighter._index switch { 1 => new(-4, 0, -3), 2 => new(4, 0, -3), _ => Vector3.Zero };
        // Sensor, goal and body start from the same point, so the knight does not drift as it
        // appears.
        fighter.Steps._childCollider!.Position = fighter.Steps._chaTargetPos = place;
        fighter._body!.Place(place, Quaternion.Identity);
        if (knights.GetControlEnable()) knights.Dodging.ColliderOn(knights.autoOn);
        SetShadow(fighter, fighter._body);
        if (knights.existPvpCha) Templates.Create("mark_ally", fighter._shadow);
    }

    /// <summary>Facing the player, and turning with the drum. The first stand ready for the fly-in; the next come from the rim far ahead.</summary>
    private void PlaceRival(stageCharacter fighter)
    {
        var place = knights.tagOn ? new(0, -Drum.Radius, Drum.Radius) : knights.Rivals.FirstPlace(fighter);
        fighter.Steps._chaTargetPos = place;
        // The sensor turns with the road from now on, and RivalLine.Close works against that to
        // bring it to the line. Its position is set after the parent, so that it holds in the
        // world.
        fighter.Steps._childCollider!.SetParent(knights.Road.Object);
        fighter.Steps._childCollider.Position = place;
        fighter._body!.Place(place, Maths.Euler(0, 180, 0));
        knights.Road.Slots.AddEtcObj(fighter._body);
        SetShadow(fighter, null);
        // Must come after SetShadow, because the ring is hung on the new shadow, and after
        // SetCharacter, whose shots get their rims here.
        RivalLine.MarkRival(fighter);
    }

    /// <summary>
    /// An ally's shadow hangs on its body and moves with it. A rival's has no parent, and
    /// RivalLine.Follow carries it along.
    /// </summary>
    private static void SetShadow(stageCharacter fighter, SceneObject? parent)
    {
        fighter._shadow?.Destroy();
        fighter._shadow = new SceneObject("shadow", parent) { LocalPosition = new(0, 0.15f, 0) };
        fighter._shadow.Add(new BlobShadow { Radius = 1.5f });
    }

    /// <summary>
    /// Keeps the level within the templates asked for: 0 gives 1, and 9 gives 6.
    /// </summary>
    private static int ShotLevel(stageCharacter fighter) => Math.Clamp(fighter.Power._skill[0], 1, HighestShotLevel);

    /// <summary>
    /// The fraction of the power is dropped: 12.9 becomes 12. Needs _knightPlayer, which
    /// SetCharacter sets at its start.
    /// </summary>
    private static bulletStat Record(stageCharacter fighter, int grade, float power) => new()
    {
        _isPvpBullet = true,
        _isEnemyBullet = fighter._isEnemy,
        _chaIndex = (short)fighter._index,
        _grade = (short)grade,
        _attribute = (short)fighter._knightPlayer!.assetData._attribute,
        _initPower = (int)power,
    };
}

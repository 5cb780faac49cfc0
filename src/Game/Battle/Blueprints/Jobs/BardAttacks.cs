/*
 * Builds the bard's striking notes, her healing song and her song of strength. Only the shot has a
 * reach; both songs work through their behaviours, which fits the mostHits of 0 given to the base.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Notes that strike, a song that heals, and one that gives strength for as long as its notes circle her.</summary>
internal sealed class BardAttacks() : JobAttacks(BardArts.Style, mostHits: 0)
{
    private const float ShotSpeed = 40, ShotReach = 2.2f;
    private const float NotesRadius = 4, NotesHeight = 3.4f, NotesSpin = 130;

    /// <summary>
    /// The reach grows with the rank, from 2.2 at level 1 to about 2.97 at level 6.
    /// </summary>
    public override SceneObject Shot(Rank rank) => BardArts.Shot(Hull.Shot(new Bullet_ally { speed = ShotSpeed }, ShotReach * rank.Size), rank);

    /// <summary>
    /// The song has no collider: BulletObj is given a call that hands the song to the knights'
    /// HealBullet.
    /// </summary>
    public override SceneObject Burst(Rank rank) =>
        BardArts.HealingSong(Hull.Bare("song", new BulletObj { call = (knights, song) => knights.HealBullet(song) }), rank);

    protected override Act[] Acts()
    {
        // The blob of notes is made first, because Skill_Turret needs it as its orbs.
        var song = new SceneObject("song");
        var notes = song.AddPart("notes").Add(new SkillBlob { orb = BardArts.Note, radius = NotesRadius, height = NotesHeight, spin = NotesSpin });
        song.Add(new Skill_Turret { orbs = notes });
        return [new(BardArts.RousingSong(song))];
    }
}

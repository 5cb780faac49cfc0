/*
 * Swaps the face picture of a monster as its clips play. Wake finds the material and the clip
 * player once; LateUpdate then runs down the hurt and blink timers, picks one mood and changes the
 * texture when the mood has changed. Pictures come from a cache shared by all monsters, keyed by
 * face and mood.
 */
namespace Drumroad.Game.Art.Monsters;

/// <summary>The faces that a monster makes while its clips play, and the colour that it leaves behind.</summary>
public sealed class MonsterLook : Component
{
    private const float BlinkEvery = 3, BlinkLength = .12f, HurtFor = .3f;
    private static readonly SceneCache<(FaceDesign Face, Mood Mood), Texture> drawn = new(key => MonsterFacePainter.Draw(key.Face, key.Mood));

    private Material? material;
    private ClipPlayer? player;
    private Mood shown;
    private float untilBlink = BlinkEvery, hurt;

    public Colour Colour { get; init; } = Colour.White;

    public static Colour ColourOf(SceneObject monster) => monster.GetComponent<MonsterLook>()?.Colour ?? Colour.White;

    internal FaceDesign Face { get; init; } = new();

    internal static Texture Picture(FaceDesign face, Mood mood = Mood.Calm) => drawn.Get((face, mood));

    /// <summary>Something has hurt it.</summary>
    public void Wince() => hurt = HurtFor;

    protected override void Wake()
    {
        material = (Object.Find("mon") ?? Object.Find("mon0"))?.GetComponent<MeshRenderer>()?.Material;
        player = GetComponent<ClipPlayer>();
        untilBlink = Chance.Range(.3f, BlinkEvery);
    }

    protected override void LateUpdate()
    {
        if (material is null) return;
        hurt -= Time.Delta;
        untilBlink -= Time.Delta;
        // Below zero the eyes are shut; after .12 seconds of that the next wait is drawn, 1.2 to
        // 4.8 seconds.
        if (untilBlink < -BlinkLength) untilBlink = Chance.Range(BlinkEvery * .4f, BlinkEvery * 1.6f);
        // The order decides: hurt covers fierce, and fierce covers a blink.
        var mood = hurt > 0 || Plays("faint", "dead_enemy", "die_npc") ? Mood.Hurt
            : Plays("attack_enemy", "attack_enemy_i", "attack_enemy2", "attack_enemy_i2", "run_enemy", "down_enemy") ? Mood.Fierce
            : untilBlink < 0 ? Mood.Blink : Mood.Calm;
        // The field starts as Calm, so the material must already wear the calm picture.
        if (mood == shown) return;
        shown = mood;
        material.Texture = Picture(Face, mood);
    }

    private bool Plays(params ReadOnlySpan<string> clips)
    {
        foreach (string clip in clips)
            if (player?.IsPlaying(clip) == true) return true;
        return false;
    }

    internal enum Mood { Calm, Blink, Fierce, Hurt }
}

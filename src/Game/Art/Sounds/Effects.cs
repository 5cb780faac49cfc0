using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

/// <summary>The short sounds: how loud each stands in the game, in decibels, and its recipe.</summary>
public static class Effects
{
    private static readonly float[] bell = [1, 2.76f, 5.4f], wood = [1, 2.57f, 4.2f], metal = [1, 1.48f, 2.13f, 2.91f], stone = [1, 1.83f, 3.4f];

    public static IEnumerable<AudioClip> All => recipes.Select(r => new AudioClip(r.Key, 1, () => Mastering.Level([r.Value.Play()], r.Value.Loudness)))
        .Concat(loops.Select(r => new AudioClip(r.Key, 1, () => Mastering.Level([r.Value.Play()], r.Value.Loudness, isLoop: true))));

    private static readonly Dictionary<string, (float Loudness, Func<Tape> Play)> recipes = new()
    {
        // Interface
        ["click"] = (-24, () => Sine(520, 1150, 0.06f).Fall(4) + Noise(0.008f).High(3000).Fall() * 0.3f),
        ["openUI"] = (-24, () => Run(0.05f, f => Sine(f, f * 1.15f, 0.13f).Fall(4), 4, 11) + Noise(0.2f).Band(700, 3000).Arc() * 0.3f),
        ["closeUI"] = (-24, () => Run(0.05f, f => Sine(f, f * 0.85f, 0.13f).Fall(4), 11, 4) + Noise(0.18f).Band(2600, 600).Arc() * 0.3f),
        ["blocked"] = (-23, () => Square(175, 150, 0.08f).Low(900).Fall(2).At(0).Then(Square(140, 120, 0.13f).Low(800).Fall(3))),
        ["dragOn"] = (-24, () => Sine(260, 560, 0.09f).Fall(2) + Noise(0.03f).Band(2200).Fall() * 0.3f),
        ["dragOff"] = (-23, () => Sine(430, 190, 0.11f).Fall(3) + Struck(300, 0.12f, wood) * 0.5f),
        ["getItem"] = (-21, () => Run(0.055f, f => Struck(f, 0.4f, bell), 12, 16, 19, 24).Room(0.5f, 0.15f)),
        ["getCoin"] = (-23, () => Struck(2350, 0.16f, metal) + Struck(3150, 0.3f, metal).At(0.045f) * 0.8f),
        ["snd_star0"] = (-19, () => Star(7)),
        ["snd_star1"] = (-19, () => Star(11)),
        ["snd_star2"] = (-18, () => Star(14) + Run(0.05f, f => Struck(f, 0.5f, bell) * 0.5f, 19, 23, 26, 31).At(0.08f)),
        ["snd_dropBox"] = (-18, () => Sine(130, 55, 0.2f).Fall(4) + Struck(190, 0.2f, wood) + Struck(230, 0.12f, wood).At(0.13f) * 0.4f),
        ["snd_openBox"] = (-18, () => Saw(90, 140, 0.22f).Band(900, 1500).Tremble(38, 0.9f) * 0.5f + Run(0.05f, f => Struck(f, 0.6f, bell), 12, 16, 19, 23, 26, 28).At(0.2f).Room(0.7f)),
        ["snd_boxDrop"] = (-20, () => Ball(0) + Ball(3).At(0.16f) * 0.5f + Ball(5).At(0.26f) * 0.25f),
        ["ui_rattle"] = (-21, Rattle),
        ["ui_cart"] = (-20, () => Enumerable.Range(0, 14).Aggregate(Noise(3).Low(260).Tremble(5, 0.8f).Arc() * 1.6f, (cart, i) => cart + Struck(i % 2 == 0 ? 420 : 510, 0.1f, wood).At(0.2f + i * 0.19f) * 0.5f)
            + Run(0.14f, f => Struck(f, 0.6f, bell), 12, 19).At(0.05f) * 0.5f),

        // Battle
        ["footstep"] = (-31, () => Noise(0.06f).Low(900, 300).Fall() + Sine(120, 70, 0.06f).Fall()),
        ["bulletHit0"] = (-21, () => Hit(260)),
        ["bulletHit1"] = (-21, () => Hit(310)),
        ["bulletHit2"] = (-21, () => Hit(220)),
        ["enemyDestroy"] = (-13, () => Sine(620, 110, 0.16f).Fall(3) + Noise(0.4f).Low(4200, 400).Fall(5) * 0.8f + Run(0.04f, f => Struck(f, 0.2f, bell), 19, 24).At(0.08f) * 0.25f),
        ["explode"] = (-15, () => (Noise(0.9f).Low(7000, 300).Fall(5) * 2 + Sine(140, 40, 0.5f).Fall(4)).Drive(1.8f)),
        ["woodBreak0"] = (-18, () => Crack(330, wood) + Crack(270, wood).At(0.05f) * 0.7f + Noise(0.2f).Band(1400, 600).Fall() * 0.6f),
        ["woodBreak1"] = (-18, () => Crack(620, stone) + Crack(480, stone).At(0.04f) + Noise(0.3f).Low(1800, 300).Fall() * 0.8f),
        ["woodBreak2"] = (-18, () => Run(0.035f, f => Struck(f * 5, 0.16f, metal), 0, 5, 2, 9, 4) * 0.7f + Noise(0.12f).High(2500).Fall() * 0.5f),
        ["dodge"] = (-21, () => Noise(0.24f).Band(600, 3400).Arc() + Sine(320, 760, 0.16f).Arc() * 0.3f),
        ["skill_start"] = (-18, () => Noise(0.5f).Band(500, 5200).Rise(0.8f) * 0.7f + Run(0.06f, f => Triangle(f, f * 1.01f, 0.3f).Fall(3), 0, 7, 12, 16, 19, 24) * 0.5f),
        ["sneeze"] = (-13, () => Noise(0.7f).Band(5200, 700).Fall(2) * 1.5f + Triangle(340, 110, 0.5f).Fall(3) + Sine(120, 40, 0.5f).Fall(4)),
        ["skill_impact"] = (-16, () => (Sine(160, 44, 0.4f).Fall(4) * 1.4f + Noise(0.35f).Low(9000, 900).Fall() * 1.3f).Drive(1.5f) + Run(0, f => Struck(f, 0.6f, bell), 12, 19, 24) * 0.35f),
        ["chain"] = (-19, () => Saw(90, 140, 0.55f).High(900).Tremble(47, 1).Fall(2) * 0.5f + Noise(0.55f).Band(3600, 2200).Tremble(61, 1).Fall(3) * 1.5f),

        // A shot of each job
        ["shoot_1"] = (-20, () => Swish(500, 2400, 0.18f) + Struck(1900, 0.15f, metal) * 0.12f),
        ["shoot_2"] = (-20, () => Noise(0.3f).Band(350, 900).Tremble(22, 0.9f).Arc() + Sine(110, 70, 0.1f).Fall() * 0.5f),
        ["shoot_3"] = (-20, () => Swish(900, 3600, 0.13f) + Noise(0.04f).Low(1200).Fall() * 0.4f),
        ["shoot_4"] = (-21, () => Sine(380, 1250, 0.16f).Tremble(32, 0.6f).Arc() * 0.8f + Noise(0.2f).Band(1200, 4200).Fall(3) * 0.5f),
        ["shoot_5"] = (-20, () => (Noise(0.14f).Low(7000, 700).Fall(7) * 1.6f + Sine(210, 60, 0.1f).Fall()).Drive(2.5f)),
        ["shoot_6"] = (-20, () => Swish(1100, 4600, 0.13f) + Struck(2700, 0.3f, metal).At(0.02f) * 0.2f),
        ["shoot_7"] = (-21, () => Run(0.025f, f => Struck(f, 0.22f, bell), 24, 31, 28) * 0.8f + Noise(0.2f).High(5000).Arc() * 0.25f),
        ["shoot_8"] = (-20, () => Triangle(205, 160, 0.13f).Tremble(55, 0.5f).Fall(4) + Swish(1400, 3800, 0.14f).At(0.015f) * 0.6f),
        ["shoot_9"] = (-20, () => (Noise(0.2f).Low(3200, 260).Fall(6) * 1.5f + Sine(150, 42, 0.18f).Fall(4)).Drive(2)),
        ["shoot_10"] = (-21, () => Struck(3300, 0.16f, metal) * 0.5f + Swish(2600, 5600, 0.1f)),
        ["shoot_11"] = (-21, () => Swish(1500, 4400, 0.09f) + Swish(1900, 5000, 0.08f).At(0.06f) * 0.7f),
        ["shoot_12"] = (-21, () => Run(0.018f, f => Triangle(f, f, 0.3f).Low(2600, 700).Fall(5), 0, 4, 7, 12)),

        // The extra attack of each job
        ["burst_1"] = (-18, () => Noise(0.7f).Band(700, 1900).Tremble(17, 0.9f).Arc() + Struck(900, 0.4f, metal) * 0.5f),
        ["burst_2"] = (-18, () => Noise(0.9f).Band(400, 1200).Tremble(11, 0.8f).Arc() * 1.4f + Sine(90, 140, 0.6f).Arc() * 0.4f),
        ["burst_3"] = (-18, () => Run(0.08f, f => Swish(900, 4200, 0.1f) + Struck(f * 4, 0.12f, metal) * 0.2f, 0, 2, 4, 7)),
        ["burst_4"] = (-18, () => Run(0.07f, f => Sine(f, f * 2.4f, 0.12f).Tremble(30, 0.5f).Fall(2) + Noise(0.08f).High(3000).Fall() * 0.4f, 7, 12, 9, 14, 16)),
        ["burst_5"] = (-18, () => Run(0.06f, f => Noise(0.35f).Band(600, 2400).Rise(0.3f).Fall(3) + Saw(f / 2, f, 0.2f).Low(900).Fall() * 0.4f, 0, 3, 0, 5)),
        ["burst_6"] = (-18, () => Run(0.06f, f => Swish(1600, 5400, 0.09f) + Struck(f * 6, 0.2f, metal) * 0.2f, 0, 5, 7, 12, 14)),
        ["burst_7"] = (-18, () => Run(0.03f, f => Struck(f * 3, 0.35f, bell), 12, 19, 15, 24) + Crack(900, stone) + Noise(0.3f).High(4500).Fall() * 0.4f),
        ["burst_8"] = (-18, () => Run(0.05f, f => Triangle(f * 0.8f, f * 0.6f, 0.1f).Tremble(55, 0.5f).Fall(4) + Swish(1400, 3900, 0.12f).At(0.02f) * 0.6f, 0, 2, 4, 5, 7)),
        ["burst_9"] = (-18, () => Run(0.12f, f => Struck(f, 0.14f, wood) + Sine(130, 80, 0.1f).Fall(), 0, 3, 0) + Noise(0.8f).High(5200).Tremble(38, 0.9f).Fall(1) * 0.35f),
        ["burst_10"] = (-18, () => Run(0.08f, f => Swish(2400, 6000, 0.08f) + Struck(f * 8, 0.3f, metal) * 0.25f, 0, 4, 7, 11)),
        ["burst_11"] = (-18, () => Noise(0.3f).Low(1200, 300).Fall(4) * 1.3f + Run(0.07f, f => Sine(f * 0.8f, f * 1.7f, 0.08f).Arc() * 0.7f, 0, 5, 2, 8, 4, 9).At(0.08f)),
        ["burst_12"] = (-18, () => Run(0.07f, f => Triangle(f, f, 0.4f).Low(3000, 900).Fall(4) + Struck(f * 2, 0.3f, bell) * 0.2f, 7, 12, 16, 19)),

        // The ultimate of each job
        ["ultimate_1"] = (-14, () => Run(0.1f, f => Swish(3200, 700, 0.16f) + Struck(f * 3, 0.5f, metal) * 0.5f + Sine(150, 50, 0.16f).Fall(), 0, 4, 7, 5, 9, 12, 16)),
        ["ultimate_2"] = (-13, () => Swish(300, 2600, 0.4f) + ((Noise(0.7f).Low(5000, 200).Fall(5) * 2 + Sine(110, 34, 0.5f).Fall(3)).Drive(2) + Crack(180, stone)).At(0.4f)),
        ["ultimate_3"] = (-14, () => Noise(0.8f).Band(500, 3600).Fall(2) * 1.2f + Saw(140, 420, 0.6f).Low(1800).Fall(3) * 0.4f + Struck(1700, 0.7f, metal) * 0.3f),
        ["ultimate_4"] = (-13, () => Noise(0.6f).Band(3800, 500).Rise() + (Noise(1.1f).Low(6000, 180).Fall(4) * 2 + Sine(120, 30, 0.8f).Fall(3)).Drive(2).At(0.5f)),
        ["ultimate_5"] = (-14, () => Saw(90, 130, 1.7f).Low(700, 2600).Tremble(31, 0.5f).Fall(1.5f) + Noise(1.6f).Band(2200, 5200).Tremble(43, 0.6f).Fall(2) * 0.6f),
        ["ultimate_6"] = (-15, () => Run(0.07f, f => Swish(1400, 5200, 0.1f) + Struck(f * 5, 0.25f, metal) * 0.3f, 0, 7, 3, 10, 5, 12, 7, 14, 10, 17)),
        ["ultimate_7"] = (-14, () => Run(0.09f, f => Struck(f * 2, 0.5f, bell) + Crack(f * 2.6f, stone) * 0.5f, 0, 3, 5, 7, 10, 12, 15, 17).Room(0.6f)),
        ["ultimate_8"] = (-15, () => Enumerable.Range(0, 16).Aggregate(Swish(900, 2800, 0.4f), (rain, i) => rain + Swish(4800, 1500, 0.09f).At(0.15f + i * 0.06f) + Struck(420 + i * 37 % 160, 0.07f, wood).At(0.22f + i * 0.06f) * 0.5f)),
        ["ultimate_9"] = (-13, () => Run(0.22f, f => (Noise(0.4f).Low(3400, 260).Fall(5) * 1.6f + Sine(120, 40, 0.3f).Fall(4)).Drive(2), 0, 0, 0, 0) + Noise(1.8f).Low(900).Tremble(3, 0.7f).Arc() * 0.9f + Struck(520, 1.2f, bell) * 0.4f),
        ["ultimate_10"] = (-15, () => Noise(0.4f).Low(1600, 400).Fall(4) + (Swish(1200, 6400, 0.2f) + Run(0.05f, f => Swish(3000, 5600, 0.06f) + Struck(f * 6, 0.12f, metal) * 0.3f, 0, 5, 7, 12, 5, 7, 12, 17)).At(0.5f)),
        ["ultimate_11"] = (-16, () => Enumerable.Range(0, 18).Aggregate(Noise(1.4f).Band(600, 1500).Arc() * 0.8f, (cloud, i) => cloud + Sine(260 + i * 61 % 300, 620 + i * 61 % 300, 0.07f).Arc().At(0.1f + i * 0.07f) * 0.5f)),
        ["ultimate_12"] = (-15, () => Run(0.11f, f => Triangle(f, f, 0.6f).Low(3200, 800).Fall(4) + Struck(f * 2, 0.5f, bell) * 0.3f, 0, 4, 7, 12, 16, 19, 24).Room(0.7f)),

        // Work in town, a stroke each
        ["mining"] = (-22, () => Struck(1450, 0.25f, stone) + Noise(0.05f).High(1800).Fall() + Noise(0.2f).Band(900, 500).Fall().At(0.06f) * 0.3f),
        ["wood"] = (-22, () => Struck(240, 0.16f, wood) + Noise(0.04f).Band(1500).Fall()),
        ["fishing"] = (-24, () => Noise(0.4f).Band(700, 2600).Fall(5) + Run(0.07f, f => Sine(f * 2, f * 3.4f, 0.06f).Arc() * 0.5f, 0, 5, 3).At(0.12f)),
        ["farming"] = (-24, () => Noise(0.12f).Band(650, 300).Fall() + Noise(0.18f).Band(2400, 1500).Fall().At(0.1f) * 0.35f),
        ["sleep"] = (-30, () => Noise(0.9f).Band(280, 420).Tremble(24, 0.8f).Arc() + Noise(0.8f).Band(1900, 1200).Arc().At(1.1f) * 0.25f),
        ["metal"] = (-23, () => Struck(1180, 0.6f, metal) + Noise(0.01f).High(3000) * 0.5f),
        ["potion"] = (-25, () => Run(0.09f, f => Sine(f, f * 1.9f, 0.07f).Arc(), 0, 7, 3, 10, 5, 12)),
        ["wear"] = (-20, () => Noise(0.14f).Band(700, 2600).Arc() * 0.8f + Struck(420, 0.18f, wood).At(0.08f) + Run(0.05f, f => Struck(f, 0.4f, bell) * 0.6f, 12, 19, 24).At(0.11f)),
        ["take_off"] = (-23, () => Noise(0.18f).Band(2400, 600).Arc() + Struck(300, 0.12f, wood).At(0.1f) * 0.5f),
        ["forge"] = (-20, () => Run(0.11f, f => Struck(f * 4, 0.25f, metal), 0, 2, 4, 5, 7, 9) + Noise(0.75f).Band(400, 4800).Rise(0.8f) * 0.6f),
        ["forge_done"] = (-17, () => Sine(160, 50, 0.3f).Fall(4) + Noise(0.3f).High(3000).Fall(3) * 0.5f + Run(0.045f, f => Struck(f, 0.7f, bell), 12, 16, 19, 24, 28).Room(0.6f)),
        ["forge_fail"] = (-21, () => Run(0.14f, f => Triangle(f, f * 0.92f, 0.24f).Low(1400).Fall(2), 7, 5, 1)),
        ["bake"] = (-26, () => Noise(0.9f).Band(4200).Tremble(17, 0.6f).Arc() + Struck(700, 0.1f, wood) * 0.4f),
    };

    private static readonly Dictionary<string, (float Loudness, Func<Tape> Play)> loops = new()
    {
        ["d_sound"] = (-27, () => Enumerable.Range(0, 12).Aggregate(Noise(0.96f).Band(500) * 0.1f, (rub, i) => rub + Struck(900 + i % 3 * 60, 0.03f, wood).At(i * 0.08f)).Cut(0.96f)),
        ["outDoor_daylight"] = (-31, () => (Wind(14) + Birds(13)).Looped(2)),
        ["outDoor_night"] = (-32, () => (Wind(14) + Sine(4300, 4300, 14).Tremble(28, 1).Tremble(1.5f, 1) * 0.03f + Sine(3850, 3850, 14).Tremble(23, 1).Tremble(1.1f, 1) * 0.025f).Looped(2)),
        ["inDoor"] = (-33, () => Enumerable.Range(0, 40).Aggregate(Wind(12).Low(220), (fire, i) => fire + Noise(0.012f).Band(1200 + i * 97 % 1800).Fall().At(i * 7919 % 1150 / 100f) * (0.1f + i % 5 * 0.05f)).Looped(1)),
    };

    private static Tape Swish(float from, float to, float seconds) => Noise(seconds).Band(from, to).Arc();
    private static Tape Hit(float pitch) => Sine(pitch, pitch * 0.35f, 0.16f).Fall(4) + Noise(0.14f).Band(pitch * 9, pitch * 3).Fall(4) * 1.4f;
    private static Tape Crack(float pitch, float[] material) => Struck(pitch, 0.15f, material) + Noise(0.025f).High(1200).Fall() * 0.8f;
    private static Tape Star(int note) => (Run(0, f => Struck(f, 0.8f, bell), note, note + 12) + Noise(0.12f).High(5000).Fall() * 0.3f).Room(0.6f);
    private static Tape Ball(int note) => Sine(Note(note), Note(note) * 0.7f, 0.09f).Fall(4) + Struck(Note(note) * 3, 0.06f, wood) * 0.5f;
    private static Tape Wind(float seconds) => Noise(seconds).Low(420).Tremble(0.37f, 0.7f) * 0.5f + Noise(seconds).Band(900).Tremble(0.21f, 0.9f) * 0.12f;

    /// <summary>The peg of a wheel that runs out in seven and a half seconds.</summary>
    private static Tape Rattle()
    {
        var rattle = new Tape([]);
        for (float at = 0, gap = 0.045f; at < 7.4f; at += gap, gap *= 1.035f) rattle += Struck(1250, 0.04f, wood).At(at);
        return rattle;
    }

    private static Tape Birds(float seconds)
    {
        var chance = new Random(3);
        var birds = new Tape([]);
        for (float at = 0.5f; at < seconds - 1; at += 0.6f + chance.NextSingle() * 1.6f)
        {
            float pitch = 2300 + chance.Next(1700), turn = 0.8f + chance.NextSingle() * 0.5f;
            for (int i = chance.Next(2, 5); i > 0; i--) birds += Sine(pitch, pitch * turn, 0.08f).Arc().At(at + i * 0.12f) * 0.14f;
        }
        return birds;
    }
}

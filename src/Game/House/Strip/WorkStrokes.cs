/*
 * Gives each stroke of work its chips and its sound. The Work_ methods only pick a clip and, for
 * mining, craft and logging, a burst of chips, and hand both to Stroke. Sleep makes its own burst
 * and meets Stroke again in WorkSoundPlay, which sets the loudness. The component must sit on the
 * same object as the StripControl, as StripScene.BuildPlayer arranges, since that one supplies the
 * sound and the point to listen from.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Art.Town;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.House.Strip;

/// <summary>The strokes of everybody who works, as their clips call them: chips that fly, and sounds that fade with the distance.</summary>
public sealed class WorkStrokes : Component, IWorkplace
{
    private const float Earshot = 14, Falloff = 0.12f, ChipDistance = 4, ChipHeight = 2;
    /// <summary>Eyes stay shut until the next breath.</summary>
    private const float Nap = 3.6f;

    private readonly SceneObject pt_mining = TownEffects.Stone(), pt_logging = TownEffects.Wood(), pt_sleep = TownEffects.Sleep();
    private readonly AudioClip?
        work_mining = Sounds.Find("mining"), work_wood = Sounds.Find("wood"), work_fishing = Sounds.Find("fishing"), work_farming = Sounds.Find("farming"),
        work_sleep = Sounds.Find("sleep"), work_metal = Sounds.Find("metal"), work_potion = Sounds.Find("potion"), work_bake = Sounds.Find("bake");

    public void Work_mining(SceneObject knight) => Stroke(knight, work_mining, pt_mining, true);
    public void Work_craft(SceneObject knight) => Stroke(knight, work_metal, pt_mining, true);
    public void Work_logging(SceneObject knight) => Stroke(knight, work_wood, pt_logging, false);
    public void Work_fishing(SceneObject knight) => Stroke(knight, work_fishing);
    public void Work_farming(SceneObject knight) => Stroke(knight, work_farming);
    public void Work_potion(SceneObject knight) => Stroke(knight, work_potion);
    public void Work_bake(SceneObject knight) => Stroke(knight, work_bake);

    public void Sleep(SceneObject cha)
    {
        // Rises from the hair, or from the knight's own position if no hair is found.
        pt_sleep.BurstAt((CharacterManager.GetTransformHair(cha) ?? cha).Position + new Vector3(0, 1, 0.6f));
        cha.GetComponent<StripKnight>()?.EmotionAction(eEmotionKind.sleep, Nap);
        WorkSoundPlay(work_sleep, cha.Position);
    }

    private void Stroke(SceneObject worker, AudioClip? clip, SceneObject? chips = null, bool turns = false)
    {
        if (chips is not null)
        {
            // Mining and craft share one effect object, so it has to take this worker's rotation
            // before it bursts.
            if (turns) chips.Rotation = worker.Rotation;
            chips.BurstAt(worker.Position + worker.Forward * ChipDistance + new Vector3(0, ChipHeight, 0));
        }
        WorkSoundPlay(clip, worker.Position);
    }

    private void WorkSoundPlay(AudioClip? clip, Vector3 pos)
    {
        var strip = GetComponent<StripControl>()!;
        // Only the sideways distance counts: full volume within about 5.7 units, silence from 14
        // on. At 10 units it is (14 - 10) * 0.12 = 0.48.
        float volume = Math.Clamp((Earshot - MathF.Abs(pos.X - strip.gotoX)) * Falloff, 0, 1);
        if (volume > 0) strip.sound?.TempSoundVolume(clip, volume);
    }
}

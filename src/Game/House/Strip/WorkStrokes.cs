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

    public void Work_mining(SceneObject _cha) => Stroke(_cha, work_mining, pt_mining, true);
    public void Work_craft(SceneObject _cha) => Stroke(_cha, work_metal, pt_mining, true);
    public void Work_logging(SceneObject _cha) => Stroke(_cha, work_wood, pt_logging, false);
    public void Work_fishing(SceneObject _cha) => Stroke(_cha, work_fishing);
    public void Work_farming(SceneObject _cha) => Stroke(_cha, work_farming);
    public void Work_potion(SceneObject _cha) => Stroke(_cha, work_potion);
    public void Work_bake(SceneObject _cha) => Stroke(_cha, work_bake);

    public void Sleep(SceneObject cha)
    {
        pt_sleep.BurstAt((CharacterManager.GetTransformHair(cha) ?? cha).Position + new Vector3(0, 1, 0.6f));
        cha.GetComponent<StripKnight>()?.EmotionAction(eEmotionKind.sleep, Nap);
        WorkSoundPlay(work_sleep, cha.Position);
    }

    private void Stroke(SceneObject worker, AudioClip? clip, SceneObject? chips = null, bool turns = false)
    {
        if (chips is not null)
        {
            if (turns) chips.Rotation = worker.Rotation;
            chips.BurstAt(worker.Position + worker.Forward * ChipDistance + new Vector3(0, ChipHeight, 0));
        }
        WorkSoundPlay(clip, worker.Position);
    }

    private void WorkSoundPlay(AudioClip? _clip, Vector3 _pos)
    {
        var strip = GetComponent<StripControl>()!;
        float volume = Math.Clamp((Earshot - MathF.Abs(_pos.X - strip.gotoX)) * Falloff, 0, 1);
        if (volume > 0) strip.script_sound?.TempSoundVolume(_clip, volume);
    }
}

/*
 * Plays short sounds through a pool of audio sources, one on each child object, which Wake gathers
 * into myAudio. The named methods pass a clip and a play type to the private Play; CurAudio picks
 * and resets a source by that type, and SfxPlay sets its volume and starts it. When CurAudio finds
 * none, the sound is dropped. TempSound and SpeechOn take their source from CurAudio themselves,
 * because they change its settings before it starts. Update runs down the delay that spaces Single
 * sounds.
 */
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.App;

/// <summary>The short sounds of a scene, on the object tagged "sound". Each of its children carries one audio source of the pool.</summary>
public sealed class Sound_manager : Component
{
    /// <summary>
    /// None takes a source that is not playing. Single does too, but only once the shared delay has
    /// run out. Interrupt takes the next in turn and cuts it off, OnlyFirst takes the first even
    /// while it plays, and OnlyLast takes the last only when it is silent.
    /// </summary>
    public enum eSoundPlayType { None, Single, Interrupt, OnlyFirst, OnlyLast }

    private const int PoolSize = 12;
    private const float SingleInterval = 0.1f;

    public AudioClip? getItem = Sounds.Find("getItem");
    public AudioClip? footstep = Sounds.Find("footstep");
    public AudioClip?[] bulletHit = Three("bulletHit");
    public AudioClip? enemyDestroy = Sounds.Find("enemyDestroy");
    public AudioClip? dragOn = Sounds.Find("dragOn");
    public AudioClip? dragOff = Sounds.Find("dragOff");
    public AudioClip? blocked = Sounds.Find("blocked");
    public AudioClip? getCoin = Sounds.Find("getCoin");
    public AudioClip? explode = Sounds.Find("explode");
    public AudioClip?[] woodBreak = Three("woodBreak");
    public AudioClip? dodge = Sounds.Find("dodge");
    public AudioClip? skill_start = Sounds.Find("skill_start");
    public AudioClip? skill_impact = Sounds.Find("skill_impact");
    public AudioClip? click = Sounds.Find("click");
    public AudioClip? openUI = Sounds.Find("openUI");
    public AudioClip? closeUI = Sounds.Find("closeUI");

    private readonly List<AudioClip?[]> voice = [];
    private List<AudioSource> myAudio = [];
    private int curIndex;
    /// <summary>
    /// One delay serves all Single sounds, so a bullet hit also holds back openUI for the next 0.1.
    /// It starts at 0 and CurAudio wants it below 0, so no Single sound plays before an Update has
    /// lowered it.
    /// </summary>
    private float delay;

    /// <summary>The tagged object with its pool, for a scene or its builder.</summary>
    public static Sound_manager Create(SceneObject? parent = null)
    {
        // The sources are made before the component is added, so that Wake finds them as children.
        var o = new SceneObject("sound", parent) { Tag = "sound" };
        for (int i = 0; i < PoolSize; i++) new SceneObject($"source{i}", o).Add<AudioSource>();
        return o.Add<Sound_manager>();
    }

    protected override void Wake()
    {
        myAudio = [.. Object.Children.Select(c => c.GetOrAdd<AudioSource>())];
        if (!Speaker.IsOpen) return;
        AudioClip?[] everywhere = [click, openUI, closeUI, getItem, getCoin, blocked, footstep];
        AudioClip?[] inBattle = [.. bulletHit, enemyDestroy, explode, skill_start, skill_impact, dodge];
        foreach (var clip in everywhere.Concat(inBattle)) clip?.Prepare();
    }

    /// <summary>
    /// The event belongs to the Button type and would go on calling and holding this object, so
    /// Disabled must take the same handler off.
    /// </summary>
    protected override void Enabled() => Button.AnyClicked += Touch;
    protected override void Disabled() => Button.AnyClicked -= Touch;

    protected override void Update() => delay -= Time.Delta;

    public void Click() => Play(eSoundPlayType.None, click);
    public void OpenUI() => Play(eSoundPlayType.Single, openUI);
    public void CloseUI() => Play(eSoundPlayType.Single, closeUI);
    public void FootStep() => Play(eSoundPlayType.None, footstep);
    public void Dodge() => Play(eSoundPlayType.Interrupt, dodge);
    public void GetItem() => Play(eSoundPlayType.Interrupt, getItem);
    public void BulletHit() => Play(eSoundPlayType.Single, bulletHit[Chance.Range(0, bulletHit.Length)], 0.8f);
    public void EnemyDestroy() => Play(eSoundPlayType.Interrupt, enemyDestroy, 0.3f);
    public void DragOn() => Play(eSoundPlayType.Interrupt, dragOn);
    public void DragOff() => Play(eSoundPlayType.Interrupt, dragOff);
    public void Blocked() => Play(eSoundPlayType.Interrupt, blocked);
    public void SkillStart() => Play(eSoundPlayType.Interrupt, skill_start);
    public void SkillImpact() => Play(eSoundPlayType.Interrupt, skill_impact);
    public void GetCoin() => Play(eSoundPlayType.Interrupt, getCoin);
    public void Explode() => Play(eSoundPlayType.Interrupt, explode);
    /// <summary>0 wood, 1 stone, 2 crockery and metal.</summary>
    public void WoodBreak(int type) => Play(eSoundPlayType.Interrupt, woodBreak[type]);

    /// <summary>Gives a knight its two shouts. A slot beyond the present ones is added at the end.</summary>
    public void SetVoice(int chaIndex, AudioClip?[] clip)
    {
        // Slots have to be filled in order, because Yell uses the same index: with two voices
        // stored, chaIndex 5 would land in slot 2.
        if (chaIndex < voice.Count) voice[chaIndex] = clip;
        else voice.Add(clip);
    }

    /// <summary>Shouts count as effects, not as speech.</summary>
    public void Yell(int index) => Play(eSoundPlayType.Interrupt, voice[index][Chance.Range(0, 2)]);

    public void TempSoundLoad(string name, bool loop) => TempSound(Sounds.Find("soundEf/" + name), loop, false);

    public void TempSound(AudioClip? clip, bool loop, bool isVoice)
    {
        if (CurAudio(eSoundPlayType.Interrupt) is not { } source) return;
        // CurAudio has just set Loop to false, so this must come after it. A looped clip does not
        // end by itself: in a pool of 12 it sounds until the twelfth Interrupt after it takes the
        // same source.
        source.Loop = loop;
        Play(source, clip, isVoice ? Volumes.Voices : Volumes.Effects);
    }

    public void TempSoundVolume(AudioClip? clip, float vol) => Play(eSoundPlayType.None, clip, vol);

    /// <summary>Babbles for so many seconds, from anywhere in the clip.</summary>
    public IEnumerator SpeechOn(float duration, AudioClip? clip)
    {
        // OnlyFirst hands out the first source even while it plays, so a new speech cuts off the
        // one before.
        if (CurAudio(eSoundPlayType.OnlyFirst) is not { } source) yield break;
        source.Loop = true;
        source.Position = Chance.Range(0f, clip?.Length ?? 0);
        Play(source, clip, Volumes.Voices);
        yield return Wait.Seconds(duration);
        source.Stop();
    }

    public void SfxPlay(AudioSource? audioSource, AudioClip? clip, float vol)
    {
        // A source from outside the pool keeps its own Loop and Pitch; volume and clip are
        // replaced.
        if (audioSource is not null) Play(audioSource, clip, Volumes.Effects * vol);
    }

    /// <summary>A source of the pool, silenced and at its usual settings, or none.</summary>
    public AudioSource? CurAudio(eSoundPlayType type)
    {
        // With 12 sources, Interrupt goes from curIndex 0 to 1, and from 11 back to 0. An empty
        // pool falls through to null before the remainder could divide by zero.
        var source = type switch
        {
            eSoundPlayType.None => Free(),
            eSoundPlayType.Single when delay < 0 => Free(),
            eSoundPlayType.Interrupt when myAudio.Count > 0 => myAudio[curIndex = (curIndex + 1) % myAudio.Count],
            eSoundPlayType.OnlyFirst => myAudio.FirstOrDefault(),
            eSoundPlayType.OnlyLast when myAudio is [.., { IsPlaying: false } last] => last,
            _ => null,
        };
        if (source is null) return null;
        // Reached only with a source in hand, so a Single sound that found none free does not hold
        // up the next.
        if (type == eSoundPlayType.Single) delay = SingleInterval;
        source.Stop();
        source.Pitch = 1;
        source.Loop = false;
        source.Position = 0;
        return source;
    }

    private void Touch(Button button) => Play(eSoundPlayType.None, Sounds.Find(button.Sound));

    private AudioSource? Free() => myAudio.Find(static s => !s.IsPlaying);

    private void Play(eSoundPlayType type, AudioClip? clip, float vol = 1) => SfxPlay(CurAudio(type), clip, vol);

    private static void Play(AudioSource source, AudioClip? clip, float vol)
    {
        source.Volume = vol;
        source.Clip = clip;
        source.Play();
    }

    /// <summary>
    /// The names are numbered from 0: bulletHit gives bulletHit0, bulletHit1 and bulletHit2.
    /// </summary>
    private static AudioClip?[] Three(string name) => [.. Enumerable.Range(0, 3).Select(i => Sounds.Find(name + i))];
}

using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.App;

/// <summary>The music of a scene, beside the audio source of the object named "BGM".</summary>
public sealed class GetVolmue : Component
{
    private const float FadeSeconds = 0.5f;

    private bool hasBegun;
    private AudioClip? bgm1;
    public AudioClip? bgm2;

    private AudioSource Source => GetComponent<AudioSource>()!;

    /// <summary>The named object with its first and second tune.</summary>
    public static GetVolmue Create(AudioClip? bgm1, AudioClip? bgm2 = null)
    {
        var o = new SceneObject("BGM");
        o.Add(new AudioSource { Clip = bgm1, Loop = true, FadeSeconds = FadeSeconds, IgnoresPause = true });
        return o.Add(new GetVolmue { bgm2 = bgm2 });
    }

    protected override void Wake()
    {
        Source.Volume = Volumes.Music;
        bgm1 = Source.Clip;
        if (!Speaker.IsOpen) return;
        bgm1?.Prepare();
        bgm2?.Prepare();
    }

    protected override void Start() => StartRoutine(Begin());
    protected override void Update() => Source.Volume = Volumes.Music;

    protected override void Destroyed()
    {
        bgm1?.Forget();
        bgm2?.Forget();
    }

    /// <summary>Goes over to the second tune, at a second of it.</summary>
    public void ChangeBgm(float point)
    {
        if (Source.Clip == bgm2) return;
        Source.Stop();
        Source.Clip = bgm2;
        Source.Position = point;
        if (hasBegun) Source.Play();
    }

    /// <summary>Makes the scene begin with a tune that ends, in place of its loop.</summary>
    public void BeginWith(AudioClip? tune) => (Source.Clip, Source.Loop) = (tune, false);

    public void StopBgm() => Source.Stop();

    // A scene change ends with a full collection of garbage, which holds up the mixer too: no tune may be playing then.
    private IEnumerator Begin()
    {
        do yield return null;
        while (GameManager.Instance.loadSceneOn);
        yield return null;
        hasBegun = true;
        Source.Play();
    }
}

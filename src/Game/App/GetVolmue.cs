using Drumroad.Engine.Audio;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.App;

/// <summary>The music of a scene, beside the audio source of the object named "BGM".</summary>
public sealed class GetVolmue : Component
{
    private const float UsualVolume = 0.4f, FadeSeconds = 0.6f;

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
        if (!Preferences.Has("volume_bgm")) Preferences.SetFloat("volume_bgm", UsualVolume);
        Source.Volume = Preferences.GetFloat("volume_bgm", UsualVolume);
        bgm1 = Source.Clip;
        if (Speaker.IsOpen) bgm2?.Prepare();
    }

    protected override void Start() => Source.Play();

    protected override void Destroyed()
    {
        bgm1?.Forget();
        bgm2?.Forget();
    }

    /// <summary>Goes over to the second tune, at a second of it.</summary>
    public void ChangeBgm(float _point) => Change(bgm2, _point);
    public void ResetBgm() => Change(bgm1, 0);
    public void StopBgm() => Source.Stop();

    private void Change(AudioClip? clip, float second)
    {
        if (Source.Clip == clip) return;
        Source.Stop();
        Source.Clip = clip;
        Source.Position = second;
        Source.Play();
    }
}

using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>
/// The moments before something is made: the parts tremble and run together, then it bursts, and only then the deal is done.
/// The player can do nothing meanwhile. Should the game itself close the screen, nothing is made and nothing paid.
/// </summary>
public sealed class Forge : Component
{
    private const float Tremble = 7, Gather = .55f, FlashSize = 3.2f;

    private readonly List<(SceneObject Part, Vector3 Place)> parts = [];
    private Sprite glow = null!, flash = null!;
    private Burst sparks = null!;

    public bool IsBusy { get; private set; }

    /// <param name="centre">Where the parts meet, a sibling of theirs.</param>
    public void Run(float seconds, Vector3 centre, Action deal, params SceneObject[] gathered)
    {
        if (IsBusy) return;
        IsBusy = true;
        InputLock.DisableInput(this, true);
        Play("forge");
        parts.AddRange(gathered.Select(part => (part, part.LocalPosition)));
        StartRoutine(Work(seconds, centre, deal));
    }

    /// <summary>A flash and sparks, as at the end.</summary>
    public void Release(Vector3 place)
    {
        flash.Object.LocalPosition = sparks.Object.LocalPosition = place;
        flash.Object.SetActive(true);
        flash.Alpha = .95f;
        flash.Object.LocalScale = new(.6f);
        flash.Object.ScaleTo(new(FlashSize), .3f, Ease.Out);
        flash.Object.FadeTo(0, .3f, Ease.In);
        sparks.Play();
    }

    public void Play(string sound) => World.FindTag<Sound_manager>("sound")?.TempSoundLoad(sound, false);

    protected override void Disabled() => End();

    /// <summary>Build it before the parts: the glow lies behind them.</summary>
    public static Forge Build(SceneObject parent, float size)
    {
        var forge = new Forge
        {
            glow = parent.Icon("forge_glow", "rays", 0, 0, size * 2.4f).Tint(Colour.Rgb(0xffa42e)),
            flash = parent.Icon("forge_flash", "glow", 0, 0, size),
            sparks = Burst.Create(parent, "star", 14, 30),
        };
        forge.glow.Object.SetActive(false);
        forge.flash.Object.SetActive(false);
        forge.flash.Depth = 5;
        return parent.Add(forge);
    }

    private IEnumerator Work(float seconds, Vector3 centre, Action deal)
    {
        glow.Object.LocalPosition = centre;
        glow.Object.SetActive(true);
        for (float t = 0; t < 1; t += Time.RealDelta / seconds)
        {
            foreach (var (part, place) in parts)
            {
                var shake = new Vector3(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f), 0) * Tremble * t;
                part.LocalPosition = Vector3.Lerp(place, centre, Ease.InBack(t) * Gather) + shake;
                part.LocalScale = new(1 + .12f * t);
            }
            glow.Alpha = t;
            glow.Object.LocalScale = new(.4f + .8f * t);
            glow.Object.LocalEuler = new(0, 0, -120 * t);
            yield return null;
        }
        End();
        Release(centre);
        Play("forge_done");
        deal();
    }

    private void End()
    {
        if (!IsBusy) return;
        IsBusy = false;
        foreach (var (part, place) in parts) (part.LocalPosition, part.LocalScale) = (place, Vector3.One);
        parts.Clear();
        glow.Object.SetActive(false);
        InputLock.DisableInput(this, false);
    }
}

using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework;

/// <summary>Copies of pictures leave their places one after the other and fly into this widget: material into a weapon.</summary>
public sealed class Emitter_spr : Component
{
    private const float LaunchEvery = 0.15f, Flight = 0.35f;

    public void SetSpr(params Sprite[] pictures) => StartRoutine(Shoot(pictures));

    private IEnumerator Shoot(Sprite[] pictures)
    {
        var copies = Array.ConvertAll(pictures, Copy);
        foreach (var copy in copies)
        {
            yield return Wait.Seconds(LaunchEvery);
            copy.MoveTo(default, Flight, Ease.In).Finished += _ => copy.Destroy();
        }
    }

    private SceneObject Copy(Sprite picture)
    {
        var copy = Object.Image("copy", picture.Name, 0, 0, picture.Width, picture.Height).Object;
        copy.Position = picture.Object.Position;
        return copy;
    }
}

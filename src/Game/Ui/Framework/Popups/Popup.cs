namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>One small box of <see cref="PopupLayer"/>.</summary>
public abstract class Popup : Component
{
    private const float PopIn = .22f, PopFrom = .8f;

    /// <summary>Whether it darkens the screen and takes all presses.</summary>
    public virtual bool IsModal => true;

    /// <summary>The game takes it away before the player has answered.</summary>
    public virtual void Withdraw() => Close();

    /// <summary>What the back key does.</summary>
    public virtual void Back() => Withdraw();

    protected void Close() => Object.Parent!.GetComponent<PopupLayer>()!.Hide(this);
    protected Label Text(string path) => Object.Part<Label>(path);

    protected override void Enabled()
    {
        Object.LocalScale = new(PopFrom);
        Object.ScaleTo(Vector3.One, PopIn, Ease.OutBack);
    }
}

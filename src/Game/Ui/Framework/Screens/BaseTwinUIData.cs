namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>A screen that is built: open, or hidden for the next time.</summary>
public sealed class BaseTwinUIData(ScreenEntry entry, SceneObject root)
{
    public ScreenEntry Entry => entry;
    public eGUISetID Id => entry.Id;
    public SceneObject transUI => root;
    public bool bEnableBlur => entry.Blur;
    public bool bOpenUI { get; internal set; }
    /// <summary>Others are closing for it, and one of them may build yet another.</summary>
    internal bool IsAwaited { get; set; }
}

namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>A screen that is built: open, or hidden for the next time.</summary>
public sealed class BaseTwinUIData(ScreenEntry entry, SceneObject root)
{
    public ScreenEntry Entry => entry;
    public eGUISetID Id => entry.Id;
    public SceneObject transUI => root;
    public bool bEnableBlur { get; set; } = entry.Blur;
    /// <summary>Open, though perhaps out of sight for a while.</summary>
    public bool bOpenUI { get; internal set; }
    public bool bActiveUI { get; internal set; }
}

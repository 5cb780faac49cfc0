namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>A screen closes the open ones of its own layer and of those above.</summary>
public enum eGUILayer { None = 0, Fix = 1, Main1 = 2, Main2 = 3, Main3 = 4, Sub1 = 11, Sub2 = 12 }

/// <summary>How a screen appears: at once, or with a pop.</summary>
public enum eTwinUI_Type { Scale = 0, Rotation = 1, Position = 2, Active = 3 }

/// <summary>What becomes of a screen that is open when a new day begins.</summary>
public enum Midnight { Stays, OpensAnew, Closes }

/// <summary>What the registry knows of a screen before it is built.</summary>
/// <param name="Blur">Whether the world behind is blurred.</param>
/// <param name="OnOpen">Called by name on the components of the screen and of its owner.</param>
/// <param name="Owner">The screen that it belongs to, and with which it is thrown away.</param>
/// <param name="IsSteady">Opened again while it is open, it only gets its call once more.</param>
/// <param name="IsShy">In front, it also closes at a press on any widget that is not its own.</param>
public sealed record ScreenEntry(
    eGUISetID Id, string Template, eGUILayer Layer = eGUILayer.Main1, eTwinUI_Type Appears = eTwinUI_Type.Scale, bool Blur = true,
    string OnOpen = "OnStartUI", string OnClose = "OnCloseUI", eGUISetID Owner = eGUISetID.None, bool IsSteady = false,
    bool IsShy = false, Midnight Midnight = Midnight.Stays);

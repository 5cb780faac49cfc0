/*
 * Runs the photo screen as three states: shooting, capturing and viewing. SetUI alone changes the
 * state, and shows or hides each node by it and by whether tex_preview holds a texture, so a new
 * texture has to be set before the call. The ScreenShot routine goes through the states over
 * several frames. OnStartUI borrows the town camera's field of view, and OnCloseUI gives it back.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Hub;

/// <summary>Takes a photo of the town, in a frame with the date and the player's name.</summary>
public sealed partial class UI_ScreenShot : Component, IBackKey
{
    private const float Lens = 60, FlashRatio = .3f, ZoomSeconds = .2f;
    /// <summary>The picture's longer side, in its corner and in the middle.</summary>
    private const float ThumbSize = 160, ViewSize = 900;
    /// <summary>The white edge around the picture, as a share of that side.</summary>
    private const float Edge = .03f;
    /// <summary>The share of the window's width that a picture takes at most.</summary>
    private const float WidestView = .85f;

    private enum Status { Shooting, Capturing, Viewing }

    private Picture tex_preview = null!;
    private Status status;
    private Camera? camera;
    private float usualLens;

    private StripHub? Hub => World.FindTag<StripHub>("ui");

    public void OnStartUI()
    {
        // The null check keeps a second start without a close from storing the 60 set here as the
        // usual lens. The right side is read in full before anything is assigned, so usualLens
        // gets the old value.
        if (camera is null && World.FindComponent<Camera_Main_House>()?.GetComponent<Camera>() is { } main)
            (camera, usualLens, main.FieldOfView) = (main, main.FieldOfView, Lens);
        tex_preview.Texture = Photo.Load();
        SetUI(Status.Shooting);
        Hub?.HideTopBar(true);
    }

    public void OnCloseUI()
    {
        camera?.FieldOfView = usualLens;
        camera = null;
        Hub?.HideTopBar(false);
    }

    public void Back()
    {
        if (status == Status.Viewing) SetUI(Status.Shooting);
        else UI_Control.Instance.CloseUI(eGUISetID.ScreenShot);
    }

    protected override void Wake()
    {
        tex_preview = Object.Part<Picture>("preview/tex_preview");
        Object.Part<Button>("set_shot/bt_shot").OnClick(() => StartRoutine(ScreenShot()));
        Object.Part<Button>("bt_view_open").OnClick(() => SetUI(Status.Viewing));
        Object.Part<Button>("bt_view_close/bt_back").OnClick(() => SetUI(Status.Shooting));
        Object.Part<Button>("bt_view_close/bt_share").OnClick(ShareCommunity);
    }

    private void SetUI(Status next)
    {
        status = next;
        // Without a photo, neither the preview nor the button that enlarges it is shown.
        bool hasPhoto = tex_preview.Texture is not null;
        Object.Part("set_shot").SetActive(next == Status.Shooting);
        Object.Part("bt_view_open").SetActive(next == Status.Shooting && hasPhoto);
        Object.Part("bt_view_close").SetActive(next == Status.Viewing);
        Object.Part("set_deco").SetActive(next == Status.Capturing);
        Object.Part("preview").SetActive(next != Status.Capturing && hasPhoto);
        Hub?.ShowCloseButton(next == Status.Shooting);
        if (tex_preview.Texture is { } photo) Place(photo);
    }

    /// <summary>Small in its corner, or large in the middle.</summary>
    private void Place(Texture photo)
    {
        bool isLarge = status == Status.Viewing;
        // Size is the longer side, so the limit on width is converted to it. On a canvas 1000
        // wide, a 1600 x 900 photo gets 850, the lesser of 900 and 850; a 900 x 1600 one could
        // have 1511 and gets 900.
        float size = isLarge ? MathF.Min(ViewSize, WidestView * Canvas.Width / photo.Width * MathF.Max(photo.Width, photo.Height)) : ThumbSize;
        var shown = new Vector2(photo.Width, photo.Height) * size / MathF.Max(photo.Width, photo.Height);
        (tex_preview.Width, tex_preview.Height) = (shown.X, shown.Y);
        var frame = Object.Part<Sprite>("preview/frame");
        (frame.Width, frame.Height) = (shown.X + size * Edge, shown.Y + size * Edge);

        var preview = Object.Part("preview");
        preview.LocalPosition = isLarge ? viewPlace : thumbPlace;
        // The large picture starts as big as the thumbnail, at 160 / 900 or so, and grows to full
        // size; for the thumbnail itself the ratio is 1.
        preview.LocalScale = new(ThumbSize / size);
        preview.ScaleTo(Vector3.One, ZoomSeconds, Ease.OutBack);
    }

    private IEnumerator ScreenShot()
    {
        Object.Part<Label>("set_deco/txt_time").Text = Localization.Get("photo_time", UserManager.GetServerTime());
        Object.Part<Label>("set_deco/txt_guildName").Text = UserManager.Instance.NickName;
        SetUI(Status.Capturing);
        ItemPopupManager.Instance.DelItemPopup(direct: true);
        // The end of the frame is awaited so that the picture shows the decoration and not the
        // controls that SetUI has just hidden.
        yield return Wait.EndOfFrame;

        // No renderer, no snapshot and a failed save all end alike: back to shooting, with an
        // error.
        if (Renderer.Current?.Snapshot() is not { } frame || !Photo.Save(frame))
        {
            SetUI(Status.Shooting);
            Dialogs.SimpleError("photo_notKept");
            yield break;
        }
        yield return null;

        // The saved photo is read back before SetUI, which needs the texture to show and place it.
        // The flash comes after the snapshot and so stays out of the picture.
        tex_preview.Texture = Photo.Load();
        Flash.WhiteOut(FlashRatio);
        yield return null;
        SetUI(Status.Viewing);
    }

    private static void ShareCommunity()
    {
        if (!Desktop.OpenFolder(Photo.Folder)) Dialogs.SimpleError_Direct(Localization.Get("photo_place", Photo.File));
    }
}

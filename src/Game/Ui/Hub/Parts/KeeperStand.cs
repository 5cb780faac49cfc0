using Drumroad.Game.House.Strip;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>Where the animal who keeps a shop or a gate stands beside its screen.</summary>
internal sealed class KeeperStand(StripControl strip)
{
    private static readonly Vector3 counter = new(-4, 45, 0);
    private static readonly CameraShot shot = new(new(0, 56, 11.8f), Tilt: 9.6f, View: 80, Far: 30) { IsFlat = true };

    private Vector3 npcOriginPos;
    private Quaternion npcOriginRot = Quaternion.Identity;

    /// <summary>Brings a keeper before the camera while its screen is open.</summary>
    public void Show(bool on, int type)
    {
        if (BuildManager.Instance.FindNpcByBuildType(type) is not { } building) return;
        if (strip.World.FindTag("houseBase")?.Find(building.m_Assset._objName) is not { } keeper) return;
        if (on)
        {
            (npcOriginPos, npcOriginRot) = (keeper.Position, keeper.Rotation);
            keeper.Place(counter, Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 6));
        }
        else keeper.Place(npcOriginPos, npcOriginRot);
        shot.Film(strip.cam_extra, on);
    }
}

using Drumroad.Rules.Model.Equipment;

namespace Drumroad.Rules.Model.Knights;

// What the knight tells whoever shows it.
public sealed partial class KnightPlayer
{
    /// <summary>
    /// A knight has put on or taken off something in a slot (<see cref="defEquipSlotType"/>) and its figure is to follow.
    /// Heard while the player's state loads too, when no figure stands yet.
    /// </summary>
    public static event Action<KnightPlayer, int>? LookChanged;

    /// <summary>A portrait is out of date. The scene that can take portraits listens, and only while it stands.</summary>
    public static event Action<KnightPlayer>? PortraitWanted;

    /// <summary>The name of the portrait's file, and of the preference that tells what it shows.</summary>
    public string GetCaptureImgName() => playerType switch
    {
        defPlayerType.Enemy => $"enemy_{GetJobIndex()}",
        defPlayerType.Friend => "friend",
        // Somebody who is only shown must not lend its hat to the player's own knight.
        _ when id == TaEquipItemData.DisplayId => $"guest_{GetJobIndex()}",
        _ => $"knight_{GetJobIndex()}",
    };

    public string GetCaptureFile() => Path.Combine(Folders.Data, "knights", GetCaptureImgName() + ".png");

    /// <summary>Asks for a new portrait; with <paramref name="bFileCheck"/> only when the look has changed or the picture is missing.</summary>
    public void SetThumbnail(bool bFileCheck)
    {
        if (PortraitWanted is not { } takers) return;
        string head = Shown(equipCode1, assetCostume1, myEquip.head);
        string body = Shown(equipCode2, assetCostume2, myEquip.body);
        string glasses = Shown(equipCode3, assetCostume3, myEquip.glass);
        string look = $"thumbnail_{head}_{body}_{glasses}";
        if (bFileCheck && Preferences.GetText(GetCaptureImgName()) == look && File.Exists(GetCaptureFile())) return;
        Preferences.SetText(GetCaptureImgName(), look);
        takers(this);
    }

    internal void TellLookChanged(int slotType) => LookChanged?.Invoke(this, slotType);

    private static string Shown(int costumeCode, AssetEquipData? costume, TaEquipItemData item) =>
        costumeCode > 0 && costume is not null ? costume._resName : item.IsExist() ? item.assetEquip._resName : "_";
}

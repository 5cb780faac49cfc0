using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style.Drawings;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.Hub;

/// <summary>Icons that menus will show, made before one is opened: a few at a time, while no menu needs the time.</summary>
internal static class MenuIcons
{
    private static IEnumerable<string> Owned =>
        Enumerable.Range(0, 5).SelectMany(bag => InvenManager.Instance.GetItemList(InvenManager.GetSlotType(bag))!).Select(item => item.GetSpriteName());

    public static IEnumerator Prepare()
    {
        foreach (string icon in (string[])[.. UIStage_Explore.FirstIcons(), .. Owned, .. UI_Book.FirstIcons])
        {
            while (MeshCache.IsBusy || ModelIcons.IsBusy || UI_Control.Instance.GetOpenUICount() > 0) yield return null;
            SpriteBook.Find(icon);
        }
    }
}

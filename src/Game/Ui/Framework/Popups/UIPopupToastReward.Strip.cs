namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>The strip between the purse and the windows. It never grows downward: what does not fit follows on another page.</summary>
public sealed partial class UIPopupToastReward
{
    /// <summary>From the window's top to the strip's middle, and from its left edge to the end of the bread.</summary>
    private const float StripDrop = 110, BreadRoom = 358;
    private const float StripHeight = 68, StripMargin = 6, SmallSlot = .62f;
    /// <summary>A note that gets less than the least beside the goods follows them.</summary>
    private const float LeastNote = 200, MostNote = 400;
    /// <summary>Goods that would take more pages go without their names.</summary>
    private const int MostNamedPages = 3;

    private static readonly Cell
        alone = new(Size: new(320, StripHeight), Picture: new(-124, 0, 0), Name: new(34, 1, 0), NameWidth: 240, NameSize: 23) { Scale = SmallSlot },
        named = new(Size: new(208, StripHeight), Picture: new(-72, 0, 0), Name: new(32, 1, 0), NameWidth: 140, NameSize: 21) { Scale = SmallSlot },
        bare = new(Size: new(68, StripHeight), Picture: default, Name: default, NameWidth: 0, NameSize: 21) { Scale = SmallSlot };

    private static float StripRoom => Canvas.Width - BreadRoom - StripMargin - 2 * Padding;

    private IEnumerator RevealStrip(ItemPopupData toast)
    {
        var goods = toast.m_ltRewardItem;
        string note = NoteOf(toast);
        var cell = goods.Count == 1 && note == "" ? alone : goods.Count <= MostNamedPages * PerPage(named) ? named : bare;
        var pages = goods.Chunk(PerPage(cell)).ToList();
        if (pages.Count == 0 || note != "" && StripRoom - pages[^1].Length * cell.Size.X < LeastNote) pages.Add([]);
        float NoteWidth(stRewardItemData[] page) => note != "" && page == pages[^1] ? MathF.Min(StripRoom - page.Length * cell.Size.X, MostNote) : 0;
        LayStrip(pages.Max(page => page.Length * cell.Size.X + NoteWidth(page)));

        foreach (var page in pages)
        {
            float noteWidth = NoteWidth(page);
            (txt_note.Text, txt_note.Width) = (noteWidth > 0 ? note : "", noteWidth);
            txt_note.Object.LocalPosition = new(page.Length * cell.Size.X / 2, 1, 0);
            set_reward.LocalPosition = new(-noteWidth / 2, 0, 0);
            float seconds = Deal(toast, page, cell, i => Layout.Row(page.Length, i, cell.Size.X));
            yield return Wait.RealSeconds(seconds + (noteWidth > 0 && toast.HasMail ? MailLinger : Linger));
        }
    }

    private static int PerPage(Cell cell) => (int)(StripRoom / cell.Size.X);

    /// <summary>As near to the middle as the bread allows.</summary>
    private void LayStrip(float width)
    {
        (band.Width, band.Height) = (width + 2 * Padding, StripHeight);
        float x = MathF.Max(0, BreadRoom + (band.Width - Canvas.Width) / 2), y = Canvas.Height / 2 - StripDrop;
        (place.LocalPosition, place.LocalScale) = (new(x, y, 0), Vector3.One);
        ItemPopupManager.Instance.LastPosY = (int)y;
    }
}

/*
 * Checks three offers that are tied to conditions: wings sold one after another, a level club that
 * pays in steps, and a package that opens with the level. The wings are bought through their
 * screen, the club straight through DeliverBillingItem, which asks no question.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui.Shop;

public sealed class OfferTests : ShopFixture
{
    [Fact]
    public void Wings_are_sold_in_their_order()
    {
        var screen = Open(eGUISetID.Shop_SpecialWing);
        // The second wing is out of reach while the first is unsold; each sale then frees the
        // next.
        Assert.Null(Pointer.PlaceOf(screen.Part("window/items/1/bt_buyNow")));
        for (int set = 0; set < 2; set++)
        {
            Press(screen, $"window/items/{set}/bt_buyNow");
            Assert.True(Agree());
            Dialogs.ClosePopup();
        }
        Assert.True(NetUser.Instance.IsBuyBillingInnateNumber(4000002));
        Assert.True(screen.Part("window/items/2/bt_buyNow").IsActive);
    }

    [Fact]
    public void A_level_club_pays_each_step_once_when_its_level_is_reached()
    {
        // The level stays at 8 throughout. Step 0 is refused until the club is bought. Step 1 is
        // refused until step 0 is claimed, so there the order decides and not the level. Step 2
        // has both behind it and fails by its level.
        var steps = LevelClub.StepsOf(0);
        Guild.GetData().SetLevel(8);
        Assert.False(LevelClub.Claim(steps[0]));
        NetUser.Instance.DeliverBillingItem(LevelClub.Clubs[0]._ProductID);
        Assert.False(LevelClub.Claim(steps[1]));
        Assert.True(LevelClub.Claim(steps[0]));
        Assert.False(LevelClub.Claim(steps[0]));
        Assert.True(LevelClub.Claim(steps[1]));
        Assert.False(LevelClub.Claim(steps[2]));
        Assert.Equal(300, Guild.GetCash());
    }

    [Fact]
    public void The_cartload_waits_for_level_thirty()
    {
        Guild.GetData().SetLevel(14);
        UI_Control.Instance.StartUI(eGUISetID.Shop_NewPackage);
        Assert.False(UI_Control.Instance.IsOpenUI(eGUISetID.Shop_NewPackage));
        Guild.GetData().SetLevel(29);
        var screen = Open(eGUISetID.Shop_NewPackage);
        Assert.True(screen.Part("window/tabs/tab1").IsActive);
        Assert.False(screen.Part("window/tabs/tab2").IsActive);
    }
}

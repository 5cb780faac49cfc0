/*
 * Lists what is sold for real money: plain gem packs first, then packages and special offers. A
 * row either grants gems itself or names a package code and leaves its gems at 0. Row fills in the
 * store, country and icon texts shared by all rows and derives the package flag, so a line needs
 * only the values that vary.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Tables;

public partial class AssetBillingItem_Helper
{
    /// <summary>
    /// Values of the type column, used only in this table. GemPack also marks the relay package,
    /// which has no gems of its own, so the type does not tell whether a row grants gems.
    /// </summary>
    private const int GemPack = 0, Once = 1, Days = 2, Costume = 3;

    /// <summary>
    /// IDs below 1000 are the gem packs with event type 0; those from 1000 on have event type 1.
    /// The index starts again at 0 in the second group and has gaps, so it identifies a row only
    /// within its group. For the gem packs the first-time number is half the gems, 165 for 330, and
    /// has to be changed along with them. Rows with equal VIP points also have equal diamond
    /// prices, such as 349 for 100 points. The costume rows reuse their package code as their own
    /// code.
    /// </summary>
    private static IEnumerable<AssetBillingItem> Rows() =>
    [
        Row(0, 62000001, 0, 1000001, "gem_30", 30, 0, "gem_30", 3, 0, None, 15, GemPack, 30, 99, 0),
        Row(1, 62000002, 1, 1000002, "gem_50", 50, 3, "gem_50", 5, 0, None, 25, GemPack, 50, 179, 0),
        Row(2, 62000003, 2, 1000003, "gem_100", 100, 10, "gem_100", 10, 0, None, 50, GemPack, 100, 349, 0),
        Row(3, 62000004, 3, 1000004, "gem_300", 330, 50, "gem_300", 30, 0, None, 165, GemPack, 300, 1050, 0),
        Row(4, 62000005, 4, 1000005, "gem_500", 570, 114, "gem_500", 50, 0, None, 285, GemPack, 500, 1750, 0),
        Row(5, 62000006, 5, 1000006, "gem_1000", 1200, 360, "gem_1000", 100, 0, None, 600, GemPack, 1000, 3500, 0),
        Row(1000, 62000011, 0, 2100001, "package_kestrel", 0, 0, "package_bowman", 10, 64000001, PacakgeItem, 0, Once, 100, 349, 1),
        Row(1001, 62000012, 1, 2100002, "30days_1", 400, 40, "30days_1", 10, 0, Days30, 0, Days, 100, 349, 1),
        Row(1002, 60000013, 2, 2100003, "package_firstbuygem", 800, 0, "package_firstbuygem", 30, 0, None, 0, Once, 300, 1050, 1),
        Row(1003, 64000002, 3, 2100004, "package_costume_1", 0, 0, "mail_info_39", 5, 64000002, PacakgeItem, 0, Costume, 50, 179, 1),
        Row(1004, 64000003, 4, 2100005, "package_costume_2", 0, 0, "mail_info_39", 5, 64000003, PacakgeItem, 0, Costume, 50, 179, 1),
        Row(1005, 64000004, 5, 2100006, "package_costume_3", 0, 0, "mail_info_39", 5, 64000004, PacakgeItem, 0, Costume, 50, 179, 1),
        Row(1006, 62000017, 6, 2100007, "package_1000", 0, 0, "package_1000", 3, 64000005, PacakgeItem, 0, Once, 10, 35, 1),
        Row(1007, 62000018, 7, 2100008, "package_growup", 0, 0, "package_growth", 20, 64000006, Days30_ItemPac, 0, Days, 250, 879, 1, "info_growth"),
        Row(1008, 62000019, 9, 3000001, "package_relay", 0, 0, "package_relay", 3, 64000007, RelayItem, 0, GemPack, 10, 35, 1),
        Row(1009, 62000020, 10, 3000002, "package_levelup_1", 300, 0, "package_levelup_1", 30, 0, None, 0, Once, 300, 1050, 1),
        Row(1010, 62000021, 11, 3000003, "package_levelup_2", 500, 0, "package_levelup_2", 50, 0, None, 0, Once, 500, 1750, 1),
        Row(1011, 62000022, 12, 3000004, "package_levelup_3", 1000, 0, "package_levelup_3", 100, 0, None, 0, Once, 1000, 3500, 1),
        Row(1012, 62000023, 50, 4000001, "package_wing_1", 0, 0, "package_wing_1", 3, 64000008, PacakgeItem, 0, Once, 10, 35, 1),
        Row(1013, 62000024, 51, 4000002, "package_wing_2", 0, 0, "package_wing_2", 5, 64000009, PacakgeItem, 0, Once, 50, 179, 1),
        Row(1014, 62000025, 52, 4000003, "package_wing_3", 0, 0, "package_wing_3", 10, 64000010, PacakgeItem, 0, Once, 100, 349, 1),
        Row(1015, 62000026, 53, 4000004, "package_wing_4", 0, 0, "package_wing_4", 30, 64000011, PacakgeItem, 0, Once, 300, 1050, 1),
        Row(1016, 62000027, 54, 4000005, "package_wing_5", 0, 0, "package_wing_5", 50, 64000012, PacakgeItem, 0, Once, 500, 1750, 1),
        Row(1017, 62000028, 55, 5000001, "package_new1", 0, 0, "package_new1", 10, 64000013, PacakgeItem, 0, Once, 100, 349, 1),
        Row(1018, 62000029, 56, 5000002, "package_new2", 0, 0, "package_new2", 50, 64000014, PacakgeItem, 0, Once, 500, 1750, 1),
        Row(1019, 62000030, 57, 5000003, "package_new3", 0, 0, "package_new3", 100, 64000015, PacakgeItem, 0, Once, 1000, 3500, 1),
    ];

    /// <summary>
    /// The column after the package code is 0 without a package and 1 with one: 30days_1 gets 0,
    /// package_relay gets 1. The sub name stays empty unless a line gives it, as package_growup
    /// does.
    /// </summary>
    private static AssetBillingItem Row(
        int id, int code, int index, int innateNumber, string productId, int gems, int bonus, string name, int cost, int package,
        int rewardType, int firstTime, int type, int vipPoint, int diamond, int eventType, string subName = "") =>
        new(id, code, index, innateNumber, productId, gems, bonus, name, cost, package, package == 0 ? 0 : 1,
            rewardType, firstTime, type, vipPoint, diamond, "kor", "kor_android", eventType, "icon_won", subName);
}

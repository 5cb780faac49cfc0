/*
 * Lists the sixteen missions with their goal and reward, and builds the long code and the index of
 * each from its short id.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetMissionData_Helper
{
    private static IEnumerable<AssetMissionData> Rows() =>
    [
        Row(1, 2, 10, 0, 9, 0, 30),
        Row(2, 3, 5, 0, 20, 10004101, 10),
        Row(3, 4, 3, 0, 20, 10004102, 10),
        Row(4, 5, 5, 0, 20, 10004103, 10),
        Row(5, 6, 3, 0, 20, 10004104, 10),
        Row(6, 7, 5, 10, 3, 0, 100),
        Row(7, 10, 2, 20, 20, 10011001, 3),
        Row(8, 11, 3, 15, 99, 650001035, 1),
        Row(9, 13, 3, 30, 4, 0, 5),
        Row(10, 14, 3, 25, 6, 0, 5),
        Row(11, 15, 3, 5, 1, 0, 5000),
        Row(12, 16, 3, 5, 1, 0, 5000),
        Row(13, 17, 1, 30, 1, 0, 5000),
        Row(14, 18, 1, 17, 20, 10003103, 1),
        Row(15, 19, 2, 12, 1, 0, 5000),
        Row(16, 20, 2, 0, 2, 0, 2),
    ];

    /// <summary>
    /// The index starts at 0 while the id starts at 1, so mission 8 gets code 600000008 and index
    /// 7. Kinds 20 and 99 carry a reward code, the others leave it 0.
    /// </summary>
    private static AssetMissionData Row(int id, int mission, int count, int level, int kind, int reward, int rewardCount) =>
        new(id, 600000000 + id, id - 1, mission, count, level, kind, reward, rewardCount);
}

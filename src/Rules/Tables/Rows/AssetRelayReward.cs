/*
 * Lists the relay rewards in rising order of minutes, one row for each step. Kinds 20 and 99 name
 * an item code, while kinds 1 and 9 leave it 0.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetRelayReward_Helper
{
    private static IEnumerable<AssetRelayReward> Rows() =>
    [
        Row(1, 0, 9, 0, 10),
        Row(2, 5, 20, 10003102, 5),
        Row(3, 10, 1, 0, 20000),
        Row(4, 20, 20, 10006101, 15),
        Row(5, 40, 9, 0, 60),
        Row(6, 60, 9, 0, 20),
        Row(7, 80, 20, 10004201, 5),
        Row(8, 100, 1, 0, 30000),
        Row(9, 120, 20, 10006102, 15),
        Row(10, 140, 9, 0, 70),
        Row(11, 160, 9, 0, 30),
        Row(12, 180, 20, 10004202, 5),
        Row(13, 200, 1, 0, 40000),
        Row(14, 220, 20, 10006103, 15),
        Row(15, 240, 9, 0, 80),
        Row(16, 260, 9, 0, 40),
        Row(17, 280, 20, 10004203, 5),
        Row(18, 300, 1, 0, 50000),
        Row(19, 320, 20, 10006104, 15),
        Row(20, 340, 99, 650001036, 1),
        Row(21, 360, 9, 0, 50),
        Row(22, 380, 20, 10004204, 5),
        Row(23, 400, 1, 0, 60000),
        Row(24, 420, 20, 10006105, 15),
        Row(25, 2000, 99, 650001041, 1),
    ];

    /// <summary>
    /// Counting from 719999999 puts step 1 at 720000000. The minutes are not derived from the step
    /// because the gaps vary: 5, 10, then 20, and a jump from 420 to 2000.
    /// </summary>
    private static AssetRelayReward Row(int step, int minutes, int kind, int reward, int count) =>
        new(719999999 + step, 719999999 + step, step, minutes, kind, reward, count);
}

/*
 * Changes the saved profile values while keeping them in bounds. Currencies are clamped between 0
 * and their maximum, switches are packed as bits into one number, and chapter values sit in lists
 * that grow on demand. Setters for bits and chapters answer false for an unknown number and leave
 * the data alone, which tells the caller whether there is anything to save.
 */
namespace Drumroad.Rules.Model.Economy;

/// <summary>The player's profile ("guild" means the player) with the bounds of its values. Nothing here saves.</summary>
public class GuildData : SaveGuildData
{
    public const int MaxGold = 999_999_999, MaxCash = 999_999, MaxTokens = 99_999;
    private const int MaxArenaIndex = 11;
    private const int Chapters = 52;

    /// <summary>
    /// Adding as long keeps a large sum from overflowing before the clamp. The new balance is
    /// returned and any excess is lost: 999,999,000 + 5,000 gives 999,999,999. Taking more than
    /// there is ends at 0 without an error, so affordability has to be checked beforehand.
    /// </summary>
    public int AddGold(int amount) => gold = Clamp((long)gold + amount, MaxGold);
    public int SetGold(int value) => gold = Clamp(value, MaxGold);
    public int AddCash(int amount) => cash = Clamp((long)cash + amount, MaxCash);
    public int SetCash(int value) => cash = Clamp(value, MaxCash);
    public int AddCoin(int amount) => coin = Clamp((long)coin + amount, MaxTokens);
    public int AddRedCube(int amount) => redCube = Clamp((long)redCube + amount, MaxTokens);
    public int AddDiamond(int amount) => diamond = Clamp((long)diamond + amount, MaxTokens);
    public int AddClover(int amount) => clover = Clamp((long)clover + amount, MaxTokens);

    public void SetLevel(int value) => level = value;
    public void SetExp(int value) => exp = value;
    public void SetArenaIndex(int value) => arenaIndex = Math.Clamp(value, 1, MaxArenaIndex);

    /// <summary>Whether the knights that were sent out are still away.</summary>
    public bool IsExploreApplyTime() => exploreTime > GameClock.Current.Now;

    public int GetHouseEventObj(int number) => HasBit(houseEventObj, number, defHouseEventObj.Max) ? 1 : 0;

    /// <summary>
    /// The field is an int but SetBit needs a long by reference, hence the copy and the cast back.
    /// </summary>
    public bool SetHouseEventObj(int number, bool on)
    {
        long bits = houseEventObj;
        bool isKnown = SetBit(ref bits, number, on, defHouseEventObj.Max);
        houseEventObj = (int)bits;
        return isKnown;
    }

    public long GetOptionData(long number) => HasBit(optionData, number, defGuildOption.Max) ? 1 : 0;
    public bool SetOptionData(long number, bool on) => SetBit(ref optionData, number, on, defGuildOption.Max);

    /// <summary>
    /// Chapters count from 1, list places from 0. A chapter beyond the list, or below 1, reads as
    /// 0.
    /// </summary>
    public int GetChapterClearCount(int chapter) => chapterClearList.ElementAtOrDefault(chapter - 1);
    public bool SetChapterClearCount(int chapter, int count) => SetOfChapter(chapterClearList, chapter, count);
    public bool AddChapterClearCount(int chapter) => SetChapterClearCount(chapter, GetChapterClearCount(chapter) + 1);
    public int GetChapterRewardType(int chapter) => chapterRewardList.ElementAtOrDefault(chapter - 1);
    public bool SetChapterRewardType(int chapter, int type) => SetOfChapter(chapterRewardList, chapter, type);

    private static int Clamp(long value, int max) => (int)Math.Clamp(value, 0, max);

    /// <summary>
    /// The range check must come first: a shift of a long uses only the low six bits of its count,
    /// so number 64 would read bit 0.
    /// </summary>
    private static bool HasBit(long bits, long number, int count) => number >= 0 && number < count && (bits >> (int)number & 1) != 0;

    /// <summary>
    /// True means that the number is known, not that the bit changed. Switching number 1 on turns
    /// binary 0101 into 0111; switching it off again restores 0101.
    /// </summary>
    private static bool SetBit(ref long bits, long number, bool on, int count)
    {
        if (number < 0 || number >= count) return false;
        long bit = 1L << (int)number;
        bits = on ? bits | bit : bits & ~bit;
        return true;
    }

    /// <summary>
    /// Fills the gap with zeros before writing, so chapter 3 on an empty list gives 0, 0, value.
    /// The upper bound also stops a wrong number from growing the list without limit.
    /// </summary>
    private static bool SetOfChapter(List<int> list, int chapter, int value)
    {
        if (chapter is < 1 or > Chapters) return false;
        while (list.Count < chapter) list.Add(0);
        list[chapter - 1] = value;
        return true;
    }
}

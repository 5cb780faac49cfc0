namespace Drumroad.Rules.Model.Economy;

/// <summary>Bits of the opened pages: seven for each bag, from its second page on. The first page is always open.</summary>
public static class defGuildOption
{
    public const int Max = 49;
}

public static class defHouseEventObj
{
    public const int Max = 24;
}

public static class defChapterRewardType
{
    public const int None = 0, Possible = 1, Receive = 2;
}

/// <summary>Kinds of unique ids.</summary>
public static class defGuildIdKey
{
    public const int None = 0, Knight = 1, Equip = 2, GameItem = 3, Mail = 4;
}

/// <summary>Hearts by index.</summary>
public static class defHeart
{
    public const int Stage = 0, Pvp = 1;
}

/// <summary>What a flag or a knight may ask for.</summary>
public static class UNLOCK
{
    public const int None = 0, GuildLevel = 1, Chapter = 2, PvpWin = 3, KnightLevel = 4, KnightCount = 5, StageClearCount = 6;
}

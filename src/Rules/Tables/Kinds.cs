namespace Drumroad.Rules.Tables;

// The numbers that table columns and saved data use for kinds of things.

/// <summary>What a reward line grants. The currencies share their numbers with <see cref="defMoneyType"/>.</summary>
public static class defRewardType
{
    public const int
        None = 0, Gold = 1, Cash = 2, Coin = 3, RedCube = 4, Diamond = 5, Clover = 6, Heart = 9, PvpHeart = 10,
        Knight = 11, EquipItem = 12, Item = 20, PacakgeItem = 26, Days30 = 27, Days30_ItemPac = 28, PresentItem = 29,
        RelayItem = 30, GachaPoint = 50, ArenaIndex = 51, ItemGacha = 98, FreeGacha = 99;
}

public static class defMoneyType
{
    public const int Gold = 1, Cash = 2, Coin = 3, RedCube = 4, Diamond = 5, Clover = 6;

    public static string GetModeyIcon(int type) => type switch
    {
        Gold => "icon_coin",
        Cash => "icon_soul",
        Coin => "icon_medal",
        RedCube => "icon_redcube",
        Diamond => "icon_Diamond",
        Clover => "icon_Clover",
        _ => "",
    };
}

/// <summary>Slot kinds of equipment: Costume1 is the head, Costume2 the body, Costume3 the glasses.</summary>
public static class defEquipSlotType
{
    public const int Face = 5, Weapon = 8, Costume1 = 11, Costume2 = 12, Costume3 = 13, Pet = 14, Wing = 15;
}

public static class defKnightJob
{
    public const int
        None = 0, Knight = 1, Berserker = 2, LanceKnight = 3, Wizard = 4, Gunner = 5, Samurai = 6, Sorceress = 7,
        Archer = 8, Pirates = 9, Ninja = 10, Rogue = 11, Bard = 12, MAX = 13;
}

public static class defKnightSexType
{
    public const int Male = 0, Female = 1;
}

public static class defAttribute
{
    public const int Melee = 1, Range = 2, Gun = 3, Magic = 4;
}

public static class defMapType
{
    public const int Explorer = 1, Daily = 3, Weekly = 4, Dispatch = 5, Undead = 8, Tutorial = 10;
}

public static class defMonType
{
    public const int None = 0, Enemy = 1, Dungeon = 2, Undead = 3, Boss = 10, UndeadBoss = 13, RaidBoss = 20;
}

public static class defMissionType
{
    public const int
        Explore = 2, Product = 3, Clean = 4, Quest = 5, Dissolve = 6, Pvp = 7, ALLCLEAR = 9, Defence = 10, Weekly = 11,
        Raid = 13, Undead = 14, Combine = 15, EquipUpgrade = 16, Polishing = 17, Dispatch = 18, ShopWanderer = 19, Ads = 20;
}

public static class defGuildItemType
{
    public const int Material = 1, Medicine = 4, EquipUpgrade = 11, Gold = 12, Trash = 13, StarOrb = 14, Scroll = 30;
}

public static class defBuildID
{
    public const int
        Mining = 1, Logging = 2, Fishing = 3, Farming = 4, Cooking = 5, Sewing = 6, Sleeping = 7, Seating = 8, Desk = 9,
        Fireplace = 10, Itembox = 11, Board = 12, Npc1 = 13, Npc2 = 14, Npc3 = 15, Npc4 = 16, Flag = 17;
}

public static class defHouseBuildType
{
    public const int
        Product = 1, Ad = 3, Quest = 5, Energy = 6, Npc_Guard = 11, Npc_Penguin = 12, Npc_Fox = 13, Npc_Dino = 14, Flag = 15;
}

/// <summary>Worlds of the explore stages; the undead stages carry the hard mode.</summary>
public static class defStage
{
    public const int EasyMode = 1, NormalMode = 2, HardMode = 3;
}

public static class defMapCode
{
    /// <summary>The piece that closes the road.</summary>
    public const int MapEnd = 100000999;
}

/// <summary>Game modes. 4 to 8 are the daily quests.</summary>
public static class GAMEMODE
{
    public const int
        EXPLORE = 0, CORP = 1, TUTORIAL = 2, TEST = 3, RESCUE = 4, COLLECT = 5, ESCORT = 6, TRANSPORT = 7, DUNGEON = 8,
        PVP = 10, RIDING = 11, WEEKLY = 12, DEFENSE = 13, UNDEAD = 14, PVPCONTROL = 19, RAID_CLAN = 20, DISPATCH = 99;

    /// <summary>Whether a mode is that of one of the day's quests.</summary>
    public static bool IsQuest(int mode) => mode is >= RESCUE and <= DUNGEON;
}

public enum skyEffect { NONE, LEAF, FIREFLY, RAIN, FLOWER, SNOW, FLAME, PAPER }

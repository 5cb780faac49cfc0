namespace Drumroad.Rules.Tables;

/// <summary>The steps of the guided tutorial, named after what the player does. A step's story has the same number.</summary>
public static class TutorialStep
{
    public const int
        None = -1, Steer = 0, Hire = 1, SetOut = 2, WinStars = 3, LevelUp = 4, OpenBox = 5, WearGlasses = 6, SearchSofa = 7, Mine = 8,
        Forge = 9, ReadQuests = 10, MakeStones = 11, UpgradeHeadwear = 12, ChopWood = 13, Fish = 14, Garden = 15, Duel = 16, Cook = 17,
        RaiseRank = 18, MeetPenguin = 19, SpinWheel = 20, Write = 21, UseScroll = 22, LightFire = 23, Sleep = 24, SendExpedition = 25,
        HearLullaby = 26, SetOutAgain = 27;
}

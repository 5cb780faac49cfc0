namespace Drumroad.Benchmark;

/// <summary>Reading the state of a player who owns all that fits: every knight dressed, five full bags, every item, 100 mails, every stage won.</summary>
internal static class PlayerLoad
{
    /// <summary>The argument with which this program only writes that player's save, into the folder named after it.</summary>
    public const string Writer = "--write-player";
    private const int Mails = 100, Level = 60, Opponents = 12, LastStep = 10;

    public static string Fullest()
    {
        Stores.MoveTo(null);
        Fill();
        return Clock.Typical(20, () =>
        {
            PlayerState.Clear();
            PlayerState.Load();
        });
    }

    public static int Write(string folder)
    {
        Stores.MoveTo(folder);
        Fill();
        GuildManager.Instance.GetData().SetLevel(Level);
        // Nothing greets the player or leads it by the hand.
        GuildManager.Instance.SetAttendReward(1);
        Tutorial.Instance.FinishedSteps = -1;
        Stores.SaveFile.SetBool("languageChange", true);
        Stores.SaveFile.SetBool("review", true);
        return Stores.Flush() ? 0 : 1;
    }

    private static void Fill()
    {
        PlayerState.BeginNew();
        foreach (var job in AssetManager.Instance.KnightList.GetList())
            KnightManager.Instance.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, job._code));
        for (int slot = defEquipSlotType.Costume1; slot <= defEquipSlotType.Wing; slot++) Fill(slot);
        foreach (var item in AssetManager.Instance.ItemList.GetList()) GuildItemManager.Instance.NewItem(item._code, 1);
        for (int i = 0; i < Mails; i++) MailManager.Instance.NewMail(defMailType.MaxInven, "errorMsg_040", defRewardType.Gold, 0, 1, 0);
        foreach (var piece in AssetManager.Instance.EquipList.GetList()) HistoryManager.Instance.AddID(piece._code);
        foreach (var stage in AssetManager.Instance.StageList.FindStageList(defMapType.Explorer)) ScoreManager.Instance.ClearStage(stage.ID, 1000, 3, true);
        PvpManager.Instance.NewTeamEnemy(Opponents, LastStep);
    }

    private static void Fill(int slot)
    {
        var bag = InvenManager.Instance;
        while (bag.SetExtendInven(slot)) { }
        var pieces = AssetManager.Instance.EquipList.FindAll(row => row._type == slot);
        for (int i = 0; bag.NewInvenItem(0, pieces[i % pieces.Count]._code); i++) { }
        foreach (var knight in KnightManager.Instance.ltKnightPlayer)
            bag.GetItemList(slot)!.Find(item => !item.IsEquiped() && bag.SetKnightEquip(knight.code, slot, item.GetID()));
    }
}

namespace Quillmoor;

/// <summary>Tells the quests of every kind what the player has done. Each decides for itself whether it counts, by the rules of the server.</summary>
public static class DeedProcedure
{
    /// <summary>Once the server has answered: it has counted the same deed by itself.</summary>
    public static void Report(Deed deed)
    {
        PubRequestProcedure.Count(deed);
        AdventQuestProcedure.Count(deed);
        MainQuestProcedure.Count(deed);
        EventQuestProcedure.Count(deed);
        QuestInfo.Refresh();
    }
}

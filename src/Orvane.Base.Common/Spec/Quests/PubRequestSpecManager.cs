/*
 * Loads the pub's commissions with their side tables and ties each commission to its goal, so that
 * callers get finished rows. The constructor reads the side tables first, because Link searches
 * them for the goals that a row names by number. Link is public, so rows of other tables can be
 * given the same goals. The rule of one goal and the size of the series are applied only in the
 * constructor, to the rows of this table.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>The pub's commissions, and the goals that main and event quests share with them.</summary>
public sealed class PubRequestSpecManager : SpecTable<PubRequestSpec>
{
    /// <summary>
    /// Keyed by PubLevel: a level listed twice stops the constructor, and asking for a level
    /// without a row throws.
    /// </summary>
    private readonly Dictionary<int, PubRequestEnchantSpec> pubLevels;
    private readonly List<PubCollectingRequestSpec> collecting;
    private readonly List<PubActingRequestSpec> acting;
    private readonly List<PubPlayingRequestSpec> playing;

    public PubRequestSpecManager(ITableSource tables) : base(tables, SharedConstants.SpecName_PubRequestSpec)
    {
        pubLevels = new SpecLoader<PubRequestEnchantSpec>(tables, SharedConstants.SpecName_PubRequestEnchantSpec).GetAllSpecList()
            .ToDictionary(row => row.PubLevel);
        collecting = new SpecLoader<PubCollectingRequestSpec>(tables, SharedConstants.SpecName_PubRequestBaseSpec).GetAllSpecList();
        acting = new SpecLoader<PubActingRequestSpec>(tables, SharedConstants.SpecName_PubRequestActingSpec).GetAllSpecList();
        playing = new SpecLoader<PubPlayingRequestSpec>(tables, SharedConstants.SpecName_PubRequestPlayingSpec).GetAllSpecList();
        foreach (PubCollectingRequestSpec row in collecting)
        {
            // Both sides keep the column order, so an item and its number share an index:
            // ItemID_03 and Num_03 both land at index 2.
            row.ItemID = [row.ItemID_01, row.ItemID_02, row.ItemID_03, row.ItemID_04, row.ItemID_05];
            row.Number = [row.Num_01, row.Num_02, row.Num_03, row.Num_04, row.Num_05];
        }

        foreach (PubRequestSpec row in SpecList)
        {
            // Has to come before the two lines that clear goals, since it sets all three of them.
            Link(row);
            // A commission has one goal only.
            if (row.RequestTypeCollecting != 0) row.ActingSpec = null!;
            // Collecting wins over acting, and acting over playing: a row with 3 for collecting
            // and 7 for acting keeps only collecting goal 3.
            if (row.RequestTypeCollecting != 0 || row.RequestTypeActing != 0) row.PlayingSpec = null!;
            // Counts the row itself too, so each row of a series of three gets 3.
            row.QuestGroupLineMax = SpecList.Count(other => other.QuestGroup == row.QuestGroup);
        }
    }

    public List<PubRequestSpec> GetAllRequests() => SpecList;

    public PubRequestSpec? FindRequestByIndex(int index) => SpecList.Find(row => row.Id == index);

    public PubCollectingRequestSpec? FindBaseByIndex(int index) => collecting.Find(row => row.UniqueID == index);

    public PubActingRequestSpec? FindRareByIndex(int index) => acting.Find(row => row.UniqueID == index);

    public PubPlayingRequestSpec? FindEmergencyByIndex(int index) => playing.Find(row => row.UniqueID == index);

    public int GetRequestMax(int pubLevel) => pubLevels[pubLevel].RequestGainMax;

    /// <summary>The commissions that can come to the board; of a series only its first.</summary>
    /// <param name="listed">Neither they nor their series come.</param>
    public List<PubRequestSpec> FindAppearing(IReadOnlyCollection<string> clearedStages, IEnumerable<int> listed)
    {
        // Turns the listed ids into their series, so one listed commission holds back its whole
        // series. Ids without a row here drop out.
        HashSet<int> groups = [.. SpecList.IntersectBy(listed, row => row.Id).Select(row => row.QuestGroup)];
        return SpecList.FindAll(row => row.QuestGroupLine == 1 && !groups.Contains(row.QuestGroup)
            && (row.AppearType is PubRequestAppearType.MainScenario or PubRequestAppearType.UniqueMainScenario
                || clearedStages.Contains(row.RequestLevel)));
    }

    public float GetAdditionalRewardGoldPercentage(int pubLevel) => pubLevels[pubLevel].AdditionalGoldPercentage;

    /// <summary>Gives a freshly read request of any table the goals that it names, and its lists of rewards.</summary>
    public void Link(PubRequestSpec row)
    {
        // Find gives null when no row has the number, and the exclamation mark only quiets the
        // compiler, so readers of a goal must test for null.
        row.CollectingSpec = FindBaseByIndex(row.RequestTypeCollecting)!;
        row.ActingSpec = FindRareByIndex(row.RequestTypeActing)!;
        row.PlayingSpec = FindEmergencyByIndex(row.RequestTypePlaying)!;
        row.DropItemIDs = [row.DropItemID1, row.DropItemID2, row.DropItemID3, row.DropItemID4, row.DropItemID5];
        row.DropItemCounts = [row.DropItemCount1, row.DropItemCount2, row.DropItemCount3, row.DropItemCount4, row.DropItemCount5];
    }
}

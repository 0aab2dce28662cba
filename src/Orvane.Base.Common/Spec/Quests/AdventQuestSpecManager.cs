/*
 * Loads the advent quests and links each to the base and rare request rows that it names. The
 * constructor first folds the numbered columns of the base rows into lists, then sets the links.
 * The next quest follows from the highest cleared number: in a chain of 5, clearing up to 3 gives
 * 4, and clearing 5 gives 5 again.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>The quests of each advent: a chain numbered from 1.</summary>
public sealed class AdventQuestSpecManager : SpecTable<AdventQuestSpec>
{
    private readonly List<AdventBaseQuestSpec> baseList;
    private readonly List<AdventRareQuestSpec> rareList;

    public AdventQuestSpecManager(ITableSource tables) : base(tables, SharedConstants.SpecName_AdventDungeonQuestSpec)
    {
        baseList = new SpecLoader<AdventBaseQuestSpec>(tables, SharedConstants.SpecName_AdventBaseQuestSpec).GetAllSpecList();
        rareList = new SpecLoader<AdventRareQuestSpec>(tables, SharedConstants.SpecName_AdventRareQuestSpec).GetAllSpecList();
        foreach (AdventBaseQuestSpec row in baseList)
        {
            // The three lists run in parallel, one position for each numbered slot. No slot is
            // dropped, so each list has five entries.
            row.ItemID = [row.ItemID_01, row.ItemID_02, row.ItemID_03, row.ItemID_04, row.ItemID_05];
            row.Num = [row.Num_01, row.Num_02, row.Num_03, row.Num_04, row.Num_05];
            row.ShortCut = [row.ShortCut_01, row.ShortCut_02, row.ShortCut_03, row.ShortCut_04, row.ShortCut_05];
        }

        foreach (AdventQuestSpec quest in SpecList)
        {
            // Either link is null when no row has that ID; the ! only quiets the compiler.
            quest.baseSpec = FindBaseQuestByIndex(quest.RequestTypeBase)!;
            quest.rareSpec = FindRareQuestByIndex(quest.RequestTypeRare)!;
        }
    }

    /// <summary>
    /// Both numbers are needed, since the chains of different groups use the same quest numbers.
    /// </summary>
    public AdventQuestSpec? FindQuestByIndex(int groupID, int index) => SpecList.Find(row => row.QuestGroupID == groupID && row.QuestID == index);

    public AdventBaseQuestSpec? FindBaseQuestByIndex(int index) => baseList.Find(row => row.UniqueID == index);

    public AdventRareQuestSpec? FindRareQuestByIndex(int index) => rareList.Find(row => row.UniqueID == index);

    /// <summary>0 for a group without quests.</summary>
    public int LastQuestID(int groupID) => SpecList.Where(row => row.QuestGroupID == groupID).Select(row => row.QuestID).DefaultIfEmpty().Max();

    /// <summary>The last quest of a chain is offered again and again.</summary>
    public int NextQuestID(int groupID, List<int> cleared) => Math.Min(cleared.DefaultIfEmpty().Max() + 1, LastQuestID(groupID));
}

using Orvane.Base.Common.Quests;

namespace Orvane.Base.Common.Spec;

/// <summary>The summer visitor's chain of quests, and the choices in it.</summary>
public sealed class EventQuestSpecManager : SpecTable<EventQuestSpec>
{
    private readonly List<PubQuestBranchSpec> branchSpecList;

    public EventQuestSpecManager(ITableSource tables, PubRequestSpecManager requests) : base(tables, SharedConstants.SpecName_EventQuestSpec)
    {
        branchSpecList = new SpecLoader<PubQuestBranchSpec>(tables, SharedConstants.SpecName_PubRequestBranchSpec).GetAllSpecList();
        branchSpecList.ForEach(ListChoices);
        foreach (EventQuestSpec row in SpecList)
        {
            requests.Link(row);
            row.QuestBranchSpec = FindBranchQuestByIndex(row.RequestTypeBranch)!;
        }
    }

    public List<EventQuestSpec> AllSpecs => SpecList;

    /// <summary>A choice is never fulfilled by deeds: it ends when the player has chosen.</summary>
    public static bool IsCompleted(PubRequestSpec? quest, int progress, IHoldings holdings) => quest?.RequestType switch
    {
        PubRequestType.Branch => false,
        PubRequestType.Nothing => true,
        _ => RequestRules.IsCompleted(quest, progress, holdings),
    };

    /// <summary>Unlike other quests, those of an event may ask for a certain hero in the party.</summary>
    public static bool AcceptsParty(EventQuestSpec? quest, Deed deed) =>
        deed.Heroes is null || RequestRules.MissionOf(quest)?.CheckUsingHero(deed.Heroes) != false;

    /// <summary>Without one, a quest pays nothing but money.</summary>
    public static bool HasResultWindow(EventQuestSpec quest) => quest.DropSetType is MainQuestDropsetType.Item or MainQuestDropsetType.Hero;

    /// <summary>Where the chain stands once a quest is completed. After a choice it waits for the chosen quest to be started.</summary>
    public static int IndexAfter(EventQuestSpec quest) => quest.DropSetType == MainQuestDropsetType.None ? quest.Id : quest.NextQuestId;

    public static EventQuestInfo ChainAt(int questId) =>
        new() { CurrentQuestIndex = questId, ClearedQuests = [], DialogShown = new bool[MainQuestSpec.DialogSlots] };

    /// <summary>Each visit begins with this one.</summary>
    public EventQuestInfo NewChain() => ChainAt(SpecList[0].Id);

    public EventQuestSpec? FindQuestByIndex(int index) => SpecList.Find(row => row.Id == index);

    public PubQuestBranchSpec? FindBranchQuestByIndex(int index) => branchSpecList.Find(row => row.UniqueID == index);

    private static void ListChoices(PubQuestBranchSpec row)
    {
        List<(int Id, string Text)> slots =
        [
            (row.BranchQuestId1, row.BranchQuestDesc1), (row.BranchQuestId2, row.BranchQuestDesc2), (row.BranchQuestId3, row.BranchQuestDesc3),
            (row.BranchQuestId4, row.BranchQuestDesc4), (row.BranchQuestId5, row.BranchQuestDesc5),
        ];
        slots.RemoveAll(slot => slot.Id == 0);
        row.BranchQuestIDs = slots.ConvertAll(slot => slot.Id);
        row.BranchQuestDescriptions = slots.ConvertAll(slot => slot.Text);
    }
}

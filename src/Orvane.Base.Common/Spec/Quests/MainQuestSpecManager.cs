namespace Orvane.Base.Common.Spec;

public sealed class MainQuestSpecManager : SpecTable<MainQuestSpec>
{
    private const string AlchemyRoom = "AlchemyRoom";

    private readonly List<PubQuestItemRequestSpec> questItemMissions;

    public MainQuestSpecManager(ITableSource tables, PubRequestSpecManager requests) : base(tables, SharedConstants.SpecName_MainQuestSpec)
    {
        questItemMissions = new SpecLoader<PubQuestItemRequestSpec>(tables, SharedConstants.SpecName_PubRequestSpecialActingSpec).GetAllSpecList();
        questItemMissions.ForEach(ListMaterials);
        foreach (MainQuestSpec row in SpecList)
        {
            requests.Link(row);
            row.QuestItemRequestSpec = FindSpecialRareByIndex(row.RequestTypeQuestItem)!;
        }
    }

    public List<MainQuestSpec> AllSpecs => SpecList;

    /// <summary>The floor that a quest's <see cref="MainQuestSpec.OpenContentValue"/> names.</summary>
    public static LevelType FloorNamed(string value) => value == AlchemyRoom ? LevelType.Shop : Enum.Parse<LevelType>(value);

    public MainQuestSpec? FindQuestByIndex(int index) => SpecList.Find(row => row.Id == index);

    public PubQuestItemRequestSpec? FindSpecialRareByIndex(int index) => questItemMissions.Find(row => row.UniqueID == index);

    /// <summary>The quest that builds a floor; null for those that an inn begins with.</summary>
    public MainQuestSpec? GetLevelOpenSpec(LevelType levelType) =>
        SpecList.Find(row => row.OpenContentType == MainQuestOpenContentType.Floor && FloorNamed(row.OpenContentValue) == levelType);

    /// <summary>In the order in which they were built.</summary>
    public IEnumerable<LevelType> FloorsOpenedBy(List<int> clearedQuests) => SpecList
        .Where(row => row.OpenContentType == MainQuestOpenContentType.Floor && clearedQuests.Contains(row.Id))
        .Select(row => FloorNamed(row.OpenContentValue));

    /// <summary>The furthest easy stage that clears may open before this quest is done.</summary>
    /// <param name="isStarted">Whether it has been taken.</param>
    public string StageLimitAt(int questIndex, bool isStarted) =>
        SpecList.FindLast(row => row.OpenContentType == MainQuestOpenContentType.Scenario && HasOpened(row, questIndex, isStarted))?.OpenContentValue
        ?? SharedConstants.FirstStageLimit;

    /// <summary>The quest that opens a feature, as long as it has not done so; then null.</summary>
    /// <param name="isStarted">Whether the current quest has been taken.</param>
    public MainQuestSpec? FindAwaitedOpener(MainQuestLockContentType content, int currentIndex, bool isStarted)
    {
        string name = content.ToString();
        MainQuestSpec opener = SpecList.Find(quest => quest.OpenContentValue == name)
            ?? throw new InvalidOperationException("Wrong Unlock Content Type");
        return HasOpened(opener, currentIndex, isStarted) ? null : opener;
    }

    public static bool HasAppeared(MainQuestSpec quest, Func<string, bool> isStageCleared) => quest.AppearType switch
    {
        PubRequestAppearType.MainScenario => true,
        PubRequestAppearType.StageClear => isStageCleared(quest.RequestLevel),
        _ => throw new InvalidOperationException($"A main quest cannot appear by {quest.AppearType}."),
    };

    /// <summary>Whether the quest after this one still needs the items that quests hand out for their own use.</summary>
    public bool KeepsQuestItemsAfter(int index, ItemGenSpecManager items) => FindQuestByIndex(index + 1) is not { } next
        || next.QuestItemRequestSpec is not null
        || (next.CollectingSpec?.ItemID is [var wanted, ..] && items.FindBaseSpec(wanted)?.IsQuestItem == true);

    /// <summary>Whether the quest has already given what it opens.</summary>
    private static bool HasOpened(MainQuestSpec quest, int currentIndex, bool isStarted) =>
        quest.Id < currentIndex || (quest.Id == currentIndex && isStarted && quest.TypeOpenCondition == MainQuestOpenCondition.QuestStart);

    private static void ListMaterials(PubQuestItemRequestSpec row)
    {
        List<(int Item, int Count)> needs = MaterialRules.Of(row);
        row.QuestItemIDs = needs.ConvertAll(need => need.Item);
        row.QuestItemCounts = needs.ConvertAll(need => need.Count);
    }
}

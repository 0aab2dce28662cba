using System.Globalization;
using static Orvane.Network.API.Definitions.Spec.PubRareRequestMissionType;

namespace Orvane.Base.Common.Quests;

/// <summary>What moves a commission, a main quest or an event quest, and when it is done. Client and server count by these alike.</summary>
public static class RequestRules
{
    public const string AllFloors = "All";

    /// <summary>As many items as a window can show for what a request asks or pays.</summary>
    public const int IconPlaces = 5;

    // A spot's harder variants lie whole hundreds above its index.
    private const int VariantStep = 100;

    /// <summary>The row that deeds are held against; null for a request that collects, plays or branches.</summary>
    public static PubActingRequestSpec? MissionOf(PubRequestSpec? request) => request?.RequestType switch
    {
        PubRequestType.Acting => request.ActingSpec,
        PubRequestType.QuestItem => (request as MainQuestSpec)?.QuestItemRequestSpec,
        _ => null,
    };

    /// <summary>Whoever did it: those who care ask the mission's <see cref="PubActingRequestSpec.CheckUsingHero"/> as well.</summary>
    public static bool Matches(PubActingRequestSpec mission, Deed deed) => mission.MissionType switch
    {
        Dungeon => deed.Stage?.UniqueName == mission.MissionTarget,
        _ when mission.MissionType != deed.Type => false,
        PVP or DailyDungeon => true,
        Exploration => deed.Spot?.UniqueIndex % VariantStep == int.Parse(mission.MissionTarget, CultureInfo.InvariantCulture),
        FloorReinforce => mission.MissionTarget == AllFloors || mission.MissionTarget == deed.Target,
        _ => mission.PlayType == PubRareRequestPlayType.InnSuccess && (deed.Target is null || deed.Target == mission.MissionTarget),
    };

    /// <summary>The counter of a request that has just been started.</summary>
    public static int FirstProgress(PubRequestSpec request, IHoldings holdings) =>
        MissionOf(request) is { MissionType: FloorReinforce } mission ? FloorLevel(mission.MissionTarget, holdings) : 0;

    /// <summary>The counter of a started request after a deed. It stops at the goal, except that it follows a floor's level.</summary>
    public static int Advance(PubRequestSpec? request, int progress, Deed deed, IHoldings holdings)
    {
        if (MissionOf(request) is not { } mission || !Matches(mission, deed)) return progress;
        if (mission.MissionType == FloorReinforce) return FloorLevel(mission.MissionTarget, holdings);
        return progress < mission.ClearConditionNum ? progress + 1 : progress;
    }

    /// <summary>How far a started request is that waits for deeds: by their number, or by that of the floors that are high enough.</summary>
    public static (int Done, int Needed)? CountOf(PubRequestSpec request, int progress, IHoldings holdings) => MissionOf(request) switch
    {
        null => null,
        { MissionType: FloorReinforce, MissionTarget: AllFloors } mission => (
            CommonCalculator.ReinforcedFloors.Count(floor => holdings.LevelOf(floor) >= mission.ClearConditionNum),
            CommonCalculator.ReinforcedFloors.Count),
        { MissionType: FloorReinforce } => null,
        var mission => (progress, mission.ClearConditionNum),
    };

    /// <summary>Whether this step has brought a request to its goal, and not an earlier one.</summary>
    public static bool ReachesGoal(PubActingRequestSpec mission, int before, int after) =>
        before < mission.ClearConditionNum && after >= mission.ClearConditionNum;

    /// <summary>The row whose materials a piece of work takes in place of its own, as long as the started quest waits for that work.</summary>
    public static PubQuestItemRequestSpec? SupplyFor(Deed work, MainQuestSpec? started, int progress, IHoldings holdings) =>
        MissionOf(started) is PubQuestItemRequestSpec mission && Matches(mission, work) && !IsCompleted(started, progress, holdings) ? mission : null;

    public static bool IsCompleted(PubRequestSpec? request, int progress, IHoldings holdings) => request?.RequestType switch
    {
        null => false,
        PubRequestType.Collecting => HoldsAll(ItemsWanted(request), holdings),
        PubRequestType.Playing => progress >= request.PlayingSpec.ClearConditionNum,
        _ => MissionOf(request) switch
        {
            null => throw new NotSupportedException($"A request of the kind {request.RequestType} has no goal."),
            { MissionType: FloorReinforce } mission => FloorLevel(mission.MissionTarget, holdings) >= mission.ClearConditionNum,
            var mission => progress >= mission.ClearConditionNum,
        },
    };

    /// <summary>Such a game in the inn does not outlive the program: the request is offered again.</summary>
    public static bool IsUnfinishedGame(PubRequestSpec? request, int progress) =>
        request?.RequestType == PubRequestType.Playing && progress < request.PlayingSpec.ClearConditionNum;

    /// <summary>What is handed in; nothing for a request that does not collect.</summary>
    public static IEnumerable<(int Item, int Count)> ItemsWanted(PubRequestSpec request) =>
        request.RequestType == PubRequestType.Collecting ? Filled(request.CollectingSpec.ItemID, request.CollectingSpec.Number) : [];

    public static IEnumerable<(int Item, int Count)> ItemsPaid(PubRequestSpec request) => Filled(request.DropItemIDs, request.DropItemCounts);

    public static Dictionary<CostType, int> MoneyPaid(MainQuestSpec quest) => new()
    {
        [CostType.Gold] = quest.DefaultRewardGold,
        [CostType.Gem] = quest.DefaultRewardGem,
        [CostType.Mileage] = quest.DefaultRewardHonorPoint,
    };

    /// <summary>What it means to a started request that so many of an item have just come or gone.</summary>
    public static CollectionChange CheckCollection(PubRequestSpec? request, int itemIndex, int changedCount, IHoldings holdings) =>
        CheckCollection(request is null ? [] : ItemsWanted(request), itemIndex, changedCount, holdings);

    public static CollectionChange CheckCollection(IEnumerable<(int Item, int Count)> wanted, int itemIndex, int changedCount, IHoldings holdings)
    {
        int needed = wanted.LastOrDefault(slot => slot.Item == itemIndex).Count;
        if (needed < 1) return CollectionChange.None;
        if (!HoldsAll(wanted, holdings)) return CollectionChange.Incomplete;
        return holdings.CountOf(itemIndex) - changedCount < needed ? CollectionChange.JustCompleted : CollectionChange.None;
    }

    /// <summary>The level of the floor that a mission names, or the lowest of all.</summary>
    public static int FloorLevel(string target, IHoldings holdings) => target == AllFloors
        ? CommonCalculator.ReinforcedFloors.Min(holdings.LevelOf)
        : holdings.LevelOf(Enum.Parse<LevelType>(target));

    internal static bool HoldsAll(IEnumerable<(int Item, int Count)> wanted, IHoldings holdings) =>
        wanted.All(slot => holdings.CountOf(slot.Item) >= slot.Count);

    internal static IEnumerable<(int Item, int Count)> Filled(List<int> items, List<int> counts) =>
        items.Zip(counts).Where(slot => slot.First != ItemGenBaseSpec.InvalidIndex);
}

/*
 * Brings the unfinished main quest one step further per call, either by gathering items or by
 * running the errand that ErrandFor finds for its mission. If an errand fails for want of an item,
 * shortage remembers what and how many. Later calls look for that item until there is enough, and
 * then the errand gets another try.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Does what the main quest asks for, and looks for what is missing.</summary>
internal sealed class DoQuest : IHabit
{
    /// <summary>What a quest's work has failed for. Trying again has to wait until there is enough.</summary>
    private (int Quest, int Item, int Count) shortage;

    /// <summary>
    /// True means that something was done for the quest, not that it worked out. With a shortage of
    /// (7, 120, 5), calls during quest 7 look for item 120 while fewer than 5 are held. With 5 the
    /// errand runs again, and success clears the shortage. A failure without a known shortage leads
    /// to a replay.
    /// </summary>
    public bool TryAct(Innkeeper player)
    {
        if (Innkeeper.Story.UnfinishedQuest is not { } quest) return false;
        // Gathering needs no errand. First counts on an unfinished quest of this kind still
        // lacking at least one item.
        if (quest.RequestType == PubRequestType.Collecting)
            player.Campaign.LookFor(RequestRules.ItemsWanted(quest).First(wanted => PlayerHoldings.Current.CountOf(wanted.Item) < wanted.Count).Item);
        else if (shortage.Quest == quest.Id && PlayerHoldings.Current.CountOf(shortage.Item) < shortage.Count)
            player.Campaign.LookFor(shortage.Item);
        else if (ErrandFor(RequestRules.MissionOf(quest)!).TryRun(player)) shortage = default;
        else if (player.Shortage is var (item, count)) shortage = (quest.Id, item, count);
        else player.Campaign.Replay();
        return true;
    }

    /// <summary>
    /// The target is a stage, a spot or a floor for some types, and names the kind of work for the
    /// blacksmith and for training. Where it is discarded, the type alone decides. A pair without a
    /// line here throws.
    /// </summary>
    private static IErrand ErrandFor(PubActingRequestSpec mission) => (mission.MissionType, mission.MissionTarget) switch
    {
        (PubRareRequestMissionType.Dungeon, var stage) => new ClearStage(stage),
        (PubRareRequestMissionType.DailyDungeon, _) => new FightInLimitedDungeon("DungeonMenu/Daily"),
        (PubRareRequestMissionType.PVP, _) => new FightInArena(),
        (PubRareRequestMissionType.Exploration, var spot) => new Explore(spot),
        (PubRareRequestMissionType.CashShop, _) => new SummonHero(),
        (PubRareRequestMissionType.HonorShop, _) => new BuyHonorHero(),
        (PubRareRequestMissionType.ReturnHero, _) => new SendHeroHome(),
        (PubRareRequestMissionType.FloorReinforce, var floor) => new RaiseFloor(floor, mission.ClearConditionNum),
        (PubRareRequestMissionType.Bedroom, _) => new TimedWork(MenuItemType.Bedroom),
        (PubRareRequestMissionType.Restaurant, _) => new Make(MenuItemType.Restaurant),
        (PubRareRequestMissionType.Alchemy, _) => new Make(MenuItemType.AlchemyRoom),
        (PubRareRequestMissionType.Blacksmith, WorkNames.Reinforce) => new ReinforceGear(),
        (PubRareRequestMissionType.Blacksmith, WorkNames.Modify) => new Retune(),
        (PubRareRequestMissionType.Training, WorkNames.Reinforce) => new GrowHero<WinPopUpHeroReinforceResult>("Reinforce"),
        (PubRareRequestMissionType.Training, WorkNames.Evolution) => new GrowHero<WinPopUpHeroEvolutionResult>("Evolve"),
        (PubRareRequestMissionType.Training, WorkNames.Training) => new TimedWork(MenuItemType.TrainingRoom, "Train"),
        _ => throw new NotSupportedException($"Nobody knows how to do {mission.MissionType} {mission.MissionTarget}."),
    };
}

/*
 * Works out the items, gold, hero experience and waiting time that a main quest asks of the
 * player. CostsOf picks the calculation from the mission's type and target and returns a list of
 * alternatives: empty when nothing is to be paid, several when the player may choose. Play
 * compares each alternative with what the player owns and spends the first. Waits that depend on
 * the skill of heroes go through Duration. RaiseFloors also changes the player's floor levels, so
 * CostsOf must be called once for each quest, in quest order.
 */
using System.Globalization;

namespace Orvane.Base.Common.Tests.Content;

// What the main quests take, worked out for the first heroes with their first weapons and the least skilled fifth one that can be drawn.
public sealed partial class ContentCheck
{
    /// <summary>
    /// A null mission means the quest has no acting goal, and then only a collecting quest costs
    /// anything. The evolution arm gives one cost for each matching row, since the player decides
    /// which hero to evolve.
    /// </summary>
    private List<QuestCost> CostsOf(RoadPlayer player, MainQuestSpec quest, PubActingRequestSpec? mission) => mission switch
    {
        null => quest.RequestType == PubRequestType.Collecting ? [new(CollectedFor(quest))] : [],
        { MissionType: PubRareRequestMissionType.Restaurant } => [Cook(Dishes[0], mission as PubQuestItemRequestSpec)],
        { MissionType: PubRareRequestMissionType.Alchemy } => [Brew(Potions[0])],
        { MissionType: PubRareRequestMissionType.Bedroom } => [Sleep(Again<BedroomSpec>("BedroomSpec_Data")[0])],
        { MissionType: PubRareRequestMissionType.Exploration } => [Explore(mission)],
        { MissionType: PubRareRequestMissionType.FloorReinforce } => [RaiseFloors(player, mission)],
        { MissionType: PubRareRequestMissionType.Blacksmith, MissionTarget: "Modify" } => [ModifyItem()],
        { MissionType: PubRareRequestMissionType.Blacksmith, MissionTarget: "Reinforce" } => [ReinforceItem(mission.ClearConditionNum)],
        { MissionType: PubRareRequestMissionType.Training, MissionTarget: "Reinforce" } => [ReinforceHero()],
        { MissionType: PubRareRequestMissionType.Training, MissionTarget: "Training" } =>
            [Train(Again<TrainingRoomSpec>("TrainingRoomSpec_Data")[0])],
        { MissionType: PubRareRequestMissionType.Training, MissionTarget: "Evolution" } =>
            [.. Evolutions.Where(row => row is { HeroGrade: HeroGrade.Grade1, EvolutionLevel: 1 }).Select(Evolve)],
        _ => [],
    };

    /// <summary>
    /// A quest that brings its own ingredients replaces the materials of the dish; gold and time
    /// still come from the dish. The cast in CostsOf gives null for a plain acting request, and
    /// then the dish's materials count.
    /// </summary>
    private QuestCost Cook(RestaurantSpec dish, PubQuestItemRequestSpec? brought) =>
        new(brought is null ? Amounts.Materials(dish) : MaterialRules.Of(brought))
        {
            Gold = dish.RequireGold,
            WaitSeconds = Duration(dish.RunningTime, dish.CookPoint, hero => hero.CookPoint),
        };

    private QuestCost Brew(AlchemySpec potion) => new(Amounts.Materials(potion))
    {
        Gold = potion.RequireGold,
        WaitSeconds = Duration(potion.RunningTime, potion.AlchemyPoint, hero => hero.AlchemyPoint),
    };

    private static QuestCost Sleep(BedroomSpec room) => new([]) { Gold = room.RequireGold, WaitSeconds = room.RunningTimeSec };

    private static QuestCost Train(TrainingRoomSpec room) => new([]) { Gold = room.RequireGold, WaitSeconds = room.RunningTimeSec };

    private QuestCost Explore(PubActingRequestSpec mission)
    {
        // The target is the number of the spot as text. First throws if no spot has that number.
        ExplorationSpec spot = Explorations.First(row => row.UniqueIndex == int.Parse(mission.MissionTarget, CultureInfo.InvariantCulture));
        return new([])
        {
            Gold = spot.GoldCost * mission.ClearConditionNum,
            WaitSeconds = Duration(spot.RunningTimeMin * 60, spot.ExplorationPoint, hero => hero.ExplorationPoint),
        };
    }

    /// <summary>
    /// Collects the steps from the player's present class up to the class asked for. A floor not
    /// yet recorded counts as class 1, so a goal of 3 takes the rows of class 2 and 3.
    /// </summary>
    private QuestCost RaiseFloors(RoadPlayer player, PubActingRequestSpec mission)
    {
        List<InnManagementSpec> steps =
        [
            .. FloorLevels.Where(row => CommonCalculator.ReinforcedFloors.Contains(row.FloorLevelType))
                .Where(row => mission.MissionTarget == "All" || mission.MissionTarget == row.FloorLevelType.ToString())
                .Where(row => row.Class > player.FloorLevels.GetValueOrDefault(row.FloorLevelType, 1) && row.Class <= mission.ClearConditionNum),
        ];
        // The steps are already in a list, so this cannot change which rows were picked. The last
        // row of a floor decides its level, which relies on the classes rising in the table.
        foreach (InnManagementSpec step in steps) player.FloorLevels[step.FloorLevelType] = step.Class;
        // Needs for the same item are added up, because ObstaclesTo subtracts the player's stock
        // from every entry and would otherwise count that stock twice.
        return new([.. steps.SelectMany(MaterialRules.Of).GroupBy(need => need.Item).Select(needs => (needs.Key, needs.Sum(need => need.Count)))])
        {
            // Gold adds up over the steps, while the wait is that of the longest one: steps of 600
            // and 900 seconds give 900. The cast to int? lets Max return null instead of throwing
            // when there are no steps, which becomes 0.
            Gold = steps.Sum(step => step.ReinforceGoldCost),
            WaitSeconds = steps.Max(step => (int?)Duration(step.ReinforceTimeSec, step.BuildPoint, hero => hero.BuildPoint)) ?? 0,
        };
    }

    private QuestCost ModifyItem()
    {
        ItemGenModifySpec work =
            Again<ItemGenModifySpec>("ItemGenSpec_ItemModifyData").First(row => row is { Rarity: Rarity.Grade1, IsHonor: false });
        return new(Amounts.Materials(work))
        {
            Gold = work.Cost,
            WaitSeconds = Duration(work.RunningTime, work.BlacksmithPoint, hero => hero.BlacksmithPoint),
        };
    }

    /// <summary>
    /// Prices each attempt at the row that starts at level 1: two pieces of an item and three
    /// attempts make six pieces, and the gold is tripled likewise.
    /// </summary>
    private QuestCost ReinforceItem(int times)
    {
        ItemGenReinforceSpec step = Again<ItemGenReinforceSpec>("ItemGenSpec_ItemReinforceData")
            .First(row => row is { Type: ItemReinforceCategory.Weapon, Rarity: Rarity.Grade1, IsHonor: false, ReinforceLvMin: 1 });
        return new(Amounts.Materials(step).ConvertAll(need => (need.Item, need.Count * times))) { Gold = step.GoldCost * times };
    }

    private QuestCost ReinforceHero()
    {
        HeroSpec hero = Heroes.First(row => row.GivenAtInitialization);
        return new(Amounts.Materials(Again<HeroReinforceSpec>("HeroReinforceSpec_Data")
            .First(row => row.HeroGrade == hero.Grade && row.HeroClassType == hero.HeroClassType && row.ReinforceLvMin == 1)));
    }

    private QuestCost Evolve(HeroEvolutionSpec step)
    {
        // The highest level that a collectable, not yet evolved hero of this grade can have. The
        // experience of all levels up to it, that one included, is part of the cost.
        int level = Heroes.Where(row => row.IsCollectable && row.Grade == step.HeroGrade && row.EvolutionLevel == 0).Max(row => row.MaxLevel);
        return new(Amounts.Materials(step))
        {
            Gold = step.GoldCost,
            HeroExp = Again<LevelUpSpec>("LevelExpSpec_Data").Where(row => row.Grade == step.HeroGrade && row.Level <= level).Sum(row => row.Exp),
        };
    }

    /// <summary>
    /// Turns a base time in seconds into the time for the assumed party. The minimum is taken for
    /// the skill at hand, so the weakest cook and the weakest alchemist may be different heroes.
    /// Starting heroes with 4, 3, 3 and 2 and a weakest collectable one with 1 give a mastery of
    /// 13.
    /// </summary>
    private int Duration(int seconds, int requiredMastery, Func<HeroSpec, int> masteryOf)
    {
        int mastery = Heroes.Where(row => row.GivenAtInitialization).Sum(masteryOf) + Heroes.Where(row => row.IsCollectable).Min(masteryOf);
        return CommonCalculator.CalculateEffectiveDurationByMastery(Constants, seconds, requiredMastery, mastery, PartySize, PartySize);
    }
}

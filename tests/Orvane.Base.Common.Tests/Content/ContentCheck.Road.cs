/*
 * Simulates one player who takes the main quests in table order. CheckRoad keeps a RoadPlayer and
 * for each quest checks newly offered commissions and recipes, opens content, plays, pays the
 * reward and opens what completion brings; this order decides what a quest may count on. Play gets
 * the costs from CostsOf and ObstaclesTo turns a shortage into expected replays, using the drop
 * chances from BestYield. Stages are numbered from 1 along RoadStages, so stage n is at index n -
 * 1.
 */
using System.Globalization;

namespace Orvane.Base.Common.Tests.Content;

// Walks the main quests in order: each can be done with what the earlier ones have opened and paid, within the replays and waits that we allow.
public sealed partial class ContentCheck
{
    /// <summary>
    /// The quest constants are ids at which the allowances below change. PartySize is also what
    /// Duration works with, and TutorialHonorProduct counts from 1.
    /// </summary>
    private const int FirstWaitQuest = 8, FirstQuestWithReplays = 22, AllFloorsQuest = 36, FullInnQuest = 44, PartySize = 5, TutorialHonorProduct = 3;

    /// <summary>More than anybody wins on the side while an earlier quest runs.</summary>
    private const int FightsAhead = 4;

    /// <summary>At the best stage that is open when a commission first comes. Nobody collects for longer for what it pays.</summary>
    private const int WinsPerCommission = 9;

    /// <summary>Standard deviations between the middle and whoever has the least luck of ten players.</summary>
    private const double OneInTen = 1.28;

    /// <summary>
    /// The table's order is the order of play: StageNumber, ClearUpTo and BestYield rely on
    /// positions in this list.
    /// </summary>
    private List<ScenarioDungeonStageSpec> RoadStages => field ??= ScenarioStages
        .Where(row => row.Difficulty == DifficultyType.Easy && row.StageIndex <= ScenarioDungeonStageSpecManager.LastNormalWorldIndex)
        .ToList();

    /// <summary>
    /// Replays of stages already won: none before quest 22, 60 for quest 36, 560 for quest 44 and
    /// 10 for the others.
    /// </summary>
    private static int ReplaysAllowed(int quest) => quest switch
    {
        < FirstQuestWithReplays => 0,
        AllFloorsQuest => 60,
        // the work of two weeks, at forty fights a day
        FullInnQuest => 14 * 40,
        _ => 10,
    };

    /// <summary>
    /// In minutes: none before quest 8, 2 for quest 8, 5 up to quest 24, 30 up to quest 33 and 480
    /// after that. Quest 44 has no limit and is handled before the switch.
    /// </summary>
    private static TimeSpan WaitAllowed(int quest) => quest == FullInnQuest ? TimeSpan.MaxValue : TimeSpan.FromMinutes(quest switch
    {
        < FirstWaitQuest => 0,
        FirstWaitQuest => 2,
        <= 24 => 5,
        <= 33 => 30,
        _ => 8 * 60,
    });

    private void CheckRoad()
    {
        RoadPlayer player = new() { Gold = Constants.InitialGoldAmount, Honor = Constants.InitialHonorPoint };
        // Must be set before the first quest, since the checks at the top of the loop already ask
        // which stages are open.
        player.OpenStages = StageNumber(SharedConstants.FirstStageLimit);

        // The tutorial plays the first stage.
        ClearUpTo(player, 1);
        // Holds commissions and room names that were already looked at, so each is judged once, at
        // the earliest moment the player can meet it.
        HashSet<object> offered = [];
        foreach (MainQuestSpec quest in MainQuests)
        {
            // Runs before the quest opens anything, so commissions are judged by what earlier
            // quests have opened and not by what this one brings.
            CheckCommissions(player, offered);
            CheckFirstRecipes(player, offered);
            if (quest.TypeOpenCondition == MainQuestOpenCondition.QuestStart) Open(player, quest);
            foreach (string obstacle in Play(player, quest)) problems.Add($"PubRequestSpec_Main: quest {quest.Id} {obstacle}");
            // Stages open by now may be won on the side before the next quest is taken. The two
            // shop missions are left out because a visit to a shop gives no time for fights. What
            // completion opens comes below this and does not count yet.
            if (MissionOf(quest)?.MissionType is not (PubRareRequestMissionType.CashShop or PubRareRequestMissionType.HonorShop))
                player.StagesInReach = player.OpenStages;
            // Paid after Play, so a quest cannot be done with its own reward.
            Reward(player, quest);
            if (quest.TypeOpenCondition == MainQuestOpenCondition.QuestComplete) Open(player, quest);
        }
    }

    private void CheckCommissions(RoadPlayer player, HashSet<object> offered)
    {
        foreach (PubRequestSpec commission in Again<PubRequestSpec>("PubRequestSpec_Data"))
        {
            // The order of the two tests matters: a commission whose stage is still closed is not
            // added to the set and gets its turn later.
            if (StageNumber(commission.RequestLevel) > player.OpenStages || !offered.Add(commission)) continue;
            List<(int Item, int Count)> items = commission.RequestType == PubRequestType.Collecting ? CollectedFor(commission) : [];
            // The sum of wins below divides by the yield and is reached only if every item drops,
            // so the divisor is not zero. Six pieces at 2 a win and four at 0.5 a win take 3 + 8 =
            // 11 wins, more than the 9 allowed.
            if (!AllDrop(player, items) || (MissionOf(commission) is { } mission && !IsOpen(player, mission)))
                problems.Add($"PubRequestSpec_Data: commission {commission.Id} comes before it can be done");
            else if (items.Sum(need => need.Count / BestYield(player, need.Item).Count) is > WinsPerCommission and double wins)
                problems.Add($"PubRequestSpec_Data: commission {commission.Id} takes {Math.Ceiling(wins)} wins, and may take {WinsPerCommission}");
        }
    }

    private void CheckFirstRecipes(RoadPlayer player, HashSet<object> offered)
    {
        Check("RestaurantSpec_Data", "Restaurant", Dishes.Where(row => row.MakeLevel == 1));
        Check("AlchemySpec_Data", "AlchemyRoom", Potions.Where(row => row.AlchemyMakeLevel == 1));

        // The room is added only once it is open, so its recipes are checked at the first quest
        // after the opening. All materials must drop in open stages; how many wins they take is
        // not asked here.
        void Check(string table, string room, IEnumerable<object> recipes)
        {
            if (player.Opened.Contains(room) && offered.Add(room) && !AllDrop(player, [.. recipes.SelectMany(Amounts.Materials)]))
                problems.Add($"{table}: a recipe of the first level comes before its materials");
        }
    }

    /// <summary>
    /// Returns what stands in the way of a quest, an empty list if nothing does, and moves the
    /// player on. Dungeon and honor shop missions are settled in the switch; the rest go through
    /// their costs.
    /// </summary>
    private List<string> Play(RoadPlayer player, MainQuestSpec quest)
    {
        PubActingRequestSpec? mission = MissionOf(quest);
        // Must come before the dungeon case: a stage off the road has the number int.MaxValue, and
        // ClearUpTo would run past the end of RoadStages for it.
        if (mission is not null && !IsOpen(player, mission)) return ["asks for something that is not open yet"];
        switch (mission?.MissionType)
        {
            case PubRareRequestMissionType.Dungeon:
                int goal = StageNumber(mission.MissionTarget), fights = goal - player.ClearedStages;
                if (fights <= 0) return ["repeats a stage"];
                ClearUpTo(player, goal);
                // With six stages won, a goal of stage 8 is two fights away; if it was already in
                // reach, the player may have won it before taking the quest. Stage 10 is four
                // fights away and passes.
                return goal <= player.StagesInReach && fights < FightsAhead ? ["asks for a stage that may have been won before it is taken"] : [];
            case PubRareRequestMissionType.HonorShop:
                // The product is picked by its place when sorted by GachaType, so a new product
                // with a lower type shifts it.
                player.Honor -= Again<HonorShopSpec>("HonorshopSpec_Data").OrderBy(row => row.GachaType).ElementAt(TutorialHonorProduct - 1).Price;
                return player.Honor < 0 ? ["costs more honor points than were paid before"] : [];
        }

        // Whichever hero the player picks, the quest must go on.
        List<QuestCost> ways = CostsOf(player, quest, mission);
        // Put into a list before Spend runs, because ObstaclesTo is lazy and would otherwise see
        // the player after paying. Ways that share an obstacle report it once.
        List<string> obstacles = [.. ways.SelectMany(cost => ObstaclesTo(player, quest.Id, cost)).Distinct()];
        // Only the first way is paid, though all were checked, so later quests continue from a
        // single state.
        if (ways is [QuestCost chosen, ..]) Spend(player, chosen);
        return obstacles;
    }

    private IEnumerable<string> ObstaclesTo(RoadPlayer player, int quest, QuestCost cost)
    {
        // The last stage won, used for gold and experience. The index is valid because the
        // tutorial has won the first stage before any quest is played.
        ScenarioDungeonStageSpec best = RoadStages[player.ClearedStages - 1];
        double forItems = 0, variance = 0;
        List<string> shortages = [];
        foreach ((int item, int count) in cost.Items)
        {
            (double perReplay, double spread) = BestYield(player, item);
            double lacking = count - player.Items.GetValueOrDefault(item);

            // What was paid may have been sold since, unless it is a quest item.
            bool isQuestItem = Items.First(row => row.UniqueIndex == item).IsQuestItem;
            // Without a drop, an ordinary item is an obstacle even if the player holds enough of
            // it; a quest item only if some are lacking.
            if (perReplay == 0 && (lacking > 0 || !isQuestItem)) yield return $"needs {item}, which no open stage drops";
            if (perReplay == 0 || lacking <= 0) continue;
            forItems += lacking / perReplay;
            // The usual approximation for how much the number of fights varies: amount times
            // variance over the cube of the mean. Lacking 8 at a mean of 2 and a variance of 1
            // gives 4 fights with a variance of 1, so 4 + 1.28 = 5.28 fights, reported as 6.
            // Variances of several items add up.
            variance += lacking * spread / Math.Pow(perReplay, 3);
            shortages.Add(string.Create(CultureInfo.InvariantCulture, $"{lacking} of item {item} at {perReplay:0.##} a fight"));
        }

        (double replays, string what) = new (double Replays, string What)[]
        {
            (forItems + OneInTen * Math.Sqrt(variance), string.Join(" and ", shortages)),
            ((double)(cost.Gold - player.Gold) / best.RewardGold, "gold"),
            ((double)(cost.HeroExp - player.HeroExp) / best.HeroExpReward, "the experience of heroes"),
        }.MaxBy(need => need.Replays);
        // The largest of the three needs counts, not their sum, since a replay brings items, gold
        // and experience together. A need that is already covered is zero or negative and stays
        // within any allowance.
        if (replays > ReplaysAllowed(quest)) yield return $"takes {Math.Ceiling(replays)} replays for {what}, and may take {ReplaysAllowed(quest)}";
        if (TimeSpan.FromSeconds(cost.WaitSeconds) > WaitAllowed(quest))
            yield return $"makes the player wait {cost.WaitSeconds / 60} minutes, and may make it {WaitAllowed(quest).TotalMinutes}";
    }

    /// <summary>
    /// Arms are tried from the top, so the special training targets must stay above the general
    /// one. The last arm uses the name of the mission type as the content name: a Blacksmith
    /// mission with the target Reinforce needs the content Blacksmith. Renaming such an enum member
    /// would change the result.
    /// </summary>
    private bool IsOpen(RoadPlayer player, PubActingRequestSpec mission) => (mission.MissionType, mission.MissionTarget) switch
    {
        (PubRareRequestMissionType.Dungeon, string stage) => StageNumber(stage) <= player.OpenStages,
        (PubRareRequestMissionType.Exploration, string spot) => int.Parse(spot, CultureInfo.InvariantCulture) <= player.OpenSpots,
        (PubRareRequestMissionType.FloorReinforce or PubRareRequestMissionType.ReturnHero or PubRareRequestMissionType.UsePotion, _) => true,
        (PubRareRequestMissionType.Alchemy, _) => player.Opened.Contains("AlchemyRoom"),
        (PubRareRequestMissionType.PVP, _) => player.Opened.Contains("PvP"),
        (PubRareRequestMissionType.Blacksmith, "Modify") => player.Opened.Contains("BlackSmith_Evo_Mod"),
        (PubRareRequestMissionType.Training, "Reinforce") => player.Opened.Contains("TrainingRoom_Reinforce"),
        (PubRareRequestMissionType.Training, "Training") => player.Opened.Contains("TrainingRoom_Trn"),
        (PubRareRequestMissionType.Training, _) => player.Opened.Contains("TrainingRoom_Evo_Skl"),
        _ => player.Opened.Contains(mission.MissionType.ToString()),
    };

    /// <summary>
    /// Null for requests without an acting goal, such as collecting ones. Quest item goals exist
    /// only on main quests, hence the type in the second arm. First throws if the goal id is
    /// unknown.
    /// </summary>
    private PubActingRequestSpec? MissionOf(PubRequestSpec request) => request switch
    {
        { RequestType: PubRequestType.Acting } =>
            Again<PubActingRequestSpec>("PubRequestSpec_TypeActing").First(row => row.UniqueID == request.RequestTypeActing),
        MainQuestSpec { RequestType: PubRequestType.QuestItem } quest =>
            Again<PubQuestItemRequestSpec>("PubRequestSpec_TypeQuestItem").First(row => row.UniqueID == quest.RequestTypeQuestItem),
        _ => null,
    };

    private List<(int Item, int Count)> CollectedFor(PubRequestSpec request) => Amounts.Collected(
        Again<PubCollectingRequestSpec>("PubRequestSpec_TypeCollecting").First(row => row.UniqueID == request.RequestTypeCollecting));

    /// <summary>
    /// True for an empty list, so a commission that collects nothing passes.
    /// </summary>
    private bool AllDrop(RoadPlayer player, List<(int Item, int Count)> items) => items.TrueForAll(need => BestYield(player, need.Item).Count > 0);

    /// <summary>What a replay of the best open stage brings of an item on average, and the variance of that.</summary>
    private (double Count, double Variance) BestYield(RoadPlayer player, int item) =>
        RoadStages.Take(player.OpenStages).Select(stage => YieldOf(stage, item)).DefaultIfEmpty().MaxBy(yield => yield.Count);

    /// <summary>
    /// Takes one draw's mean and variance and multiplies both by the expected number of draws. Two
    /// pieces at a chance of 0.25 have a mean of 0.5 and a mean square of 1, so a variance of 0.75;
    /// four draws give 2 pieces with a variance of 3.
    /// </summary>
    private (double Count, double Variance) YieldOf(ScenarioDungeonStageSpec stage, int item)
    {
        double draws = ScenarioDungeonStageSpecManager.ExpectedDraws(stage);
        List<(int Item, int Count, double Chance)> chances =
            [.. DropSets.Where(row => row.id == stage.DropSetId).SelectMany(ItemDropSetSpecManager.ChancesOf).Where(drop => drop.Item == item)];
        double mean = chances.Sum(drop => drop.Count * drop.Chance), square = chances.Sum(drop => drop.Count * drop.Count * drop.Chance);
        return (draws * mean, draws * (square - mean * mean));
    }

    /// <summary>From 1; a stage that is not on the road comes after all that are.</summary>
    private int StageNumber(string name) => RoadStages.FindIndex(stage => stage.UniqueName == name) is >= 0 and int index ? index + 1 : int.MaxValue;

    /// <summary>
    /// Each stage on the way pays once. ClearedStages is both the count of wins and the index of
    /// the next stage, and a number already reached changes nothing.
    /// </summary>
    private void ClearUpTo(RoadPlayer player, int stageNumber)
    {
        for (; player.ClearedStages < stageNumber; player.ClearedStages++)
        {
            ScenarioDungeonStageSpec stage = RoadStages[player.ClearedStages];
            player.Gold += stage.RewardGold;
            player.HeroExp += stage.HeroExpReward;
        }
    }

    private void Open(RoadPlayer player, MainQuestSpec quest)
    {
        // A stage or exploration value replaces the old limit, while other contents are collected
        // by name for IsOpen and CheckFirstRecipes.
        switch (quest.OpenContentType)
        {
            case MainQuestOpenContentType.Scenario: player.OpenStages = StageNumber(quest.OpenContentValue); break;
            case MainQuestOpenContentType.Exploration: player.OpenSpots = int.Parse(quest.OpenContentValue, CultureInfo.InvariantCulture); break;
            default: player.Opened.Add(quest.OpenContentValue); break;
        }
    }

    private static void Spend(RoadPlayer player, QuestCost cost)
    {
        // Stops at zero because a shortage is taken as made up by replays, which ObstaclesTo has
        // already counted; a debt would burden later quests with it again.
        player.Gold = Math.Max(0, player.Gold - cost.Gold);
        foreach ((int item, int count) in cost.Items) player.Items[item] = Math.Max(0, player.Items.GetValueOrDefault(item) - count);
    }

    /// <summary>
    /// The items paid here go into the stock that ObstaclesTo subtracts from later needs.
    /// </summary>
    private static void Reward(RoadPlayer player, MainQuestSpec quest)
    {
        player.Gold += quest.DefaultRewardGold;
        player.Honor += quest.DefaultRewardHonorPoint;
        foreach ((int item, int count) in Amounts.Rewards(quest)) player.Items[item] = player.Items.GetValueOrDefault(item) + count;
    }
}

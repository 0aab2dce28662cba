/*
 * Pays achievements, daily missions and weekly missions once their counters are high enough. Each
 * of the three types has its own counters, named after mission types, and its own list of claimed
 * ids; TallyOf picks the pair for the status calls and for Clear. Clear makes its checks, records
 * the claim and hands over to Pay. It depends on CatchUp having set the missions of the week, and
 * the status calls depend on Prepare having dropped names that can't be parsed.
 */
namespace Quillmoor.Server.Families;

/// <summary>Pays missions and achievements, by the counters that <see cref="Services.Progress"/> keeps.</summary>
internal sealed class QuestFamily(Realm realm) : Family(realm)
{
    private const int MissionsAWeek = 7, DaysAWeek = 7;

    /// <summary>
    /// Must name only types that TallyOf knows, as it throws for others and Prepare asks it for
    /// each of these.
    /// </summary>
    private static readonly QuestSpec.Types[] Tallied = [QuestSpec.Types.Achievement, QuestSpec.Types.DailyMission, QuestSpec.Types.WeeklyMission];

    /// <summary>Drops the counters that the game no longer has. The level is told when it rises, so an account's first one is told here.</summary>
    public override void Prepare(Player player)
    {
        // TryAdd leaves a counter that is already there untouched.
        player.Account.MissionStates.TryAdd(nameof(QuestSpec.MissionTypes.InnLevel), player.Account.level);
        foreach (QuestSpec.Types type in Tallied)
        {
            Dictionary<string, int> counters = TallyOf(player.Account, type).Counters;
            // The names are copied to a list before any is removed. A leftover unknown name would
            // make Enum.Parse throw in StatusOf.
            foreach (string name in counters.Keys.Except(Enum.GetNames<QuestSpec.MissionTypes>()).ToList()) counters.Remove(name);
        }
    }

    /// <summary>The weekly missions take turns by the calendar, the same for everybody.</summary>
    public override void CatchUp(Player player)
    {
        QuestSpec[] rows = Tables.Missions.GetAllWeeklyMissionSpecs();
        // The start of the next week is the same moment throughout a week, so dividing it by the
        // length of a week gives a number that rises by one each time.
        long week = CommonCalculator.NextWeeklyMissionStartTime(Clock.Now).ToUniversalTime().Ticks / (TimeSpan.TicksPerDay * DaysAWeek);
        // Moves on by 7 rows a week and wraps around. With 10 rows, week 3 starts at 21 % 10 and
        // takes rows 1 to 7; week 4 starts at 8 and takes 8, 9 and 0 to 4. With fewer than 7 rows
        // each comes once, and with none nothing is divided.
        player.Account.WeeklyMissionList =
            [.. Enumerable.Range(0, Math.Min(MissionsAWeek, rows.Length)).Select(place => rows[(week * MissionsAWeek + place) % rows.Length].Id)];
    }

    [Operation("/quest/getachievementstatus")]
    public QuestStateRefreshInfo GetAchievementStatus(Player player) => StatusOf(player, QuestSpec.Types.Achievement);

    [Operation("/quest/getdailystatus")]
    public QuestStateRefreshInfo GetDailyStatus(Player player) => StatusOf(player, QuestSpec.Types.DailyMission);

    [Operation("/quest/getweeklystatus")]
    public QuestStateRefreshInfo GetWeeklyStatus(Player player) => StatusOf(player, QuestSpec.Types.WeeklyMission);

    /// <summary>The week turns by itself; asking only tells its missions.</summary>
    [Operation("/quest/resetweeklymission")]
    public NewWeeklyMissionStateInfo ResetWeeklyMission(Player player) => new() { WeeklyMissionList = player.Account.WeeklyMissionList };

    [Operation("/quest/clear")]
    public QuestRewardInfo Clear(Player player, QuestClearRequestInfo request)
    {
        AccountInfo account = player.Account;
        QuestSpec mission = Require.Present(Tables.Missions.SpecList.Find(row => row.Id == request.QuestId), ServerFailureType.NoSpec);
        // A row can be in the table without being among those in use for its type; such a one is
        // refused like an unknown id.
        Require.That(Tables.Missions.GetAllSpecs(mission.Type).Contains(mission), ServerFailureType.NoSpec);
        (Dictionary<string, int> counters, List<int> claimed) = TallyOf(account, mission.Type);
        string counter = mission.MissionType.ToString();
        Require.That(!claimed.Contains(mission.Id), ServerFailureType.AlreadyCleared);
        // A counter that was never written counts as 0.
        Require.That(counters.GetValueOrDefault(counter) >= mission.ClearValue, ServerFailureType.NotEnoughValue);
        switch (mission.Type)
        {
            case QuestSpec.Types.DailyMission:
                // Claiming a daily mission is itself counted, so it can move other missions
                // forward.
                Progress.Report(player, QuestSpec.MissionTypes.CompletedDailyMissionCount);
                break;
            case QuestSpec.Types.WeeklyMission:
                // The table has room for more weekly missions than a week shows, and only those of
                // this week pay.
                Require.That(account.WeeklyMissionList.Contains(mission.Id), ServerFailureType.NotWeeklyMission);
                Progress.Report(player, QuestSpec.MissionTypes.CompletedWeeklyMissionCount);
                break;
            // Only achievements get here, since TallyOf has already thrown for any type besides
            // the three.
            default:
                // Achievements of a chain are claimed in order: the one before must be claimed,
                // not merely reached.
                bool isNextInChain = mission.PriorQuestId == QuestSpec.NoPriorQuestId || claimed.Contains(mission.PriorQuestId);
                Require.That(isNextInChain, ServerFailureType.PriorQuestNotCleared);
                // Claiming may use up part of the count. The remainder is written back under the
                // same name, where other achievements of this mission type read it.
                counters[counter] = CommonCalculator.RemainMissionCountAfterClear(mission, counters[counter]);
                break;
        }

        // This is the account's own list, so the claim is recorded here and a second one fails as
        // AlreadyCleared.
        claimed.Add(mission.Id);
        account.QuestScore += mission.AchievePoint;
        return Pay(player, mission);
    }

    /// <summary>
    /// Hands out the account's own collections, not copies; Prepare and Clear change them through
    /// this.
    /// </summary>
    private static (Dictionary<string, int> Counters, List<int> Claimed) TallyOf(AccountInfo account, QuestSpec.Types type) => type switch
    {
        QuestSpec.Types.Achievement => (account.MissionStates, account.AchievementClearList),
        QuestSpec.Types.DailyMission => (account.DailyMissionStates, account.DailyMissionClearList),
        QuestSpec.Types.WeeklyMission => (account.WeeklyMissionStates, account.WeeklyMissionClearList),
        _ => throw new GameServerException(ServerFailureType.InvalidOperation),
    };

    private static QuestStateRefreshInfo StatusOf(Player player, QuestSpec.Types type)
    {
        (Dictionary<string, int> counters, List<int> claimed) = TallyOf(player.Account, type);
        return new()
        {
            States = counters.ToDictionary(pair => Enum.Parse<QuestSpec.MissionTypes>(pair.Key), pair => pair.Value),
            ClearList = claimed
        };
    }

    private QuestRewardInfo Pay(Player player, QuestSpec mission)
    {
        // The amount can differ with the build the player uses.
        int amount = mission.RewardAmount(player.Visits.BuildType);
        // Any reward type not named falls to the last arm, which draws equipment by category and
        // rarity instead of making a fixed item.
        return mission.RewardType switch
        {
            QuestSpec.RewardTypes.Gold => Money(CostType.Gold),
            QuestSpec.RewardTypes.Gem => Money(CostType.Gem),
            QuestSpec.RewardTypes.Mileage => Money(CostType.Mileage),
            QuestSpec.RewardTypes.Stamina => Money(CostType.Stamina),
            QuestSpec.RewardTypes.Hero => Hero(mission.RewardHeroUniqueName),
            QuestSpec.RewardTypes.RandomHero => Hero(Rewards.DrawHero(mission.RewardHeroGrade, mission.RewardHeroGrade, isHonor: false)),
            QuestSpec.RewardTypes.ConsumableItem => Item(CostType.Consumable, Rewards.Make(mission.RewardItemID, amount)),
            QuestSpec.RewardTypes.Equipment => Item(CostType.Equipment, Rewards.Make(mission.RewardItemID, count: 1)),
            _ => Item(CostType.Equipment, Rewards.DrawEquipment(mission.RewardItemSubCategory, mission.RewardItemRarity, count: 1)),
        };

        // Currency goes straight to the wallet; heroes and items go through Rewards.Grant.
        QuestRewardInfo Money(CostType currency)
        {
            Wallet.Earn(player, currency, amount);
            return new() { RewardType = currency, RewardAmount = amount };
        }

        // One name goes in, and the first hero that comes back is the one shown to the client.
        QuestRewardInfo Hero(string name) =>
            new() { RewardType = CostType.Hero, RewardAmount = 1, RewardHero = Rewards.Grant(player, new() { Heroes = [name] }).Heroes[0] };

        // Reports just the first granted item, so the list must not be empty.
        QuestRewardInfo Item(CostType kind, List<ItemInfo> made) =>
            new() { RewardType = kind, RewardAmount = amount, RewardItem = Rewards.Grant(player, new() { Items = made }).Items[0] };
    }
}

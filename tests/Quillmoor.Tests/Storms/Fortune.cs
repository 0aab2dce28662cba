/*
 * Puts a player, by changing the server's state directly, where only days of play would lead, and
 * tells how to get to the place where it shows. Each entry of All joins a Give action to a
 * starting screen and a way written as Outing reads it, with commas between stops and bars between
 * choices. Give has to run before the way is walked, and Visitor and DaysLater say what else must
 * hold by then. Some methods below write account fields themselves; others go through the realm's
 * services, such as Wallet, Rewards and Runs.
 */
using Quillmoor.Server;
using Quillmoor.Server.Families;
using Quillmoor.Server.Guilds;
using Quillmoor.Server.Players;
using Quillmoor.Server.Services;

namespace Quillmoor.Tests.Storms;

/// <summary>What a player comes to only after days of play, given on the server, and the way to where it shows.</summary>
/// <param name="Visitor">Who must be there for it.</param>
/// <param name="DaysLater">What must pass before it shows.</param>
internal sealed record Fortune(
    string Name, Action<Realm, Player> Give, ScreenType From, string Way, LimitedEventType? Visitor = null, int DaysLater = 0)
{
    /// <summary>
    /// HonorScore and Plenty are amounts. The others are indexes of an item, a commission and two
    /// quests, so they hold only as long as the realm's tables keep them.
    /// </summary>
    private const int HonorScore = 65, Plenty = 100_000, Wood = 500_001, SlimeQuest = 24, GameWithGuests = 22, TimedEventQuest = 6;

    /// <summary>
    /// Ends with a comma and a space so that the next stop can follow at once. Ways that play a
    /// game go through the pub again after each round.
    /// </summary>
    private const string Pub = "MenuCategory_Inn, MenuItem_Pub, ";

    /// <summary>
    /// A way fits only what its own Give has prepared, so the two have to be changed together.
    /// OfferGame stands for two methods here: the story's entry hands it the quest state, the pub's
    /// entry passes it as the action itself.
    /// </summary>
    public static readonly Fortune[] All =
    [
        new("a season's end", LoseAllTickets, ScreenType.ScenarioDungeon, "Arenas/Group, Arenas/Arena, "
            + "UiWinArena/Mascot, UIWinPopUpArenaUserInfo/OK, Stock/More, OK, FightButton, EnterButton", DaysLater: GameCalendar.WeekDays),
        new("the honor arena's next season", AwaitHonorSeason, ScreenType.ScenarioDungeon, "Arenas/Group, Arenas/Honor arena, "
            + "UiWinHonorArenaPreview/EnterButton, UiWinHonorArena/Mascot, UIWinPopUpArenaUserInfo/OK, Stock/More, OK, "
            + "UiWinHonorArena/FightButton, EnterButton, UIWinPopUpHonorArenaMatchingList/EnterButton", DaysLater: GameCalendar.WeekDays),
        new("a season of the honor arena", JoinHonorSeason, ScreenType.ScenarioDungeon, Outing.HonorArena),
        new("the winner's rites", WinHonorSeasons, ScreenType.ScenarioDungeon, "Arenas/Group, Arenas/Honor arena, "
            + "Prizes/StandardIcon, OK, OK, OK, Prizes/StandardIcon, OK, OK, OK, Legend/Mascot"),
        new("a finished main quest", DoMainQuest, ScreenType.Inn, "MenuCategory_Inn, MenuItem_Pub, UiWinPubMainQuestController/Collect, "
            + "UIWinOpenContentConfirm/OK|UiWinPopUpPubMainQuestResult/OK, OK, UiWinPubMainQuestController/Take, OK"),
        new("a finished event's quest", DoEventQuest, ScreenType.Inn, "EventQuestIndicator/Button, Complete|First|Accept, OK, Accept|Second, OK",
            LimitedEventType.Summer),
        new("a finished guild floor", RaiseGuildFloor, ScreenType.Inn, "MenuCategory_Guild, Hall tab/Picture, Floor/Complete, "
            + "UiWinPopUpGuildReinforceResult/OK, Floor/Start, Hero/StandardIcon, OK"),
        new("an empty stomach", (realm, player) => realm.Wallet.Pay(player, CostType.Stamina, player.Account.stamina), ScreenType.Inn,
            "Supplies/Stamina/More, OK"),
        new("tickets for a sweep", (realm, player) => Own(realm, player, SharedConstants.DungeonTicketBaseIndex), ScreenType.ScenarioDungeon,
            "Normal/Dungeon 1/Button, Ready, OneTicket, OK"),
        new("a busy day", EnterDailyDungeon, ScreenType.ScenarioDungeon, "DungeonMenu/Daily, Refill, OK"),
        new("a played round", PlayRound, ScreenType.ScenarioDungeon, "DungeonMenu/Endless, UiWinInfinite/Mascot, UiWinPopupInfiniteUserInfo/OK, "
            + "Round1/Reset, OK, OK, UiWinInfinite/Shop, UiWinInfiniteShop/Buy, OK"),
        new("a game for the story", (_, player) => OfferGame(player.Account.MainQuestInfo), ScreenType.Inn,
            $"{Pub}Board/Take, OK, Emergency/Give up, OK, {Pub}Board/Take, OK, play, OK, {Pub}Board/Collect, OK, OK"),
        new("a game for the pub", OfferGame, ScreenType.Inn,
            $"{Pub}PubListItem/Accept, Emergency/Give up, OK, {Pub}PubListItem/Accept, play, OK, {Pub}PubListItem/Collect, OK"),
        new("a game for a visitor", OfferEventGame, ScreenType.Inn, "EventQuestIndicator/Button, Accept, Emergency/Give up, OK, "
            + "EventQuestIndicator/Button, Accept, play, OK, EventQuestIndicator/Button, Complete, OK", LimitedEventType.Summer),
        new("wood for palisades", OfferPreparation, ScreenType.Inn, "AdventPrepare, UiWinPopUpAdventPrepare/Start, UiWinPopUpAdventPrepare/Collect"),
        new("an open fight", EnterCampaign, ScreenType.Inn, "OK"),
        new("medals", (realm, player) => realm.Wallet.Earn(player, CostType.Medal, Plenty), ScreenType.Inn, "MenuCategory_Inn, MenuItem_GameRoom, "
            + "Prizes tab/Picture, Prizes/Buy, OK, OK, Prizes/Buy, OK, OK, down Prizes/Rows, Prizes/Buy, OK, OK, Prizes/Buy, OK, OK"),
    ];

    /// <summary>A winner in all grades has a champion and a rune to choose.</summary>
    private static void WinHonorSeasons(Realm realm, Player player)
    {
        // Called for what it does to the realm, since its result is dropped; the winners are read
        // only afterwards.
        realm.Families.OfType<HonorArenaFamily>().Single().RankersOf5Weeks();
        HonorWinner[] winners = [.. realm.Map<HonorWinner>("honor-winners").TakeLast(HonorArenaRules.Grades)];
        // Each of these winners becomes the player, with no champion chosen yet. Only the last is
        // a grand slam, and with no winners at all the loop never gets to winners[^1].
        foreach (HonorWinner winner in winners)
        {
            winner.UserId = player.UserId;
            winner.Champion = "";
            winner.IsGrandSlam = winner == winners[^1];
        }
    }

    /// <summary>Until after the next season has begun.</summary>
    private static void LoseAllTickets(Realm realm, Player player)
    {
        foreach (bool isHonor in (bool[])[false, true])
        {
            ArenaTickets.Stock stock = realm.ArenaTickets.Of(player, isHonor);
            // As many are missing as the stock can hold, so none is left.
            stock.Missing = realm.ArenaTickets.Terms(isHonor).MaxTickets;
            // One day more than the week these fortunes wait, so the supply has not come in by
            // itself when the player arrives and the way has to ask for more.
            stock.NextSupply = realm.Clock.Now.AddDays(GameCalendar.WeekDays + 1);
        }
    }

    /// <summary>With a party that only the next season admits.</summary>
    private static void AwaitHonorSeason(Realm realm, Player player)
    {
        LoseAllTickets(realm, player);
        AccountInfo account = player.Account;
        // The index of the present season plus one gives the grade that the next season asks for.
        HeroGrade grade = HonorArenaRules.GradeOf(HonorArenaRules.IndexOf(GameCalendar.SeasonAt(realm.Clock.Now, GameCalendar.WeekDays)) + 1);
        // The formation is borrowed from the party used last, which therefore has to exist.
        int formation = account.PartyInfo[account.RecentlyUsedFormationID].FormationSpecIndex;
        // Only heroes who are free and of the right grade count, and of each kind just the first,
        // so the party holds no kind twice.
        IEnumerable<long> heroes = realm.Roster.Free(player).Where(hero => realm.Roster.SpecOf(hero).Grade == grade)
            .DistinctBy(hero => PartyRules.KindOf(hero.UniqueName)).Select(hero => hero.InstanceID);
        // Zip stops at the shorter side: with five positions and three fitting heroes, the party
        // has three.
        PartyInfo party = new(formation, realm.Tables.Formations.FindByIndex(formation)!.PositionNumbers.Zip(heroes).ToDictionary())
        {
            InstanceID = realm.NewId(),
        };
        // The party is entered in the account before its number is remembered, so that the honor
        // arena finds it under that number.
        account.PartyInfo[party.InstanceID] = party;
        account.RecentlyUsedFormationIDOnHonorArena = party.InstanceID;
    }

    private static void EnterCampaign(Realm realm, Player player)
    {
        AccountInfo account = player.Account;
        // Busy heroes are left out, since they are already engaged elsewhere.
        IEnumerable<long> party = account.PartyInfo[account.RecentlyUsedFormationID].HeroList.Values.Except(realm.Roster.Busy(player));
        // The run is entered and not finished, which is what the game then asks about at the inn.
        // The player must have cleared at least one stage, because the first of them is taken.
        realm.Runs.Enter(player, PartyType.ScenarioDungeon, account.ClearedScenarioDungeonStageNames[0], party, stamina: 0, helpItem: 0);
    }

    private static void Own(Realm realm, Player player, int item) => realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(item, 20) });

    /// <summary>
    /// One clear, made at the realm's present time, counts for today, so the way goes to the
    /// refill.
    /// </summary>
    private static void EnterDailyDungeon(Realm realm, Player player) =>
        (player.Account.WeeklyDungeonClearedCount, player.Account.WeeklyDungeonClearedTime) = (1, realm.Clock.Now);

    /// <summary>
    /// The stored score gives the round something to reset, and the coins pay for the shop at the
    /// end of the way.
    /// </summary>
    private static void PlayRound(Realm realm, Player player)
    {
        realm.InfiniteField.Store(player, round: 1, new() { Score = 10, Wave = 1 });
        realm.Wallet.Earn(player, CostType.InfiniteCoin, Plenty);
    }

    /// <summary>
    /// An instance number of 0 means that the quest is on offer but not yet taken, which is why the
    /// way begins with Take.
    /// </summary>
    private static void OfferGame(MainQuestInfo state) =>
        (state.CurrentQuestIndex, state.CurrentInstanceID, state.CurrentProgress) = (SlimeQuest, 0, 0);

    /// <summary>
    /// Begins the preparations anew, with nothing cleared, and hands over the wood they ask for.
    /// </summary>
    private static void OfferPreparation(Realm realm, Player player)
    {
        player.Account.AdventQuestInfo = new() { ClearedQuests = [], CurrentQuest = new() };
        Own(realm, player, Wood);
    }

    private static void OfferGame(Realm realm, Player player)
    {
        PubRequestInfo pub = player.Account.PubRequestInfo;
        // The list is replaced and not added to, so the only item the way can tap is the one with
        // the game. Clearing the purchased ones keeps an older commission from standing in its
        // place.
        pub.CurrentCommissionList = new() { [realm.NewId()] = GameWithGuests };
        pub.PurchasedCommissionList.Clear();
    }

    private static void OfferEventGame(Realm realm, Player player)
    {
        // As with the story's quest, 0 for the instance leaves this one still to be accepted.
        EventQuestInfo state = player.Account.EventQuestInfo;
        (state.CurrentQuestIndex, state.CurrentInstanceID, state.CurrentProgress) = (TimedEventQuest, 0, 0);
    }

    /// <summary>The party of an earlier season makes room, unless it still fights.</summary>
    private static void JoinHonorSeason(Realm realm, Player player)
    {
        AccountInfo account = player.Account;
        // Nothing is changed while a run is on, or when the party used last is no longer there to
        // be placed.
        if (realm.Runs.Current(player) is not null || !account.PartyInfo.ContainsKey(account.RecentlyUsedFormationID)) return;
        // Both numbers may mean the same party. Removing it then would take away the very party
        // whose presence was checked above.
        if (account.RecentlyUsedFormationIDOnHonorArena != account.RecentlyUsedFormationID)
            account.PartyInfo.Remove(account.RecentlyUsedFormationIDOnHonorArena);
        realm.Families.OfType<HonorArenaFamily>().Single().Place(player, HonorScore);
    }

    private static void DoMainQuest(Realm realm, Player player)
    {
        MainQuestInfo state = player.Account.MainQuestInfo;
        // After the last quest of the story there is none to find, and the player stays as he is.
        if (realm.Tables.MainQuests.FindQuestByIndex(state.CurrentQuestIndex) is not { } quest) return;
        // A quest that is only on offer is first started through the family, as a player would do
        // it; one already taken keeps its instance.
        if (state.CurrentInstanceID == 0) realm.Families.OfType<MainQuestFamily>().Single().Start(player, new() { QuestIndex = quest.Id });
        state.CurrentProgress = Fulfil(realm, player, quest);
    }

    /// <summary>Any quest of the chain, which begins anew with each visit.</summary>
    private static void DoEventQuest(Realm realm, Player player)
    {
        List<EventQuestSpec> chain = realm.Tables.EventQuests.AllSpecs;
        EventQuestSpec quest = chain[realm.Random.Next(chain.Count)];
        EventQuestInfo state = player.Account.EventQuestInfo;
        state.CurrentQuestIndex = quest.Id;
        // A number other than 0 marks the quest as taken, so that it can be completed, unlike the
        // one in OfferEventGame.
        state.CurrentInstanceID = realm.NewId();
        state.CurrentProgress = Fulfil(realm, player, quest);
    }

    /// <returns>The counter at which the quest is done.</returns>
    private static int Fulfil(Realm realm, Player player, PubRequestSpec quest)
    {
        // Whatever the quest wants to be brought goes into the player's stock, in just the amount
        // asked for.
        foreach ((int item, int count) in RequestRules.ItemsWanted(quest))
            realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(item, count) });
        // A quest without a mission is done by its items alone, so its counter stays at 0.
        if (RequestRules.MissionOf(quest) is not { } mission) return 0;
        if (mission.MissionType == PubRareRequestMissionType.FloorReinforce)
        {
            // This mission looks at the floors themselves. Running works are dropped and each
            // floor is raised to the level asked for, never lowered: for a goal of 3, level 2
            // becomes 3 and level 5 stays.
            player.Account.FloorReinforceStatus.Clear();
            foreach (LevelInfo floor in player.Account.LevelInventory.Values) floor.Level = Math.Max(floor.Level, mission.ClearConditionNum);
        }

        return mission.ClearConditionNum;
    }

    /// <summary>A master has begun it as well. Of a neighbour's guild, a member sees what has come of it.</summary>
    private static void RaiseGuildFloor(Realm realm, Player player)
    {
        GuildWorks works = realm.Guilds.Works;
        if (realm.Guilds.Of(player) is not { } guild) return;
        // Only the master begins a work, only on a floor where none is under way, and only with at
        // least one hero to lend.
        if (guild.MasterId == player.UserId && works.Cheapest(guild) is { } next && !guild.Works.ContainsKey(next.GuildFloorType)
            && works.Lendable(player) is [_, ..] builders)
        {
            // The guild is given exactly the cost beforehand, so that starting the work does not
            // fail for want of points.
            guild.Points += next.ReinforceGuildPointCost;
            works.Start(guild, next.GuildFloorType, player, builders);
        }

        // Each work under way gets its full points through the first volunteer, whatever the
        // others have added, so it is ready to complete. It relies on each work having at least
        // one.
        foreach ((GuildFloorType floor, GuildWork work) in guild.Works)
            work.Volunteers[0].Points += works.NextLevel(guild, floor)!.ReinforceCompletePoint;
    }
}

/*
 * Checks the game room: its reward bonus, the guest machines, the clearing house shop and the slot
 * machine. Tests that concern refusals go through the client's routes, while those that need many
 * plays call the room and slot machine classes directly inside Read. BuildRoom has to run before a
 * room is used, as the routes refuse a player without one. Expected values come from the realm's
 * own tables, so the odds tests follow a change in those tables.
 */
using Orvane.Network.API.Definitions.Spec.Arcade;
using Quillmoor.Server.Families;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class GameRoomTests : RealmTest
{
    private const string Use = "/gameroom/usegamemachine", Complete = "/gameroom/completeusing", Spin = "/gameroom/slotmachineplay";
    private const string HeroDraw = "/gameroom/clearinghouseherogacha";
    private const string Reward = "/gameroom/clearinghouserewardgacha", Reset = "/gameroom/gameroomclearinghouseinitialization";

    private long Medals => Read(player => player.Account.gameroommedal);

    private List<ArcadeSlotSpec> Marks => Realm.Tables.ArcadeSlots.SpecList;

    /// <summary>
    /// The rows pin down the rounding as well as the percentage: fractions are cut off, so 111.5
    /// gives 111, and with a bonus above zero an exact whole result comes out one lower, as 105
    /// gives 104 and 1200 gives 1199. A change of number type or of the order of the arithmetic can
    /// break them.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 100, 100)]
    [InlineData(6, 5, 100, 104)]
    [InlineData(11, 10, 150, 164)]
    [InlineData(13, 11.5, 100, 111)]
    [InlineData(30, 20, 1000, 1199)]
    [InlineData(32, 21.5, 100, 121)]
    public void The_level_of_the_room_adds_to_a_reward(int level, float percent, int basic, int reward) =>
        Assert.Equal((percent, reward), (GameMachineRules.PlusPercent(level), GameMachineRules.Reward(new() { RewardMedal = basic }, percent)));

    [Fact]
    public async Task A_game_room_that_fell_behind_the_study_catches_up()
    {
        BuildRoom();
        // Only the study is raised here, behind the room's back, so the level 7 found after the
        // restart must come from loading.
        Do(player => Floors.Find(player, LevelType.InnOwnerRoom)!.Level = 7);
        await Restart();
        Assert.Equal(7, Read(player => Floors.Find(player, LevelType.GameRoom)!.Level));
    }

    [Fact]
    public async Task A_machine_pays_what_its_row_says_once_and_only_so_often_a_day()
    {
        GameMachineRequestInfo first = new() { UsingHeroId = Heroes[0] };
        // The client names its own reward when it completes a play. The sum checked below comes
        // from the machine's row, so this million must have no effect.
        CompleteUsingGameMachineRequestInfo greedy = new() { RewardMedal = 1_000_000 };
        ArcadeGuestSpec machine = Realm.Tables.ArcadeGuests.SpecList[0];
        Assert.Equal(NoLevel, await client.Fail(Use, first));
        BuildRoom();
        GameMachineRequestInfo second = new() { GameMachineIndex = 1, UsingHeroId = Heroes[0] };
        Assert.Equal(GameRoom_InvalidGameMachine, await client.Fail(Use, second));
        // Leaves exactly one play for today, so that the attempt after the completed play is
        // refused.
        Do(player => player.Account.GameMachinePlayCnt[0] = machine.MaxPlayCount - 1);

        long medals = Medals;
        UsingGameMachineInfo play = await client.Call<UsingGameMachineInfo>(Use, first);
        Assert.Equal(TooLowGemCostToImmediatelyComplete, await client.Fail(Complete, greedy));
        // Moves the clock by just the length of the play; the same request was refused a moment
        // before, when no time had passed.
        clock.Now += play.FinishTime - play.StartTime;
        await client.Call<object>(Complete, greedy);

        Assert.Equal(medals + machine.RewardMedal + (play.GameMachineRecommendConditionCheck ? machine.BonusMedal : 0), Medals);
        Assert.Equal(GameRoom_Guest_NotUsingGameMachine, await client.Fail(Complete, greedy));
        Assert.Equal(GameRoom_Guest_BusyGameMachine, await client.Fail(Use, first));
    }

    [Fact]
    public async Task The_shop_sells_only_its_offer_from_its_own_tables_and_asking_for_a_new_day_brings_none()
    {
        BuildRoom(medals: 10_000);
        GameRoomClearingHouseRewardGachaRequestInfo snacks = new() { UniqueIndex = 3, RewardGachaTableIndex = 2 };
        for (int i = 0; i < Realm.Tables.ArcadeShopData.SpecList[2].MaxPurchaseCount; i++)
            Assert.Equal(0, (await client.Call<GameRoomClearingHouseRewardGachaResponseInfo>(Reward, snacks)).RewardGold);
        // The client may ask for the reset whenever it likes, but the count of purchases has to
        // survive it while the day is the same.
        await client.Call<GameRoomClearingHouseInitTimeResponseInfo>(Reset);
        Assert.Equal(GameRoom_ClearingHouseItemPurchaeCntOver, await client.Fail(Reward, snacks));

        // With item 9 on offer, products 1 and 8 must be refused although the client names them
        // itself.
        Do(player => player.Account.GameRoomClearingHouseDailyItemIndex = 9);
        foreach (int product in (int[])[1, 8])
            Assert.Equal(NoSpec, await client.Fail(HeroDraw, new GameRoomClaeringHouseGachaRequestInfo { UniqueIndex = product }));
    }

    [Fact]
    public void Guests_leave_only_so_much_gold_a_day_and_the_last_one_says_so()
    {
        GamerInfo stranger = new() { HeroID = -1, GameRoomID = BuildRoom() };
        GameRoomFamily room = new(Realm);
        // ToList makes all 400 plays happen inside the callback; a lazy query would run them only
        // later, when the sums below enumerate it.
        List<GamerAfterPlayInfo> plays = Read(player => Enumerable.Range(0, 400).Select(_ => room.Start(player, stranger)).ToList());
        Assert.Equal((6_000, 0), (plays.Sum(play => play.UsedGold), plays[^1].UsedGold));
        // The mark belongs to the last play that still left gold, not to the first that left none.
        Assert.Equal(plays.Last(play => play.UsedGold > 0), Assert.Single(plays, play => play.IsLastOfDay));

        clock.Now += TimeSpan.FromDays(1);
        Assert.True(Read(player => room.Start(player, stranger).UsedGold) > 0);
    }

    [Fact]
    public async Task A_spin_needs_an_honest_bet_and_a_free_one_must_have_been_won()
    {
        BuildRoom(medals: 100);
        Assert.Equal(InvalidMoneyAmount, await client.Fail(Spin, Bet(stake: 7, lines: 1)));
        Assert.Equal(GameRoom_NoMedal, await client.Fail(Spin, Bet(stake: 5, lines: 1, isFree: true)));
        GameRoomBetRequestInfo cheap = Bet(stake: 5, lines: 5);
        // The request now selects five lines but declares one, which would buy five chances for
        // the price of one if the server trusted the count.
        cheap.BetLineCount = 1;
        Assert.Equal(Packet_WrongPacket, await client.Fail(Spin, cheap));

        // Clovers on every line, of which only one is played.
        Marks.RemoveAll(mark => mark.BonusType != BonusType.FreeSpin);
        Assert.Single((await client.Call<GameRoomBetResponseInfo>(Spin, Bet(stake: 5, lines: 1))).RewardSpec, mark => mark is not null);
        // The free spin was won at a stake of 5, so it cannot be spent at 25. This refusal must
        // not use it up, because the next call still plays it.
        Assert.Equal(GameRoom_NoMedal, await client.Fail(Spin, Bet(stake: 25, lines: 1, isFree: true)));
        Assert.Equal(0, (await client.Call<GameRoomBetResponseInfo>(Spin, Bet(stake: 5, lines: 1, isFree: true))).UseMedalCount);
    }

    [Fact]
    public void By_its_table_the_slot_machine_pays_back_85_to_98_of_100_at_every_bet()
    {
        double freeSpins = Marks.Where(mark => mark.BonusType == BonusType.FreeSpin).Sum(ChanceOfALine);
        foreach (int stake in SlotMachineRules.Stakes)
        {
            double paid = Marks.Sum(mark => SlotMachineRules.PrizeOf(mark, stake) is (CostType.Medal, int medals) ? ChanceOfALine(mark) * medals : 0);
            // A free spin can win another, so the payback is the series 1 + p + p² + ..., which is
            // 1 / (1 - p), with p = lines * freeSpins. If p were 0.05, a payback of 0.90 would
            // rise to about 0.947. The number of lines otherwise cancels out, as it multiplies
            // cost and prize alike.
            for (int lines = 1; lines <= SlotMachineRules.LineCount; lines++) Assert.InRange(paid / stake / (1 - lines * freeSpins), .85, .98);
        }
    }

    [Fact]
    public void Spins_agree_with_the_weights_and_the_purse_with_the_wins()
    {
        const int spins = 20_000, stake = 5;
        // Enough for every spin at full price, so that no play fails for want of medals, whatever
        // the luck.
        BuildRoom(medals: spins * stake * SlotMachineRules.LineCount);
        long before = Medals;
        SlotMachineFamily machine = new(Realm);
        List<GameRoomBetResponseInfo> played =
            Read(player => Enumerable.Range(0, spins).Select(_ => machine.Play(player, Bet(stake, lines: 5))).ToList());

        List<ArcadeSlotSpec> wins = [.. played.SelectMany(spin => spin.RewardSpec).OfType<ArcadeSlotSpec>()];
        foreach (ArcadeSlotSpec mark in Marks)
        {
            AssertNear(spins * SlotMachineRules.MarkCount * ChanceOf(mark), played.Sum(spin => spin.SelectMarkSpec.Count(shown => shown == mark)));
            AssertNear(spins * SlotMachineRules.LineCount * ChanceOfALine(mark), wins.Count(won => won == mark));
        }

        long won = wins.Sum(mark => mark.BonusType == BonusType.Jackpot ? SlotMachineRules.JackpotMedals : stake * mark.RewardRatio);
        Assert.Equal(before - played.Sum(spin => spin.UseMedalCount) + won, Medals);

        // Allows five times the square root of the expected count, roughly five standard
        // deviations for rare events, plus 3 so that tiny expectations keep some room. An expected
        // 100 accepts 47 to 153.
        static void AssertNear(double expected, int count) =>
            Assert.InRange(count - expected, -5 * Math.Sqrt(expected) - 3, 5 * Math.Sqrt(expected) + 3);
    }

    private static GameRoomBetRequestInfo Bet(int stake, int lines, bool isFree = false) => new()
    {
        BetMedalCount = stake,
        BetLineCount = lines,
        SelectLine = [.. Enumerable.Range(0, SlotMachineRules.LineCount).Select(line => line < lines)],
        NoCharge = isFree,
    };

    private double ChanceOf(ArcadeSlotSpec mark) => (double)mark.Frequency / Marks.Sum(any => any.Frequency);

    /// <summary>
    /// A line wins only if all reels show the same mark, and the reels are drawn independently,
    /// hence the power.
    /// </summary>
    private double ChanceOfALine(ArcadeSlotSpec mark) => Math.Pow(ChanceOf(mark), SlotMachineRules.ReelCount);

    /// <summary>
    /// Goes through Read although it changes the player, because the new room's ID has to come
    /// back.
    /// </summary>
    private long BuildRoom(int medals = 0) => Read(player =>
    {
        Realm.Wallet.Earn(player, CostType.Medal, medals);
        return Floors.Add(Realm, player, LevelType.GameRoom).InstanceID;
    });
}

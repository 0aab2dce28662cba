/*
 * Holds the shared definitions to the numbers and rules that other code counts on: enum values,
 * single-bit conditions, event periods, rewards by edition, hero requests and equipment slots. The
 * tests share no state; each builds the few records it needs and asks the definition directly.
 * Where a rule covers a whole enum or record type, the test walks it by reflection or
 * Enum.GetValues, so a new member is checked without being listed.
 */
using PropertyInfo = System.Reflection.PropertyInfo;

namespace Orvane.Network.API.Definitions.Tests;

public class RuleTests
{
    /// <summary>Numbers that stored files, bit tests and per-value tables rely on.</summary>
    [Theory]
    [InlineData(ServerFailureType.FatalError, 200)]
    [InlineData(ServerFailureType.SessionExpired, 208)]
    [InlineData(ServerFailureType.TimeOut, 288)]
    [InlineData(ServerFailureType.InvalidCouponType, 397)]
    [InlineData(Rarity.None, -1)]
    [InlineData(Rarity.Grade5, 4)]
    [InlineData(HeroGrade.COUNT, 9)]
    [InlineData(ParamType.MAX, 32)]
    [InlineData(ItemSubCategory.Catalyst, 176)]
    [InlineData(ItemSubCategory.HPRelic, 2560)]
    [InlineData(ItemSubCategory.Random, 2575)]
    [InlineData(ImmuneType.Thorn, 2048)]
    [InlineData(UnusualCondition.Thorn, 256)]
    [InlineData(HotkeyForTestInfo.CommandType.GetAllHero, 5)]
    [InlineData(HotkeyForTestInfo.CommandType.CreateGameRoom, 48)]
    public void Numbers_stay(object member, int number) => Assert.Equal(number, (int)member);

    [Fact]
    public void Conditions_are_single_bits()
    {
        int[] numbers = [.. Enum.GetValues<ImmuneType>().Select(bit => (int)bit), .. Enum.GetValues<UnusualCondition>().Select(bit => (int)bit)];
        // Subtracting one flips the lowest set bit and those below it, so a single bit leaves
        // nothing: 2048 & 2047 is 0, while 48 & 47 is 32. Zero passes as well.
        Assert.All(numbers, number => Assert.Equal(0, number & (number - 1)));
    }

    [Fact]
    public void Each_event_has_its_period()
    {
        EventInfo events = new();
        // Each period carries the name of its own property, so the lookup below tells which period
        // an event type was given.
        foreach (PropertyInfo period in typeof(EventInfo).GetProperties())
            period.SetValue(events, new EventTimeInfo { EventValueString = period.Name });

        ILookup<string?, LimitedEventType> kinds =
            Enum.GetValues<LimitedEventType>().ToLookup(kind => events.TargetEventInfo(kind)?.EventValueString);
        // Types without a period gather under the null key, in the order of their enum values. A
        // new type without a period has to be added here.
        Assert.Equal([LimitedEventType.Invalid, LimitedEventType.GrowthPackage, LimitedEventType.Halloween], kinds[null]);
        Assert.Equal([LimitedEventType.CollaborationDungeon, LimitedEventType.Summer], kinds[nameof(EventInfo.CollaborationDungeonEventInfo)]);
        // One key is null. The rest must match the properties in number, so a period that no event
        // type leads to fails the test.
        Assert.Equal(typeof(EventInfo).GetProperties().Length, kinds.Count - 1);
    }

    [Fact]
    public void An_event_ends_at_its_end()
    {
        UTCDateTime begin = new(2017, 5, 1), end = new(2017, 5, 2);
        EventTimeInfo period = new() { EventBeginTime = begin, EventEndTime = end };
        // The begin belongs to the period and the end doesn't: one tick before the end is still
        // active, the end itself is not.
        Assert.Equal([false, true, true, false], new[] { begin.AddTicks(-1), begin, end.AddTicks(-1), end }.Select(period.IsEventActivated));
    }

    /// <summary>
    /// An own amount of -1 means none and gives the global 5, but 0 is a real amount and stays.
    /// Taiwan gets 5 although the Japanese and American amounts are both 8.
    /// </summary>
    [Theory]
    [InlineData(BuildType.Japan, -1, 5)]
    [InlineData(BuildType.Japan, 0, 0)]
    [InlineData(BuildType.America, 8, 8)]
    [InlineData(BuildType.Taiwan, 8, 5)]
    public void An_edition_without_its_own_reward_gives_the_global_one(BuildType edition, int own, int amount) =>
        Assert.Equal(amount, new QuestSpec { RewardAmountGLB = 5, RewardAmountJPN = own, RewardAmountNA = own }.RewardAmount(edition));

    [Fact]
    public void Quests_may_ask_for_a_hero()
    {
        List<HeroSpec> party = [new() { SetID = 3 }, new() { SetID = 4 }];
        // A request that names no hero is met even by a null party. One that names a hero needs a
        // member with that SetID, so a null party fails it.
        Assert.True(new PubActingRequestSpec().CheckUsingHero(null));
        Assert.True(new PubActingRequestSpec { UsingHeroSetID = 4 }.CheckUsingHero(party));
        Assert.False(new PubActingRequestSpec { UsingHeroSetID = 5 }.CheckUsingHero(party));
        Assert.False(new PubActingRequestSpec { UsingHeroSetID = 5 }.CheckUsingHero(null));
    }

    [Fact]
    public void Each_slot_takes_one_kind_of_item()
    {
        IEnumerable<ItemSubCategory> slots = ItemGenEnumExtentions.SubCategoryList.Where(kind => kind.ToSlotType() != ItemSlotType.NoEquip);
        // The slots must come out as 0 up to MAX - 1, each once and in rising order, so the order
        // of SubCategoryList matters too. MAX is the count and no slot.
        Assert.Equal(Enumerable.Range(0, (int)ItemSlotType.MAX), slots.Select(kind => (int)kind.ToSlotType()));
    }
}

/*
 * Builds a large account in memory, by default with 600 heroes and 1,000 items. One Random with a
 * fixed seed serves the heroes first and then the items, so each call gives the same values. An
 * added or moved draw changes all that are drawn after it.
 */
namespace Quillmoor.Bench;

/// <summary>The account of somebody who has played for long.</summary>
public static class SampleAccount
{
    public static AccountInfo Create(int heroes = 600, int items = 1000)
    {
        Random random = new(1);
        return new AccountInfo
        {
            accountId = "5f2c7a10",
            name = "Kim 김",
            HeroInventory = Enumerable.Range(1, heroes).ToDictionary(i => $"{i}", i => Hero(i, random)),
            EquipItemInventory = Enumerable.Range(1, items).ToDictionary(i => $"{i}", i => Item(i, random)),
        };
    }

    /// <summary>
    /// Every tenth hero carries two packed pieces, so 600 heroes bring 120 items beside those of
    /// the inventory. The names run from Knight_00 to Knight_89, the levels from 1 to 60, as the
    /// upper bound of Next is left out.
    /// </summary>
    private static HeroInfo Hero(int id, Random random) => new()
    {
        InstanceID = 7_000_000_000 + id,
        UniqueName = $"Knight_{random.Next(90):00}",
        CurrentLevel = random.Next(1, 61),
        CurrentExp = random.Next(),
        LastDungeonTimeString = "2017-05-01T00:30:00Z",
        HiredTimeStampString = "2017-04-01T00:30:00Z",
        EquipmentsPacked = id % 10 == 0 ? [Item(id, random), Item(id, random)] : [],
        HeroSkill = new() { SkillLevel = 3, ActiveSkillNames = ["Slash_01"], PassiveSkillIDs = [11, 12] },
        AcquiredTime = new UTCDateTime(2017, 4, 1).AddSeconds(id),
    };

    private static ItemInfo Item(int id, Random random) => new()
    {
        Id = 8_000_000_000 + id,
        BaseItemIndex = random.Next(5000),
        Options = [random.Next(900), random.Next(900), 0],
        OptionValues = [random.NextSingle(), random.Next(50), 0],
        OptionFixed = [true, false, false],
        StackCount = 1,
        MainValueFactor = random.NextSingle(),
        AcquiredTime = new UTCDateTime(2017, 4, 1).AddSeconds(id),
    };
}

/*
 * Checks that the rivals drawn in both arenas have a strength near the player's own. The
 * constructor sets the clock to a season of the first grade; each test then makes a preset account
 * and builds the arena fields straight on the realm, with weekly ladders. Strength is the sum of
 * the heroes' battle power, and the bounds are factors of it. As rivals are drawn by chance, the
 * tests check all that a draw gives, and often draw several times.
 */
using Quillmoor.Server.Presets;

namespace Quillmoor.Server.Tests;

public sealed class RivalTests : RealmTest
{
    /// <summary>
    /// One week for each grade. Moving the clock by a multiple of this leads back to the same
    /// grade.
    /// </summary>
    private const int SeasonOfFirstGrade = 11, DaysOfAllGrades = HonorArenaRules.Grades * GameCalendar.WeekDays;

    /// <summary>
    /// The season's number counts weeks from the epoch, and one day is added to its beginning.
    /// </summary>
    private readonly DateTimeOffset neighboursMoveIn =
        new(GameCalendar.Epoch.AddDays(HonorArenaRules.NumberOf(SeasonOfFirstGrade) * GameCalendar.WeekDays + 1));

    /// <summary>
    /// xUnit makes a new object for each case, so each starts at this time, whatever the case
    /// before did to the clock.
    /// </summary>
    public RivalTests() => clock.Now = neighboursMoveIn;

    /// <summary>
    /// On the first day, and a month, a year and two years later, always in a season of the first grade, and whomever chance gives to all of them.
    /// </summary>
    /// <param name="least">Of a rival's power beside the player's. A new inn has four heroes, and meets five.</param>
    /// <param name="mostOfHonor">In the honor arena, where the player chooses.</param>
    [Theory]
    [InlineData(AccountPreset.New, 1.2, 1.6, 2)]
    [InlineData(AccountPreset.Mid, .9, 1.2, 1.8)]
    [InlineData(AccountPreset.Late, .9, 1.2, 1.45)]
    public void Rivals_are_near_the_players_strength_on_any_date(AccountPreset preset, double least, double most, double mostOfHonor)
    {
        long id = 0;
        // Only the number is kept, and the player is looked up again in each later step.
        Do(_ => id = PresetAccount.Make(Realm, "preset", preset).UserId);
        foreach (int rounds in (int[])[0, 1, 11, 21])
        {
            clock.Now = neighboursMoveIn.AddDays(rounds * DaysOfAllGrades);
            Do(_ =>
            {
                Player player = Realm.Players[id];
                ArenaField arena = new(Realm, nameof(RetryDungeonType.Arena), LadderOf(RetryDungeonType.Arena));
                // The party on record counts. Without one it is all the heroes together, which is
                // why a new inn's four heroes set the measure.
                int power = arena.RecordOf(player).Party?.Power ?? PowerOf(player.Heroes);
                Assert.All(Enumerable.Range(0, 10).Select(_ => arena.DrawOpponent(new(id, 0, 0), power)),
                    rival => Assert.InRange(PowerOf(rival.Party), power * least, power * most));

                HonorArenaField honor = new(Realm, nameof(RetryDungeonType.HonorArena), LadderOf(RetryDungeonType.HonorArena));
                // Taken while everybody is at home, and used again below after the strongest have
                // gone.
                int best = PowerOf(honor.BestOf(player.Heroes));
                Assert.All(honor.DrawCandidates(player, last: []), rival => Assert.InRange(PowerOf(rival.Party), best * least, best * mostOfHonor));

                // Sending the strongest away brings nobody weaker.
                Realm.Runs.Drop(player);
                // The run of the round before has just been dropped, so its heroes are free again
                // and can be chosen here.
                List<HeroInfo> strongest = honor.BestOf(Realm.Roster.Free(player));
                Realm.Runs.Enter(player, PartyType.ScenarioDungeon, "", strongest.Select(hero => hero.InstanceID), 0, 0);
                // Still measured by the full strength: rivals fitted only to those left at home
                // would fall below the range.
                Assert.All(honor.DrawCandidates(player, last: []), rival => Assert.InRange(PowerOf(rival.Party), best * least, best * mostOfHonor));
            });
        }
    }

    [Fact]
    public void Gear_taken_off_for_a_refresh_brings_nobody_weaker_until_its_wearers_have_left()
    {
        Do(_ =>
        {
            Player player = PresetAccount.Make(Realm, "preset", AccountPreset.Late);
            HonorArenaField honor = new(Realm, nameof(RetryDungeonType.HonorArena), LadderOf(RetryDungeonType.HonorArena));
            // The record keeps its heroes with the gear they had then, so their power stays the
            // same while the player's heroes are undressed below.
            HeroInfo[] sent = honor.RecordOf(player).Party!.Heroes;
            foreach (HeroInfo hero in player.Heroes)
            {
                for (int slot = 0; slot < hero.EquipmentsPacked.Count; slot++) Realm.Inventory.TakeOff(player, hero, slot);
            }

            int left = PowerOf(honor.BestOf(player.Heroes));
            // Makes sure that the two powers lie far enough apart, as otherwise the next check
            // could pass with either.
            Assert.True(left < PowerOf(sent) * .9);
            // The recorded party still sets the measure while its heroes are with the player.
            AssertRivalsOf(PowerOf(sent));
            // Once they are gone, the record no longer counts, and the best of those who remain
            // do.
            foreach (HeroInfo hero in sent) player.Heroes.Remove(hero.InstanceID);
            AssertRivalsOf(PowerOf(honor.BestOf(player.Heroes)));

            // Ten draws give several candidates each, and all of them are checked together.
            void AssertRivalsOf(int power) => Assert.All(Enumerable.Range(0, 10).SelectMany(_ => honor.DrawCandidates(player, last: [])),
                rival => Assert.InRange(PowerOf(rival.Party), power * .9, power * 1.45));
        });
    }

    private Ladder LadderOf(RetryDungeonType kind) => new(Realm, kind.ToString(), GameCalendar.WeekDays);

    /// <summary>
    /// Counts gear and level through StatsOf, and gives 0 for nobody.
    /// </summary>
    private int PowerOf(IEnumerable<HeroInfo> heroes) => heroes.Sum(hero => Realm.Tables.StatsOf(hero).BattlePower());
}

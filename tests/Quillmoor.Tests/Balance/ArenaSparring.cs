/*
 * Measures how a ready-made account fares in a row of arena fights. FightInRow opens the arena
 * once and then goes round: begin a fight, measure it, show the result, ask for the next opponent.
 * Both arenas share this loop; the honor arena adds the choice of a rival before each fight.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.Balance;

/// <summary>A ready-made account fights whom the arena offers, with automatic skills and tickets that never run out.</summary>
public static class ArenaSparring
{
    private static readonly DateTimeOffset FirstGradeSeason = Start.AddDays(14);

    /// <param name="isHonor">In the honor arena, in a season for heroes of the first grade, against the weakest of the rivals.</param>
    public static List<(bool IsWon, double Seconds, double OpponentShare)> FightInRow(AccountPreset preset, int seed, int count, bool isHonor = false)
    {
        using PlayedGame played = new(seed: seed);
        if (isHonor) played.Clock.Now = FirstGradeSeason;
        played.StartOn("device");
        played.EnterAs(preset, (_, player) => AutoSkillRules.Set(player.Account, StageType.Pvp, isOn: true));
        EmptyTheInn();
        if (isHonor) UiWinHonorArena.Create();
        else UiWinArena.Create();
        Play("tap FightButton", "tap EnterButton");
        List<(bool, double, double)> fights = [];
        while (true)
        {
            if (isHonor) ChooseWeakestRival();
            Until(() => IsInBattle);
            played.OnServer((realm, player) => realm.ArenaTickets.Refill(player, isHonor));
            // Taken before the first blow. Foes of 30,000 against friends of 40,000 give a share
            // of .75.
            double begun = GameTime.Now, share = Power(Dungeon.AllEnemyList) / Power(Dungeon.AllFriendList);
            // The parts are evaluated from left to right, so the fight is over before its seconds
            // are read.
            fights.Add((FightToTheEnd(), GameTime.Now - begun, share));
            Dungeon.SendReturnToInnInfo();
            ArenaResultWindow result = Await<ArenaResultWindow>();
            // Checked after a fight was added, so count must be at least 1.
            if (fights.Count == count) return fights;
            result.OnClickFindNextPlayer();
        }
    }

    private static void ChooseWeakestRival()
    {
        // The label groups its digits, as in "12,345", which a plain parse would refuse.
        Await<UIWinPopUpHonorArenaMatchingList>().EnemyList.Select(place => place.GetItem())
            .MinBy(row => int.Parse(row.PowerLabel.Text, NumberStyles.AllowThousands, CultureInfo.InvariantCulture))!.OnClicked();
        Play("tap UIWinPopUpHonorArenaMatchingList/EnterButton");
    }

    private static double Power(List<HeroActor> side) => PartyPowerProcedure.GetPartyPower(side.Select(body => body.HeroData));
}

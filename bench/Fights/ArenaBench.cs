using Hearth;
using Orvane.Base.Common.Rules;
using Orvane.Network.API.Definitions.PacketInfo;
using Orvane.Network.API.Definitions.Types;
using Quillmoor.Tests;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Bench;

/// <summary>The ready-made accounts fight whom the arena offers them, with automatic skills, and should win a little more often than not.</summary>
internal static class ArenaBench
{
    private const int Seeds = 3, FightsInRow = 10;
    private const double LeastWon = .55, MostWon = .7;

    public static void Run()
    {
        foreach (AccountPreset preset in (AccountPreset[])[AccountPreset.Mid, AccountPreset.Late])
        {
            List<(bool IsWon, double Seconds)> fights = [.. Enumerable.Range(1, Seeds).SelectMany(seed => FightInRow(preset, seed))];
            double won = (double)fights.Count(fight => fight.IsWon) / fights.Count, seconds = fights.Average(fight => fight.Seconds);
            Console.WriteLine(FormattableString.Invariant($"  arena, {preset}: {won:0%} of {fights.Count} fights won in {seconds:0} s each, ")
                + FormattableString.Invariant($"of {LeastWon:0%} to {MostWon:0%}, {Measure.Verdict(won is >= LeastWon and <= MostWon)}"));
        }
    }

    private static List<(bool, double)> FightInRow(AccountPreset preset, int seed)
    {
        using PlayedGame played = new(seed: seed);
        played.StartOn("device");
        played.EnterAs(preset, (_, player) => AutoSkillRules.Set(player.Account, StageType.Pvp, isOn: true));
        EmptyTheInn();
        UiWinArena.Create();
        Play("tap FightButton", "tap EnterButton");
        List<(bool, double)> fights = [];
        while (true)
        {
            Until(() => IsInBattle);
            played.OnServer((realm, player) => realm.ArenaTickets.Refill(player, isHonor: false));
            double begun = GameTime.Now;
            fights.Add((FightToTheEnd(), GameTime.Now - begun));
            Dungeon.SendReturnToInnInfo();
            UiWinPopupArenaResult result = Await<UiWinPopupArenaResult>();
            if (fights.Count == FightsInRow) return fights;
            result.OnClickFindNextPlayer();
        }
    }
}

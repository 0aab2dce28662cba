/*
 * Takes a bet in medals, draws the marks and pays each winning line. Play first checks the bet,
 * then uses up free-spin credit before it charges the wallet, and only then draws. The credit
 * lives in the player's "freespins" record, so it carries over from one bet to the next.
 */
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Quillmoor.Server.Families;

/// <summary>
/// The slot machine. A free spin is kept as credit, worth the bet that won it: it can't be played for higher stakes, and if the machine
/// is closed before its turn, it pays for the next bet.
/// </summary>
internal sealed class SlotMachineFamily(Realm realm) : Family(realm)
{
    [Operation("/gameroom/enterslotmachine")]
    public GameRoomSlotMachineEnterInfo Enter(Player player) => new() { PossessionMedal = Wallet.Balance(player, CostType.Medal) };

    [Operation("/gameroom/slotmachineplay")]
    public GameRoomBetResponseInfo Play(Player player, GameRoomBetRequestInfo bet)
    {
        Require.Present(Floors.Find(player, LevelType.GameRoom), ServerFailureType.NoLevel);
        Require.That(SlotMachineRules.Stakes.Contains(bet.BetMedalCount), ServerFailureType.InvalidMoneyAmount);
        Require.That(bet.SelectLine is { Length: SlotMachineRules.LineCount });
        // The cost is built on the declared count, so it must match the lines that are switched
        // on.
        Require.That(bet.BetLineCount > 0 && bet.BetLineCount == bet.SelectLine.Count(isOn => isOn));

        FreeSpins free = player.Record<FreeSpins>("freespins");
        // With a stake of 10 on 3 lines the cost is 30; a credit of 20 leaves a charge of 10, and
        // a credit of 50 leaves none.
        int cost = bet.BetMedalCount * bet.BetLineCount, charge = Math.Max(0, cost - free.Credit);
        // A bet sent as free is refused if the credit doesn't cover all of it.
        Require.That(charge == 0 || !bet.NoCharge, ServerFailureType.GameRoom_NoMedal);
        Wallet.Pay(player, CostType.Medal, charge);
        // Takes off just the part that the credit paid, so it can't fall below zero.
        free.Credit -= cost - charge;

        ArcadeSlotSpec[] marks = [.. Enumerable.Range(0, SlotMachineRules.MarkCount).Select(_ => DrawMark())];
        // Keeps one entry for each line, in order; null stands for a line that is off or has no
        // match.
        ArcadeSlotSpec?[] wins = [.. bet.SelectLine.Select((isOn, line) => isOn ? SlotMachineRules.Match(marks, line) : null)];
        foreach (ArcadeSlotSpec mark in wins.OfType<ArcadeSlotSpec>())
        {
            (CostType currency, int amount) = SlotMachineRules.PrizeOf(mark, bet.BetMedalCount);
            // Each winning line of this kind adds the whole cost of the bet, not only its own
            // stake.
            if (mark.BonusType == BonusType.FreeSpin) free.Credit += cost;
            else Wallet.Earn(player, currency, amount);
        }

        return new()
        {
            UseMedalCount = charge,
            SelectMarkSpec = marks,
            RewardSpec = wins,
            PossessionMedal = Wallet.Balance(player, CostType.Medal),
        };
    }

    private ArcadeSlotSpec DrawMark() => Rewards.Draw(Tables.ArcadeSlots.SpecList, mark => mark.Frequency);

    private sealed class FreeSpins
    {
        public int Credit;
    }
}

/*
 * Clears a stage several times at once without a battle. UseTicket takes stamina and tickets
 * first, then rewards each ticket through Runs and searches for guerrilla dungeons.
 */
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Families;

/// <summary>A ticket and a stage's stamina bring what one more clear of it would, except the heroes' experience.</summary>
internal sealed class DungeonTicketFamily(Realm realm) : Family(realm)
{
    [Operation("/scenariodungeon/useticket")]
    public ScenarioDungeonUseTicketPermitInfo UseTicket(Player player, ScenarioDungeonUseTicketInfo request)
    {
        AccountInfo account = player.Account;
        Require.That(account.ClearedScenarioDungeonStageNames.Contains(request.TargetStageSpec), ServerFailureType.ScenarioDungeonStageNotCleared);
        ScenarioDungeonStageSpec stage = Tables.ScenarioStages[request.TargetStageSpec];
        int owned = Inventory.Count(player, SharedConstants.DungeonTicketBaseIndex);
        // Someone without tickets is always refused, since no number is both at least 1 and at
        // most 0.
        int count = Require.InRange(request.TicketCount, 1, owned, ServerFailureType.ScenarioDungeon_NotEnoughTicket);
        // Multiplied as long and capped: 60,000 times 50,000 would overflow an int, and a wrapped
        // product could turn negative.
        Wallet.Pay(player, CostType.Stamina, int.CreateSaturating((long)stage.RequireActingpower * count));
        Inventory.Take(player, SharedConstants.DungeonTicketBaseIndex, count);
        Runs.RememberEntered(player, stage);
        Runs.ReportClear(player, stage, members: []);

        // Put into a list at once, because running the query again would pay again. Each ticket
        // draws its own spoils.
        List<Spoils> sweeps = [.. Enumerable.Range(0, count).Select(_ => Runs.Reward(player, run: null, Runs.SpoilsOf(stage)))];
        (string found, int finds) = Realm.GuerrillaFinds.Search(player, stage, count);
        return new()
        {
            TicketCount = count,
            AccountExp = sweeps[0].AccountExp,
            GoldReward = sweeps[0].Gold,
            ItemRewards = sweeps.ConvertAll(sweep => sweep.Items),
            GuerrillaDungeonFound = found,
            GuerrillaDungeonFoundCount = finds,
        };
    }
}

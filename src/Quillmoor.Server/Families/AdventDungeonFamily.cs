/*
 * Runs the stages of an advent and pays for them. Enter checks the phase and the stage, takes
 * stamina or tickets and opens a run; Return closes the run, grants its rewards, notes the stage
 * as cleared and adds points, and steps of points that are crossed send mail. Cleared stages and
 * points lie on the account, while Visit remembers which advent they belong to, so that CatchUp
 * can clear them when another opens.
 */
using System.Globalization;
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Families;

/// <summary>The stages of an advent and the steps of its points. A party that is inside when it ends is still paid.</summary>
internal sealed class AdventDungeonFamily(Realm realm) : Family(realm)
{
    private const PartyType Mode = PartyType.AdventDungeon;

    /// <summary>
    /// An account without a list gets an empty one; the methods below use it without a check for
    /// null.
    /// </summary>
    public override void Prepare(Player player) => Tables.AdventStages.DropLost(player.Account.ClearedAdventDungeonStageNames ??= []);

    /// <summary>Quests, stages and points begin anew with each advent. Tickets are kept.</summary>
    public override void CatchUp(Player player)
    {
        Visit visit = player.Record<Visit>("advent");
        string opened = Tables.Advent.LatestRun(Clock.Now)?.AdventOpenDate ?? "";
        // A new record holds null, which does not count as another advent: progress already on the
        // account stays, and just the date is noted.
        bool isAnother = visit.Opened is not null && visit.Opened != opened;
        // The first condition serves a player who was away and returns while the next advent is
        // itself in preparation; the status alone would not end the old one.
        if (isAnother || Tables.Advent.StatusAt(Clock.Now) != AdventStatus.Prepare) Realm.AdventPreparation.End(player);
        if (isAnother)
        {
            player.Account.AdventQuestInfo = new() { ClearedQuests = [], CurrentQuest = new() };
            player.Account.ClearedAdventDungeonStageNames = [];
            player.Account.adventpoint = 0;
        }
        // Noted after the comparison, so that the next call finds the same date and does not clear
        // again.
        visit.Opened = opened;
    }

    public override void DescribeRun(Player player, Run run, RetryDungeonInfo info)
    {
        // Runs of other modes leave the info untouched.
        if (run.Type == Mode) info.Type = RetryDungeonType.AdventDungeon;
    }

    [Operation("/adventdungeon/enter")]
    public AdventDungeonEnterPermitInfo Enter(Player player, AdventDungeonEnterInfo request)
    {
        Require.That(Tables.Advent.StatusAt(Clock.Now) == AdventStatus.Dungeon, ServerFailureType.AdventDungeon_NotOpenedDungeon);
        // Searched among the stages of the present group, so the name of a stage from another
        // group is refused like an unknown one.
        AdventDungeonStageSpec stage = Require.Present(
            Tables.AdventStages.StagesOf(Tables.Advent.GroupAt(Clock.Now)).Find(row => row.UniqueName == request.TargetStageSpec),
            ServerFailureType.AdventDungeon_NotOpenedDungeon);
        Require.That(IsOpen(player, stage), ServerFailureType.AdventDungeon_NotOpenedDungeon);

        // Tickets replace stamina. With a ticket the run costs 0 stamina and RequireActingticket
        // tickets; without one it costs RequireActingpower and no ticket.
        int stamina = request.IsUseTicket ? 0 : stage.RequireActingpower;
        if (request.IsUseTicket) Inventory.Take(player, SharedConstants.AdventTicketBaseIndex, stage.RequireActingticket);
        Run run = Runs.Enter(player, Mode, stage.UniqueName, request.PartyMembers, stamina, request.HelpItemUniqueIndex);
        return new() { PartyID = run.Id, UsedAP = stamina, AdventPoint = stage.RewardPoint };
    }

    [Operation("/adventdungeon/rebirth")]
    public void Rebirth(Player player, AdventDungeonRebirthInfo request) => Runs.Rebirth(player, Mode, request.PartyID, request.UseGem);

    [Operation("/adventdungeon/return")]
    public AdventDungeonReturnPermitInfo Return(Player player, AdventDungeonReturnInfo request)
    {
        Run? run = Runs.Return(player, Mode, request.PartyID);
        // No run, a defeat or a stage not cleared ends here without reward. The member list is
        // empty when there is no run.
        if (run is null || run.IsDefeated() || !request.IsCleared) return new() { PartyID = request.PartyID, PartyMembers = run?.Members ?? [] };

        // Taken from the run, not from the present group, so the stage that was entered is paid
        // even if the advent has changed since.
        AdventDungeonStageSpec stage = (AdventDungeonStageSpec)Tables.AdventStages.FindByName(run.Stage);
        Spoils spoils = Runs.Reward(player, run, new(stage.RewardGold, stage.PlayerExpReward, stage.HeroExpReward, Items: []));
        List<string> cleared = player.Account.ClearedAdventDungeonStageNames;
        // A stage may be cleared again and earns points each time, but its name is listed once.
        if (!cleared.Contains(stage.UniqueName)) cleared.Add(stage.UniqueName);
        EarnPoints(player, stage);
        return new()
        {
            PartyID = run.Id,
            PartyMembers = run.Members,
            TotalGold = spoils.Gold,
            TotalAccountExp = spoils.AccountExp,
            TotalHeroExp = spoils.HeroExp,
            TotalAdventPoint = stage.RewardPoint,
        };
    }

    /// <summary>
    /// The first stage is open to all, and the test for it comes first because it has no
    /// predecessor to look up. Stage index 5 needs the stage of index 4 cleared.
    /// </summary>
    private bool IsOpen(Player player, AdventDungeonStageSpec stage) => Tables.AdventStages.IsFirst(stage)
        || player.Account.ClearedAdventDungeonStageNames.Contains(Tables.AdventStages.FindByIndex(stage.StageIndex - 1).UniqueName);

    private void EarnPoints(Player player, AdventDungeonStageSpec stage)
    {
        // Kept from before the earning, to tell the steps crossed now from those reached earlier.
        long before = player.Account.adventpoint;
        Wallet.EarnAdventPoints(player, stage.RewardPoint);
        foreach (AdventRewardSpec step in Tables.AdventRewards.AllSpecs.Where(step => step.RewardGroupID == stage.GroupID))
        {
            // When the total goes from 90 to 120, steps at 100 and 120 are paid now; one at 90 was
            // reached before, and one at 121 must wait.
            if (step.AchievePoint <= before || step.AchievePoint > player.Account.adventpoint) continue;
            Send(player, step.RewardType1, step.Value1);
            Send(player, step.RewardType2, step.Value2);
        }
    }

    /// <summary>
    /// A step has two rewards, and None marks one that is not used. Kinds not named below are
    /// items: the value is the item's number, and one is sent.
    /// </summary>
    private void Send(Player player, AdventRewardType kind, string value)
    {
        if (kind == AdventRewardType.None) return;
        (string mail, Goods goods) = kind switch
        {
            AdventRewardType.Gold => (SharedConstants.MailType_AdventPointReward_Gold, Goods.Of(CostType.Gold, Number())),
            AdventRewardType.Gem => (SharedConstants.MailType_AdventPointReward_Gem, Goods.Of(CostType.Gem, Number())),
            AdventRewardType.Mileage => (SharedConstants.MailType_AdventPointReward_Mileage, Goods.Of(CostType.Mileage, Number())),
            AdventRewardType.Hero => (SharedConstants.MailType_AdventPointReward_Hero, new() { Heroes = [value] }),
            _ => (SharedConstants.MailType_AdventPointReward_Item, new() { Items = Rewards.Make(Number(), count: 1) }),
        };
        Mail.Send(player, mail, goods);

        // Called just in the arms that need a number, so a hero's value stays text and is not
        // parsed.
        int Number() => int.Parse(value, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Null until CatchUp has first noted an advent for the player.
    /// </summary>
    private sealed class Visit
    {
        /// <summary>The first day of the advent to which the player's progress belongs.</summary>
        public string? Opened { get; set; }
    }
}

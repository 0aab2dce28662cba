/*
 * Opens battle stages that the player has found, while their event is running. Enter checks the
 * find and the day's limit and starts a run, Rebirth revives its party, and Return ends it and
 * pays for a win through Clear. Runs keeps the battle itself, while the account holds the found
 * stages and the clears left today. Hot time lifts the limit and multiplies the gold, judged by
 * the present on entering and by the run on returning.
 */
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Families;

/// <summary>The stages that a player has found: a few clears a day, and any number, for more gold, begun in the hot time.</summary>
internal sealed class GuerrillaDungeonFamily(Realm realm) : Family(realm)
{
    private const PartyType Mode = PartyType.GuerrillaDungeon;

    /// <summary>The client can't list a stage that its table doesn't know.</summary>
    public override void Prepare(Player player)
    {
        Dictionary<string, GuerrillaDungeonOpenInfo> found = player.Account.GuerrillaDungeonOpenInfo;
        foreach ((string key, GuerrillaDungeonOpenInfo stage) in found)
        {
            // Removing entries while walking a Dictionary is allowed in current .NET, so no copy
            // of the keys is needed.
            if (!Tables.GuerrillaStages.Contains(stage.StageSpecName)) found.Remove(key);
        }
    }

    public override void CatchUp(Player player)
    {
        AccountInfo account = player.Account;
        if (Clock.IsToday(account.LastGuerrillaClearLimitCountResetTime)) return;
        // Sets the full number and doesn't add to it, so clears left from yesterday are lost.
        account.GuerrillaDungeonClearLimitCount = Tables.Constants.MaxGuerrillaDungeonClearCount;
        account.LastGuerrillaClearLimitCountResetTime = Clock.Now;
    }

    public override void DescribeRun(Player player, Run run, RetryDungeonInfo info)
    {
        // Runs of other modes must keep the type that their own family gives them.
        if (run.Type == Mode) info.Type = RetryDungeonType.GuerrillaDungeon;
    }

    [Operation("/guerrilladungeon/enter")]
    public GuerrillaDungeonEnterPermitInfo Enter(Player player, GuerrillaDungeonEnterInfo request)
    {
        AccountInfo account = player.Account;
        Require.That(Realm.GuerrillaFinds.IsEventRunning, ServerFailureType.GuerrillaDungeon_NotOpenedEvent);
        // ContainsKey throws on null, so a missing name is turned into an empty one and refused
        // like any stage not found.
        Require.That(account.GuerrillaDungeonOpenInfo.ContainsKey(request.TargetStageSpec ?? ""),
            ServerFailureType.GuerrillaDungeon_NotOpenedDungeon);
        // There is no run yet, so the boost is asked for without one; Clear passes the run.
        bool isHotTime = Runs.EventValueFor(run: null, LimitedEventType.GuerrillaGoldBoost) > 0;
        // Entering takes nothing from the limit, and in hot time even a limit of 0 lets the player
        // in.
        Require.That(isHotTime || account.GuerrillaDungeonClearLimitCount > 0, ServerFailureType.GuerrillaDungeon_ClearCountLimited);

        StageSpec stage = Tables.GuerrillaStages.FindByName(request.TargetStageSpec!);
        Run run = Runs.Enter(player, Mode, stage.UniqueName, request.PartyMembers, stage.RequireActingpower, request.HelpItemUniqueIndex);
        account.RecentlyEnteredGuerrillaDungeon = stage.UniqueName;
        // Counts each entry, whether the run is won or lost.
        Progress.Report(player, QuestSpec.MissionTypes.GuerrillaDungeonPlayCount);
        return new() { PartyID = run.Id };
    }

    [Operation("/guerrilladungeon/rebirth")]
    public void Rebirth(Player player, GuerrillaDungeonRebirthInfo request) => Runs.Rebirth(player, Mode, request.PartyID, request.UseGem);

    [Operation("/guerrilladungeon/return")]
    public GuerrillaDungeonReturnPermitInfo Return(Player player, GuerrillaDungeonReturnInfo request)
    {
        Run? run = Runs.Return(player, Mode, request.PartyID);
        // A missing or lost run pays 0 and skips Clear, so it costs neither a clear nor the find.
        int gold = run is null || run.IsDefeated() ? 0 : Clear(player, run);
        return new()
        {
            PartyID = request.PartyID,
            PartyMembers = run?.Members ?? [],
            TotalGold = gold,
            ClearCountLimit = player.Account.GuerrillaDungeonClearLimitCount,
        };
    }

    /// <returns>The gold that was paid.</returns>
    private int Clear(Player player, Run run)
    {
        AccountInfo account = player.Account;
        GuerrillaDungeonStageSpec stage = (GuerrillaDungeonStageSpec)Tables.GuerrillaStages.FindByName(run.Stage);
        int gold = stage.RewardGold, factor = Runs.EventValueFor(run, LimitedEventType.GuerrillaGoldBoost);
        // A reward of 500 with factor 3 pays 1500 and leaves the limit alone. With factor 0 it
        // pays 500 and takes one clear, so 2 become 1, but never fewer than 0.
        if (factor > 0) gold *= factor;
        else account.GuerrillaDungeonClearLimitCount = Math.Max(0, account.GuerrillaDungeonClearLimitCount - 1);
        // The find is used up only by a win, in hot time too, so a lost stage can be tried again.
        account.GuerrillaDungeonOpenInfo.UseFind(stage.UniqueName);
        Wallet.Earn(player, CostType.Gold, gold);
        return gold;
    }
}

/*
 * Keeps the parties by instance ID, and ties each to its members' busy state and to the event that
 * tells of its return. LoadFromServer and StartExploration both enter a party through
 * RegisterExploration; finishing and cancelling both let it go through Release. A party whose time
 * is up stays in PartiesInExploration until then.
 */
namespace Quillmoor;

/// <summary>The parties that are out exploring, or back and waiting to be greeted.</summary>
public sealed class ExplorationManager
{
    /// <summary>
    /// From instance ID to the index of the return event. A party that was already back when
    /// registered has no entry.
    /// </summary>
    private readonly Dictionary<long, long> returns = [];

    public Dictionary<long, ExplorationInfo> PartiesInExploration { get; } = [];

    public void LoadFromServer(AccountInfo info) => info.PartiesInExploration?.ForEach(RegisterExploration);

    /// <summary>
    /// Add throws on an ID that is already there, so a party must be released before it can be
    /// registered again.
    /// </summary>
    public void RegisterExploration(ExplorationInfo info)
    {
        PartiesInExploration.Add(info.InstanceID, info);
        JobProcedure.SetBusy(MembersOf(info), info.InstanceID, HeroActionType.Exploration);
        // Already back: its heroes stay busy until it is greeted, but there is no return left to
        // announce.
        if (info.EndTime <= TimeManager.Now) return;
        returns[info.InstanceID] = Game.RealTimeEventManager.RegisterInstantEvent(info.EndTime, TellOfReturn);
    }

    /// <summary>
    /// Being an iterator, it pays and registers only when it is first run, not when it is called.
    /// </summary>
    public IEnumerator<Wait> StartExploration(ExplorationInfo newExplorationInfo, IEnumerator<Wait> pushParty)
    {
        if (Game.PlayerData.AccountData.IsExplorationTutoCleared) AccountProcedure.Pay(CostType.Gold, newExplorationInfo.UsedGold);
        RegisterExploration(newExplorationInfo);
        foreach (HeroData hero in MembersOf(newExplorationInfo))
        {
            if (hero.Actor is not { } body) continue;
            EffectProcedure.CreateDisappearEffect(body.Position);
            HeroProcedure.RemoveHeroActorOnly(hero);
        }

        // Comes after the registration, since a push such as OpenPortalAndPushParty looks the
        // party up and ends at once without one.
        yield return Wait.For(pushParty);
    }

    public void FinishExplorationAndShowResultWindow(
        long explorationId, ExplorationResultInfo result, IEnumerator<Wait> returnParty, IEnumerator<Wait> pushParty)
    {
        // Has to come before Release, which removes the entry. An unknown ID throws here.
        ExplorationInfo info = PartiesInExploration[explorationId];
        ExplorationSpec spec = Game.ExplorationSpec.GetSpec(info.ExplorationIndex);
        List<HeroData> members = MembersOf(info);
        int learnt = MasteryPointProcedure.Teach(members, HeroMasteryType.Exploration, result.EarnedExplorationPoint);
        DeedProcedure.Report(Deed.Explored(spec, members.Select(hero => hero.HeroSpec)));
        Release(explorationId);
        UiWinPopUpExplorationResult.Create(result, learnt, spec, info.PartyMembers, returnParty, pushParty);
    }

    /// <summary>They only wait to be greeted.</summary>
    public void BringAllBack()
    {
        // With its end at its start, a trip has no length and counts as over.
        foreach (ExplorationInfo info in PartiesInExploration.Values) info.EndTime = info.StartedTime;
        TellOfReturn();
    }

    /// <summary>Gold and help item are gone.</summary>
    public void CancelExploration(long explorationId) => Release(explorationId);

    /// <summary>The party at this spot, whatever its difficulty.</summary>
    public ExplorationInfo? FindDungeonPartyInfo(int explorationIndex) => PartiesInExploration.Values.FirstOrDefault(
        info => ExplorationSpecManager.SpotOf(info.ExplorationIndex) == ExplorationSpecManager.SpotOf(explorationIndex));

    /// <summary>What a party that sets off now may bring home.</summary>
    public static ItemDropSetSpec? FindsAt(ExplorationSpec spot) =>
        Game.ItemDropSetManager.FindById(ExplorationSpecManager.DropSetAt(spot, Game.EventInfo, TimeManager.Now));

    /// <summary>What a party needs, after the help of the guild's map room.</summary>
    public static int RequireExplorationPoint(int masteryPoint)
    {
        const GuildFloorType floor = GuildFloorType.ExplorationManage;
        // Without a guild, floor data or this floor, the points stay as they are.
        if (Game.PlayerData.GuildDataManager.Info?.FloorStatus?.GetValueOrDefault(floor) is not { } status) return masteryPoint;
        int percent = Game.GuildReinforceSpecManager.FindByFloorTypeAndLevel(floor, status.Level)?.ReinforceValue ?? 0;
        return ExplorationSpecManager.RequiredPoints(masteryPoint, percent);
    }

    /// <summary>
    /// A 0 in PartyMembers stands for no hero and is left out.
    /// </summary>
    public static List<HeroData> MembersOf(ExplorationInfo info) => JobProcedure.FindWorkers(info.PartyMembers.Where(id => id != 0));

    private static void TellOfReturn() => UiSoundManager.Instance?.PlayJobDone();

    private void Release(long explorationId)
    {
        if (returns.Remove(explorationId, out long eventIndex)) Game.RealTimeEventManager.DeregisterEvent(eventIndex, removeAlreadyFired: true);
        // The members are found through the entry, so it can be removed only afterwards.
        JobProcedure.SetIdle(MembersOf(PartiesInExploration[explorationId]), HeroActionType.Exploration);
        PartiesInExploration.Remove(explorationId);
    }
}

/*
 * Fits the shared ProductionManager to alchemy by supplying the network calls, the account's
 * party, the mastery, the mission type and the result window. Jobs from the server become
 * AlchemyLabor through LaborOf, on loading as well as after a start. The Send methods only send
 * and hand the answer to the callback they were given.
 */
namespace Quillmoor;

public sealed class AlchemyDataManager()
    : ProductionManager<AlchemyLabor>(LevelType.Shop, HeroActionType.Alchemy, HeroLaborEventType.AlchemyItem, BoostWorkType.Alchemy)
{
    protected override HeroLaborEventParty? Party
    {
        get => Account.AlchemyParty;
        set => Account.AlchemyParty = value;
    }

    protected override HeroMasteryType Mastery => HeroMasteryType.Alchemy;

    protected override PubRareRequestMissionType Mission => PubRareRequestMissionType.Alchemy;

    /// <summary>
    /// Unpacking comes first because HasRecipe tests the labor; jobs that fail the test are not
    /// restored.
    /// </summary>
    public void LoadFromServer(AccountInfo info) => Restore(info.AlchemyProductionInfo.Values.Select(LaborOf).Where(HasRecipe));

    protected override void SendStart(List<long> workerIds, int specIndex, int count, Action<AlchemyLabor> started) =>
        Game.Network.Alchemy.StartProduction(
            new() { WorkersID = workerIds, SpecIndex = specIndex, Count = count }, job => started(LaborOf(job)));

    /// <summary>
    /// The gem price is read from the labor at the moment the request is built.
    /// </summary>
    protected override void SendComplete(AlchemyLabor labor, Action<ProductInfo> completed) => Game.Network.Alchemy.CompleteProduction(
        new() { WorkInstanceID = labor.InstanceID, UseGem = labor.ImmediateEndRequireGemCost }, completed.Invoke);

    protected override void SendCancel(AlchemyLabor labor, Action cancelled) =>
        Game.Network.Alchemy.CancelProduction(new() { WorkInstanceID = labor.InstanceID }, _ => cancelled());

    protected override void SendBoost(AlchemyLabor labor, Action boosted) =>
        Game.Network.Alchemy.BoostProduction(new() { WorkInstanceID = labor.InstanceID }, _ => boosted());

    /// <summary>
    /// Adds 1 for each call, however many batches the job makes.
    /// </summary>
    protected override void OnStarted()
    {
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.AlchemyLaborPlayCount, 1);
        MenuItemNewIconControlProcedure.UpdateShop();
    }

    protected override void ShowResult(AlchemyLabor labor, ItemInstance product, int learnt) =>
        UiWinPopUpAlchemyResult.Create(labor, product, learnt);

    private static AlchemyLabor LaborOf(AlchemyProductionInfo job) => Unpack(job, job.SpecIndex);
}

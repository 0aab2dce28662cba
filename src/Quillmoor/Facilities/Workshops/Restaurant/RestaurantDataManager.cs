/*
 * Connects the restaurant's jobs to its network calls and player data. The base class runs the
 * life of a job and calls back here to send requests, choose materials, count missions and show
 * the result. Server records become jobs through LaborOf, both on loading and when a start is
 * answered, so both paths fill the same fields.
 */
namespace Quillmoor;

public sealed class RestaurantDataManager()
    : ProductionManager<RestaurantLabor>(LevelType.Restaurant, HeroActionType.Cooking, HeroLaborEventType.CookingFood, BoostWorkType.Cook)
{
    protected override HeroLaborEventParty? Party
    {
        get => Account.CookParty;
        set => Account.CookParty = value;
    }

    protected override HeroMasteryType Mastery => HeroMasteryType.Cook;

    protected override PubRareRequestMissionType Mission => PubRareRequestMissionType.Restaurant;

    /// <summary>
    /// HasRecipe logs and drops records whose recipe is missing, so the rest can rely on Spec.
    /// </summary>
    public void LoadFromServer(AccountInfo info) => Restore(info.RestaurantProductionInfo.Values.Select(LaborOf).Where(HasRecipe));

    protected override void SendStart(List<long> workerIds, int specIndex, int count, Action<RestaurantLabor> started) =>
        Game.Network.Restaurant.StartProduction(
            new() { WorkersID = workerIds, RestaurantSpecIndex = specIndex, Count = count }, job => started(LaborOf(job)));

    /// <summary>
    /// Sends the gem price as computed here, but CompleteWork pays the UseGem of the reply.
    /// </summary>
    protected override void SendComplete(RestaurantLabor labor, Action<ProductInfo> completed) => Game.Network.Restaurant.CompleteProduction(
        new() { WorkInstanceID = labor.InstanceID, UseGem = labor.ImmediateEndRequireGemCost }, completed.Invoke);

    protected override void SendCancel(RestaurantLabor labor, Action cancelled) =>
        Game.Network.Restaurant.CancelProduction(new() { WorkInstanceID = labor.InstanceID }, _ =>
        {
            // Ends the job and runs the caller's callback before the mailbox is refreshed.
            cancelled();
            Game.PlayerData.MailBox.UpdateNow();
        });

    protected override void SendBoost(RestaurantLabor labor, Action boosted) =>
        Game.Network.Restaurant.BoostProduction(new() { WorkInstanceID = labor.InstanceID }, _ =>
        {
            boosted();
            Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.RestaurantLaborAccelerationCount, 1);
        });

    /// <summary>
    /// Runs once the server has begun the job. The flag stays on the job, where UiRestaurantItem
    /// reads it to refuse a cancel. Quest items replace the recipe's own materials, and AddWork
    /// multiplies either by the batches: 2 of an item for 3 batches takes 6.
    /// </summary>
    protected override IEnumerable<(int Item, int Count)> ChooseMaterials(RestaurantLabor labor)
    {
        labor.isUseQuestItem = MainQuestQuestItemChecker.IsUseQuestItem(labor.Spec!);
        return labor.isUseQuestItem ? UiRequiredMaterialsHolder.QuestItems : base.ChooseMaterials(labor);
    }

    protected override void OnStarted()
    {
        // Counts one start, however many batches the job has.
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.RestaurantLaborPlayCount, 1);
        MenuItemNewIconControlProcedure.UpdateRestaurantRoom();
    }

    protected override void ShowResult(RestaurantLabor labor, ItemInstance product, int learnt) =>
        UiWinPopUpCookResult.Create(labor, product, learnt);

    private static RestaurantLabor LaborOf(RestaurantProductionInfo job) => Unpack(job, job.WorkSpecIndex);
}

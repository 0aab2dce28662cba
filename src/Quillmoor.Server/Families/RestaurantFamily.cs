/*
 * Runs the inn's cooking jobs on top of the shared ProductionJobs base. The operations turn a
 * request into a call of Produce, Collect, Cancel or Boost, and some report quest progress first;
 * the overrides tell the base which records, recipes, limits and failure codes belong to cooking.
 * A waiting quest order replaces the materials of a dish, and a cancelled job can lead to those
 * items being mailed again.
 */
namespace Quillmoor.Server.Families;

internal sealed class RestaurantFamily(Realm realm)
    : ProductionJobs<RestaurantProductionInfo, RestaurantProductInfo>(realm, WorkType.Cook, LevelType.Restaurant, HeroMasteryType.Cook)
{
    protected override PubRareRequestMissionType Mission => PubRareRequestMissionType.Restaurant;

    protected override ServerFailureType WrongRecipe => ServerFailureType.Restaurant_WrongProductionSpec;

    protected override ServerFailureType WrongCount => ServerFailureType.Restaurant_WrongCountRequest;

    [Operation("/restaurant/start")]
    public RestaurantProductionInfo Start(Player player, StartRestaurantProductionRequestInfo request)
    {
        Progress.Report(player, QuestSpec.MissionTypes.RestaurantLaborPlayCount);
        return Produce(player, new() { WorkSpecIndex = request.RestaurantSpecIndex, WorkersID = request.WorkersID, Count = request.Count });
    }

    [Operation("/restaurant/complete")]
    public RestaurantProductInfo Complete(Player player, CompleteRestaurantProductionRequestInfo request) =>
        Collect(player, request.WorkInstanceID);

    [Operation("/restaurant/cancel")]
    public RestaurantProductInfo Cancel(Player player, CancelRestaurantProductionRequestInfo request)
    {
        // The long argument picks the base's overload. It has to run first, because the
        // replacement below does nothing while a job is still listed.
        RestaurantProductInfo freed = Cancel(player, request.WorkInstanceID);
        ReplaceLostQuestItems(player);
        return freed;
    }

    [Operation("/restaurant/boost")]
    public RestaurantProductInfo Boost(Player player, BoostRestaurantProductionRequestInfo request)
    {
        Progress.Report(player, QuestSpec.MissionTypes.RestaurantLaborAccelerationCount);
        return Boost(player, request.WorkInstanceID, BoostWorkType.Cook, ServerFailureType.InvalidBoostRequest_Cook);
    }

    protected override Dictionary<long, RestaurantProductionInfo> RecordsOf(Player player) => player.Account.RestaurantProductionInfo;

    protected override RecipeSpec? RecipeOf(RestaurantProductionInfo job) => Tables.Restaurant.FindByIndex(job.WorkSpecIndex);

    /// <summary>
    /// A room level without a row gives null, not zero.
    /// </summary>
    protected override int? MostBatches(int roomLevel) => Tables.RestaurantReinforce.Find(roomLevel)?.MakeCount;

    protected override bool IsOffered(RecipeSpec recipe) =>
        Tables.Restaurant.AvailableSpec(Tables.Calendar.EventsAt(Clock.Now), onlyOpened: true, Clock.Now).Contains(recipe);

    /// <summary>
    /// Only null falls back to the recipe's own materials.
    /// </summary>
    protected override List<(int Item, int Count)> MaterialsOf(Player player, RecipeSpec recipe) =>
        QuestItemsOf(player) ?? base.MaterialsOf(player, recipe);

    /// <summary>What every dish is made of while the main quest still waits for one; otherwise null.</summary>
    private List<(int Item, int Count)>? QuestItemsOf(Player player) =>
        Progress.QuestMaterialsFor(player, new Deed(PubRareRequestMissionType.Restaurant));

    /// <summary>Nothing else brings the quest's items again, and without them nothing could be cooked any more.</summary>
    private void ReplaceLostQuestItems(Player player)
    {
        // A job still running, or no quest waiting for a dish, means there is nothing to replace.
        if (JobsOf(player).Any() || QuestItemsOf(player) is not { } needed) return;

        // Mails only the shortfall: with 3 needed and 1 in the bag, 2 are made; with 5 in the bag,
        // Max turns -2 into 0.
        List<ItemInfo> lost = [.. needed.SelectMany(need => Rewards.Make(need.Item, Math.Max(0, need.Count - Inventory.Count(player, need.Item))))];
        if (lost.Count > 0) Mail.Send(player, SharedConstants.MailType_QuestItemReturned, new Goods { Items = lost });
    }
}

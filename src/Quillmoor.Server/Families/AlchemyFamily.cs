/*
 * Lets players start, collect, cancel and boost alchemy work. The course of a job lies in the base
 * class ProductionJobs; the operations here unpack the requests and pass them on, and the
 * overrides supply what differs for alchemy: the error codes, the player's jobs, the recipes and
 * the limit on batches.
 */
namespace Quillmoor.Server.Families;

internal sealed class AlchemyFamily(Realm realm)
    : ProductionJobs<AlchemyProductionInfo, AlchemyProductInfo>(realm, WorkType.Alchemy, LevelType.Shop, HeroMasteryType.Alchemy)
{
    protected override PubRareRequestMissionType Mission => PubRareRequestMissionType.Alchemy;

    protected override ServerFailureType WrongRecipe => ServerFailureType.Alchemy_WrongProductionSpec;

    protected override ServerFailureType WrongCount => ServerFailureType.Alchemy_WrongCountRequest;

    [Operation("/alchemy/start")]
    public AlchemyProductionInfo Start(Player player, StartAlchemyProductionRequestInfo request)
    {
        Progress.Report(player, QuestSpec.MissionTypes.AlchemyLaborPlayCount);
        // Carries over just the three values that the client chooses.
        return Produce(player, new() { SpecIndex = request.SpecIndex, WorkersID = request.WorkersID, Count = request.Count });
    }

    [Operation("/alchemy/complete")]
    public AlchemyProductInfo Complete(Player player, CompleteAlchemyProductionRequestInfo request) => Collect(player, request.WorkInstanceID);

    /// <summary>
    /// The second argument is an id, not a request, so this calls the base class's Cancel and not
    /// itself. Boost does likewise.
    /// </summary>
    [Operation("/alchemy/cancel")]
    public AlchemyProductInfo Cancel(Player player, CancelAlchemyProductionRequestInfo request) => Cancel(player, request.WorkInstanceID);

    [Operation("/alchemy/boost")]
    public AlchemyProductInfo Boost(Player player, BoostAlchemyProductionRequestInfo request) =>
        Boost(player, request.WorkInstanceID, BoostWorkType.Alchemy, ServerFailureType.InvalidBoostRequest_Alchemy);

    protected override Dictionary<long, AlchemyProductionInfo> RecordsOf(Player player) => player.Account.AlchemyProductionInfo;

    protected override RecipeSpec? RecipeOf(AlchemyProductionInfo job) => Tables.Alchemy.FindByIndex(job.SpecIndex);

    /// <summary>
    /// Null when the table has no row for the room's level, which is not the same as a limit of 0.
    /// </summary>
    protected override int? MostBatches(int roomLevel) => Tables.AlchemyReinforce.Find(roomLevel)?.MakeCount;

    /// <summary>
    /// A recipe that the tables mark as not open cannot be chosen.
    /// </summary>
    protected override bool IsOffered(RecipeSpec recipe) => recipe.IsOpen;
}

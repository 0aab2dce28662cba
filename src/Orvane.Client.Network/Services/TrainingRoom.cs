/*
 * Wraps the arguments of each action on a hero in a request object and posts it under
 * /trainingroom with RequestWithLoading. Reinforcement, evolution and skill enhancement answer
 * with a permit and accept a failover. The training calls take none, and know a training by its
 * hero's id, which cancelling and completing send again.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Makes heroes stronger: reinforcement, evolution, skills and training.</summary>
public class TrainingRoom(RawClientRequestHelper client)
{
    public void Reinforce(long heroID, int newLevel, Dictionary<int, int> materials, CallbackDelegate<TrainingRoomReinforcePermitInfo>? callback,
        FailoverDelegate? failOver = null) => client.RequestWithLoading("/trainingroom/reinforce",
            new TrainingRoomReinforceRequestInfo { HeroId = heroID, NewReinforceLevel = newLevel, Materials = materials }, callback, failOver);

    public void Evolution(long heroID, CallbackDelegate<TrainingRoomEvolutionPermitInfo>? callback, FailoverDelegate? failOver = null) =>
        client.RequestWithLoading("/trainingroom/evolution", new TrainingRoomEvolutionRequestInfo { HeroId = heroID }, callback, failOver);

    /// <summary>
    /// Both ids are of type long, so swapped arguments still compile: the hero to enhance comes
    /// first, the one that is consumed second.
    /// </summary>
    public void SkillEnhance(long heroID, long consumedHeroId, CallbackDelegate<TrainingRoomSkillEnhancePermitInfo>? callback,
        FailoverDelegate? failOver = null) => client.RequestWithLoading("/trainingroom/skillenhance",
            new TrainingRoomSkillEnhanceRequestInfo { HeroId = heroID, ConsumedHeroId = consumedHeroId }, callback, failOver);

    /// <summary>
    /// The index travels in a property spelled SacreCrowIndex, which is the request type's own name
    /// for it.
    /// </summary>
    public void StartTraining(long heroID, int scareCrowIndex, CallbackDelegate<HeroTrainingInfo>? callback) =>
        client.RequestWithLoading("/trainingroom/starttraining",
            new TrainingRoomStartTrainingRequestInfo { SacreCrowIndex = scareCrowIndex, HeroId = heroID }, callback);

    public void CancelTraining(long heroID, CallbackDelegate? callback) =>
        client.RequestWithLoading("/trainingroom/canceltraining", new TrainingRoomCancelTrainingRequestInfo { HeroId = heroID }, callback);

    public void CompleteTraining(long heroID, int gemCost, CallbackDelegate? callback) =>
        client.RequestWithLoading("/trainingroom/completetraining",
            new TrainingRoomCompleteTrainingRequestInfo { HeroId = heroID, GemCost = gemCost }, callback);
}

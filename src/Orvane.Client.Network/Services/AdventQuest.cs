/*
 * Reports the start and the completion of an advent quest to the server and keeps no quest state
 * itself.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The quests that go with advent dungeons.</summary>
public class AdventQuest(RawClientRequestHelper client)
{
    public void StartAdventQuest(StartAdventQuestInfo requestInfo, CallbackDelegate? callback) =>
        client.RequestWithLoading("/adventquest/start", requestInfo, callback);

    /// <summary>
    /// Only completion brings data back; the callback of StartAdventQuest merely signals the reply.
    /// </summary>
    public void CompleteAdventQuest(CompleteAdventQuestInfo requestInfo, CallbackDelegate<CompleteAdventQuestResultInfo>? callback) =>
        client.RequestWithLoading("/adventquest/complete", requestInfo, callback);
}

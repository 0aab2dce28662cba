/*
 * Checks that client and server hold the same trainings, comparing only the pair of ScareCrowIndex
 * and TraineeId of each job.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class TrainingMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server) => check.SameEntries(
        "trainings",
        client.TrainingDataManager.GetTrainingInfoList().Select(job => (job.ScareCrowIndex, job.TraineeId)),
        server.Account.TrainingRoomInfo.Values.Select(job => (job.ScareCrowIndex, job.TraineeId)));
}

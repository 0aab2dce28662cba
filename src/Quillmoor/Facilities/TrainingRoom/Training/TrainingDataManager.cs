/*
 * Keeps the trainings by dummy number and brings the heroes' busy state in line with them.
 * Starting, cancelling and completing send a request first; payment, map and heroes change only in
 * the callback of the server's answer. LoadFromServer fills the map and starts an endless loop
 * that looks for free places in the room and gives each to a random hero in training who has no
 * body. The map says who trains, the two TraineeData only who is seen, so a hero can leave the
 * room while its training goes on.
 */
using Orvane.Client.Network.Services;

namespace Quillmoor;

/// <summary>The running trainings. Two of the trainees at a time are seen in the room.</summary>
public sealed partial class TrainingDataManager
{
    private const float RotationSeconds = 5;

    private readonly TraineeData trainee1 = new(lineIndex: 0), trainee2 = new(lineIndex: 3);

    /// <summary>By the number of the dummy.</summary>
    public Dictionary<int, HeroTrainingInfo> ScareCrowMap { get; } = [];

    private static TrainingRoom Server => Game.NetworkEnvironment.NetworkAPI.TrainingRoom;

    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    /// <summary>
    /// The room's level has to be there before this runs, as AddTraining logs an error and drops
    /// the training without it.
    /// </summary>
    public void LoadFromServer(AccountInfo info)
    {
        ScareCrowMap.Clear();
        foreach (HeroTrainingInfo training in info.TrainingRoomInfo.Values) AddTraining(training);
        Game.Run(TraineeRotationUpdator());
    }

    /// <summary>
    /// Gives a new list, so a caller may go through it while trainings are added or removed.
    /// </summary>
    public List<HeroTrainingInfo> GetTrainingInfoList() => [.. ScareCrowMap.Values];

    public HeroTrainingInfo? GetTrainingInfo(int scareCrowIndex) => ScareCrowMap.GetValueOrDefault(scareCrowIndex);

    /// <summary>Among the dummies of the room's level; null when all are taken.</summary>
    public int? FindFreeDummy()
    {
        // Takes the lowest free number: with dummies 0 and 2 taken out of four, the answer is 1.
        for (int dummy = 0; dummy < TrainingRoomProcedure.CurrentSpec.MaxTraineeCount; dummy++)
            if (!ScareCrowMap.ContainsKey(dummy)) return dummy;
        return null;
    }

    /// <summary>Where in the room the hero practises; 0 also for one who is not shown.</summary>
    public int GetTrainingLineIndex(HeroData hero) => SlotOf(hero)?.LineIndex ?? 0;

    public HeroData? GetTrainingTarget(HeroData hero) => SlotOf(hero)?.TrainingTarget;

    /// <param name="index">0 for the first place, anything else for the second.</param>
    public TraineeData GetTrainee(int index) => index == 0 ? trainee1 : trainee2;

    /// <summary>Sends a shown trainee away; its training goes on.</summary>
    public void RemoveTrainee(HeroData trainee) => SlotOf(trainee)?.FinishTraining();

    public void StartNewTraining(long traineeId, int scareCrowIndex, Action? refreshUiCallback) =>
        Server.StartTraining(traineeId, scareCrowIndex, info =>
        {
            // Pays the sums that the server reports as used, not those of the local spec.
            AccountProcedure.Pay(CostType.Gold, info.UsedGold);
            AccountProcedure.Pay(CostType.Stamina, info.UsedStamina);
            AddTraining(info);
            MenuItemNewIconControlProcedure.UpdateTrainingRoom();
            refreshUiCallback?.Invoke();
        });

    public void CancelTraining(long traineeId, Action? refreshUiCallback) => Server.CancelTraining(traineeId, () =>
    {
        RemoveTraining(traineeId);
        refreshUiCallback?.Invoke();
    });

    /// <param name="callback">Grants the experience; the hero is idle by then.</param>
    public void CompleteTraining(long traineeId, int gemCost, Action? callback) =>
        Server.CompleteTraining(traineeId, gemCost, () =>
        {
            AccountProcedure.Pay(CostType.Gem, gemCost);
            RemoveTraining(traineeId);
            TrainingRoomProcedure.ReportProgress(WorkNames.Training);
            callback?.Invoke();
        });

    private TraineeData? SlotOf(HeroData hero) => trainee1.Trainee == hero ? trainee1 : trainee2.Trainee == hero ? trainee2 : null;

    private void AddTraining(HeroTrainingInfo info)
    {
        // Unless exactly one hero is found for the ID, the training is left out without a message.
        if (JobProcedure.FindWorkers([info.TraineeId]) is not [var hero]) return;
        // The room is tested first, so the map stays as it is when there is no room. For a number
        // that is already taken, TryAdd keeps the earlier training.
        if (TrainingRoomProcedure.Room is not { } room || !ScareCrowMap.TryAdd(info.ScareCrowIndex, info))
        {
            LoggerQM.Error($"A training names the dummy {info.ScareCrowIndex}, which is not there or not free.");
            return;
        }

        // The hero is made busy before it is sent away from the level it stands in. The rotation
        // passes over it for as long as it still has a body there.
        JobProcedure.SetBusy([hero], room.InstanceID, HeroActionType.InTraining);
        if (hero.Actor is { ContainingLevel: not null })
            hero.SetInterrupt(TacticsContext.InterruptFlagType.EscapeToSafePosition, ClientConstants.Tactics_InnLeavingRun);
    }

    private void RemoveTraining(long traineeId)
    {
        // Without a training for this ID nothing changes, so a second call does no harm.
        if (ScareCrowMap.Values.FirstOrDefault(training => training.TraineeId == traineeId) is not { } info) return;

        HeroData hero = Heroes.FindById(traineeId);
        RemoveTrainee(hero);
        JobProcedure.SetIdle([hero], HeroActionType.InTraining);
        ScareCrowMap.Remove(info.ScareCrowIndex);
        MenuItemNewIconControlProcedure.RemoveWork(traineeId);
    }

    private IEnumerator<Wait> TraineeRotationUpdator()
    {
        TraineeData[] slots = [trainee1, trainee2];
        while (true)
        {
            // StartTraining sets Trainee at once, before the second place is looked at, so SlotOf
            // keeps the same hero from being chosen for both.
            foreach (TraineeData slot in slots)
                if (slot.Trainee is null && SelectRandomNewTraineeForShowing() is { } hero) slot.StartTraining(hero);
            yield return Wait.Seconds(RotationSeconds);
        }
    }

    private HeroData? SelectRandomNewTraineeForShowing()
    {
        if (ScareCrowMap.Count == 0) return null;

        // OfType drops the nulls of heroes who are not found. Those already at a place, or with a
        // body anywhere, are left out.
        List<HeroData> waiting = [.. ScareCrowMap.Values.Select(training => Heroes.TryFindById(training.TraineeId)).OfType<HeroData>()
            .Where(hero => SlotOf(hero) is null && HasNoBody(hero))];
        return waiting.Count == 0 ? null : waiting[Game.RandomGenerator.Next(waiting.Count)];
    }

    /// <summary>
    /// Creating a body takes time, so a test of Actor alone would let a second one be started while
    /// the first is on its way.
    /// </summary>
    private static bool HasNoBody(HeroData hero) => !hero.Actor.Exists() && !hero.IsCreatingByInnHeroCountManager && !Heroes.IsCreatingActor(hero);
}

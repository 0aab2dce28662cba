/*
 * Puts one hero at one dummy of the training room for a fixed time and pays out experience at the
 * end. Start checks the request, then hands the inherited Start a callback that charges the player
 * and builds the job with Record. Complete and Cancel find the job again through TrainingOf, by
 * the hero's id. Running jobs live in the account's TrainingRoomInfo under the dummy's index, and
 * the overrides are how the base class reads and changes them.
 */
namespace Quillmoor.Server.Families;

/// <summary>Heroes who train at the dummies for experience.</summary>
internal sealed class TrainingFamily(Realm realm) : Jobs<HeroTrainingInfo>(realm, WorkType.Training)
{
    [Operation("/trainingroom/starttraining")]
    public HeroTrainingInfo Start(Player player, TrainingRoomStartTrainingRequestInfo request)
    {
        TrainingRoomSpec room = RoomOf(player);
        Progress.RequireOpened(player, MainQuestLockContentType.TrainingRoom_Trn);
        // Dummies count from zero: a room for 3 trainees has 0, 1 and 2.
        int dummy = Require.InRange(request.SacreCrowIndex, 0, room.MaxTraineeCount - 1, ServerFailureType.TrainingRoom_NoSpecForSuchLevel);
        Require.That(!player.Account.TrainingRoomInfo.ContainsKey(dummy), ServerFailureType.TrainingRoom_BusyScareCrow);

        return Start(player, [request.HeroId], heroes =>
        {
            // Comes before both payments, so that a hero who can learn no more costs nothing. Only
            // one id is passed in, hence heroes[0].
            Require.That(heroes[0].CurrentLevel < Roster.SpecOf(heroes[0]).MaxLevel, ServerFailureType.InvalidHero);
            Wallet.Pay(player, CostType.Gold, room.RequireGold);
            Wallet.Pay(player, CostType.Stamina, room.RequireStamina);
            return Record(room, dummy, request.HeroId, Clock.Now);
        });
    }

    /// <summary>The experience is that of the room as it is now, which is what the client adds.</summary>
    [Operation("/trainingroom/completetraining")]
    public void Complete(Player player, TrainingRoomCompleteTrainingRequestInfo request)
    {
        // Goes first, so that a hero without a job, or a finish that throws, earns no experience.
        FinishAtPriceSent(player, TrainingOf(player, request.HeroId), request.GemCost);
        Roster.AddExperience(player, Roster.Find(player, request.HeroId), RoomOf(player).TrainingExp);
        Progress.Report(player, new Deed(PubRareRequestMissionType.Training, WorkNames.Training));
    }

    [Operation("/trainingroom/canceltraining")]
    public void Cancel(Player player, TrainingRoomCancelTrainingRequestInfo request) => Cancel(player, TrainingOf(player, request.HeroId));

    /// <summary>
    /// Keeps the level and the costs of the moment of starting, whatever happens to the room later.
    /// With a running time of 600 seconds, a start at 12:00 gives a finish at 12:10.
    /// </summary>
    public static HeroTrainingInfo Record(TrainingRoomSpec room, int dummy, long heroId, UTCDateTime start) => new()
    {
        ScareCrowIndex = dummy,
        TraineeId = heroId,
        TrainingRoomLevel = room.TrainingRoomLevel,
        StartTime = start,
        FinishTime = start.AddSeconds(room.RunningTimeSec),
        UsedGold = room.RequireGold,
        UsedStamina = room.RequireStamina,
    };

    protected override IEnumerable<HeroTrainingInfo> JobsOf(Player player) => player.Account.TrainingRoomInfo.Values;

    protected override void Add(Player player, HeroTrainingInfo job) => player.Account.TrainingRoomInfo.Add(job.ScareCrowIndex, job);

    protected override void Remove(Player player, HeroTrainingInfo job) => player.Account.TrainingRoomInfo.RemoveValue(job);

    protected override IEnumerable<long> WorkersOf(HeroTrainingInfo job) => [job.TraineeId];

    protected override UTCDateTime FinishTimeOf(HeroTrainingInfo job) => job.FinishTime;

    protected override void SetFinishTime(HeroTrainingInfo job, UTCDateTime time) => job.FinishTime = time;

    /// <summary>
    /// The whole span from start to finish, not what is left of it. It shrinks or grows when
    /// SetFinishTime moves the end.
    /// </summary>
    protected override int PricedSecondsOf(HeroTrainingInfo job) => (int)(job.FinishTime - job.StartTime).TotalSeconds;

    private TrainingRoomSpec RoomOf(Player player) =>
        Tables.TrainingRoom.GetSpec(Require.Present(Floors.Find(player, LevelType.TrainingRoom), ServerFailureType.NoLevel).Level);

    /// <summary>
    /// Searches the values, since the key is the dummy and the client names only the hero.
    /// </summary>
    private HeroTrainingInfo TrainingOf(Player player, long heroId) =>
        Require.Present(JobsOf(player).FirstOrDefault(job => job.TraineeId == heroId), ServerFailureType.Hero_NotInTraining);
}

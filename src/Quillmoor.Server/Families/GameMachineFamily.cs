/*
 * Lets a hero play a machine for a set time and pays medals at the end. A running play sits in
 * GameMachineInfo under its machine's index, while lists with one entry per machine hold the day's
 * play counts, the recommended conditions and the last heroes. Use starts a play through the base
 * class Jobs, and Complete or Cancel ends it. BeginDay renews the counts and conditions, from
 * CatchUp when the day is over or from Reset when the client asks.
 */
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Quillmoor.Server.Families;

/// <summary>Heroes who play the machines of the game room for medals.</summary>
internal sealed class GameMachineFamily(Realm realm) : Jobs<UsingGameMachineInfo>(realm, WorkType.GameMachine)
{
    /// <summary>
    /// Length of the lists per machine, even where the room's level opens fewer machines.
    /// </summary>
    private const int Machines = SharedConstants.GameMachineMaxCount;

    public override void Prepare(Player player)
    {
        base.Prepare(player);

        // Earlier versions built every game room at level 1.
        Floors.Find(player, LevelType.GameRoom)?.Level = Floors.Find(player, LevelType.InnOwnerRoom)!.Level;
        AccountInfo account = player.Account;
        // The right length means that the lists were set up before. Otherwise all are rebuilt, and
        // BeginDay fills the list tested here, so this happens once.
        if (account.GameMachineRecommendConditionIndexList.Count == Machines) return;
        account.GameMachineRecommendConditionCheck = [.. new bool[Machines]];
        account.GameMachineRecentUseHeroId = [.. new long[Machines]];
        BeginDay(account, Clock.Now);
    }

    public override void CatchUp(Player player)
    {
        if (player.Account.GameRoomGuestInitTime <= Clock.Now) BeginDay(player.Account, Clock.Now);
    }

    /// <summary>The day has usually begun by itself; a client that is a moment early begins it.</summary>
    [Operation("/gameroom/gamemachineplaycntandrecommendconditioninitialization")]
    public GameMachineInitTimeResponseInfo Reset(Player player)
    {
        AccountInfo account = player.Account;
        // The new day is counted from its planned start, not from now. For a client one second
        // early, counting from now would lead to the same start again, and the day would begin
        // twice.
        if (account.GameRoomGuestInitTime <= Clock.Now + ServerClock.Tolerance) BeginDay(account, account.GameRoomGuestInitTime);
        // If the day isn't due, the client gets the present time and conditions unchanged.
        return new() { InitTime = account.GameRoomGuestInitTime, ArcadeGuestConditionSpecIndexList = account.GameMachineRecommendConditionIndexList };
    }

    [Operation("/gameroom/usegamemachine")]
    public UsingGameMachineInfo Use(Player player, GameMachineRequestInfo request)
    {
        AccountInfo account = player.Account;
        // Machines count from 0, so a room with 3 of them takes indexes 0 to 2.
        int last = GameMachineRules.MachineCount(RoomLevel(player)) - 1;
        int index = Require.InRange(request.GameMachineIndex, 0, last, ServerFailureType.GameRoom_InvalidGameMachine);
        ArcadeGuestSpec machine = Tables.ArcadeGuests.GetTargetArcadeGuestSpec(index);
        // A finished play blocks its machine until it is completed or cancelled. With a limit of
        // 3, a count of 2 still passes and becomes 3, and the next try is refused.
        bool isFree = !account.GameMachineInfo.ContainsKey(index) && account.GameMachinePlayCnt[index] < machine.MaxPlayCount;
        Require.That(isFree, ServerFailureType.GameRoom_Guest_BusyGameMachine);

        ArcadeGuestConditionSpec? condition = Tables.ArcadeGuestConditions.Find(account.GameMachineRecommendConditionIndexList[index]);
        UsingGameMachineInfo play = Start(player, [request.UsingHeroId], heroes => new()
        {
            GameMachineIndex = index,
            UsingHeroId = request.UsingHeroId,
            StartTime = Clock.Now,
            FinishTime = Clock.Now.AddSeconds(machine.RunningTime),
            GameMachineRecommendConditionCheck = GameMachineRules.IsRecommended(Roster.SpecOf(heroes[0]), condition),
        });
        // Counted only after Start has accepted the hero, so a refused request costs no play.
        account.GameMachinePlayCnt[index]++;
        account.GameMachineUseTime = Clock.Now;
        // The play keeps its own copy of this answer, and the reward is worked out from that copy.
        account.GameMachineRecommendConditionCheck[index] = play.GameMachineRecommendConditionCheck;
        account.GameMachineRecentUseHeroId[index] = play.UsingHeroId;
        return play;
    }

    /// <summary>The reward that the request names is not read.</summary>
    [Operation("/gameroom/completeusing")]
    public void Complete(Player player, CompleteUsingGameMachineRequestInfo request)
    {
        UsingGameMachineInfo play = PlayAt(player, request.GameMachineIndex);
        FinishAtPriceSent(player, play, request.GemCost);
        ArcadeGuestSpec machine = Tables.ArcadeGuests.GetTargetArcadeGuestSpec(play.GameMachineIndex);
        // Decided when the play began, so conditions drawn for a new day in the meantime don't
        // change the bonus.
        int bonus = play.GameMachineRecommendConditionCheck ? machine.BonusMedal : 0;
        // The bonus is added after the room's percentage: a raised reward of 110 and a bonus of 20
        // pay 130.
        Wallet.Earn(player, CostType.Medal, GameMachineRules.Reward(machine, GameMachineRules.PlusPercent(RoomLevel(player))) + bonus);
        player.Account.GameMachineRecommendConditionCheck[play.GameMachineIndex] = false;
    }

    [Operation("/gameroom/cancelusing")]
    public void Cancel(Player player, CancelUsingGameMachineRequestInfo request) => Cancel(player, PlayAt(player, request.GameMachineIndex));

    protected override IEnumerable<UsingGameMachineInfo> JobsOf(Player player) => player.Account.GameMachineInfo.Values;

    /// <summary>
    /// The index must still be free, which Use has checked before it starts the play.
    /// </summary>
    protected override void Add(Player player, UsingGameMachineInfo job) => player.Account.GameMachineInfo.Add(job.GameMachineIndex, job);

    protected override void Remove(Player player, UsingGameMachineInfo job) => player.Account.GameMachineInfo.RemoveValue(job);

    protected override IEnumerable<long> WorkersOf(UsingGameMachineInfo job) => [job.UsingHeroId];

    protected override UTCDateTime FinishTimeOf(UsingGameMachineInfo job) => job.FinishTime;

    protected override void SetFinishTime(UsingGameMachineInfo job, UTCDateTime time) => job.FinishTime = time;

    /// <summary>
    /// Prices the whole span from start to finish, not what is left: a play of 30 minutes counts as
    /// 1800 seconds. Moving the finish time changes this too.
    /// </summary>
    protected override int PricedSecondsOf(UsingGameMachineInfo job) => (int)(job.FinishTime - job.StartTime).TotalSeconds;

    private static int RoomLevel(Player player) => Require.Present(Floors.Find(player, LevelType.GameRoom), ServerFailureType.NoLevel).Level;

    /// <summary>
    /// A machine at which nobody plays is refused, for Complete and Cancel alike.
    /// </summary>
    private static UsingGameMachineInfo PlayAt(Player player, int machine) =>
        Require.Present(player.Account.GameMachineInfo.GetValueOrDefault(machine), ServerFailureType.GameRoom_Guest_NotUsingGameMachine);

    /// <summary>
    /// Leaves running plays and the recent heroes alone, so a play may last from one day into the
    /// next.
    /// </summary>
    private void BeginDay(AccountInfo account, UTCDateTime start)
    {
        account.GameMachinePlayCnt = [.. new int[Machines]];
        // Each machine draws for itself, weighted by frequency, so two can get the same condition.
        account.GameMachineRecommendConditionIndexList =
            account.GameMachinePlayCnt.ConvertAll(_ => Rewards.Draw(Tables.ArcadeGuestConditions.SpecList, row => row.Frequency).UniqueIndex);
        account.GameRoomGuestInitTime = CommonCalculator.NextDailyMissionStartTime(start);
    }
}

/*
 * Lets a hero use a bed for gold and leaves a timed buff when the stay is completed. Use checks
 * floor, bed and buff, then has the base class's Start make the job; Complete finishes the stay
 * and writes the buff, while Cancel writes none. The overrides tell the base class where stays are
 * kept, in the account's BedInfo by bed index, and how they are timed.
 */
namespace Quillmoor.Server.Families;

/// <summary>Stays in the beds, and the buffs that they leave.</summary>
internal sealed class BedroomFamily(Realm realm) : Jobs<UsingBedInfo>(realm, WorkType.Bed)
{
    public override void CatchUp(Player player)
    {
        foreach ((long heroId, BedroomBuffInfo buff) in player.Account.BedroomBuffs)
        {
            // A buff also goes when the table has no row for its bed level. One that ends exactly
            // now is kept until a later pass.
            if (buff.BuffFinishTime < Clock.Now || Tables.Bedroom.FindSpec(buff.BedLevel) is null) player.Account.BedroomBuffs.Remove(heroId);
        }
    }

    [Operation("/bedroom/use")]
    public UsingBedInfo Use(Player player, UseBedRequestInfo request)
    {
        int level = Require.Present(Floors.Find(player, LevelType.Bedroom), ServerFailureType.NoLevel).Level;
        Require.InRange(request.BedIndex, 0, SharedConstants.BedCount - 1, ServerFailureType.Bedroom_InvalidBed);
        Require.That(!player.Account.BedInfo.ContainsKey(request.BedIndex), ServerFailureType.Bedroom_BusyBed);
        BedroomBuffInfo? buff = player.Account.BedroomBuffs.GetValueOrDefault(request.UsingHeroId);
        // A buff with no more than the tolerance left counts as over, so a client whose clock is
        // slightly ahead isn't refused.
        Require.That(buff is null || buff.BuffFinishTime <= Clock.Now + ServerClock.Tolerance, ServerFailureType.Bedroom_AlreadyHasBuff);

        BedroomSpec bedroom = Tables.Bedroom.GetSpec(level);
        return Start(player, [request.UsingHeroId], _ =>
        {
            // Paid inside the callback, so the gold goes only if Start gets as far as making the
            // job.
            Wallet.Pay(player, CostType.Gold, bedroom.RequireGold);
            return new()
            {
                BedLevel = level,
                BedIndex = request.BedIndex,
                UsingHeroId = request.UsingHeroId,
                UsedGold = bedroom.RequireGold,
                StartTime = Clock.Now,
                FinishTime = Clock.Now.AddSeconds(bedroom.RunningTimeSec),
            };
        });
    }

    [Operation("/bedroom/completeusing")]
    public BedroomBuffInfo Complete(Player player, CompleteUsingBedRequestInfo request)
    {
        UsingBedInfo stay = StayIn(player, request.BedIndex);
        FinishAtPriceSent(player, stay, request.GemCost);
        Progress.Report(player, QuestSpec.MissionTypes.CompletedUsingBedCount);
        Progress.Report(player, new Deed(PubRareRequestMissionType.Bedroom));
        // The buff runs from now, not from the stay's finish time. It uses the bed level stored
        // when the stay began, so a floor upgraded meanwhile changes nothing, and it replaces any
        // older buff of this hero.
        return player.Account.BedroomBuffs[stay.UsingHeroId] = new()
        {
            BedLevel = stay.BedLevel,
            UsingHeroId = stay.UsingHeroId,
            BuffFinishTime = Clock.Now.AddSeconds(Tables.Bedroom.GetSpec(stay.BedLevel).MaintainTimeSec),
        };
    }

    [Operation("/bedroom/cancelusing")]
    public void Cancel(Player player, CancelUsingBedRequestInfo request) => Cancel(player, StayIn(player, request.BedIndex));

    protected override IEnumerable<UsingBedInfo> JobsOf(Player player) => player.Account.BedInfo.Values;

    /// <summary>
    /// Complete reads the buff's length from this row, so a stay can't end in a buff without it.
    /// </summary>
    protected override bool IsFinishable(Player player, UsingBedInfo job) => Tables.Bedroom.FindSpec(job.BedLevel) is not null;

    protected override void Add(Player player, UsingBedInfo job) => player.Account.BedInfo.Add(job.BedIndex, job);

    protected override void Remove(Player player, UsingBedInfo job) => player.Account.BedInfo.RemoveValue(job);

    protected override IEnumerable<long> WorkersOf(UsingBedInfo job) => [job.UsingHeroId];

    protected override UTCDateTime FinishTimeOf(UsingBedInfo job) => job.FinishTime;

    protected override void SetFinishTime(UsingBedInfo job, UTCDateTime time) => job.FinishTime = time;

    /// <summary>
    /// The whole length of the stay, not what is left of it: 12:00 to 12:10 gives 600 at any
    /// moment. SetFinishTime changes the result.
    /// </summary>
    protected override int PricedSecondsOf(UsingBedInfo job) => (int)(job.FinishTime - job.StartTime).TotalSeconds;

    private static UsingBedInfo StayIn(Player player, int bed) =>
        Require.Present(player.Account.BedInfo.GetValueOrDefault(bed), ServerFailureType.Bedroom_NotUsingBed);
}

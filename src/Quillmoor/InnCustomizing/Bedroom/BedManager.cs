namespace Quillmoor;

/// <summary>The beds of the inn, who sleeps in them, and who is still well rested.</summary>
public sealed class BedManager : SceneComponent
{
    /// <summary>Or all sleepers would stand in the doorway at once.</summary>
    private const float ArrivalsApartInS = 2;

    private const float SweepEveryInS = 1;

    /// <summary>By the numbers that the server gives them.</summary>
    private readonly List<Bed> beds = [];

    private Dictionary<long, BedroomBuffInfo> buffs = [];
    private float sweepTimer;

    /// <summary>Makes a bed for each place of a bedroom, the left ones first.</summary>
    public void AddBeds(Bedroom_01_Actor bedroom)
    {
        for (int i = 0; i < bedroom.BedL?.EventInits.Count; i++) beds.Add(new(bedroom, LevelFeatureType.SleepL, i));
        for (int i = 0; i < bedroom.BedR?.EventInits.Count; i++) beds.Add(new(bedroom, LevelFeatureType.SleepR, i));
    }

    public List<Bed> GetBedStates() => [.. beds];

    public void LoadFromServer(AccountInfo info)
    {
        foreach ((int index, UsingBedInfo stay) in info.BedInfo.Values.Index()) Game.Run(UseBed(stay, index * ArrivalsApartInS));
        buffs = info.BedroomBuffs;
    }

    public void RequestForUsingBed(int bedIndex, long heroId, Action? successCallback) =>
        Game.Network.BedRoom.UseBed(new() { BedIndex = bedIndex, UsingHeroId = heroId }, stay =>
        {
            AccountProcedure.Pay(CostType.Gold, stay.UsedGold);
            Game.Run(UseBed(stay, timeDelay: 0));
            MenuItemNewIconControlProcedure.UpdateBedRoom();
            successCallback?.Invoke();
        });

    /// <param name="gemCost">0 for a stay that is over.</param>
    public void RequestForLeavingBed(int bedIndex, int gemCost) =>
        Game.Network.BedRoom.CompleteUsingBed(new() { BedIndex = bedIndex, GemCost = gemCost }, buff =>
        {
            AccountProcedure.Pay(CostType.Gem, gemCost);
            buffs[buff.UsingHeroId] = buff;
            beds[bedIndex].User?.BedroomBuffControl.OnBedroomBuffAdded();
            EndStay(beds[bedIndex]);
            CountStay();
            UiWinPopUpUsingBedResult.Create(buff);
        });

    /// <summary>Gives no buff, and nothing back.</summary>
    public void RequestForCancellationUsingBed(int bedIndex, Action? successCallback) =>
        Game.Network.BedRoom.CancelUsingBed(new() { BedIndex = bedIndex }, () =>
        {
            EndStay(beds[bedIndex]);
            successCallback?.Invoke();
        });

    /// <summary>The bed is taken at once. A hero whose stay is over keeps it, but is not seen in it.</summary>
    public IEnumerator<Wait> UseBed(UsingBedInfo info, float timeDelay)
    {
        if (JobProcedure.FindWorkers([info.UsingHeroId]) is not [var hero]) yield break;
        if (beds.ElementAtOrDefault(info.BedIndex) is not { } bed)
        {
            LoggerQM.Error($"The bedroom has no bed {info.BedIndex}.");
            yield break;
        }

        Reserve(bed, hero, info);
        yield return Wait.Seconds(timeDelay);
        if (bed.FinishTime > TimeManager.Now) yield return Wait.For(BedProcedure.SendHeroToRest(hero));
    }

    /// <summary>The start is the server's, or the same rest of a stay would cost more gems after every restart.</summary>
    public void Reserve(Bed bed, HeroData hero, UsingBedInfo stay)
    {
        bed.User = hero;
        bed.BedLevel = stay.BedLevel;
        bed.StartTime = stay.StartTime;
        bed.FinishTime = stay.FinishTime;
        hero.SetUsingBed(bed);
        UpdatePlaceOf(bed);
    }

    public void LeaveTheBed(HeroData user)
    {
        if (user.UsingBed is not { } bed) return;
        bed.User = null;
        user.ClearUsingBed();
        UpdatePlaceOf(bed);
    }

    /// <summary>The room knows a bed's user by the body, which is a new one after every walk in.</summary>
    public void UpdatePlaceOf(Bed bed) => bed.Side?.SetHolder(bed.BedIndex, bed.User?.Actor);

    public BedroomBuffInfo? GetBuffInfoIfValid(long heroId) =>
        buffs.TryGetValue(heroId, out BedroomBuffInfo? buff) && buff.BuffFinishTime >= TimeManager.Now ? buff : null;

    public bool HasBedroomBuff(long heroId) => GetBuffInfoIfValid(heroId) is not null;

    /// <summary>The level of the bed in which the hero has slept.</summary>
    public int GetBedroomBuffLevel(long heroId) =>
        GetBuffInfoIfValid(heroId)?.BedLevel ?? throw new InvalidOperationException($"Target hero(id:{heroId}) has not bedroom buff.");

    /// <summary>Forgets the hero's buff.</summary>
    public void RemoveHero(long instanceID) => buffs.Remove(instanceID);

    /// <summary>A buff ends by its time alone; the sweep only tells the icons.</summary>
    protected override void EachFrame()
    {
        if ((sweepTimer += GameTime.Step) < SweepEveryInS) return;

        sweepTimer = 0;
        foreach ((long heroId, BedroomBuffInfo buff) in buffs)
        {
            HeroData? hero = Game.PlayerData.HeroManager.TryFindById(heroId);
            if (hero is not null && buff.BuffFinishTime > TimeManager.Now) continue;

            buffs.Remove(heroId);
            hero?.BedroomBuffControl.OnBedroomBuffRemoved();
        }
    }

    private static void EndStay(Bed bed)
    {
        if (bed.User is not { } hero) return;

        BedProcedure.StopResting(hero);
        MenuItemNewIconControlProcedure.RemoveWork(hero.InstanceID);
    }

    private static void CountStay()
    {
        DeedProcedure.Report(new Deed(PubRareRequestMissionType.Bedroom));
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.CompletedUsingBedCount, 1);
    }
}

namespace Quillmoor;

/// <summary>The beds of the inn and who has them. Its requests and the buff of a finished stay are still to come.</summary>
[Awaits("Inn management")]
public sealed class BedManager : SceneComponent
{
    /// <summary>Or all sleepers would stand in the doorway at once.</summary>
    private const float ArrivalsApartInS = 2;

    /// <summary>By the numbers that the server gives them.</summary>
    private readonly List<Bed> beds = [];

    /// <summary>Makes a bed for each place of a bedroom, the left ones first.</summary>
    public void AddBeds(Bedroom_01_Actor bedroom)
    {
        for (int i = 0; i < bedroom.BedL?.EventInits.Count; i++) beds.Add(new(bedroom, LevelFeatureType.SleepL, i));
        for (int i = 0; i < bedroom.BedR?.EventInits.Count; i++) beds.Add(new(bedroom, LevelFeatureType.SleepR, i));
    }

    public List<Bed> GetBedStates() => [.. beds];

    public void LoadFromServer(AccountInfo info)
    {
        foreach ((int index, UsingBedInfo stay) in info.BedInfo.Values.Index()) GameInstance.Instance.Run(UseBed(stay, index * ArrivalsApartInS));
    }

    /// <summary>The bed is taken at once. A hero whose stay is over keeps it, but is not seen in it.</summary>
    public IEnumerator<Wait> UseBed(UsingBedInfo info, float timeDelay)
    {
        HeroData hero = GameInstance.Instance.PlayerData.HeroManager.FindById(info.UsingHeroId);
        if (beds.ElementAtOrDefault(info.BedIndex) is not { } bed)
        {
            LoggerQM.Error($"The bedroom has no bed {info.BedIndex}.");
            yield break;
        }

        Reserve(bed, hero, info.BedLevel, info.FinishTime);
        yield return Wait.Seconds(timeDelay);
        if (bed.FinishTime > TimeManager.Now) yield return Wait.For(BedProcedure.SendHeroToRest(hero));
    }

    public void Reserve(Bed bed, HeroData hero, int bedLevel, UTCDateTime finishTime)
    {
        bed.User = hero;
        bed.BedLevel = bedLevel;
        bed.StartTime = TimeManager.Now;
        bed.FinishTime = finishTime;
        hero.SetUsingBed(bed);
        bed.Side?.EventStates[bed.BedIndex] = hero.Actor;
    }

    public void LeaveTheBed(HeroData user)
    {
        if (user.UsingBed is not { } bed) return;
        bed.User = null;
        user.ClearUsingBed();
        bed.Side?.EventStates[bed.BedIndex] = null;
    }

    public bool HasBedroomBuff(long heroId) => false;

    /// <summary>The level of the bed in which the hero has slept.</summary>
    public int GetBedroomBuffLevel(long heroId) => throw new InvalidOperationException($"Target hero(id:{heroId}) has not bedroom buff.");

    /// <summary>Forgets the hero's buffs.</summary>
    public void RemoveHero(long instanceID) { }
}

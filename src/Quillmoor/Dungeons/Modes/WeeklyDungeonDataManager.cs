namespace Quillmoor;

/// <summary>Today's stages, and how many of them have been cleared. Nothing runs at midnight: reading the count begins the new day.</summary>
public sealed class WeeklyDungeonDataManager
{
    private UTCDateTime weeklyDungeonClearedTime;
    private int weeklyDungeonClearedCount;

    public int WeeklyDungeonClearedCount
    {
        get
        {
            if (TimeManager.IsTheSameDate(weeklyDungeonClearedTime, TimeManager.Now)) return weeklyDungeonClearedCount;
            WeeklyDungeonListRefreshed = false;
            return weeklyDungeonClearedCount = 0;
        }
    }

    /// <summary>Today's paid refill has been used. Read the count first.</summary>
    public bool WeeklyDungeonListRefreshed { get; private set; }

    public void Init(AccountInfo info)
    {
        weeklyDungeonClearedTime = info.WeeklyDungeonClearedTime;
        weeklyDungeonClearedCount = info.WeeklyDungeonClearedCount;
        WeeklyDungeonListRefreshed = info.WeeklyDungeonListRefreshed;
    }

    public void SetClearedCount(int count) => weeklyDungeonClearedCount = count;

    /// <summary>A run that lasts past midnight is the first clear of a new day, with a refill of its own.</summary>
    public void SetClearedTime(UTCDateTime time)
    {
        if (!TimeManager.IsTheSameDate(weeklyDungeonClearedTime, time)) WeeklyDungeonListRefreshed = false;
        weeklyDungeonClearedTime = time;
    }

    public void SetListRefreshed() => WeeklyDungeonListRefreshed = true;

    public List<WeeklyDungeonStageSpec> GetStageSpecsOfTheDay() => Game.WeeklyDungeonStageSpec.StagesOf(TimeManager.Today());
}

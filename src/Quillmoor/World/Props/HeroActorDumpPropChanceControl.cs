namespace Quillmoor;

/// <summary>Stops things from falling once the server would give nothing for them. The count that decides is the server's.</summary>
public sealed class HeroActorDumpPropChanceControl
{
    private readonly Counter gold = new(DailyLimit.Gold), gems = new(DailyLimit.Gems);

    private UTCDateTime nextTrash, nextEventItem;

    /// <summary>The answer may come after the midnight that begins it.</summary>
    private static UTCDateTime Tomorrow => CommonCalculator.NextDailyMissionStartTime(Game.NetworkEnvironment.DoneAt);

    public void Init(int goldDroppedCount, int gemDroppedCount, UTCDateTime lastGoldDropTime, UTCDateTime lastGemDropTime)
    {
        gold.Set(goldDroppedCount, lastGoldDropTime);
        gems.Set(gemDroppedCount, lastGemDropTime);
    }

    public bool CanDropGold() => gold.CanDrop();

    public bool CanDropGem() => gems.CanDrop();

    public bool CanDropTrash() => TimeManager.Now >= nextTrash;

    public bool CanDropEventItem() => TimeManager.Now >= nextEventItem;

    public void AddGoldDropCount() => gold.Add();

    public void AddGemDropCount() => gems.Add();

    /// <summary>Only the server counts it, and has given the last item of the day.</summary>
    public void EndTrash() => nextTrash = Tomorrow;

    /// <inheritdoc cref="EndTrash"/>
    public void EndEventItems() => nextEventItem = Tomorrow;

    private sealed class Counter(DailyLimit limit)
    {
        private int count;
        private UTCDateTime lastTime;

        public void Set(int droppedCount, UTCDateTime lastDropTime)
        {
            count = droppedCount;
            lastTime = lastDropTime;
        }

        public void Add() => Set(count + 1, TimeManager.Now);

        /// <summary>Only a count that has reached its limit starts anew with the day.</summary>
        public bool CanDrop()
        {
            if (count < limit.Most) return true;
            UTCDateTime now = TimeManager.Now, restart = limit.RestartAfter(TimeManager.GetMidnightOfDate(now));
            if (lastTime >= restart || restart >= now) return false;
            count = 0;
            return true;
        }
    }
}

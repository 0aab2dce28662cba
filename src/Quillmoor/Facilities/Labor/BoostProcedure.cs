namespace Quillmoor;

/// <summary>The account keeps the times of the last two boosts of each kind of work.</summary>
public static class BoostProcedure
{
    public static bool IsBoostable(BoostWorkType type) => TimesOf(type)[0] <= TimeManager.Now;

    /// <summary>Applies the reply to the boost of one job.</summary>
    /// <param name="key">By which the menu's marks know the job.</param>
    /// <returns>The job's new finish time.</returns>
    public static UTCDateTime Apply(BoostWorkType type, long key, UTCDateTime finishTime)
    {
        UTCDateTime earlier = finishTime - SharedConstants.BoostGain;
        MenuItemNewIconControlProcedure.BoostWork(key, earlier);

        List<UTCDateTime> times = TimesOf(type);
        times[0] = times[1];
        times[1] = Game.NetworkEnvironment.DoneAt;
        return earlier;
    }

    private static List<UTCDateTime> TimesOf(BoostWorkType type) => Game.PlayerData.AccountData.BoostTimeController[type];
}

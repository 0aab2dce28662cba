namespace Quillmoor.Server.Players;

/// <summary>Stamina comes back a point at a time, up to the maximum of the account's level.</summary>
internal static class StaminaSupply
{
    /// <summary>Adds what has come since the last look. The next supply then lies ahead, or the client would ask without end.</summary>
    public static void Update(AccountInfo account, UTCDateTime now, GameTables tables)
    {
        TimeSpan interval = TimeSpan.FromMinutes(tables.Constants.StaminaSupplyIntervalMinutes);
        int room = Math.Max(0, tables.MaxStamina(account.level) - account.stamina);
        UTCDateTime next = account.stamina_next_supply_time;
        if (next <= now)
        {
            long supplies = (now - next).Ticks / interval.Ticks + 1;
            account.stamina += (int)Math.Min(supplies, room);
            next += interval * supplies;
        }
        account.stamina_next_supply_time = next;
    }
}

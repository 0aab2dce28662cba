/*
 * Switches the time zone and culture of the whole process and puts them back on disposal, so tests
 * that use it must not run side by side.
 */
using System.Globalization;

namespace Kestrom.Engine.Tests;

/// <summary>Puts the device into another time zone or culture until disposed.</summary>
internal sealed class DeviceSettings : IDisposable
{
    /// <summary>
    /// Both fields are filled before the constructor's body runs and so hold the earlier settings.
    /// A null zone removes the variable again.
    /// </summary>
    private readonly string? zone = Environment.GetEnvironmentVariable("TZ");
    private readonly CultureInfo culture = CultureInfo.CurrentCulture;

    public DeviceSettings(string? zone = null, string? culture = null)
    {
        if (zone is not null) SetZone(zone);
        if (culture is not null) CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(culture);
    }

    public void Dispose()
    {
        SetZone(zone);
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = culture;
    }

    private static void SetZone(string? zone)
    {
        Environment.SetEnvironmentVariable("TZ", zone);
        // TimeZoneInfo keeps the local zone in a cache and would go on using the old one.
        TimeZoneInfo.ClearCachedData();
    }
}

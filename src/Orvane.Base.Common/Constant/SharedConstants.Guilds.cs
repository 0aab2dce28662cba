namespace Orvane.Base.Common.Constant;

public partial class SharedConstants
{
    public const int MostGuildWorkers = 5;
    public const int DaysBetweenGuildNames = 30;

    /// <summary>A logo's id is its background times the factor, plus its foreground.</summary>
    public const int GuildLogoBackgroundFactor = 100, GuildLogoBackgrounds = 5, GuildLogoForegrounds = 10;

    /// <summary>Flags a guild can show; a new guild starts with the first.</summary>
    public static readonly string[] GuildCountryCodes =
        ["int", "kr", "ar", "br", "ca", "cl", "co", "ec", "id", "jp", "ph", "py", "sg", "us", "uy"];
}

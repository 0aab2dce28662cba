/*
 * Draws a guild's picture with two stacked textures and remembers what it was given. One number
 * holds both layers of a logo: divided by Factor it gives the shield, and the remainder gives the
 * emblem. A flag needs only the back texture, so the front one is made transparent. Both
 * UpdateFrom methods set that alpha, which lets one icon change between logo and flag.
 */
namespace Quillmoor;

/// <summary>Shows a guild's logo, which has two layers, or its flag, which has one.</summary>
public sealed class GuildIconHandler : SceneComponent
{
    private const int Factor = SharedConstants.GuildLogoBackgroundFactor;

    public UITexture BackgroundTexture, ForegroundTexture;

    public int LogoID { get; private set; }

    public string CountryCode { get; private set; } = "";

    public static SceneObject BuildLogo(int size) => Build("Logo", size, size);

    /// <summary>
    /// Multiplying before the whole-number division keeps the 4:3 shape: a width of 84 gives 84 * 3
    /// / 4 = 63.
    /// </summary>
    public static SceneObject BuildFlag(int width) => Build("Flag", width, width * 3 / 4);

    public static string BackgroundName(int number) => string.Format(ClientConstants.TextureNameFormat_GuildLogoBG, number);

    public static string ForegroundName(int number) => string.Format(ClientConstants.TextureNameFormat_GuildLogoFG, number);

    public static string FlagName(string countryCode) => string.Format(ClientConstants.TextureNameFormat_CountryFlag, countryCode);

    public void UpdateFrom(int logoID)
    {
        LogoID = logoID;
        ForegroundTexture.Alpha = 1;
        TextureManager logos = Game.GuildLogoTextureResourceManager;
        logos.SetTexture(BackgroundTexture, BackgroundName(logoID / Factor));
        logos.SetTexture(ForegroundTexture, ForegroundName(logoID % Factor));
    }

    /// <summary>The code comes from another player, so only a known one becomes the name of a picture.</summary>
    public void UpdateFrom(string countryCode)
    {
        // The code is kept as it came, even an unknown one; only the picture falls back to the
        // first known flag.
        CountryCode = countryCode;
        ForegroundTexture.Alpha = 0;
        string[] known = ClientConstants.AvailableGuildCountryCodes;
        string shown = known.Contains(countryCode) ? countryCode : known[0];
        Game.CountryFlagTextureResourceManager.SetTexture(BackgroundTexture, FlagName(shown));
    }

    private static SceneObject Build(string name, int width, int height)
    {
        GuildIconHandler icon = new()
        {
            BackgroundTexture = new() { Width = width, Height = height },
            ForegroundTexture = new() { Width = width, Height = height },
        };
        return new SceneObject(name) { icon, icon.BackgroundTexture, new SceneObject("Foreground") { icon.ForegroundTexture } };
    }
}

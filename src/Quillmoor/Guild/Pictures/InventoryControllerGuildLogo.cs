namespace Quillmoor;

/// <summary>The shields of guilds, or the emblems on them.</summary>
public sealed class InventoryControllerGuildLogo : InventoryControllerPicture
{
    private const int Shields = ClientConstants.MaxGuildLogoBackgroundCount, Emblems = ClientConstants.MaxGuildLogoForegroundCount;

    public static SceneObject Build(string name, bool isbg) => new InventoryControllerGuildLogo().Form(name, isbg ? Shields : Emblems);

    public void CreateListContents(bool isbg)
    {
        // An emblem fills only the middle of its picture.
        const int shield = 88, emblem = 140;
        if (isbg) ShowPictures(Enumerable.Range(0, Shields).Select(GuildIconHandler.BackgroundName), shield, shield);
        else ShowPictures(Enumerable.Range(0, Emblems).Select(GuildIconHandler.ForegroundName), emblem, emblem);
    }
}

/*
 * Offers one flag for each available country code, in the order of that array, so SelectedIndex is
 * also an index into it.
 */
namespace Quillmoor;

public sealed class InventoryControllerCountryFlag : InventoryControllerPicture
{
    private static string[] Codes => ClientConstants.AvailableGuildCountryCodes;

    public static SceneObject Build(string name) => new InventoryControllerCountryFlag().Form(name, Codes.Length);

    public void CreateListContents() => ShowPictures(Codes.Select(GuildIconHandler.FlagName), pictureWidth: 84, pictureHeight: 63);
}

/*
 * Lets the player pick a flag for the icon that the caller hands over. Create fills the list
 * before it selects the icon's present flag, since selecting needs the pictures. Until the
 * confirmation the choice lives only in FlagList; then its index is turned back into a country
 * code.
 */
namespace Quillmoor;

/// <summary>Chooses a flag. Only the confirmation changes the caller's icon.</summary>
public sealed class UiWinPopUpSelectGuildFlag : GuildFormPopUp
{
    public Label MessageLabel;
    public InventoryControllerCountryFlag FlagList;

    private GuildIconHandler flagIcon = null!;
    private Action? callback;

    private static string[] Codes => ClientConstants.AvailableGuildCountryCodes;

    public static UiWinPopUpSelectGuildFlag Create(GuildIconHandler iconHandler, Action? callback)
    {
        UiWinPopUpSelectGuildFlag window = PushTitled<UiWinPopUpSelectGuildFlag>(ConstString.UI_SelectGuildFlag);
        window.flagIcon = iconHandler;
        window.callback = callback;
        window.MessageLabel.Text = ConstString.UI_PleaseSelectGuildCountry;
        window.FlagList.CreateListContents();
        // An unknown code gives -1, which Select turns into 0: the same first flag that the icon
        // shows for such a code.
        window.FlagList.Select(Array.IndexOf(Codes, iconHandler.CountryCode));
        window.Show();
        return window;
    }

    public override void OnClickConfirmButton()
    {
        Hide();
        flagIcon.UpdateFrom(Codes[FlagList.SelectedIndex]);
        // Runs after the update, so the caller can read the new CountryCode from its icon.
        callback?.Invoke();
    }

    [Sample]
    private static void Sample() => Create(GuildSamples.Icon(), callback: null);

    [Layout("UI2/Window/Guild/WinPopUpSelectGuildFlag")]
    private static SceneObject Layout()
    {
        UiWinPopUpSelectGuildFlag win = new();
        return win.Form(
            Kit.Message("Message").Into(out win.MessageLabel),
            InventoryControllerCountryFlag.Build("Flags").Into(out win.FlagList));
    }
}

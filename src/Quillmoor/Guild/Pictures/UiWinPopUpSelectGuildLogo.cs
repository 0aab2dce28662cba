/*
 * Lets the player combine a shield and an emblem, with a preview, for the icon that the caller
 * hands over. Create splits the icon's LogoID into two numbers and selects one in each list. A tap
 * in either list puts the two choices together again and redraws PreviewIcon. The confirmation
 * writes the same combined number into the caller's icon and then calls back.
 */
namespace Quillmoor;

/// <summary>Puts a logo together. Only the confirmation changes the caller's icon.</summary>
public sealed class UiWinPopUpSelectGuildLogo : GuildFormPopUp
{
    private const int Factor = SharedConstants.GuildLogoBackgroundFactor;

    public Label PreviewTitleLabel, BGMessageLabel, FGMessageLabel;
    public GuildIconHandler PreviewIcon;
    public InventoryControllerGuildLogo BackgroundLogoList, ForegroundLogoList;

    private GuildIconHandler guildIcon = null!;
    private Action? callback;

    /// <summary>
    /// The reverse of the split in GuildIconHandler. It holds only while the emblem's index is
    /// below Factor; a larger one would run over into the shield's number.
    /// </summary>
    private int CurrentLogoID => BackgroundLogoList.SelectedIndex * Factor + ForegroundLogoList.SelectedIndex;

    public static UiWinPopUpSelectGuildLogo Create(GuildIconHandler iconHandler, Action? callback)
    {
        UiWinPopUpSelectGuildLogo window = PushTitled<UiWinPopUpSelectGuildLogo>(ConstString.UI_SelectGuildLogo);
        window.guildIcon = iconHandler;
        window.callback = callback;
        window.PreviewTitleLabel.Text = ConstString.UI_SelectGuildLogoPreview;
        window.BGMessageLabel.Text = ConstString.UI_SelectGuildLogoBG;
        window.FGMessageLabel.Text = ConstString.UI_SelectGuildLogoFG;
        window.BackgroundLogoList.CreateListContents(isbg: true);
        // Must follow CreateListContents, which supplies the pictures. A number outside the list
        // selects the first shield.
        window.BackgroundLogoList.Select(iconHandler.LogoID / Factor);
        window.BackgroundLogoList.Clicked += (_, _) => window.UpdatePreview();
        window.ForegroundLogoList.CreateListContents(isbg: false);
        window.ForegroundLogoList.Select(iconHandler.LogoID % Factor);
        window.ForegroundLogoList.Clicked += (_, _) => window.UpdatePreview();
        // Select doesn't raise Clicked, so the first preview has to be drawn here.
        window.UpdatePreview();
        window.Show();
        return window;
    }

    public override void OnClickConfirmButton()
    {
        Hide();
        guildIcon.UpdateFrom(CurrentLogoID);
        // Runs after the update, so the caller can read the new LogoID from its icon.
        callback?.Invoke();
    }

    private void UpdatePreview() => PreviewIcon.UpdateFrom(CurrentLogoID);

    [Sample]
    private static void Sample() => Create(GuildSamples.Icon(), callback: null);

    [Layout("UI2/Window/Guild/WinPopUpSelectGuildLogo")]
    private static SceneObject Layout()
    {
        const int logo = 136;
        UiWinPopUpSelectGuildLogo win = new();
        return win.Form(
            Heading("Preview title", out win.PreviewTitleLabel),
            Kit.Showcase("Preview", logo + 4, GuildIconHandler.BuildLogo(logo).Into(out win.PreviewIcon)),
            Heading("Shield title", out win.BGMessageLabel),
            InventoryControllerGuildLogo.Build("Shields", isbg: true).Into(out win.BackgroundLogoList),
            Heading("Emblem title", out win.FGMessageLabel),
            InventoryControllerGuildLogo.Build("Emblems", isbg: false).Into(out win.ForegroundLogoList));

        static SceneObject Heading(string name, out Label label) => Kit.Message(name, 23, Hue.Heading).Into(out label);
    }
}

/*
 * Changes the guild's crest, which is a logo and a flag. Create shows the present pair in the
 * crest choice, and the base class compares and sends what it holds.
 */
namespace Quillmoor;

public sealed class UiWinPopUpChangeGuildLogo : GuildSettingPopUp
{
    public GuildCrestChoice Crest;

    protected override string ChangedMessage => ConstString.UI_GuildLogoChangedMsg;

    public static UiWinPopUpChangeGuildLogo Create(GuildInfo info)
    {
        UiWinPopUpChangeGuildLogo window = PushTitled<UiWinPopUpChangeGuildLogo>(ConstString.UI_ChangeGuildLogoButton);
        window.Info = info;
        window.Crest.Show(info.LogoID, info.CountryCode);
        window.Show();
        return window;
    }

    protected override void PutChoiceInto(CreateGuildRequestInfo request)
    {
        // Both halves are read from the icons on show, so a half that was left alone goes back
        // with its old value.
        request.LogoID = Crest.GuildIcon.LogoID;
        request.CountryCode = Crest.FlagIcon.CountryCode;
    }

    [Sample]
    private static void Sample() => Create(GuildSamples.Guild);

    [Layout("UI2/Window/Guild/WinPopUpChangeGuildLogo")]
    private static SceneObject Layout()
    {
        UiWinPopUpChangeGuildLogo win = new();
        return win.Form(GuildCrestChoice.Build(Kit.PopUpInside).Into(out win.Crest));
    }
}

/*
 * Builds the settings window in two forms, the plain one and a taller one with a purchases button
 * at the foot. Both take their main contents from Settings, which stacks the choice rows, the
 * account links, the private ID card and the account buttons, and both end in the shared Layout
 * overload that adds the frame and title. Every part is bound to a window made beforehand, whose
 * fields must be filled here because its Init writes to them.
 */
namespace Quillmoor;

public sealed partial class UiWinSettingPopup
{
    private const int Height = 908, CardWidth = SettingRow.Width, Gap = 12;
    /// <summary>
    /// Two half-width buttons at -HalfX and HalfX have centres HalfWidth + 12 apart, which leaves a
    /// gap of 12 between them. ButtonPitch is 70 + 12 = 82, the step from one button row to the
    /// next.
    /// </summary>
    private const int HalfWidth = (CardWidth - Gap) / 2, HalfX = (HalfWidth + Gap) / 2, ButtonPitch = 70 + Gap, LastButtonsY = -386;

    [Layout(Template)]
    private static SceneObject Layout()
    {
        UiWinSettingPopup win = new();
        return Layout(win, Height, Settings(win));
    }

    /// <summary>For an edition that has to show what was bought: with one more button at the foot.</summary>
    [Layout(TemplateWithPurchases)]
    private static SceneObject LayoutWithPurchases()
    {
        // Half of the 82 by which this window is taller. The contents move up by 41 and the extra
        // button lands at -386 - 82 + 41 = -427. With the half height grown from 454 to 495, the
        // last button is 68 above the lower edge in both forms.
        const float rise = ButtonPitch / 2f;
        UiWinSettingPopup win = new();
        SceneObject purchases = UiWinSettingPopupJPNControl.Build("Purchases", CardWidth, out win.JPNButtonControl);
        return Layout(win, Height + ButtonPitch, Settings(win).At(0, rise), purchases.At(0, LastButtonsY - ButtonPitch + rise));
    }

    private static SceneObject Layout(UiWinSettingPopup win, int height, params ReadOnlySpan<SceneObject> contents) =>
        Kit.Window(win, Kit.WindowWidth, height, win.OnClose, contents).Into(out win.TitleLabel);

    private static SceneObject Settings(UiWinSettingPopup win)
    {
        const int linkY = 6, infoY = -102, upperButtonsY = LastButtonsY + ButtonPitch;
        // Heading and note share one line: 210 for the heading, 8 free at either end and 12
        // between them, with the rest left to the note.
        const int inset = 8, headingWidth = 210, noteWidth = CardWidth - headingWidth - inset * 2 - Gap;
        // The left edge for texts with a left pivot. Its negative is the matching right edge, used
        // by the note with its right pivot.
        const float left = inset - CardWidth / 2f;
        SceneObject forum = Kit.Button("Forum", HalfWidth, Tone.Wood, win.OnForumButtonClicked, icon: "chat").Into(out win.ForumButtonLabel)
            .LeadingTo(ClientConstants.NAFacebookForumLink);
        (int codeWidth, int codeX) = forum.Active ? (HalfWidth, -HalfX) : (CardWidth, 0);
        return Kit.Group("Settings",
            Choices(win).At(0, 206),
            Heading("Link", out win.AccountConnectSubTitleLabel).At(left, linkY),
            Kit.Text("Link note", 21, width: noteWidth, pivot: Pivot.Right, color: Hue.Second).At(-left, linkY).Into(out win.NotAvailableLabel),
            UiAccountConnectController.Build("Platforms", CardWidth, out win.AccountConnectController).At(0, linkY - 48),
            Heading("Info", out win.SubTitleLabel).At(left, infoY),
            PrivateIDCard(win).At(0, infoY - 88),
            Kit.Button("Moving code", codeWidth, Tone.Sky, win.OnDataTransferCodeIssueButtonClicked, icon: "key").At(codeX, upperButtonsY)
                .Into(out win.DataTransferCodeButtonLabel),
            forum.At(HalfX, upperButtonsY),
            Kit.Button("Sign out", HalfWidth, Tone.Wood, win.OnLogoutButtonClicked, icon: "door").At(-HalfX, LastButtonsY)
                .Into(out win.LogoutButtonLabel),
            Kit.Button("Delete", HalfWidth, Tone.Coral, win.OnDeleteButtonClicked, icon: "trash").At(HalfX, LastButtonsY)
                .Into(out win.DeleteButtonLabel));

        static SceneObject Heading(string name, out Label label) =>
            Kit.Text(name, 25, width: headingWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out label);
    }

    private static SceneObject Choices(UiWinSettingPopup win)
    {
        SceneObject[] rows =
        [
            UiSwitchSetting.Build("Sounds", out win.EffectSoundController),
            UiSwitchSetting.Build("Music", out win.BGMController),
            UiSwitchSetting.Build("Night messages", out win.PushController),
            UiResolutionSetting.Build("Picture", out win.ResolutonController),
            SettingRow.Build("Language", out win.LanguageSettingButtonTitle,
                SettingRow.Choice("Change", place: 0, count: 1, win.OnButtonClicked_LanguageChange).Into(out win.LanguageButtonTitle)),
        ];
        // Centres the rows around 0 with the first on top. Five rows get the factors 2, 1, 0, -1
        // and -2 times the row height, and another row needs no new numbers here.
        foreach ((int index, SceneObject row) in rows.Index()) row.At(0, ((rows.Length - 1) / 2f - index) * SettingRow.Height);
        // The card grows with the number of rows, plus 18 to spare. The window height and the
        // card's place in Settings are fixed, so a further row needs those changed too.
        return Kit.Card("Choices", CardWidth, rows.Length * SettingRow.Height + 18, rows);
    }

    private static SceneObject PrivateIDCard(UiWinSettingPopup win)
    {
        const int margin = 20, besideCopy = 400, copyWidth = 136, smallFont = 20;
        // Starts the texts 20 inside the card's left edge. The warning's width takes off the same
        // 20 on both sides.
        const float left = margin - CardWidth / 2f;
        return Kit.Card("Private ID", CardWidth, 132,
            Kit.Text("Name", smallFont, width: besideCopy, pivot: Pivot.Left, color: Hue.Second).At(left, 38).Into(out win.AccountIDTitleLabel),
            Kit.Text("ID", 22, width: besideCopy, pivot: Pivot.Left).At(left, 8).Into(out win.AccountIDLabel),
            Kit.Text("Warning", smallFont, width: CardWidth - margin * 2, pivot: Pivot.Left, color: Hue.Plum).At(left, -34)
                .Into(out win.AccountIDWarningLabel),
            Kit.Button("Copy", copyWidth, Tone.Wood, win.OnCopyAccountIDButton, height: 54).At((CardWidth - copyWidth) / 2f - 18, 22)
                .Into(out win.AccountCopyButtonLabel));
    }

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Purchases")]
    private static void SampleWithPurchases() => Open(TemplateWithPurchases);
}

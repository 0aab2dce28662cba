namespace Quillmoor;

public sealed partial class UiWinSettingPopup
{
    private const int Height = 908, PurchasesHeight = 82, CardWidth = SettingRow.Width, Half = (CardWidth - 12) / 2;

    [Layout(UiWindowStack.WinPrefabPath_SettingPopupNA)]
    private static SceneObject Layout()
    {
        UiWinSettingPopup win = new();
        return Layout(win, Height, Settings(win, 0));
    }

    /// <summary>For an edition that has to show what was bought.</summary>
    [Layout(UiWindowStack.WinPrefabPath_SettingPopupJPN)]
    private static SceneObject LayoutWithPurchases()
    {
        UiWinSettingPopup win = new();
        return Layout(win, Height + PurchasesHeight, Settings(win, PurchasesHeight / 2f),
            UiWinSettingPopupJPNControl.Build("Purchases", 0, -386 - PurchasesHeight / 2f, CardWidth, out win.JPNButtonControl));
    }

    private static SceneObject Layout(UiWinSettingPopup win, int height, params ReadOnlySpan<SceneObject> contents)
    {
        SceneObject made = Kit.Window(win, Kit.WindowWidth, height, win.OnClose, contents);
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;
    }

    private static SceneObject Settings(UiWinSettingPopup win, float y)
    {
        SceneObject forum = Kit.Button("Forum", Half, Tone.Wood, win.OnForumButtonClicked, icon: "chat").Into(out win.ForumButtonLabel)
            .LeadingTo(ClientConstants.NAFacebookForumLink);
        SceneObject movingCode = Kit.Button("Moving code", forum.Active ? Half : CardWidth, Tone.Sky, win.OnDataTransferCodeIssueButtonClicked,
            icon: "key").Into(out win.DataTransferCodeButtonLabel);
        return Kit.Group("Settings", 0, y,
            Kit.Card("Choices", 0, 206, CardWidth, 348,
                UiSwitchSetting.Build("Sounds", 132, out win.EffectSoundController),
                UiSwitchSetting.Build("Music", 66, out win.BGMController),
                UiSwitchSetting.Build("Night messages", 0, out win.PushController),
                UiResolutionSetting.Build("Picture", -66, out win.ResolutonController),
                SettingRow.Build("Language", -132, out win.LanguageSettingButtonTitle,
                    SettingRow.Choice("Change", 0, 1, win.OnButtonClicked_LanguageChange).Into(out win.LanguageButtonTitle))),
            Heading("Link", 6, out win.AccountConnectSubTitleLabel),
            Kit.Text("Link note", CardWidth / 2f - 8, 6, 21, width: 370, pivot: Pivot.Right, color: Hue.Second).Into(out win.NotAvailableLabel),
            UiAccountConnectController.Build("Platforms", 0, -42, CardWidth, out win.AccountConnectController),
            Heading("Info", -102, out win.SubTitleLabel),
            Kit.Card("Private ID", 0, -190, CardWidth, 132,
                Line("Name", 38, 20, 400, Hue.Second).Into(out win.AccountIDTitleLabel),
                Line("ID", 8, 22, 400, Hue.Ink).Into(out win.AccountIDLabel),
                Line("Warning", -34, 20, CardWidth - 40, Hue.Plum).Into(out win.AccountIDWarningLabel),
                Kit.Button("Copy", CardWidth / 2f - 86, 22, 136, Tone.Wood, win.OnCopyAccountIDButton, height: 54)
                    .Into(out win.AccountCopyButtonLabel)),
            movingCode.At(forum.Active ? -Half / 2f - 6 : 0, -304),
            forum.At(Half / 2f + 6, -304),
            Kit.Button("Sign out", -Half / 2f - 6, -386, Half, Tone.Wood, win.OnLogoutButtonClicked, icon: "door").Into(out win.LogoutButtonLabel),
            Kit.Button("Delete", Half / 2f + 6, -386, Half, Tone.Coral, win.OnDeleteButtonClicked, icon: "trash").Into(out win.DeleteButtonLabel));
    }

    private static SceneObject Heading(string name, float y, out Label label) =>
        Kit.Text(name, 8 - CardWidth / 2f, y, 25, width: 210, pivot: Pivot.Left, color: Hue.Heading).Into(out label);

    private static SceneObject Line(string name, float y, int size, int width, Color color) =>
        Kit.Text(name, 20 - CardWidth / 2f, y, size, width: width, pivot: Pivot.Left, color: color);

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Purchases")]
    private static void SampleWithPurchases() => Open(UiWindowStack.WinPrefabPath_SettingPopupJPN);
}

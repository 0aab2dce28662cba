/*
 * Opens the language window from whichever template fits the loading state, fills in its texts
 * through Init and then shows it. The language choice itself is left to LanguageController.
 */
namespace Quillmoor;

public sealed partial class UiWinLanguageSettingPopup : UiWindow
{
    private const string Template = "UI2/Window/Setting/NA/WinLangSettingPopupNA";
    private const string TitleTemplate = "UI2/Window/Setting/NA/WinLangSettingPopupForTitleNA";

    public Label TitleLabel;
    public UiLanguageSetting LanguageController;

    public static UiWinLanguageSettingPopup Create()
    {
        // Until AtlasLoader reports the UI ready, the window is pushed under the title template's
        // name.
        UiWinLanguageSettingPopup window = Push<UiWinLanguageSettingPopup>(AtlasLoader.IsUiReady ? Template : TitleTemplate);
        window.Init();
        window.Show();
        return window;
    }

    public void Init()
    {
        TitleLabel.Text = ConstString.EnvironmentSetting;
        LanguageController.Init();
    }

    public void OnClose() => OnButtonClicked_Base_Close();
}

namespace Quillmoor;

public sealed partial class UiWinLanguageSettingPopup : UiWindow
{
    public Label TitleLabel;
    public UiLanguageSetting LanguageController;

    public static UiWinLanguageSettingPopup Create()
    {
        UiWinLanguageSettingPopup window = MainUiConnector.Instance.WindowStack.PushWindow<UiWinLanguageSettingPopup>(AtlasLoader.IsUiReady
            ? UiWindowStack.WinPrefabPath_LanguageSettingPopupNA : UiWindowStack.WinPrefabPath_LanguageSettingPopupForTitleNA);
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

namespace Quillmoor;

public sealed partial class UiWinLanguageSettingPopup
{
    [Layout(UiWindowStack.WinPrefabPath_LanguageSettingPopupNA)]
    [Layout(UiWindowStack.WinPrefabPath_LanguageSettingPopupForTitleNA)]
    private static SceneObject Layout()
    {
        UiWinLanguageSettingPopup win = new();
        UiLanguageSetting languages = win.LanguageController = new();
        SceneObject made = Kit.Window(win, 560, 470, win.OnClose,
            new SceneObject("Languages")
            {
                languages,
                Kit.Text("Language", 0, 136, 27, width: 440, color: Hue.Heading).Into(out languages.TitleLabel),
                Choice(LanguageType.English, 66, languages.OnButtonClicked_English),
                Choice(LanguageType.Spanish, -24, languages.OnButtonClicked_Spanish),
                Choice(LanguageType.Portuguese, -114, languages.OnButtonClicked_Portuguese),
            });
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;

        SceneObject Choice(LanguageType language, float y, Action clicked)
        {
            SceneObject button = Kit.Choice(language.ToString(), 400, clicked, height: 70).At(0, y).Into(out Label name).Into(out Sprite picture);
            languages.LanguageLabels[(int)language] = name;
            languages.LanguageSprites[(int)language] = picture;
            return button;
        }
    }

    [Sample]
    private static void Sample() => Create();
}

/*
 * Builds the language window, with one button for each of three languages, under both template
 * names. The window and its language controller are made first, so that the buttons can bind to
 * the controller's click methods. Each button's label and sprite then go into the controller's
 * arrays.
 */
namespace Quillmoor;

public sealed partial class UiWinLanguageSettingPopup
{
    [Layout(Template)]
    [Layout(TitleTemplate)]
    private static SceneObject Layout()
    {
        // The buttons stand at 66, 66 - 90 = -24 and 66 - 180 = -114.
        const int firstY = 66, pitch = 90;
        UiWinLanguageSettingPopup win = new();
        UiLanguageSetting languages = win.LanguageController = new();
        return Kit.Window(win, width: 560, height: 470, win.OnClose,
            new SceneObject("Languages")
            {
                languages,
                Kit.Text("Language", 27, width: 440, color: Hue.Heading).At(0, 136).Into(out languages.TitleLabel),
                Choice(LanguageType.English, languages.OnButtonClicked_English).At(0, firstY),
                Choice(LanguageType.Spanish, languages.OnButtonClicked_Spanish).At(0, firstY - pitch),
                Choice(LanguageType.Portuguese, languages.OnButtonClicked_Portuguese).At(0, firstY - pitch * 2),
            }).Into(out win.TitleLabel);

        SceneObject Choice(LanguageType language, Action clicked)
        {
            SceneObject button = Kit.Choice(language.ToString(), 400, clicked, height: 70).Into(out Label name).Into(out Sprite picture);
            // The slot is the number of the enum value, not the button's place on screen, so both
            // arrays must reach the highest language number used here.
            languages.LanguageLabels[(int)language] = name;
            languages.LanguageSprites[(int)language] = picture;
            return button;
        }
    }

    [Sample]
    private static void Sample() => Create();
}

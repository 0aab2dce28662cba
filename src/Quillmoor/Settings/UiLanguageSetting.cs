/*
 * Shows the language buttons, stores the choice and asks for a restart when it differs from the
 * running language. Init fills in the names and passes the running language through the same path
 * as a click, which marks its button. Chinese is the exception: it brings a notice and neither
 * marks nor stores anything.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>The languages that the game speaks, each by its own name.</summary>
public sealed class UiLanguageSetting : SceneComponent
{
    public Label TitleLabel;

    /// <summary>By the number of the language; empty for languages without texts.</summary>
    public Sprite?[] LanguageSprites = new Sprite?[(int)LanguageType.Portuguese + 1];

    /// <summary>
    /// Uses the same index as the sprites, and both arrays need the same slots: the language's
    /// number, up to Portuguese.
    /// </summary>
    public Label?[] LanguageLabels = new Label?[(int)LanguageType.Portuguese + 1];

    private static SettingHolder Holder => Game.GlobalObjects.SettingHolder;

    public void Init()
    {
        TitleLabel.Text = ConstString.Language;
        // Each name is looked up in its own language, not in the running one; empty slots are
        // passed over.
        for (LanguageType language = 0; (int)language < LanguageLabels.Length; language++)
            LanguageLabels[(int)language]?.Text = Game.ConstStringDataSpecManager.GetValue(nameof(ConstString.LanguageName), language);
        // Choosing the language that already runs marks its button and stores the same value, but
        // asks for no restart.
        if (Game.Language == LanguageType.Chinese) OnButtonClicked_Chinese();
        else LanguageButtonClicked(Game.Language);
    }

    public void LanguageButtonClicked(LanguageType languageType)
    {
        for (int i = 0; i < LanguageSprites.Length; i++)
            if (LanguageSprites[i] is { } button) ButtonSpriteProcedure.ShowChoice(button, i == (int)languageType);
        // Stored before the comparison, because Terminate reads the choice back from the settings.
        Holder.SetSettingValue(SettingTypes.Language, (long)languageType);
        if (languageType != Game.Language) Terminate();
    }

    public void OnButtonClicked_English() => LanguageButtonClicked(LanguageType.English);

    public void OnButtonClicked_Korean() => LanguageButtonClicked(LanguageType.Korean);

    /// <summary>Its texts are still being written.</summary>
    public void OnButtonClicked_Chinese() => UiWinSimpleNotification.CreateA1("简体中文版即将发布");

    public void OnButtonClicked_Japanese() => LanguageButtonClicked(LanguageType.Japanese);

    public void OnButtonClicked_Indonesian() => LanguageButtonClicked(LanguageType.Indonesian);

    public void OnButtonClicked_Spanish() => LanguageButtonClicked(LanguageType.Spanish);

    public void OnButtonClicked_Portuguese() => LanguageButtonClicked(LanguageType.Portuguese);

    /// <summary>Every text is made anew by a restart, which the player is asked for in the new language.</summary>
    private static void Terminate()
    {
        LanguageType chosen = (LanguageType)Holder.GetSettingValue(SettingTypes.Language);
        Launch.Language = null;
        // Looks a text up by its key in the chosen language, while the game itself still runs in
        // the old one.
        string Say(string name) => Game.ConstStringDataSpecManager.GetValue(name, chosen);
        UiWinSimpleNotification.CreateA1(Say(nameof(ConstString.UI_PopUp_NotificationTitle)), Say(nameof(ConstString.PleaseRestartToChangeLanguage)),
            Say(nameof(ConstString.Confirm)), Game.RestartMainScene, hideBack: true);
    }
}

/*
 * Opens a titled explanation whose text is looked up by id. The level overload takes name and id
 * from the level's spec and hands them to the string overload.
 */
namespace Quillmoor;

/// <summary>Explains a screen or a floor.</summary>
public sealed partial class UiWinMoreInfo : UiWindow
{
    public Label TitleLabel;
    public UiScrollTextBox InfoText;
    public Label CloseButtonText;

    public static UiWinMoreInfo Create(string title, string infoId)
    {
        UiWinMoreInfo window = Push<UiWinMoreInfo>();
        window.TitleLabel.Text = string.Format(ConstString.UI_FloorMoreInfo, title);
        window.InfoText.Set(Game.InformationLangSpec.FindByName(infoId));
        // Has to follow Set, because the height is measured from the text.
        window.FitPage();
        window.CloseButtonText.Text = ConstString.Confirm;
        window.Show();
        return window;
    }

    public static UiWinMoreInfo Create(LevelData level) => Create(Game.LevelActorNameLang.FindByName(level.Spec.UiId), level.Spec.MoreInfoUiId ?? "");
}

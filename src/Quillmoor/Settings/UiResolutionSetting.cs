/*
 * Offers three qualities as buttons in one settings line. Build makes the line and ties each
 * button to its click method, Init sets the texts and takes over the stored quality, and a click
 * or Init ends in Choose, which stores, applies and marks it.
 */
namespace Quillmoor;

/// <summary>How finely the inn is drawn: 0 low, 1 normal, 2 high.</summary>
public sealed class UiResolutionSetting : SceneComponent
{
    public Label TitleLabel;
    public Sprite LowSprite;
    public Sprite NormalSprite;
    public Sprite HighSprite;
    public Label LowLabel;
    public Label NormalLabel;
    public Label HighLabel;

    private static SettingHolder Holder => Game.GlobalObjects.SettingHolder;

    public static SceneObject Build(string name, out UiResolutionSetting made)
    {
        // Made before the line, because the buttons call its methods and their labels and sprites
        // go into its fields.
        UiResolutionSetting control = made = new();
        return SettingRow.Build(name, out control.TitleLabel,
            SettingRow.Choice("Low", place: 0, count: 3, control.LowResolutionClicked).Into(out control.LowLabel).Into(out control.LowSprite),
            SettingRow.Choice("Normal", place: 1, count: 3, control.NormalResolutionClicked)
                .Into(out control.NormalLabel).Into(out control.NormalSprite),
            SettingRow.Choice("High", place: 2, count: 3, control.HighResolutionClicked).Into(out control.HighLabel).Into(out control.HighSprite))
            .With(control);
    }

    public void Init()
    {
        TitleLabel.Text = ConstString.Resolution;
        LowLabel.Text = ConstString.ResolutionLow;
        NormalLabel.Text = ConstString.ResolutionNormal;
        HighLabel.Text = ConstString.ResolutionHigh;
        // A stored 0, 1 or 2 is applied anew and marked. Any other number, such as -1 or 3, is
        // left as it is, and Init marks no button.
        if (Holder.GetSettingValue(SettingDataLocalStorage.SettingTypes.Resolution) is var stored and >= 0 and <= 2) Choose(stored);
    }

    public void LowResolutionClicked() => Choose(0);

    public void NormalResolutionClicked() => Choose(1);

    public void HighResolutionClicked() => Choose(2);

    private void Choose(long quality)
    {
        // InitRenderTexture is given no quality, so the setting is stored before the call.
        Holder.SetSettingValue(SettingDataLocalStorage.SettingTypes.Resolution, quality);
        ResolutionSetting.InitRenderTexture();
        // All three are set each time, so the button chosen before loses its mark: quality 1 gives
        // false, true, false.
        ButtonSpriteProcedure.ShowChoice(LowSprite, quality == 0);
        ButtonSpriteProcedure.ShowChoice(NormalSprite, quality == 1);
        ButtonSpriteProcedure.ShowChoice(HighSprite, quality == 2);
    }
}

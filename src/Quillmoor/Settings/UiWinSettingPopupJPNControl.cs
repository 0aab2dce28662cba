/*
 * Adds a button that opens the purchase information window; Build makes the control and attaches
 * it to the button, and Init must run afterwards to give the button its text.
 */
namespace Quillmoor;

/// <summary>The way from the settings to what the player has bought.</summary>
public sealed class UiWinSettingPopupJPNControl : SceneComponent
{
    public Label PurchaseInfoButtonLabel;

    public static SceneObject Build(string name, int width, out UiWinSettingPopupJPNControl made)
    {
        // Made before the button, which needs its click method and its label field.
        made = new();
        return Kit.Button(name, width, Tone.Wood, made.OnPuchaseInfoButtonClicked).Into(out made.PurchaseInfoButtonLabel).With(made);
    }

    public void Init() => PurchaseInfoButtonLabel.Text = ConstString.UI_SettingPopUp_PurchaseInfo;

    public void OnPuchaseInfoButtonClicked() => UiWinPurchaseInfoJPN.Create();
}

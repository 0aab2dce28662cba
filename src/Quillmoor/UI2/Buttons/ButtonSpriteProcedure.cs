/*
 * Changes which picture a button's sprite shows by writing its SpriteName, and nothing else:
 * whether the button can be pressed is left to the caller. No state is kept here, so the two
 * queries at the end read a button's state back from the picture it wears. Several setters write
 * the same constant, which makes their states indistinguishable afterwards.
 */
namespace Quillmoor;

/// <summary>The pictures between which buttons switch, so that a state looks the same in every window.</summary>
public static class ButtonSpriteProcedure
{
    public static void SetOkButtonSprite(Sprite sprite) => sprite.SpriteName = ClientConstants.ConfirmButtonSpriteName;

    public static void SetCancelButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_button_cancel";

    public static void SetDisabledButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_button_gray";

    public static void SetDivideButtonRed(Sprite sprite) => sprite.SpriteName = "ui_img_button_red";

    public static void SetDivideButtonYellow(Sprite sprite) => sprite.SpriteName = ClientConstants.ActivatedButtonSpriteName;

    public static void SetDivideButtonGreen(Sprite sprite) => sprite.SpriteName = ClientConstants.ActivatedButtonSpriteName2;

    public static void SetDivideButtonGray(Sprite sprite) => sprite.SpriteName = ClientConstants.DeactivatedButtonSpriteName;

    /// <summary>
    /// ValueSelector puts this picture on its plus button while the count is below the upper limit,
    /// and the disabled one at the limit.
    /// </summary>
    public static void SetTopbarBuyButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_topbar_buybutton";

    public static void SetTopbarBuyButtonDisableSprite(Sprite sprite) => sprite.SpriteName = "ui_img_topbar_buybutton_disabled";

    public static void SetSubtractionButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_subtractionbutton";

    public static void SetSubtractionButtonDisableSprite(Sprite sprite) => sprite.SpriteName = "ui_img_subtractionbutton_disabled";

    public static void SetSmallButtonRed(Sprite sprite) => sprite.SpriteName = ClientConstants.ActivatedSmallButtonSpriteName;

    public static void SetSmallButtonGray(Sprite sprite) => sprite.SpriteName = ClientConstants.DeactivatedSmallButtonSpriteName;

    public static void SetSmallButtonGreen(Sprite sprite) => sprite.SpriteName = ClientConstants.ActivatedButtonSpriteName2;

    /// <summary>
    /// Writes the same name as SetDivideButtonYellow, so a change to that constant shows in both.
    /// </summary>
    public static void SetActivatedButtonSprite(Sprite sprite) => sprite.SpriteName = ClientConstants.ActivatedButtonSpriteName;

    public static void SetHighlightedButtonSprite(Sprite sprite) => sprite.SpriteName = ClientConstants.HighlightedButtonSpriteName;

    /// <summary>For a button that <see cref="Kit.Choice"/> has made.</summary>
    public static void ShowChoice(Sprite sprite, bool isChosen)
    {
        // Both branches write a name, so a sprite that is used again loses its former state.
        if (isChosen) SetHighlightedButtonSprite(sprite);
        else SetActivatedButtonSprite(sprite);
    }

    public static void SetDeactivatedButtonSprite(Sprite sprite) => sprite.SpriteName = ClientConstants.DeactivatedButtonSpriteName;

    /// <summary>
    /// Also true after SetActivatedButtonSprite, or after ShowChoice with isChosen false, since
    /// they write the same name.
    /// </summary>
    public static bool IsDivideButtonYellow(Sprite sprite) => sprite.SpriteName == ClientConstants.ActivatedButtonSpriteName;

    public static bool IsButtonHighlighted(Sprite sprite) => sprite.SpriteName == ClientConstants.HighlightedButtonSpriteName;
}

namespace Quillmoor;

/// <summary>The pictures between which buttons switch, so that a state looks the same in every window.</summary>
public static class ButtonSpriteProcedure
{
    private const string Yellow = "ui_img_button_divide", Green = "ui_img_button_divide2", Gray = "ui_img_button_divide_off";
    private const string Highlighted = "ui_img_button_divideh";

    public static void SetOkButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_button_ok";

    public static void SetCancelButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_button_cancel";

    public static void SetDisabledButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_button_gray";

    public static void SetDivideButtonRed(Sprite sprite) => sprite.SpriteName = "ui_img_button_red";

    public static void SetDivideButtonYellow(Sprite sprite) => sprite.SpriteName = Yellow;

    public static void SetDivideButtonGreen(Sprite sprite) => sprite.SpriteName = Green;

    public static void SetDivideButtonGray(Sprite sprite) => sprite.SpriteName = Gray;

    public static void SetTopbarBuyButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_topbar_buybutton";

    public static void SetTopbarBuyButtonDisableSprite(Sprite sprite) => sprite.SpriteName = "ui_img_topbar_buybutton_disabled";

    public static void SetSubtractionButtonSprite(Sprite sprite) => sprite.SpriteName = "ui_img_subtractionbutton";

    public static void SetSubtractionButtonDisableSprite(Sprite sprite) => sprite.SpriteName = "ui_img_subtractionbutton_disabled";

    public static void SetSmallButtonRed(Sprite sprite) => sprite.SpriteName = ClientConstants.ActivatedSmallButtonSpriteName;

    public static void SetSmallButtonGray(Sprite sprite) => sprite.SpriteName = ClientConstants.DeactivatedSmallButtonSpriteName;

    public static void SetSmallButtonGreen(Sprite sprite) => sprite.SpriteName = Green;

    public static void SetActivatedButtonSprite(Sprite sprite) => sprite.SpriteName = Yellow;

    public static void SetHighlightedButtonSprite(Sprite sprite) => sprite.SpriteName = Highlighted;

    public static void SetDeactivatedButtonSprite(Sprite sprite) => sprite.SpriteName = Gray;

    public static bool IsDivideButtonYellow(Sprite sprite) => sprite.SpriteName == Yellow;

    public static bool IsButtonHighlighted(Sprite sprite) => sprite.SpriteName == Highlighted;
}

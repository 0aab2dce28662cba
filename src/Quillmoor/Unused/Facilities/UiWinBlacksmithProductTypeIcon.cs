/*
 * Gives a button the logo, caption and colours of one product type. Look maps the type to its logo
 * and caption; Created writes the caption, while SetPushed chooses the sprites and text colour for
 * the state. Build sets no state, so SetPushed has to be called afterwards.
 */
namespace Quillmoor;

/// <summary>The face of a button that stands for a kind of product.</summary>
public sealed class UiWinBlacksmithProductTypeIcon : SceneComponent
{
    public static readonly Color PushedTextColor = Color.Of(0xFFF0AB), NotPushedTextColor = Color.Of(0xAC7F5B);

    public ProductType ProductType;
    public Sprite ButtonBackgroundSprite, ButtonForegroundSprite;
    public Label ButtonLabel;

    /// <summary>
    /// Other types give null, and then both the caption and the logo sprite are left untouched.
    /// </summary>
    private (string Logo, string Caption)? Look => ProductType switch
    {
        ProductType.Weapon => ("Sword", ConstString.UI_BlacksmithProductTypeText_Weapon),
        ProductType.Armor => ("Shield", ConstString.UI_BlacksmithProductTypeText_Armor),
        ProductType.Accessory => ("Gem", ConstString.UI_BlacksmithProductTypeText_Accessory),
        ProductType.LifeConsumable => ("Food", ConstString.UI_BlacksmithProductTypeText_NormalConsumable),
        ProductType.CombatConsumable => ("Battle", ConstString.UI_BlacksmithProductTypeText_CombatConsumable),
        _ => null,
    };

    public static SceneObject Build(ProductType type, Action clicked, out UiWinBlacksmithProductTypeIcon icon)
    {
        // The label gets 420 - 52 - 12 * 5 = 308, which leaves room for the gap and the margins.
        const int width = 420, height = 76, logo = 52, font = 26, gap = 12;
        icon = new() { ProductType = type, ButtonBackgroundSprite = new() { Width = width, Height = height } };
        return new(type.ToString())
        {
            icon.ButtonBackgroundSprite,
            new Button { Clicked = clicked },
            icon,
            Kit.Horizontal("Face", gap,
                Kit.Picture("Logo", width: logo).Into(out icon.ButtonForegroundSprite),
                Kit.Text("Label", font, width: width - logo - gap * 5, outline: 3).Into(out icon.ButtonLabel)),
        };
    }

    public void SetPushed(bool isPushed)
    {
        string state = isPushed ? "On" : "Off";
        ButtonBackgroundSprite.SpriteName = $"UI_Btn_Wood{state}_01";
        ButtonLabel.Color = isPushed ? PushedTextColor : NotPushedTextColor;
        // A pushed weapon button takes UI_Btn_WoodOn_01 and UI_Icn_LogoSwordOn_01. The sprite
        // names have to keep to this pattern.
        if (Look is { } look) ButtonForegroundSprite.SpriteName = $"UI_Icn_Logo{look.Logo}{state}_01";
    }

    protected override void Created()
    {
        if (Look is { } look) ButtonLabel.Text = look.Caption;
    }
}

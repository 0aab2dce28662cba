/*
 * Shows the name of one tip and reports taps on it. Build ties the button to OnClickedSelf, which
 * raises OnItemClicked with the type. The heading never lights itself on a tap: GrowthTipControl
 * listens and calls ShowFocusImage or ClearFocusImage, so that one heading at a time is lit.
 */
namespace Quillmoor;

/// <summary>The heading of one tip. It is flat, since it leads to nothing but what the tip says.</summary>
public sealed class GrowthTipItem : SceneComponent
{
    /// <summary>
    /// GrowthTipControl derives its row pitch from this, so a change moves the rows too.
    /// </summary>
    public const int Height = 48;

    private const int NameSize = 24, Margin = 12;

    public Label ItemNameLabel;
    public SceneObject FocusImage;
    public GrowthTipType TipType;

    public event Action<GrowthTipType>? OnItemClicked;

    public static SceneObject Build(GrowthTipType type, int width, out GrowthTipItem item)
    {
        item = new() { TipType = type };
        // The name is narrower than the heading by a margin on both sides: 280 - 2 * 12 = 256.
        return Kit.Picture(type.ToString(), "clear", width, Height).With(item).With(new Button { Clicked = item.OnClickedSelf }).With(
            Kit.Picture("Focus", "row-even", width, Height).Taken(out item.FocusImage),
            Kit.Text("Name", NameSize, width: width - 2 * Margin).Into(out item.ItemNameLabel));
    }

    public void Init()
    {
        SetTipItemNameLabel();
        ClearFocusImage();
    }

    /// <summary>
    /// Needs the label from Build. A type not listed keeps its text.
    /// </summary>
    public void SetTipItemNameLabel() => ItemNameLabel.Text = TipType switch
    {
        GrowthTipType.EnhanceEquip => ConstString.UI_GrowthTip_EquipEnhance,
        GrowthTipType.EnhanceHero => ConstString.UI_GrowthTip_HeroEnhance,
        GrowthTipType.TranscendHero => ConstString.UI_GrowthTip_HeroEvolution,
        GrowthTipType.EvolveEquip => ConstString.UI_GrowthTip_EquipCraft,
        GrowthTipType.SkillUpHero => ConstString.UI_GrowthTip_HeroSkillUp,
        GrowthTipType.ModifyEquip => ConstString.UI_GrowthTip_EquipModification,
        _ => ItemNameLabel.Text,
    };

    public void ShowFocusImage() => FocusImage.Active = true;

    public void ClearFocusImage() => FocusImage.Active = false;

    public void OnClickedSelf() => OnItemClicked?.Invoke(TipType);
}

/*
 * Shows the words of one tip as a page of the card. Build sets the type and the label, which Init
 * needs to choose the text, and GrowthTipControl decides which page is active.
 */
namespace Quillmoor;

/// <summary>What one tip says.</summary>
public sealed class GrowthTipDescPanel : SceneComponent
{
    private const int TextSize = 26;

    public GrowthTipType TipType;
    public Label DescLabel;

    /// <summary>
    /// The object is returned for the scene tree, and its component goes out separately, for the
    /// control's list.
    /// </summary>
    public static SceneObject Build(GrowthTipType type, int width, int height, out GrowthTipDescPanel page)
    {
        page = new() { TipType = type };
        return Kit.Group(type.ToString(), Kit.Text("Text", TextSize, width: width, height: height).Into(out page.DescLabel)).With(page);
    }

    public void Init() => SetDescLabel();

    /// <summary>
    /// A type without words here keeps the text that the label already has.
    /// </summary>
    public void SetDescLabel() => DescLabel.Text = TipType switch
    {
        GrowthTipType.EnhanceEquip => ConstString.UI_GrowthTipDesc_EquipEnhance,
        GrowthTipType.EnhanceHero => ConstString.UI_GrowthTipDesc_HeroEnhance,
        GrowthTipType.TranscendHero => ConstString.UI_GrowthTipDesc_HeroTranscend,
        GrowthTipType.EvolveEquip => ConstString.UI_GrowthTipDesc_EquipCraft,
        GrowthTipType.SkillUpHero => ConstString.UI_GrowthTipDesc_HeroSkillUp,
        GrowthTipType.ModifyEquip => ConstString.UI_GrowthTipDesc_EquipModification,
        _ => DescLabel.Text,
    };
}

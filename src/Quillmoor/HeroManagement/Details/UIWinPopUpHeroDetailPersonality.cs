/*
 * Builds the small card that shows a hero's personality. Build lays out two text lines and hands
 * the labels to the component, and Init then fills both from the hero's spec.
 */
namespace Quillmoor;

public sealed class UIWinPopUpHeroDetailPersonality : SceneComponent
{
    private const int Height = 140, Margin = 12, TextHeight = 84;

    public Label PersonalityLabel, DescriptionLabel;

    public static SceneObject Build(int width)
    {
        UIWinPopUpHeroDetailPersonality card = new();
        // The texts lose the margin on both sides: a card 300 wide leaves them 276.
        return Kit.Card("Personality", width, Height, Kit.Vertical("Lines", 4,
            Kit.Text("Name", 22, width: width - Margin * 2).Into(out card.PersonalityLabel),
            HeroKit.Paragraph("Description", 20, width - Margin * 2, TextHeight, out card.DescriptionLabel))).With(card);
    }

    public void Init(HeroData hero)
    {
        string title = BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_Personality_Title);
        // Name and description come from two language tables, looked up with the same personality
        // key.
        PersonalityLabel.Text = $"{title} {Game.HeroPersonailtyNameLangSpec.FindByName(hero.HeroSpec.Personality)}";
        DescriptionLabel.Text = Game.HeroPersonailtyDescLangSpec.FindByName(hero.HeroSpec.Personality);
    }
}

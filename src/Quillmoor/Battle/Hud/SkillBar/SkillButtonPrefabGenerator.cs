/*
 * Fills the bar's SkillButtons from their template and sets them in a row, in the order of the
 * array.
 */
namespace Quillmoor;

public sealed class SkillButtonPrefabGenerator : HudPartGenerator
{
    /// <summary>
    /// Starts two widths left of the middle, so five buttons lie at -250, -125, 0, 125 and 250.
    /// </summary>
    private const int buttonWidth = 125, baseXPos = -2 * buttonWidth;

    public ModuleDungeonHeroSkillControlUI UIBase;

    protected override void Generate()
    {
        for (int i = 0; i < UIBase.SkillButtons.Length; i++)
        {
            ModuleDungeonHeroSkillButton button = UIBase.SkillButtons[i] = Make<ModuleDungeonHeroSkillButton>(ModuleDungeonHeroSkillButton.Template);
            button.Owner.At(baseXPos + buttonWidth * i, 0).Name = $"Skill{i + 1}";
        }
    }
}

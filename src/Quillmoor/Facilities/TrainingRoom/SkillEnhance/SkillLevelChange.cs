/*
 * Lays out three skill icons, each above a before-and-after level, for both the enhancement card
 * and its result window. Build makes a column per skill and gathers the labels; Show then writes
 * one pair of levels into all the columns.
 */
namespace Quillmoor;

/// <summary>A hero's three skills, each over its level before and after. They always have the same.</summary>
public sealed class SkillLevelChange : SceneComponent
{
    public const int Height = SkillIconHandler.Size + GrowthKit.RowHeight;

    private const int ColumnWidth = 144;

    public UiWinHeroDetailUpdatorSkills Skills;
    public List<Label> OldLevelLabels = [], NewLevelLabels = [];

    public static SceneObject Build()
    {
        // The icon handlers must exist before Place puts them into the columns.
        UiWinHeroDetailUpdatorSkills icons = new() { ActiveSkillIcon = new(), PassiveSkillIcon1 = new(), PassiveSkillIcon2 = new() };
        SkillLevelChange row = new() { Skills = icons };
        return Kit.Horizontal("Skills", 0,
            row.Column(icons.ActiveSkillIcon.Place("Active")),
            row.Column(icons.PassiveSkillIcon1.Place("First passive")),
            row.Column(icons.PassiveSkillIcon2.Place("Second passive"))).With(icons).With(row);
    }

    /// <summary>
    /// The new level is oldLevel plus one, whatever the hero holds, so the caller decides whether
    /// the row looks ahead or back: 2 shows 2 and 3.
    /// </summary>
    public void Show(HeroData hero, int oldLevel)
    {
        Skills.UpdateFrom(hero);
        foreach (Label label in OldLevelLabels) label.Text = ShortLevel.Of(oldLevel);
        foreach (Label label in NewLevelLabels) label.Text = $"{oldLevel + 1}";
    }

    private SceneObject Column(SceneObject icon)
    {
        SceneObject column = Kit.Vertical("Skill", 0, icon, GrowthKit.Change("Level", ColumnWidth, out Label before, out Label after, Hue.Gain));
        OldLevelLabels.Add(before);
        NewLevelLabels.Add(after);
        return column;
    }
}

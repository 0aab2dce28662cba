/*
 * Offers the active skills of the current hero in a list that is built anew at each opening, so
 * that it fits whichever hero was chosen last. Picking a skill stores it, shows its name and
 * closes the list; InitSkillName does the same with no skill, which clears the choice.
 */
namespace Quillmoor;

/// <summary>The skill test's choice among the skills of its hero.</summary>
public sealed class SkillSelectionControl
{
    private readonly CharacterSkillControl control;
    private readonly HeroSelectionControl heroControl;
    private readonly Label skillName;
    private SceneObject? list;

    public SkillSelectionControl(CharacterSkillControl control, HeroSelectionControl heroControl)
    {
        this.control = control;
        this.heroControl = heroControl;
        Row = control.AddRow("Skill", row: 1, ToggleList, out skillName).Hidden();
        InitSkillName();
    }

    public SceneObject Row { get; }

    /// <summary>
    /// An open list is one that exists, as closing destroys it.
    /// </summary>
    public bool ShowSkillList => list is not null;

    public SkillSpec? SelectedSkillSpec { get; private set; }

    public void InitSkillName() => SelectSkill(null);

    public void CloseList()
    {
        list?.Destroy();
        list = null;
    }

    private void ToggleList()
    {
        if (ShowSkillList)
        {
            CloseList();
            return;
        }

        const int rowHeight = CharacterSkillControl.ButtonHeight;
        list = TestView.ButtonList(control.Owner, 2 * rowHeight, CharacterSkillControl.TextAreaWidth, rowHeight,
            heroControl.HeroData!.HeroSkill.ActiveSkills.OfType<SkillSpec>()
                .Select(skill => (skill.SkillName, skill.SkillName, (Action)(() => SelectSkill(skill)))));
    }

    private void SelectSkill(SkillSpec? skill)
    {
        SelectedSkillSpec = skill;
        skillName.Text = skill?.SkillName ?? "Insert Skill Name";
        CloseList();
    }
}

/*
 * Started builds a row for the hero, a row for the skill and the fire button, and passes
 * InitSkillName to the hero control as its callback. EachFrame then opens the steps in turn: the
 * skill row once a hero is ready, the fire button once a skill is chosen and its list is closed.
 */
namespace Quillmoor;

/// <summary>A developer's scene: choose a hero and one of its skills, and watch it land on a foe that does not fight back.</summary>
public sealed class CharacterSkillControl : SceneComponent
{
    public const int TextAreaWidth = 400, ButtonWidth = 200, ButtonHeight = 44, FontSize = 26;

    private SceneObject fireButton = null!;

    public HeroSelectionControl heroControl { get; private set; } = null!;

    public SkillSelectionControl skillControl { get; private set; } = null!;

    /// <summary>For <see cref="MainScene.BuildAround"/>.</summary>
    public static SceneObject Build() => TestView.Root("Fire", new CharacterSkillControl());

    /// <summary>A name, and beside it the button that opens its list.</summary>
    internal SceneObject AddRow(string name, int row, Action select, out Label label)
    {
        SceneObject box = Kit.Card("Name", TextAreaWidth, ButtonHeight, Kit.Text("Label", FontSize, width: TextAreaWidth - FontSize)).Into(out label);
        SceneObject button = Kit.Button("Select", ButtonWidth, Tone.Sky, select, "Select", height: ButtonHeight);
        // Rows lie 44 apart from the top. The fire button takes the place of row 2, at 88, which
        // leaves rows 0 and 1 for selections.
        return Kit.Horizontal(name, gap: 0, box, button).Place(Owner, 0, row * ButtonHeight, TextAreaWidth + ButtonWidth, ButtonHeight);
    }

    protected override void Created() => GameInstance.InitializeForSkillTest();

    protected override void Started()
    {
        heroControl = new(this);
        // Needs heroControl, so it is made second.
        skillControl = new(this, heroControl);
        heroControl.Set_OnSkillSelected(skillControl.InitSkillName);
        fireButton = Kit.Button("Use", TextAreaWidth, Tone.Coral, Fire, Owner.Name, height: ButtonHeight)
            .Place(Owner, 0, 2 * ButtonHeight, TextAreaWidth, ButtonHeight).Hidden();
    }

    protected override void EachFrame()
    {
        skillControl.Row.Active = heroControl is { ShowActorList: false, IsReady: true };
        if (!skillControl.Row.Active) skillControl.CloseList();
        // Reads the row's state as set just above, so hiding the row hides this button in the same
        // frame.
        fireButton.Active = skillControl is { Row.Active: true, ShowSkillList: false, SelectedSkillSpec: not null };
    }

    private void Fire()
    {
        // The null checks are waived here because EachFrame shows the button only while the hero
        // is ready and a skill is selected.
        HeroActor body = heroControl.HeroData!.Actor!;
        heroControl.PrepareBout();
        // Drawn after PrepareBout and before UseSkill, so it shows the range from where the body
        // stands as the skill begins.
        SkillRangeDebugDrawer.DebugDrawSkillRange(body, skillControl.SelectedSkillSpec!);
        body.actionControl.UseSkill(skillControl.SelectedSkillSpec!);
    }
}

/*
 * Show fixes the kind of skill and its shape, Update then moves the shared projector along with
 * the hero and has targetControl tint the bodies, and Hide undoes both. Init has to come first,
 * since Show does nothing without a skill. While showFlag is false, Update and Hide return at
 * once, so an idle button does not disturb what another one shows.
 */
namespace Quillmoor;

/// <summary>Draws a skill's range on the ground and tints those whom it would strike.</summary>
public sealed class ModuleDungeonHeroSkillButtonSkillRangeControl
{
    /// <summary>
    /// The box is centred half this length ahead and gets the same half as its extent: centre at
    /// 50, reaching 50 both ways, so it runs from the hero's feet to 100.
    /// </summary>
    private const float ProjectileRangeMaxLength = 100;

    private readonly ModuleDungeonHeroSkillButtonSkillRangeTargetControl targetControl = new();
    private HeroActor? hero;
    private SkillSpec? skill;
    private bool showFlag, isProjectileSkill;

    private static SkillRangeProjector Projector => Game.GlobalObjects.SkillRangeProjector;

    public void Init(HeroActor? hero, SkillSpec? skill)
    {
        this.hero = hero;
        this.skill = skill;
    }

    public void Show()
    {
        if (showFlag) LoggerQM.Error("Skill Range Projector is Active!!");
        if (skill is null) return;
        showFlag = true;
        isProjectileSkill = skill is
        {
            SkillRangeType: SkillRangeType.None, SkillHandler: SkillHandler.StraightProjectile or SkillHandler.StraightPiercingProjectile,
        };
        ShowShape(skill);
        // Places the shape in the same call that shows it, and hides it again at once if the hero
        // is gone or dead.
        Update();
    }

    public void Update()
    {
        if (!showFlag || skill is null) return;
        if (!hero.Exists() || !hero.AmIAlive)
        {
            Hide();
            return;
        }

        Vector3 center = isProjectileSkill
            ? hero.Position + hero.Forward * (ProjectileRangeMaxLength / 2)
            : SkillRangeProcedure.GetCenterPos(hero, skill);
        // SetPosition expects a point this far above the floor, hence the added Height.
        Projector.SetPosition(center + Vector3.UnitY * SkillRangeProjector.Height, hero.Owner.Angles.Y);
        targetControl.Update(hero, skill);
    }

    /// <summary>All buttons share the projector, so one that shows nothing leaves it alone.</summary>
    public void Hide()
    {
        if (!showFlag) return;
        showFlag = false;
        Projector.Hide();
        targetControl.Clear();
    }

    private void ShowShape(SkillSpec spec)
    {
        // A heal draws no shape, yet showFlag is already set, so Update still tints those it would
        // help.
        if (spec.SkillHandler == SkillHandler.Heal) return;
        if (isProjectileSkill) Projector.ShowRangeBox(Game.GlobalObjects.ProjectileCollisonRadius, ProjectileRangeMaxLength / 2);
        else if (spec.SkillRangeType == SkillRangeType.Box) Projector.ShowRangeBox(spec.SkillRangeX / 2, spec.SkillRangeY / 2);
        else if (spec.SkillRangeType == SkillRangeType.Circle) Projector.ShowRangeCircle(spec.SkillRangeRadius, spec.SkillRangeDegree);
    }
}

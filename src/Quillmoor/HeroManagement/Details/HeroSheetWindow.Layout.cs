/*
 * Builds the sheet that the windows for one hero have in common and fills the widget fields of
 * HeroSheetWindow on the way. A derived window calls BuildSheet from its static layout method, on
 * a new instance, and passes what it wants over the model and below the skills. Experience stands
 * at the top, then the stage beside the skills, then the tabs with their pages. Init and ShowHero
 * rely on the fields set here.
 */
namespace Quillmoor;

public abstract partial class HeroSheetWindow
{
    protected const int StageHeight = 480, StageMargin = HeroKit.StageMargin;

    private const int PageHeight = 404, LevelWidth = 170, ContentsDrop = 20;

    /// <param name="onStage">Lies over the model.</param>
    /// <param name="beside">Stands below the skills.</param>
    protected SceneObject BuildSheet(SceneObject onStage, params ReadOnlySpan<SceneObject> beside)
    {
        const int column = HeroKit.Column, gap = HeroKit.Gap, storyMargin = 40;
        // Has to exist before the parts are built, because many of them put their labels straight
        // into its fields. It joins the scene at the end, with the sheet.
        NameUpdator = new();
        // The order must match TabPage and the captions in InitTabs. The evaluation page stays
        // empty, as OnSelectTab turns away from that tab.
        SceneObject[] pages =
        [
            Kit.Page("Battle", UIWinPopUpHeroDetailStat1Control.Build().Into(out Stat1)),
            Kit.Page("Support", UIWinPopUpHeroDetailStat2Control.Build().Into(out Stat2)),
            Kit.Page("Story", Kit.Card("Card", HeroKit.Inside, PageHeight - gap,
                HeroKit.Paragraph("Text", 29, HeroKit.Inside - storyMargin * 2, PageHeight - storyMargin, out StoryLabel))),
            Kit.Page("Evaluation"),
        ];
        // Medal, stars and class icon take the top right, the bottom middle and the top left, so
        // onStage should keep to the other edges and corners.
        SceneObject stage = HeroKit.Stage(column, StageHeight, out HeroDetailTexture).With(
            HeroKit.EvolutionMedal(out NameUpdator.EvolutionLevelLabel).Against(Pivot.TopRight, column, StageHeight, StageMargin),
            HeroKit.Stars(out NameUpdator.GradeStarDrawer).Against(Pivot.Bottom, column, StageHeight, StageMargin),
            onStage,
            UIWinPopUpHeroDetailClassInfo.Build("Class").Against(Pivot.TopLeft, column, StageHeight, StageMargin).Into(out ClassToolTipControl));
        SceneObject skills =
            HeroKit.Titled("Skills", out NameUpdator.SkillGroupName, UiWinHeroDetailUpdatorSkills.Build("Icons").Into(out SkillUpdator));
        // The experience bar takes what the level leaves: 170 + 8 + (Inside - 186) makes the row
        // one gap narrower than Inside.
        SceneObject sheet = Kit.Vertical("Sheet", gap,
            Kit.Horizontal("Growth", gap,
                Kit.Title("Level", 29, width: LevelWidth).Into(out NameUpdator.CurrentLevelLabel),
                UiWinHeroDetailUpdatorExp.Build("Experience", HeroKit.Inside - LevelWidth - gap * 2).Into(out ExpUpdator)),
            Kit.Horizontal("Hero", gap, Pivot.Top, stage, Kit.Vertical("Beside", gap, [skills, .. beside])),
            Kit.Tabs("Tabs", Kit.SheetWidth, LayerTabType.Inn, pages).Into(out LayerTabController),
            Kit.Box("Pages", HeroKit.Inside, PageHeight, pages)).With(NameUpdator);
        // The label that the window hands out is its title, so the hero's name appears there.
        return Kit.Window(this, Kit.WindowWidth, Kit.FullHeight, OnButtonClicked_Base_Close, sheet.At(0, -ContentsDrop))
            .Into(out NameUpdator.NameLabel);
    }
}

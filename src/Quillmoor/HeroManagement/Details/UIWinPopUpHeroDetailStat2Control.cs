/*
 * Lays out a second page of hero stats, with support on the left and living stats above the
 * personality card on the right. Build creates the updaters and the card, and Init fills the
 * titles and then passes the same hero on to each of them.
 */
namespace Quillmoor;

/// <summary>The second page of stats: support, masteries and personality.</summary>
public sealed class UIWinPopUpHeroDetailStat2Control : SceneComponent
{
    public Label BattleSupportStatTitle, LivingStatTitle;
    public CurrentBaseStatUpdater BattleSupportStats, LivingStats;
    public UIWinPopUpHeroDetailPersonality PersonalityControl;

    public static SceneObject Build()
    {
        // The percent width goes to the support rows alone. The living rows are built with
        // BuildWithMaxima instead and take no such width.
        const int column = HeroKit.Column, gap = HeroKit.Gap, percentWidth = 66;
        UIWinPopUpHeroDetailStat2Control page = new()
        {
            BattleSupportStats = new() { Type = CurrentBaseStatType.BattleSupport },
            LivingStats = new() { Type = CurrentBaseStatType.Living },
        };
        return Kit.Horizontal("Columns", gap, Pivot.Top,
            HeroKit.Titled("Support", out page.BattleSupportStatTitle,
                page.BattleSupportStats.Build("Rows", column, CurrentBaseStatTypeProcedure.BattleSupportParamTypes.Length, percentWidth)),
            Kit.Vertical("Right", gap * 2,
                HeroKit.Titled("Living", out page.LivingStatTitle,
                    page.LivingStats.BuildWithMaxima("Rows", column, CurrentBaseStatTypeProcedure.LivingParamTypes.Length)),
                UIWinPopUpHeroDetailPersonality.Build(column).Into(out page.PersonalityControl))).With(page);
    }

    /// <summary>
    /// Needs a page made by Build, because the labels, updaters and card used here are assigned
    /// there.
    /// </summary>
    public void Init(HeroData hero)
    {
        BattleSupportStatTitle.Text = BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_StatTypeBattleSupport);
        LivingStatTitle.Text = BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_StatTypeLiving);
        BattleSupportStats.UpdateForm(hero);
        LivingStats.UpdateForm(hero);
        PersonalityControl.Init(hero);
    }
}

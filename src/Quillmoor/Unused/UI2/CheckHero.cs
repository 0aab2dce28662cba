namespace Quillmoor;

/// <summary>Enough heroes of a level, hired or visiting, belong to no party. Its label is red while they don't.</summary>
public sealed class CheckHero : ConditionBase
{
    public int RequireLevel, RequireAP, RequireHeroCount;
    public Label? HeroLabel;
    public Color CostLabelDefaultColor = Color.White;

    public void SetCondition(int requireLevel, int requireAP, int requireHeroCount)
    {
        RequireLevel = requireLevel;
        RequireAP = requireAP;
        RequireHeroCount = requireHeroCount;
        Refresh();
    }

    /// <summary>It takes at least one, even when none is asked for.</summary>
    public override bool CanPass()
    {
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        int able = heroes.AllHiredHeroes.Concat(heroes.AllVisitedHeroes)
            .Count(hero => HeroProcedure.CanRecruit(hero) && hero.CurrentLevel >= RequireLevel);
        return able >= Math.Max(RequireHeroCount, 1);
    }

    public override void AfterFailure() => UiWinSimpleNotification.CreateA1(ConstString.UI_CannotRequestPopUp_TooLowHeroesLevelMsg);

    public override void Refresh() => HeroLabel?.Color = CanPass() ? CostLabelDefaultColor : CheckCost.CostLabelLackColor;
}

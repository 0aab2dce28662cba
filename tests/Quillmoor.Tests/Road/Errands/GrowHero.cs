namespace Quillmoor.Tests.Road;

/// <summary>Reinforces or evolves all heroes for whom everything is there, the strongest first.</summary>
/// <param name="page">Its name in the training room.</param>
/// <typeparam name="TResult">Comes when the hero has grown.</typeparam>
internal sealed class GrowHero<TResult>(string page) : IErrand where TResult : UiWindow
{
    public bool TryRun(Innkeeper player)
    {
        bool hasGrown = false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Inn, MenuItemType.TrainingRoom);
            Hand.Press(page + " tab/Picture");
            GrowthTab tab = PlayedGame.Window<UiWinTrainingRoom>().Owner.FindAll<GrowthTab>().Single();
            HeroData[] candidates = [.. tab.CandidateHeroList.IconDataList.Select(entry => entry.TargetData!)];
            foreach (HeroData hero in candidates.Where(TrainingRoomProcedure.CanSelectHero).OrderByDescending(hero => hero.Parameters.BattlePower()))
            {
                Hand.Choose(tab.CandidateHeroList, hero);
                while (tab.SelectedHero == hero && tab.HeroCard.Materials?.CanPass() != false)
                {
                    Hand.Press(tab, "OK");
                    if (!Hand.Gets<TResult>()) return;
                    hasGrown = true;
                    Hand.CloseAllAbove<UiWinTrainingRoom>();
                }
            }
        });
        return hasGrown;
    }
}

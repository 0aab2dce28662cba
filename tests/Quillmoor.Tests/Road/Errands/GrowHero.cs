using Orvane.Base.Common.Spec;

namespace Quillmoor.Tests.Road;

/// <summary>Reinforces or evolves the first hero for whom everything is there.</summary>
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
            List<HeroData> candidates = [.. tab.CandidateHeroList.IconDataList.Select(entry => entry.TargetData!)];
            foreach (HeroData hero in candidates.Where(TrainingRoomProcedure.CanSelectHero))
            {
                Hand.Choose(tab.CandidateHeroList, hero);
                if (tab.HeroCard.Materials?.CanPass() == false) continue;
                Hand.Press(tab, "OK");
                hasGrown = Hand.Gets<TResult>();
                return;
            }
        });
        return hasGrown;
    }
}

/*
 * Requires that an achievement which follows another has a text ending in _More exactly when its
 * count starts again from nothing.
 */
namespace Orvane.Base.Common.Tests.Quests;

public sealed class FeatTests
{
    /// <summary>Whoever has summoned 5 heroes and reads "Summon heroes x15" believes that 10 are left.</summary>
    [Fact]
    public void AFeatThatCountsAnewAsksForSoManyMore() => Assert.All(
        new SpecLoader<QuestSpec>(new FolderTableSource(ContentFolder.Tables), "QuestSpec_Quest").GetAllSpecList()
            .Where(row => row.Type == QuestSpec.Types.Achievement && row.PriorQuestId != QuestSpec.NoPriorQuestId),
        row =>
        {
            // A remainder of 0 means that what was done for this feat is not carried over.
            bool countsAnew = CommonCalculator.RemainMissionCountAfterClear(row, 1) == 0;
            Assert.Equal(countsAnew, row.MissionTextID.EndsWith("_More", StringComparison.Ordinal));
        });
}

/*
 * Holds the stages of weekly dungeons, picks those of one weekday and looks up their drops.
 */
namespace Orvane.Base.Common.Spec;

public sealed class WeeklyDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(StageType.Weekly, new SpecLoader<WeeklyDungeonStageSpec>(tables, SharedConstants.SpecName_StageSpec_Weekly).GetAllSpecList())
{
    public static List<ItemGenBaseSpec> GetRewards(WeeklyDungeonStageSpec stage, ItemDropSetSpecManager dropSets) =>
        dropSets.ItemsOf(stage.DropSetId);

    /// <summary>
    /// In table order; empty if no row has that day.
    /// </summary>
    public List<WeeklyDungeonStageSpec> StagesOf(DayOfWeek day) => [.. AllSpecs.Cast<WeeklyDungeonStageSpec>().Where(row => row.Week == day)];
}

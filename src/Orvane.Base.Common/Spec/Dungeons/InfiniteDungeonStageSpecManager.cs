/*
 * Loads the infinite stages and leaves their indexing and lookup to the base class.
 */
namespace Orvane.Base.Common.Spec;

public sealed class InfiniteDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(
        StageType.Infinite,
        new SpecLoader<InfiniteDungeonStageSpec>(tables, SharedConstants.SpecName_StageSpec_Infinite).GetAllSpecList());

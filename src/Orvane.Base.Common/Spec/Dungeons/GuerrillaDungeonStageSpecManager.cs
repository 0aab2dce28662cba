/*
 * Loads the guerrilla stages and leaves their indexing and lookup to the base class.
 */
namespace Orvane.Base.Common.Spec;

public sealed class GuerrillaDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(
        StageType.Guerrilla,
        new SpecLoader<GuerrillaDungeonStageSpec>(tables, SharedConstants.SpecName_StageSpec_Guerrilla).GetAllSpecList());

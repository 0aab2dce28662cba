namespace Quillmoor;

/// <summary>A change to many fighters at once, put off until the start of the next frame.</summary>
public abstract class BattleEventBase(StageData targetStage)
{
    public StageData TargetStage { get; } = targetStage;

    public IDungeonController DungeonController => ModuleDungeonControllerProcedure.DungeonControllerByStageType(TargetStage.StageSpec.Type);

    public abstract void Process(GameInstance gInstance);
}

namespace Quillmoor;

/// <summary>Runs in from the left door to the hero's place in the training room.</summary>
public sealed class TacticsActionGoToTrainingPosition : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context)
    {
        int line = Game.PlayerData.TrainingDataManager.GetTrainingLineIndex(context.OwnerActor.HeroData);
        SceneObject place = TrainingRoomProcedure.Room!.LvRendering!.Line[line];
        return new(
            new ActionProcMoveToDoorInitFromDoorMainDirect(MoveType.RUN, doorIndex: 0),
            new ActionProcGoToTarget(place, MoveType.RUN, doRotate: true, maxDistance: 0, ignoreInterrupt: false));
    }
}

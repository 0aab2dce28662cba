/*
 * Start and Execute both find the place through TargetOf: Start fails when there is none, and
 * Execute walks up to it.
 */
namespace Quillmoor;

/// <summary>Walks to one of the places of the staff, counted from 0.</summary>
public sealed class TacticsActionMoveToTargetNPCPosition(int index) : TacticsActionBase
{
    public static TacticsActionMoveToTargetNPCPosition Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Start(TacticsContext context) => TargetOf(context) is null ? TacticsReturn.Failed : TacticsReturn.Running;

    /// <summary>
    /// Looks the place up anew, so the ! relies on it still being there after Start.
    /// </summary>
    public override TacticsActionProcessor Execute(TacticsContext context) => new(ActionProcGoToTarget.WalkUpTo(TargetOf(context)!));

    /// <summary>
    /// Null without scenery, without such positions, or when the index is negative or too large.
    /// </summary>
    private SceneObject? TargetOf(TacticsContext context) =>
        context.OwnerActor.Scenery?.BoxConnector.FindPositions(LevelActorConnectorType.SpawnNpc)?.ElementAtOrDefault(index);
}

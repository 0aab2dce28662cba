namespace Quillmoor;

/// <summary>Waits, and fails as soon as a foe lives in the level.</summary>
public sealed class ActionProcDetectEnemy : ActionProcBase
{
    public static ActionProcDetectEnemy Instance { get; } = new();

    protected override Return DoTickNormal(TacticsContext context) =>
        context.OwnerActor.ContainingLevel?.IsThereLiveEnemyFor(context.OwnerActor) == true ? Return.Failure : Return.Running;
}

/*
 * Logs a warning and succeeds at once, leaving the actor where it stands.
 */
namespace Quillmoor;

public sealed class ActionProcTeleportToNearPos : ActionProcBase
{
    protected override Return DoTickNormal(TacticsContext context)
    {
        LoggerQM.Warning("TeleportToNearPos : Not Implemented");
        return Return.Success;
    }
}

namespace Quillmoor;

/// <summary>Takes the body out of the world.</summary>
public sealed class ActionProcDestroySelf : ActionProcBase
{
    public static ActionProcDestroySelf Instance { get; } = new();

    protected override Return DoTickNormal(TacticsContext context)
    {
        if (!context.OwnerActor.Exists() || context.OwnerActor.HeroData is not { } hero) return Return.Success;
        context.StopTactics();

        // The waiting script would start on a body that is no longer its hero's.
        context.SetPreemptiveTactics(newTactics: null);
        HeroProcedure.RemoveHeroDelayed(hero);
        return Return.Success;
    }
}

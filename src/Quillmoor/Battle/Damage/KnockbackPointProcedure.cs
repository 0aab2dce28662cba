namespace Quillmoor;

public static class KnockbackPointProcedure
{
    /// <param name="point">The chance to knock down a body that has no resistance.</param>
    public static bool CheckKnockback(float point, HeroData defender) =>
        defender.Actor is { actorState.IsKnockbackable: true } body
        && !body.Is(ImmuneType.KnockDown)
        && Game.RandomGenerator.NextSingle() < (1 - defender.Parameters.ResistKnockback()) * point;
}

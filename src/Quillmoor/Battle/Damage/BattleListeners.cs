namespace Quillmoor;

public delegate void BattleProcedureDamageEventDelegate(HeroData attacker, HeroData defender, int attackerValue);

/// <summary>Who listens to <see cref="BattleProcedure"/>. Kept by the game, so that nobody listens on after a restart.</summary>
internal sealed class BattleListeners
{
    public BattleProcedureDamageEventDelegate? Damage, Healing;
}

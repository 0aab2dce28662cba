/*
 * Classifies skills by movement, chain and knockback, whose zero is Always.
 */
namespace Orvane.Network.API.Definitions.Spec;

public enum SkillMoveType { None, WHIRLWIND, DASH, BLINK3, LEAPATTACK }

public enum SkillChainCategory { None, Attack, Heal, Buff, Debuff }

public enum SkillKnockBackType { Always, BySize, Default }

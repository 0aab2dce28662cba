/*
 * Carries an evolved hero's new name, and a rebirth's hero id.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class EvolutionResultInfo { public string NewHeroUniqueName; }

public class RebirthInfo { public long HeroID; }

/*
 * Carries guerrilla dungeon openings by string key, and one to remove.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class GuerrillaDungeonListInfo { public Dictionary<string, GuerrillaDungeonOpenInfo> List; }

public class GuerrillaDungeonRemoveInfo { public string TargetStageSpec; }

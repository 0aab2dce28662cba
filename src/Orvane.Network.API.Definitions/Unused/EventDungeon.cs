/*
 * Carries the gem count of an event dungeon reset.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class EventDungeonResetInfo { public int GemCount; }

/*
 * Carries the gem count of a weekly dungeon reset.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class WeeklyDungeonResetInfo { public int GemCount; }

/*
 * Carries a floor to build; an unset LevelType means Lobby.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class InnCustomizeBuildRequestInfo
{
    public LevelType LevelType;
    public bool IsDevelopment;
}

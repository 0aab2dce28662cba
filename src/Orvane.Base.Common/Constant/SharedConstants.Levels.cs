/*
 * Names the levels of the inn and the dungeons, and the stage at which a new inn's campaign first
 * stops. As constants they are compiled into the code that uses them, so a changed value needs
 * every using assembly rebuilt.
 */
namespace Orvane.Base.Common.Constant;

public partial class SharedConstants
{
    /// <summary>How far a new inn may go in the campaign before a quest opens more.</summary>
    public const string FirstStageLimit = "Cave_Easy_02";

    public const string LevelName_Lobby = "Lobby_01";
    public const string LevelName_DungeonGate = "DungeonGate_01";
    public const string LevelName_Pub = "Pub_01";
    public const string LevelName_BlacksmithRoom = "BlacksmithRoom_01";
    public const string LevelName_Bedroom = "Bedroom_01";
    public const string LevelName_Shop = "Shop_01";
    public const string LevelName_InnOwnerRoom = "InnOwnerRoom_01";
    /// <summary>
    /// The value lacks the "Room" of the constant's name, so neither can be derived from the other.
    /// </summary>
    public const string LevelName_RestaurantRoom = "Restaurant_01";
    public const string LevelName_GameRoom = "GameRoom_01";
    public const string LevelName_InnBottom = "InnBottom_01";
    public const string LevelName_NormalDungeonTop = "DungeonBossRoom_01";
    public const string LevelName_NormalDungeonDoor = "DungeonDoor_01";
    public const string LevelName_TrainingRoom = "TrainingRoom_01";
}

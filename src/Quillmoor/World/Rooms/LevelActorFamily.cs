/*
 * Picks the scenery class for a level and makes a new object of it: the asset name is tried first,
 * and the level's flags count only for names not listed.
 */
namespace Quillmoor;

/// <summary>Which scenery class a template gets. One that is not named here has no life of its own, and gets the class of its kind.</summary>
public static class LevelActorFamily
{
    /// <summary>
    /// The order of the arms matters: a named room keeps its own class even when it is an inn level
    /// too. For other names, an inn level that is no decoration gets the sign and doors of
    /// InnRoomActor, and a hunting dungeon the doors and line of FloorActor.
    /// </summary>
    public static LevelActor Create(string assetName, LevelData level) => assetName switch
    {
        SharedConstants.LevelName_Bedroom => new Bedroom_01_Actor(),
        SharedConstants.LevelName_BlacksmithRoom => new BlacksmithRoom_01_Actor(),
        SharedConstants.LevelName_NormalDungeonTop => new DungeonBossRoom_01_Actor(),
        SharedConstants.LevelName_NormalDungeonDoor => new DungeonDoor_01_Actor(),
        SharedConstants.LevelName_DungeonGate => new DungeonGate_01_Actor(),
        SharedConstants.LevelName_GameRoom => new GameRoom_01_Actor(),
        SharedConstants.LevelName_InnOwnerRoom => new InnOwnerRoom_01_Actor(),
        SharedConstants.LevelName_Lobby or "Lobby_02" => new Lobby_02_Actor(),
        SharedConstants.LevelName_Pub => new Pub_01_Actor(),
        ClientConstants.ArenaLevelActorName => new PvPMap_01_Actor(),
        SharedConstants.LevelName_RestaurantRoom => new Restaurant_01_Actor(),
        SharedConstants.LevelName_Shop => new Shop_01_Actor(),
        SharedConstants.LevelName_TrainingRoom => new TrainingRoom_01_Actor(),
        _ when level is { IsInnLevel: true, IsDecoLevel: false } => new InnRoomActor(),
        _ when level.IsHuntingDungeonLevel => new FloorActor(),
        _ => new LevelActor(),
    };
}

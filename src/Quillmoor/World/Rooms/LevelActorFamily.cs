namespace Quillmoor;

/// <summary>Which scenery class a template gets. One that is not named here has no life of its own, and gets the class of its kind.</summary>
public static class LevelActorFamily
{
    public static LevelActor Create(string assetName, LevelData level) => assetName switch
    {
        "Bedroom_01" => new Bedroom_01_Actor(),
        "BlacksmithRoom_01" => new BlacksmithRoom_01_Actor(),
        "DungeonBossRoom_01" => new DungeonBossRoom_01_Actor(),
        "DungeonDoor_01" => new DungeonDoor_01_Actor(),
        "DungeonGate_01" => new DungeonGate_01_Actor(),
        "GameRoom_01" => new GameRoom_01_Actor(),
        "InnOwnerRoom_01" => new InnOwnerRoom_01_Actor(),
        "Lobby_01" or "Lobby_02" => new Lobby_02_Actor(),
        "Pub_01" => new Pub_01_Actor(),
        "PvPMap_01" => new PvPMap_01_Actor(),
        "Restaurant_01" => new Restaurant_01_Actor(),
        "Shop_01" => new Shop_01_Actor(),
        "TrainingRoom_01" => new TrainingRoom_01_Actor(),
        _ when level is { IsInnLevel: true, IsDecoLevel: false } => new InnRoomActor(),
        _ when level.IsHuntingDungeonLevel => new FloorActor(),
        _ => new LevelActor(),
    };
}

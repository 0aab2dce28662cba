namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>Nothing reads these, and what holds may differ: a change here changes nothing in the game.</summary>
public static partial class TutorialNames
{
    public const string HeroReturnTutorial = "HeroReturn";
    public const string Lindelle_Tutorial_Dungeon = "Lindelle_2_02";

    /// <summary>The tutorial that goes with a newly built floor.</summary>
    public static readonly Dictionary<LevelType, string> NewFloorTutorialNames = new()
    {
        [LevelType.Restaurant] = "Tutorial_RestaurantRoom",
        [LevelType.Shop] = "Tutorial_Shop",
        [LevelType.TrainingRoom] = "Tutorial_TrainingRoom",
        [LevelType.Blacksmith] = "Tutorial_Blacksmith",
        [LevelType.Bedroom] = "Tutorial_Bedroom",
    };
}

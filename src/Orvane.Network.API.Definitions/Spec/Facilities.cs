namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of AlchemySpec_Data.</summary>
public class AlchemySpec
{
    public int UniqueID;
    public int AlchemyMakeLevel;
    public int RewardItemIndex;
    public int RewardItemMinCount;
    public int RewardItemMaxCount;
    public int RunningTime;
    public int RequireGold;
    public int Material1;
    public int Quantity1;
    public int Material2;
    public int Quantity2;
    public int Material3;
    public int Quantity3;
    public int Material4;
    public int Quantity4;
    public int Material5;
    public int Quantity5;
    public int AlchemyPoint;
    public int RewardAlchemyPoint;
    public bool IsOpen;
    public int OrderIndex;

    // Not columns: filled once the table has been read.
    public List<int> MaterialId = [];
    public List<int> Quantity = [];
}

/// <summary>A row of AlchemySpec_Reinforce.</summary>
public class AlchemyReinforceSpec
{
    public int AlchemyLevel;
    public int MakeCount;
}

/// <summary>A row of RestaurantSpec_Data.</summary>
public class RestaurantSpec
{
    public int UniqueIndex;
    public int MakeLevel;
    public int RunningTime;
    public int RequireGold;
    public int RewardItemIndex;
    public int RewardItemMinCount;
    public int RewardItemMaxCount;
    public int Material1;
    public int Quantity1;
    public int Material2;
    public int Quantity2;
    public int Material3;
    public int Quantity3;
    public int Material4;
    public int Quantity4;
    public int Material5;
    public int Quantity5;
    public int CookPoint;
    public int RewardCookPoint;
    public bool IsOpen;
    public LimitedEventType EventType;
    public CollaborationType CollaborationType;

    // Not columns: filled once the table has been read.
    public List<int> MaterialId = [];
    public List<int> Quantity = [];
}

/// <summary>A row of RestaurantSpec_Reinforce.</summary>
public class RestaurantReinforceSpec
{
    public int RestaurantLevel;
    public int MakeCount;
}

/// <summary>A row of BedroomSpec_Data.</summary>
public class BedroomSpec
{
    public int BedroomLevel;
    public int PassiveID;
    public int RunningTimeSec;
    public int RequireGold;
    public int MaintainTimeSec;
}

/// <summary>A row of BlacksmithSpec_Data.</summary>
public class BlacksmithSpec
{
    public int BlacksmithLevel;
    public float ConvertTime;
    public int BenchCount;
}

/// <summary>A row of TrainingRoomSpec_Data.</summary>
public class TrainingRoomSpec
{
    public int TrainingRoomLevel;
    public int MaxTraineeCount;
    public int TrainingExp;
    public int RunningTimeSec;
    public int RequireGold;
    public int RequireStamina;
}

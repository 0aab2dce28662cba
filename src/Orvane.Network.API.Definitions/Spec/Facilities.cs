namespace Orvane.Network.API.Definitions.Spec;

/// <summary>What the recipes of the restaurant and of the alchemy room share. Time, gold, materials and yield are those of one batch.</summary>
public abstract class RecipeSpec
{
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
    public bool IsOpen;

    // Not columns: filled once the table has been read.
    public List<int> MaterialId = [];
    public List<int> Quantity = [];

    public abstract int Key { get; }

    /// <summary>From which level of its room it can be made.</summary>
    public abstract int RoomLevel { get; }

    public abstract int RequiredMastery { get; }

    /// <summary>What each worker learns from a job, however many batches it has.</summary>
    public abstract int RewardMastery { get; }
}

/// <summary>A row of AlchemySpec_Data.</summary>
public class AlchemySpec : RecipeSpec
{
    public int UniqueID;
    public int AlchemyMakeLevel;
    public int AlchemyPoint;
    public int RewardAlchemyPoint;
    public int OrderIndex;

    public override int Key => UniqueID;

    public override int RoomLevel => AlchemyMakeLevel;

    public override int RequiredMastery => AlchemyPoint;

    public override int RewardMastery => RewardAlchemyPoint;
}

/// <summary>A row of AlchemySpec_Reinforce.</summary>
public class AlchemyReinforceSpec
{
    public int AlchemyLevel;
    public int MakeCount;
}

/// <summary>A row of RestaurantSpec_Data.</summary>
public class RestaurantSpec : RecipeSpec
{
    public int UniqueIndex;
    public int MakeLevel;
    public int CookPoint;
    public int RewardCookPoint;
    public LimitedEventType EventType;
    public CollaborationType CollaborationType;

    public override int Key => UniqueIndex;

    public override int RoomLevel => MakeLevel;

    public override int RequiredMastery => CookPoint;

    public override int RewardMastery => RewardCookPoint;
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

    public double ExpAnHour => TrainingExp * 3600.0 / RunningTimeSec;
}

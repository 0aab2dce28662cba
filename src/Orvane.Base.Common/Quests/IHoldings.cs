namespace Orvane.Base.Common.Quests;

/// <summary>What quests look at instead of counting.</summary>
public interface IHoldings
{
    int CountOf(int itemIndex);

    /// <summary>0 for a floor that is not built.</summary>
    int LevelOf(LevelType floor);
}

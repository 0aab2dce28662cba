namespace Orvane.Base.Common.Pictures;

/// <summary>The map of the explorations: its lands lie one above the other, between a foot and the horizon, each with its spots.</summary>
public static class ExplorationPlaces
{
    public const int RegionHeight = 800, FootHeight = 130, HorizonHeight = 240, SkyHeight = 560;

    /// <summary>Above the lower edge of a land.</summary>
    public const int FirstSpotY = 130, SpotPitch = 232;

    /// <summary>From the lowest up, as their pictures are called.</summary>
    public static readonly string[] Lands = ["moor", "coast", "hills", "marsh"];

    /// <summary>1 if the spot has its portal and its landmark on the right, -1 on the left.</summary>
    public static int SideOf(int spot) => spot % 2 == 1 ? 1 : -1;
}

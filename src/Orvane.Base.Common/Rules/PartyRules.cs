using System.Collections.Immutable;

namespace Orvane.Base.Common.Rules;

/// <summary>Who may stand where in a saved party. Positions count from 1, row by row from the front.</summary>
public static class PartyRules
{
    public const int Size = 5, GridSide = 3, GridSize = GridSide * GridSide;

    /// <summary>In each of the two lists.</summary>
    public const int MostSavedParties = 5;

    /// <summary>A party of the infinite dungeon has reserves, whose positions follow those of the grid.</summary>
    public const int Reserves = 10;

    /// <summary>Where heroes who don't choose for themselves stand, one of each class.</summary>
    public static readonly ImmutableArray<ClassType> FromFrontToBack =
        [ClassType.Tanker, ClassType.Dealer, ClassType.Archer, ClassType.Magician, ClassType.Supporter];

    public static IEnumerable<int> ReservePositions => Enumerable.Range(GridSize + 1, Reserves);

    public static bool IsOnGrid(int position) => position is >= 1 and <= GridSize;

    public static bool IsReserve(int position) => position is > GridSize and <= GridSize + Reserves;

    /// <summary>Two heroes of one kind can't share a party, however far each has evolved.</summary>
    public static string KindOf(string heroUniqueName) => heroUniqueName.Split('_')[0];
}

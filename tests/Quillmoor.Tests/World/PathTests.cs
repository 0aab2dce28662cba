/*
 * Checks the search for ways, the pull back inside the walls and the queue of searches, in a small
 * room drawn as text. The drawing becomes the marks of a LevelActorPropMatrix. FindPath fills a
 * stack of positions and returns null once it has run, or a ticket with which the caller must ask
 * again. The queue belongs to Game and is shared, so the constructor resets it.
 */
namespace Quillmoor.Tests.WorldTests;

public sealed class PathTests : IClassFixture<Inn>
{
    /// <summary>Row 0 first, in cells of one unit: '#' is furniture, 'o' floor where things may lie, '?' floor that nobody sees.</summary>
    private static readonly string[] Room =
    [
        "........",
        ".oo..#..",
        "...#.###",
        "...#.#..",
        ".....#..",
        "??...#..",
    ];

    private readonly LevelActorPropMatrix grid;

    public PathTests()
    {
        // The index in the text is the mark: # gives 0, . gives 1, o gives 2 and ? gives 3. The
        // rows are joined, so the cell x, y is at y * 8 + x.
        byte[] marks = [.. string.Concat(Room).Select(mark => (byte)"#.o?".IndexOf(mark))];
        new SceneObject("Room").Add(grid = new(new() { Columns = Room[0].Length, Marks = marks }));
        grid.Init(width: Room[0].Length);
        Queue.Init();
    }

    private static PathFinderManager Queue => Game.PathFinderManager;

    /// <summary>
    /// From 2,3 to 4,3 furniture is in between, so the way goes round through row 4. Where the
    /// target is furniture, walled off like 7,4 or outside the grid, the way is the target alone.
    /// </summary>
    [Theory]
    [InlineData(2, 3, 4, 3, "2,4 3,4 4,4")]
    [InlineData(1, 4, 4, 4, "2,4 3,4")]
    [InlineData(1, 3, 2, 4, "")]
    [InlineData(1, 1, 2, 1, "")]
    [InlineData(1, 3, 3, 3, "")]
    [InlineData(1, 3, 0, 1, "")]
    [InlineData(1, 3, 7, 4, "")]
    [InlineData(1, 3, 30, 9, "")]
    public void AWayLeadsRoundCornersOrElseStraightToTheTarget(int fromX, int fromY, int toX, int toY, string between)
    {
        Stack<Vector3> way = [];
        Vector3 target = At(toX, toY) + new Vector3(.2f, 0, .1f);

        Assert.Null(grid.FindPath(way, At(fromX, fromY), target, ticket: null));

        // A stack is read from the top, the next step, so its last entry is the target, kept with
        // its offset and not moved to the middle of a cell.
        Assert.Equal(target, way.Last());
        Assert.Equal(between, string.Join(' ', way.SkipLast(1).Select(grid.RealPositionToUnitIndex).Select(cell => $"{cell.X},{cell.Y}")));
    }

    [Fact]
    public void ASearchAllocatesNothing()
    {
        Stack<Vector3> way = new(32);
        Assert.Equal(0, Allocations.Least(() =>
        {
            way.Clear();
            grid.FindPath(way, At(1, 4), At(4, 1), ticket: null);
        }));
        // A straight way would hold the target alone, so this proves that a real search was
        // measured.
        Assert.True(way.Count > 2);
    }

    [Fact]
    public void APlaceBeyondTheWallIsPulledInside()
    {
        // The pull ends in column 1, not in the edge column 0.
        Assert.Equal(At(1, 3), grid.TowardInsideWall(At(2, 3), At(-2, 3)));
        Assert.Equal(At(3, 2), grid.TowardInsideWall(At(3, 2), At(3, 2) + new Vector3(.1f, 0, 0)));
    }

    /// <summary>Whoever walks there can be hit, and comes back by himself.</summary>
    [Fact]
    public void NobodyIsPutWhereHeIsNotSeen()
    {
        Assert.Equal(At(1, 4), grid.TowardInsideWall(At(1, 2), At(1, 5)));
        Assert.True(grid.IsValidPosition(At(1, 5)));
    }

    [Fact]
    public void WaitingRequestsKeepTheirOrderAndOneThatWasGivenUpHoldsNobodyBack()
    {
        for (int i = 0; i < PathFinderManager.MaxCalcCount; i++) Assert.Null(Queue.CheckAvailability(null));
        Stack<Vector3> way = [];
        PathFinderTicket? Ask(PathFinderTicket? ticket) => grid.FindPath(way, At(2, 3), At(4, 3), ticket);
        PathFinderTicket? first = Ask(null), forgotten = Ask(null), last = Ask(null);
        Assert.Empty(way);

        // One slot is free, yet the last still waits because others are before him, and the first
        // takes it. The forgotten ticket is not asked for again and must lapse; 180 frames bound
        // the wait for that.
        Queue.EndCalc();
        Assert.Same(last, Ask(last));
        Assert.Null(Ask(first));
        Assert.Same(last, Ask(last));

        for (int frame = 0; frame < 180 && last is not null; frame++)
        {
            Inn.Frames(1);
            last = Ask(last);
        }

        Assert.NotNull(forgotten);
        Assert.Null(last);
    }

    private Vector3 At(int x, int y) => grid.UnitIndexToRealPosition((x, y), 0);
}

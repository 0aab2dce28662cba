namespace Quillmoor;

/// <summary>A level's floor in square cells, with columns along the world's x and rows along its z. Finds the way round the furniture.</summary>
public sealed partial class LevelActorPropMatrix(FloorGrid grid) : SceneComponent
{
    private readonly List<(int X, int Y)> emptyUnits = [];
    private GridPathSearch pathFinder = null!;
    private float widthReal;

    public int MatrixWidth => grid.Columns;

    public int MatrixHeight => grid.Marks.Length / grid.Columns;

    /// <summary>The edge of a cell.</summary>
    public float UnitSize { get; private set; }

    public float DiagonalSize => MathF.Sqrt(SqrDiagonalSize);

    public float SqrDiagonalSize => 2 * UnitSize * UnitSize;

    /// <param name="width">Of the level.</param>
    public void Init(int width)
    {
        widthReal = width;
        UnitSize = widthReal / MatrixWidth;
        emptyUnits.Clear();
        bool[] isFree = new bool[grid.Marks.Length];
        for (int number = 0; number < isFree.Length; number++)
        {
            (int X, int Y) cell = CellOf(number);
            isFree[number] = IsValidPosition(cell);
            if (MarkOf(cell) == PropColorType.PROP_FREE) emptyUnits.Add(cell);
        }

        pathFinder = new(isFree, MatrixWidth);
    }

    /// <summary>
    /// Fills a cleared stack with the waypoints, the next one on top. Without a way the target is the only one. A ticket that comes back
    /// means that nothing was done, and that the request is to be repeated with it.
    /// </summary>
    public PathFinderTicket? FindPath(Stack<Vector3> stack, Vector3 curPos, Vector3 tarPos, PathFinderTicket? ticket)
    {
        PathFinderManager queue = Game.PathFinderManager;
        (int X, int Y) start = RealPositionToUnitIndex(curPos), target = RealPositionToUnitIndex(tarPos);
        if (!NeedsSearch(start, target))
        {
            queue.Withdraw(ticket);
            stack.Push(tarPos);
            return null;
        }

        if (queue.CheckAvailability(ticket) is { } waiting) return waiting;
        try
        {
            List<int> path = pathFinder.Find(NumberOf(start), NumberOf(target));
            stack.Push(tarPos);
            for (int i = path.Count - 2; i > 0; i--) stack.Push(UnitIndexToRealPosition(CellOf(path[i]), curPos.Y));
            return null;
        }
        finally
        {
            queue.EndCalc();
        }
    }

    /// <summary>The middle of the cell in sight that lies nearest to the target on the line back to the origin; else the origin.</summary>
    public Vector3 TowardInsideWall(Vector3 oriPos, Vector3 tarPos)
    {
        (int X, int Y) target = RealPositionToUnitIndex(tarPos), origin = RealPositionToUnitIndex(oriPos);
        if (IsInSight(target)) return UnitIndexToRealPosition(target, tarPos.Y);
        int columns = target.X - origin.X, rows = target.Y - origin.Y;
        int steps = Math.Max(Math.Abs(columns), Math.Abs(rows));
        for (int step = 1; step <= steps; step++)
        {
            (int X, int Y) cell = ((int)(target.X - (float)(columns * step) / steps), (int)(target.Y - (float)(rows * step) / steps));
            if (IsInSight(cell)) return UnitIndexToRealPosition(cell, tarPos.Y);
        }

        return oriPos;
    }

    /// <summary>Whether a body may stand there. The first column and the first row belong to the walls.</summary>
    public bool IsValidPosition((int X, int Y) index) =>
        index.X >= 1 && index.X < MatrixWidth && index.Y >= 1 && index.Y < MatrixHeight && MarkOf(index) != PropColorType.PROP;

    public bool IsValidPosition(Vector3 pos) => IsValidPosition(RealPositionToUnitIndex(pos));

    public bool IsInSight(Vector3 pos) => IsInSight(RealPositionToUnitIndex(pos));

    /// <summary>Whether a body may stand there, and is seen.</summary>
    public bool IsInSight((int X, int Y) index) => IsValidPosition(index) && MarkOf(index) != PropColorType.HIDDEN;

    public Vector3 GetUnitCenterPosition(Vector3 pos) => UnitIndexToRealPosition(RealPositionToUnitIndex(pos), pos.Y);

    public (int X, int Y) RealPositionToUnitIndex(Vector3 pos)
    {
        Vector3 origin = Owner.Position;
        return ((int)((pos.X - origin.X + widthReal / 2) / UnitSize), (int)((pos.Z - origin.Z) / UnitSize));
    }

    /// <summary>The middle of a cell, at a height of the world.</summary>
    public Vector3 UnitIndexToRealPosition((int X, int Y) index, float y)
    {
        Vector3 origin = Owner.Position;
        return new((index.X + .5f) * UnitSize + origin.X - widthReal / 2, y, (index.Y + .5f) * UnitSize + origin.Z);
    }

    /// <summary>Null when all of the floor is furnished.</summary>
    public (int X, int Y)? GetRandomPropFreeUnit()
    {
        if (emptyUnits.Count > 0) return emptyUnits[Game.RandomGenerator.Next(emptyUnits.Count)];
        LoggerQM.Error($"'{Owner.Name}' has no floor on which a thing could lie.");
        return null;
    }

    /// <summary>Any free cell, however far.</summary>
    public (int X, int Y)? FindNearestEmptyUnit((int X, int Y) index) => GetRandomPropFreeUnit();

    /// <summary>Templates keep the open floor free of obstacles, so that it is crossed in a straight line.</summary>
    private bool NeedsSearch((int X, int Y) start, (int X, int Y) target) =>
        IsValidPosition(start) && IsValidPosition(target)
        && (MarkOf(start) != PropColorType.PROP_FREE || MarkOf(target) != PropColorType.PROP_FREE);

    private PropColorType MarkOf((int X, int Y) cell) => (PropColorType)grid.Marks[NumberOf(cell)];

    private int NumberOf((int X, int Y) cell) => cell.X + cell.Y * MatrixWidth;

    private (int X, int Y) CellOf(int number) => (number % MatrixWidth, number / MatrixWidth);
}

namespace Quillmoor;

/// <summary>A* over a grid whose cells are numbered row by row. It keeps its working memory, so a search allocates nothing.</summary>
public sealed class GridPathSearch
{
    public const int MaxExaminedCells = 2000;

    private const int StraightCost = 10, DiagonalCost = 14, EstimateWeight = 10;

    private static readonly (int X, int Y)[] Steps = [(0, -1), (1, 0), (0, 1), (-1, 0), (1, -1), (1, 1), (-1, 1), (-1, -1)];

    private readonly bool[] isFree;
    private readonly int columns, rows;
    private readonly Node[] nodes;
    private readonly PriorityQueue<int, int> open;
    private readonly List<int> path = [];
    private int searchNumber;

    public GridPathSearch(bool[] isFree, int columns)
    {
        this.isFree = isFree;
        this.columns = columns;
        rows = isFree.Length / columns;
        nodes = new Node[isFree.Length];
        open = new(isFree.Length);
    }

    /// <summary>The cells from start to target, both included; empty without a way. The list is filled anew by the next search.</summary>
    public List<int> Find(int start, int target)
    {
        searchNumber++;
        open.Clear();
        path.Clear();
        Reach(start, from: -1, cost: 0, target);
        for (int examined = 0; examined < MaxExaminedCells && open.TryDequeue(out int cell, out _);)
        {
            if (nodes[cell].IsExamined) continue;
            if (cell == target)
            {
                for (; cell >= 0; cell = nodes[cell].From) path.Add(cell);
                path.Reverse();
                break;
            }

            nodes[cell].IsExamined = true;
            examined++;
            ReachNeighbours(cell, target);
        }

        return path;
    }

    private void ReachNeighbours(int cell, int target)
    {
        (int y, int x) = Math.DivRem(cell, columns);
        foreach ((int stepX, int stepY) in Steps)
        {
            if (!IsFree(x + stepX, y + stepY)) continue;
            bool isDiagonal = stepX != 0 && stepY != 0;

            // A walker who cut the corner of a table would touch its cell, and be stopped there.
            if (isDiagonal && !(IsFree(x + stepX, y) && IsFree(x, y + stepY))) continue;
            Reach(cell + stepX + stepY * columns, cell, nodes[cell].Cost + (isDiagonal ? DiagonalCost : StraightCost), target);
        }
    }

    private void Reach(int cell, int from, int cost, int target)
    {
        ref Node node = ref nodes[cell];
        if (node.SearchNumber == searchNumber && (node.IsExamined || node.Cost <= cost)) return;
        node = new() { SearchNumber = searchNumber, From = from, Cost = cost };
        int distance = Math.Abs(cell % columns - target % columns) + Math.Abs(cell / columns - target / columns);
        open.Enqueue(cell, cost + EstimateWeight * distance);
    }

    private bool IsFree(int x, int y) => x >= 0 && x < columns && y >= 0 && y < rows && isFree[x + y * columns];

    private struct Node
    {
        /// <summary>What an earlier search has left counts as not reached.</summary>
        public int SearchNumber;
        public int From, Cost;
        public bool IsExamined;
    }
}

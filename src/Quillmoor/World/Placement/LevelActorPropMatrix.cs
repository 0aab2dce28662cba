namespace Quillmoor;

/// <summary>A level's floor in square cells, as far as guests and things need to know what is free.</summary>
[Awaits("Inn world")]
public sealed class LevelActorPropMatrix(FloorGrid grid) : SceneComponent
{
    /// <summary>What a template says of a cell.</summary>
    public enum PropColorType : byte
    {
        PROP,
        EMPTY,

        /// <summary>Free floor on which things may lie.</summary>
        PROP_FREE,
    }

    private readonly List<int> emptyUnits =
        [.. grid.Marks.Index().Where(cell => cell.Item == (byte)PropColorType.PROP_FREE).Select(cell => cell.Index)];

    public int MatrixWidth => grid.Columns;

    public int MatrixHeight => grid.Marks.Length / grid.Columns;

    /// <summary>The edge of a cell.</summary>
    public float UnitSize { get; private set; }

    /// <param name="width">Of the level.</param>
    public void Init(int width) => UnitSize = (float)width / MatrixWidth;

    /// <summary>Null when all of the floor is furnished.</summary>
    public (int X, int Y)? GetRandomPropFreeUnit()
    {
        if (emptyUnits.Count == 0)
        {
            LoggerQM.Error($"'{Owner.Name}' has no floor on which a thing could lie.");
            return null;
        }

        (int y, int x) = Math.DivRem(emptyUnits[GameInstance.Instance.RandomGenerator.Next(emptyUnits.Count)], MatrixWidth);
        return (x, y);
    }

    /// <summary>The middle of a cell, at a height of the world.</summary>
    public Vector3 UnitIndexToRealPosition((int X, int Y) index, float y)
    {
        Vector3 origin = Owner.Position;
        return new((index.X + .5f - MatrixWidth * .5f) * UnitSize + origin.X, y, (index.Y + .5f) * UnitSize + origin.Z);
    }
}

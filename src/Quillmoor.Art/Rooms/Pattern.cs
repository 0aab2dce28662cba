namespace Quillmoor.Art.Rooms;

/// <summary>Tiles of the pattern texture, four in a row.</summary>
public enum Pattern
{
    Plain,
    Planks,
    Panels,
    Damask,
    Stripes,
    Bricks,
    Flags,
    Checker,
    Plaster,
    Shingles,
    Blocks,
    Rock,
    Rug,
    Books,
    Stars,
    Ice,
}

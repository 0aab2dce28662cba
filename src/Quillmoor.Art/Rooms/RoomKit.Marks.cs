using System.Globalization;
using System.Numerics;
using Hearth;
using Quillmoor.Art.Meshes;

namespace Quillmoor.Art.Rooms;

/// <summary>A named place. A yaw of 0 looks at the viewer, in degrees and towards his right.</summary>
internal sealed record Spot(string Name, Vector3 At, float Yaw)
{
    /// <summary>Degrees about the line of sight, with the clock.</summary>
    public float Roll { get; init; }

    /// <summary>The size of effects that the game puts there.</summary>
    public float Scale { get; init; } = 1;
}

/// <summary>A part that moves by itself or is looked for by its name.</summary>
internal sealed record Piece(string Name, Vector3 Pivot, string Parent);

/// <summary>A box that a finger can hit.</summary>
internal readonly record struct TouchArea(string Type, Vector3 Middle, Vector3 Size);

/// <summary>An effect that belongs to the room itself.</summary>
internal readonly record struct RoomEffect(string Recipe, Vector3 At);

internal sealed partial class RoomKit
{
    private readonly Dictionary<string, int> counts = new(StringComparer.Ordinal);

    public List<Spot> Spots { get; } = [];

    public List<Piece> Pieces { get; } = [];

    public List<TouchArea> TouchAreas { get; } = [];

    public List<RoomEffect> Effects { get; } = [];

    public List<RoomMotion> Motions { get; } = [];

    /// <summary>Row by row from the front: 0 furniture, 1 floor, 2 floor where things may lie.</summary>
    public (int Columns, byte[] Marks)? Grid { get; private set; }

    /// <summary>A place that the game looks for by its exact name.</summary>
    public void Spot(string name, float x, float y, float z, float yaw = 0, float scale = 1) => Spots.Add(new(name, V(x, y, z), yaw) { Scale = scale });

    /// <summary>The next of the places that are numbered from 01 on.</summary>
    public void Next(string name, float x, float z, float yaw = 0, float y = 0) => Spot(Numbered(name), x, y, z, yaw);

    /// <summary>A place to sit, facing <paramref name="yaw"/>: guests come to the spot before it and sit down backwards.</summary>
    public void Seat(float x, float z, float yaw = 0, float before = .8f)
    {
        (float sin, float cos) = MathF.SinCos(yaw * MathF.PI / 180);
        Next("EventSitMain_", x, z, yaw);
        Next("EventSitInit_", x + sin * before, z + cos * before, yaw);
    }

    /// <summary>A further clip for the part that was built last.</summary>
    public void Moves(string clip, Movement movement) => Motions.Add(new($"{Name}_{clip}", Pieces.Count, movement));

    public void Effect(string recipe, float x, float y, float z) => Effects.Add(new(recipe, V(x, y, z)));

    public void Touch(string type, Vector3 middle, Vector3 size) => TouchAreas.Add(new(type, middle, size));

    /// <summary>What is built until the scope ends becomes an object of its own that turns about the pivot. The parent is a spot or an earlier part.</summary>
    public PieceScope Part(string name, Vector3 pivot, string parent = "")
    {
        Pieces.Add(new(name, pivot, parent));
        PieceScope scope = new(this, Piece);
        Piece = Pieces.Count;
        return scope;
    }

    /// <summary>A part that answers a tap by its own movement; the first one also stirs a little when nobody touches it.</summary>
    public PieceScope Toy(int number, Movement movement, Vector3 pivot, Vector3 middle, Vector3 size, string? name = null)
    {
        string type = "Eyecandy" + number.ToString(CultureInfo.InvariantCulture);
        Touch(type, middle, size);
        PieceScope scope = Part(name ?? type, pivot);
        Motions.Add(new($"{Name}_HITBOX_{type}", Pieces.Count, movement));
        if (number == 1) Motions.Add(new($"{Name}_Basic_Stand_01", Pieces.Count, Movement.Stir));
        return scope;
    }

    /// <summary>Lets guests find their way around what stands on the floor so far, in cells of half a unit.</summary>
    public void LayGrid(float width = Width, float depth = Depth)
    {
        const float Cell = .5f, Lane = 1.5f;
        (int columns, int rows) = ((int)MathF.Round(width / Cell), (int)MathF.Round(depth / Cell));
        byte[] marks = new byte[columns * rows];
        for (int i = 0; i < marks.Length; i++)
        {
            (int column, int row) = (i % columns, i / columns);
            Solid room = Solid.Around(V((column + .5f) * Cell - width / 2, .6f, -(row + .5f) * Cell), V(Cell * .8f, .9f, Cell * .8f));
            bool isLane = column > 0 && row > 0 && (row + 1) * Cell <= Lane;
            marks[i] = (byte)(furniture.Exists(one => Meets(one, room)) ? 0 : isLane ? 2 : 1);
        }

        Grid = (columns, marks);
    }

    private static bool Meets(Solid a, Solid b) =>
        a.Lowest.X < b.Highest.X && b.Lowest.X < a.Highest.X && a.Lowest.Y < b.Highest.Y && b.Lowest.Y < a.Highest.Y
        && a.Lowest.Z < b.Highest.Z && b.Lowest.Z < a.Highest.Z;

    private string Numbered(string name)
    {
        int number = counts[name] = counts.GetValueOrDefault(name) + 1;
        return name + number.ToString("00", CultureInfo.InvariantCulture);
    }

    public readonly struct PieceScope(RoomKit room, int before) : IDisposable
    {
        public void Dispose() => room.Piece = before;
    }
}

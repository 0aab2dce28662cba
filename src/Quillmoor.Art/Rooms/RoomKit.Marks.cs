using System.Globalization;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Art.Rooms;

/// <summary>A named place. A yaw of 0 looks at the viewer, in degrees and towards his right.</summary>
internal sealed record Spot(string Name, Vector3 At, float Yaw)
{
    /// <summary>Degrees about the line of sight, with the clock.</summary>
    public float Roll { get; init; }

    /// <summary>Degrees by which it looks down.</summary>
    public float Pitch { get; init; }

    /// <summary>The size of effects that the game puts there.</summary>
    public float Scale { get; init; } = 1;
}

/// <summary>A part that moves by itself or is looked for by its name.</summary>
internal sealed record Piece(string Name, Vector3 Pivot, string Parent)
{
    /// <summary>Turns far enough to need the faces that look away from the viewer.</summary>
    public bool ShowsItsBack { get; init; }

    /// <summary>Shows the room's painting instead of patterns.</summary>
    public bool IsPainted { get; init; }
}

/// <summary>A box that a finger can hit.</summary>
internal readonly record struct TouchArea(string Type, Vector3 Middle, Vector3 Size);

/// <summary>An effect that belongs to the room itself.</summary>
/// <param name="IsOut">It comes when the lamps are lit.</param>
internal readonly record struct RoomEffect(string Recipe, Vector3 At, float Scale, bool IsOut = false);

internal sealed partial class RoomKit
{
    /// <summary>Of somebody on the floor.</summary>
    private const float ChestHeight = .8f;

    private readonly Dictionary<string, int> counts = new(StringComparer.Ordinal);
    private readonly List<Solid> barred = [];

    public List<Spot> Spots { get; } = [];

    public List<Piece> Pieces { get; } = [];

    public List<TouchArea> TouchAreas { get; } = [];

    public List<RoomEffect> Effects { get; } = [];

    public List<RoomMotion> Motions { get; } = [];

    /// <summary>A <see cref="PropColorType"/> for each cell, row by row from the front.</summary>
    public (int Columns, byte[] Marks)? Grid { get; private set; }

    /// <summary>A place that the game looks for by its exact name.</summary>
    public void Spot(string name, float x, float y, float z, float yaw = 0, float scale = 1) =>
        Spots.Add(new(name, InRoom(V(x, y, z)), yaw) { Scale = scale });

    /// <summary>The next of the places that are numbered from 01 on.</summary>
    public void Next(string name, float x, float z, float yaw = 0, float y = 0) => Spot(Numbered(name), x, y, z, yaw);

    /// <summary>Where guests wait or work, as x and z. They look towards the keeper, and should not hide him.</summary>
    public void Queue(params ReadOnlySpan<(float X, float Z)> places)
    {
        Vector3 keeper = Spots.Find(spot => spot.Name == "SpawnNpc_01")!.At;
        foreach ((float x, float z) in places) Next("Line_", x, z, float.RadiansToDegrees(MathF.Atan2((keeper.X - x) * 2, keeper.Z - z)));
    }

    /// <summary>A place to sit, facing <paramref name="yaw"/>: guests come to the spot before it and sit down backwards.</summary>
    public void Seat(float x, float z, float yaw = 0, float before = .8f)
    {
        (float sin, float cos) = MathF.SinCos(yaw * MathF.PI / 180);
        Next("EventSitMain_", x, z, yaw);
        Next("EventSitInit_", x + sin * before, z + cos * before, yaw);
    }

    /// <summary>A clip, named after the level, for the part that is being built.</summary>
    public void Moves(string clip, Movement movement) => MovesIn($"{Name}_{clip}", movement);

    public void MovesIn(string clip, Movement movement) => Motions.Add(new(clip, Piece - 1, movement));

    public void Effect(string recipe, float x, float y, float z, float scale = 1) => Effects.Add(new(recipe, InRoom(V(x, y, z)), scale * Scale));

    /// <summary>The game lights this fire itself: the effect that was added last makes way for a place of that name.</summary>
    public void YieldFire(string name)
    {
        Spots.Add(new(name, Effects[^1].At, 0) { Scale = Effects[^1].Scale });
        Effects.RemoveAt(Effects.Count - 1);
    }

    public void Touch(string type, Vector3 middle, Vector3 size) => TouchAreas.Add(new(type, InRoom(middle), size * Scale));

    /// <summary>
    /// What is built until the scope ends becomes an object of its own that turns about the pivot. It hangs on the named spot, or else on the
    /// part that is being built.
    /// </summary>
    public PieceScope Part(string name, Vector3 pivot, string? spot = null, bool showsItsBack = false, bool isPainted = false)
    {
        string parent = spot ?? (Piece > 0 ? Pieces[Piece - 1].Name : "");
        Pieces.Add(new(name, InRoom(pivot), parent) { ShowsItsBack = showsItsBack, IsPainted = isPainted });
        PieceScope scope = new(this, Piece);
        Piece = Pieces.Count;
        return scope;
    }

    /// <summary>A part that moves all the time. It is drawn anew in every frame, so it should be small.</summary>
    public PieceScope Alive(Vector3 pivot, Movement movement)
    {
        PieceScope scope = Part(Numbered("Life_"), pivot);
        Moves("Basic_Stand_01", movement);
        return scope;
    }

    /// <summary>A part that stands on <paramref name="foot"/> and answers a tap by its own movement.</summary>
    public PieceScope Toy(int number, Movement movement, Vector3 foot, Vector3 size, string? name = null, Vector3? pivot = null)
    {
        string type = "Eyecandy" + number.ToString(CultureInfo.InvariantCulture);
        Touch(type, foot + V(0, size.Y / 2, 0), size);
        PieceScope scope = Part(name ?? type, pivot ?? foot);
        Moves("HITBOX_" + type, movement);
        return scope;
    }

    /// <summary>Keeps feet out of a box where nothing solid stands.</summary>
    public void Block(Vector3 middle, Vector3 size) => barred.Add(Solid.Around(InRoom(middle), size * Scale));

    /// <summary>
    /// Lets guests find their way around what stands on the floor so far, in cells of half a unit. Things may lie on a lane along the front,
    /// which keeps a margin to each side and must be clear.
    /// </summary>
    /// <param name="eye">From where the floor is looked at, if anything may stand before it.</param>
    public void LayGrid(float width = Width, float depth = Depth, float lane = 1.5f, float margin = .5f, Vector3? eye = null)
    {
        const float Cell = .5f;
        (int columns, int rows) = ((int)MathF.Round(width / Cell), (int)MathF.Round(depth / Cell));
        byte[] marks = new byte[columns * rows];
        Vector3[] tall = eye is null ? [] : CornersAbove(ChestHeight);
        for (int i = 0; i < marks.Length; i++)
        {
            (int column, int row) = (i % columns, i / columns);
            Vector3 middle = V((column + .5f) * Cell - width / 2, .6f, -(row + .5f) * Cell);
            Solid room = Solid.Around(middle, V(Cell * .6f, .9f, Cell * .6f));
            bool isLane = Math.Min(column, columns - 1 - column) * Cell >= margin && row > 0 && (row + 1) * Cell <= lane;
            bool isFurniture = furniture.Concat(barred).Any(one => Meets(one, room));
            marks[i] = (byte)(isFurniture ? PropColorType.PROP
                : isLane ? PropColorType.PROP_FREE
                : eye is { } from && HidesBody(tall, from, middle) ? PropColorType.HIDDEN : PropColorType.EMPTY);
        }

        Grid = (columns, marks);
    }

    /// <summary>Whether something stands before the chest of a body or either side of it, also when the eye has moved to that side.</summary>
    private static bool HidesBody(ReadOnlySpan<Vector3> tall, Vector3 eye, Vector3 place)
    {
        const float HalfBody = .3f, EyeAside = 1;
        for (int side = -1; side <= 1; side++)
            if (StandsBetween(tall, eye + V(side * EyeAside, 0, 0), V(place.X + side * HalfBody, ChestHeight, place.Z))) return true;
        return false;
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

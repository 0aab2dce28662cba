namespace Quillmoor.Art.Rooms;

/// <summary>
/// Builds the scenery of one level, as the viewer sees it: x to the right, y up, z towards him. The floor's front edge lies at z 0, its middle at
/// x 0, so everything in the room has a negative z.
/// </summary>
internal sealed partial class RoomKit : MeshKit
{
    public const float Width = 13;
    public const float Depth = 5.5f;
    public const float Back = -Depth;
    public const float Ceiling = 7;

    private readonly List<Solid> furniture = [], walls = [];
    private Dice dice;

    /// <param name="isFar">Fewer triangles, for machines without a graphics card.</param>
    public RoomKit(string name, bool isFar)
    {
        (Name, dice, IsFar) = (name, new(name), isFar);
        (Coordinate, Solids, Cell) = (Patterns.Plain, furniture, .75f);
        if (isFar) (Roundness, Smallest, SharpBelow, Cell, RingsInBend) = (15, .16f, .95f, 1.1f, 3);
    }

    public string Name { get; }

    public bool IsFar { get; }

    /// <summary>Its lamps and candles are out; hearths and what shines by magic are not.</summary>
    public bool IsUnlit { get; init; }

    /// <summary>For the stages of dungeons, whose camera looks down on them.</summary>
    public bool IsSeenFromAbove { get; set; }

    public List<Lamp> Lamps { get; } = [];

    /// <summary>What painted parts show.</summary>
    public RoomPainting? OwnPainting { get; set; }

    /// <summary>What clouds of dust are tinted with.</summary>
    public uint Dust { get; set; } = Palette.White;

    /// <summary>The light where no lamp reaches.</summary>
    public Vector3 Shade { get; set; } = new(.4f);

    /// <summary>Repeatable chance for plans.</summary>
    public ref Dice Chance => ref dice;

    public static ReadOnlySpan<int> Sides => [-1, 1];

    /// <summary>How much larger than they are written parts are made just now.</summary>
    private float Scale => V(Place.M21, Place.M22, Place.M23).Length();

    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    /// <summary>0, 1, -1, 2, -2 and so on: how far from the middle each thing stands that is set down by turns to both sides.</summary>
    public static int ByTurns(int number) => (number + 1) / 2 * (number % 2 * 2 - 1);

    /// <summary>Five things in a pile, three below and two in the gaps above: how far aside, and how high up each lies.</summary>
    public static Vector2 InPile(int number) => new(number < 3 ? number - 1 : number - 3.5f, number / 3);

    public void Shaded(uint color, float strength = .78f) => Shade = Rgb(color) * strength;

    /// <summary>Bakes the light, once the room is complete.</summary>
    public void Light() => new LightBake([.. furniture, .. walls], Lamps, Shade).Light(Vertices);

    /// <summary>Drops what no camera of the game can see.</summary>
    public void DropUnseen() =>
        Keep((first, second, third) =>
        {
            (MeshVertex a, MeshVertex b, MeshVertex c) = (Vertices[first], Vertices[second], Vertices[third]);
            if (a.Piece != 0 && Pieces[a.Piece - 1].ShowsItsBack) return true;
            Vector3 front = Vector3.Normalize(Vector3.Cross(b.Position - a.Position, c.Position - a.Position));
            if (IsSeenFromAbove) return front.Y * .55f + front.Z * .83f > -.35f;
            bool isOnFloor = MathF.Max(a.Position.Y, MathF.Max(b.Position.Y, c.Position.Y)) < 1;
            return front.Z > -.3f && !(isOnFloor && front.Y < -.9f);
        });

    /// <summary>A flat sheet of a pattern from its lower left corner on, cut into cells for the light.</summary>
    public void Sheet(Vector3 corner, Vector3 right, Vector3 up, Pattern pattern, uint color, float tile = 2.6f, int cells = 5)
    {
        Vector3 normal = Vector3.Normalize(Vector3.Cross(right, up));
        float cell = tile / cells;
        int columns = Math.Max(1, (int)MathF.Round(right.Length() / cell)), rows = Math.Max(1, (int)MathF.Round(up.Length() / cell));
        for (int row = 0; row < rows; row += cells)
            for (int column = 0; column < columns; column += cells)
                Tile(column, row, Math.Min(cells, columns - column), Math.Min(cells, rows - row));
        Coordinate = Patterns.Plain;

        void Tile(int column, int row, int wide, int high)
        {
            int first = 0;
            for (int i = 0; i < (wide + 1) * (high + 1); i++)
            {
                (int x, int y) = (i % (wide + 1), i / (wide + 1));
                Coordinate = Patterns.At(pattern, (float)x / cells, 1 - (float)y / cells);
                int made = Corner(corner + right * ((float)(column + x) / columns) + up * ((float)(row + y) / rows), normal, color);
                if (i == 0) first = made;
            }

            for (int y = 0; y < high; y++)
                for (int x = 0; x < wide; x++)
                {
                    int at = first + y * (wide + 1) + x;
                    Quad(at, at + 1, at + wide + 2, at + wide + 1);
                }
        }
    }

    /// <summary>A flat sheet from its lower left corner on that shows the room's painting; 0, 0 is the upper left corner of that.</summary>
    public void PaintedSheet(Vector3 corner, Vector3 right, Vector3 up, float cell, Func<Vector3, Vector2> placeOf)
    {
        Vector3 normal = Vector3.Normalize(Vector3.Cross(right, up));
        (int columns, int rows) = ((int)MathF.Round(right.Length() / cell), (int)MathF.Round(up.Length() / cell));
        int first = Vertices.Length;
        for (int i = 0; i < (columns + 1) * (rows + 1); i++)
        {
            Vector3 at = corner + right * (i % (columns + 1) / (float)columns) + up * (i / (columns + 1) / (float)rows);
            Coordinate = placeOf(at);
            Corner(at, normal, Palette.White);
        }

        Coordinate = Patterns.Plain;
        for (int i = 0; i < columns * rows; i++)
        {
            int at = first + i / columns * (columns + 1) + i % columns;
            Quad(at, at + 1, at + columns + 2, at + columns + 1);
        }
    }

    /// <summary>A point of the space in which parts are placed just now, in the room's own.</summary>
    private Vector3 InRoom(Vector3 point) => Vector3.Transform(point, Place);
}

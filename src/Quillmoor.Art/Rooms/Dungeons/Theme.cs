namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>The colours of one scene. With a sky it lies in the open.</summary>
internal sealed record ThemeColors(uint Floor, uint Wall, uint Shade, uint Light, uint Accent, (uint Low, uint High)? Sky = null)
{
    public uint Dust => Palette.Mix(Light, Palette.White, .65f);

    /// <summary>The same place in the light of another. Its own colours stay, for halfway between two of them lies mud.</summary>
    public ThemeColors Before(ThemeColors next) => this with
    {
        Light = Palette.Mix(Light, next.Light, .6f),
        Shade = Palette.Mix(Shade, next.Shade, .4f),
    };

    /// <summary>Red leaves, trodden earth and a sky full of smoke. The land's own colours would only turn it brown.</summary>
    public ThemeColors AtWar() => new(0xDCB888, 0xB84A54, 0x7C6098, 0xFFD4A8, 0xF47848, (0xFFA868, 0x64285C));
}

/// <summary>
/// One scene. Its base class is the land that it lies in, with all that its scenes have in common; a stranger should know a land from its shapes
/// alone. Look at it with "workbench stages".
/// <para>
/// Ground and backcloth are pictures, so detail there costs nothing; use the strokes of <see cref="Scenery"/>. All else is built with the kit.
/// Rich rim, calm middle: fights take up 3.8 to each side, and what is higher than 4 at the far edge lies behind the bars.
/// </para>
/// <para>
/// Hunting floors are built from its pieces, too. They have their foot at the origin; tall ones are up to 6 high, 4 wide and 2 deep, and a wall may
/// stand .9 behind their middle.
/// </para>
/// </summary>
internal abstract class Theme(ThemeColors colors)
{
    /// <summary>Flat things at this z lie on the wall.</summary>
    public const float Behind = -.85f;

    private const float BackOfThrone = 2.9f;

    /// <summary>What comes next, where the way leads over to it: its backcloth and its wings are seen already.</summary>
    public Theme? Beyond { get; private set; }

    /// <summary>The Red March has its camp here.</summary>
    public bool IsTaken { get; private set; }

    public ThemeColors Colors { get; private set; } = colors;

    public virtual Pattern Floor => Pattern.Rock;

    public virtual Pattern Wall => Pattern.Rock;

    public virtual bool HasColdFire => false;

    /// <summary>The effect that hangs in the air.</summary>
    public abstract string Weather { get; }

    /// <summary>What pools are filled with.</summary>
    public virtual uint Water => 0x4FA8D8;

    /// <summary>How far aside each gate stands in the far edge.</summary>
    public virtual float[] Gates => HasGreatGate ? [0] : [-3.7f, 3.7f];

    /// <summary>It has one great gate in place of a landmark.</summary>
    protected virtual bool LeadsDeep => false;

    protected bool HasGreatGate => LeadsDeep && Beyond is null;

    protected virtual float LandmarkSize => 1;

    /// <summary>Where the landmark is, when the Red March comes.</summary>
    protected virtual bool HasRoomForTents => !LeadsDeep;

    /// <summary>The end of this part of the way, before the next.</summary>
    public Theme Before(Theme next)
    {
        (Colors, Beyond) = (Colors.Before(next.Colors), next);
        return this;
    }

    /// <summary>As the Red March leaves it.</summary>
    public Theme AtWar()
    {
        (Colors, IsTaken) = (Colors.AtWar(), true);
        return this;
    }

    /// <summary>
    /// What is seen beyond the far edge, in units: x from -8 to 8, y from -10 above to 0 at its foot. It shines by itself. A fight shows the lower 4.
    /// </summary>
    public abstract void PaintBackcloth(Brush brush, ref Dice dice);

    /// <summary>
    /// The ground from above, in units: x from -8 to 8, y from -16 at the far edge to 8 behind the viewer. Light and shadows fall on it later.
    /// A fight shows 5.6 to each side at the far edge, and 4 in front, at y 0.
    /// </summary>
    public abstract void PaintGround(Brush brush, ref Dice dice);

    /// <summary>What lies on the ground where people fight; the land paints all around it.</summary>
    protected virtual void PaintMiddle(Brush brush, ref Dice dice) { }

    /// <summary>A way out of the dark with its foot at the origin, some 2 wide and 3 high. Monsters come through it.</summary>
    /// <param name="number">Counts from the left.</param>
    public abstract void Gate(RoomKit room, int number);

    /// <summary>A door that the game opens. It comes before all else, for the game counts the models of a level.</summary>
    public virtual void Door(RoomKit room) { }

    /// <summary>All that stands: the tall piece at the far edge, and the wings at both sides.</summary>
    public virtual void Dress(RoomKit room)
    {
        using (room.At(0, 0, Stage.Far + 1.1f, 0, LandmarkSize))
        {
            if (Beyond is not null) Milestone(room);
            else if (IsTaken && HasRoomForTents) RedMarch.Tents(room);
            else Landmark(room);
        }

        if (HasGreatGate) FlankGate(room);
        Wings(room);
    }

    /// <summary>The tall piece in the middle of the far edge: here one knows where one is.</summary>
    public virtual void Landmark(RoomKit room) { }

    /// <summary>The tall piece where this part of the way ends.</summary>
    public virtual void Milestone(RoomKit room) { }

    /// <summary>What stands at both sides of a great gate, in the measures of the stage.</summary>
    protected virtual void FlankGate(RoomKit room) { }

    /// <summary>What stands at one side; see <see cref="Wings(RoomKit)"/>.</summary>
    /// <param name="place">Counts from the far end.</param>
    public virtual void Wing(RoomKit room, int side, int place) { }

    /// <summary>Up to a unit high.</summary>
    public abstract void Clump(RoomKit room);

    /// <summary>What hangs from above, or is painted on the wall, at this place of it.</summary>
    public virtual void Hanging(RoomKit room) => room.Dripstone(default, room.Chance.Roll(.9f, 2), .32f, Colors.Wall);

    /// <summary>Two kinds of pieces alternate along each side, and none stands across from its like.</summary>
    protected static bool IsEven(int side, int place) => (place + (side > 0 ? 1 : 0)) % 2 == 0;

    protected void Wings(RoomKit room) => Wings(room, (side, place) => (place < 3 && Beyond is { } next ? next : this).Wing(room, side, place));

    /// <summary>
    /// Builds one piece after another along both sides, from the far end to behind the viewer. Each has its foot at the origin, a radius of about 1,
    /// and may be as high as it likes: nobody fights behind it.
    /// </summary>
    /// <param name="corner">As in <see cref="Stage.WingAt(float, int, float)"/>.</param>
    protected static void Wings(RoomKit room, Action<int, int> piece, float corner = .7f)
    {
        const int Pieces = 7;
        using RoomKit.LightScope light = room.Aside();
        for (int i = 0; i < Pieces; i++)
            foreach (int side in RoomKit.Sides)
            {
                float z = Stage.Far + 1.6f + i * 3 + side * .5f;
                using (room.At(side * Stage.WingAt(z, side, corner), 0, z)) piece(side, i);
            }
    }

    /// <summary>Somebody waits in a gate.</summary>
    protected static void Eyes(RoomKit room, float y = 1.3f, float z = .1f)
    {
        using RoomKit.PieceScope part = room.Alive(new(0, y, 0), Movement.Blink);
        using RoomKit.LightScope light = room.Shining(1.4f);
        foreach (int side in RoomKit.Sides) room.Oval(new(side * .2f, y, z), .19f, .26f, Palette.Lamp, 6);
    }

    /// <summary>Three crystals that have sprung up from a stone or from snow.</summary>
    protected void Sprout(RoomKit room)
    {
        using RoomKit.LightScope light = room.Shining(1.1f);
        for (int i = -1; i <= 1; i++) room.Crystal(new(i * .15f, .1f, 0), 1 - i * i * .35f, .16f, Colors.Accent, -i * .5f);
    }

    /// <summary>Steps up to a seat.</summary>
    protected static void Dais(RoomKit room, uint stone)
    {
        for (int i = 0; i < 2; i++)
            room.Box(new(0, .14f + i * .28f, -i * .12f), new(3.8f - i * .8f, .28f, 1.8f - i * .35f), stone, .06f, Palette.Light(stone));
    }

    /// <summary>A seat on a dais, with a back that is left to the theme.</summary>
    protected static void Throne(RoomKit room, uint frame, uint cushion)
    {
        room.Box(new(0, .9f, -.1f), new(1.5f, .7f, 1), Palette.Dark(frame, .12f), .08f, frame);
        room.Box(new(0, 1.3f, -.05f), new(1.4f, .2f, .95f), cushion, .09f, Palette.Light(cushion, .2f));
        foreach (int side in RoomKit.Sides) room.Box(new(side * .9f, 1.15f, -.1f), new(.36f, 1.2f, 1.1f), frame, .1f, Palette.Light(frame));
        using RoomKit.LightScope light = room.Shining(.92f);
        room.Doorway(new(0, 1.3f, -.5f), 1.9f, BackOfThrone - 1.3f, frame, Palette.Light(frame));
        room.Doorway(new(0, 1.3f, -.49f), 1.4f, BackOfThrone - 1.55f, Palette.Dark(cushion, .25f), cushion);
    }

    protected static void Crown(RoomKit room, float size, float y = BackOfThrone - .08f)
    {
        using RoomKit.LightScope light = room.Shining(1.1f);
        using Meshes.MeshKit.Scope scope = room.At(0, y, -.45f, 0, size);
        room.Plate(new(0, .12f, 0), 1, .24f, Palette.Brass, Palette.Lamp);
        for (int i = -1; i <= 1; i++)
        {
            room.Peak(new(i / 3f, .24f, 0), .34f, .42f, Palette.Lamp, Palette.Butter, i * .2f);
            room.Oval(new(i * .53f, .68f, .01f), .17f, .17f, i == 0 ? Palette.Coral : Palette.Sky, 7);
        }
    }

    /// <summary>Water or lava that falls down the wall between rocks, into a pool.</summary>
    protected void Fall(RoomKit room, uint color, uint foam)
    {
        using (room.Shining(1.15f))
        {
            room.Plate(new(0, 4, Behind + .05f), 1.7f, 8, Palette.Light(color, .25f), color);
            using (room.Lying(0, -.1f, 2)) room.Blot(default, 3.6f, 2, foam, 12, color);
            for (int i = 0; i < 3; i++)
                using (room.Alive(new(0, 6, 0), Movement.Stream(-5.2f, 4, i / 3f)))
                    for (int k = -1; k <= 1; k++) room.Oval(new(k * .5f + (i - 1) * .14f, 6 + (k + i) % 2 * .6f, Behind + .08f), .14f, 1.2f, foam, 6);
            using (room.Alive(new(0, 0, -.6f), Movement.Pulse(.08f, 13)))
                for (int i = -2; i <= 2; i++)
                    room.Oval(new(i * .38f, .2f, -.6f + i % 2 * .02f), .7f, .75f - i * i * .07f, Palette.Light(foam, .6f), 8, foam);
        }

        foreach (int side in RoomKit.Sides)
            for (int i = 0; i < 7; i++)
                room.Boulder(new(side * (1.45f - i % 2 * .22f), i * 1.05f, Behind + .2f), new(1.3f - i * .04f, 1.45f, 1), Colors.Wall);
        room.Boulder(new(0, 7.1f, Behind + .2f), new(3.2f, 1.2f, 1.1f), Colors.Wall);
        room.Fill(0, 2, 1, color, 1.1f, 1.3f);
    }
}

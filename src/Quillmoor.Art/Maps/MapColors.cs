/*
 * Holds the colour sets from which the map painters draw, so that one drawing can appear in
 * different lights. Painters take a set and read its colours directly for land, plants and water,
 * and pass the colour of built things through Lit, which mixes it towards a violet when IsNight is
 * set and returns it unchanged otherwise. The sets are shared static objects, and their arrays can
 * still be written to, so treat them as read-only.
 */
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Maps;

/// <summary>The same land at sunset, and as the honor world shows it: by night, with what grows and flows alight.</summary>
internal sealed record MapColors
{
    public static readonly MapColors Sunset = new()
    {
        Landscape = new([0x3A3584, 0x7C54A4, 0xDC7C94, 0xFFB07C, 0xFFE0A0], [0xB07CB0, 0x8C6CAC, 0x6E80A0], 0xFFC4B0, .35f),
        FarGrass = 0x8CAE84,
        Grass = 0x6CB05C,
        Crowns = [0x3E9460, 0x58AC54, 0x8CBE4C, 0xE8A440],
        Firs = 0x2F7C68,
        Water = 0x54B8DC,
        Road = 0xF4D49C,
        Rock = 0xA08CAC,
        Ash = 0x84587C,
        Fire = 0xFF8A38,
        Light = Palette.Lamp,
        Crops = [0xF0C858, 0xA8CC5C, 0xD89860],
    };

    public static readonly MapColors Honor = new()
    {
        IsNight = true,
        Landscape = new([0x100F34, 0x1C1C56, 0x2C3C84, 0x3C78A4, 0x7CD0C0], [0x4C5CA4, 0x404490, 0x3C3C84], 0x6C7CC8, 1.6f),
        FarGrass = 0x4C4C98,
        Grass = 0x564090,
        Crowns = [0xD860A8, 0xA064DC, 0xF088B4, 0x48B4C8],
        Firs = 0x34649C,
        Water = 0x48DCD0,
        Road = 0xC8B4F0,
        Rock = 0x7470B4,
        Ash = 0x3C3470,
        Fire = 0x58D8FF,
        Light = 0xA0FFE0,
        Crops = [0x9C5CC0, 0x4C84B8, 0xC060A0],
    };

    /// <summary>
    /// Must stay below Sunset: static fields are initialised in the order of the text, and copying
    /// from a Sunset that is still null would throw. Road, Rock, Ash, Fire, Light and Crops are not
    /// named here and so stay those of Sunset.
    /// </summary>
    public static readonly MapColors Invasion = Sunset with
    {
        Landscape = new([0x381C48, 0x84284C, 0xD8484F, 0xFF8A48, 0xFFC870], [0xA04860, 0x843C5C, 0x6C3858], 0x7C4060, .2f),
        FarGrass = 0x9C6458,
        Grass = 0xA89450,
        Crowns = [0xD86438, 0xE8A440, 0xB04448],
        Firs = 0x50604C,
        Water = 0xE86C5C,
    };

    /// <summary>
    /// False unless set, and settable only inside this record, so a copy made elsewhere keeps the
    /// light of its source.
    /// </summary>
    public bool IsNight { get; private init; }

    /// <summary>
    /// InvasionMap reads the first and the third of its hill colours, so a set used there needs at
    /// least three.
    /// </summary>
    public required LandscapeColors Landscape { get; init; }

    public required uint FarGrass { get; init; }

    public required uint Grass { get; init; }

    /// <summary>
    /// The length differs between sets. Pick from the array or check its length before using a
    /// fixed index: Landmarks reads 1 and 3.
    /// </summary>
    public required uint[] Crowns { get; init; }

    public required uint Firs { get; init; }

    public required uint Water { get; init; }

    public required uint Road { get; init; }

    public required uint Rock { get; init; }

    public required uint Ash { get; init; }

    public required uint Fire { get; init; }

    public required uint Light { get; init; }

    public required uint[] Crops { get; init; }

    /// <summary>The colour of something built, in this light.</summary>
    public uint Lit(uint color) => IsNight ? Palette.Mix(color, 0x6858C0, .38f) : color;
}

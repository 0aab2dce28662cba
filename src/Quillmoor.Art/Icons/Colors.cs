/*
 * Holds the colours that Look.Read finds by word or picks from the lists with dice made from the
 * icon's name, and that IconPainter looks up for the layers of a recipe.
 */
using System.Collections.Frozen;

namespace Quillmoor.Art.Icons;

/// <summary>Colours as recipes and sprite names call them.</summary>
internal static class Colors
{
    /// <summary>
    /// Look.Read takes a word listed here as a colour first; it gives the shape only when no other
    /// word does, as with "gold" alone.
    /// </summary>
    public static readonly FrozenDictionary<string, uint> Named = new Dictionary<string, uint>
    {
        ["ink"] = Palette.Ink,
        ["plum"] = Palette.Plum,
        ["wood"] = Palette.Oak,
        ["maple"] = 0xE09A4A,
        ["leather"] = Palette.Leather,
        ["paper"] = 0xFFF8E8,
        ["parchment"] = 0xEBD3AE,
        ["brass"] = Palette.Brass,
        ["gold"] = 0xFFDA6B,
        ["lamp"] = Palette.Lamp,
        ["steel"] = Palette.Steel,
        ["iron"] = 0x7479A8,
        ["slate"] = 0xB4A6BC,
        ["shale"] = 0x8E7698,
        ["skin"] = Palette.Skin[1],
        ["coral"] = Palette.Coral,
        ["leaf"] = Palette.Leaf,
        ["teal"] = Palette.Teal,
        ["sky"] = Palette.Sky,
        ["violet"] = Palette.Violet,
        ["rose"] = Palette.Rose,
        ["honey"] = Palette.Honey,
    }.ToFrozenDictionary();

    /// <summary>What weapons and armour are forged from: steel, gold, bronze, dark iron, rose gold, moon silver.</summary>
    public static readonly uint[] Metals = [Palette.Steel, 0xF2C65C, 0xD08A52, 0x7F86A8, 0xF2B3A0, 0xD9E6F5];

    /// <summary>
    /// For names with a number or without a known shape, unless a word gives the colour. Another
    /// order or length would recolour such icons.
    /// </summary>
    public static readonly uint[] Tints =
    [
        Palette.Coral, Palette.Teal, Palette.Sky, Palette.Leaf, Palette.Violet, Palette.Rose, Palette.Brass, 0x4B62B8, 0xC94B63, 0x3E8E5A,
        0xE98B3F, 0x8FD0D8,
    ];
}

namespace Quillmoor.Art.Portraits;

/// <summary>How a thing is held in a portrait.</summary>
internal enum Carry { Upright, Shouldered, Planted, Hanging, Hugged }

internal static class Token
{
    public static Carry CarryOf(string kind) => kind switch
    {
        "hammer" or "axe" or "bigsword" or "club" or "rollingpin" => Carry.Shouldered,
        "staff" or "bigaxe" or "moon" or "crystal" or "star" or "branch" or "broom" or "spear" or "fork" or "scythe" or "bolt" or "bow" or "longbow"
            or "harpbow" => Carry.Planted,
        "lantern" or "keys" or "scroll" or "basket" or "bell" or "parasol" or "bomb" => Carry.Hanging,
        "book" or "sack" or "cake" or "cheese" => Carry.Hugged,
        _ => Carry.Upright,
    };

    /// <summary>Half the width of what would reach into its owner's face if it didn't lean. Other things are short or held away.</summary>
    public static float? WidthOf(string? kind) => kind switch
    {
        null or "mug" or "jar" or "flask" or "letter" => null,
        "sling" or "mace" or "sunmace" => .17f,
        "pan" => .22f,
        "crossbow" => .32f,
        "ladle" or "wand" or "hammer" or "axe" => .12f,
        _ => CarryOf(kind) is Carry.Upright or Carry.Shouldered ? .05f : null,
    };
}

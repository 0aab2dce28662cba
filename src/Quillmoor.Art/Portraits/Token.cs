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
        "lantern" or "keys" or "scroll" or "basket" or "bell" => Carry.Hanging,
        "book" or "sack" or "cake" or "cheese" or "crossbow" => Carry.Hugged,
        _ => Carry.Upright,
    };
}

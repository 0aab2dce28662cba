/*
 * Turns the two class fields of an item's base spec into the list of hero classes that may wear
 * it.
 */
namespace Orvane.Base.Common.Heroes;

public static class EquippableClassProcedure
{
    /// <summary>
    /// BaseSpec must be set, or reading its classes throws.
    /// </summary>
    public static List<ClassType> GetEquippableClassTypes(ItemInstance item) => GetEquippableClassTypes(item.BaseSpec!);

    /// <summary>The hero classes that may wear the item.</summary>
    public static List<ClassType> GetEquippableClassTypes(ItemGenBaseSpec spec)
    {
        // All in either field outweighs whatever the other holds.
        if (spec.UseClass1 == ClassType.All || spec.UseClass2 == ClassType.All)
            return [ClassType.Supporter, ClassType.Dealer, ClassType.Tanker, ClassType.Archer, ClassType.Magician];
        // Dealer twice gives one Dealer; Invalid twice gives an empty list, so nobody can wear the
        // item.
        return [.. new[] { spec.UseClass1, spec.UseClass2 }.Distinct().Where(type => type != ClassType.Invalid)];
    }
}

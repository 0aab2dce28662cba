/*
 * Finds the star range of a draw by gathering the grades of the heroes, or the rarities of the
 * items, that its table rows can bring.
 */
namespace Quillmoor;

/// <summary>The fewest and the most stars that a draw can bring.</summary>
public readonly record struct GachaStarRange(int Least, int Most)
{
    /// <summary>Null for a draw that brings nothing.</summary>
    public static GachaStarRange? Of(CashShopSpec product, bool isBonus)
    {
        GachaSpecManager tables = Game.GachaSpecManager;
        // Which heroes count depends on the events and the present time, so a later call can give
        // another range.
        IEnumerable<int> grades = GachaSpecManager.IsHeroGacha(product.ProductType)
            ? tables.GetHeroRows(product.ProductType, isBonus, SharedConstants.Edition)
                .SelectMany(row => GachaSpecManager.HeroesOf(row, Game.HeroSpec, Game.EventInfo, TimeManager.Now)).Select(hero => (int)hero.Grade)
            : tables.GetEquipRows(product.ProductType, isBonus, SharedConstants.Edition)
                .SelectMany(row => GachaSpecManager.ItemsOf(row, Game.ItemGenSpec)).Select(item => (int)item.Rarity);
        // Grades count from 0 and stars from 1, so grades 0 to 4 give ★1 to ★5. The list keeps the
        // query from running again for Count, Min and Max.
        List<int> stars = [.. grades.Select(grade => grade + 1)];
        return stars.Count == 0 ? null : new(stars.Min(), stars.Max());
    }
}

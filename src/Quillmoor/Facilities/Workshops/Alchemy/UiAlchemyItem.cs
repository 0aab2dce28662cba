/*
 * Draws an alchemy job's product as a reward, passing no batch count.
 */
namespace Quillmoor;

public sealed class UiAlchemyItem() : ProductionListItem(Workshop.AlchemyRoom)
{
    protected override void ShowProduct(StandardIconHandler icon, ItemGenBaseSpec product) => icon.UpdateFrom(product, setAsReward: true);
}

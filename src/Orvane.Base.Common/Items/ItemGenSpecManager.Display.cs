/*
 * Builds items straight from the tables, without options and without setting an InstanceID. The
 * vanilla methods branch on IsEquipment: equipment gets a drawn grade and factor, anything else
 * becomes a stack of one. Every path ends in Create, which fills the item and derives its main
 * value.
 */
namespace Orvane.Base.Common.Items;

// Items that are shown without anybody owning them: rewards, previews, results.
public sealed partial class ItemGenSpecManager
{
    public ItemInstance? CreateVanillaItem(int itemUniqueIndex, bool fromGacha) =>
        FindBaseSpec(itemUniqueIndex) is { } spec ? CreateVanillaItem(spec, fromGacha) : null;

    public ItemInstance CreateVanillaItem(ItemGenBaseSpec baseSpec, bool fromGacha) =>
        baseSpec.IsEquipment ? CreateVanillaEquipment(baseSpec, fromGacha) : CreateMiscItem(baseSpec, 1);

    /// <summary>Without options; grade and factor are drawn as for a gacha or a craft.</summary>
    public ItemInstance CreateVanillaEquipment(ItemGenBaseSpec baseSpec, bool fromGacha) => Create(
        baseSpec.UniqueIndex,
        1,
        fromGacha ? SelectRandomInnerGradeByGacha() : SelectRandomInnerGradeByCraft(),
        fromGacha ? SelectRandomMainValueFactorByGacha() : SelectRandomMainValueFactorByCraft());

    public ItemInstance CreateMiscItem(ItemGenBaseSpec baseSpec, int count) => CreateMiscItem(baseSpec.UniqueIndex, count);

    /// <summary>
    /// Grade1 and factor 1 are constants here, so making a stack uses up no random numbers.
    /// </summary>
    public ItemInstance CreateMiscItem(int itemBaseIndex, int count) => Create(itemBaseIndex, count, ItemInnerGrade.Grade1, 1);

    private ItemInstance Create(int baseItemIndex, int count, ItemInnerGrade innerGrade, float mainValueFactor)
    {
        ItemInstance item = new(this)
        {
            BaseItemIndex = baseItemIndex,
            InnerGrade = innerGrade,
            MainValueFactor = mainValueFactor,
            AcquiredTime = UTCDateTime.Now,
        };
        item.SetStackCount(count);
        // Must come after the index, grade and factor are set, because BaseSpec and MainValue are
        // derived from them.
        item.Initialize();
        return item;
    }
}

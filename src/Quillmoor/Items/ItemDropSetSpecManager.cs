/*
 * Ties the ItemDropSetSpec records to the table named DropSetSpec_Data.
 */
namespace Quillmoor;

[Awaits("Items")]
public sealed class ItemDropSetSpecManager() : SpecTable<ItemDropSetSpec>("DropSetSpec_Data");

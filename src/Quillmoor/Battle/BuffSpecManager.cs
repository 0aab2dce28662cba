/*
 * Names BuffSpec_Data as the table that holds the BuffSpec rows.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class BuffSpecManager() : SpecTable<BuffSpec>("BuffSpec_Data");

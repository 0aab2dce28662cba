/*
 * Names D5RetentionSpec_Data as the table that holds the D5RetentionSpec rows.
 */
namespace Quillmoor;

[Awaits("Attendance")]
public sealed class D5RetentionSpecManager() : SpecTable<D5RetentionSpec>("D5RetentionSpec_Data");

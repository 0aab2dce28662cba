/*
 * Binds SpecTable to BlacksmithSpec under the table name BlacksmithSpec_Data.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BlacksmithSpecManager() : SpecTable<BlacksmithSpec>("BlacksmithSpec_Data");

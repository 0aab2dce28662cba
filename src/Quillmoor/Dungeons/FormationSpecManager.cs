/*
 * Offers the rows of FormationSpec_Data as a typed spec table.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class FormationSpecManager() : SpecTable<FormationSpec>("FormationSpec_Data");

/*
 * Gives the inherited spec table its bedroom rows, named BedroomSpec_Data.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class BedroomSpecManager() : SpecTable<BedroomSpec>("BedroomSpec_Data");

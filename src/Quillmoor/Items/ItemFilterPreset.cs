/*
 * Offers an Initialize that does nothing and registers no filters.
 */
namespace Quillmoor;

[Awaits("Items")]
public static class ItemFilterPreset
{
    public static void Initialize() { }
}

/*
 * Reserves a box of a rival row's size in a layout and creates the row inside it from its
 * template, reachable through GetItem.
 */
namespace Quillmoor;

public sealed class HonorArenaMatchingListItemGenerator() : TemplatePlace<HonorArenaMatchingListItem>(HonorArenaMatchingListItem.Template)
{
    public static SceneObject Build(int number, out HonorArenaMatchingListItemGenerator place) =>
        Kit.Box($"Rival {number}", HonorArenaMatchingListItem.Width, HonorArenaMatchingListItem.Height).With(place = new());

    public HonorArenaMatchingListItem GetItem() => Part;
}

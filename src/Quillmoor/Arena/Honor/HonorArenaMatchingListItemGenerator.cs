namespace Quillmoor;

/// <summary>A place that makes its row by itself.</summary>
public sealed class HonorArenaMatchingListItemGenerator : SceneComponent
{
    private HonorArenaMatchingListItem? item;

    public static SceneObject Build(int number, out HonorArenaMatchingListItemGenerator place)
    {
        place = new();
        return Kit.Box($"Rival {number}", HonorArenaMatchingListItem.Width, HonorArenaMatchingListItem.Height).With(place);
    }

    public HonorArenaMatchingListItem GetItem() => item ??= Templates.Create<HonorArenaMatchingListItem>(HonorArenaMatchingListItem.Template, Owner)!;

    protected override void Created() => GetItem();
}

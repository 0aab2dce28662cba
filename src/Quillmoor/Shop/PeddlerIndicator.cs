namespace Quillmoor;

/// <summary>A button over a peddler, which stands for a store.</summary>
public sealed class PeddlerIndicator : ButtonIndicator
{
    public long TargetStoreId { get; set; }

    public Action<long>? OnClickedAction { get; set; }

    protected override void OnClicked() => OnClickedAction?.Invoke(TargetStoreId);
}

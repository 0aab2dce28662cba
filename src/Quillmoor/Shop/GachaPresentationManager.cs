namespace Quillmoor;

[Awaits("Shops")]
public sealed class GachaPresentationManager : SceneComponent
{
    public delegate void OnCompleted();

    /// <summary>Opens the book from which drawn things come, and then calls the handler.</summary>
    public void StartOpenBook(OnCompleted? onCompletedEvent) => onCompletedEvent?.Invoke();
}

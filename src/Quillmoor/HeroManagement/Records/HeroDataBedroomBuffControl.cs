namespace Quillmoor;

/// <summary>Tells those who show a hero that its bedroom buff has come or gone.</summary>
public sealed class HeroDataBedroomBuffControl
{
    public event Action? BedroomBuffAddedEvent;

    public event Action? BedroomBuffRemovedEvent;

    public void OnBedroomBuffAdded() => BedroomBuffAddedEvent?.Invoke();

    public void OnBedroomBuffRemoved() => BedroomBuffRemovedEvent?.Invoke();
}

namespace Quillmoor;

/// <summary>On a button that does more than open or close something: whoever clicks twice must not press it unread as its window comes up.</summary>
public sealed class ReadingPause : SceneComponent, IWantsToBeRead
{
    public double ShownAt => Owner.FindAbove<UiWindow>()?.ShownAt ?? double.NegativeInfinity;
}

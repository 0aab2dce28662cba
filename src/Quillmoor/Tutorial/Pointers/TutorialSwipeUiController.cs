namespace Quillmoor;

/// <summary>A finger shows which way to swipe.</summary>
public sealed class TutorialSwipeUiController : SceneComponent
{
    public void ShowLeftSwipeUI() { }

    public void ShowRightSwipeUI() { }

    public void Hide() { }
}

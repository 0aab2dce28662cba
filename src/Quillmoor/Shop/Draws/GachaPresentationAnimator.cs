namespace Quillmoor;

/// <summary>Sits on the book, and tells the manager of the end of its clip.</summary>
public sealed class GachaPresentationAnimator : SceneComponent
{
    public GachaPresentationManager GachaPresentationManager;

    public void AnimCompletedEvent() => GachaPresentationManager.AnimatorCompletedEvent();

    protected override void Created() => Owner.Get<ClipPlayer>()?.On(nameof(AnimCompletedEvent), AnimCompletedEvent);
}

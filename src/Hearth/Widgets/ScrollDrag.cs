namespace Hearth;

/// <summary>Passes what happens to its object on to a scroll view, for objects that hear movements themselves.</summary>
public sealed class ScrollDrag : SceneComponent, IHearsPress, IHearsDrag, IHearsWheel
{
    /// <summary>By default the one above.</summary>
    public ScrollView? View { get; set; }

    private ScrollView? Target => !Enabled ? null : View.Exists() ? View : Owner.FindAbove<ScrollView>();

    public void OnPress(bool isDown) => Target?.OnPress(isDown);

    public void OnDrag(Vector2 delta) => Target?.OnDrag(delta);

    public void OnWheel(float steps) => Target?.OnWheel(steps);
}

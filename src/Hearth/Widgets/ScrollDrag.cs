using System.Numerics;

namespace Hearth;

/// <summary>Passes what happens to its object on to a scroll view, so that a drag that starts on an icon scrolls the list around it.</summary>
public sealed class ScrollDrag : SceneComponent, IHearsPress, IHearsDrag, IHearsWheel
{
    /// <summary>By default the one above.</summary>
    public ScrollView? View { get; set; }

    public void OnPress(bool isDown) { }

    public void OnDrag(Vector2 delta) { }

    public void OnWheel(float steps) { }
}

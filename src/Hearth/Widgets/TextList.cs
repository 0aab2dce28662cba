using System.Numerics;

namespace Hearth;

/// <summary>Lines of text that can be scrolled, as in a chat. It shows as many as fit its label's height.</summary>
public sealed class TextList : SceneComponent, IHearsDrag, IHearsWheel
{
    public Label? Label { get; set; }

    /// <summary>The oldest ones beyond this number are dropped.</summary>
    public int MostEntries { get; set; } = 100;

    /// <summary>0 shows the oldest line, 1 the newest.</summary>
    public float ScrollValue { get; set; } = 1;

    public void Clear() { }

    public void Add(string text) { }

    public void OnDrag(Vector2 delta) { }

    public void OnWheel(float steps) { }
}

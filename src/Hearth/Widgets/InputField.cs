using System.Numerics;

namespace Hearth;

public enum Keyboard
{
    Default,

    /// <summary>Takes digits only.</summary>
    Numbers,
}

/// <summary>Text that the player types. The attached label always holds just that text; the placeholder has a label of its own.</summary>
public sealed class InputField : SceneComponent, IHearsPress, IHearsTap
{
    public Label? Label { get; set; }

    /// <summary>Shown while nothing is typed.</summary>
    public Label? PlaceholderLabel { get; set; }

    public string Value { get; set; } = "";

    public string Placeholder { get; set; } = "";

    /// <summary>Called at every change of the value, also when it is set by code.</summary>
    public Action? Changed { get; set; }

    /// <summary>Called when the player presses Enter.</summary>
    public Action? Submitted { get; set; }

    public Keyboard Keyboard { get; set; }

    /// <summary>Most characters that can be typed; 0 sets no limit.</summary>
    public int Limit { get; set; }

    /// <summary>Enter begins a new line instead of submitting.</summary>
    public bool IsMultiline { get; set; }

    /// <summary>What is typed goes to the field that has the focus.</summary>
    [NotCopied]
    public bool HasFocus { get; set; }

    public void OnPress(bool isDown) { }

    public void OnTap() { }
}

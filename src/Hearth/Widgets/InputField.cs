using System.Text;

namespace Hearth;

public enum Keyboard
{
    Default,

    /// <summary>Takes digits only.</summary>
    Numbers,
}

/// <summary>Text that the player types. The attached label always holds just that text; the placeholder has a label of its own.</summary>
public sealed class InputField : SceneComponent, IHearsTap, IHearsQuickTaps
{
    private const int CaretWidth = 2;

    private static readonly Color Faint = new(1, 1, 1, .55f);
    private static readonly List<InputField> Shown = [];
    private string value = "";
    private int place;
    private bool isMarked;
    private Caret? caret;

    /// <summary>The field that gets what is typed.</summary>
    public static InputField? Focused { get; private set; }

    public Label? Label
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Shown while nothing is typed; made like the label.</summary>
    public Label? PlaceholderLabel { get; private set; }

    public string Placeholder
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    = "";

    public string Value
    {
        get => value;
        set
        {
            IsTyped = false;
            if (this.value == value) return;
            this.value = value;
            HasCut = false;
            place = value.Length;
            isMarked = false;
            Show();
            Changed?.Invoke();
        }
    }

    /// <summary>Called at every change of the value, also when it is set by code.</summary>
    public Action? Changed { get; set; }

    /// <summary>Called when the player presses Enter.</summary>
    public Action? Submitted { get; set; }

    public Keyboard Keyboard { get; set; }

    /// <summary>The greatest length that can be typed; 0 sets no limit. Of what is pasted the field takes the whole signs that fit.</summary>
    public int Limit { get; set; }

    /// <summary>What counts against the limit.</summary>
    public Func<string, int> LengthOf { get; set; } = text => text.Length;

    /// <summary>There was no room for the end of what was typed or pasted last.</summary>
    public bool HasCut { get; private set; }

    /// <summary>The player has changed the value since code has set it.</summary>
    public bool IsTyped { get; private set; }

    /// <summary>Enter begins a new line instead of submitting.</summary>
    public bool IsMultiline { get; set; }

    [NotCopied]
    public bool HasFocus
    {
        get => Focused == this;
        set
        {
            if (value == HasFocus) return;
            InputField? before = Focused;
            Focused = value ? this : null;
            before?.ShowCaret();
            if (value) ShowCaret();
            else Host.Current.TypingAt(null);
        }
    }

    public void OnTap()
    {
        if (!Enabled) return;
        HasFocus = true;
        if (Label is { } label && Matrix3x2.Invert(InterfaceRoot.PlaceOf(label.Owner), out Matrix3x2 back))
            MoveCaret(label.IndexAt(Vector2.Transform(Touch.Position, back)));
    }

    internal static void Reset()
    {
        Focused = null;
        Shown.Clear();
    }

    /// <summary>Who types without a tap before means the field that lies open, if there is just one.</summary>
    internal static InputField? FocusOpenOne()
    {
        List<InputField> open = Shown.FindAll(field =>
            field.Enabled && Touch.ObjectAt(InterfaceRoot.PlaceOf(field.Owner).Translation) == field.Owner);
        if (open.Count != 1) return null;
        open[0].HasFocus = true;
        return open[0];
    }

    internal void TouchedElsewhere(SceneObject? target)
    {
        if (target != Owner) HasFocus = false;
    }

    internal void Type(string text)
    {
        string typed = Keyboard == Keyboard.Numbers ? string.Concat(text.Where(char.IsAsciiDigit)) : Writable(text);
        string taken = Limit == 0 ? typed : StartOf(typed, Limit - (isMarked ? 0 : LengthOf(value)));
        if (taken.Length > 0) Replace(place, place, taken);
        HasCut = taken.Length < typed.Length;
    }

    internal void Press(Key key)
    {
        switch (key)
        {
            case Key.Back: HasFocus = false; break;
            case Key.Enter when IsMultiline: Type("\n"); break;
            case Key.Enter: Submitted?.Invoke(); break;
            case Key.Backspace: Replace(PlaceBefore(place), place, ""); break;
            case Key.Delete: Replace(place, PlaceAfter(place), ""); break;
            case Key.SelectAll: MoveCaret(value.Length, marksAll: value.Length > 0); break;
            case Key.Copy: Host.Current.Clipboard = value; break;
            case Key.Cut:
                Host.Current.Clipboard = value;
                Replace(0, value.Length, "");
                break;
            case Key.Paste: Type(Host.Current.Clipboard); break;
            case Key.Left or Key.Right:
                MoveCaret((key == Key.Left) == ReadingOrder.IsBackward(value) ? PlaceAfter(place) : PlaceBefore(place));
                break;
            case Key.Home: MoveCaret(0); break;
            case Key.End: MoveCaret(value.Length); break;
            case Key.Up or Key.Down when Label is { } label:
                MoveCaret(label.IndexAt(label.PlaceOf(place) + new Vector2(0, key == Key.Up ? label.LineHeight : -label.LineHeight)));
                break;
        }
    }

    protected internal override void Created()
    {
        Owner.GetOrAdd<TouchBox>();
        if (Label is not { } label) return;
        label.ReadsMarkup = false;
        label.Wraps = IsMultiline;
        caret = new() { Depth = label.Depth + 1, Enabled = false };
        new SceneObject("Caret", label.Owner).Add(caret);
        PlaceholderLabel = new()
        {
            FontSize = label.FontSize,
            Face = label.Face,
            Depth = label.Depth,
            Pivot = label.Pivot,
            Color = label.Color * Faint,
        };
        if (label.Width > 0) PlaceholderLabel.Width = label.Width;
        new SceneObject("Placeholder", label.Owner).Add(PlaceholderLabel);
        Show();
    }

    protected internal override void EachFrame()
    {
        if (HasFocus && caret is not null) caret.Enabled = isMarked || GameTime.Frame % 60 < 36;
    }

    protected internal override void Activated() => Shown.Add(this);

    protected internal override void Deactivated()
    {
        HasFocus = false;
        Shown.Remove(this);
    }

    /// <summary>Without what no label can show. Where there is one line only, others follow it with a blank between them.</summary>
    private string Writable(string text)
    {
        string lines = text.ReplaceLineEndings("\n");
        lines = IsMultiline ? lines.Replace('\t', ' ') : string.Join(' ', lines.Split(['\n', '\t'], StringSplitOptions.RemoveEmptyEntries));
        return string.Concat(lines.EnumerateRunes().Where(sign => sign.Value == '\n' || !Rune.IsControl(sign)));
    }

    /// <summary>The whole signs for which there is room.</summary>
    private string StartOf(string text, int room)
    {
        int end = 0;
        while (end < text.Length)
        {
            int next = end + Graphemes.LengthAt(text, end);
            room -= LengthOf(text[end..next]);
            if (room < 0) break;
            end = next;
        }

        return text[..end];
    }

    private int PlaceBefore(int index)
    {
        int before = 0;
        for (int next = 0; next < index; next += Graphemes.LengthAt(value, next)) before = next;
        return before;
    }

    private int PlaceAfter(int index) => index < value.Length ? index + Graphemes.LengthAt(value, index) : index;

    private void Replace(int from, int to, string text)
    {
        if (isMarked)
        {
            from = 0;
            to = value.Length;
        }

        int next = from + text.Length;
        string changed = value[..from] + text + value[to..];
        if (changed == value) return;
        value = changed;
        IsTyped = true;
        HasCut = false;
        place = next;
        isMarked = false;
        Show();
        Changed?.Invoke();
    }

    private void MoveCaret(int index, bool marksAll = false)
    {
        place = index;
        isMarked = marksAll;
        ShowCaret();
    }

    private void Show()
    {
        if (Label is not { } label) return;
        label.Text = value;
        if (PlaceholderLabel is { } placeholder)
        {
            placeholder.Text = Placeholder;
            placeholder.Enabled = value.Length == 0;
        }

        if (caret is not null) ShowCaret();
    }

    /// <summary>Puts the caret where the next letter goes, and moves a text that is too long so that one sees it.</summary>
    private void ShowCaret()
    {
        if (Label is not { } label || caret is null) return;
        label.Window = default(Vector2);
        Vector2 at = label.PlaceOf(place);
        Area all = label.Bounds;
        float half = label.LineHeight / 2;
        float aside = at.X < all.Left - CaretWidth ? at.X - all.Left : MathF.Max(0, at.X + CaretWidth - all.Right);
        label.Window = !HasFocus ? default(Vector2) : new(aside, MathF.Max(0, all.Bottom - at.Y + half));
        at = label.PlaceOf(place);
        Area shown = isMarked ? all.SharedWith(label.TextArea) : new(at.X, at.Y, CaretWidth, label.FontSize);
        caret.Owner.LocalPosition = new(shown.Middle, 0);
        caret.Width = (int)shown.Width;
        caret.Height = (int)shown.Height;
        caret.Color = label.Color.WithAlpha(isMarked ? .25f : 1);
        caret.Enabled = HasFocus;
        if (!HasFocus) return;
        Vector2 screen = Vector2.Transform(at, InterfaceRoot.PlaceOf(label.Owner));
        Host.Current.TypingAt(screen);
    }

    private sealed class Caret : Widget
    {
        protected override Vector2 OwnSize => default;

        protected override void Build(QuadList quads)
        {
            Area all = Bounds;
            quads.Add(null, all.Left, all.Top, all.Right, all.Bottom, default, default, Color.WithAlpha(1).Premultiplied);
        }
    }
}

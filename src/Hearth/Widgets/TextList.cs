namespace Hearth;

/// <summary>Lines of text that can be scrolled, as in a chat, in the label of the same object. That needs a width and a height.</summary>
public sealed class TextList : SceneComponent, IHearsDrag, IHearsWheel
{
    /// <summary>The oldest ones beyond this number are dropped.</summary>
    private const int MostEntries = 100;

    private readonly List<string> entries = [];

    public Label? Label => Owner?.Get<Label>();

    /// <summary>0 shows the oldest line, 1 the newest.</summary>
    public float ScrollValue { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    private float Hidden => Label is { } label ? MathF.Max(0, label.TextSize.Y - label.Room) : 0;

    public void Clear()
    {
        entries.Clear();
        Show();
    }

    public void Add(string text)
    {
        if (entries.Count == MostEntries) entries.RemoveAt(0);
        entries.Add(text);
        Show();
    }

    public void OnDrag(Vector2 delta)
    {
        if (Hidden > 0) ScrollValue += delta.Y / Hidden;
    }

    public void OnWheel(float steps) => OnDrag(new(0, -steps * (Label?.LineHeight ?? 0) * 3));

    protected internal override void Created() => Owner.GetOrAdd<TouchBox>();

    protected internal override void LateFrame()
    {
        if (Label is { Lines: > 0 } label) label.Window = new(0, MathF.Round(Hidden * ScrollValue / label.LineHeight) * label.LineHeight);
    }

    private void Show()
    {
        if (Label is not { } label) return;
        label.Wraps = true;
        label.Window ??= default(Vector2);
        label.Text = string.Join('\n', entries);
    }
}

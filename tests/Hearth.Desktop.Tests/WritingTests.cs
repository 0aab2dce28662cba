/*
 * Sets text in many scripts into labels and types it into an input field, with real fonts but no
 * window. The constructor resets the loop, installs a host that has fonts and builds an interface
 * root; Dispose undoes the log handler and resets again. Tests act through Do, which gives one
 * input and then steps and draws, and they read the field's value and the caret the host was told
 * of. Messages other than those on missing fonts are gathered in a list that must stay empty.
 */
namespace Hearth.Desktop.Tests;

/// <summary>Whatever people write, with real fonts. Which of them the machine has doesn't matter: what is missing shows as boxes.</summary>
public sealed class WritingTests : IDisposable
{
    private const int FieldWidth = 90;
    private readonly List<string> logged = [];
    private readonly HostWithFonts screen = new();
    private readonly SceneObject home;

    public WritingTests()
    {
        // The loop, the host and the log are static, so they are set up anew for each test, and
        // before the scene is built on them.
        Loop.Reset();
        Host.Current = screen;
        Log.Written += Note;
        home = Scene.Build(() => new SceneObject("Interface") { new InterfaceRoot() });
    }

    /// <summary>
    /// Within a text, a bar marks the border between two signs; the tests remove it or split by it.
    /// </summary>
    public static TheoryData<string> Texts => [.. Writings.InSigns];

    public void Dispose()
    {
        Log.Written -= Note;
        Loop.Reset();
    }

    [Theory]
    [MemberData(nameof(Texts))]
    public void EveryLabelSetsIt(string signs)
    {
        string text = signs.Replace("|", "");
        foreach (bool wraps in new[] { false, true })
            foreach (int width in new[] { 5, 30, 100, 1000 })
                foreach (int height in new[] { 20, 50, 1000 })
                {
                    // The text stands twice on the first line and once in colour on the second, so
                    // wrapping and markup are tried together.
                    Label label = new() { Text = $"{text} {text}\n[ff0000]{text}[-]", Wraps = wraps, Width = width, Height = height, Outline = 1 };
                    new SceneObject("Label", home).Add(label);
                    // A label may be narrower than its text only if it says that it was cut; one
                    // unit is left for rounding.
                    Assert.True(label.TextSize.X <= width + 1 || label.IsCut);
                }

        Loop.Draw();
        Assert.Empty(logged);
    }

    [Theory]
    [MemberData(nameof(Texts))]
    public void AFieldTakesOneSignAfterTheOther(string signs)
    {
        InputField field = MakeField();
        string[] parts = signs.Split('|');
        List<int> ends = [0];
        foreach (string part in parts)
        {
            Do(() => Touch.Type(part));
            // Gathers the places where a caret may stand, counted in chars. Signs of one and two
            // chars give 0, 1 and 3.
            ends.Add(ends[^1] + part.Length);
            // The caret must stay within the field even when the text has outgrown it.
            Assert.InRange(screen.Caret.X, -FieldWidth / 2 - 2, FieldWidth / 2 + 2);
        }

        for (int x = -FieldWidth / 2; x < FieldWidth / 2; x += 5)
        {
            Tap(x);
            Do(() => Touch.Type("+"));
            // The plus marks where the tap has put the caret. Its index must be a border between
            // signs, never the inside of one. Backspace then takes it out for the next tap.
            Assert.Contains(field.Value.IndexOf('+'), ends);
            Do(() => Touch.Press(Key.Backspace));
        }

        Do(() => Touch.Press(Key.End));
        // One Backspace must take a whole sign, however many chars it has.
        for (int left = parts.Length; left > 0; left--)
        {
            Assert.Equal(string.Concat(parts[..left]), field.Value);
            Do(() => Touch.Press(Key.Backspace));
        }

        Assert.Equal("", field.Value);
        Assert.Empty(logged);
    }

    [Fact]
    public void HebrewGoesOnAtItsLeft()
    {
        InputField field = MakeField();
        Do(() => Touch.Type("של"));
        // Hebrew begins at the right, so a tap there puts the caret before the first letter, and
        // the tap at the left edge puts it after the last.
        Tap(FieldWidth / 2 - 5);
        Do(() => Touch.Type("א"));
        Tap(-FieldWidth / 2);
        Do(() => Touch.Type("ב"));
        // Right moves the caret back by one letter in the stored order, so the next letter lands
        // before the last one.
        Do(() => Touch.Press(Key.Right));
        Do(() => Touch.Type("ג"));
        Assert.Equal("אשלגב", field.Value);
    }

    private InputField MakeField()
    {
        InputField field = new() { Label = new Label { FontSize = 20, Width = FieldWidth, Height = 30, Pivot = Pivot.Left }, HasFocus = true };
        // The label hangs from its left edge, so starting at -45 it spans -45 to 45, the range the
        // taps use.
        new SceneObject("Field", -FieldWidth / 2, 0) { field.Label, field }.SetParent(home, Keep.Local);
        return field;
    }

    private static void Tap(float x)
    {
        // Press has no step of its own, so press and release reach the engine in the same one.
        Touch.Press(new Vector2(x, 0));
        Do(() => Touch.Release(new Vector2(x, 0)));
    }

    private static void Do(Action input)
    {
        input();
        Loop.Step();
        Loop.Draw();
    }

    private void Note(LogKind kind, string text, string stack)
    {
        if (!text.StartsWith("No font", StringComparison.Ordinal)) logged.Add(text + stack);
    }

    private sealed class HostWithFonts : HeadlessHost
    {
        /// <summary>
        /// Shared by the tests, since a new host is made for each of them.
        /// </summary>
        private static readonly SkiaText Fonts = new();

        public override IText Text => Fonts;

        public Vector2 Caret { get; private set; }

        /// <summary>
        /// Without a place, the last known caret is kept.
        /// </summary>
        public override void TypingAt(Vector2? place) => Caret = place ?? Caret;
    }
}

/*
 * Checks the widgets of the interface: button, progress bar, grid, input field and text list. A
 * test builds a small layout, sends touches, keys or text, lets frames pass so that the input is
 * handled, and reads the state of the widget. Where order matters, callbacks write into the shared
 * list Heard. Two tests also clone a built layout, because a copy must work with its own parts and
 * not with those of its model.
 */
using System.Globalization;

namespace Hearth.Tests;

public sealed class WidgetTests : InterfaceTest
{
    /// <summary>Stands for the component of a window.</summary>
    private sealed class Window : SceneComponent
    {
        public int Clicks;
        public Button? Yes;
        /// <summary>
        /// Takes the object that ClickedFor hands over, so a test can see which button was meant.
        /// </summary>
        public SceneObject? Last;

        public void OnYes() => Clicks++;

        public void OnAny(SceneObject which) => Last = which;
    }

    [Fact]
    public void ACopiedButtonCallsTheCopiedWindowAndShowsItsState()
    {
        Window window = new();
        SceneObject made = Scene.Build(() => new SceneObject("Window")
        {
            window,
            new SceneObject("Yes")
            {
                new Sprite { Atlas = "Squares", SpriteName = "plain", Width = 100, Height = 50 },
                (window.Yes = new Button { Clicked = window.OnYes, ClickedFor = window.OnAny, OffSprite = "off" }),
            },
        });
        SceneObject copy = Build(made.Clone());
        Window second = copy.Get<Window>()!;
        Sprite picture = second.Yes!.Owner.Get<Sprite>()!;
        Touch.Press(Vector2.Zero);
        Frames(1);
        // The picture keeps its own name; what is shown for a while stands in Instead and is empty
        // again after the release.
        Assert.Equal(("plain", "plain-pressed"), (picture.SpriteName, picture.Instead));
        Touch.Release(Vector2.Zero);
        Frames(1);
        Assert.Equal((0, 1, ""), (window.Clicks, second.Clicks, picture.Instead));
        Assert.Same(second.Yes.Owner, second.Last);
        second.Yes.Enabled = false;
        Tap(0, 0);
        Assert.Equal((1, "off"), (second.Clicks, picture.Instead));
        // The layout names no TouchBox, so the button brings its own. A copy already has the
        // copied one and must not add a second.
        Assert.Single(second.Yes.Owner.Components.OfType<TouchBox>());
    }

    [Fact]
    public void AProgressBarReportsOnlyRealChanges()
    {
        ProgressBar bar = new() { Foreground = new Sprite { Width = 200 } };
        // The handler sets the value itself. Setting .2 reports 0.2 and, from within, 0.5; setting
        // .5 again reports nothing. NaN becomes 0, which is a change, and the handler goes back to
        // .5.
        bar.Changed = () =>
        {
            Heard.Add(string.Create(CultureInfo.InvariantCulture, $"{bar.Value}"));
            bar.Value = .5f;
        };
        bar.Value = .2f;
        bar.Value = .5f;
        bar.Value = float.NaN;
        Assert.Equal(["0.2", "0.5", "0", "0.5"], Heard);
        bar.Changed = null;
        // Values above 1 are held at 1, and the foreground is filled to match. With no handler set
        // the change is simply not reported.
        bar.Value = 7;
        Assert.Equal((1f, 1f), (bar.Value, bar.Foreground.FillAmount));
    }

    [Fact]
    public void AGridPutsItsChildrenIntoCells()
    {
        SceneObject grid = Build(new("Grid") { new Grid { PerLine = 3, CellHeight = 50, Pivot = Pivot.Top } });
        for (int i = 0; i < 5; i++) new SceneObject($"{i}", grid) { Active = i != 1 };
        Frames(1);
        Assert.Equal([new(-100, -25, 0), new(0, -25, 0), new(100, -25, 0), new(-100, -75, 0)],
            grid.Children.Where(child => child.Active).Select(child => child.LocalPosition));
    }

    [Fact]
    public void AFieldKeepsThePlaceholderOutOfItsLabelAndTypesAtTheCaret()
    {
        InputField field = new() { Label = new Label { FontSize = 20, Width = 100 }, Placeholder = "Your name", Limit = 6 };
        Build(new("Field")
        {
            new Sprite { Atlas = "Squares", SpriteName = "plain", Width = 200, Height = 50 },
            field,
            new SceneObject("Text") { field.Label },
        });
        Assert.Equal(("", "Your name", true), (field.Label.Text, field.PlaceholderLabel!.Text, field.PlaceholderLabel.Enabled));
        InputField copy = Build(field.Owner.Clone()).Get<InputField>()!;
        Assert.NotSame(field.PlaceholderLabel, copy.PlaceholderLabel);
        // The copy lies at the same place as the field and would otherwise compete for the tap and
        // the typed text.
        copy.Owner.DestroyNow();
        field.Changed = () => Heard.Add(field.Label.Text);
        field.Submitted = () => Heard.Add("submitted");
        Tap(0, 0);
        // Left steps over the x, and Backspace removes the thumb whole although it takes two
        // chars. Later the tab and the line break are dropped from the typed text, and only the
        // Enter key submits.
        Touch.Type("[고]👍x");
        Touch.Press(Key.Left);
        Touch.Press(Key.Backspace);
        Touch.Press(Key.Home);
        Touch.Type("\tab\n");
        Touch.Press(Key.Enter);
        Frames(1);
        Assert.Equal(["[고]👍x", "[고]x", "ab[고]x", "submitted"], Heard);
        Assert.False(field.PlaceholderLabel.Enabled);

        field.Keyboard = Keyboard.Numbers;
        field.Value = "";
        Screen.Clipboard = "No. 42";
        Touch.Press(Key.Paste);
        // Typing replaces the selected text, so the field holds 8. Cut takes that 8 without a new
        // selection, and two pastes make 88. Back then takes the focus away.
        Touch.Press(Key.SelectAll);
        Touch.Type("8");
        Touch.Press(Key.Cut);
        Touch.Press(Key.Paste);
        Touch.Press(Key.Paste);
        Touch.Press(Key.Back);
        Frames(1);
        Assert.Equal(("88", false), (field.Value, field.HasFocus));
    }

    /// <summary>
    /// A sign made of several chars goes in whole or not at all: the family needs 8 chars where
    /// only 4 are left, while the e with its accent just fills the limit of 5. Breaks and tabs
    /// become spaces, except that a multiline field keeps its breaks as single line feeds.
    /// </summary>
    [Theory]
    [InlineData("one\r\n\ntwo\u2028\tthree\n", false, 20, "one two three")]
    [InlineData("one\r\n\ntwo\tthree\n", true, 20, "one\n\ntwo three\n")]
    [InlineData("family: 👩‍👩‍👧", false, 12, "family: ")]
    [InlineData("cafe\u0301s", false, 5, "cafe\u0301")]
    public void OfWhatIsPastedAFieldTakesTheWholeSignsThatFit(string pasted, bool isMultiline, int limit, string taken)
    {
        InputField field = new() { Label = new Label { FontSize = 20, Width = 100 }, IsMultiline = isMultiline, Limit = limit };
        Build(new("Field") { field, new SceneObject("Text") { field.Label } });
        field.HasFocus = true;
        Screen.Clipboard = pasted;
        Touch.Press(Key.Paste);
        Frames(1);
        // In the rows cut by the limit the taken text is the beginning of the pasted one. In the
        // others breaks were changed, so StartsWith is false, and HasCut must be false too.
        Assert.Equal((taken, pasted.StartsWith(taken, StringComparison.Ordinal)), (field.Value, field.HasCut));
    }

    [Fact]
    public void WhoTypesWithoutATapMeansTheOnlyFieldThatLiesOpen()
    {
        InputField under = MakeField(0), beside = MakeField(200);
        // With two fields open nobody can tell which is meant, so the text goes to neither. The
        // window then covers the field at 0, and the next text goes to the other, which also gets
        // the focus.
        Touch.Type("a");
        Frames(1);
        Assert.Equal(("", ""), (under.Value, beside.Value));
        Build(new("Window") { new Sprite { Atlas = "Squares", SpriteName = "plain", Width = 100, Height = 100 }, new TouchBox() });
        Touch.Type("b");
        Frames(1);
        Assert.Equal(("", "b", true), (under.Value, beside.Value, beside.HasFocus));

        InputField MakeField(float x)
        {
            InputField field = new() { Label = new Label { FontSize = 20, Width = 80 } };
            Build(new("Field", x, 0)
            {
                new Sprite { Atlas = "Squares", SpriteName = "plain", Width = 90, Height = 50 },
                field,
                new SceneObject("Text") { field.Label },
            });
            return field;
        }
    }

    [Fact]
    public void ATextListShowsItsEndAndScrollsBack()
    {
        TextList list = new();
        Build(new("Chat") { new Label { FontSize = 20, Width = 200, Height = 60, Pivot = Pivot.TopLeft }, list });
        for (int i = 0; i < 10; i++) list.Add("0123456789012345678901234");
        Frames(1);
        // Each of the ten entries is too wide for the label and wraps into two lines of 20, which
        // makes 400.
        Assert.Equal(400, list.Label!.TextSize.Y);
        // The comparer is no equality: it asks that the letters drawn lie between -60 and 0, the
        // height of the label below its top pivot.
        Assert.Equal((-60, 0), (Picture().Min(letter => letter.Y), Picture().Max(letter => letter.W)),
            (a, b) => a.Item1 <= b.Item1 && a.Item2 >= b.Item2);
        // 400 - 60 = 340 units lie out of sight, so a drag of 170 scrolls back by half.
        Drag(new(20, -50), new Vector2(0, -170));
        Assert.Equal(.5f, list.ScrollValue, .01f);
        list.Clear();
        Assert.Equal("", list.Label.Text);
    }
}

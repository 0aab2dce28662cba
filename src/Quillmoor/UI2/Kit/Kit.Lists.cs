namespace Quillmoor;

public static partial class Kit
{
    /// <summary>What the bar of a <see cref="List"/> takes beside its rows.</summary>
    public const int ScrollBarWidth = 24;

    private const int TrackWidth = 16, ThumbWidth = 20, BarTouchWidth = 32, FieldFont = 23, FieldMargin = 16, CountFont = 17, CountMargin = 8;

    public static SceneObject Card(string name, int width, int height, params ReadOnlySpan<SceneObject> contents) =>
        new SceneObject(name) { new Sprite { SpriteName = "card", Width = width, Height = height } }.With(contents);

    /// <summary>A striped row: icon and text on the left, a number on the right.</summary>
    public static SceneObject Row(string name, int width, bool isOdd, string icon = "", string text = "", string number = "", int height = 40)
    {
        const int numberWidth = 110, gap = 8, right = 12;
        int left = icon.Length > 0 ? 46 : 14;
        SceneObject made = new(name) { new Sprite { SpriteName = isOdd ? "row-odd" : "row-even", Width = width, Height = height } };
        if (icon.Length > 0) made.Add(Picture("Icon", icon, 30).At(-width / 2f + 22, 0));
        int wordsWidth = width - left - gap - numberWidth - right;
        SceneObject words = Text("Label", 21, text, width: wordsWidth, pivot: Pivot.Left, color: Hue.Plum).Into(out Label label);
        label.Height = height - 4;
        return made.With(
            words.At(left - width / 2f, 0),
            Text("Number", 23, number, width: numberWidth, pivot: Pivot.Right).At(width / 2f - right, 0));
    }

    /// <summary>A view that cuts off its rows and scrolls them, with a bar at its right edge that hides when all fits.</summary>
    /// <param name="rows">With places from the middle of the view.</param>
    public static SceneObject List(string name, int width, int height, params ReadOnlySpan<SceneObject> rows)
    {
        ScrollView view = new();
        SceneObject shown = new SceneObject("View") { new Panel { Clips = true, ClipRegion = new(0, 0, width, height) }, view }.With(rows);
        return Group(name, shown, ScrollBar("Scroll bar", height, view).At((width + ScrollBarWidth) / 2f, 0));
    }

    /// <summary>Moves a list aside as long as its scroll bar is there, so that either the rows or both stand in the middle.</summary>
    public static SceneObject WithRoomForBar(this SceneObject list, float room = ScrollBarWidth / 2f) =>
        Group("Room", list).With(new BarRoom { List = list, Bar = list.Find<ScrollBar>(inactive: true)!, Room = room });

    /// <summary>Cuts a list of standard icons off so far out that the marks of the outermost ones stay whole.</summary>
    public static SceneObject WithWholeMarks(this SceneObject list, float scale = 1)
    {
        list.Into(out Panel view);
        view.ClipOverhang = new(StandardIconHandler.Overhang * scale);
        return list;
    }

    public static SceneObject ScrollBar(string name, int length, ScrollView? view = null)
    {
        Sprite track = new() { SpriteName = "scroll-track", Width = TrackWidth, Height = length },
            thumb = new() { SpriteName = "scroll-thumb", Width = ThumbWidth };
        return new(name)
        {
            track,
            new TouchBox { Width = BarTouchWidth },
            new ScrollBar { View = view, Background = track, Thumb = thumb },
            new SceneObject("Thumb") { thumb },
        };
    }

    /// <summary>A field for several lines.</summary>
    public static SceneObject TextArea(string name, int width, int height, TextRule rule)
    {
        int textHeight = height - FieldMargin - CountMargin - CountFont;
        SceneObject text = Text("Text", FieldFont, width: width - FieldMargin * 2, height: textHeight, pivot: Pivot.TopLeft).Into(out Label label);
        SceneObject made = Picture(name, "input", width, height).With(new InputField { Label = label, IsMultiline = true })
            .With(text.Against(Pivot.TopLeft, width, height, FieldMargin));
        return made.Obeying(rule);
    }

    public static SceneObject Field(string name, int width, TextRule rule, string placeholder = "")
    {
        SceneObject text = Text("Text", FieldFont, width: width - FieldMargin * 2, pivot: Pivot.Left).At(FieldMargin - width / 2f, 0);
        SceneObject made = new(name)
        {
            new Sprite { SpriteName = "input", Width = width, Height = 54 },
            new InputField { Label = text.Get<Label>(), Placeholder = placeholder },
            text,
        };
        return made.Obeying(rule);
    }

    /// <summary>The field takes no more than the rule allows, and says how much that is.</summary>
    private static SceneObject Obeying(this SceneObject field, TextRule rule)
    {
        const int digitWidth = 9;
        field.Into(out InputField input).Into(out Sprite frame);
        input.Limit = rule.Longest;
        input.LengthOf = rule.LengthOf;
        // A single line ends before the number.
        if (!input.IsMultiline) input.Label!.Width -= $"{rule.Longest}/{rule.Longest}".Length * digitWidth + CountMargin - FieldMargin;
        SceneObject count = Text("Count", CountFont, pivot: Pivot.BottomRight, color: Hue.Second).Into(out Label label);
        return field.With(count.At(frame.Width / 2f - CountMargin, CountMargin - frame.Height / 2f))
            .With(new LetterCount { Field = input, Label = label });
    }
}

namespace Quillmoor;

public static partial class Kit
{
    private const int TrackWidth = 16, ThumbWidth = 20, BarTouchWidth = 32;

    public static SceneObject Card(string name, float x, float y, int width, int height, params ReadOnlySpan<SceneObject> contents) =>
        new SceneObject(name, x, y) { new Sprite { SpriteName = "card", Width = width, Height = height } }.With(contents);

    /// <summary>A striped row: icon and text on the left, a number on the right.</summary>
    public static SceneObject Row(string name, float x, float y, int width, bool isOdd, string icon = "", string text = "", string number = "",
        int height = 40)
    {
        int left = icon.Length > 0 ? 46 : 14;
        SceneObject made = new(name, x, y) { new Sprite { SpriteName = isOdd ? "row-odd" : "row-even", Width = width, Height = height } };
        if (icon.Length > 0) made.Add(Picture("Icon", -width / 2f + 22, 0, icon, 30));
        SceneObject words = Text("Label", left - width / 2f, 0, 21, text, width - left - 130, pivot: Pivot.Left, color: Hue.Plum)
            .Into(out Label label);
        label.Height = height - 4;
        return made.With(words,
            Text("Number", width / 2f - 12, 0, 23, number, 110, pivot: Pivot.Right));
    }

    /// <summary>A view that cuts off its rows and scrolls them, with a bar at its right edge that hides when all fits.</summary>
    /// <param name="rows">With places from the middle of the view.</param>
    public static SceneObject List(string name, float x, float y, int width, int height, params ReadOnlySpan<SceneObject> rows)
    {
        ScrollView view = new();
        SceneObject shown = new SceneObject("View") { new Panel { Clips = true, ClipRegion = new(0, 0, width, height) }, view }.With(rows);
        return Group(name, x, y, shown, ScrollBar("Scroll bar", width / 2f + ThumbWidth / 2f + 2, 0, height, view));
    }

    public static SceneObject ScrollBar(string name, float x, float y, int length, ScrollView? view = null)
    {
        Sprite track = new() { SpriteName = "scroll-track", Width = TrackWidth, Height = length },
            thumb = new() { SpriteName = "scroll-thumb", Width = ThumbWidth };
        return new(name, x, y)
        {
            track,
            new TouchBox { Width = BarTouchWidth },
            new ScrollBar { View = view, Background = track, Thumb = thumb },
            new SceneObject("Thumb") { thumb },
        };
    }

    /// <summary>A field for several lines.</summary>
    public static SceneObject TextArea(string name, int width, int height, int limit)
    {
        const int margin = 16;
        SceneObject text = Text("Text", 23, "", width - margin * 2, height - margin * 2, Pivot.TopLeft).Into(out Label label);
        SceneObject made = Picture(name, "input", width, height).With(new InputField { Label = label, IsMultiline = true, Limit = limit })
            .With(text.Against(Pivot.TopLeft, width, height, margin));
        return made.CountingTo(limit);
    }

    /// <summary>A field that says how long its text may be.</summary>
    /// <param name="lengthOf">For rules that don't count letters.</param>
    public static SceneObject CountingTo(this SceneObject field, int most, Func<string, int>? lengthOf = null)
    {
        const int font = 17, margin = 8;
        field.Into(out InputField input).Into(out Sprite frame);
        SceneObject count = Text("Count", font, pivot: Pivot.BottomRight, color: Hue.Second).Into(out Label label);
        return field.With(count.At(frame.Width / 2f - margin, margin - frame.Height / 2f))
            .With(new LetterCount { Field = input, Label = label, Most = most, LengthOf = lengthOf ?? (text => text.Length) });
    }

    public static SceneObject Field(string name, float x, float y, int width, string placeholder = "", int limit = 0)
    {
        SceneObject text = Text("Text", 16 - width / 2f, 0, 23, "", width - 32, pivot: Pivot.Left);
        SceneObject made = new(name, x, y)
        {
            new Sprite { SpriteName = "input", Width = width, Height = 54 },
            new InputField { Label = text.Get<Label>(), Placeholder = placeholder, Limit = limit },
            text,
        };
        return limit > 0 ? made.CountingTo(limit) : made;
    }
}

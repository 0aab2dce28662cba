namespace Quillmoor;

public static partial class Kit
{
    private const int LeastTouch = 44, BadgeHeight = 34;

    /// <summary>Enamel button. Heights are 54, 62, 70 and 88.</summary>
    public static SceneObject Button(string name, float x, float y, int width, Tone tone, Action? clicked = null, string text = "", string icon = "",
        int height = 70)
    {
        int lip = Math.Clamp(height / 10, 4, 8), size = Math.Min(30, (int)(height * .44f)), picture = icon.Length > 0 ? (int)(size * 1.35f) : 0;
        SceneObject face = Group("Face", 0, lip / 2f,
            Picture("Icon", 0, 0, icon, picture),
            Text("Label", 0, 0, size, text, width - 36 - picture, color: Color.Of(0xFFFDF2), outline: 3, edge: Hue.Dark(tone.Color(), .74f)));
        face.Into(out Label label).Into(out Sprite mark).Add(new Caption { Label = label, Icon = mark });
        label.Height = height - lip - 12;
        return new(name, x, y)
        {
            new Sprite { SpriteName = "button-" + tone.Name(), Width = width, Height = height },
            new Button { Clicked = clicked, OffSprite = "button-off" },
            new PressMotion { Face = face, Lip = lip - 2 },
            face,
        };
    }

    /// <summary>Round button with an icon; a text stands beneath it.</summary>
    public static SceneObject RoundButton(string name, float x, float y, Tone tone, string icon, Action? clicked = null, string text = "",
        int size = 70)
    {
        SceneObject face = Group("Face", 0, size * .03f, Picture("Icon", 0, 0, icon, (int)(size * .56f)));
        SceneObject made = new(name, x, y)
        {
            new Sprite { SpriteName = "round-" + tone.Name(), Width = size, Height = size },
            new TouchBox { Width = Math.Max(size, LeastTouch), Height = Math.Max(size, LeastTouch) },
            new Button { Clicked = clicked },
            new PressMotion { Face = face, Lip = 2 },
            face,
        };
        return text.Length == 0 ? made : made.With(Text("Label", 0, -size * .5f - 4, 19, text, size + 40, outline: 3));
    }

    /// <summary>The red mark on the upper right of a button, as wide as its number.</summary>
    public static SceneObject Badge(string name, float x, float y, string text = "")
    {
        SceneObject made = new(name, x, y) { new Sprite { SpriteName = "badge", Width = BadgeHeight, Height = BadgeHeight } };
        SceneObject number = Text("Number", 0, 0, 19, text, color: Hue.White, outline: 1.5f, edge: Color.Of(0x7A2F40)).Into(out Label label);
        return made.With(number).With(new Stretch { Label = label, Least = BadgeHeight, Margin = 22 });
    }

    /// <summary>The dark wood behind a row of tabs, by its foot, on which the sheet begins.</summary>
    public static SceneObject TabBand(string name, float x, float y, int width, params ReadOnlySpan<SceneObject> tabs) =>
        new SceneObject(name, x, y) { new Sprite { SpriteName = "tab-band", Width = width, Height = 76, Pivot = Pivot.Bottom } }
            .With(Picture("Paper", 0, -3, "white", width, 8, Color.Of(0xFFF3D9))).With(tabs);

    /// <summary>The place for buttons at the foot of a window.</summary>
    public static SceneObject ButtonBar(string name, float x, float y, int width, params ReadOnlySpan<SceneObject> buttons) =>
        Picture(name, x, y, "button-bar", width, 98).With(buttons);

    /// <summary>A tab, by its foot: the chosen one is higher and joined to the sheet.</summary>
    public static SceneObject Tab(string name, float x, float y, int width, bool isOn, Action<SceneObject>? clicked = null, string text = "",
        string icon = "")
    {
        SceneObject face = Group("Face", 0, isOn ? 31 : 27,
            Picture("Icon", 0, 0, icon, icon.Length > 0 ? 30 : 0),
            Text("Label", 0, 0, 22, text, width - 50, color: isOn ? Hue.Ink : Color.Of(0xFFF1D6),
                outline: isOn ? 0 : 2.5f, edge: Color.Of(0x5E3136)));
        face.Into(out Label label).Into(out Sprite mark).Add(new Caption { Label = label, Icon = mark });
        return new(name, x, y)
        {
            new Sprite { SpriteName = isOn ? "tab-on" : "tab-off", Width = width, Pivot = Pivot.Bottom },
            new Button { ClickedFor = clicked },
            face,
        };
    }
}

/*
 * Builds buttons, badges and tabs as small trees of scene objects, which the caller then places.
 * Button wraps Enamel and adds the pause; Answer calls Enamel directly and so goes without it.
 * Enamel, RoundButton and Tab gather icon and caption in a "Face" child, and the first two hand
 * that child to PressMotion. Other methods of Kit reach back into finished buttons for their
 * Sprite, Label or Button, so these must stay findable.
 */
namespace Quillmoor;

public static partial class Kit
{
    public const int ButtonBarHeight = 98;

    private const int LeastTouch = 44, BadgeHeight = 34;

    /// <summary>Enamel button. Heights are 54, 62, 70 and 88. Unless its colour is neutral, it has a <see cref="ReadingPause"/>.</summary>
    public static SceneObject Button(string name, int width, Tone tone, Action? clicked = null, string text = "", string icon = "", int height = 70)
    {
        SceneObject made = Enamel(name, width, tone, clicked, text, icon, height);
        // Choices, pickers and other wooden buttons act without the pause; Guarded adds one to
        // whatever button it is given.
        return tone == Tone.Wood ? made : made.With(new ReadingPause());
    }

    /// <summary>Round button with an icon; a text stands beneath it.</summary>
    public static SceneObject RoundButton(string name, Tone tone, string icon, Action? clicked = null, string text = "", int size = 70)
    {
        // Only the touch area grows for small buttons: the plus of a Purse has size 34, so its
        // picture stays 34 wide while its TouchBox is 44.
        int touch = Math.Max(size, LeastTouch);
        SceneObject face = Group("Face", Picture("Icon", icon, (int)(size * .56f))).At(0, size * .03f);
        SceneObject made = new(name)
        {
            new Sprite { SpriteName = "round-" + tone.Name(), Width = size, Height = size },
            new TouchBox { Width = touch, Height = touch },
            new Button { Clicked = clicked, OffSprite = "round-off" },
            new PressMotion { Face = face, Lip = 2 },
            face,
        };
        return text.Length == 0 ? made : made.With(Text("Label", 19, text, width: size + 40, outline: 3).At(0, -size * .5f - 4));
    }

    /// <summary>The red mark on the upper right of a button, as wide as its number.</summary>
    public static SceneObject Badge(string name, string text = "")
    {
        SceneObject made = new(name) { new Sprite { SpriteName = "badge", Width = BadgeHeight, Height = BadgeHeight } };
        SceneObject number = Text("Number", 19, text, color: Hue.White, outline: 1.5f, edge: Color.Of(0x7A2F40)).Into(out Label label);
        // The sprite starts as a square of BadgeHeight, and Stretch takes the same value as its
        // least width.
        return made.With(number).With(new Stretch { Label = label, Least = BadgeHeight, Margin = 22 });
    }

    /// <summary>The dark wood behind a row of tabs, by its foot, on which the sheet begins.</summary>
    public static SceneObject TabBand(string name, int width, params ReadOnlySpan<SceneObject> tabs) =>
        new SceneObject(name) { new Sprite { SpriteName = "tab-band", Width = width, Height = 76, Pivot = Pivot.Bottom } }
            .With(Picture("Paper", "white", width, 8, Color.Of(0xFFF3D9)).At(0, -3)).With(tabs);

    /// <summary>The place for buttons at the foot of a window.</summary>
    public static SceneObject ButtonBar(string name, int width, params ReadOnlySpan<SceneObject> buttons) =>
        Picture(name, "button-bar", width, ButtonBarHeight).With(buttons);

    /// <summary>A tab, by its foot: the chosen one is higher and joined to the sheet.</summary>
    public static SceneObject Tab(string name, int width, bool isOn, Action<SceneObject>? clicked = null, string text = "", string icon = "")
    {
        // The icon is made even without a picture name, then with size 0, because the Caption
        // below takes its Sprite.
        SceneObject face = Group("Face",
            Picture("Icon", icon, icon.Length > 0 ? 30 : 0),
            Text("Label", 22, text, width: width - 50, color: isOn ? Hue.Ink : Color.Of(0xFFF1D6),
                outline: isOn ? 0 : 2.5f, edge: Color.Of(0x5E3136)));
        face.At(0, isOn ? 31 : 27).Into(out Label label).Into(out Sprite mark).Add(new Caption { Label = label, Icon = mark });
        return new(name)
        {
            new Sprite { SpriteName = isOn ? "tab-on" : "tab-off", Width = width, Pivot = Pivot.Bottom },
            new Button { ClickedFor = clicked },
            face,
        };
    }

    /// <summary>
    /// Keep the label directly inside the face: WithPrice narrows the label and shifts its parent
    /// to make room for the price.
    /// </summary>
    private static SceneObject Enamel(string name, int width, Tone tone, Action? clicked, string text = "", string icon = "", int height = 70)
    {
        // At height 70 the lip is 7, the font 30 (30.8 before the cap) and the icon 40; at height
        // 54 they are 5, 23 and 31. Without an icon the text gets its width back.
        int lip = Math.Clamp(height / 10, 4, 8), size = Math.Min(30, (int)(height * .44f)), picture = icon.Length > 0 ? (int)(size * 1.35f) : 0;
        SceneObject face = Group("Face",
            Picture("Icon", icon, picture),
            Text("Label", size, text, width: width - 36 - picture, color: Color.Of(0xFFFDF2), outline: 3, edge: Hue.Dark(tone.Color(), .74f)));
        face.At(0, lip / 2f).Into(out Label label).Into(out Sprite mark).Add(new Caption { Label = label, Icon = mark });
        // Limits the caption to the surface above the lip, 51 at height 70.
        label.Height = height - lip - 12;
        return new(name)
        {
            new Sprite { SpriteName = "button-" + tone.Name(), Width = width, Height = height },
            new Button { Clicked = clicked, OffSprite = "button-off" },
            new PressMotion { Face = face, Lip = lip - 2 },
            face,
        };
    }
}

using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>
/// Parts for layouts, each a finished piece of the scene. <see cref="At"/> or a stack gives a part its place: its middle, from the middle of what
/// it belongs to, in units of the reference screen, y up. What a window wants to keep is taken out with <see cref="Into"/>:
/// <c>Kit.Button("Yes", 280, Tone.Leaf, win.OnYes).At(0, -200).Into(out win.YesLabel)</c>.
/// </summary>
public static partial class Kit
{
    /// <summary>The ink line around boards, sheets, gauges and purses lies outside of their sizes.</summary>
    private const int InkWidth = 3;

    /// <summary>Fills a window's field with the first component of its type in this part.</summary>
    public static SceneObject Into<T>(this SceneObject part, [NotNull] out T? field) where T : class
    {
        field = part.Find<T>(inactive: true) ?? throw new InvalidOperationException($"'{part.Name}' has no {typeof(T).Name}.");
        return part;
    }

    /// <summary>Keeps the part itself.</summary>
    public static SceneObject Taken(this SceneObject part, [NotNull] out SceneObject? field) => field = part;

    public static SceneObject With(this SceneObject part, params ReadOnlySpan<SceneObject> children)
    {
        foreach (SceneObject child in children) part.Add(child);
        return part;
    }

    public static SceneObject With(this SceneObject part, SceneComponent component)
    {
        part.Add(component);
        return part;
    }

    /// <summary>Made invisible and without touches until the window activates it.</summary>
    public static SceneObject Hidden(this SceneObject part)
    {
        part.Active = false;
        return part;
    }

    public static SceneObject Group(string name, params ReadOnlySpan<SceneObject> children) => new SceneObject(name).With(children);

    /// <summary>Running text: on paper without an outline, on wood or colour with one.</summary>
    /// <param name="width">The text shrinks to it; 0 lets it be as wide as it is.</param>
    /// <param name="height">With one the text wraps before it shrinks.</param>
    public static SceneObject Text(string name, int size, string text = "", int width = 0, int height = 0,
        Pivot pivot = Pivot.Center, Color? color = null, float outline = 0, Color? edge = null)
    {
        Label label = new()
        {
            Text = text,
            FontSize = size,
            Pivot = pivot,
            Color = color ?? (outline > 0 ? Hue.Cream : Hue.Ink),
            Outline = outline,
            OutlineColor = edge ?? Hue.Ink,
            Wraps = height > 0,
            IsOnLight = outline == 0,
        };
        if (width > 0) label.Width = width;
        if (height > 0) label.Height = height;
        return new(name) { label };
    }

    /// <summary>Names of things and other large texts.</summary>
    public static SceneObject Title(string name, int size, string text = "", int width = 0, Pivot pivot = Pivot.Center,
        Color? color = null, float outline = 0, Color? edge = null, int height = 0)
    {
        SceneObject made = Text(name, size, text, width: width, height: height, pivot: pivot, color: color, outline: outline, edge: edge);
        made.Get<Label>()!.Face = FontFace.Title;
        return made;
    }

    /// <summary>A picture by its name; without a size it is as large as it was painted.</summary>
    public static SceneObject Picture(string name, string sprite = "", int width = 0, int height = 0, Color? color = null)
    {
        Sprite picture = new() { SpriteName = sprite, Color = color ?? Color.White };
        if (width > 0) picture.Width = width;
        if (width > 0) picture.Height = height > 0 ? height : width;
        return new(name) { picture };
    }

    /// <summary>Night over the whole screen, and over the land beside it.</summary>
    public static SceneObject Shade(string name, float alpha = 1) =>
        Picture(name, "white", InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight, Hue.Night.WithAlpha(alpha)).With(new WideShade());

    /// <summary>A large icon before rays, for a place where nothing has been chosen yet.</summary>
    public static SceneObject Emblem(string icon, int size) => Box("Emblem", size, size,
        Picture("Rays", "rays", size * 9 / 5, color: Hue.Honey),
        Picture("Picture", icon, size));
}

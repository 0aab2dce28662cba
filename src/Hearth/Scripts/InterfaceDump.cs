/*
 * Turns the interface into indented UTF-8 JSON: an array with one object per InterfaceRoot owner,
 * each nesting its active children by depth-first recursion. The writer passes through that
 * recursion, so every call must close just what it opened.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Hearth;

/// <summary>Writes down what the interface shows, as a tree of objects.</summary>
internal static class InterfaceDump
{
    private static readonly JsonWriterOptions Readable = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static byte[] Write()
    {
        using MemoryStream file = new();
        // Disposing the writer flushes its buffer into the stream, so this block has to end before
        // the bytes are taken.
        using (Utf8JsonWriter json = new(file, Readable))
        {
            json.WriteStartArray();
            foreach (InterfaceRoot root in Scene.FindAll<InterfaceRoot>()) Write(json, root.Owner);
            json.WriteEndArray();
        }

        return file.ToArray();
    }

    private static void Write(Utf8JsonWriter json, SceneObject thing)
    {
        json.WriteStartObject();
        json.WriteString("name", thing.Name);
        json.WriteString("type", string.Join(' ', thing.Components.Select(part => part.GetType().Name)));
        // The object's own origin, carried through its place, gives its position; 12.34 is written
        // as 12.3.
        Vector2 at = Vector2.Transform(default, InterfaceRoot.PlaceOf(thing));
        json.WriteNumber("x", MathF.Round(at.X, 1));
        json.WriteNumber("y", MathF.Round(at.Y, 1));
        if (thing.Get<Widget>() is { } widget)
        {
            json.WriteNumber("width", widget.Width);
            json.WriteNumber("height", widget.Height);
            json.WriteNumber("alpha", MathF.Round(widget.FinalAlpha, 3));
            if (widget is Label label) json.WriteString("text", label.Text);
            if (widget is Sprite sprite) json.WriteString("sprite", sprite.SpriteName);
        }

        // Asked beforehand so that an object without active children gets no "children" entry
        // rather than an empty array.
        if (thing.Children.Any(child => child.ActiveInTree))
        {
            json.WriteStartArray("children");
            foreach (SceneObject child in thing.Children)
                if (child.ActiveInTree) Write(json, child);
            json.WriteEndArray();
        }

        json.WriteEndObject();
    }
}

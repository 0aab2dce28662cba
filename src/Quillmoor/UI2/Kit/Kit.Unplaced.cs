/*
 * Forwards to the overloads that take a position and passes 0, 0 for it. At, Against and the
 * stacks then set the whole position, so the last of them to run decides. A stack measures a part
 * without regard to the part's own place, so nothing has to be moved beforehand.
 */
namespace Quillmoor;

// The common parts without a place, for stacks and popups, which give them one.
public static partial class Kit
{
    /// <summary>
    /// A stack measures a group without a widget by its children; an empty one has no size, yet the
    /// gap beside it still counts.
    /// </summary>
    public static SceneObject Group(string name, params ReadOnlySpan<SceneObject> children) => Group(name, 0, 0, children);

    public static SceneObject Text(string name, int size, string text = "", int width = 0, int height = 0, Pivot pivot = Pivot.Center,
        Color? color = null, float outline = 0, Color? edge = null) => Text(name, 0, 0, size, text, width, height, pivot, color, outline, edge);

    public static SceneObject Title(string name, int size, string text = "", int width = 0, Pivot pivot = Pivot.Center, Color? color = null,
        float outline = 0, Color? edge = null) => Title(name, 0, 0, size, text, width, pivot, color, outline, edge);

    public static SceneObject Picture(string name, string sprite = "", int width = 0, int height = 0, Color? color = null) =>
        Picture(name, 0, 0, sprite, width, height, color);

    /// <summary>
    /// The default height equals the default size of RoundButton; change both together if they are
    /// to match in a row.
    /// </summary>
    public static SceneObject Button(string name, int width, Tone tone, Action? clicked = null, string text = "", string icon = "",
        int height = 70) => Button(name, 0, 0, width, tone, clicked, text, icon, height);

    public static SceneObject RoundButton(string name, Tone tone, string icon, Action? clicked = null, string text = "", int size = 70) =>
        RoundButton(name, 0, 0, tone, icon, clicked, text, size);

    public static SceneObject Card(string name, int width, int height, params ReadOnlySpan<SceneObject> contents) =>
        Card(name, 0, 0, width, height, contents);

    public static SceneObject Gauge(string name, int width, int height, Color color, string icon = "", string text = "") =>
        Gauge(name, 0, 0, width, height, color, icon, text);

    public static SceneObject Purse(string name, int width, string icon, Action? more = null, string text = "") =>
        Purse(name, 0, 0, width, icon, more, text);
}

/*
 * Lays two overlays of the reference size under the given parent, each driven by its own fade
 * control. They are created at first use and kept, so later calls of Show only restart the beat.
 */
namespace Quillmoor;

/// <summary>A shade around the picture of a scene. Its two halves beat in turns, so that together they hardly flicker.</summary>
public sealed class InnEventFocusEffectControl(SceneObject parent)
{
    private const string Template = "UI2/InnEventFocusPanel/FocusEffect";
    private const float ShadeAlpha = .5f;

    private readonly InnEventFocusEffectFadeInOutControl first = new(), second = new();

    public Widget FirstOverlay => field ??= Create(1);

    public Widget SecondOverlay => field ??= Create(2);

    public void Show()
    {
        first.BeginTween(fadeIn: true, FirstOverlay);
        second.BeginTween(fadeIn: false, SecondOverlay);
    }

    /// <summary>
    /// Does nothing before the first Show, as neither control has a tween or an overlay yet.
    /// </summary>
    public void Hide()
    {
        first.Stop();
        second.Stop();
    }

    [Layout(Template + "1")]
    [Layout(Template + "2")]
    private static SceneObject Half()
    {
        const int width = InterfaceRoot.ReferenceWidth, height = InterfaceRoot.ReferenceHeight;
        return Kit.Box("Focus", width, height, Kit.Picture("Rim", "rim", width, height, Hue.Ink.WithAlpha(ShadeAlpha)));
    }

    /// <summary>
    /// The index completes the template's name: 1 gives the one ending in "FocusEffect1", which
    /// must match a Layout name above.
    /// </summary>
    private Widget Create(int index) => Templates.Create(Template + index, parent)!.Get<Widget>()!;
}

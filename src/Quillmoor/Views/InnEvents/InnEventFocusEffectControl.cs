namespace Quillmoor;

/// <summary>Shade and lamplight around the picture of a scene, which take turns.</summary>
public sealed class InnEventFocusEffectControl(SceneObject parent)
{
    private const string Template = "UI2/InnEventFocusPanel/FocusEffect";
    private const float ShadeAlpha = .75f, LightAlpha = .6f;

    private readonly InnEventFocusEffectFadeInOutControl first = new(), second = new();

    public Widget FirstOverlay => field ??= Create(1);

    public Widget SecondOverlay => field ??= Create(2);

    public void Show()
    {
        first.BeginTween(fadeIn: true, FirstOverlay);
        second.BeginTween(fadeIn: false, SecondOverlay);
    }

    public void Hide()
    {
        first.Stop();
        second.Stop();
    }

    [Layout(Template + "1")]
    private static SceneObject FirstLayout() => Rim(Hue.Ink.WithAlpha(ShadeAlpha));

    [Layout(Template + "2")]
    private static SceneObject SecondLayout() => Rim(Hue.Lamp.WithAlpha(LightAlpha));

    private static SceneObject Rim(Color color)
    {
        const int width = InterfaceRoot.ReferenceWidth, height = InterfaceRoot.ReferenceHeight;
        return Kit.Box("Focus", width, height, Kit.Picture("Rim", "rim", width, height, color));
    }

    private Widget Create(int index) => Templates.Create(Template + index, parent)!.Get<Widget>()!;
}

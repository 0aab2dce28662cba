namespace Quillmoor;

public sealed class LayerTabNotiIcon : SceneComponent
{
    public const string Template = "UI2/Noti/LayerTabNotiIcon";

    public QuestNotiIconControl RedDot, GreenDot;

    /// <summary>Its parent stands at the right foot of the tab.</summary>
    [Layout(Template)]
    private static SceneObject Layout()
    {
        LayerTabNotiIcon icon = new();
        return Kit.Group("Dots", 0, 0,
            Dot("Red", "round-coral", out icon.RedDot),
            Dot("Green", "round-leaf", out icon.GreenDot)).With(icon);
    }

    private static SceneObject Dot(string name, string picture, out QuestNotiIconControl dot)
    {
        SceneObject made = QuestNotiIconControl.Build(name, -14, 36, picture, out dot);
        made.LocalScale = new(.66f, .66f, 1);
        return made;
    }
}

/*
 * Builds a red and a green dot at one and the same place of a tab, so whoever shows one has to
 * hide the other, as LayerTabNotiIconControl does on each Show.
 */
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
        return Kit.Group("Dots",
            Dot("Red", "round-coral", out icon.RedDot),
            Dot("Green", "round-leaf", out icon.GreenDot)).With(icon);
    }

    private static SceneObject Dot(string name, string picture, out QuestNotiIconControl dot) =>
        QuestNotiIconControl.Build(name, picture, out dot).At(-14, 36).Scaled(.66f);
}

/*
 * Wraps a text label as a line whose layout goes by the Template path, which
 * ReactSkillExtensionControl uses to create its lines.
 */
namespace Quillmoor;

/// <summary>One line of a <see cref="ReactSkillExtensionControl"/>.</summary>
public sealed class ReactSkillDescription : SceneComponent
{
    public const string Template = "UI2/Window/J06.ReactSkillDescription";

    public Label Label;

    public void SetText(string text) => Label.Text = text;

    [Layout(Template)]
    private static SceneObject Layout()
    {
        ReactSkillDescription line = new();
        return Kit.Text("Reaction", 21, width: Kit.PopUpInside).Into(out line.Label).With(line);
    }
}

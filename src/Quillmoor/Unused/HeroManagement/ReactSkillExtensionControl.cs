/*
 * Adds lines below one another, and with each the background grows and the group beneath moves
 * down by the same height.
 */
namespace Quillmoor;

/// <summary>A panel that grows by a line for each reaction skill.</summary>
public sealed class ReactSkillExtensionControl : SceneComponent
{
    private const int DescLabelHeight = 30;

    private readonly List<ReactSkillDescription> descList = [];

    public Sprite WindowBg;

    /// <summary>What stands below the lines.</summary>
    public SceneObject SkillTypeDescGroup;

    public void Add(string text)
    {
        ReactSkillDescription line = CommonProcedure.CreateInstanceUnder<ReactSkillDescription>(Owner, ReactSkillDescription.Template)!;
        // The line is not in the list yet, so the first lies at 0, the second at -30 and the third
        // at -60.
        line.Owner.LocalPosition = line.Owner.LocalPosition with { Y = -DescLabelHeight * descList.Count };
        line.Owner.LocalScale = Vector3.One;
        line.SetText(text);
        descList.Add(line);
        AdjustBGSize();
        AdjustSkillTypeDescPosition();
    }

    /// <summary>
    /// Each call adds a whole line's height, so it belongs to exactly one Add.
    /// </summary>
    public void AdjustBGSize() => WindowBg.Height += DescLabelHeight;

    public void AdjustSkillTypeDescPosition() => SkillTypeDescGroup.LocalPosition -= new Vector3(0, DescLabelHeight, 0);
}

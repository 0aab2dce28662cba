namespace Quillmoor;

/// <summary>Shows the area of a skill on the floor while the player aims it. One serves all buttons.</summary>
public sealed class SkillRangeProjector : SceneComponent
{
    /// <summary>How far above the floor <see cref="SetPosition"/> expects its point.</summary>
    public const float Height = 10;

    private static readonly Color MarkColor = new(1, .85f, .35f);

    private GroundMark mark = null!;

    public bool IsShown { get; private set; }

    public IEnumerator<Wait> initialize()
    {
        mark = new SceneObject("SkillRange", Owner).Add<GroundMark>();
        mark.Color = MarkColor;
        yield break;
    }

    public void ShowRangeCircle(float radius, float degree)
    {
        mark.ShowSector(radius, degree);
        IsShown = true;
    }

    /// <summary>By half its width and half its length.</summary>
    public void ShowRangeBox(float rangeX, float rangeY)
    {
        mark.ShowBox(rangeX, rangeY);
        IsShown = true;
    }

    public void Hide()
    {
        mark.Hide();
        IsShown = false;
    }

    public void SetPosition(Vector3 pos, float angleY)
    {
        mark.Owner.Position = pos - Vector3.UnitY * Height;
        mark.Owner.Angles = new(0, angleY, 0);
    }
}

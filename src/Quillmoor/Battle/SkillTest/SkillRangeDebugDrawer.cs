/*
 * Turns the area of a skill into line segments just above the floor, and these into one flat mesh
 * that removes itself after a second. LinesOf picks the shape from the skill's range type and
 * works without drawing anything, while DebugDrawSkillRange builds the visible object from its
 * result. Nothing is kept between calls.
 */
namespace Quillmoor;

/// <summary>For developers: outlines a skill's area in red on the floor, for a second.</summary>
public static class SkillRangeDebugDrawer
{
    /// <summary>
    /// ArcStep is in radians, about 2.9 degrees, while FullCircle is in degrees. A ribbon is twice
    /// HalfLineWidth across, so .05.
    /// </summary>
    private const float Seconds = 1, Lift = .1f, HalfLineWidth = .025f, ArcStep = .05f, FullCircle = 360;

    public readonly record struct Line(Vector3 From, Vector3 To);

    public static void DebugDrawSkillRange(HeroActor actor, SkillSpec skill)
    {
        List<Line> lines = LinesOf(actor, skill);
        if (lines.Count == 0) return;
        MeshBody outline = new() { Mesh = ToMesh(lines), SharedMaterial = new(Shading.Plain) { Tint = new(1, 0, 0) } };
        new SceneObject("Skill range") { outline }.Destroy(Seconds);
    }

    /// <summary>None for a skill without an area.</summary>
    public static List<Line> LinesOf(HeroActor actor, SkillSpec skill)
    {
        Vector3 center = SkillRangeProcedure.GetCenterPos(actor, skill) + Vector3.UnitY * Lift;
        // The full circle must be tested before the sector, which would add two straight sides
        // from the centre. Box sizes are halved because the corners are measured from the centre:
        // X 2 and Y 4 reach 1 to each side and 2 to front and back.
        return skill.SkillRangeType switch
        {
            SkillRangeType.Circle when skill.SkillRangeDegree >= FullCircle => DrawArc(center, skill.SkillRangeRadius, -MathF.PI, MathF.PI),
            SkillRangeType.Circle => DrawSector(center, skill.SkillRangeRadius, skill.SkillRangeDegree, actor.Owner.Angles.Y),
            SkillRangeType.Box => DrawBox(center, actor.Owner.Right * skill.SkillRangeX / 2, actor.Forward * skill.SkillRangeY / 2),
            _ => [],
        };
    }

    private static List<Line> DrawBox(Vector3 center, Vector3 right, Vector3 forward)
    {
        // The corners run around the box, so each joins the next, and the remainder leads the
        // fourth back to the first.
        Vector3[] corners = [center - right - forward, center + right - forward, center + right + forward, center - right + forward];
        return [.. corners.Select((corner, i) => new Line(corner, corners[(i + 1) % corners.Length]))];
    }

    private static List<Line> DrawSector(Vector3 center, float radius, float degree, float forwardDegree)
    {
        // Half the opening lies on each side of the facing: facing 90 with an opening of 60 gives
        // sides at 60 and 120 degrees.
        float right = float.DegreesToRadians(forwardDegree + degree / 2), left = float.DegreesToRadians(forwardDegree - degree / 2);
        return [DrawSectorSide(center, radius, right), DrawSectorSide(center, radius, left), .. DrawArc(center, radius, left, right)];
    }

    private static Line DrawSectorSide(Vector3 center, float radius, float angle) => new(center, GetPosOfDegree(center, radius, angle));

    private static List<Line> DrawArc(Vector3 center, float radius, float minAngle, float maxAngle)
    {
        List<Line> lines = [];
        // The angle is the end of each segment, hence the start one step in. An opening of 60
        // degrees, 1.047 radians, gives 20 segments.
        for (float angle = minAngle + ArcStep; angle <= maxAngle; angle += ArcStep)
            lines.Add(new(GetPosOfDegree(center, radius, angle - ArcStep), GetPosOfDegree(center, radius, angle)));
        return lines;
    }

    /// <param name="angle">In radians, from +z towards +x.</param>
    private static Vector3 GetPosOfDegree(Vector3 center, float radius, float angle) =>
        center + new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle)) * radius;

    /// <summary>A narrow ribbon for each line, facing up.</summary>
    private static Mesh ToMesh(List<Line> lines)
    {
        List<Vector3> corners = [];
        foreach ((Vector3 from, Vector3 to) in lines)
        {
            // Lies flat and square to the line: for a line along +z it points along +x.
            Vector3 right = Maths.Unit(Vector3.Cross(Vector3.UnitY, to - from)) * HalfLineWidth;
            // Two triangles share the diagonal from the start's left to the end's right. Their
            // corner order decides which side faces up.
            corners.AddRange(from - right, to - right, to + right, from - right, to + right, from + right);
        }

        // No corner is shared, so the indices simply count up. As ushort they allow 65,536 corners
        // at six a line; a full circle takes 750.
        return new([.. corners], [], [], [.. corners.Select(_ => uint.MaxValue)], [.. corners.Select((_, i) => (ushort)i)]);
    }
}

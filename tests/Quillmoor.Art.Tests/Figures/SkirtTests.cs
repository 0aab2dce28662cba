/*
 * Plays clips on dressed heroes and measures whether a boot comes out through the cloth. The test
 * takes heroes with covered legs and steps them through each of the Moves. For every step Bare
 * poses the model, brings all corners into the space of the skirt's bone and lets Beyond compare
 * each boot corner with each triangle of the skirt. The largest distance counts, and only .005 is
 * allowed.
 */
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Tests.Figures;

public sealed class SkirtTests : FigureTest
{
    private static readonly string[] Moves = ["Walk_01", "Walk_02", "Run_01", "Run_02", "Attack_01", "Skill_04", "SitLoop_01", "SleepLEnd_01"];

    [Fact]
    public void NoBootComesThroughASkirtOrTheBackOfACoat()
    {
        // Third forms only, and one hero for each pair of clothes and build, since comparing all
        // corners with all triangles is slow work.
        IEnumerable<FigureModel> dressed = FigureArt.Heroes.Select(name => name[..^1] + "3")
            .DistinctBy(name => (Designs.Find(name)!.Clothes.Kind, Designs.Find(name)!.Build))
            .Select(name => FigureArt.Model(new(name, IsFar: true))).Where(model => model.LegCover > 0);
        Assert.All(dressed, model => Assert.All(Moves, clip =>
        {
            // Looks at the clip in steps of a twelfth of its length; what happens between two
            // steps is not seen.
            for (float part = 0; part < 1; part += 1 / 12f) Assert.InRange(Bare(model, ClipBook.Of(model.Manner)[clip], part), 0, .005f);
        }));
    }

    /// <summary>How far a boot sticks out of the cloth around it.</summary>
    private static float Bare(FigureModel model, Clip clip, float part)
    {
        Pose pose = new(Bones.Count);
        Matrix4x4[] bones = new Matrix4x4[Bones.Count];
        clip.Shape(part * clip.Length, pose);
        // Fit changes the pose for this model, so it has to come after the clip has filled it and
        // before Solve turns it into matrices.
        model.Fit(pose);
        model.Skeleton.Solve(pose, bones);
        // In the skirt's own space its middle is the upright line through zero, which Beyond takes
        // for granted.
        Matrix4x4.Invert(bones[(int)Bone.Skirt], out Matrix4x4 toSkirt);
        Mesh mesh = model.Mesh;
        Bone[] owners = [.. mesh.Coordinates.Select(coordinate => (Bone)(int)coordinate.X)];
        Vector3[] places = [.. mesh.Positions.Select((place, i) => Vector3.Transform(place, bones[(int)owners[i]] * toSkirt))];
        // With a LegCover of 1 all corners of the shins count; with less, only those far enough
        // behind the middle, as the cloth is open in front.
        Vector3[] boots = [.. places.Where((place, i) => owners[i] is Bone.ShinL or Bone.ShinR && (model.LegCover == 1 || place.Z < -.12f))];
        float most = 0;
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            (int a, int b, int c) = (mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
            // One corner on the skirt is enough, so triangles that join it to another bone count
            // too.
            if (owners[a] != Bone.Skirt && owners[b] != Bone.Skirt && owners[c] != Bone.Skirt) continue;
            Vector3 ab = places[b] - places[a], ac = places[c] - places[a], normal = Vector3.Normalize(Vector3.Cross(ab, ac));
            // the sole of the skirt lies level with those of the boots
            if (MathF.Abs(normal.Y) > .95f) continue;
            foreach (Vector3 boot in boots) most = MathF.Max(most, Beyond(boot, places[a], ab, ac));
        }

        return most;
    }

    /// <summary>How far a point is outside a triangle on the level way from the skirt's middle; 0 if that way doesn't cross it.</summary>
    private static float Beyond(Vector3 point, Vector3 corner, Vector3 ab, Vector3 ac)
    {
        // Sends a level ray from the middle line to the point and solves for where it meets the
        // triangle: u and v are the place within the triangle, met is the share of the way.
        Vector3 way = point with { Y = 0 }, across = Vector3.Cross(way, ac), from = new Vector3(0, point.Y, 0) - corner, up = Vector3.Cross(from, ab);
        float size = Vector3.Dot(ab, across), u = Vector3.Dot(from, across) / size, v = Vector3.Dot(way, up) / size, met = Vector3.Dot(ac, up) / size;
        // A boot .5 from the middle whose way meets the cloth at .98 sticks out by .02 * .5 = .01,
        // which is too much. If the ray runs along the triangle, size is 0, the comparisons fail
        // and the result is 0.
        return u >= 0 && v >= 0 && u + v <= 1 && met is > 0 and < 1 ? (1 - met) * way.Length() : 0;
    }
}

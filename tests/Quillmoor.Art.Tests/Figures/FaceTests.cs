/*
 * Draws each hero twice from the same side, once whole and once with nothing but eyes and mouth,
 * and compares how much of each feature is left. `Marked` colours the features so that each fills
 * one channel of the picture, and `Count` adds up the channels. What hat, hair or shield covers is
 * black and adds nothing.
 */
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Tests.Figures;

/// <summary>Whether hats, hair and shields leave the faces free of those who look at the player.</summary>
public sealed class FaceTests : FigureTest
{
    private const uint Black = 0xFF000000;

    /// <summary>As the viewer sees them. Each has a colour channel.</summary>
    private static readonly string[] Features = ["left eye", "right eye", "mouth"];

    /// <param name="yaw">Radians, like <paramref name="fromAbove"/>.</param>
    [Theory]
    [InlineData("BStand_01", true, -.5f, .54f)]
    [InlineData("Stand_01", false, -.17f, .14f)]
    public void HeroesShowEyesAndMouthBeforeAFightAndInTheirWindows(string clip, bool isFar, float yaw, float fromAbove)
    {
        const float OfAnEye = .7f, OfAMouth = .25f;
        // The last digit of the name is replaced, so `Isbet_03` stands for `Isbet_01` to
        // `Isbet_03`. `AsOrdered` keeps the message in the same order on each run.
        string[] hidden = [.. FigureArt.Heroes.SelectMany(_ => "123", (hero, form) => hero[..^1] + form).AsParallel().AsOrdered().SelectMany(name =>
        {
            FigureModel model = FigureArt.Model(new(name, isFar));
            Clip moves = ClipBook.Of(model.Manner)[clip];
            Matrix4x4[] bones = FigureArt.Posed(model, pose => moves.Shape(.3f * moves.Length, pose), yaw, fromAbove);
            float[] seen = Count(Marked(model.Mesh, withRest: true)), all = Count(Marked(model.Mesh, withRest: false));
            bool hasPatch = Designs.Find(name)!.Has("eyepatch");
            // An eye that sums to 1000 when alone needs 700 in the whole picture, a mouth 250. A
            // hero with an eyepatch is excused for the right eye.
            return Features.Where((feature, i) => !(hasPatch && i == 1) && seen[i] < all[i] * (i == 2 ? OfAMouth : OfAnEye))
                .Select(feature => $"{name}: {feature}");

            float[] Count(Mesh mesh)
            {
                const int Side = 80, Scale = 60;
                Snapshot picture = new(Side, Side, Snapshot.Lamp);
                picture.Add(mesh, bones, new(Side / 2, Side / 2 + model.Face.Y * Scale * MathF.Cos(fromAbove)), Scale, yaw, fromAbove, outline: 0);
                byte[] pixels = picture.Develop().Pixels;
                // The number of a feature is also its byte within a pixel of four.
                return [.. Features.Select((_, channel) => Enumerable.Range(0, Side * Side).Sum(i => (float)pixels[i * 4 + channel]))];
            }
        })];
        Assert.True(hidden.Length == 0, string.Join("\n", hidden));
    }

    /// <summary>Eyes and mouth in one colour each, and all else black, or not there.</summary>
    private static Mesh Marked(Mesh mesh, bool withRest)
    {
        // Red is the lowest byte, so the eyes fill red and green and the mouth blue, in the order
        // of `Features`.
        uint[] colors = [.. mesh.Coordinates.Select((at, i) => (Bone)(int)at.X switch
        {
            Bone.Eyes => mesh.Positions[i].X > 0 ? Black | 0xFF : Black | 0xFF00,
            Bone.Mouth => Black | 0xFF0000,
            _ => Black,
        })];
        // A triangle is kept or dropped by the colour of its first corner.
        ushort[] shown = withRest ? mesh.Indices : [.. mesh.Indices.Chunk(3).Where(corners => colors[corners[0]] != Black).SelectMany(all => all)];
        return new(mesh.Positions, mesh.Normals, [.. mesh.Coordinates.Select(at => at with { Y = FigureKit.Glowing })], colors, shown);
    }
}

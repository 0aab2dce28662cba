using Hearth;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Tests.Figures;

public sealed class FineryTests : FigureTest
{
    private static IEnumerable<FigureModel> Grown(string forms, Func<Design, bool> whom) =>
        FigureArt.Heroes.SelectMany(_ => forms, (name, form) => name[..^1] + form).Where(name => whom(Designs.Find(name)!))
            .Select(name => FigureArt.Model(new(name, IsFar: true)));

    /// <summary>The highest and the lowest corner of a bone's parts.</summary>
    private static (float Lowest, float Highest) Reach(Mesh mesh, Func<int, bool> which)
    {
        float[] heights = [.. Enumerable.Range(0, mesh.Positions.Length).Where(which).Select(i => mesh.Positions[i].Y)];
        return (heights.Min(), heights.Max());
    }

    [Fact]
    public void CapesLeaveTheLegsFree()
    {
        foreach (FigureModel model in Grown("23", design => design.Calling != Calling.Supporter))
            Assert.True(Reach(model.Mesh, i => model.Mesh.Coordinates[i].X == (int)Bone.Back).Lowest > model.PivotOf(Bone.ShinL).Y);
    }

    [Fact]
    public void HalosFloatOverAllHats()
    {
        foreach (FigureModel model in Grown("3", design => design.Calling == Calling.Supporter))
        {
            Mesh mesh = model.Mesh;
            float hat = Reach(mesh, i => mesh.Coordinates[i].X is (int)Bone.Head or (int)Bone.Tip && !IsHalo(i)).Highest;
            Assert.True(Reach(mesh, IsHalo).Lowest > hat);

            bool IsHalo(int i) => mesh.Coordinates[i].X == (int)Bone.Tip && mesh.Coordinates[i].Y == FigureKit.Glowing;
        }
    }
}

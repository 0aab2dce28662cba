/*
 * Checks what heroes wear, mostly on finished meshes and pictures instead of on their
 * descriptions. Later forms are reached by changing the last digit of a hero's name. In a mesh, X
 * of a corner's coordinate tells its bone and Y can mark it as glowing; the tests pick hats, capes
 * and halos by these two numbers. Reach then measures how high such a choice lies, and LooseParts
 * finds pieces of it that touch nothing. Tests that go through many combinations gather the
 * failures first, so that one message names them all.
 */
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Tests.Figures;

public sealed class FineryTests : FigureTest
{
    /// <summary>
    /// The forms "23" give Tansy_02 and Tansy_03. The condition is asked after the digit is
    /// replaced, so it sees the design of that very form.
    /// </summary>
    private static IEnumerable<FigureModel> Grown(string forms, Func<Design, bool> whom) =>
        FigureArt.Heroes.SelectMany(_ => forms, (name, form) => name[..^1] + form).Where(name => whom(Designs.Find(name)!))
            .Select(name => FigureArt.Model(new(name, IsFar: true)));

    /// <summary>The highest and the lowest corner of a bone's parts.</summary>
    private static (float Lowest, float Highest) Reach(Mesh mesh, Func<int, bool> which)
    {
        // If no corner is chosen, Min throws; a model that lacks the part fails instead of passing
        // unnoticed.
        float[] heights = [.. Enumerable.Range(0, mesh.Positions.Length).Where(which).Select(i => mesh.Positions[i].Y)];
        return (heights.Min(), heights.Max());
    }

    /// <summary>Compares small faces, all cut out alike and without the shoulders, which stars and bands cover in lists.</summary>
    [Fact]
    public void AnIconTellsHowFarItsHeroHasGrown()
    {
        // Clearly is measured against the differences of all four channels added up, which can
        // reach 1020.
        const int Size = 48, Clearly = 90;
        string[] alike = [.. FigureArt.Heroes.AsParallel().SelectMany(hero =>
        {
            // All three forms are cut out with the same numbers, so that a difference can only
            // come from the figure.
            Picture[] forms = [.. "123".Select(form => FigureArt.CloseUp(hero[..^1] + form, Size, Size, new Vector2(.42f, .5f) * Size, Size * .46f))];
            return ((int[])[1, 2]).Select(form => (Name: $"{hero[..^1]}{form + 1}", Changed: Changed(forms[form - 1], forms[form])));
        }).Where(form => form.Changed < .05).Select(form => $"{form.Name}: {form.Changed:P0}")];
        Assert.True(alike.Length == 0, string.Join(", ", alike));

        // Looks at the first seven tenths of the pixels, 1612 of 2304, which leaves out the lowest
        // rows. A form counts as alike below 5%, so at least 81 of them have to change clearly.
        static double Changed(Picture before, Picture after) => Enumerable.Range(0, Size * Size * 7 / 10).Average(pixel =>
            Enumerable.Range(pixel * 4, 4).Sum(i => Math.Abs(before.Pixels[i] - after.Pixels[i])) > Clearly ? 1.0 : 0);
    }

    [Fact]
    public void NoTwoHeroesWearTheSameCrest()
    {
        // Heroes without a crest would share the group of null, so two of those fail as well.
        IEnumerable<IGrouping<string?, string>> crests = FigureArt.Heroes.GroupBy(name => Designs.Find(name)!.Crest.Kind);
        Assert.Empty(crests.Where(crest => crest.Count() > 1).Select(crest => $"{crest.Key}: {string.Join(", ", crest)}"));
    }

    [Fact]
    public void NothingOnAHeadHangsInTheAir()
    {
        // AsOrdered keeps the report in the order of heroes and forms although the meshes are
        // searched in parallel.
        string[] loose = [.. FigureArt.Heroes.SelectMany(_ => "123", (hero, form) => hero[..^1] + form).AsParallel().AsOrdered().SelectMany(name =>
        {
            Mesh mesh = FigureArt.Model(new(name, IsFar: false)).Mesh;
            return LooseParts.Find(mesh, i => mesh.Coordinates[i].X == (int)Bone.Head).Select(at => $"{name} at {at:0.00}");
        })];
        Assert.True(loose.Length == 0, string.Join("\n", loose));
    }

    /// <summary>Others go around the head; these stand on hair that may be thick or gone.</summary>
    [Fact]
    public void HatsThatLeaveHairFreeTouchEveryHead()
    {
        Design[] people = [.. FigureArt.People.Select(name => Designs.Find(name)!)];
        IEnumerable<string> hairdos = people.Select(one => one.Hair.Kind).Distinct();
        // Crossing these hats with every hairdo also tries pairs that nobody wears yet, so a new
        // person can combine them freely. Glowing corners are left out of the search below.
        IEnumerable<string> hats =
            people.Where(one => Hat.Of(one) is { Hair: HairUnder.Free or HairUnder.Strapped }).Select(one => one.Hat.Kind).Distinct();
        string[] loose = [.. hats.SelectMany(_ => hairdos, (hat, hair) => (hat, hair)).AsParallel().Where(head =>
        {
            Mesh mesh = Person.Whole(Design.Read("Anybody", 0, $"hat {head.hat}, hair {head.hair}"), isFar: false).ToMesh();
            return LooseParts.Find(mesh, i => mesh.Coordinates[i] is { X: (int)Bone.Head, Y: not FigureKit.Glowing }).Any();
        }).Select(head => $"{head.hat} on {head.hair}")];
        Assert.True(loose.Length == 0, string.Join(", ", loose));
    }

    [Fact]
    public void CapesLeaveTheLegsFree()
    {
        // The lowest corner on the back has to stay above the pivot of the left shin. Supporters
        // and first forms are not looked at.
        foreach (FigureModel model in Grown("23", design => design.Calling != Calling.Supporter))
            Assert.True(Reach(model.Mesh, i => model.Mesh.Coordinates[i].X == (int)Bone.Back).Lowest > model.PivotOf(Bone.ShinL).Y);
    }

    [Fact]
    public void HalosFloatOverAllHats()
    {
        foreach (FigureModel model in Grown("3", design => design.Calling == Calling.Supporter))
        {
            Mesh mesh = model.Mesh;
            // The condition on the halo applies to both bones of the pattern. Without it the halo,
            // which sits on Tip itself, would count as a hat and could never be higher than the
            // highest corner.
            float hat = Reach(mesh, i => mesh.Coordinates[i].X is (int)Bone.Head or (int)Bone.Tip && !IsHalo(i)).Highest;
            Assert.True(Reach(mesh, IsHalo).Lowest > hat);

            // Tip also carries parts that don't glow, so the bone alone doesn't tell a halo.
            bool IsHalo(int i) => mesh.Coordinates[i].X == (int)Bone.Tip && mesh.Coordinates[i].Y == FigureKit.Glowing;
        }
    }
}

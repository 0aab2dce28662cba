using Quillmoor.Art.Figures;
using Quillmoor.Art.Portraits;

namespace Quillmoor.Art.Tests.Figures;

public sealed class PortraitTests : FigureTest
{
    /// <summary>On a head of radius 1: both eyes and the mouth, and how much of them has to stay free.</summary>
    private static readonly (Vector2 Place, float Radius)[] Features = [(new(-.38f, -.08f), .14f), (new(.38f, -.08f), .14f), (new(0, -.42f), .1f)];

    /// <summary>Whoever is added to the people gets a portrait from the same line, whatever he wears and holds.</summary>
    [Fact]
    public void NobodyHoldsAnythingBeforeHisEyesOrMouth()
    {
        (string Name, Mood Mood)[] people = [.. FigureArt.People.Select((name, i) => (name, (Mood)(i % 6)))];
        Assert.Empty(people.AsParallel().Where(who => HidesFace(who.Name, who.Mood)));
    }

    /// <summary>Heads of creatures are as wide as their arms are long.</summary>
    [Fact]
    public void CreaturesHoldThingsBesideTheirHeads()
    {
        string[] armed = ["GoblinBoss_01", "GhostBoss_01", "SkeletonBoss_01", "MushroomBoss_01"];
        Assert.Empty(armed.SelectMany(name => Enum.GetValues<Mood>().Where(mood => ReachesHead(name, mood)).Select(mood => (name, mood))));
    }

    /// <summary>What goes around a head must fit it; a small one would show as stripes on a large skull.</summary>
    [Theory]
    [InlineData("slime")]
    [InlineData("rat")]
    [InlineData("bat")]
    public void CapsDoNotSinkIntoTheHeadsOfCreatures(string kind)
    {
        foreach (string hat in (string[])["cap", "kerchief", "bobble", "skullcap"])
        {
            Design design = Design.Read("Any", 0, $"is {kind} leaf sand, hat {hat} red gold");
            Monster wearer = Monster.Whole(design, isFar: true);
            Span<MeshVertex> worn = wearer.Vertices[^Person.Gear(design.HatAlone(), isFar: true).Vertices.Length..];
            int sunk = 0;
            foreach (MeshVertex vertex in worn)
                if (((vertex.Position / wearer.Scale - wearer.HeadMiddle) / wearer.HeadSize).Length() < .98f) sunk++;
            Assert.True(sunk < .15f * worn.Length, hat);
        }
    }

    /// <summary>Whoever writes one more doesn't have to look at everybody again, nor at those whose hair or beard is in its way.</summary>
    [Fact]
    public void AnAddedGestureAppearsAndLeavesAllOthersAsTheyWere()
    {
        Gesture salute = new(Anchor.Head, new(.95f, .3f, .7f), new(-.8f, .7f, .1f), new(-.3f, -.7f, .5f), HandShape.Flat, new(1, -.3f, 0));
        Gesture[] added = [salute, salute with { At = new(1.1f, -.3f, .5f) }, salute with { From = Anchor.Body, At = new(.1f, .5f, .1f) }];
        Design[] people = [.. FigureArt.People.Select(name => Designs.Find(name)!)];
        foreach (Mood mood in Enum.GetValues<Mood>())
            for (int i = 0; i < added.Length; i++)
            {
                (Bearing Before, Bearing After)[] all =
                    [.. people.Select(who => (Bearing.Of(who, mood, added[..i]), Bearing.Of(who, mood, added[..(i + 1)])))];
                Assert.Contains(all, one => one.After.Right == added[i]);
                Assert.DoesNotContain(all, one => one.After.Right != added[i] && one.After != one.Before);
            }
    }

    /// <summary>Curls, a wreath, glasses and all that a last form wears: more corners than a mesh of the graphics card can have.</summary>
    [Fact]
    public void TheRichestCanSitForTheirPortraits()
    {
        Design rich = Design.Read("Rich", 2, "supporter 6, hair curls, beard long, hat flowers, wears furs, grows friends, with glasses");
        Sitter sitter = new(Sculpture.Of(rich, Mood.Glad), scale: 1);
        Assert.InRange(sitter.Places.Length, ushort.MaxValue + 1, int.MaxValue);
        Assert.Equal(sitter.Places.Length - 1, sitter.Indices.Max());
    }

    private static bool ReachesHead(string name, Mood mood)
    {
        Sculpture who = Sculpture.Of(Designs.Find(name)!, mood);
        (Sitter sitter, FigureKit kit) = (new(who, scale: 1), who.Kit);
        Assert.True(Matrix4x4.Invert(sitter.ToHead, out Matrix4x4 toPicture));
        float size = kit.Scale * kit.Build.Size;
        Vector3 head = Vector3.Transform(kit.HeadMiddle * size, toPicture);
        Vector2 radii = new Vector2(kit.HeadSize.X, kit.HeadSize.Y) * (size * .95f);
        return Enumerable.Range(0, sitter.Places.Length).Any(i => (Bone)(int)kit.Vertices[i].Coordinate.X is Bone.Main or Bone.Off
            && ((sitter.Places[i] - head).AsVector2() / radii).Length() < 1);
    }

    private static bool HidesFace(string name, Mood mood)
    {
        Sculpture who = Sculpture.Of(Designs.Find(name)!, mood);
        (Sitter sitter, FigureKit kit) = (new(who, scale: 1), who.Kit);
        Assert.True(Matrix4x4.Invert(sitter.ToHead, out Matrix4x4 toPicture));
        (Vector3 At, float Radius)[] features = [.. Features.Select(feature =>
        {
            Vector3 onHead = kit.HeadMiddle + kit.HeadSize * new Vector3(feature.Place, MathF.Sqrt(1 - feature.Place.LengthSquared()));
            return (Vector3.Transform(kit.Build.Place(Bone.Head, onHead) * kit.Scale, toPicture), feature.Radius * who.Physique.FaceSize * .7f);
        })];
        for (int i = 0; i < sitter.Places.Length; i++)
        {
            if ((Bone)(int)kit.Vertices[i].Coordinate.X != Bone.Torso) continue;
            foreach ((Vector3 at, float radius) in features)
                if (sitter.Places[i] - at is { Z: > 0 } apart && new Vector2(apart.X, apart.Y).Length() < radius) return true;
        }

        return false;
    }
}

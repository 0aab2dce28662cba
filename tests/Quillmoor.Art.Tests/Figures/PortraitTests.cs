using System.Numerics;
using Hearth;
using Quillmoor.Art.Clips;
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

    private static bool ReachesHead(string name, Mood mood)
    {
        Design design = Designs.Find(name)!;
        Monster monster = new(design, isFar: false, isClose: true, mood);
        FigureModel model = new(monster);
        Pose pose = new(Bones.Count);
        Antics.Shape(design, model.Manner.Anatomy, pose, mood);
        Sitter sitter = new(monster, model, pose, scale: 1, Portrait.Yaw);
        Assert.True(Matrix4x4.Invert(sitter.ToHead, out Matrix4x4 toPicture));
        float size = monster.Scale * monster.Build.Size;
        Vector3 head = Vector3.Transform(monster.HeadMiddle * size, toPicture);
        Vector2 radii = new Vector2(monster.HeadSize.X, monster.HeadSize.Y) * (size * .95f);
        return Enumerable.Range(0, sitter.Places.Length).Any(i => (Bone)(int)monster.Vertices[i].Coordinate.X is Bone.Main or Bone.Off
            && ((sitter.Places[i] - head).AsVector2() / radii).Length() < 1);
    }

    private static bool HidesFace(string name, Mood mood)
    {
        Design design = Designs.Find(name)!;
        Bearing bearing = Bearing.Of(design, mood);
        Person person = Person.Posed(design, bearing);
        FigureModel model = new(person);
        Pose pose = new(Bones.Count);
        ClipBook.Portrait(model.Manner.Anatomy, pose, mood, bearing.Stance);
        Sitter sitter = new(person, model, pose, scale: 1, Portrait.Yaw);
        Assert.True(Matrix4x4.Invert(sitter.ToHead, out Matrix4x4 toPicture));
        (Vector3 At, float Radius)[] features = [.. Features.Select(feature =>
        {
            Vector3 onHead = person.HeadMiddle + person.HeadSize * new Vector3(feature.Place, MathF.Sqrt(1 - feature.Place.LengthSquared()));
            return (Vector3.Transform(person.Build.Place(Bone.Head, onHead) * person.Scale, toPicture), feature.Radius * model.FaceSize * .7f);
        })];
        for (int i = 0; i < sitter.Places.Length; i++)
        {
            if ((Bone)(int)person.Vertices[i].Coordinate.X != Bone.Torso) continue;
            foreach ((Vector3 at, float radius) in features)
                if (sitter.Places[i] - at is { Z: > 0 } apart && new Vector2(apart.X, apart.Y).Length() < radius) return true;
        }

        return false;
    }
}

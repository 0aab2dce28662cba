/*
 * Holds the prop artwork against the game's tables and checks what play depends on: clips, touch
 * box, mesh size, resting height and the gate's animation events. Names come from the
 * PropActorSpec_Data rows and from PropArt.Names, and the two must agree. Props are made through
 * Templates, from packed bundles, or straight from PropArt.Layout by Scene.Build; the constructor
 * registers the artwork before each test case.
 */
using System.Globalization;
using Quillmoor.Art.Bundles;
using Quillmoor.Art.Rooms.Props;
using static Quillmoor.Art.Tests.ContentTables;

namespace Quillmoor.Art.Tests.Rooms;

public sealed class PropArtTests
{
    /// <summary>
    /// The order counts: the first two must loop and the rest must end, which the test tells apart
    /// by i &lt; 2.
    /// </summary>
    private static readonly string[] Clips = ["Loop_01", "Run_01", "Start_01", "End_01", "BattleCry_01", "Drop_01", "Hit_01"];

    public PropArtTests() => Artwork.Register();

    /// <summary>The game waits for the end of five of the clips; one that loops would keep a collected thing for ever.</summary>
    [Fact]
    public void EveryRowIsATemplateWithAllClipsAndATouchBox()
    {
        Assert.Equal(Rows("PropActorSpec_Data").Select(row => row["UniqueName"]).Order(), PropArt.Names.Order());
        Assert.All(PropArt.Names, name =>
        {
            SceneObject prop = Templates.Create($"Prop/{name}/Set")!;
            ClipPlayer player = prop.Get<ClipPlayer>()!;
            Assert.Equal(Clips.Select((_, i) => i < 2), Clips.Select(clip => player.ClipOf(clip)!.Loops));
            Assert.InRange(prop.Get<MeshBody>()!.Mesh!.Triangles, 20, 1200);
            Assert.NotNull(prop.Child("HitBox_PropActor")!.Get<BoxCollider>());
        });
    }

    [Fact]
    public void PackedBundlesMakeTheirProps()
    {
        Bundle[] bundles = [.. GameBundles.All(ContentFolder.Tables).Where(bundle => bundle.Entries[0].Kind == "prop")];
        Assert.Equal(PropArt.Names.Count, bundles.Length);
        Assert.All(bundles, bundle => Assert.NotNull(bundle.Get<Func<SceneObject>>(bundle.Entries[0].Name)));
    }

    /// <summary>The game drops them at half their height above the floor.</summary>
    [Fact]
    public void DroppedThingsRestOnTheFloor() => Assert.All(Rows("PropActorSpec_Data").Where(row => row["TrashHeight"] != "0"), row =>
    {
        float lift = float.Parse(row["TrashHeight"], CultureInfo.InvariantCulture) / 2;
        float scale = float.Parse(row["ModelScale"], CultureInfo.InvariantCulture);
        // The mesh is measured before scaling, so the lift is divided by the scale. A TrashHeight
        // of 1 at ModelScale 2 gives .5 / 2 = .25, and a lowest point of -.25 then lies exactly on
        // the floor.
        Assert.InRange(lift / scale + Scene.Build(PropArt.Layout(row["UniqueName"])!).Get<MeshBody>()!.Mesh!.Lowest.Y, -.05f, .12f);
    });

    /// <summary>Its whirl is lit by the one and put out by the other.</summary>
    [Theory]
    [InlineData("Start_01", 1)]
    [InlineData("End_01", 1)]
    [InlineData("Loop_01", 0)]
    public void TheGateTellsWhenItOpensAndCloses(string clip, int times)
    {
        Loop.Reset();
        ClipPlayer player = Scene.Build(PropArt.Layout("DimensionGate_01")!).Get<ClipPlayer>()!;
        int told = 0;
        player.On("PropActorAction_AnimationEvent_01", () => told++);
        player.Play(clip);
        // Counting goes on through all 180 steps, so an event told twice fails just as one that is
        // missing.
        for (int i = 0; i < 180; i++) Loop.Step();
        Assert.Equal(times, told);
    }
}

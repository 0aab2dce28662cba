/*
 * Checks how a camera maps points, which cameras draw, which bodies they pick and in what order,
 * and how bodies share materials. The camera from the constructor stands at z = -10 and looks
 * along z. Tests draw once and then read the views the test screen has received.
 */
namespace Hearth.Tests;

public sealed class CameraTests : InterfaceTest
{
    /// <summary>Only its corners count: one unit each way from the middle.</summary>
    internal static readonly Mesh Cube = new([new(-1), new(1)], [], [], [], []);

    /// <summary>
    /// At 90 degrees half the view's height equals the distance, and half its width is 800 / 1280 =
    /// .625 of that.
    /// </summary>
    private readonly Camera camera = new() { Target = new(800, 1280), FieldOfView = 90 };

    public CameraTests() => new SceneObject("Eye", 0, 0, -10).Add(camera);

    private IEnumerable<string> Seen()
    {
        Loop.Draw();
        return Screen.Views.SelectMany(view => view.Bodies).Select(body => body.Owner.Name);
    }

    /// <summary>
    /// In the third row the point is 20 away, so the view reaches 12.5 across and 20 up: -6.25
    /// gives .25 and 10 gives .75. In the last row the size 4 is half the height whatever the
    /// distance, so half the width is 2.5.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, .5f, .5f)]
    [InlineData(0, 6.25f, 10, 0, 1, 1)]
    [InlineData(0, -6.25f, 10, 10, .25f, .75f)]
    [InlineData(4, -2.5f, 2, 90, 0, .75f)]
    public void WorldPointsLandInTheViewAndRaysLeadBack(float orthographic, float x, float y, float z, float across, float up)
    {
        camera.OrthographicSize = orthographic;
        Vector3 point = new(x, y, z);
        Assert.True(Vector3.Distance(new(across, up, z + 10), camera.WorldToView(point)) < 1e-4f);

        Ray ray = camera.ViewToRay(new(across, up));
        // Going along the ray as far as the point is from its origin must end at the point.
        Assert.True(Vector3.Distance(point, ray.Origin + ray.Direction * Vector3.Distance(point, ray.Origin)) < 1e-2f);
    }

    [Fact]
    public void ACameraDrawsOnlyWithBothSwitchesOnAndATarget()
    {
        Camera early = new SceneObject("Early").Add<Camera>();
        early.Target = new(8, 8);
        // The lower order puts it first, although the other camera was made before it.
        early.Order = -1;
        Loop.Draw();
        Assert.Equal([early, camera], Screen.Views.Select(view => view.Camera));

        early.Enabled = false;
        camera.Owner.Active = false;
        Loop.Draw();
        Assert.Empty(Screen.Views);

        early.Target.Release();
        early.Enabled = true;
        camera.Owner.Active = true;
        Loop.Draw();
        Assert.Equal(camera, Assert.Single(Screen.Views).Camera);
    }

    [Fact]
    public void ItSeesWhatIsInViewOnItsLayersSceneryFirst()
    {
        _ = new SceneObject("guest") { new MeshBody { Mesh = Cube } };
        // The cube spans 6 to 8, and at its middle the view ends at 6.25, so part of it is seen.
        // The one at 9 begins at 8, beyond even the 6.875 at its far face.
        _ = new SceneObject("at the edge", 7, 0) { new MeshBody { Mesh = Cube } };
        _ = new SceneObject("beside", 9, 0) { new MeshBody { Mesh = Cube } };
        // Stands where "beside" does but is kept, since a clip could move it into view.
        _ = new SceneObject("may lean in", 9, 0) { new MeshBody { Mesh = Cube }, new ClipPlayer() };
        _ = new SceneObject("parked", 0, -100) { new MeshBody { Mesh = Cube } };
        _ = new SceneObject("behind", 0, 0, -20) { new MeshBody { Mesh = Cube } };
        SceneObject wall = new("wall", 12, 0) { new MeshBody { Mesh = Cube, IsScenery = true } };
        // The negative scale swaps the corners, yet the wall must count as spanning 4 to 20.
        wall.LocalScale = new(-8, 1, 1);
        Assert.Equal(["wall", "guest", "at the edge", "may lean in"], Seen());
        Assert.Equal(1, Screen.Views[0].SceneryCount);

        wall.Layer = Layers.Number("Walls");
        camera.LayerMask = Layers.Mask("Walls");
        Assert.Equal(["wall"], Seen());
    }

    [Fact]
    public void AMaterialIsSharedUntilABodyWritesToItsOwn()
    {
        Material shared = new() { RimPower = .5f };
        MeshBody one = new() { SharedMaterial = shared }, other = new() { SharedMaterial = shared };
        SceneObject body = new("Body") { one };

        shared.OutlineWidth = 2;
        // Asking for Material gives the body its own copy, with the outline of 2 set just before.
        // The later 3 reaches only the body that still shares.
        one.Material.Tint = Color.Clear;
        one.Material.RimPower = 1;
        shared.OutlineWidth = 3;

        Assert.Equal((2, 1, Color.Clear), Look(one));
        Assert.Equal((3, .5f, Color.White), Look(other));
        MeshBody copy = body.Clone().Get<MeshBody>()!;
        Assert.Equal(Look(one), Look(copy));
        Assert.NotSame(one.Material, copy.Material);

        // Looks at DrawnMaterial, because asking for Material would give the body a copy of its
        // own.
        static (float, float, Color) Look(MeshBody body) =>
            (body.DrawnMaterial!.OutlineWidth, body.DrawnMaterial.RimPower, body.DrawnMaterial.Tint);
    }
}

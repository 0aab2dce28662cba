/*
 * Checks the renderer by drawing small scenes and reading single pixels of the camera's texture.
 * Each test runs in window.Play, which empties the scene and works in the thread that owns the
 * window. Look adds a camera, Put adds a box, and At reads a colour as text. A change to the scene
 * reaches At only after another window.Draw, and several pictures are drawn where scenery has to
 * settle first.
 */
using Raylib_cs;

namespace Hearth.Desktop.Tests;

/// <summary>What a camera sees, read from its texture: 80 by 80 pixels, ten of them a unit.</summary>
[Collection("Window")]
public sealed class ViewTests(WindowFixture window)
{
    private const int Size = 80;
    private static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1), White = Color.White;

    private static Camera Look(Color? background = null, int samples = 1)
    {
        // OrthographicSize is half the height, so 8 units share 80 pixels, ten to a unit.
        Camera camera = new() { OrthographicSize = 4, Target = new(Size, Size) { Samples = samples }, Background = background ?? Blue };
        // The camera looks along Z from -10, so a smaller Z is nearer to it.
        _ = new SceneObject("Camera", 0, 0, -10) { camera };
        return camera;
    }

    private static MeshBody Put(Color color, Vector3 at, bool isScenery = false, float alpha = 1)
    {
        // Each box gets a material of its own, so a test can tint one without the others.
        Material material = new(Shading.Plain) { Tint = White.WithAlpha(alpha) };
        MeshBody body = new() { Mesh = Shapes.Box(new(2, 2, 2), color), SharedMaterial = material, IsScenery = isScenery };
        _ = new SceneObject("Box", at.X, at.Y, at.Z) { body };
        return body;
    }

    /// <summary>The colour at a place of the world, as 0xRRGGBBAA.</summary>
    private static unsafe string At(Camera camera, float x, float y)
    {
        uint id = ((GpuTexture)camera.Target!.Handle!).Id;
        byte* pixels = (byte*)Rlgl.ReadTexturePixels(id, Size, Size, PixelFormat.UncompressedR8G8B8A8);
        // Row 0 is the top. For (2, 2) the row is 40 - 20 = 20 and the column 60, so the offset is
        // (20 * 80 + 60) * 4 = 6640. Places count from the middle of the picture, also when the
        // camera has moved, and must stay inside it: x = 4 would already be column 80.
        byte* pixel = pixels + ((int)(Size / 2 - y * 10) * Size + (int)(Size / 2 + x * 10)) * 4;
        string color = Convert.ToHexString(new ReadOnlySpan<byte>(pixel, 4));
        // The pixels lie in memory that Raylib allocated, so they are freed by hand, after the
        // colour is copied into a string.
        Raylib.MemFree(pixels);
        return color;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void RightIsRightUpIsUpAndNearHidesFar(int samples) => window.Play(() =>
    {
        Camera camera = Look(samples: samples);
        // The red box is scenery and stands in front of the green one, so the depth of scenery
        // must count for other bodies too.
        Put(Red, new(2, 2, 0), isScenery: true);
        Put(Green, new(2, 2, 5));
        // The negative scale mirrors the box, which turns its triangles the other way round.
        Put(White, new(-2, 0, 0)).Owner.LocalScale = new(-1, 1, 1);
        window.Draw();
        Assert.Equal("FF0000FF", At(camera, 2, 2));
        Assert.Equal("FFFFFFFF", At(camera, -2, 0));
        Assert.Equal("0000FFFF", At(camera, 2, -2));
    });

    [Fact]
    public void ChangedColoursShowOnlyOnTheMeshThatOwnsThem() => window.Play(() =>
    {
        Camera camera = Look();
        MeshBody changing = Put(Red, new(2, 0, 0), isScenery: true), other = Put(Red, new(-2, 0, 0));
        // Gives this box a mesh made from the other's, but with colours that can be changed alone.
        changing.Mesh = other.Mesh!.WithOwnColors();
        window.Draw(4);
        Array.Fill(changing.Mesh.Colors, Green.Premultiplied);
        // The array was changed in place, so the mesh has to be told.
        changing.Mesh.ColorsChanged();
        window.Draw();
        Assert.Equal(("00FF00FF", "FF0000FF"), (At(camera, 2, 0), At(camera, -2, 0)));
    });

    [Fact]
    public void KeptSceneryFollowsEveryChange() => window.Play(() =>
    {
        Camera camera = Look();
        MeshBody wall = Put(Red, new(2, 0, 1), isScenery: true), guest = Put(Green, new(-2, 0, 0));
        window.Draw(4);
        Assert.Equal(("FF0000FF", "00FF00FF"), (At(camera, 2, 0), At(camera, -2, 0)));

        // At Z 3 the guest is behind the wall, which stands at Z 1.
        guest.Owner.LocalPosition = new(2, 0, 3);
        window.Draw();
        Assert.Equal(("FF0000FF", "0000FFFF"), (At(camera, 2, 0), At(camera, -2, 0)));   // the kept depth hides the guest

        // A black tint times red gives black; the kept picture must not go on showing red.
        wall.SharedMaterial!.Tint = new(0, 0, 0);
        window.Draw();
        Assert.Equal("000000FF", At(camera, 2, 0));

        wall.Owner.LocalPosition = new(0, 2, 1);
        window.Draw(3);
        // With the wall gone from (2, 0), the guest behind it comes into view.
        Assert.Equal(("00FF00FF", "000000FF"), (At(camera, 2, 0), At(camera, 0, 2)));

        // The wall stays at X 0 and the camera moves 2 to the right, so the wall is now at -2 in
        // the picture.
        camera.Owner.LocalPosition += new Vector3(2, 0, 0);
        window.Draw();
        Assert.Equal("000000FF", At(camera, -2, 2));

        wall.Owner.Active = false;
        window.Draw(3);
        Assert.Equal("0000FFFF", At(camera, -2, 2));
    });

    [Fact]
    public void HalfTransparentBodiesStayPremultiplied() => window.Play(() =>
    {
        Camera camera = Look(Color.Clear);
        Put(White, default, alpha: .5f);
        window.Draw();
        Assert.Equal("00000000", At(camera, 3, 3));
        // Half of 255 is 127.5, which may round either way. The colour equals the alpha because it
        // is premultiplied; otherwise it would still be FF.
        Assert.Contains(At(camera, 0, 0), new[] { "7F7F7F7F", "80808080" });
    });

    [Fact]
    public void ARestingCameraKeepsItsBlurredPicture() => window.Play(() =>
    {
        Camera camera = Look();
        Put(White, new(2, 0, 0));
        window.Draw();
        camera.Blur = true;
        window.Draw();
        // The box reaches from X 1 to 3, so this is its left edge, where blur mixes white with the
        // blue background.
        string edge = At(camera, 1, 0);
        Assert.NotEqual("FFFFFFFF", edge);
        Assert.NotEqual("0000FFFF", edge);

        camera.Enabled = false;
        // If the disabled camera still drew, the box would be out of sight from here and the edge
        // would change.
        camera.Owner.LocalPosition = new(50, 0, 0);
        window.Draw(2);
        Assert.Equal(edge, At(camera, 1, 0));
    });

    [Fact]
    public void ACameraThatRestsForLongLetsItsCanvasesGo() => window.Play(() =>
    {
        Camera camera = Look();
        Put(Red, new(2, 0, 1), isScenery: true);
        window.Draw(4);
        Canvases canvases = new();
        // Both are made in the same step; only one is asked for again after the long rest.
        RenderTexture unused = canvases.Keep(null, 8, 8, samples: 1), used = canvases.Keep(null, 8, 8, samples: 1);
        camera.Enabled = false;
        for (int i = 0; i < 700; i++) Loop.Step();
        // Asking with a canvas that still fits gives the same one back and counts as use, so
        // ReleaseUnused spares it.
        Assert.Same(used, canvases.Keep(used, 8, 8, samples: 1));
        canvases.ReleaseUnused();
        Assert.Equal((true, false), (unused.IsReleased, used.IsReleased));

        window.Draw();
        camera.Enabled = true;
        // The camera has to show its scenery again after the rest, even if its canvases are gone.
        window.Draw(4);
        Assert.Equal("FF0000FF", At(camera, 2, 0));
    });

    [Fact]
    public void ACameraThatJumpsAsItBlursShowsWhereItIs() => window.Play(() =>
    {
        Camera camera = Look();
        Put(White, new(2, 0, 0));
        window.Draw();
        camera.Blur = true;
        camera.Owner.LocalPosition = new(50, 0, 0);
        window.Draw();
        // From the new place the box is out of sight, so its former edge must look like empty
        // background. A blurred picture left from before the jump would differ there.
        Assert.Equal(At(camera, 3, 3), At(camera, 1, 0));
    });

    [Fact]
    public void MotionBlurKeepsAPartOfTheLastPicture() => window.Play(() =>
    {
        Camera camera = Look();
        camera.MotionBlur = .5f;
        MeshBody runner = Put(Red, new(2, 0, 0));
        window.Draw();
        runner.Owner.LocalPosition = new(-2, 0, 0);
        window.Draw();
        // Half of the last picture's red and half of the blue background: 127.5 each, rounded
        // either way.
        Assert.Matches("(7F|80)00(7F|80)FF", At(camera, 2, 0));

        // At 0 nothing of earlier pictures may remain.
        camera.MotionBlur = 0;
        window.Draw();
        Assert.Equal("0000FFFF", At(camera, 2, 0));
    });

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void ABodyShowsOutlineFlashAndBonesAlsoWhenMirrored(int mirror) => window.Play(() =>
    {
        Camera camera = Look();
        camera.Far = 20;
        MeshBody body = Put(White, default);
        body.Mesh = Shapes.Gem(2);
        body.Material = new() { Flash = Red, Outline = Green, OutlineWidth = 1 };
        // The only bone, which has no parent, moves the gem of radius 2 by 1, so it spans -1 to 3
        // and its outline reaches about 4. Hence 2.5 shows the flash, 3.5 the outline and -2.5 the
        // background.
        ClipPlayer player = new() { Skeleton = new(["Root"], [-1], [default]), Adjust = pose => pose[0].Shift = Vector3.UnitX };
        body.Owner.Add(player);
        body.Owner.LocalScale = new(mirror, 1, 1);
        window.Draw();

        const string softGreen = "80D680FF";   // pure colours glare as a line
        Assert.Equal(["FF0000FF", softGreen, "0000FFFF"], new[] { 2.5f, 3.5f, -2.5f }.Select(x => At(camera, x * mirror, 0)));
    });

    [Fact]
    public void SceneryIsItsTextureTimesTwiceItsColourAlsoWhereItShowsOnePointOfIt() => window.Play(() =>
    {
        Camera camera = Look();
        // The left pixel is green, the right one red.
        Material greenAndRed = new(Shading.Scenery, new(new Picture(2, 1, [0, 255, 0, 255, 255, 0, 0, 255])));
        // Twice a colour of .5 is 1, so the texture's colours come out unchanged.
        Mesh box = Shapes.Box(new(2), new(.5f, .5f, .5f));
        // All corners share one point in the red pixel, so the whole box is red.
        Vector2[] plain = [.. box.Positions.Select(_ => new Vector2(.75f, .5f))];
        // Across the front the coordinate runs from -1 to 1; the left side shows green and the
        // right side red.
        Vector2[] painted = [.. box.Positions.Select(at => new Vector2(at.X, .5f))];
        foreach ((Vector2[] coordinates, int y) in new[] { (plain, 2), (painted, -2) })
        {
            MeshBody body = Put(White, new(0, y, 0), isScenery: true);
            body.Mesh = new(box.Positions, box.Normals, coordinates, box.Colors, box.Indices);
            body.SharedMaterial = greenAndRed;
        }

        window.Draw();
        Assert.Equal(("FF0000FF", "00FF00FF", "FF0000FF"), (At(camera, -.8f, 2), At(camera, -.8f, -2), At(camera, .8f, -2)));
    });

    [Fact]
    public void ShadowsAndGroundMarksLieOnTheFloor() => window.Play(() =>
    {
        Camera camera = Look(White);
        camera.Owner.Position = new(0, 10, 0);
        // The camera looks straight down, so up in the picture is the world's Z.
        camera.Owner.LocalAngles = new(90, 0, 0);
        MeshBody guest = Put(Red, new(0, 0, -2.5f));
        // The guest is only .2 wide, so .5 beside its middle the shadow is seen and not the guest.
        guest.Mesh = Shapes.Box(new(.2f), Red);
        guest.ShadowWidth = 3;
        GroundMark mark = new SceneObject("Range").Add<GroundMark>();
        mark.Color = Green;
        mark.Owner.LocalAngles = new(0, 90, 0);
        // The sector has a radius of 3 and opens 45 degrees to each side of X. (2, 1) lies at
        // about 27 degrees, inside; (1, 2) at about 63, (-2, 0) behind and (3.3, 0) too far out.
        mark.ShowSector(3, 90);
        window.Draw();

        Assert.Matches("[AB].A.[AB].FF", At(camera, .5f, -2.5f));
        Assert.Matches("B.FFB.FF", At(camera, 2, 1));
        Assert.All([At(camera, 1, 2), At(camera, -2, 0), At(camera, 3.3f, 0)], color => Assert.Equal("FFFFFFFF", color));

        mark.ShowBox(.5f, 3);
        window.Draw();
        // The box reaches to both sides of the mark along X, so (-2, 0) is now covered, but it is
        // too narrow for (2, 1).
        Assert.Equal((true, false), (At(camera, -2, 0) != "FFFFFFFF", At(camera, 2, 1) != "FFFFFFFF"));
        mark.Hide();
        window.Draw();
        Assert.Equal("FFFFFFFF", At(camera, -2, 0));
    });

    [Theory]
    [InlineData(float.NegativeInfinity, "FF0000FF")]
    [InlineData(0, "[01].[EF].00FF")]
    public void AFloorThatTheCameraKnowsCutsNoEffectOff(float floor, string below) => window.Play(() =>
    {
        Camera camera = Look();
        camera.OrthographicSize = 0;
        camera.Owner.Position = new(0, 10, -10);
        camera.Owner.LocalAngles = new(45, 0, 0);
        camera.Floor = floor;
        // The top of the box is at -1 + 1 = 0, and the glow around .5 reaches below it. Without a
        // known floor the red box hides that part; with Floor at 0 the glow stays whole.
        Put(Red, new(0, -1, 0), isScenery: true).Owner.LocalScale = new(10, 1, 10);
        _ = new SceneObject("Glow", 0, .5f) { new Effect { Recipe = new Disc() } };
        window.Draw(2);
        Assert.Matches("[01].[EF].00FF", At(camera, 0, .5f));
        Assert.Matches(below, At(camera, 0, -.6f));
    });

    [Fact]
    public void LayersAndSwitchesHideBodies() => window.Play(() =>
    {
        Camera camera = Look();
        camera.LayerMask = Layers.Mask("Default");
        // Each of the four boxes is hidden for another reason: its layer, Visible, Enabled and a
        // missing mesh.
        Put(Red, new(2, 0, 0)).Owner.Layer = Layers.Number("Elsewhere");
        Put(Red, new(-2, 0, 0)).Visible = false;
        Put(Red, new(0, 2, 0)).Enabled = false;
        Put(Red, new(0, -2, 0)).Mesh = null;
        window.Draw();
        foreach ((int x, int y) in new[] { (2, 0), (-2, 0), (0, 2), (0, -2) }) Assert.Equal("0000FFFF", At(camera, x, y));
    });

    [Fact]
    public void AWarmPictureAllocatesNothing() => window.Play(() =>
    {
        Camera camera = Look();
        // A mix of kept scenery, moving bodies, half transparent ones and shadows, so that all
        // these paths are measured.
        for (int i = 0; i < 20; i++) Put(Red, new(i % 5, i / 5, i), isScenery: i < 10, alpha: i % 3 == 0 ? .5f : 1).ShadowWidth = 1;
        SceneObject screen = new("Interface") { new InterfaceRoot(), new TextureWidget { Texture = camera.Target } };
        screen.Add(new Label { Text = "Warm", Outline = 2 });
        // Moves the camera, so the pictures measured are not those of a resting view.
        Tween.Move(camera.Owner, new(1, 0, -10), .2f, Clock.Real).Repeat(Loops.Swing);
        window.Draw(5);
        // These turns let caches and buffers grow to their size before anything is counted.
        for (int i = 0; i < 200; i++) window.Host.RunOnce();
        Assert.Equal(0, Allocations.Least(() =>
        {
            // Counts frames of the game instead of turns, since a turn need not bring a new frame.
            long frame = GameTime.Frame;
            while (GameTime.Frame < frame + 20) window.Host.RunOnce();
        }));
    });

    /// <summary>
    /// Looks the same at every time and strength, so the pixels don't depend on when the picture is
    /// taken.
    /// </summary>
    private sealed record Disc() : EffectRecipe(nameof(Disc), Length: 1, Loops: true)
    {
        public override void Draw(float time, float strength, EffectCanvas canvas) => canvas.Sprite(default, 4, EffectCells.Dot, Green, add: 0);
    }
}

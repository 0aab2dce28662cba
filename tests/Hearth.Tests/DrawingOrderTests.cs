/*
 * Checks what reaches the screen: the order, cutting, colour and shape of the quads that drawing
 * leaves in Screen.Corners. A test hangs a small tree under Root with Build, has it drawn through
 * Picture, Widths or Loop.Draw and reads the result. Four corners in a row make one quad, and
 * quads stand from back to front, so a place in the list is a place in the drawing order. Squares
 * of unequal size can then be told apart by their width alone.
 */
namespace Hearth.Tests;

public sealed class DrawingOrderTests : InterfaceTest
{
    private static Sprite Square(int size, int depth = 0, float alpha = 1) =>
        new() { Atlas = "Squares", SpriteName = "plain", Width = size, Height = size, Depth = depth, Alpha = alpha };

    private List<float> Widths() => [.. Picture().Select(area => area.Z - area.X)];

    private sealed class Spark : SceneComponent, IInterfaceDrawn
    {
        public int Depth { get; set; }

        /// <summary>
        /// Runs from -4 to 4, so the spark shows up as the width 8 in the order test.
        /// </summary>
        public void Draw(QuadCanvas canvas) => canvas.Add(null, Corner(-4, 4), Corner(4, 4), Corner(4, -4), Corner(-4, -4));

        private static QuadCorner Corner(float x, float y) => new(new(x, y), default, uint.MaxValue);
    }

    [Fact]
    public void PanelsDrawByDepthThenWidgetsThenTheTreeAndEffectsStandBetween()
    {
        Build(new("Window")
        {
            new Panel { Depth = 5 },
            new SceneObject("Inner") { new Panel { Depth = 2 }, Square(10, depth: 9), new SceneObject("Low") { Square(12, depth: 1) } },
            new SceneObject("First") { Square(20) },
            new SceneObject("Spark") { new Spark { Depth = 1 } },
            new SceneObject("Top") { Square(24, depth: 2) },
            new SceneObject("Second") { Square(22) },
        });
        // The inner panel at depth 2 comes before the window's at 5, with its 12 (depth 1) before
        // its 10 (depth 9). In the window, 20 and 22 share depth 0 and keep the order of the tree;
        // the spark at 1 and the 24 at 2 follow.
        Assert.Equal([12, 10, 20, 22, 8, 24], Widths());
        // Find meets the window's own panel first. At depth 1 its whole group moves behind the
        // inner panel's.
        Root.Find<Panel>()!.Depth = 1;
        Assert.Equal([20, 22, 8, 24, 12, 10], Widths());
    }

    [Fact]
    public void AlphaPassesDownAndIsStoredAsItWasSet()
    {
        Build(new("Window")
        {
            new Panel { Alpha = .5f },
            new SceneObject("Card") { Square(10, alpha: 2), new SceneObject("Icon") { Square(20, alpha: .5f) } },
        });
        Widget card = Root.Find<Widget>()!, icon = card.Owner.Children[0].Get<Widget>()!;
        Loop.Draw();
        // Alpha is the top byte. The card's 2 counts as 1, so the card gets .5 * 255 = 127.5 and
        // the icon .25 * 255 = 63.75. The integer arithmetic turns 127 and 128 into 128, 63 and 64
        // into 64, so rounding up or down both pass.
        Assert.Equal([128u, 64u], new[] { Screen.Corners[0].Color >> 24, Screen.Corners[4].Color >> 24 }.Select(alpha => (alpha + 1) / 2 * 2));
        Assert.Equal((2f, .25f), (card.Alpha, icon.FinalAlpha));
        // The icon has an alpha of its own, so an empty picture shows that the card's negative
        // value reaches its children.
        card.Alpha = -1;
        Assert.Empty(Picture());
    }

    [Fact]
    public void WhatStandsOutOfAListIsShownAtItsRightAndUpperEdge()
    {
        Build(new("List") { new Panel { Clips = true, ClipRegion = new(0, 0, 100, 60), ClipOverhang = new(10, 20) }, Square(300) });
        // The region is a centre and a size: 100 by 60 around zero spans -50..50 and -30..30. The
        // overhang moves the right edge to 60 and the upper edge to 50, while left and bottom
        // stay.
        Assert.Equal([new Vector4(-50, -30, 60, 50)], Picture());
    }

    [Fact]
    public void ClipsIntersectAndCutTurnedWidgets()
    {
        SceneObject list = Build(new("List")
        {
            new Panel { Clips = true, ClipRegion = new(0, 0, 100, 100) },
            new SceneObject("Inner", 40, 0) { new Panel { Clips = true, ClipRegion = new(0, 0, 50, 200), Depth = 1 }, Square(300) },
        });
        // The inner region is centred on x 40 and 50 wide, so it spans 15..65; the outer one ends
        // at 50. Across y the outer -50..50 is the narrower.
        Assert.Equal([new Vector4(15, -50, 50, 50)], Picture());
        list.Child("Inner")!.Active = false;
        list.Add(new SceneObject("Turned") { Square(1000) });
        list.LocalAngles = new(0, 0, 45);
        // Turned by 45 degrees, the 100 wide region is a diamond with its tips on the axes at
        // about 70.7, so points inside it satisfy |x| + |y| <= 70.7.
        float reach = MathF.Sqrt(2) * 50;
        foreach (QuadCorner corner in Draw()) Assert.True(MathF.Abs(corner.At.X) + MathF.Abs(corner.At.Y) < reach + .1f);
        // Without this, a cut that took away too much would pass as well.
        Assert.Contains(Screen.Corners, corner => corner.At.Y > reach - .1f);

        List<QuadCorner> Draw()
        {
            Loop.Draw();
            return Screen.Corners;
        }
    }

    [Fact]
    public void PicturesKeepTheirEdgesAndFillUpToTheirAmount()
    {
        SceneObject home = Build(new("Home") { new Sprite { Atlas = "Squares", SpriteName = "framed", Width = 100, Height = 40 } });
        Sprite sprite = home.Get<Sprite>()!;
        // The border of 10 keeps its size and the middle stretches to 100 - 2 * 10 = 80, in three
        // rows of three.
        Assert.Equal([10, 80, 10, 10, 80, 10, 10, 80, 10], Widths());
        Assert.Equal(new Vector2(.2f, .2f), Screen.Corners[0].Texture);
        sprite.Flip = Flip.Horizontal;
        Loop.Draw();
        // The texture corner that stood at the upper left must now stand at the upper right, (50,
        // 20).
        Assert.Contains(Screen.Corners, corner => corner.At == new Vector2(50, 20) && corner.Texture == new Vector2(.2f, .2f));
        sprite.Flip = Flip.None;
        sprite.FillAmount = .5f;
        Assert.Equal((-50, 0), (Picture().Min(area => area.X), Picture().Max(area => area.Z)));

        sprite.SpriteName = "plain";
        sprite.Width = 40;
        sprite.Height = 40;
        Assert.Equal([new Vector4(-20, -20, 0, 20)], Picture());
        sprite.Fill = Fill.Clockwise;
        sprite.FillAmount = .75f;
        float area = 0;
        Loop.Draw();
        // Sums the quads by the shoelace formula. The corners run clockwise, which makes the sum
        // negative, hence -2. Three quarters of 40 * 40 are 1200.
        for (int i = 0; i < Screen.Corners.Count; i += 4)
            for (int corner = 0; corner < 4; corner++)
                area += Cross(Screen.Corners[i + corner].At, Screen.Corners[i + (corner + 1) % 4].At) / -2;
        Assert.Equal(1200, area, .5f);
        // Clockwise from the top, the last quarter is the upper left one, so that is what .75
        // leaves empty.
        Assert.DoesNotContain(Screen.Corners, corner => corner.At is { X: < -1, Y: > 1 });

        sprite.Fill = Fill.FromLeft;
        sprite.FillAmount = 1;
        sprite.Tiled = true;
        sprite.Width = 26;
        // The 10 wide picture repeats without being stretched: 26 = 10 + 10 + 6, the last piece
        // being cut.
        Assert.Equal([10, 10, 6], Widths().Take(3));
        sprite.SpriteName = "nobody painted this";
        Assert.Empty(Picture());
        Assert.Equal("nobody painted this", sprite.SpriteName);
        Assert.Single(Logged);

        static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }

    [Fact]
    public void ReleasedTexturesDrawNothing()
    {
        Texture texture = new(50, 60);
        SceneObject home = Build(new("Home") { new TextureWidget { Texture = texture } });
        Assert.Equal([new Vector4(-25, -30, 25, 30)], Picture());
        texture.Release();
        Assert.Empty(Picture());
        home.Get<TextureWidget>()!.Texture = null;
        Assert.Empty(Picture());
    }

    [Fact]
    public void AnAfterimageKeepsItsPicturesUntilItGoes()
    {
        Texture texture = new(50, 60);
        SceneObject home = Build(new("Home") { new TextureWidget { Texture = texture } });
        SceneObject image = Afterimage.Of(home, panelDepth: 1)!;
        home.DestroyNow();
        texture.Release();
        // The source is destroyed and the texture's release has been asked for, yet the afterimage
        // still draws it; the texture must be released once the image has gone.
        Assert.Equal([new Vector4(-25, -30, 25, 30)], Picture());
        image.DestroyNow();
        Assert.True(texture.IsReleased);
    }

    [Fact]
    public void ASteadyPictureAllocatesNothing()
    {
        for (int window = 0; window < 5; window++)
        {
            SceneObject list = Build(new("Window") { new Panel { Depth = window, Clips = true, ClipRegion = new(0, 0, 600, 900) } });
            // Rows stand from -500 to 670 while the region ends at -450 and 450, so some lie
            // outside and others, such as the one at -440, are cut at the edge.
            for (int i = 0; i < 40; i++)
                list.Add(new SceneObject("Row", 0, i * 30 - 500)
                {
                    new Sprite { Atlas = "Squares", SpriteName = "framed", Width = 500, Height = 28 },
                    new Label { Text = $"Row {i}", Outline = 2 },
                });
        }

        // Draws unmeasured pictures first, so that what is set up once does not count as a steady
        // allocation.
        for (int i = 0; i < 40; i++) Loop.Draw();
        Assert.Equal(0, Allocations.Least(() =>
        {
            for (int i = 0; i < 10; i++) Loop.Draw();
        }));
    }

    [Fact]
    public void WhatIsMissingIsLoggedOnceAndTheRestIsDrawn()
    {
        for (int i = 0; i < 3; i++)
        {
            Build(new("Gaps") { new Sprite { Atlas = "Nowhere", SpriteName = "plain" }, new Sprite { Atlas = "Squares", SpriteName = "none" } });
            Build(new("Whole") { Square(9) });
            Templates.Create("No/Such/Window");
            // Nothing is removed between rounds, so the squares of earlier rounds are still drawn.
            Assert.Equal(i + 1, Picture().Count);
        }

        // One entry each for the atlas, the sprite and the template, though all three were asked
        // for three times.
        Assert.Equal(3, Logged.Count);
    }
}

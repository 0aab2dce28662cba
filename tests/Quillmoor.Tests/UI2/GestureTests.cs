/*
 * Checks how touches become taps, drags and holds, and how panels are stacked and given depths,
 * all without a game. Slide builds a fresh interface around the component under test and moves a
 * finger over it, while the handlers write what they hear into heard. Loop and Host are static, so
 * the constructor sets them up for each test and Dispose resets the loop.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class GestureTests : IDisposable
{
    private readonly List<string> heard = [];

    public GestureTests()
    {
        Loop.Reset();
        Host.Current = new HeadlessHost();
    }

    private sealed class Surface : PanelDragHandlerBase
    {
        protected override void OnDragHandler(Vector2 delta) => DoDragH(delta.X);
    }

    public void Dispose() => Loop.Reset();

    [Theory]
    [InlineData("6,6", "tap")]
    [InlineData("9,0 2,0", "drag 2")]
    [InlineData("0,-10 1,0", "drag 0 drag 1")]
    [InlineData("8,0 -8,0 8,0", "tap")]
    public void APressOnASurfaceIsATapUntilItMoves(string steps, string expected)
    {
        // What counts is the distance from where the finger came down, not the way it went: 8
        // there, back and there again is still a tap. At 9 no drag is reported yet; the next step
        // leads to 11 and reports only its own 2. A step of 10 downwards is enough at once, and
        // gives 0 because Surface passes on X alone.
        Surface surface = new();
        surface.OnClickedEvent += _ => heard.Add("tap");
        surface.OnDragHorizontalEvent += way => heard.Add("drag " + way);
        Slide(surface, steps);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Theory]
    [InlineData("9,0", "tap")]
    [InlineData("30,40", "tap")]
    [InlineData("90,0", "")]
    [InlineData("0,0", "hold", 20)]
    [InlineData("90,0", "", 20)]
    public void AnIconTellsTapsFromHoldsWhereverOnItTheFingerSlips(string way, string expected, int frames = 1)
    {
        // The square reaches 50 units to each side, so 30,40 is still on the icon and 90,0 is not.
        // Off the icon neither a short nor a long press is heard.
        ClickOnDragViewHandler icon = new();
        icon.OnClickedEvent += (_, isLong) => heard.Add(isLong ? "hold" : "tap");
        Slide(icon, way, frames);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void AnIconThatHasJustBeenTappedCanBeHeldAtOnceButNotTappedAgain()
    {
        ClickOnDragViewHandler icon = new();
        icon.OnClickedEvent += (_, isLong) => heard.Add(isLong ? "hold" : "tap");
        Slide(icon, "0,0");
        // The press of 2 frames right after the first tap must stay silent, while the one of 20
        // frames must still become a hold.
        foreach (int frames in (int[])[2, 20])
        {
            Touch.Press(Vector2.Zero);
            for (int i = 0; i < frames; i++) Loop.Step();
            Touch.Release(Vector2.Zero);
            Loop.Step();
        }

        Assert.Equal(["tap", "hold"], heard);
    }

    [Fact]
    public void PartsStackDownwardsAndWidgetsKeepTheirOrder()
    {
        SubPanelContainer stack = new() { InitialOffset = 10, ContentsBase = new("Contents") };
        stack.ClearSubPanels();
        foreach (int height in (int[])[100, 50, 80])
        {
            Part part = new() { Height = height };
            new SceneObject("Part").Add(part);
            stack.AppendSubPanel(part);
        }

        // The offset of 10 comes first, then the heights of the parts before: 10, 10 + 100, 110 +
        // 50. The height of the last part moves nothing.
        Assert.Equal([-10, -110, -160], stack.SubPanelList.Select(panel => panel.Owner.LocalPosition.Y));

        Sprite low = new() { Depth = 2 }, high = new() { Depth = 5 };
        UIWidgetDepthController depths = new();
        Scene.Build(() => new SceneObject("Group") { depths, low, new SceneObject("Inside") { high } });
        Loop.Step();
        depths.SetBaseDepth(1000);
        // The base is added to each widget's own depth, also in a nested object, so 2 stays behind
        // 5.
        Assert.Equal((1002, 1005), (low.Depth, high.Depth));
    }

    /// <summary>A finger comes down in the middle of a square of 100 units, and makes these steps.</summary>
    private static void Slide(SceneComponent hearer, string steps, int frames = 1)
    {
        Scene.Build(() => new SceneObject("Interface")
        {
            new InterfaceRoot(),
            new SceneObject("Square") { new TouchBox { Width = 100, Height = 100, AlwaysBlocks = true }, hearer },
        });
        Vector2 at = default;
        Touch.Press(at);
        Loop.Step();
        foreach (string step in steps.Split(' '))
        {
            // Steps are relative to the last place, not to the middle.
            at += new Vector2(int.Parse(step.Split(',')[0]), int.Parse(step.Split(',')[1]));
            Touch.Move(at);
            // The frames pass after each step, so a long press is spent where the finger has
            // slipped to.
            for (int i = 0; i < frames; i++) Loop.Step();
        }

        Touch.Release(at);
        Loop.Step();
    }

    private sealed class Part : SubPanelBase;
}

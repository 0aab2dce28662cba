using System.Numerics;
using Hearth;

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
    [InlineData("4,4", "tap")]
    [InlineData("3,0 2,0", "drag 2")]
    [InlineData("0,-5 1,0", "drag 0 drag 1")]
    [InlineData("4,0 -4,0 4,0", "tap")]
    public void ATapStaysWhereItBegan(string steps, string expected)
    {
        Surface surface = new SceneObject("Surface").Add<Surface>();
        surface.OnClickedEvent += _ => heard.Add("tap");
        surface.OnDragHorizontalEvent += way => heard.Add("drag " + way);
        surface.OnPress(true);
        foreach (string step in steps.Split(' ')) surface.OnDrag(new(int.Parse(step.Split(',')[0]), int.Parse(step.Split(',')[1])));
        surface.OnPress(false);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Theory]
    [InlineData(9, 0, "tap")]
    [InlineData(10, 0, "across 10")]
    [InlineData(-6, 8, "along 8")]
    [InlineData(0, 0, "hold", 20)]
    public void AnIconInAListTellsTapsHoldsAndDragsApart(int x, int y, string expected, int frames = 1)
    {
        ClickOnDragViewHandler icon = new SceneObject("Icon").Add<ClickOnDragViewHandler>();
        icon.OnClickedEvent += (_, isLong) => heard.Add(isLong ? "hold" : "tap");
        icon.OnDragHorizontalEvent += way => heard.Add("across " + way.X);
        icon.OnDragVertialEvent += way => heard.Add("along " + way.Y);
        icon.OnPress(true);
        icon.OnDrag(new(x, y));
        for (int i = 0; i < frames; i++) Loop.Step();
        icon.OnPress(false);
        Assert.Equal([expected], heard);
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

        Assert.Equal([-10, -110, -160], stack.SubPanelList.Select(panel => panel.Owner.LocalPosition.Y));

        Sprite low = new() { Depth = 2 }, high = new() { Depth = 5 };
        UIWidgetDepthController depths = new();
        Scene.Build(() => new SceneObject("Group") { depths, low, new SceneObject("Inside") { high } });
        Loop.Step();
        depths.SetBaseDepth(1000);
        Assert.Equal((1002, 1005), (low.Depth, high.Depth));
    }

    private sealed class Part : SubPanelBase;
}

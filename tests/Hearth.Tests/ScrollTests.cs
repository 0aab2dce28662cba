/*
 * Drags, wheels and springs a ScrollView over rows of buttons and checks where the content comes
 * to rest. Rows builds the scene; a test then moves a finger or the view and lets Frames pass so
 * that gliding and springs can finish. Scrolling on raises LocalPosition.Y of the returned object,
 * from 0 to the height of the rows less that of the view. Heard collects the clicks and the view's
 * stops.
 */
namespace Hearth.Tests;

public sealed class ScrollTests : InterfaceTest
{
    private readonly ScrollView view = new();

    /// <summary>Rows of 100 in a view 300 high.</summary>
    private SceneObject Rows(int count)
    {
        SceneObject rows = new("Rows");
        // Row 0 fills y = 50 to 150, flush with the view's upper edge, so the way to scroll is
        // count * 100 - 300: 1700 for 20 rows, 300 for 6.
        for (int i = 0; i < count; i++)
            rows.Add(new SceneObject($"Row {i}", 0, 100 - i * 100)
            {
                new Sprite { Atlas = "Squares", SpriteName = "plain", Width = 200, Height = 100 },
                new Button { Clicked = () => Heard.Add("clicked") },
            });
        view.Stopped = () => Heard.Add("stopped");
        return Build(new("View") { new Panel { Clips = true, ClipRegion = new(0, 0, 200, 300) }, view, rows });
    }

    [Fact]
    public void ADragScrollsFromAButtonWithoutClickingItAndGoesOnByItself()
    {
        SceneObject home = Rows(20);
        // This adds up to 5 units upwards and is still a tap: the button clicks and nothing moves.
        // The drag of 90 below scrolls instead, and its slip of 5 sideways is dropped.
        Drag(default, new(2, 3), new(0, 2));
        Assert.Equal((default, "clicked"), (home.LocalPosition, Heard[^1]));
        Heard.Clear();
        Drag(default, new(5, 30), new(0, 30), new(0, 30));
        Assert.True(view.Momentum.Y > 10 && home.LocalPosition is { X: 0, Y: >= 90 });
        Assert.Equal(-home.LocalPosition.Y, view.Panel!.ClipOffset.Y);
        Frames(200);
        Assert.True(home.LocalPosition.Y > 300 && view.Momentum == default);
        Assert.Equal(["stopped"], Heard);
        view.ResetPosition();
        Assert.Equal(default, home.LocalPosition);
    }

    [Fact]
    public void ASlowDragStaysSlowWhenItLeavesTheDeadZone()
    {
        SceneObject home = Rows(20);
        // The steps add up to 11, so at least that much must be covered. If the way saved up in
        // the dead zone counted as one frame's speed, the view could glide past 31.
        Drag(default, [.. Enumerable.Repeat(Vector2.UnitY, 11)]);
        Frames(200);
        Assert.InRange(home.LocalPosition.Y, 11, 31);
    }

    [Theory]
    [InlineData(1280, 9, true)]
    [InlineData(1280, 11, false)]
    [InlineData(320, 19, true)]
    [InlineData(320, 21, false)]
    public void ATapMaySlipByAsManyPixelsInASmallWindow(int height, int units, bool isTap)
    {
        SceneObject home = Rows(20);
        Host.Current = new Window { Height = height };
        Drag(default, new Vector2(0, units));
        Assert.Equal((isTap, isTap), (Heard.Contains("clicked"), home.LocalPosition == default));
    }

    [Theory]
    [InlineData(20, 400, 0)]
    [InlineData(2, -200, 0)]
    [InlineData(20, -9000, 1700)]
    public void WhatIsPulledOutOfRangeSpringsBack(int rows, int down, int rest)
    {
        SceneObject home = Rows(rows);
        GameTime.Scale = 0;
        // The eight still moves let the speed die down before the release, and the spring must
        // work although game time stands. Two rows fit and return to 0; 20 rows end at 2000 - 300
        // = 1700.
        Drag(default, new Vector2(0, -down), default, default, default, default, default, default, default, default);
        Assert.NotEqual(rest, home.LocalPosition.Y);
        Frames(120);
        Assert.Equal((rest, "stopped"), (home.LocalPosition.Y, Heard[^1]));
    }

    [Fact]
    public void TheWheelScrollsAndASwitchedOffViewStays()
    {
        SceneObject home = Rows(20);
        Touch.Wheel(default, -1);
        Frames(200);
        float first = home.LocalPosition.Y;
        Assert.InRange(first, 60, 200);
        view.Enabled = false;
        Touch.Wheel(default, -1);
        Drag(default, new Vector2(0, 50));
        Frames(100);
        Assert.Equal(first, home.LocalPosition.Y);
        // A view that is switched off ignores wheel and finger, yet a spring asked for by code
        // still runs to its end.
        view.SpringTo(new(0, 500, 0), 20);
        Assert.True(view.IsSpringing);
        Frames(60);
        Assert.Equal((500, false), (home.LocalPosition.Y, view.IsSpringing));
    }

    [Fact]
    public void TheNearestChildComesToTheMiddle()
    {
        SceneObject home = Rows(20);
        view.CentersOn = home.Child("Rows");
        // Row i is in the middle at i * 100 - 100, so from 240 the nearest stop is 200, with row
        // 3.
        Drag(default, new Vector2(0, 240), default, default, default, default, default, default, default, default);
        Frames(120);
        Assert.Equal(200, home.LocalPosition.Y);
    }

    [Fact]
    public void AScrollBarFollowsItsViewAndHidesWhenAllFits()
    {
        SceneObject home = Rows(6);
        ScrollBar bar = new() { View = view, Background = new Sprite { Width = 12 }, Thumb = new Sprite { Width = 18 } };
        Build(new("Bar") { bar, bar.Background, new SceneObject("Thumb") { bar.Thumb } });
        view.MoveBy(new(0, 150));
        Frames(1);
        // Half of the 600 is visible, so the thumb is half of 300 high; 150 scrolled of 300 is .5,
        // which puts it in the middle.
        Assert.Equal((150, .5f, 0f, 1f), (bar.Thumb.Height, bar.Value, bar.Thumb.Owner.LocalPosition.Y, bar.Alpha));

        view.Panel!.ClipRegion = new(0, 50, 200, 200);
        view.MoveBy(new(0, 1000));
        Frames(1);
        Assert.Equal(-50, bar.Owner.LocalPosition.Y + bar.Thumb.Owner.LocalPosition.Y - bar.Thumb.Height / 2f);
        view.Panel.ClipRegion = new(0, 0, 200, 300);
        for (int i = 3; i < 6; i++) home.Child("Rows")!.Child($"Row {i}")!.Active = false;
        Frames(1);
        Assert.Equal(0, bar.Alpha);
    }

    [Fact]
    public void AThumbIsDraggedAndAPressBesideItBringsItThere()
    {
        Rows(6);
        ScrollBar bar = new() { View = view, Background = new Sprite { Width = 12 }, Thumb = new Sprite { Width = 18 } };
        Build(new("Bar", 300, 0) { bar, bar.Background, new SceneObject("Thumb") { bar.Thumb } });
        Frames(1);

        // The thumb spans 0 to 150 and can travel 150, so 75 down from where it was grabbed is .5.
        Touch.Press(new Vector2(300, 80));
        Touch.Move(new(300, 5));
        Frames(1);
        Assert.Equal(.5f, bar.Value, 2);
        Touch.Move(new(300, -900));
        Touch.Release(new(300, -900));
        Frames(30);
        Assert.Equal(1, bar.Value, 2);

        // The thumb now lies at the bottom, from -150 to 0, so this press is beside it.
        Touch.Press(new Vector2(300, 100));
        Touch.Release(new(300, 100));
        Frames(1);
        Assert.Equal(0, bar.Value, 2);
    }

    private sealed class Window : HeadlessHost
    {
        public required int Height { get; init; }

        public override (int Width, int Height) WindowSize => (Height, Height);
    }
}

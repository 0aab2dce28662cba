/*
 * Checks the arrows and the scroll bar that tell how much of a view is hidden, for lists, plain
 * views and long texts. Rows builds the list most tests share, and Arrows reads the names of the
 * arrows that can be seen. Scrolling is done by code, finger or wheel, and the marks are read
 * after the next frames.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class IndicatorTests : GameScene
{
    private const int Cell = 50, ViewSize = 400, Across = 300;

    [Theory]
    [InlineData(20, 0, "End")]
    [InlineData(20, 25, "End")]
    [InlineData(20, 26, "Start End")]
    [InlineData(20, 574, "Start End")]
    [InlineData(20, 575, "Start")]
    [InlineData(8, 0, "")]
    [InlineData(3, -300, "")]
    public void ArrowsPointToWhereMoreThanHalfACellIsHidden(int count, int scrolled, string expected)
    {
        foreach (bool isVertical in (bool[])[true, false])
        {
            SceneObject row = new("Row") { new BaseListItem() };
            SceneObject made = isVertical ? Kit.Rows("List", Across, ViewSize, Cell, row) : Kit.Columns("List", ViewSize, Across, Cell, row);
            Put(made.WithArrows().Into(out AdvenceListContent list).Into(out ScrollView view));
            list.SetData(Numbers(count), true);
            // Rows move up and columns move left to show what comes later, hence the opposite
            // signs.
            view.MoveBy(isVertical ? new(0, scrolled) : new(-scrolled, 0));
            Frames();
            Assert.Equal(expected, Arrows(made));
            // The arrow lies 12 outside the long side, 300 / 2 + 12, and 17 before the end, 400 /
            // 2 - 17.
            Assert.Equal(isVertical ? new(162, -183, 0) : new Vector3(183, -162, 0), made.FindObject("End")!.LocalPosition);
        }
    }

    [Fact]
    public void ArrowsPulseOnThroughOtherData()
    {
        SceneObject made = Rows(out AdvenceListContent list);
        list.SetData(Numbers(20), true);
        Sprite arrow = made.FindObject("End")!.Get<Sprite>()!;
        Frames(60);
        float before = arrow.Alpha;
        list.SetData(Numbers(30), false);
        Frames();
        // The pulse is on its way down after 60 frames and loses .02 in the next. Starting over
        // with the new data would make it jump.
        Assert.Equal(before - .02f, arrow.Alpha, .001f);
        list.SetData(Numbers(2), true);
        Frames();
        Assert.Equal("", Arrows(made));
    }

    [Fact]
    public void AnyViewHasArrowsByWhatIsInIt()
    {
        // Placed at -100, the picture of 600 has its top at the top of the view and 200 hidden
        // below. Two moves of 100 lead from one end over the middle to the other.
        SceneObject made = Put(Kit.List("List", Across, ViewSize, Kit.Picture("Long", "white", 200, 600).At(0, -100))
            .WithArrows().Into(out ScrollView view));
        Assert.Equal("End|Start End|Start", Watch(() =>
        {
            string seen = Arrows(made);
            view.MoveBy(new(0, 100));
            return seen;
        }, 3, '|'));
    }

    [Fact]
    public void TheBarIsSeenWhileTheViewMovesAndNothingIsAllocatedForThat()
    {
        SceneObject made = Rows(out AdvenceListContent list).Into(out ScrollBar bar).Into(out ScrollView view);
        list.SetData(Numbers(8), true);
        Frames();
        // Eight rows just fill the view: the thumb is as long as the view and the bar stays
        // unseen.
        Assert.Equal((0, 0, ViewSize), (bar.Alpha, bar.Value, bar.Thumb!.Height));
        list.SetData(Numbers(16), true);
        Touch.Press(default(Vector2));
        Touch.Move(new(0, 100));
        Frames(11);
        // Sixteen rows are 800 long, so the thumb has half the view, and 100 of the 400 to scroll
        // are a quarter.
        Assert.Equal((1, .25f, ViewSize / 2), (bar.Alpha, bar.Value, bar.Thumb.Height));
        Frames(20);
        Touch.Release(new(0, 100));
        Frames(22);
        Assert.Equal(0, bar.Alpha);

        list.SetData(Numbers(2000), true);
        view.OnWheel(-1);
        Frames(3);
        int quiet = 0;
        for (int i = 0; i < 60; i++)
        {
            (int first, long before) = (list.Index, GC.GetAllocatedBytesForCurrentThread());
            Frames();
            // A frame is quiet if it brings no new first row and allocates nothing. Taking in a
            // row may allocate, so with Index at 5 in the end 55 of the 60 frames must be quiet.
            if (list.Index == first && GC.GetAllocatedBytesForCurrentThread() == before) quiet++;
        }

        Assert.Equal((60 - list.Index, "Start End"), (quiet, Arrows(made)));
    }

    [Fact]
    public void ALongTextHasABarToo()
    {
        const int height = 284;
        Put(UiScrollTextBox.Build("Story", Across, height).WithFadingBar().Into(out UiScrollTextBox box).Into(out ScrollBar bar), frames: 0);
        box.Set(string.Join('\n', Enumerable.Repeat("line", 20)));
        Frames();
        // Exactly what does not fit, so the bar must arrive at 1.
        box.ScrollView.MoveBy(new(0, box.Text.Height - height));
        Frames();
        // The thumb has the same share of the view as the view has of the text: a text of 568
        // would give 284 * 284 / 568 = 142.
        Assert.Equal((1, (int)MathF.Round((float)height * height / box.Text.Height)), (bar.Value, bar.Thumb!.Height));
    }

    private static List<object> Numbers(int count) => [.. Enumerable.Range(0, count).Cast<object>()];

    private static string Arrows(SceneObject made) => string.Join(' ', made.Child("Arrows")!.FindAll<Sprite>().Select(arrow => arrow.Owner.Name));

    private SceneObject Rows(out AdvenceListContent list) =>
        Put(Kit.Rows("List", Across, ViewSize, Cell, new("Row") { new BaseListItem() }).WithArrows().WithFadingBar().Into(out list));
}

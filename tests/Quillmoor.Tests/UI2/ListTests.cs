/*
 * Checks a scrolling list that shows any number of data with a handful of reused rows. The
 * constructor resets the loop, builds an interface root and opens a vertical list; a test may open
 * a horizontal one in its stead, which then replaces it in the shared field. Tests hand over data,
 * scroll or step frames, and compare Seen, the texts readable in the view from start to end.
 * Reading Seen also asserts that each row carries the index of its data, so it checks more than it
 * returns.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class ListTests : IDisposable
{
    /// <summary>
    /// The view is 8 * 50 = 400 long. Most expected numbers below follow from these two.
    /// </summary>
    private const int Cell = 50, Shown = 8;

    private readonly SceneObject root;
    private AdvenceListContent list = null!;

    /// <summary>
    /// Remembers the object it was last given and counts how often it was told that the list has
    /// stopped.
    /// </summary>
    private sealed class Row : BaseListItem
    {
        public object? Shows;
        public int Stops;

        public override void OnStopedList() => Stops++;

        public override void OnSetItemData(int index, object obj) => Shows = obj;
    }

    public ListTests()
    {
        Loop.Reset();
        Host.Current = new HeadlessHost();
        root = Scene.Build(() => new SceneObject("Interface") { new InterfaceRoot() });
        Open(Kit.Rows);
    }

    public void Dispose() => Loop.Reset();

    /// <summary>
    /// The ScrollView sits on the parent of the list's object, not on the list itself.
    /// </summary>
    private ScrollView View => list.Owner.Parent!.Get<ScrollView>()!;

    /// <summary>What can be read in the view, from its start to its end; every row has to stand in the place of its data.</summary>
    private string Seen
    {
        get
        {
            Area clip = list.Panel!.Clip;
            bool isVertical = View.Way == ScrollWay.Vertical;
            List<(float At, string Text)> seen = [];
            foreach (Row row in list.GetItemList().Cast<Row>())
            {
                Vector3 at = row.Owner.LocalPosition;
                // The distance of the row from the start of the view: downwards from the top, or
                // rightwards from the left edge.
                float along = isVertical ? clip.Top - at.Y : at.X - clip.Left, size = isVertical ? clip.Height : clip.Width;
                // A row counts while it is less than half a cell outside. With a scroll of 10
                // beyond a whole cell, row 503 stands at 15 and row 511 at 415, below the limit of
                // 425, so nine rows are seen instead of eight.
                if (along > -Cell / 2f && along < size + Cell / 2f) seen.Add((along, $"{row.Shows}"));
                // IndexOf finds the first equal object, so the data of a test must differ from
                // each other. Rows outside the view are checked as well.
                Assert.Equal(row.ItemIndex, list.GetItemDataDirectly()!.IndexOf(row.Shows!));
            }

            return string.Join(' ', seen.OrderBy(one => one.At).Select(one => one.Text));
        }
    }

    private delegate SceneObject Maker(string name, int width, int height, int cell, SceneObject row);

    /// <summary>
    /// The step at the end gives the new components their first frame before a test hands them
    /// data.
    /// </summary>
    private void Open(Maker maker)
    {
        SceneObject row = new("Row") { new Row(), new Sprite { Width = Cell, Height = Cell } };
        maker("List", Shown * Cell, Shown * Cell, Cell, row).Into(out list).SetParent(root, Keep.Local);
        Loop.Step();
    }

    private static List<object> Numbers(int count) => [.. Enumerable.Range(0, count).Select(i => (object)i)];

    private static void Frames(int count = 1)
    {
        for (int i = 0; i < count; i++) Loop.Step();
    }

    /// <summary>
    /// Forward means towards later data. The content moves up for that in a vertical list but to
    /// the left in a horizontal one, hence the opposite sign.
    /// </summary>
    private void Scroll(float forward)
    {
        View.MoveBy(View.Way == ScrollWay.Vertical ? new(0, forward) : new(-forward, 0));
        Frames();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void FewRowsShowAnyNumberOfData(bool isVertical)
    {
        if (!isVertical) Open(Kit.Columns);
        list.SetData(Numbers(2000), true);
        // One row more than fits is enough, because at most nine can be partly in view.
        Assert.Equal((Shown + 1, "0 1 2 3 4 5 6 7"), (list.GetItemList().Length, Seen));
        // The steps add up: 150, 25,160, 5,150 and 99,600, which is the farthest place, 2000 * 50
        // - 400. The last step goes 20 past the start and must still show the first eight.
        foreach ((float by, string seen) in new[]
        {
            (Cell * 3f, "3 4 5 6 7 8 9 10"), (Cell * 500 + 10, "503 504 505 506 507 508 509 510 511"),
                (-Cell * 400 - 10, "103 104 105 106 107 108 109 110"),
            (Cell * 1889, "1992 1993 1994 1995 1996 1997 1998 1999"), (-Cell * 1992 - 20, "0 1 2 3 4 5 6 7"),
        })
        {
            Scroll(by);
            Assert.Equal(seen, Seen);
        }

        // No two rows may have ended up with the same object after all the jumps.
        Assert.Equal(Shown + 1, list.GetItemList().Select(row => row.ItemIndex).Distinct().Count());
    }

    [Fact]
    public void AFingerScrollsAndFramesWithoutANewRowAllocateNothing()
    {
        list.SetData(Numbers(2000), true);
        Touch.Press(new Vector2(0, -150));
        // The finger travels 300 in all, six cells, so the list must end at index 6 or later; what
        // comes on top is the swing after the release.
        for (int i = 0; i < 10; i++)
        {
            Touch.Move(new(0, -150 + i * 30));
            Frames();
        }

        Touch.Release(new(0, 150));
        int quiet = 0;
        for (int i = 0; i < 200; i++)
        {
            int first = list.Index;
            long before = GC.GetAllocatedBytesForCurrentThread();
            Frames();
            // A frame that brings in a new row may allocate, and so may the first three after the
            // release. Only the others are measured.
            if (list.Index != first || i < 3) continue;
            quiet++;
            Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        // Without this the test would also pass if no frame had been measured at all.
        Assert.True(quiet > 20);
        Assert.InRange(list.Index, 6, 100);
        Assert.All(list.GetItemList().Cast<Row>(), row => Assert.Equal(2, row.Stops));
    }

    [Fact]
    public void OtherDataKeepThePlaceAsFarAsTheyReach()
    {
        list.SetData(Numbers(100), true);
        Scroll(Cell * 50);
        list.SetData(Numbers(90), false);
        Assert.Equal("50 51 52 53 54 55 56 57", Seen);
        // Place 50 is out of reach with 20 objects, so the list stops at 20 - 8 = 12. With three
        // it goes back to 0.
        list.SetData(Numbers(20), false);
        Assert.Equal("12 13 14 15 16 17 18 19", Seen);
        list.SetData(Numbers(3), false);
        Assert.Equal("0 1 2", Seen);
    }

    [Fact]
    public void AnotherPageOfTabsBeginsAtItsStart()
    {
        list.SetData(Numbers(100), true);
        Scroll(Cell * 50);
        // The scrolled list becomes the second page while the first is selected, so choosing its
        // tab has to bring it back from 50 to 0.
        SceneObject page = list.Owner.Parent!, tabs = Kit.Tabs("Tabs", 300, LayerTabType.New, Kit.Page("Other"), page);
        tabs.SetParent(root, Keep.Local);
        LayerTabController controller = tabs.Get<LayerTabController>()!;
        controller.Initialize(tabCount: 2, selectedIndex: 0);
        controller.OnButtonClicked_Tab(controller.TabList[1].Owner);
        Assert.Equal("0 1 2 3 4 5 6 7", Seen);
    }

    [Fact]
    public void ANewObjectSlidesInAndTheViewGoesAlong()
    {
        int resets = 0;
        list.OnDataReset += () => resets++;
        for (int i = 0; i < Shown; i++) list.AddData(i);
        // Right after AddData the eighth row is still below -200, half the view's length under the
        // middle, and slides to its place in the frames that follow.
        Assert.True(list.GetItemList()[7].Owner.LocalPosition.Y < -Shown * Cell / 2);
        Frames(30);
        Assert.Equal("0 1 2 3 4 5 6 7", Seen);
        for (int i = Shown; i < Shown + 4; i++)
        {
            list.AddData(i);
            Frames(60);
        }

        Assert.Equal("4 5 6 7 8 9 10 11", Seen);
        // Two objects added in one call don't take the view along, unlike the single ones before.
        list.AddData([12, 13]);
        Assert.Equal("4 5 6 7 8 9 10 11", Seen);
        Scroll(Cell * 2);
        // Resets count calls and not objects: 8 + 4 single ones and one pair make 13.
        Assert.Equal(("6 7 8 9 10 11 12 13", 13), (Seen, resets));
    }

    [Fact]
    public void AnEmptiedListStartsAnewWithTheNextObject()
    {
        list.SetData(Numbers(100), true);
        Scroll(Cell * 50);
        list.SetData([], true);
        Assert.Empty(list.GetItemList());
        // Emptying removes the rows, while the length goes on reading 100 until the next AddData
        // begins again at one.
        Assert.Equal(100, list.GetDataLength());
        list.AddData("new");
        Frames(30);
        Assert.Equal(("new", 1), (Seen, list.GetDataLength()));
    }

    [Fact]
    public void AMarginCoversTheEndOfTheViewUntilItIsTakenBack()
    {
        list.SetMargin(Cell);
        list.SetData(Numbers(20), true);
        list.SetMargin(Cell * 3);
        // A margin of three cells leaves room for five rows, so the last place is 20 - 5 = 15.
        // Without the margin it is 12, and the list moves back there by itself.
        Scroll(Cell * 15);
        Assert.Equal("15 16 17 18 19", Seen);
        list.SetMargin(0);
        Frames(60);
        Assert.Equal("12 13 14 15 16 17 18 19", Seen);
    }

    /// <summary>
    /// An object already in view moves nothing. Otherwise the view goes to the group of eight that
    /// holds it: 30 lies in 24 to 31, wherever the list stood. 99 would begin at 96, but the end of
    /// the data holds the view at 92.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "0 1 2 3 4 5 6 7")]
    [InlineData(0, 30, "24 25 26 27 28 29 30 31")]
    [InlineData(20, 30, "24 25 26 27 28 29 30 31")]
    [InlineData(0, 99, "92 93 94 95 96 97 98 99")]
    public void AFocusedObjectComesIntoView(int from, int n, string seen)
    {
        list.SetData(Numbers(100), true);
        Scroll(Cell * from);
        list.SetFocusItem(n);
        Frames(2);
        Assert.Equal(seen, Seen);
    }

    [Fact]
    public void StackedRowsStandOnEachOther()
    {
        SceneObject row = new SceneObject("Row") { new Tall(), new Sprite { Width = 100 } }.Hidden();
        VerticalStackPanelAdvancedListContent stack = new() { Item = row.Get<BaseListItem>()!, IsCenterOnChild = false };
        Kit.List("Stack", 300, 300, new SceneObject("List") { stack, row }).SetParent(root, Keep.Local);
        List<float> places = [];
        stack.SetData([30, 51, 20]);
        stack.ForEachListItem(one =>
        {
            places.Add(one.Owner.LocalPosition.Y);
            return places.Count < 3;
        });
        // Each place is the middle of its row after the heights before it, in whole numbers: 30 /
        // 2 = 15, 30 + 51 / 2 = 55 and 81 + 20 / 2 = 91.
        Assert.Equal([15, 55, 91], places);
    }

    private sealed class Tall : BaseListItem
    {
        /// <summary>
        /// The object is itself the height, so it must be an int. The row sets it while taking its
        /// data, and the stack places the next row by it.
        /// </summary>
        public override void OnSetItemData(int index, object obj) => Owner.Get<Sprite>()!.Height = (int)obj;
    }
}

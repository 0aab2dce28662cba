/*
 * Tries out the controls for choosing: the stepper for numbers, the tab bar, the combo box and the
 * drop-down menu. Each test builds its control with Kit, puts it into the scene and taps or holds
 * it as a player would. The handlers write what they are told into one shared list, whose content
 * and order are then compared.
 */
using static Quillmoor.UiComboBox.ButtonType;

namespace Quillmoor.Tests.UI2Tests;

public sealed class ChoiceTests : GameScene
{
    private readonly List<object> heard = [];

    /// <summary>
    /// In the first case 9 is cut to 5; the taps give 4, 5, nothing at the limit, and 4. In the
    /// second -3 becomes 0, so only the plus is heard. With equal limits, or with the least above
    /// the most, no tap changes anything.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 9, "-++-", "4 5 4")]
    [InlineData(0, 99, -3, "-+", "1")]
    [InlineData(3, 3, 3, "+-", "")]
    [InlineData(5, 2, 3, "+-", "")]
    public void ANumberStaysWithinItsLimits(int least, int most, int start, string taps, string expected)
    {
        Put(Kit.Stepper("Portions").Into(out ValueSelector selector));
        // A second Init must replace the first one's handler, so "dropped" may never be heard.
        selector.Init(0, 0, 0, _ => heard.Add("dropped"));
        selector.Init(least, most, start, count => heard.Add(count));
        foreach (char tap in taps) Tap((tap == '+' ? selector.PlusButtonSprite : selector.MinusButtonSprite).Owner);
        Assert.Equal(expected, string.Join(' ', heard));
        Assert.Equal(selector.CurrentCount >= most, selector.PlusButtonSprite.SpriteName.EndsWith("_disabled", StringComparison.Ordinal));
        Assert.Equal(selector.CurrentCount <= least, selector.MinusButtonSprite.SpriteName.EndsWith("_disabled", StringComparison.Ordinal));
    }

    [Fact]
    public void AHeldButtonRepeatsFasterUntilTheFingerLeaves()
    {
        Put(Kit.Stepper("Portions").Into(out ValueSelector selector));
        long pressed = GameTime.Frame;
        // Notes how many frames after the press each count comes, not the count itself.
        selector.Init(0, 9999, 0, _ => heard.Add(GameTime.Frame - pressed));
        Vector2 at = PlaceOf(selector.PlusButtonSprite.Owner);
        Touch.Press(at);
        Frames(120);
        // The first repeat comes after 16 frames; the gaps then shrink to 12, 9, 7 and 5, until at
        // the end there is a count in each frame.
        Assert.Equal([16L, 28L, 37L, 44L, 49L], heard.Take(5));
        Assert.Equal([119L, 120L], heard.TakeLast(2));

        // Nine units aside the finger is still on the button and the count goes on; thirty units
        // aside it has left, and the count must stand still.
        Touch.Move(at + new Vector2(9, 0));
        Frames(1);
        Assert.Equal(121L, heard[^1]);
        int count = selector.CurrentCount;
        Touch.Move(at + new Vector2(30, 0));
        Frames(30);
        // The release comes while the control is switched off. The hold must not go on when it is
        // switched on again, so the tap that follows adds exactly one.
        selector.Owner.Active = false;
        Touch.Release(at);
        selector.Owner.Active = true;
        Frames(30);
        Tap(selector.PlusButtonSprite.Owner);
        Frames(30);
        Assert.Equal(count + 1, selector.CurrentCount);
    }

    /// <summary>
    /// Five frames end before the first repeat at 16. Twenty lie between it and the second at 28,
    /// so the repeat has counted already and the release must not count again.
    /// </summary>
    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    public void AClickCountsOnceHoweverSlowTheHand(int frames)
    {
        Put(Kit.Stepper("Portions").Into(out ValueSelector selector));
        selector.Init(0, 9, 0, onCountChanged: null);
        Vector2 at = PlaceOf(selector.PlusButtonSprite.Owner);
        Touch.Press(at);
        Frames(frames);
        Touch.Release(at);
        Frames();
        Assert.Equal(1, selector.CurrentCount);
    }

    [Fact]
    public void OnlyTheChosenTabShowsItsPage()
    {
        LayerTabController bar = Tabs(LayerTabType.Inn, out SceneObject[] pages);
        bar.SetTabButtonClickHandler(tab => heard.Add(tab.TabIndex));
        // Two tabs are shown and the chosen index 3 is not among them, so no page may open.
        bar.Initialize(2, 3);
        Assert.DoesNotContain(pages, page => page.Active);
        // Of these taps only 1 and 0 are heard: the second 1 hits the chosen tab, and tab 2 is not
        // shown.
        foreach (int index in (int[])[1, 1, 2, 0]) Tap(bar.TabList[index].TabNameLabel.Owner);
        // Without this setting a tap on the chosen tab is told as well, which adds the last 0.
        bar.IgnoreClickedSelectedTabButton = false;
        Tap(bar.TabList[0].TabNameLabel.Owner);
        Assert.Equal([1, 0, 0], heard);
        Assert.Equal([true, false, false, false], pages.Select(page => page.Active));
        Assert.Equal([("ui_img_tab2", 30), ("ui_img_tab1", 26)],
            bar.TabList.Where(tab => tab.TabSprite.ActiveInTree).Select(tab => (tab.TabSprite.SpriteName, tab.TabNameLabel.FontSize)));

        LayerTabController plain = Tabs(LayerTabType.New, out _);
        int size = plain.TabList[0].TabNameLabel.FontSize;
        plain.Initialize(4, 0);
        // This type of bar keeps the label's size for the chosen tab, where the one above sets it
        // to 30.
        Assert.Equal(("UI_Btn_Green_02", size), (plain.TabList[0].TabSprite.SpriteName, plain.TabList[0].TabNameLabel.FontSize));
    }

    [Fact]
    public void ATabShowsTheDotThatWasSetLast()
    {
        LayerTabController bar = Tabs(LayerTabType.Inn, out _);
        bar.Initialize(2, 0);
        LayerTab tab = bar.TabList[1];
        // Clearing a dot that was never set, or setting one on a tab that isn't shown, must not
        // create an icon.
        tab.ClearCompleteNoti();
        bar.TabList[2].SetCompleteNoti();
        Assert.Null(bar.Owner.Find<LayerTabNotiIcon>(inactive: true));
        tab.SetCompleteNoti();
        Assert.Equal(("Green", 12), Dot());
        // Now the second tab is the chosen one, which lifts its dot from 12 to 20.
        bar.Initialize(2, 1);
        tab.SetMainQuestNoti();
        // Clears only the dot for completion; the red one for the main quest was set later and
        // stays.
        tab.ClearCompleteNoti();
        Assert.Equal(("Red", 20), Dot());

        (string, float) Dot() =>
            (Assert.Single(bar.Owner.FindAll<QuestNotiIconControl>()).Owner.Name, bar.Owner.Find<LayerTabNotiIcon>()!.Owner.LocalPosition.Y);
    }

    [Fact]
    public void AComboBoxTellsEachChoiceAndATapBesideItOnlyClosesIt()
    {
        SceneObject beside = Put(Kit.Button("Beside", 200, Tone.Leaf, () => heard.Add("beside")).At(200, -500));
        SceneObject made = Put(Kit.ComboBox("Filter", 240, NoFilter, Spanish).At(-200, 500).Into(out UiComboBox box));
        // One above the table's panel, so that the opened list is hit before what lies beneath it.
        made.Find<Panel>()!.Depth = Table.Get<Panel>()!.Depth + 1;
        // Chosen before the handler is set, so this choice is not heard.
        box.SelectButton(NoFilter);
        box.OnButtonSelectedHandler = type => heard.Add(type);
        Tap(made);
        Assert.Equal(["Show All", "ES"], box.ButtonList.FindAll<Label>().Select(label => label.Text));
        Tap(made.FindObject("Spanish")!);
        Assert.Equal(("ES", false), (box.CurrentSelectedButtonLabel.Text, box.ButtonList.Active));
        Tap(made);
        // The list is open, so this tap only closes it; the same tap reaches the button the next
        // time.
        Tap(beside);
        Assert.Equal([Spanish], heard);
        Tap(beside);
        Assert.Equal([Spanish, "beside"], heard);
        Assert.Equal("", UiComboBox.ConvertUiString((UiComboBox.ButtonType)99));
    }

    [Fact]
    public void EntriesOfAMenuStandBelowEachOther()
    {
        SceneObject made = Put(Kit.DropDown("Rooms", 240).Into(out DropDownMenu menu));
        foreach (string room in (string[])["Attic", "Cellar", "Pantry"]) menu.AddButton(room, entry => heard.Add(entry.Find<Label>(true)!.Text));
        Tap(made);
        List<Button> entries = menu.ButtonParentTransform.FindAll<Button>();
        // Each entry stands 54 units below the one before, starting at 0.
        Assert.Equal([0, -54, -108], entries.Select(entry => entry.Owner.LocalPosition.Y));
        Tap(entries[1].Owner);
        Assert.Equal(["Cellar"], heard);
        Assert.False(menu.Clickshield.Active || menu.ButtonParentTransform.Active);
    }

    private LayerTabController Tabs(LayerTabType type, out SceneObject[] pages)
    {
        // Makes four pages, named a to d. They are handed to the bar and also put beneath it, so
        // that they come into the scene together.
        pages = [.. "abcd".Select(name => Kit.Page($"{name}"))];
        Put(Kit.Tabs("Tabs", 640, type, pages).With(pages).Into(out LayerTabController bar));
        return bar;
    }
}

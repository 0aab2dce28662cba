/*
 * Checks the building blocks of the interface, from stacks, fields and gauges to whole windows, on
 * a bare root without a game. The constructor resets the loop, takes a headless host, registers
 * the artwork and makes the root, in that order. Most tests build a part with Kit, hang it under
 * the root and step the loop until it has settled. Log messages are gathered in logged, so that a
 * test can demand that there are none.
 */
using Quillmoor.Art;
using Quillmoor.Art.Interface;

namespace Quillmoor.Tests.UI2Tests;

public sealed class KitTests : IDisposable
{
    private readonly SceneObject root;
    private readonly List<string> logged = [];

    public KitTests()
    {
        Loop.Reset();
        Host.Current = new HeadlessHost();
        // Listening starts before the artwork is registered, so messages from that are gathered as
        // well.
        Log.Written += Note;
        Artwork.Register();
        root = Scene.Build(() => new SceneObject("Interface") { new InterfaceRoot() });
    }

    public void Dispose()
    {
        // The event is static: a listener left behind would go on gathering the messages of later
        // tests.
        Log.Written -= Note;
        Loop.Reset();
    }

    private void Note(LogKind kind, string text, string stack) => logged.Add(text);

    private static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Loop.Step();
    }

    [Fact]
    public void NoTwoCurrenciesLookAlike()
    {
        CostType[] currencies =
            [CostType.Gold, CostType.Gem, CostType.Mileage, CostType.Stamina, CostType.FriendshipPoint, CostType.InfiniteCoin, CostType.Medal];
        // The pixels are turned into strings so that they are compared by content.
        Assert.Distinct(currencies.Select(currency => Convert.ToHexString(GameSprites.Picture(Kit.IconOf(currency), 1).Pixels)));
    }

    [Fact]
    public void AListMakesRoomOnlyForABarThatIsThere()
    {
        SceneObject row = Kit.Picture("Row", "row-even", 200, 50);
        SceneObject list = Kit.List("List", 200, 100, row);
        root.Add(list.WithRoomForBar(10));
        Frames(3);
        Assert.Equal(0, list.LocalPosition.X);
        // The row grows from 50 to 300 in a view of 100, and only now the list moves 10 aside for
        // the bar.
        row.Get<Sprite>()!.Height = 300;
        Frames(3);
        Assert.Equal(-10, list.LocalPosition.X);
    }

    [Fact]
    public void StacksPlaceTheirPartsByWhatTheyCover()
    {
        // The widths are 40, 100 and 80 * .5 = 40, with two gaps 220 - 20 = 200 in all, so the row
        // runs from -100 to 100. The empty text keeps its width and the badge counts for nothing.
        // The text stands at its left edge, -50, and 10 higher, as the tops are in line.
        SceneObject row = Kit.Horizontal("Row", gap: 10, Pivot.Top,
            Kit.Picture("Icon", "coin", 40).With(Kit.Badge("Sticks out").At(30, 30)),
            Kit.Text("Empty text", 20, width: 100, pivot: Pivot.Left),
            Kit.Picture("Half", "coin", 80).Scaled(.5f));
        // The heights 40 + 4 + 16 make 60, so the row is centred at 30 - 20 = 10 and the foot at
        // -14 - 8 = -22. Against the corner, half the area less margin and half the column gives
        // 200 - 8 - 100 = 92 and 100 - 8 - 30 = 62.
        SceneObject column = Kit.Vertical("Column", gap: 4, Pivot.Left, row, Kit.Box("Foot", 20, 16)).Against(Pivot.TopRight, 400, 200, margin: 8);

        Assert.Equal([new(-80, 0, 0), new(-50, 10, 0), new Vector3(80, 0, 0)], row.Children.Select(part => part.LocalPosition));
        Assert.Equal([new(0, 10, 0), new Vector3(-90, -22, 0)], column.Children.Select(part => part.LocalPosition));
        Assert.Equal(new(92, 62, 0), column.LocalPosition);
    }

    private SceneObject Open(SceneObject part)
    {
        // Keep.Local leaves the part's own position as it was built, now measured from the root.
        part.SetParent(root, Keep.Local);
        Frames(1);
        return part;
    }

    [Fact]
    public void AFullFieldKeepsItsTextClearOfTheCount()
    {
        SceneObject[] fields = [Kit.Field("Subject", 300, TextRule.LetterTitle), Kit.TextArea("Body", 300, 200, TextRule.LetterTitle)];
        foreach (SceneObject field in fields)
        {
            Open(field).Get<InputField>()!.Value = new('m', 40);
            Frames(1);
            Label text = field.Get<InputField>()!.Label!, count = field.FindObject("Count")!.Get<Label>()!;
            Area words = text.Bounds.Moved(text.Owner.LocalPosition.AsVector2()), number = count.Bounds.Moved(count.Owner.LocalPosition.AsVector2());
            Assert.Equal("40/40", count.Text);
            // Either is enough: the text ends left of the count, or stays wholly above it.
            Assert.True(words.Right <= number.Left || words.Bottom >= number.Top, $"{field.Name}: {words} and {number}");
        }
    }

    [Theory]
    [InlineData(KitSamples.Popup)]
    [InlineData(KitSamples.Storeroom)]
    [InlineData(KitSamples.Parts)]
    public void SamplesOpenWholeAndTheirTextsFit(string path)
    {
        Layouts.Register();
        SceneObject made = Templates.Create(path, root)!;
        // Long enough for a window to finish opening; the position and angles checked below must
        // be back at zero by then. Drawing comes before the checks, so that what it logs counts
        // too.
        Frames(100);
        Loop.Draw();
        Assert.Empty(logged);
        Assert.DoesNotContain(made.FindAll<Label>(), label => label.IsCut);
        Assert.DoesNotContain(made.FindAll<Sprite>(), sprite => sprite.SpriteName.Length > 0 && !GameSprites.Knows(sprite.SpriteName));
        Assert.Equal((Vector3.Zero, Vector3.Zero), (made.LocalPosition, made.LocalAngles));

        // The samples count taps on the last button they contain.
        Button last = made.FindAll<Button>()[^1];
        Vector2 at = Vector2.Transform(Vector2.Zero, InterfaceRoot.PlaceOf(last.Owner));
        Touch.Press(at);
        Touch.Release(at);
        Frames(1);
        Assert.Equal("Tapped 1 times.", made.Get<KitSamples.Window>()!.Message.Text);
    }

    [Fact]
    public void AWindowKnowsItsShieldItsContentsAndItsPanelsFromBackToFront()
    {
        UiWinSimpleNotification window = new();
        SceneObject made = Kit.Window(window, 580, 400, null, Kit.List("List", 300, 200),
            Kit.Button("Yes", 200, Tone.Leaf).At(0, -100).Into(out window.ButtonLabel)).Into(out window.TitleLabel);
        // One depth for the window is spread over its panels: the shield gets 300, the list's view
        // 301 and the front 302, so the later ones cover the earlier.
        window.WindowDepth = 300;
        Assert.Equal([(made, 300), (made.FindObject("View")!, 301), (made.Child("Front")!, 302)],
            window.PanelsInDepth.Select(panel => (panel.Owner, panel.Depth)));
        Assert.Equal("Title", window.TitleLabel.Owner.Parent!.Name);
        Assert.Equal("Yes", window.ButtonLabel.Owner.Parent!.Parent!.Name);
        Open(made);
        // This point is outside the window of 580 by 400, where the shield must catch the touch.
        Assert.Equal("Shield", Touch.ObjectAt(new(-350, 630))!.Name);

        Loop.Draw();
        // The sign outlives its window: after DestroyNow it is still drawn on its way up but no
        // longer catches touches. Ten frames later it must have removed itself from the root.
        window.PanelContents.Get<HangingSign>()!.PullUp();
        made.DestroyNow();
        Frames(5);
        Loop.Draw();
        Assert.NotEmpty(((HeadlessHost)Host.Current).Corners);
        Assert.Null(Touch.ObjectAt(Vector2.Zero));
        Frames(10);
        Assert.Empty(root.Children);
    }

    [Fact]
    public void AGaugeFollowsItsValueAndShowsForAMomentWhatWasLost()
    {
        SceneObject made = Open(Kit.Gauge("Life", 200, 20, Hue.Leaf).Into(out ProgressBar bar));
        Gauge gauge = made.Get<Gauge>()!;
        bar.Value = 1;
        Frames(30);
        Assert.Equal((1f, 0f), (gauge.Fill!.FillAmount, gauge.Lost!.FillAmount));
        // The fill glides down to the new value, while Lost stays at the old one for a moment and
        // is empty once all has settled.
        bar.Value = .25f;
        Frames(5);
        Assert.InRange(gauge.Fill.FillAmount, .3f, .9f);
        Assert.Equal(1, gauge.Lost.FillAmount);
        Frames(30);
        Assert.Equal((.25f, 0f), (gauge.Fill.FillAmount, gauge.Lost.FillAmount));
    }

    [Fact]
    public void AFaceGoesDownWithTheFingerAndComesBackAlsoWhenHidden()
    {
        SceneObject made = Open(Kit.Button("Yes", 200, Tone.Leaf, text: "Yes", icon: "coin")), face = made.Child("Face")!;
        Vector3 rest = face.LocalPosition;
        Touch.Press(Vector2.Zero);
        Frames(10);
        Assert.Equal(rest.Y - 5, face.LocalPosition.Y);
        // The finger is still down and no frame follows, so hiding must itself put the face back.
        // Otherwise it would be sunk when shown again.
        made.Active = false;
        Assert.Equal((rest, Vector3.One), (face.LocalPosition, face.LocalScale));
    }
}

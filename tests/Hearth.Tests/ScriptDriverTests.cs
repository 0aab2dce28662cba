/*
 * Runs small scripts through ScriptDriver against a scene built in the constructor, and checks
 * what they touch, how long they wait and how they fail. Two boxes are named Close, one under Root
 * and one in the mail window, so the path that a click leaves in Heard tells which one was tapped.
 * The tests go through Play, which starts a driver, steps Loop until it is done and hands it back
 * for its Failure to be read. Driver and test share the window, clock, notes and folder, which
 * xUnit builds anew for each case.
 */
using System.Text.Json;

namespace Hearth.Tests;

public sealed class ScriptDriverTests : EngineTest
{
    private readonly string folder = Directory.CreateTempSubdirectory("script").FullName;
    private readonly SceneObject window;
    private readonly StringWriter notes = new();
    private readonly SteppedClock clock = new(DateTimeOffset.UnixEpoch);

    private sealed class MailWindow : SceneComponent;

    private sealed class Mover : SceneComponent, IHearsDrag
    {
        public Vector2 Way;

        public void OnDrag(Vector2 delta) => Way += delta;
    }

    /// <summary>Picks as a game would, through a picture of 400 by 400 that lies at y = 300.</summary>
    private sealed class Picker(Camera camera, List<string> heard) : SceneComponent, IHearsTap
    {
        public void OnTap()
        {
            List<Hit> hits = [];
            // The view's middle lies at (0, 300) and the ray wants 0 to 1 across the picture, so a
            // touch at (100, 200) becomes (100, -100) / 400 + .5 = (.75, .25).
            Picking.Along(camera.ViewToRay((Touch.Position - new Vector2(0, 300)) / 400 + new Vector2(.5f)), 100, hits);
            heard.Add(hits.Count == 0 ? "nothing" : hits[0].Collider.Owner.Path);
        }
    }

    public ScriptDriverTests()
    {
        window = new("Mail(Clone)") { new MailWindow(), Box("Close", 100), new SceneObject("Text", 0, -300) { new Label { Text = "Letters" } } };
        _ = new SceneObject("Root") { new InterfaceRoot(), Box("Close", -200), window };
    }

    private SceneObject Box(string name, float x)
    {
        Button button = new() { ClickedFor = thing => Heard.Add(thing.Path) };
        return new SceneObject(name, x, 0) { new Sprite { Width = 50, Height = 50 }, new TouchBox(), button, new Mover() };
    }

    /// <summary>
    /// The frame limit must exceed the longest wait of a failing script: 60 seconds are 3600 frames
    /// at 60 a second, and 4000 leaves room for that. A failed script must be done and have quit
    /// too, so both are asserted here and Failure is left to the caller.
    /// </summary>
    private ScriptDriver Play(string script, int frames = 4000)
    {
        ScriptDriver driver = new("test", script.Split('\n'), folder, new Dictionary<string, ScriptMacro> { ["twice"] = line => [line, line] })
        {
            Clock = clock,
            WorldSurface = "View",
            Notes = notes,
            Opener = name => name == "Mail" ? () => window.Active = true : name == "Litter" ? () => GC.KeepAlive(new byte[5000]) : null,
        };
        driver.Start();
        for (int i = 0; i < frames && !driver.IsDone; i++) Loop.Step();
        Assert.True(driver.IsDone);
        Assert.True(Host.Current.HasQuit);
        return driver;
    }

    [Fact]
    public void AScriptWaitsTapsAndDrags()
    {
        window.Active = false;
        Scene.Find<InterfaceRoot>()!.Run(Open());
        ScriptDriver driver = Play("""
            # opens by itself after a while
            wait MailWindow 3
            tap "Mail"/Close
            tap Close
            drag MailWindow/Close -30 40
            """);
        Assert.Null(driver.Failure);
        Assert.Equal(["Root/Mail(Clone)/Close", "Root/Close"], Heard);
        Assert.Equal(new(-30, 40), window.Child("Close")!.Get<Mover>()!.Way);

        IEnumerator<Wait> Open()
        {
            yield return Wait.Seconds(1);
            window.Active = true;
        }
    }

    [Fact]
    public void AScriptHoldsExpectsSkipsAndExpandsMacros()
    {
        int framesDown = 0;
        Label label = window.Find<Label>()!;
        label.Owner.Name = "Two words";
        // The text turns to Held once the finger has been down for 120 frames, so the expect
        // proves that the hold lasted its 2 seconds. Colour marks and the line break do not hinder
        // the match with 'Held long'.
        Loop.FrameBegins += () => label.Text = (framesDown += Touch.IsDown ? 1 : 0) >= 120 ? "[ff0000]Held[-]\nlong" : "Letters";
        Assert.Null(Play("hold Close 2\nexpect \"Two words\" Held long\ntwice skip 1d2h 30m").Failure);
        Assert.InRange(framesDown, 120, 122);
        // One skip of 1d2h 30m is 26.5 hours, and the macro doubles the line, which gives 53.
        Assert.Equal(DateTimeOffset.UnixEpoch.AddHours(53), clock.Now);
    }

    [Fact]
    public void OfThingsInTheWorldTheOneThatAFingerCanReachIsTapped()
    {
        Camera camera = new() { Target = new(400, 400) };
        _ = new SceneObject("Eye", 0, 0, -20) { camera };
        SceneObject view = new("View", 0, 300) { new TextureWidget { Width = 400, Height = 400, Texture = camera.Target }, new TouchBox() };
        view.Add(new Picker(camera, Heard));
        view.SetParent(window.Parent, Keep.Local);
        // Three things are called Guest. The first stands outside the picture and the second
        // behind the Pillar, which is nearer to the camera at z = -20, so the tap must pass over
        // both and go to Free.
        Put("Outside", "Guest", new(50, 0, 0));
        Put("Hidden", "Guest", new(0, 0, 5));
        Put("Front", "Pillar", new(0, 0, -5));
        Put("Free", "Guest", new(5, 4, 0));
        Assert.Equal("test:2: tap Outside: no camera shows it.", Play("tap Guest\ntap Outside").Failure);
        Assert.Equal(["Free/Guest"], Heard);

        _ = new SceneObject("Shield", window) { new Sprite { Width = 900, Height = 1200, Depth = 9 }, new TouchBox() };
        Assert.Equal("test:1: tap Guest: 'Root/Mail(Clone)/Shield' lies over it.", Play("tap Guest").Failure);

        static void Put(string place, string name, Vector3 at) =>
            _ = new SceneObject(place, at.X, at.Y, at.Z) { new SceneObject(name) { new CapsuleCollider() } };
    }

    /// <summary>
    /// While the window is off, Mail/Close is missing but Root/Close is there, so 'unless' leaves
    /// the first tap out. After open both are there and Mail/Close goes first, which makes one tap
    /// in all.
    /// </summary>
    [Fact]
    public void AQuestionIsAnsweredOnlyWhenItIsAsked()
    {
        window.Active = false;
        Assert.Null(Play("gone Mail\ntap Mail/Close unless Close\nopen Mail\ntap Mail/Close unless Close").Failure);
        Assert.Equal(["Root/Mail(Clone)/Close"], Heard);
    }

    /// <summary>
    /// The note warm closes the first stretch, so calm counts just the second that follows it,
    /// about 60 frames. The array of 5000 bytes and its header, 5024 on a 64-bit runtime, then fall
    /// to untidy.
    /// </summary>
    [Fact]
    public void NotesTellWhatTheFramesBetweenThemHaveCost()
    {
        Play("wait 1\nnote warm\nwait 1\nnote calm\nopen Litter\nnote untidy");
        Assert.Matches(@"calm: .* frames=6\d .* allocated-bytes=0 .*\s+untidy: .* allocated-bytes=5\d\d\d ", notes.ToString());
    }

    /// <summary>
    /// The line under test follows a wait that succeeds, hence test:2, and the tap after it must
    /// not happen, so Heard stays empty. A number at the end of gone is its limit in seconds;
    /// without one it is 60. A macro's failure names the written line and then the expanded one.
    /// </summary>
    [Theory]
    [InlineData("wait Shop 1", "test:2: wait Shop 1: it has not come within 1 seconds.")]
    [InlineData("tap Text", "test:2: tap Text: it takes no touches.")]
    [InlineData("gone Mail", "test:2: gone Mail: it has not gone within 60 seconds.")]
    [InlineData("gone Mail 2", "test:2: gone Mail 2: it has not gone within 2 seconds.")]
    [InlineData("tap Shop unless Gate", "test:2: tap Shop unless Gate: neither has come within 60 seconds.")]
    [InlineData("expect Mail Letter", "test:2: expect Mail Letter: it says 'Letters'.")]
    [InlineData("twice tap Text", "test:2: twice tap Text: tap Text: it takes no touches.")]
    [InlineData("open Shop", "test:2: open Shop: there is no such thing.")]
    [InlineData("shot a.png", "test:2: shot a.png: there is no window to take a picture of.")]
    public void AFailureNamesLineAndReason(string line, string failure)
    {
        Assert.Equal(failure, Play($"wait Mail\n{line}\ntap Close").Failure);
        Assert.Contains(failure, Logged);
        Assert.Empty(Heard);
    }

    /// <summary>
    /// In 'gone Mail 2' the 2 is a limit, but here a thing called Page 2 exists, so the 2 belongs
    /// to the name and the limit stays at 60 seconds.
    /// </summary>
    [Fact]
    public void ANumberCanEndTheNameOfWhatIsToGo()
    {
        window.Find<Label>()!.Owner.Name = "Page 2";
        Assert.Equal("test:1: gone Page 2: it has not gone within 60 seconds.", Play("gone Page 2").Failure);
    }

    [Fact]
    public void WhatLiesUnderAShieldCannotBeTapped()
    {
        _ = new SceneObject("Shield", window) { new Sprite { Width = 900, Height = 900, Depth = 9 }, new TouchBox() };
        Assert.Equal("test:1: tap Close: 'Root/Mail(Clone)/Shield' lies over it.", Play("tap Close").Failure);
    }

    [Fact]
    public void AnUnknownCommandIsSaidAtOnce() =>
        Assert.Equal("test:2: 'press Close' is no command.", Assert.Throws<FormatException>(() => Play("tap Close\npress Close")).Message);

    [Fact]
    public void ADumpHoldsTheShownTree()
    {
        Play("dump tree.json");
        using JsonDocument tree = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(folder, "tree.json")));
        // Root's children are Close and the window, and the window's are Close and Text, so index
        // 1 taken twice leads to the label.
        JsonElement label = tree.RootElement[0].GetProperty("children")[1].GetProperty("children")[1];
        Assert.Equal(("Text", "Label", "Letters"), (Text("name"), Text("type"), Text("text")));
        Assert.Equal((0, -300, 1), (label.GetProperty("x").GetSingle(), label.GetProperty("y").GetSingle(), label.GetProperty("alpha").GetSingle()));

        string? Text(string name) => label.GetProperty(name).GetString();
    }
}

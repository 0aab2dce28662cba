/*
 * Checks the window that plays story scenes: when a line may be skipped, how portraits appear, and
 * what happens when a scene ends. Begin creates a scene whose two callbacks write into the calls
 * list together with the time scale of that moment, so tests can check their number, their order
 * and that time still stood. Line builds a script line from a short text such as "Bellamy Clang",
 * left figure first. Time is counted in frames, with Step playing one.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

public sealed class StoryPlayerTests : IDisposable
{
    private readonly PlayedGame game = new(patches: true);
    private readonly List<string> calls = [];

    public StoryPlayerTests()
    {
        game.StartOn("device");
        EnterAs("new");
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// With the same two people a line takes .6 seconds, and a new mood changes nothing in that.
    /// One who only leaves adds .2, one who is replaced .4, and two replaced together .6.
    /// </summary>
    [Theory]
    [InlineData("Bellamy Clang", .6f)]
    [InlineData("Bellamy:Glad Clang", .6f)]
    [InlineData("OldHob Clang", 1)]
    [InlineData("OldHob LuckyLou", 1.2f)]
    [InlineData("Bellamy None", .8f)]
    public void ALineWaitsForThoseWhoLeaveAndComeAndThenToBeRead(string next, float seconds)
    {
        UiWinStoryPlayer scene = Begin([Line("Bellamy Clang"), Line(next)]);
        Until(() => scene.CanSkip);
        scene.Skip();
        int frames = 0;
        // Taps on every frame, so a tap that took the line too early would show. The bound of 120
        // frames lets a scene that hangs fail in the range check instead of looping forever.
        for (; !scene.CanSkip && frames < 120; frames++)
        {
            scene.Skip();
            Step();
        }

        // At 60 frames a second, .6 allows .58 to .66, which is 35 to 39 frames.
        Assert.InRange(frames / 60f, seconds - .02f, seconds + .06f);
        Assert.Equal(Line(next).LeftPortraitName, scene.LeftPortrait.SpriteName);
        Assert.Equal(next.EndsWith("None"), scene.RightPortrait.SpriteName == "");
    }

    [Theory]
    [InlineData("painted")]
    [InlineData("failed")]
    [InlineData("skipped")]
    public void TheSheetComesWithItsFirstSpeakersAndNoTapBeforeThatTakesALine(string outcome)
    {
        Atlas portraits = Atlases.Find("UI_Tutorial")!;
        // Stands in for the real atlas under the same name. Its last callback throws in the
        // "failed" case, since the assertion there compares equal values.
        Atlases.Add(new(portraits.Name, name => portraits.Find(name), _ => Assert.NotEqual("failed", outcome)));
        Host usual = Host.Current;
        HeldWork painting = new();
        // The other host is set only while the scene is begun, so that the painting lands in the
        // held scheduler and other work keeps the usual one.
        Host.Current = new HeadlessHost { DataFolder = usual.DataFolder, Scheduler = painting };
        UiWinStoryPlayer scene = Begin([Line("Bellamy Clang"), Line("OldHob Clang")]);
        Host.Current = usual;
        for (int frame = 0; frame < 60; frame++)
        {
            scene.Skip();
            Step();
            Assert.Equal(0, scene.ScriptBg.Alpha);
        }

        if (outcome == "skipped")
        {
            // The scene ends before its painting does. Finishing that late must neither hold the
            // scene back nor run a callback again.
            scene.OnButtonClicked_SkipToNextPart();
            painting.Finish();
            Until(() => !scene.IsInStack);
            Play("wait 1");
            Assert.Equal(2, calls.Count);
            return;
        }

        painting.Finish();
        Until(() => scene.CanSkip);
        // Holds for a failed painting too. The first line is still the one shown, so none of the
        // sixty early taps was saved up.
        Assert.Equal((1, Line("Bellamy Clang").LeftPortraitName), (scene.ScriptBg.Alpha, scene.LeftPortrait.SpriteName));
    }

    [Fact]
    public void TheBackKeyTakesNoSceneAlongWithANoticeBelowIt()
    {
        UiWinSimpleNotification.CreateA1("News");
        Until(() => Stack.Peek()!.CurrentState == UiWindow.WindowState.Open);
        UiWinStoryPlayer scene = Begin([Line("Bellamy Clang")]);
        Until(() => scene.CanSkip);
        Play("key Escape");
        Assert.True(scene.IsInStack);
        MainQuestSteps.ReadScene();
        Dismiss("News");
        // Inner comes before outer, and both run while time still stands at 0.
        Assert.Equal(["inner at 0", "outer at 0"], calls);
    }

    [Theory]
    [InlineData("read")]
    [InlineData("skipped")]
    [InlineData("all closed")]
    [InlineData("taken along")]
    [InlineData("empty")]
    public void HoweverItEndsBothCallbacksRunOnceAndThenTimeGoesOn(string how)
    {
        UiWindow? below = how == "taken along" ? UiWinSimpleNotification.CreateA1("News") : null;
        UiWinStoryPlayer scene = Begin(how == "empty" ? [] : [Line("Bellamy Clang")]);
        Step();
        MainTopPanel.Instance.OnBuyGemClicked();
        // Takes away the notice under the scene, which has to end the scene along with it.
        if (below is not null) Stack.RemoveWindowFromStack(below);
        if (how == "read") MainQuestSteps.ReadScene();
        if (how == "skipped") Play("tap UiWinStoryPlayer/Skip");
        // A second skip while the scene is already closing; the callbacks must still run only
        // once.
        if (how == "skipped") scene.OnButtonClicked_SkipToNextPart();
        if (how == "all closed") Stack.CloseAllWindowStack();
        Assert.True(how != "all closed" || Stack.Count == 0);
        Until(() => !scene.IsInStack);
        Play("wait 1");
        Assert.Equal(["inner at 0", "outer at 0"], calls);
        // Checked after the callbacks, which saw a scale of 0: time runs and the buttons are free
        // only once the scene is over.
        Assert.Equal((1f, false), (GameTime.Scale, MainTopPanel.Instance.LockButtons));
    }

    [Fact]
    public void TallSpeakersGetSmallerWhereTheirTextBoxStandsHigh()
    {
        float usual = SizeOf("Amaris_03", raised: 0), raised = SizeOf("Amaris_03", raised: 215), low = SizeOf("Bellamy_01", raised: 215);
        Assert.Equal((1f, 1f), (usual, low));
        Assert.InRange(raised, .6f, .95f);

        float SizeOf(string figure, int raised)
        {
            StoryScriptSpec line = Line("Bellamy None");
            line.LeftPortraitName = "portrait_" + figure;
            UiWinStoryPlayer scene = Begin([line]);
            // Moved before the line is ready, so the portrait is sized for the raised box. The
            // scene is hidden and awaited at the end, so the next measurement starts without it.
            scene.PanelContents.LocalPosition = new(0, raised, 0);
            Until(() => scene.CanSkip);
            float size = scene.LeftPortrait.Owner.Parent!.LocalScale.X;
            scene.Hide();
            Until(() => !scene.IsInStack);
            return size;
        }
    }

    [Fact]
    public void ItLeavesWhatOthersHaveBegunMeanwhile()
    {
        UiWinStoryPlayer scene = Begin([Line("Bellamy Clang")]);
        Play("tap UiWinStoryPlayer/Skip");
        UiWinSimpleNotification.CreateA1("Hello");
        // Another owner slows time while the scene is closing. The scene may give back only its
        // own hold on time, so .5 has to remain.
        Game.TimeScaler.InsertExclusiveAtFirst(.5f, float.PositiveInfinity);
        Dismiss("Hello");
        Until(() => !scene.IsInStack);
        Step();
        Assert.Equal(.5f, GameTime.Scale);
    }

    private static StoryScriptSpec Line(string figures)
    {
        string[] names = [.. figures.Split(' ').Select(PortraitOf)];
        return new()
        {
            LeftPortraitName = names[0],
            RightPortraitName = names[1],
            IsSpeakerOnLeftSide = true,
            HeroNameLangId = "Npc_Bellamy_01",
            ScriptLangId = "Main_01_Open_1",
        };

        // "Bellamy" gives portrait_Bellamy_01 and "Bellamy:Glad" gives portrait_Bellamy_01_Glad,
        // while "None" stays as it is and leaves that side empty.
        static string PortraitOf(string figure) => figure.Split(':') switch
        {
            ["None"] => figure,
            [var name, var mood] => $"portrait_{name}_01_{mood}",
            _ => $"portrait_{figure}_01",
        };
    }

    private UiWinStoryPlayer Begin(List<StoryScriptSpec> lines)
    {
        UiWinStoryPlayer scene = UiWinStoryPlayer.Create(lines, () => calls.Add($"inner at {GameTime.Scale}"));
        scene.SetOuterCallBack(() => calls.Add($"outer at {GameTime.Scale}"));
        return scene;
    }

    /// <summary>Of a busy machine, which comes to it late.</summary>
    private sealed class HeldWork : TaskScheduler
    {
        private readonly List<Task> held = [];

        /// <summary>
        /// Runs the held tasks on the calling thread, so the test decides at which frame the
        /// painting is done.
        /// </summary>
        public void Finish() => held.ForEach(task => TryExecuteTask(task));

        protected override void QueueTask(Task task) => held.Add(task);

        /// <summary>
        /// Refusing to run inline keeps a waiting caller from carrying out the work before Finish.
        /// </summary>
        protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => false;

        protected override IEnumerable<Task> GetScheduledTasks() => held;
    }
}

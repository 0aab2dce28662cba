/*
 * Checks how pictures, atlases and text tables are taken from bundle files and given back, with
 * uses counted per bundle. The constructor swaps the host, turns on loading through bundles and
 * writes small bundles that the loaders then find on disk. A picture called Slow is not made until
 * slowMayEnd is set, so a test can act while a load is halfway. Most checks read Held, the
 * loader's own dump of cached bundles and their counts, and Finish and Until let the game run
 * until a condition holds.
 */
using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Quillmoor.Tests.ResourcesTests;

/// <summary>Bundles as files in the data folder, with pictures whose making the test can hold up.</summary>
public sealed class AssetLoadingTests : GameScene
{
    private readonly ConcurrentBag<string> made = [];
    private readonly ManualResetEventSlim slowMayEnd = new();

    public AssetLoadingTests()
    {
        // The maker for Slow blocks its thread. With the default scheduler, loading can go to pool
        // threads, so the test's own thread stays free to run frames and set the event.
        Host.Current = new HeadlessHost { DataFolder = Host.Current.DataFolder, Scheduler = TaskScheduler.Default };
        ResourceManager.LoadThroughAssetBundle = true;
        Bundle.MakeBy("blank", entry =>
        {
            if (entry.Name == "Slow") slowMayEnd.Wait();
            made.Add(entry.Name);
            return new Texture(4, 4) { Name = entry.Name };
        });
        foreach (string kind in (string[])[BundleNames.SkillIcon, BundleNames.ItemIcon])
            foreach (string name in (string[])["Fire", "Ice", "Slow"]) Write(kind, "blank", name);
    }

    private static TextureManager Skills => Game.SkillIconTextureResourceManager;

    /// <summary>The cached bundles with their uses.</summary>
    private static List<string> Held
    {
        // The loader tells its uses only through the log, so a handler collects the lines during
        // the dump and is taken off again. The bundle extension is cut from each line, which
        // leaves for example "skillicon_texture.slow: 3".
        get
        {
            List<string> lines = [];
            void Note(LogKind kind, string text, string stack) => lines.Add(text.Replace(Path.GetExtension(BundleNames.Of("", "a")), ""));
            Log.Written += Note;
            Game.AssetResourceLoader.DumpAllResourcesName();
            Log.Written -= Note;
            return lines;
        }
    }

    public override void Dispose()
    {
        // Set first, so that no maker is left waiting for a test that has ended early.
        slowMayEnd.Set();
        ResourceManager.LoadThroughAssetBundle = false;
        base.Dispose();
    }

    [Fact]
    public void WidgetsThatAskTogetherShareOnePictureUntilTheLastLetsGo()
    {
        UITexture[] widgets = [Widget(), Widget(), Widget()];
        FrameTask[] loads = [.. widgets.Select(widget => Skills.SetTexture(widget, "Slow"))];
        // All three uses are counted before the picture exists, so the later requests must have
        // joined the first load.
        Until(() => Held.SequenceEqual(["skillicon_texture.slow: 3"]));
        slowMayEnd.Set();
        Finish(loads);
        Texture picture = Assert.Single(widgets.Select(widget => widget.Texture!).Distinct());
        Assert.Single(made);

        // Each widget lets go in another way: by clearing and releasing, by taking another
        // picture, and by being destroyed. Slow's count goes from 3 to 1 with the first two, and
        // the picture is released with the third.
        widgets[0].Texture = null;
        widgets[0].ReleaseResource();
        Finish(Skills.SetTexture(widgets[1], "Ice"));
        Assert.Equal(["skillicon_texture.ice: 1", "skillicon_texture.slow: 1"], Held);
        Assert.False(picture.IsReleased);
        widgets[2].Owner.DestroyNow();
        Assert.True(picture.IsReleased);
    }

    [Theory]
    [InlineData("another picture", "Fire")]
    [InlineData("cleared", null)]
    [InlineData("destroyed", null)]
    [InlineData("stopped", null)]
    public void APictureThatComesTooLateIsGivenBack(string meanwhile, string? shown)
    {
        UITexture widget = Widget();
        FrameTask slow = Skills.SetTexture(widget, "Slow");
        // Waits until the load holds its bundle; otherwise the interruption could come before
        // there is anything to give back.
        Until(() => Held.Count == 1);
        Assert.False(NothingIsPending());
        if (meanwhile == "another picture") Finish(Skills.SetTexture(widget, "Fire"));
        else if (meanwhile == "cleared") widget.Texture = null;
        else if (meanwhile == "destroyed") widget.Owner.DestroyNow();
        else slow.Stop();

        slowMayEnd.Set();
        // A stopped load must count as done too, or this would never end.
        Finish(slow);
        Assert.Equal(shown, widget.Texture?.Name);
        Assert.DoesNotContain(Held, line => line.Contains("slow"));
        Assert.True(NothingIsPending());
    }

    [Theory]
    [InlineData("Missing")]
    [InlineData("Damaged")]
    [InlineData("FIRE")]
    public void APictureThatCannotBeHadShowsNothingAndLocksNoWindow(string name)
    {
        File.WriteAllText(AssetResourceLoader.GetAssetPathName(ResourceManager.GetSkillIconTextureAssetName("Damaged")), "HRTH");
        UITexture widget = Widget();
        // Ice comes first, so that an empty Held also proves that the failed request gave back the
        // picture shown before.
        Finish(Skills.SetTexture(widget, "Ice"));
        Finish(Skills.SetTexture(widget, name));
        Assert.Null(widget.Texture);
        Assert.Empty(Held);
        Assert.True(NothingIsPending());
    }

    [Fact]
    public void ItemIconsStayUntilTheLastWindowHasClosed()
    {
        UITexture widget = Widget();
        // One widget asks three times, and the uses it has moved on from stay counted: Ice 1, Fire
        // 2. Emptying the pool takes one from each, which leaves only the Fire that is still
        // shown.
        foreach (string name in (string[])["Ice", "Fire", "Fire"]) Finish(Game.ItemIconTextureResourceManager.SetTexture(widget, name));
        Assert.Equal(["itemicon_texture.fire: 2", "itemicon_texture.ice: 1"], Held);
        Game.TextureResourceCacheRemoveReservationPool.ReleaseAll();
        Frames(2);
        Assert.Equal(["itemicon_texture.fire: 1"], Held);
        Assert.False(widget.Texture!.IsReleased);
    }

    [Fact]
    public void AnEventsAtlasComesAndGoesWithItsEventAndComesAgain()
    {
        const string summer = "UI_SummerEvent";
        Write(BundleNames.Prefab, "atlas", summer);
        AtlasLoader atlases = Game.ResourceManager.AtlasLoader;
        int calls = 0;
        // The second false checks that nothing is given back twice, and the second true that the
        // atlas can be loaded again after its release.
        foreach (bool runs in (bool[])[true, false, false, true, false])
        {
            Inn.SetSummer(runs);
            // Two reloads overlap, yet the bundle may be counted only once. Only the first has a
            // callback, hence five calls for five rounds.
            Finish(atlases.ReloadEventAtlas(() => calls++), atlases.ReloadEventAtlas(null));
            Assert.Equal(runs ? ["prefab.ui_summerevent: 1"] : [], Held);
            Assert.Equal(runs, atlases.GetAtlas(summer) is not null);
            Assert.Same(atlases.GetAtlas(summer), Atlases.Find(summer));
        }

        Assert.Equal(5, calls);
    }

    [Fact]
    public void TheDownloadedKitIsTheOneThatIsPaintedAlready()
    {
        foreach (string name in (string[])["Kit", "UI_Tutorial"]) Write(BundleNames.Prefab, "atlas", name);
        // Fetched before the load, so that the last check compares instances: widgets that already
        // hold this atlas must not be left with an outdated one.
        Atlas? kit = Atlases.Find("Kit");
        Inn.Finish(Game.ResourceManager.AtlasLoader.LoadAtlasAssetsCoroutine());
        Assert.True(AtlasLoader.IsUiReady);
        Assert.Same(kit, Game.ResourceManager.AtlasLoader.GetAtlas("Kit"));
    }

    [Fact]
    public void TablesThatWereBeingReadAtARestartDoNotCountForTheNextLoad()
    {
        string[] names = [.. Enumerable.Range(0, 400).Select(number => "Table" + number)];
        foreach (string name in names) Write(BundleNames.Text, "text", name);
        TextAssetManager tables = TextAssetManager.Instance;
        for (int round = 0; round < 20; round++)
        {
            // The first load is stopped with reads possibly still under way. If those raised the
            // new load's count, the target would be reached while tables are still missing. It
            // depends on timing, hence 400 tables and twenty rounds.
            tables.PreLoadAsset().Stop();
            FrameTask load = tables.PreLoadAsset();
            // Waits for the counts and not for the task, because the counts are what is being
            // tested.
            Until(() => tables.LoadCurrentCount >= tables.LoadTargetCount);
            Assert.All(names, name => Assert.NotNull(tables.Find(name)));
            Finish(load);
        }
    }

    private static void Write(string prefix, string kind, string name)
    {
        Bundle bundle = new(BundleNames.Of(prefix, name), [new(kind, name, [])]);
        using FileStream file = File.Create(AssetResourceLoader.GetAssetPathName(bundle.Name));
        bundle.Write(file);
    }

    /// <summary>
    /// Starts a new wait and looks at it at once, so it is true only if that wait had nothing to
    /// wait for.
    /// </summary>
    private static bool NothingIsPending() => Game.Run(Game.TextureResourceAllocationPendingList.WaitForAllAllocationDone()).IsDone;

    private static void Finish(params FrameTask[] tasks) => Until(() => tasks.All(task => task.IsDone));

    /// <summary>
    /// The compiler fills in the source text of the condition, which goes to Inn.Finish along with
    /// the steps.
    /// </summary>
    private static void Until(Func<bool> isSo, [CallerArgumentExpression(nameof(isSo))] string text = "")
    {
        Inn.Finish(Steps(), text);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(isSo);
        }
    }

    private UITexture Widget() => new SceneObject("Icon", Table).Add<UITexture>();
}

namespace Quillmoor.Tests;

/// <summary>The main scene without its title, and a place for widgets in front of everything.</summary>
public abstract class GameScene : IDisposable
{
    /// <summary>Frames after which a window is open and has dropped.</summary>
    protected const int Opened = 20;

    private const int HalfASecond = 30;

    protected GameScene()
    {
        Game.GlobalObjects.GameInitializer.TitleScreen?.DestroyNow();
        MainUiConnector.Instance.LoadingScreen.Hide();
        Table = new SceneObject("Table", MainUiConnector.Instance.UiRoot) { new Panel { Depth = 5000 } };
    }

    protected static ItemGenSpecManager Items => Game.ItemGenSpec;

    protected static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    protected static AccountData Account => Game.PlayerData.AccountData;

    protected Inn World { get; } = new();

    protected SceneObject Table { get; }

    public virtual void Dispose()
    {
        World.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Two fingers tap twice in every frame, wherever the thing is or was last.</summary>
    internal static void Hammer(SceneObject thing, int frames)
    {
        Vector2 at = PlaceOf(thing);
        for (int i = 0; i < frames; i++)
        {
            if (thing.Exists()) at = PlaceOf(thing);
            for (int tap = 0; tap < 2; tap++)
            {
                Touch.Press(at, 0);
                Touch.Press(at, 1);
                Touch.Release(at, 0);
                Touch.Release(at, 1);
            }

            Frames();
        }
    }

    /// <summary>Pictures are made on other threads, so no number of frames is sure to bring them.</summary>
    protected static void AwaitPictures() => Inn.Finish(Game.TextureResourceAllocationPendingList.WaitForAllAllocationDone());

    protected static Vector2 PlaceOf(SceneObject thing) => Vector2.Transform(Vector2.Zero, InterfaceRoot.PlaceOf(thing));

    /// <summary>What something says in the course of some frames, without repetitions.</summary>
    protected static string Watch(Func<string> read, int frames, char between = ' ')
    {
        List<string> seen = [];
        for (int i = 0; i < frames; i++, Frames())
            if (read() is var now && seen.LastOrDefault() != now) seen.Add(now);
        return string.Join(between, seen);
    }

    protected SceneObject Put(SceneObject part, int frames = 1)
    {
        part.SetParent(Table, Keep.Local);
        Frames(frames);
        return part;
    }

    protected static void Frames(int count = 1)
    {
        for (int i = 0; i < count; i++) Loop.Step();
    }

    /// <summary>Not as the second half of a double click.</summary>
    protected static void Tap(SceneObject thing)
    {
        for (int i = 0; i < HalfASecond && Touch.HearerAt(PlaceOf(thing)) is null; i++) Frames();
        Vector2 at = PlaceOf(thing);
        Touch.Press(at);
        Touch.Release(at);
        Frames();
    }

    /// <summary>Sprites and texts that can be seen, from back to front.</summary>
    protected static List<string> Seen(SceneObject thing) =>
        [.. thing.FindAll<Widget>().Select(widget => widget switch
        {
            Sprite sprite => sprite.SpriteName,
            Label label => label.Text,
            TextureWidget { Texture: not null } picture => "(" + picture.Texture.Name + ")",
            _ => "",
        }).Where(text => text.Length > 0)];
}

/*
 * Base of the tests that put widgets into the main scene without playing a game. Its constructor
 * runs before that of a derived class, which can therefore already build on Table. Input goes
 * through Touch and takes effect as Loop steps, so the helpers step the frames themselves.
 */
using System.Numerics;
using Hearth;
using Orvane.Base.Common.Items;
using Quillmoor.Tests.World;

namespace Quillmoor.Tests.UI2;

/// <summary>The main scene without its title, and a place for widgets in front of everything.</summary>
public abstract class GameScene : IDisposable
{
    private readonly Inn inn = new();

    protected GameScene()
    {
        // Field initializers run before this body, so inn is already there when Game is first
        // used.
        Game.GlobalObjects.GameInitializer.TitleScreen?.DestroyNow();
        Table = new SceneObject("Table", MainUiConnector.Instance.UiRoot) { new Panel { Depth = 5000 } };
    }

    protected static GameInstance Game => GameInstance.Instance;

    protected static ItemGenSpecManager Items => Game.ItemGenSpec;

    protected SceneObject Table { get; }

    public virtual void Dispose()
    {
        inn.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Frames(int count = 1)
    {
        for (int i = 0; i < count; i++) Loop.Step();
    }

    protected static void Tap(SceneObject thing)
    {
        // The thing's own origin, which is not its middle if its pivot lies elsewhere.
        Vector2 at = Vector2.Transform(Vector2.Zero, InterfaceRoot.PlaceOf(thing));
        Touch.Press(at);
        // Press and release fall into the same frame, and the one step after them lets the tap
        // take effect.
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

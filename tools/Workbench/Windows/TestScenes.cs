/*
 * Opens one of three test tools in a window of its own, with art from the built-in bundles.
 * Skills, Clips and Memory each hand Open a scene to build and a way to choose a body by name.
 * Open prepares the loader and a passing data folder, runs the window, and turns logged errors
 * into the exit code.
 */
using Hearth.Desktop;
using Quillmoor.Art;
using Quillmoor.Art.Bundles;

namespace Quillmoor.Workbench;

/// <summary>Opens the skill test, the animation viewer and the memory test. They need no server: the art comes straight from its recipes.</summary>
public static class TestScenes
{
    private const int Seed = 1;

    public static int Skills(string[] arguments) => Open("Skills", arguments, CharacterSkillControl.Build, ChooseHero);

    public static int Clips(string[] arguments) =>
        Open("Clips", arguments, CharacaterAnimationControl.Build, body => Scene.Find<CharacaterAnimationControl>()!.AddBody(body));

    /// <summary>
    /// Any name among the arguments makes this throw; only a script may be given.
    /// </summary>
    public static int Memory(string[] arguments) =>
        Open("Memory", arguments, MemoryTest.Build, _ => throw new ArgumentException("Bodies are chosen in the window."));

    private static IEnumerator<Wait> ChooseHero(string name)
    {
        yield return Wait.Frame;
        Scene.Find<CharacterSkillControl>()!.heroControl.SelectHero(Game.HeroSpec.HeroList.Find(hero => hero.UniqueName == name)
            ?? throw new ArgumentException($"No hero is called {name}."));
    }

    private static int Open(string title, string[] arguments, Func<SceneObject> tool, Func<string, IEnumerator<Wait>> choose)
    {
        string? script = arguments is [.., "--script", string file] ? file : null;
        // The last two arguments are the option and its file; what stands before them are names of
        // bodies.
        string[] names = script is null ? arguments : arguments[..^2];
        bool hasFailed = false;
        Log.Written += (kind, text, stack) =>
        {
            // One error is enough for exit code 1, however the run goes on. Play reports a failed
            // script through Log.Error, so that counts too.
            hasFailed |= kind >= LogKind.Error;
            Console.Error.WriteLine($"{kind}: {text}\n{stack}".TrimEnd());
        };
        Launch.Seed = Seed;
        // Set before the window runs, since Start already builds scenes. Bundles are found by
        // name, and an unknown name gives null instead of throwing.
        AssetResourceLoader.BuiltIn =
            GameBundles.All(Path.Combine(AppContext.BaseDirectory, "content", "tables")).ToDictionary(bundle => bundle.Name).GetValueOrDefault;
        DirectoryInfo data = Directory.CreateTempSubdirectory("workbench-");
        (int, int)? size = script is null ? null : (InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight);
        DesktopHost.Run(Start, new() { Title = title, Size = size, DataFolder = data.FullName });
        data.Delete(recursive: true);
        return hasFailed ? 1 : 0;

        void Start()
        {
            Artwork.Register();
            Layouts.Register();
            // The tool must stand before the names are chosen, because choosing looks up its
            // control in the scene.
            MainScene.BuildAround(tool);
            foreach (string name in names) Game.Run(choose(name));
            if (script is not null) Game.Run(Play(script));
        }
    }

    private static IEnumerator<Wait> Play(string file)
    {
        yield return Wait.For(ReadyMadeGame.Play(file, File.ReadAllLines(file), Log.Error));
        // Follows a failed script as well, so a scripted run ends by itself; without a script the
        // window stays open.
        Host.Current.Quit();
    }
}

using Hearth;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Workbench;

/// <summary>Opens one window after the other on the account "late", and then the pages with the parts of the kit.</summary>
public sealed class WindowPictures : SceneComponent
{
    private const float SecondsToRest = 1.3f;
    private const int PageDepth = 1000;

    private static string folder = "", problem = "";
    private static string[] words = [];

    public static int Run(string[] arguments)
    {
        if (arguments.Length == 0) return 2;
        folder = Directory.CreateDirectory(arguments[0]).FullName;
        words = [.. arguments[1..].Where(word => !Enum.IsDefined(typeof(LanguageType), word))];
        Launch.Language = arguments[1..].Except(words).Select(Enum.Parse<LanguageType>).DefaultIfEmpty(LanguageType.English).First();
        ReadyMadeGame.Run("Windows", Start);
        if (problem.Length > 0) Console.Error.WriteLine(problem);
        return problem.Length > 0 ? 1 : 0;
    }

    protected override void Started() => Run(EnterAndTakeAll());

    private static void Start() =>
        _ = new SceneObject("Pages", MainUiConnector.Instance.UiRoot) { new Panel { Depth = PageDepth / 2 }, new WindowPictures() };

    private static bool IsWanted(string name) => words.Length == 0 || words.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));

    private static IEnumerator<Wait> Take(string name)
    {
        yield return Wait.RealSeconds(SecondsToRest);
        yield return Wait.For(ReadyMadeGame.TakePicture(Path.Combine(folder, $"{name.Replace('/', '-')}.{Launch.Language}.png"), Fail));
    }

    private static void Fail(string failure) => problem = failure;

    private IEnumerator<Wait> EnterAndTakeAll()
    {
        yield return Wait.For(ReadyMadeGame.Play("windows", ["account late", "wait 1"], Fail));
        if (problem.Length == 0) yield return Wait.For(TakeAll());
        Host.Current.Quit();
    }

    private IEnumerator<Wait> TakeAll()
    {
        foreach ((string name, Action open) in WindowSamples.All.Where(sample => IsWanted(sample.Key)))
        {
            open();
            yield return Wait.For(Take(name));
            WindowSamples.Clear();
            yield return Wait.Until(() => MainUiConnector.Instance.UiRoot.Find<UiSystemMessageBase>() is null);
        }

        Owner.Add(Kit.Picture("Evening", 0, 0, "white", InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight, Color.Of(0x6A4A7A)));
        foreach (string path in KitSamples.Pages.Where(IsWanted))
        {
            SceneObject made = Templates.Create(path, Owner)!;
            int depth = PageDepth;
            foreach (Panel panel in made.FindAll<Panel>(inactive: true)) panel.Depth = depth++;
            yield return Wait.For(Take(path));
            made.DestroyNow();
        }
    }
}

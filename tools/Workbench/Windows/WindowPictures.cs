using Hearth;
using Hearth.Desktop;
using Quillmoor.Art;

namespace Quillmoor.Workbench;

/// <summary>Opens one layout after the other. A text that the game would fill in shows the name of its object.</summary>
public sealed class WindowPictures : SceneComponent
{
    private const float SecondsToRest = 1.3f;
    private static string folder = "", problem = "";
    private static string[] paths = [];

    public static int Run(string[] arguments)
    {
        if (arguments.Length == 0) return 2;
        Layouts.Register();
        folder = Directory.CreateDirectory(arguments[0]).FullName;
        string[] words = arguments[1..];
        paths = [.. Templates.Paths.Where(path => words.Length == 0 || words.Any(word => path.Contains(word, StringComparison.OrdinalIgnoreCase))).Order()];
        Log.Written += (kind, text, _) => Console.WriteLine($"{kind}: {text}");
        DesktopHost.Run(Start, new() { Title = "Windows", Size = (InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight), DataFolder = folder });
        if (problem.Length > 0) Console.Error.WriteLine(problem);
        return problem.Length > 0 ? 1 : 0;
    }

    protected override void Started() => Run(TakeAll());

    private static void Start()
    {
        Artwork.Register();
        Scene.Build(() => new SceneObject("Interface") { new InterfaceRoot(), new WindowPictures() });
    }

    private IEnumerator<Wait> TakeAll()
    {
        SceneObject back = new("Background", Owner);
        back.Add(new Sprite { SpriteName = "white", Width = InterfaceRoot.ReferenceWidth, Height = InterfaceRoot.ReferenceHeight, Color = Color.Of(0x6A4A7A) });
        foreach (string path in paths)
        {
            if (Templates.Create(path, Owner) is not { } made) continue;
            int depth = 1;
            foreach (Panel panel in made.FindAll<Panel>(inactive: true)) panel.Depth = depth++;
            foreach (Label label in made.FindAll<Label>())
                if (label.Text.Length == 0) label.Text = NameOf(label.Owner);

            yield return Wait.RealSeconds(SecondsToRest);
            string file = Path.Combine(folder, path.Replace('/', '-') + ".png");
            bool isTaken = false;
            Host.Current.Capture(picture =>
            {
                isTaken = true;
                if (picture is not null) File.WriteAllBytes(file, picture);
                else problem = $"No picture of '{path}' could be taken.";
            });
            yield return Wait.Until(() => isTaken);
            Console.WriteLine(file);
            made.DestroyNow();
        }

        Host.Current.Quit();
    }

    private static string NameOf(SceneObject thing) => thing.Name is "Label" or "Text" or "Face" ? NameOf(thing.Parent!) : thing.Name;
}

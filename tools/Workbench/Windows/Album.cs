namespace Quillmoor.Workbench;

/// <summary>A folder of pictures of the running game, in one language: of everything, or of what some words name.</summary>
internal sealed class Album
{
    private readonly string folder;
    private readonly string[] words;

    private Album(string[] arguments)
    {
        folder = Directory.CreateDirectory(arguments[0]).FullName;
        words = [.. arguments[1..].Where(word => !Enum.IsDefined(typeof(LanguageType), word))];
        Launch.Language = arguments[1..].Except(words).Select(Enum.Parse<LanguageType>).DefaultIfEmpty(LanguageType.English).First();
    }

    public string Problem { get; private set; } = "";

    /// <param name="arguments">A folder, a language and parts of names; the last two may be missing.</param>
    /// <param name="begin">Runs when the title stands, and must end the game.</param>
    /// <returns>The tool's exit code.</returns>
    public static int Fill(string title, string[] arguments, Action<Album> begin)
    {
        if (arguments.Length == 0) return 2;
        Album album = new(arguments);
        ReadyMadeGame.Run(title, () => begin(album));
        if (album.Problem.Length == 0) return 0;
        Console.Error.WriteLine(album.Problem);
        return 1;
    }

    public void Fail(string problem) => Problem = problem;

    public bool Wants(string name) => words.Length == 0 || words.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));

    /// <summary>Takes a picture of the whole window when everything that it shows has been loaded.</summary>
    public IEnumerator<Wait> Take(string name)
    {
        string file = Path.Combine(folder, $"{name.Replace('/', '-')}.{Launch.Language}.png");
        yield return Wait.For(Game.TextureResourceAllocationPendingList.WaitForAllAllocationDone());
        bool isTaken = false;
        Host.Current.Capture(picture =>
        {
            isTaken = true;
            if (picture is not null) File.WriteAllBytes(file, picture);
            else Fail($"{file} could not be taken.");
        });
        yield return Wait.Until(() => isTaken);
        Console.WriteLine(file);
    }
}

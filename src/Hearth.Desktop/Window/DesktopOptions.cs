namespace Hearth.Desktop;

/// <summary>What the program may ask of its window. Everything has a sensible default.</summary>
public sealed record DesktopOptions
{
    /// <summary>Title of the window, and name of the folder for the game's files.</summary>
    public string Title { get; init; } = "Hearth";

    /// <summary>Paints the picture in its title bar, so many pixels wide and high.</summary>
    public Func<int, Picture>? Icon { get; init; }

    /// <summary>By default a folder among the user's local data.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Pixels; by default as large as the screen allows.</summary>
    public (int Width, int Height)? Size { get; init; }

    /// <summary>Two letters; by default the device's.</summary>
    public string? Language { get; init; }

    /// <summary>Plays instead of a person; the program ends with it.</summary>
    public ScriptDriver? Script { get; init; }

    /// <summary>By default the program's own and those of the system.</summary>
    public IEnumerable<string>? FontFolders { get; init; }

    /// <summary>Off: a picture is shown as soon as it is drawn, as measurements need it.</summary>
    public bool WaitsForScreen { get; init; } = true;
}

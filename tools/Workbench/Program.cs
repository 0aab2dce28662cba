/*
 * Starts the tool that the first argument names and gives it the remaining ones; its result
 * becomes the exit code. The table Commands serves both the lookup and the help, so a new tool
 * needs just one entry there.
 */
using Quillmoor.Workbench.Gallery;
using Quillmoor.Workbench.Sheets;

namespace Quillmoor.Workbench;

public static class Program
{
    /// <summary>
    /// Usage is printed after the word "workbench", so it has to begin with the command's own key.
    /// </summary>
    private sealed record Command(string Usage, Func<string[], int> Run);

    /// <summary>
    /// The keys are compared exactly, so "Icon" doesn't find "icon".
    /// </summary>
    private static readonly Dictionary<string, Command> Commands = new()
    {
        ["windows"] = new("windows OUT_FOLDER [Spanish] [parts of names]   opens windows and takes their pictures", WindowPictures.Run),
        ["scenes"] = new(
            "scenes OUT_FOLDER [Spanish] [parts of names]   plays the scenes of the story and takes a picture of every line", ScenePictures.Run),
        ["gallery"] = new(
            "gallery [--pictures OUT_FOLDER] [--half] [--no-fonts] [parts of names]   shows every widget, tween, clip, effect and material",
            GalleryWindow.Run),
        ["skills"] = new("skills [HERO] [--script FILE]   lets any hero or monster use its skills on a foe, without a server", TestScenes.Skills),
        ["clips"] = new("clips BODY [--script FILE]   plays the clips of a body", TestScenes.Clips),
        ["memory"] = new("memory [--script FILE]   makes, removes and unloads bodies, and shows how the memory moves", TestScenes.Memory),
        ["developer"] = new(
            "developer [new | mid | late] [--script FILE]   plays a ready-made account with counters, profilers and memory tests", DeveloperGame.Run),
        ["chat"] = new("chat [ADDRESS | own]   sends the two echoes to a chat server; without an address, to port 8383 here", ChatEcho.Run),
        ["sheets"] = new("sheets OUT_FOLDER [names]   paints contact sheets of the game's art", ContactSheets.Run),
        ["stages"] = new("stages OUT_FOLDER [parts of names]   paints stages as a fight shows them", StageSheets.Run),
        ["portraits"] = new(
            "portraits OUT_FOLDER [half] [parts of names]   paints all who speak in the story, or others, in every mood", PortraitSheets.Run),
        ["icon"] = new("icon FILE.ico   writes the program's icon for Windows", IconFile.Run),
        ["sounds"] = new("sounds OUT_FOLDER [parts of names]   writes the game's sounds as files, with a picture of them", SoundFiles.Run),
    };

    public static int Main(string[] arguments)
    {
        // "--help" counts at any place: "sheets out --help" prints the list and paints nothing.
        bool wantsHelp = arguments.Length == 0 || arguments.Contains("--help");
        // The name is cut off first: "icon a.ico" calls IconFile.Run with "a.ico" alone.
        if (!wantsHelp && Commands.TryGetValue(arguments[0], out Command? command)) return command.Run(arguments[1..]);
        foreach (Command known in Commands.Values) Console.WriteLine("workbench " + known.Usage);
        // Help that was asked for, or a call without arguments, is a success with 0; an unknown
        // name gives 2, as wrong arguments do in IconFile and ContactSheets.
        return wantsHelp ? 0 : 2;
    }
}

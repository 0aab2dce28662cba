/*
 * Turns script texts into Tactics objects and hands them to a TacticsSpecManager. LoadFromFiles
 * takes one name at a time; LoadFromTextAsset sorts that text into meta lines, labels and
 * statements with Collect, applies the meta lines, adds the included texts, and only then builds
 * each statement through TacticsKeywords. The order matters because an action may jump to a label
 * that stands further down or in an include.
 */
using System.Reflection;

namespace Quillmoor;

/// <summary>Reads scripts. A mistake is logged and costs that one file.</summary>
public static class TacticsSpecLoader
{
    private const string Folder = "Tactics/";

    /// <summary>The texts of content/tactics by their names; they are built into the game.</summary>
    public static Dictionary<string, string> ReadBuiltInFiles()
    {
        Assembly game = typeof(TacticsSpecLoader).Assembly;
        Dictionary<string, string> files = [];
        // The folder is cut from the key, so "Tactics/Foo" is stored as "Foo"; scripts and their
        // includes are looked up by that short name.
        foreach (string resource in game.GetManifestResourceNames().Where(name => name.StartsWith(Folder, StringComparison.Ordinal)))
        {
            using StreamReader reader = new(game.GetManifestResourceStream(resource)!);
            files[resource[Folder.Length..]] = reader.ReadToEnd();
        }

        return files;
    }

    public static void LoadFromFiles(TacticsSpecManager manager, IReadOnlyDictionary<string, string> files)
    {
        foreach (string name in files.Keys)
        {
            // Catches what the parsing throws, such as an unknown include, a meta line without its
            // value or a bad number, so the loop goes on with the next file.
            try
            {
                if (LoadFromTextAsset(name, files) is { } tactics) manager.Register(tactics);
            }
            catch (Exception problem)
            {
                LogFailure(name, problem.Message);
            }
        }
    }

    /// <summary>Null for a header, and for a script with a statement that can't be built.</summary>
    public static Tactics? LoadFromTextAsset(string name, IReadOnlyDictionary<string, string> files)
    {
        Tactics tactics = new(name);
        Dictionary<string, int> labels = [];
        List<string> statements = [], includes = [];
        // The script's own statements are all collected before the first include, so evaluation
        // from index 0 begins with them.
        foreach (string meta in Collect(files[name], labels, statements)) Load_MetaCommands(tactics, meta, includes);
        if (tactics.FileType == TacticsFileType.Header) return null;
        // The meta lines of an included text are dropped: its settings don't count, and its own
        // includes are not followed. A label that occurs twice keeps the later place.
        foreach (string include in includes) Collect(files[include], labels, statements);

        foreach (string statement in statements)
        {
            TacticsLexer lexer = TacticsLexer.CreateFrom(statement);
            // Both halves read from the same lexer, so the condition must come first and leave it
            // at the action's keyword.
            if (CreateCondition(lexer) is not { } condition || TacticsKeywords.CreateAction(labels, lexer) is not { } action)
            {
                LogFailure(name, $"This can't be read: {statement}");
                return null;
            }

            tactics.AddStatement(new(condition, action));
        }

        return tactics;
    }

    /// <summary>Reads one condition with its arguments. Null, after a line in the log, if there is no such.</summary>
    public static TacticsConditionBase? CreateCondition(TacticsLexer lexer) => TacticsKeywords.CreateCondition(lexer);

    private static void LogFailure(string name, string reason) => DebugPellix.LogError($"[Tactics] Failed to load : {name}. {reason}");

    /// <summary>Adds the labels and statements of a text to those collected so far, and gives its meta lines.</summary>
    private static List<string> Collect(string text, Dictionary<string, int> labels, List<string> statements)
    {
        List<string> metaLines = [];
        foreach (string line in text.Split(['\r', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.StartsWith('#')) continue;
            if (line.StartsWith('>')) metaLines.Add(line);
            else if (line.EndsWith(':')) labels[line[..^1]] = statements.Count;
            else statements.Add(line);
        }

        return metaLines;
    }

    private static void Load_MetaCommands(Tactics tactics, string line, List<string> includes)
    {
        // ">ReevaluationInS, 0.5" gives two pieces, and only the second is read as the value. An
        // unknown command is logged, but the script still loads.
        string[] pieces = line.Split([',', ' ', '\t'], StringSplitOptions.RemoveEmptyEntries);
        switch (pieces[0])
        {
            case ">Name" or ">Desc": break;
            case ">ReevaluationInS": tactics.ReevaluationInS = float.Parse(pieces[1], CultureInfo.InvariantCulture); break;
            case ">SuccessType": tactics.SuccessType = Enum.Parse<TacticsReturn>(pieces[1]); break;
            case ">StandType": tactics.StandType = Enum.Parse<ActorStandType>(pieces[1]); break;
            case ">FileType": tactics.FileType = Enum.Parse<TacticsFileType>(pieces[1]); break;
            case ">Include": includes.Add(pieces[1]); break;
            default: DebugPellix.LogError($"[Tactics] {tactics.UniqueName} : unrecognized metacommand({pieces[0]})"); break;
        }
    }
}

namespace Quillmoor;

public enum TacticsFileType { Normal, Header }

public sealed record TacticsStatement(TacticsConditionBase Condition, TacticsActionBase Action);

/// <summary>A loaded script, shared by all who follow it. The format is described in docs/tactics.md.</summary>
public sealed class Tactics(string uniqueName)
{
    private readonly List<TacticsStatement> statements = [];

    public string UniqueName { get; } = uniqueName;

    /// <summary>The pause between two decisions.</summary>
    public float ReevaluationInS { get; internal set; }

    /// <summary>What an action reports when all of its procedures have succeeded.</summary>
    public TacticsReturn SuccessType { get; internal set; }

    public ActorStandType StandType { get; internal set; }

    public TacticsFileType FileType { get; internal set; }

    public IReadOnlyList<TacticsStatement> Statements => statements;

    public int StatementCount => statements.Count;

    /// <summary>Null past the end.</summary>
    public TacticsStatement? GetAt(int index) => index < statements.Count ? statements[index] : null;

    internal void AddStatement(TacticsStatement statement) => statements.Add(statement);
}

namespace Quillmoor;

/// <summary>Hands out the words of one statement. Reading a missing or malformed number or name throws, which drops the script.</summary>
public sealed class TacticsLexer
{
    private static readonly char[] Separators = [',', ' ', '\t', '(', ')'];

    private readonly string[] tokens;
    private int tokenIndex;

    private TacticsLexer(string[] tokens) => this.tokens = tokens;

    public bool HasToken => tokenIndex < tokens.Length;

    public string PeekToken => HasToken ? tokens[tokenIndex] : "";

    public string LastToken => tokenIndex > 0 ? tokens[tokenIndex - 1] : "";

    public static TacticsLexer CreateFrom(string statementString) => new(statementString.Split(Separators, StringSplitOptions.RemoveEmptyEntries));

    /// <summary>Empty when no word is left.</summary>
    public string NextToken() => HasToken ? tokens[tokenIndex++] : "";

    public int NextInt() => int.Parse(NextToken(), CultureInfo.InvariantCulture);

    public float NextFloat() => float.Parse(NextToken(), CultureInfo.InvariantCulture);

    public bool NextBool() => bool.Parse(NextToken());

    public T NextEnum<T>() where T : struct, Enum => Enum.Parse<T>(NextToken());
}

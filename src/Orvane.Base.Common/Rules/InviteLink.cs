namespace Orvane.Base.Common.Rules;

/// <summary>An invitation code in a form that can be passed on and handed to the program.</summary>
public static class InviteLink
{
    private const string Prefix = "quillmoor://invite/";

    public static string For(string code) => Prefix + code;

    /// <summary>Nothing for a text that is no such link.</summary>
    public static string? CodeIn(string link) => link.StartsWith(Prefix, StringComparison.Ordinal) ? link[Prefix.Length..] : null;
}

using System.Text;
using System.Text.RegularExpressions;

namespace Kestrom.Engine.UserNameVerification;

/// <summary>Decides whether a player may bear a name.</summary>
public sealed class UserNameVerifier
{
    /// <summary>Indian scripts write vowels as marks that take room of their own, which \W takes for something else.</summary>
    private const string NonWordCharacter = @"[^\w\p{Mc}]";

    private readonly Regex? refused;

    /// <param name="maxLength">In bytes of UTF-8.</param>
    public UserNameVerifier(UserNameVerifierOptions options, int maxLength)
    {
        MaxLength = maxLength;
        List<string> expressions = [.. options.BlacklistExpressions];
        if (!options.UseNonWordCharacter) expressions.Add(NonWordCharacter);
        if (!options.UseWhiteSpace) expressions.Add(@"\s");
        if (expressions.Count > 0) refused = new Regex(string.Join('|', expressions));
    }

    public int MaxLength { get; }

    public bool IsVerified(string? userName) =>
        !string.IsNullOrEmpty(userName) && CheckLengthLimit(userName) && refused?.IsMatch(userName) != true;

    public bool CheckLengthLimit(string userName) => LengthOf(userName) <= MaxLength;

    /// <summary>In bytes of UTF-8: letters with accents count twice.</summary>
    public static int LengthOf(string userName) => Encoding.UTF8.GetByteCount(userName);
}

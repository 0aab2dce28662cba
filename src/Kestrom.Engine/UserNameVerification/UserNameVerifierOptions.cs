namespace Kestrom.Engine.UserNameVerification;

public sealed class UserNameVerifierOptions
{
    /// <summary>Allows more than letters, digits and underscores.</summary>
    public bool UseNonWordCharacter { get; set; }

    public bool UseWhiteSpace { get; set; }

    /// <summary>Regular expressions that no name may match anywhere.</summary>
    public IReadOnlyList<string> BlacklistExpressions { get; set; } = [];
}

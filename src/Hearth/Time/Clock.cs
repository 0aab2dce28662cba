namespace Hearth;

/// <summary>Which time a movement follows.</summary>
public enum Clock
{
    Game,
    Real,
}

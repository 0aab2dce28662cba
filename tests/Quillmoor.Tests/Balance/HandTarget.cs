namespace Quillmoor.Tests.Balance;

/// <summary>How a kind of stage should end for a player who does one thing in all fights.</summary>
/// <param name="LeastWon">The share of fights.</param>
/// <param name="LeastHealth">What the party has left on average at the worst moment.</param>
public sealed record HandTarget(double LeastWon, double LeastHealth, double MostHealth = 1, double MostWon = 1);

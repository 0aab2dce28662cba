namespace Quillmoor.Server.Services;

/// <param name="Rank">From 0.</param>
internal sealed record Standing(long UserId, int Score, int Rank);

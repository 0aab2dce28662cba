namespace Quillmoor.Server.Http;

/// <summary>What goes back to the client; a failure carries its type and its number in the server's log.</summary>
internal sealed record Answer(int Status, string Body, ServerFailureType? Failure = null, long FailureId = 0);

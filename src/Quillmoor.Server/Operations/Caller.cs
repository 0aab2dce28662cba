using Quillmoor.Server.Sessions;

namespace Quillmoor.Server.Operations;

/// <summary>Who sent a request: <see cref="Session"/> is null before login.</summary>
internal sealed record Caller(int PacketIndex, Session? Session);

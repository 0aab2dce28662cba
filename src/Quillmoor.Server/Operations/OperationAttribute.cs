namespace Quillmoor.Server.Operations;

/// <summary>
/// Marks the method of a <see cref="Family"/> that answers a path. It takes the <see cref="Player"/> who asks, the
/// <see cref="Caller"/>, the request's content, or some of them, and returns the reply. To refuse, it throws.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class OperationAttribute(string path) : Attribute
{
    public string Path => path;

    /// <summary>Also answers clients that have not signed in.</summary>
    public bool BeforeLogin { get; init; }

    /// <summary>Also answers while the server is closed for maintenance.</summary>
    public bool WhileClosed { get; init; }

    /// <summary>A request with a longer text anywhere in it is refused unread.</summary>
    public int LongestText { get; init; } = 2048;
}

/*
 * Carries a ServerFailureType with the exception, so that a catcher can act on the kind of failure
 * instead of the message text.
 */
namespace Orvane.Network.API.Definitions.Exceptions;

/// <summary>A rule that client and server share says no.</summary>
public class GameServerException : Exception
{
    public GameServerException(ServerFailureType failureType) => FailureType = failureType;

    public GameServerException(ServerFailureType failureType, string message) : base(message) => FailureType = failureType;

    public ServerFailureType FailureType { get; }

    /// <summary>
    /// Puts the type before the usual text, since the base class knows nothing of it.
    /// </summary>
    public override string ToString() => $"FailureType: {FailureType}\n{base.ToString()}";
}

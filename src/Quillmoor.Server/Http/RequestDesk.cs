/*
 * Turns one request into one Answer under the realm's lock. Handle finds the operation by path and
 * tells an unsigned envelope, allowed only before login, from a signed one, which needs a session.
 * Both run inside realm.Transact, and exceptions become refusals that are logged. For signed
 * requests the session remembers the last packet index, fingerprint and reply, so that a resend is
 * answered without running the operation again.
 */
using Kestrom.Engine.TwoPartToken;
using Quillmoor.Server.Sessions;
using static Microsoft.AspNetCore.Http.StatusCodes;

namespace Quillmoor.Server.Http;

/// <summary>
/// Takes game requests one after another: finds out who sent them, answers a resend with the stored answer, and carries out the rest.
/// </summary>
internal sealed class RequestDesk(Realm realm)
{
    private readonly Dictionary<string, Operation> operations = OperationTable.Find(realm);

    public Answer Handle(string path, string accountId, int sessionIndex, int packetIndex, string body)
    {
        // Held from the lookup to the finished answer, so operations never run side by side, and
        // session fields can be compared and set without further locking.
        lock (realm.Lock)
        {
            try
            {
                if (realm.Database.IsDamaged) throw SavedGameException.Unreadable(realm.Database.FilePath);
                if (!operations.TryGetValue(path, out Operation? operation)) return Unknown(path);
                // An unknown path has been answered by now, even while the realm is closed;
                // operations marked WhileClosed go on.
                if (realm.IsClosed && !operation.WhileClosed)
                    return Refuse(Status503ServiceUnavailable, ServerFailureType.ServerIsMaintenance, $"{path}: refused");
                // A bare envelope is JSON; a signed one never begins with a brace.
                return body.StartsWith('{')
                    ? HandleUnsigned(operation, packetIndex, body)
                    : HandleSigned(operation, FindSession(accountId, sessionIndex), packetIndex, body);
            }
            catch (GameServerException refusal)
            {
                // Only a wrong packet has its message logged; for other refusals the type says
                // enough.
                string reason = refusal.FailureType == ServerFailureType.Packet_WrongPacket ? refusal.Message : "refused";
                return Refuse(Status400BadRequest, refusal.FailureType, $"{path}: {reason}");
            }
            catch (Exception error) when (SavedGameException.From(error, realm.Database.FilePath) is { } reason)
            {
                // Tells a saved game that cannot be read from one that fails in another way, and
                // gives the client a different type for each.
                ServerFailureType type = reason.Problem == StartProblem.Unreadable
                    ? ServerFailureType.ServerStatus_NotProcessible
                    : ServerFailureType.CouchbaseDocumentWriteFailed;
                return Refuse(Status500InternalServerError, type, $"{path} could not use the saved game: {error}");
            }
            catch (Exception error)
            {
                return Refuse(Status500InternalServerError, ServerFailureType.FatalError, $"{path} failed: {error}");
            }
        }
    }

    private Answer HandleUnsigned(Operation operation, int packetIndex, string request)
    {
        // Without a signature there is no session, so an operation meant for signed-in players is
        // refused as if the session had run out.
        if (!operation.BeforeLogin) throw new GameServerException(ServerFailureType.SessionExpired);
        return new(Status200OK, realm.Transact(() => operation.Run(new(packetIndex, null), request)));
    }

    private Answer HandleSigned(Operation operation, Session session, int packetIndex, string token)
    {
        // Comes first, so that a token that fails verification reaches neither the stored reply
        // nor the operation.
        string request = ReadSigned(token, session.ApiKey);
        // The path and the token from its first dot on: "aaa.bbb.ccc" sent to "/x" gives
        // "/x.bbb.ccc". With the path included, the same token sent elsewhere does not pass for a
        // resend.
        string fingerprint = string.Concat(operation.Path, token.AsSpan(token.IndexOf('.')));
        // Must come before the check of the expected index, since a resend carries the index
        // already used. The stored reply is signed anew.
        if (packetIndex == session.PacketIndex && fingerprint == session.Request && session.Reply is { } stored)
            return new(Status200OK, JsonWebToken.Encode(stored, session.ApiKey));
        if (!session.Expects(packetIndex)) throw new GameServerException(ServerFailureType.PacketIDUnmatched);

        // The answer is saved through Transact together with the operation's work, so that a
        // resend can find it.
        string reply = realm.Transact(
            () => operation.Run(new(packetIndex, session), request),
            reply => realm.Sessions.SaveAnswer(session, packetIndex, fingerprint, reply));
        // Set only after Transact has returned. If the operation throws, these lines are not
        // reached, and the same index can be tried again.
        session.PacketIndex = packetIndex;
        session.Request = fingerprint;
        session.Reply = reply;
        session.IsResumed = false;
        return new(Status200OK, JsonWebToken.Encode(reply, session.ApiKey));
    }

    /// <summary>
    /// The index must match as well: a request with the index of another session counts as expired,
    /// even if the account has a session now.
    /// </summary>
    private Session FindSession(string accountId, int sessionIndex) =>
        realm.Sessions.Find(accountId) is { } session && session.Index == sessionIndex
            ? session
            : throw new GameServerException(ServerFailureType.SessionExpired);

    /// <summary>
    /// Malformed tokens and wrong signatures get one and the same refusal. Other errors pass
    /// through to Handle.
    /// </summary>
    private static string ReadSigned(string token, string key)
    {
        try { return JsonWebToken.Decode(token, key, verify: true); }
        catch (Exception error) when (error is TokenArgumentException or TokenFormatException or FormatException
                                          or TokenSignatureVerificationException)
        {
            throw new GameServerException(ServerFailureType.AccountValidationError);
        }
    }

    // A newer client may ask for more. This is the one failure that it drops without a word and without trying again.
    private Answer Unknown(string path) =>
        Refuse(Status501NotImplemented, ServerFailureType.PubRequest_AlreadyRefreshed, $"{path} is not known here");

    /// <summary>
    /// The body is the bare name of the failure, and the number returned by the log goes along to
    /// link the client's report with the entry.
    /// </summary>
    private Answer Refuse(int status, ServerFailureType type, string entry) =>
        new(status, type.ToString(), type, realm.Log.Write($"{type}: {entry}"));
}

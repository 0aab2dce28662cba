/*
 * Binds a path to a method of a Family and runs it from text to text. The constructor studies the
 * parameters once and prepares a reader for the request's content. Run then reads and checks the
 * content, brings the player up to date if the method asks for one, invokes it and wraps the
 * result in a response packet.
 */
using System.Reflection;
using Orvane.Network.API.Definitions.Network.RawClients;

namespace Quillmoor.Server.Operations;

/// <summary>One path and the method that answers it.</summary>
internal sealed class Operation
{
    private readonly Realm realm;
    private readonly Family family;
    private readonly MethodInvoker method;
    private readonly OperationAttribute mark;
    private readonly Type[] parameters;
    /// <summary>
    /// Null when the method takes no content; the request's text is then ignored.
    /// </summary>
    private readonly Func<string, object>? readContent;

    public Operation(Realm realm, Family family, MethodInfo method, OperationAttribute mark)
    {
        this.realm = realm;
        this.family = family;
        this.method = MethodInvoker.Create(method);
        this.mark = mark;
        parameters = [.. method.GetParameters().Select(parameter => parameter.ParameterType)];
        // At most one parameter may be something other than Player or Caller; with two,
        // SingleOrDefault throws while the operation is being built.
        ContentType = parameters.SingleOrDefault(type => type != typeof(Player) && type != typeof(Caller));
        if (ContentType is null) return;
        // Reflection is needed because the content type is known only at run time. The delegate
        // spares each request that search.
        readContent = typeof(Operation).GetMethod(nameof(ReadContent), BindingFlags.NonPublic | BindingFlags.Static)!
            .MakeGenericMethod(ContentType).CreateDelegate<Func<string, object>>();
    }

    public string Path => mark.Path;
    public bool BeforeLogin => mark.BeforeLogin;
    public bool WhileClosed => mark.WhileClosed;

    /// <summary>The request's record; null when it has none.</summary>
    public Type? ContentType { get; }

    /// <summary>From the text of a request's envelope to that of its reply.</summary>
    public string Run(Caller caller, string request)
    {
        // Content is read and checked before the player is caught up, so a bad request is refused
        // without touching the account.
        object? content = readContent?.Invoke(request);
        RequestLimits.Check(content, mark.LongestText);
        // Needs a session, so a method that takes a Player cannot serve callers who have not
        // logged in.
        Player? player = parameters.Contains(typeof(Player)) ? realm.CatchUp(realm.Players[caller.Session!.UserId]) : null;
        // Follows the order in which the method declares its parameters, which may be any.
        object?[] values = Array.ConvertAll(parameters, type => type == typeof(Player) ? player : type == typeof(Caller) ? caller : content);
        object? result = method.Invoke(family, values.AsSpan());
        return JsonSerializer.Serialize(new ResponsePacket<object?> { ReturnValue = result, DoneAt = realm.Clock.Now });
    }

    /// <summary>
    /// Never returns null: unreadable JSON and an envelope without content are both refused as a
    /// wrong packet, the former with the parser's message.
    /// </summary>
    private static object ReadContent<T>(string request)
    {
        try
        {
            if (JsonSerializer.Deserialize<RequestPacket<T>>(request) is { Content: { } content }) return content;
        }
        catch (Exception error) when (JsonSerializer.IsUnreadable(error))
        {
            throw new GameServerException(ServerFailureType.Packet_WrongPacket, error.Message);
        }
        throw new GameServerException(ServerFailureType.Packet_WrongPacket);
    }
}

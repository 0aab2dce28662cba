using System.Reflection;
using Orvane.Network.API.Definitions.Network.RawClients;

namespace Quillmoor.Server.Operations;

/// <summary>One path and the method that answers it.</summary>
internal sealed class Operation
{
    private readonly Realm realm;
    private readonly Family family;
    private readonly MethodInvoker method;
    private readonly Type[] parameters;
    private readonly Func<string, object>? readContent;

    public Operation(Realm realm, Family family, MethodInfo method, OperationAttribute mark)
    {
        (this.realm, this.family, this.method) = (realm, family, MethodInvoker.Create(method));
        (Path, BeforeLogin, WhileClosed) = (mark.Path, mark.BeforeLogin, mark.WhileClosed);
        parameters = [.. method.GetParameters().Select(parameter => parameter.ParameterType)];
        if (parameters.SingleOrDefault(type => type != typeof(Player) && type != typeof(Caller)) is { } content)
            readContent = typeof(Operation).GetMethod(nameof(ReadContent), BindingFlags.NonPublic | BindingFlags.Static)!
                .MakeGenericMethod(content).CreateDelegate<Func<string, object>>();
    }

    public string Path { get; }
    public bool BeforeLogin { get; }
    public bool WhileClosed { get; }

    /// <summary>From the text of a request's envelope to that of its reply.</summary>
    public string Run(Caller caller, string request)
    {
        object?[] values = new object?[parameters.Length];
        for (int i = 0; i < values.Length; i++)
            values[i] = parameters[i] == typeof(Player) ? realm.Players[caller.Session!.UserId]
                : parameters[i] == typeof(Caller) ? caller
                : readContent!(request);
        return JsonSerializer.Serialize(new ResponsePacket<object?> { ReturnValue = method.Invoke(family, values.AsSpan()) });
    }

    private static object ReadContent<T>(string request)
    {
        try
        {
            if (JsonSerializer.Deserialize<RequestPacket<T>>(request) is { Content: { } content }) return content;
        }
        catch (Exception error) when (error is System.Text.Json.JsonException or FormatException or OverflowException or ArgumentException)
        {
            throw new GameServerException(ServerFailureType.Packet_WrongPacket, error.Message);
        }
        throw new GameServerException(ServerFailureType.Packet_WrongPacket);
    }
}

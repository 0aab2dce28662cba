/*
 * Drives the client's NetworkAPI through a ManualChannel, which records each exchange and lets the
 * test itself accept or refuse it, so no server has to run. The constructor builds channel, client
 * and API anew for each test, and session state such as the key and the packet index lives in that
 * one client. The widest test calls the operations by reflection with arguments made by Argument,
 * then compares the paths they sent to with those that the server's methods carry in
 * OperationAttribute. The other tests look at headers, the login key and the reading of results.
 */
using System.Collections;
using System.Reflection;
using Kestrom.Engine.TwoPartToken;
using Orvane.Client.Network.Tests.Requests;
using Quillmoor.Server.Operations;

namespace Orvane.Client.Network.Tests;

public class ServiceTests
{
    private readonly ManualChannel channel = new();
    private readonly RawClient client;
    private readonly NetworkAPI network;

    public ServiceTests()
    {
        client = new("", new VersionInfo(), channel, _ => FailoverActions.NONE);
        // Turns a processing error that the client reports through its event into a failed
        // assertion with the error's text.
        client.RawClientProcessFailed += error => Assert.Fail(error.ToString());
        network = new(client);
    }

    [Fact]
    public void Every_operation_sends_what_it_is_given_to_a_path_of_its_own()
    {
        // Path to the operations that sent to it. The names form a set, so overloads of one method
        // count once.
        Dictionary<string, HashSet<string>> operations = [];
        foreach (PropertyInfo family in typeof(NetworkAPI).GetProperties())
        {
            object service = family.GetValue(network)!;
            // GetMethods also returns ToString and the like, which the filter drops. A public
            // property on a service would be called too, through its accessor.
            foreach (MethodInfo declared in service.GetType().GetMethods().Where(method => method.DeclaringType != typeof(object)))
            {
                // A generic method is closed over int, which works only while it has a single type
                // parameter.
                MethodInfo operation = declared.IsGenericMethod ? declared.MakeGenericMethod(typeof(int)) : declared;
                // Raised before each use, so the first parameter gets 7001 and the second 7002,
                // and a value left out of the content is noticed. A byte parameter would overflow
                // in Convert.ChangeType.
                int number = 7000;
                List<string> given = [];
                operation.Invoke(service, [.. operation.GetParameters().Select(parameter => Argument(parameter.ParameterType, ++number, given))]);

                // The last exchange is that of this call only if the operation sends before it
                // returns.
                ManualChannel.Sent sent = channel.Exchanges[^1];
                // One or two segments: /inventory/salemiscs passes, while a third segment, a
                // capital or a trailing slash fails.
                Assert.Matches("^(/[a-z0-9_]+){1,2}$", sent.Path);
                Assert.All(given, text => Assert.Contains(text, sent.Content));
                operations.TryAdd(sent.Path, []);
                operations[sent.Path].Add($"{family.Name}.{operation.Name}");
                channel.Refuse();
            }
        }

        Assert.Equal(269, operations.Count);
        // Both sides are sorted, as reflection promises no order. Duplicates stay on the server's
        // side, so two server methods with one path would fail here.
        Assert.Equal(PathsOfTheServer().Order(), operations.Keys.Order());
        Assert.Equal(["/inventory/salemiscs"], operations.Where(path => path.Value.Count > 1).Select(path => path.Key));
    }

    [Theory]
    [InlineData("\"new\"", "new")]
    [InlineData("null", "")]
    public void Login_brings_the_key_also_without_a_callback(string apikey, string key)
    {
        // Starts above zero, so that the "0" in the header shows that Login has reset it.
        client.PacketIndex = 5;
        network.Auth.Login(new LoginRequestInfo(), null);
        Assert.Equal("0", channel.Exchanges[0].Header["packetindex"]);
        // The inline value goes in with its own quotes: the first case sends {"apikey":"new"}, the
        // second a bare null, which must end up as an empty key.
        channel.Accept($$"""{"apikey":{{apikey}}}""");
        Assert.Equal(key, client.ApiKey);
    }

    [Fact]
    public void Only_a_new_session_counts_from_zero()
    {
        client.PacketIndex = 5;
        network.Account.Reset("token", PlatformTypes.DEV, null);
        channel.Refuse();
        network.Account.ResetForDev("token", PlatformTypes.DEV, null);
        channel.Refuse();
        // Raised again, so that the zero sent by Create is its own restart and not what
        // ResetForDev left.
        client.PacketIndex = 5;
        network.Account.Create(new CreateAccountRequestInfo(), null);
        Assert.Equal(["5", "0", "0"], channel.Exchanges.Select(sent => sent.Header["packetindex"]));
    }

    [Fact]
    public void Session_headers_go_with_every_later_request()
    {
        client.ApiKey = "key";
        network.SetAccountID("me");
        network.SetSessionIndex(7);
        network.Party.Remove(42, null);

        ManualChannel.Sent sent = channel.Exchanges[0];
        Assert.Equal(("me", "7"), (sent.Header["accountid"], sent.Header["sessionindex"]));
        // The content has to be decoded with the key set above. Members that Remove doesn't fill
        // still travel, as 0 and null.
        Assert.Contains("""{"InstanceID":42,"FormationSpecIndex":0,"HeroList":null}""", JsonWebToken.Decode(sent.Content, "key", verify: true));
    }

    [Fact]
    public void Mail_results_are_read_by_their_kind()
    {
        IssueMoneyResult? money = null;
        network.MailBox.RunAction([1], results => money = results[0].GetResult<IssueMoneyResult>());
        channel.Accept("""[{"ActionType":"IssueMoney","MailID":1,"Result":{"MoneyType":"Gem","Count":30}}]""");
        // If the callback had not run, money would still be null and this line would throw.
        Assert.Equal((MoneyTypes.Gem, 30), (money!.MoneyType, money.Count));
    }

    /// <summary>
    /// Methods without the attribute give null, which OfType drops.
    /// </summary>
    private static IEnumerable<string> PathsOfTheServer() => typeof(OperationAttribute).Assembly.GetTypes()
        .SelectMany(family => family.GetMethods())
        .Select(method => method.GetCustomAttribute<OperationAttribute>()?.Path)
        .OfType<string>();

    /// <summary>A value that can be told apart in the content; records go out as they are.</summary>
    private static object? Argument(Type type, int number, List<string> given)
    {
        // Callbacks are left null and add nothing to the expected texts.
        if (type.IsSubclassOf(typeof(Delegate))) return null;
        // Enums are expected in the content by name, so the type must have a name for the value 1.
        if (type.IsEnum)
        {
            given.Add(Enum.GetName(type, 1)!);
            return Enum.ToObject(type, 1);
        }

        // Must come before the primitives: bool is one of them, and 7001 would be expected in the
        // content where true is sent.
        if (type == typeof(bool))
        {
            given.Add("true");
            return true;
        }

        if (type == typeof(string) || type.IsPrimitive)
        {
            given.Add(number.ToString());
            return Convert.ChangeType(number, type);
        }

        if (type.IsArray)
        {
            Array array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(Argument(type.GetElementType()!, number, given), 0);
            return array;
        }

        // A record is created blank and adds no expected text. A dictionary or list gets one entry
        // made from the same number.
        object value = Activator.CreateInstance(type)!;
        Type[] parts = type.GetGenericArguments();
        if (value is IDictionary map) map.Add(Argument(parts[0], number, given)!, Argument(parts[1], number, given));
        else if (value is IList list) list.Add(Argument(parts[0], number, given));
        return value;
    }
}

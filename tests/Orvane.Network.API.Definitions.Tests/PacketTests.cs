/*
 * Checks that packet records survive JSON and that the spellings of their members stay as they
 * are. Every_member_of_a_packet_crosses_the_wire runs once for each type name in Packets: Filled
 * builds a record with no member left at its starting value, which is then written, read and
 * compared. Members and Text give that test access to fields and properties alike. The second test
 * reads hand-written JSON instead, so that a renamed member is noticed.
 */
using System.Collections;
using System.Reflection;
using Kestrom.Engine.Serialize;

namespace Orvane.Network.API.Definitions.Tests;

public class PacketTests
{
    /// <summary>A generic record is filled and read as a member of those that hold it.</summary>
    public static TheoryData<string> Packets =>
        [.. typeof(AccountInfo).Assembly.GetTypes()
            .Where(type => type.Namespace?.Split('.')[^1] is "PacketInfo" or "Peddlers" or "PlatformAccounts")
            .Where(type => type is { IsPublic: true, IsClass: true, IsAbstract: false, IsGenericTypeDefinition: false })
            .Select(type => type.FullName!)];

    [Theory]
    [MemberData(nameof(Packets))]
    public void Every_member_of_a_packet_crosses_the_wire(string name)
    {
        Type type = typeof(AccountInfo).Assembly.GetType(name)!;
        object sent = Filled(type);
        string text = JsonSerializer.Serialize(sent);
        object received = JsonSerializer.Deserialize(text, type)!;

        Assert.Equal(text, JsonSerializer.Serialize(received));
        object empty = Activator.CreateInstance(type)!;
        // Equal texts prove nothing about a member that is never written, as it is missing from
        // both. Such a member keeps its starting value in the received record and is caught here.
        Assert.All(Members(type), member => Assert.NotEqual(Text(member, empty), Text(member, received)));
    }

    [Fact]
    public void Odd_names_of_the_wire_are_read()
    {
        HeroInfo hero = Read<HeroInfo>("""{"ReinfoceLevel":3,"ReinfocePoint":4,"CookPoint":0}""");
        // AlchemyPoint is absent from the text and keeps its starting -1, while the 0 given for
        // CookPoint replaces its own.
        Assert.Equal((3, 4, 0, -1), (hero.ReinfoceLevel, hero.ReinfocePoint, hero.CookPoint, hero.AlchemyPoint));
        Assert.Equal(5, Read<ReinforceEquipmentRequestInfo>("""{"NewReinforceLeveL":5}""").NewReinforceLeveL);
        Assert.Equal(6, Read<ReinforceEquipmentPermitInfo>("""{"ReulstItem":{"Id":6}}""").ReulstItem.Id);
        // This record and the next spell the same word differently, SacreCrowIndex and
        // ScareCrowIndex, and each must keep its own spelling.
        Assert.Equal(7, Read<TrainingRoomStartTrainingRequestInfo>("""{"SacreCrowIndex":7}""").SacreCrowIndex);
        Assert.Equal(8, Read<HeroTrainingInfo>("""{"ScareCrowIndex":8}""").ScareCrowIndex);

        AccountInfo account = Read<AccountInfo>("""
            {"gold":1,"paidgem":2,"HonorArenaSeasonIndoexOfMascotCharacter":3,"PartyInfo":{"9":{"HeroList":{"1":11,"5":12}}}}
            """);
        Assert.Equal((1, 2, 3), (account.gold, account.paidgem, account.HonorArenaSeasonIndoexOfMascotCharacter));
        // The JSON names "9" and "5" become dictionary keys: party 9, then entry 5, holds 12.
        Assert.Equal(12, account.PartyInfo[9].HeroList[5]);
        Assert.Null(account.HeroInventory);
    }

    private static T Read<T>(string text) => JsonSerializer.Deserialize<T>(text)!;

    private static IEnumerable<MemberInfo> Members(Type type) =>
        type.GetMembers(BindingFlags.Public | BindingFlags.Instance).Where(member => member is FieldInfo or PropertyInfo);

    /// <summary>
    /// Values are compared as JSON, so lists and nested records count by content and not by
    /// reference.
    /// </summary>
    private static string Text(MemberInfo member, object owner) =>
        JsonSerializer.Serialize(member is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner));

    /// <summary>A value unlike the one that a new record starts with, down to the last member.</summary>
    private static object Filled(Type type)
    {
        if (type == typeof(string)) return "text";
        if (type == typeof(bool)) return true;
        if (type == typeof(UTCDateTime)) return new UTCDateTime(2017, 5, 1, 9, 30, 0);
        if (type == typeof(DateTime)) return new DateTime(2017, 5, 1, 9, 30, 0, DateTimeKind.Local);
        // Takes the second value, as the first is usually the zero that a new record starts with.
        // An enum with a single value would throw here.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(1)!;
        if (type.IsPrimitive || type == typeof(decimal)) return Convert.ChangeType(7, type);
        if (type.IsArray)
        {
            Array array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(Filled(type.GetElementType()!), 0);
            return array;
        }

        Type[] parts = type.GetGenericArguments();
        // A struct such as KeyValuePair has no setters, so its two values go in through the
        // constructor.
        if (parts.Length == 2 && type.IsValueType) return Activator.CreateInstance(type, Filled(parts[0]), Filled(parts[1]))!;
        object value = Activator.CreateInstance(type)!;
        // Collections get one entry and are not filled member by member, since members such as
        // Count can't be set.
        if (value is IDictionary map) map.Add(Filled(parts[0]), Filled(parts[1]));
        else if (value is IList list) list.Add(Filled(parts[0]));
        else
        {
            // Each property needs a setter, or SetValue throws. A record that holds its own type,
            // even through a list, would recurse without end.
            foreach (MemberInfo member in Members(type))
            {
                if (member is FieldInfo field) field.SetValue(value, Filled(field.FieldType));
                else ((PropertyInfo)member).SetValue(value, Filled(((PropertyInfo)member).PropertyType));
            }
        }

        return value;
    }
}

/*
 * Times the engine's own JSON serializer against System.Text.Json on one large sample account,
 * first writing it, then reading it back. Both texts are made before any clock runs, and each
 * serializer reads the text that it wrote itself, so the two formats need not agree. The baseline
 * works through a source-generated context, which needs the converter below for the account's
 * times.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using JsonSerializer = Kestrom.Engine.Serialize.JsonSerializer;
using SystemSerializer = System.Text.Json.JsonSerializer;

namespace Quillmoor.Bench;

public static class JsonBench
{
    public static void Run()
    {
        AccountInfo account = SampleAccount.Create();
        string ours = JsonSerializer.Serialize(account);
        string baseline = SystemSerializer.Serialize(account, Generated.Default.AccountInfo);
        Measure.Compare("write an account", () => JsonSerializer.Serialize(account),
            () => SystemSerializer.Serialize(account, Generated.Default.AccountInfo), atMost: 2);
        // The limit is a ratio of medians: with a baseline of 10 ms, ours may take 13.
        Measure.Compare("read an account", () => JsonSerializer.Deserialize<AccountInfo>(ours),
            () => SystemSerializer.Deserialize(baseline, Generated.Default.AccountInfo), atMost: 1.3);
    }
}

[JsonSourceGenerationOptions(IncludeFields = true, UseStringEnumConverter = true, Converters = [typeof(TimeConverter)])]
[JsonSerializable(typeof(AccountInfo))]
internal sealed partial class Generated : JsonSerializerContext;

internal sealed class TimeConverter : JsonConverter<UTCDateTime>
{
    public override UTCDateTime Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => new(reader.GetDateTime());

    public override void Write(Utf8JsonWriter writer, UTCDateTime value, JsonSerializerOptions options) =>
        writer.WriteStringValue(value.ToUniversalTime());
}

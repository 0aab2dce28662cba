/*
 * Pins down the text that the engine's serializer writes, the older and foreign texts that it
 * still reads, and the errors that it raises. Values go from object to text and back under several
 * cultures and in a fixed time zone, since neither may leak into the text. The alias makes
 * JsonSerializer mean the engine's class, although System.Text.Json has one of the same name and
 * is imported for its exceptions and nodes.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Kestrom.Engine.Serialize;
using Kestrom.Engine.Time;
using JsonSerializer = Kestrom.Engine.Serialize.JsonSerializer;

namespace Kestrom.Engine.Tests.Serialize;

public class JsonSerializerTests
{
    /// <summary>
    /// The gap between 0 and 5 leaves numbers without a name; such a value is written as its number
    /// in quotes, like "77".
    /// </summary>
    private enum Coin { Gold, Gem = 5 }

    [Flags]
    private enum Days { None = 0, Monday = 1, Tuesday = 2 }

    private class Purse
    {
        public long Amount = 3;
        public Purse? Inner;
        /// <summary>
        /// A default other than null tells a null that was read from a property that was not
        /// touched.
        /// </summary>
        public string? Owner { get; set; } = "none";
        /// <summary>
        /// Without a setter it is written, as 3 * 2 = 6, but a Double in the text is passed over
        /// when reading.
        /// </summary>
        public int Double => (int)Amount * 2;
    }

    /// <summary>
    /// Each value stands beside its exact text. A TimeSpan is written as ticks, so 30 seconds at
    /// 10,000,000 ticks each give 300000000, and a plain DateTime gets the offset of the device's
    /// zone.
    /// </summary>
    public static TheoryData<object, string> Values => new()
    {
        { "a\"b\\c\n\t/<é>\u007f", """
            "a\"b\\c\n\t/<\u00E9>\u007F"
            """ },
        { "김😀\ud83d", """
            "\uAE40\uD83D\uDE00\uD83D"
            """ },
        { new List<int> { 1, -2 }, "[1,-2]" },
        { new[] { 0.5f, 1e10f }, "[0.5,1E+10]" },
        { new[] { 0.1, -2.0 }, "[0.1,-2]" },
        { new[] { 79228162514264337593543950335m, 0.10m }, "[79228162514264337593543950335,0.10]" },
        { new object?[] { 'x', true, null, (byte)7, ulong.MaxValue, new int?(4) }, "[\"x\",true,null,7,18446744073709551615,4]" },
        { new[] { Coin.Gem, (Coin)77 }, "[\"Gem\",\"77\"]" },
        { Days.Monday | Days.Tuesday, "\"Monday, Tuesday\"" },
        { new Dictionary<Coin, string> { [Coin.Gem] = "five" }, "{\"Gem\":\"five\"}" },
        { new Dictionary<long, Coin> { [-12] = Coin.Gold }, "{\"-12\":\"Gold\"}" },
        { new KeyValuePair<int, string>(4, "four"), "{\"Key\":4,\"Value\":\"four\"}" },
        { TimeSpan.FromSeconds(30), "300000000" },
        { MorningInSeoul(), "\"2017-05-01T09:30:00.25+09:00\"" },
        { new DateTime(2017, 5, 1, 9, 30, 0), "\"2017-05-01T09:30:00+09:00\"" },
    };

    /// <summary>
    /// The parts given to the constructor are local time, so the value has to be built while the
    /// device is set to Seoul; the test's own settings come too late for it.
    /// </summary>
    private static UTCDateTime MorningInSeoul()
    {
        using DeviceSettings device = new("Asia/Seoul");
        return new(2017, 5, 1, 9, 30, 0, 250);
    }

    [Theory]
    [MemberData(nameof(Values))]
    public void Values_have_one_text_in_every_culture(object value, string text)
    {
        // These cultures differ in decimal separators, minus signs and date formats, which would
        // show up in numbers such as -2 and 0.5.
        foreach (string culture in new[] { "", "de-DE", "ko-KR", "sv-SE" })
        {
            using DeviceSettings device = new("Asia/Seoul", culture);
            Assert.Equal(text, JsonSerializer.Serialize(value));
            // Object arrays are only written, because their text does not say that "x" was a char
            // or 7 a byte.
            if (value is not object?[]) Assert.Equal(value, JsonSerializer.Deserialize(text, value.GetType()));
        }
    }

    [Fact]
    public void Records_write_properties_first_and_read_what_they_know()
    {
        Purse purse = new() { Inner = new() { Owner = null } };
        // Properties come before fields, so Owner and Double precede Amount, although Amount is
        // declared first.
        Assert.Equal("""{"Owner":"none","Double":6,"Amount":3,"Inner":{"Owner":null,"Double":6,"Amount":3,"Inner":null}}""",
            JsonSerializer.Serialize(purse));

        // Names must match in case, so "owner" leaves the inner Owner at its default. The unknown
        // New is skipped with its nested content, and the quoted "12" is converted to a number.
        Purse read = JsonSerializer.Deserialize<Purse>("""{"Inner":{"owner":"x"},"New":[{"a":1}],"Double":1,"Amount":"12"}""")!;
        Assert.Equal((12, "none", "none", 3), (read.Amount, read.Owner, read.Inner!.Owner, read.Inner.Amount));
    }

    /// <summary>
    /// A text without an offset is taken as UTC, so midnight becomes 09:00 in Seoul, but bare ticks
    /// are taken as local time and stay at midnight. Times at the very edges of the calendar come
    /// back as the first or last moment with offset zero, even 05:00-11:49 on the first day, which
    /// is 16:49 in UTC.
    /// </summary>
    [Theory]
    [InlineData("\"Gem\"", Coin.Gem)]
    [InlineData("5", Coin.Gem)]
    [InlineData("\"5\"", Coin.Gem)]
    [InlineData("0", Coin.Gold)]
    [InlineData("\"2017-05-01T00:00:00\"", "2017-05-01T09:00:00+09:00")]
    [InlineData("\"05/01/2017 00:00:00\"", "2017-05-01T09:00:00+09:00")]
    [InlineData("636291936000000000", "2017-05-01T00:00:00+09:00")]
    [InlineData("\"636291936000000000\"", "2017-05-01T00:00:00+09:00")]
    [InlineData("\"0001-01-01T00:00:00+14:00\"", "0001-01-01T00:00:00+00:00")]
    [InlineData("\"0001-01-01T05:00:00-11:49\"", "0001-01-01T00:00:00+00:00")]
    [InlineData("\"9999-12-31T14:59:59.9999999-09:00\"", "9999-12-31T23:59:59.9999999+00:00")]
    public void Older_forms_are_still_read(string text, object expected)
    {
        using DeviceSettings device = new("Asia/Seoul", "de-DE");
        // The type of the expected value chooses what is read: a string stands for a time,
        // anything else for a Coin.
        object? value = expected is string ? JsonSerializer.Deserialize<UTCDateTime>(text).ToWireString() : JsonSerializer.Deserialize<Coin>(text);
        Assert.Equal(expected, value);
    }

    /// <summary>
    /// The messages name the type that the parser gave the value, not one from the text: 300
    /// arrives as Int32 and fails to fit a Byte, and 1.5 arrives as Double.
    /// </summary>
    [Theory]
    [InlineData("null", typeof(int), "Can't assign null to an instance of type System.Int32")]
    [InlineData("[1]", typeof(string), "Type System.String can't act as an array")]
    [InlineData("\"x\"", typeof(int), "Can't assign value 'x' (type System.String) to type System.Int32")]
    [InlineData("300", typeof(byte), "Can't assign value '300' (type System.Int32) to type System.Byte")]
    [InlineData("1.5", typeof(long), "Can't assign value '1.5' (type System.Double) to type System.Int64")]
    [InlineData("{\"a\":true}", typeof(Dictionary<string, string>), "Can't assign value 'True' (type System.Boolean) to type System.String")]
    public void Unfit_values_are_refused(string text, Type type, string message) =>
        Assert.Equal(message, Assert.Throws<JsonException>(() => JsonSerializer.Deserialize(text, type)).Message);

    /// <summary>
    /// An empty text, a missing brace and a surplus one must all throw. ThrowsAny also accepts
    /// types derived from JsonException.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"Amount\":1")]
    [InlineData("{\"Amount\":1}}")]
    public void Broken_texts_are_refused(string text) => Assert.ThrowsAny<JsonException>(() => JsonSerializer.Deserialize<Purse>(text));

    [Fact]
    public void Nesting_ends_at_a_hundred_levels()
    {
        Purse purse = new();
        // One purse exists already, so 99 rounds make 100 levels, the most that may be written and
        // read; the extra purse below makes 101.
        for (int i = 1; i < 100; i++) purse = new() { Inner = purse };
        Assert.NotNull(JsonSerializer.Deserialize<Purse>(JsonSerializer.Serialize(purse)));

        JsonException e = Assert.Throws<JsonException>(() => JsonSerializer.Serialize(new Purse { Inner = purse }));
        // Only the start is compared, because the message goes on with the name of the type.
        Assert.StartsWith("Max allowed object depth reached while trying to export from type ", e.Message);
    }

    [Fact]
    public void Null_is_an_empty_text_but_a_word_through_the_wrapper()
    {
        Assert.Equal("", JsonSerializer.Serialize(null));
        // The wrapper differs from the static method here, so the two can't be swapped where null
        // may occur.
        Assert.Equal("null", new JsonTextSerializerWrapper().Serialize(null));
    }

    [Fact]
    public void Streams_carry_no_byte_order_mark_but_may_bring_one()
    {
        MemoryStream stream = new();
        JsonSerializer.Serialize("김", stream);
        // Comparing whole bytes proves that no mark comes first, and that the letter was escaped
        // to plain ASCII.
        Assert.Equal("\"\\uAE40\""u8, stream.ToArray());
        Assert.Equal("김", JsonSerializer.Deserialize<string>(new MemoryStream([.. Encoding.UTF8.Preamble, .. "\"김\""u8])));
    }

    [Fact]
    public void Parts_of_a_tree_turn_into_values()
    {
        JsonNode tree = JsonSerializer.Deserialize("""{"Result":{"Amount":8},"Count":5,"Coin":"Gem","Text":"é"}""")!;
        Assert.Equal(8, JsonSerializer.ParseJsonData<Purse>(tree["Result"])!.Amount);
        // The number 5 can be taken as a long or as the string "5", so the wanted type decides and
        // not the kind of the node.
        Assert.Equal((5L, "5", Coin.Gem), (JsonSerializer.ParseJsonData<long>(tree["Count"]), JsonSerializer.ParseJsonData<string>(tree["Count"]),
            JsonSerializer.ParseJsonData<Coin>(tree["Coin"])));
        // A tree is written back with its members in their old order and with the same escapes as
        // other values.
        Assert.Equal("""{"Result":{"Amount":8},"Count":5,"Coin":"Gem","Text":"\u00E9"}""", JsonSerializer.Serialize(tree));
    }
}

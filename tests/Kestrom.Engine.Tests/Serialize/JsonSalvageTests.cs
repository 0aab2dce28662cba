/*
 * Checks how much of a damaged JSON record can still be read, and where a parsed record has nulls
 * that it should not have. The read returns what it could use and adds the path of each loss to a
 * list that the caller hands in, or "the end" where the text breaks off. Both checks use one
 * nested record whose defaults differ from the values in the texts, so a value that was read can
 * be told from one that fell back.
 */
using Kestrom.Engine.Serialize;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Tests.Serialize;

public class JsonSalvageTests
{
    private enum Coin { None, Gold }

    private sealed class Chest
    {
        /// <summary>
        /// The default of 2 shows a loss: "much" is no number, so the weight stays 2 instead of
        /// turning 0.
        /// </summary>
        public int Weight { get; set; } = 2;
        public Coin Lock { get; set; }
        public UTCDateTime Buried { get; set; }
        public string? Owner { get; set; }
        public List<int> Slots { get; set; } = [7];
        public List<string>? Labels { get; set; }
        /// <summary>
        /// With this attribute a null in the list keeps its place and is no loss, while the same
        /// null in Labels is dropped and reported.
        /// </summary>
        [HasPlaces] public List<string?>? Hooks { get; set; }
        public Dictionary<Coin, int>? Coins { get; set; }
        public Chest? Inner { get; set; }
    }

    /// <summary>
    /// The last brace is left out here and in the expected texts below, because the test adds it.
    /// </summary>
    private const string Whole = """{"Weight":5,"Lock":"Gold","Slots":[1,2],"Labels":["a"],"Coins":{"Gold":3},"Inner":{"Weight":8}""";

    /// <summary>
    /// A bad number in Slots becomes 0 so that its neighbours keep their index, while bad Labels
    /// are removed, with the later index reported first. In the cut text [1,2 the 2 is given up, as
    /// nothing shows that the number was complete.
    /// </summary>
    [Theory]
    [InlineData(Whole + "}", Whole, "")]
    [InlineData("""{"Weight":"much","Lock":"Silver","Buried":"2026-13-45","Owner":"Al"}""", """{"Weight":2,"Lock":"None","Owner":"Al","Slots":[7]""",
        "$.Weight, $.Lock, $.Buried")]
    [InlineData("""{"Slots":[1,"x",3],"Labels":["a",{},null,"c"],"Hooks":[null,"b"],"Coins":{"Gold":1,"Silver":2}}""",
        """{"Weight":2,"Slots":[1,0,3],"Labels":["a","c"],"Hooks":[null,"b"],"Coins":{"Gold":1}""",
        "$.Slots[1], $.Labels[2], $.Labels[1], $.Coins.Silver")]
    [InlineData("""{"Weight":4,"Slots":null,"Inner":{"Weight":{},"Lock":"Gold"}}""",
        """{"Weight":4,"Slots":[7],"Inner":{"Weight":2,"Lock":"Gold"}""", "$.Slots, $.Inner.Weight")]
    [InlineData("""{"Weight":4,"Inner":{"Slots":[1,2""", """{"Weight":4,"Slots":[7],"Inner":{"Slots":[1]}""", "the end")]
    [InlineData("{", """{"Weight":2""", "the end")]
    public void What_can_be_read_of_a_record_is_read(string text, string expected, string losses)
    {
        List<string> lost = [];
        Chest? chest = JsonSalvage.Read<Chest>(text, lost);
        Assert.Equal(losses, string.Join(", ", lost));
        // The expected text goes through the same reader, so defaults fill it up in the same way,
        // and comparing the serialized forms covers nested records and lists too.
        Assert.Equal(Describe(JsonSalvage.Read<Chest>(expected + "}", [])), Describe(chest));

        static string Describe(Chest? chest) => JsonSerializer.Serialize(chest);
    }

    /// <summary>
    /// Labels may be null because a new Chest has null there, but Slots starts as [7], so its null
    /// counts as a hole even two records down.
    /// </summary>
    [Theory]
    [InlineData(Whole + "}", false)]
    [InlineData("""{"Labels":null,"Hooks":[null,"b"]}""", false)]
    [InlineData("""{"Labels":["a",null]}""", true)]
    [InlineData("""{"Inner":{"Inner":{"Slots":null}}}""", true)]
    public void Null_is_a_hole_where_a_new_record_has_something_and_in_lists(string text, bool expected) =>
        Assert.Equal(expected, Holes.AreIn(JsonSerializer.Deserialize<Chest>(text)!));

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("eight\":1}")]
    public void What_never_was_a_record_is_none(string text) => Assert.Null(JsonSalvage.Read<Chest>(text, []));
}

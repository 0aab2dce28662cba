/*
 * Checks how table text becomes rows of objects, through SpecLoader, the CSVReader and the
 * JsonSpecLoader. The header names the fields, so columns may come in any order, and each cell is
 * converted to the type of its field. Faults in the shape of a table throw, whereas a bad cell or
 * an unknown column is just logged. The nested Row has one field for each kind of value to
 * convert.
 */
using Kestrom.Engine.Log;

namespace Orvane.Base.Common.Tests.Spec;

public class SpecLoaderTests
{
    public sealed class Row
    {
        public string? Name;
        /// <summary>
        /// Starts at 1 so that a blank cell, which leaves the field alone, can be told from one
        /// read as 0.
        /// </summary>
        public int Count = 1;
        public float Share;
        public bool Open;
        public Rarity Rarity;
        public DayOfWeek Day;
        public long Big;
    }

    [Fact]
    public void CellsFillTheFieldsOfTheirColumn()
    {
        // Cells are trimmed, booleans ignore case, and enums accept a name or a number. Big gets a
        // value beyond the range of int, and the last cell of the first row is a space, which
        // keeps Count at 1.
        List<Row> rows = Tables.Of<Row>("Share,Name,Rarity,Open,Day,Big,Count\n0.5, Ink ,Grade3,TRUE,Monday,5000000000, \n1e-2,b,-1,False,0,-1,7")
            .GetAllSpecList();

        Assert.Equal(2, rows.Count);
        Assert.Equal(("Ink", 1, 0.5f, true, Rarity.Grade3, DayOfWeek.Monday, 5000000000), Values(rows[0]));
        Assert.Equal(("b", 7, 0.01f, false, Rarity.None, DayOfWeek.Sunday, -1), Values(rows[1]));

        static (string?, int, float, bool, Rarity, DayOfWeek, long) Values(Row r) => (r.Name, r.Count, r.Share, r.Open, r.Rarity, r.Day, r.Big);
    }

    /// <summary>
    /// German writes decimals with a comma and may read the point as a group separator, which would
    /// turn 1.25 into 125.
    /// </summary>
    [Theory]
    [InlineData("de-DE")]
    [InlineData("ko-KR")]
    [InlineData("tr-TR")]
    public void NumbersReadTheSameInEveryCulture(string culture)
    {
        using DeviceSettings device = new(culture: culture);
        Assert.Equal(1.25f, Tables.Of<Row>("Share\n1.25").GetAllSpecList()[0].Share);
    }

    /// <summary>
    /// All three kinds of line end work, and a byte order mark must not become part of the first
    /// column's name.
    /// </summary>
    [Theory]
    [InlineData("Name\r\na\r\n\r\nb\r\n")]
    [InlineData("Name\ra\rb")]
    [InlineData("\uFEFFName\n\n\ta\nb")]
    public void LineEndsAndBlankLinesDoNotMatter(string text) =>
        Assert.Equal(["a", "b"], Tables.Of<Row>(text).GetAllSpecList().Select(row => row.Name));

    /// <summary>
    /// An escaped comma or line feed is put back after the row is split. Trimming comes after that,
    /// as the third case loses its line feeds at both ends.
    /// </summary>
    [Theory]
    [InlineData("x\\cy", "x,y")]
    [InlineData("a\\nb", "a\nb")]
    [InlineData("\\na\\n", "a")]
    [InlineData("여관", "여관")]
    public void TextsEscapeCommasAndLineFeeds(string cell, string text) =>
        Assert.Equal(text, Tables.Of<Row>("Name\n" + cell).GetAllSpecList()[0].Name);

    [Fact]
    public void ALineWithTooFewCellsFailsTheTable()
    {
        InvalidDataException error = Assert.Throws<InvalidDataException>(() => Tables.Of<Row>("Name,Count,Share\na,1,0.5\nb,2,"));
        Assert.Equal("Table line 3: no cell for column Share; no row may end in an empty one", error.Message);
        // A single space makes the last cell present but blank, and Share keeps its 0.
        Assert.Equal(0, Tables.Of<Row>("Name,Count,Share\nb,2, ").GetAllSpecList()[0].Share);
    }

    [Fact]
    public void ATableWithoutRowsIsEmptyButWithoutAHeaderItFails()
    {
        // A header alone is a valid table with no rows; a text of blank lines has no header and
        // fails.
        Assert.Empty(Tables.Of<Row>("Name,Count").GetAllSpecList());
        Assert.Throws<InvalidDataException>(() => Tables.Of<Row>("\n"));
        Assert.Throws<FileNotFoundException>(() => new SpecLoader<Row>(new Tables(), "Missing"));
    }

    [Fact]
    public void ABadCellIsReportedAndItsRowStays()
    {
        List<string> log = [];
        // The reader reports through this callback instead of throwing, so the test collects the
        // messages.
        CSVReader<Row> reader = new("Guests", "Name,Rarity,name\nInk,grade3,x"u8.ToArray(), (type, message) => log.Add(type + " " + message));

        Row row = Assert.Single(reader.ReadCSV());

        // Enum names are case sensitive: grade3 is not Grade3, and the field is left with Grade1.
        // Column names are too, so the x under "name" does not replace Ink.
        Assert.Equal(("Ink", Rarity.Grade1), (row.Name, row.Rarity));
        Assert.Contains($"{LogTypes.Error} Guests [Rarity] grade3 is not {typeof(Rarity).FullName}", log);
        Assert.Contains($"{LogTypes.Log} No such spec column : name, filename: Guests", log);
    }

    [Fact]
    public void JsonTablesKeepTheirOrder()
    {
        Tables tables = new() { ["Mail"] = """[{"Name": "Welcome", "Count": 2}, {"Name": "Gift"}]""" };
        // A property missing from the JSON keeps the value of its initializer, 1 for Count.
        Assert.Equal([("Welcome", 2), ("Gift", 1)], JsonSpecLoader.Load<List<Row>>(tables, "Mail")!.Select(row => (row.Name, row.Count)));
        Assert.Throws<FileNotFoundException>(() => JsonSpecLoader.Load<List<Row>>(tables, "Chat"));
    }

    /// <summary>
    /// Texture names are put in lower case, while text names keep theirs.
    /// </summary>
    [Theory]
    [InlineData(BundleNames.Texture, "Ui_Logo", "texture.ui_logo.bundle")]
    [InlineData(BundleNames.Text, "HeroSpec_Data", "text.HeroSpec_Data.bundle")]
    public void BundlesAreNamedAfterTheirAsset(string kind, string asset, string name) => Assert.Equal(name, BundleNames.Of(kind, asset));

    /// <summary>
    /// The loader hands out a new list each time, so a caller may clear or sort its own without
    /// harming others.
    /// </summary>
    [Fact]
    public void CallersGetTheirOwnList()
    {
        SpecLoader<Row> loader = Tables.Of<Row>("Name\na\nb");
        loader.GetAllSpecList().Clear();
        Assert.Equal(2, loader.GetAllSpecList().Count);
    }
}

/*
 * Checks that a table of named rows fills the fields of QuillmoorConstants. The table is built by
 * reflection, with one row from Row for each public field, so a newly added field is covered
 * without touching the tests. Read then passes the rows to the manager, with isZev choosing the
 * value column.
 */
using System.Reflection;

namespace Orvane.Base.Common.Tests.Spec;

public class QuillmoorConstantTests
{
    private static readonly FieldInfo[] fields = typeof(QuillmoorConstants).GetFields(BindingFlags.Public | BindingFlags.Instance);

    [Fact]
    public void EveryFieldTakesTheValueOfItsRow()
    {
        // HeroMaxLevel now has two rows, and the later one wins even with an empty type. Unheard
        // matches no field and is passed over, though its x is no number.
        QuillmoorConstants constants = Read(fields.Select(Row).Append("HeroMaxLevel,,120,90").Append("Unheard,int,x,x"), isZev: false).Constants;
        Assert.Equal((0.5f, 120, 7), (constants.EnchantBonus, constants.HeroMaxLevel, constants.FloorMaxLevel));
        // With isZev the last column counts, so the same row gives 90 instead of 120.
        Assert.Equal(90, Read(fields.Select(Row).Append("HeroMaxLevel,,120,90"), isZev: true).Constants.HeroMaxLevel);
    }

    /// <summary>
    /// A field without a row stops the loading, so a constant cannot silently stay at zero.
    /// </summary>
    [Fact]
    public void AMissingRowIsNamed()
    {
        InvalidDataException error =
            Assert.Throws<InvalidDataException>(() => Read(fields.Where(field => field.Name != "FloorMaxLevel").Select(Row), isZev: false));
        Assert.Equal("QUILLMOORCONSTANTS ERROR : FloorMaxLevel", error.Message);
    }

    private static string Row(FieldInfo field) => field.FieldType == typeof(float) ? field.Name + ",float,0.5,0.5" : field.Name + ",int,7,7";

    private static QuillmoorConstantSpecManager Read(IEnumerable<string> rows, bool isZev) =>
        new(Tables.Of<QuillmoorConstantSpec>("UniqueName,Type,DefaultValue,ZEVValue\n" + string.Join('\n', rows)), isZev);
}

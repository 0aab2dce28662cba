/*
 * Checks how a text is found by its name and how the name of an item is put together. The texts
 * come from the small table Words, while the items come from the game's own tables. Reader
 * supplies the language and the user's name, and fixed seeds keep the draws alike from run to run.
 */
using Orvane.Base.Common.Texts;

namespace Orvane.Base.Common.Tests.Texts;

public class LangSpecTests
{
    /// <summary>
    /// The gaps are the cases: there is no Portuguese column, so that reader gets English; Old has
    /// Korean alone and falls back to it; Soup stands twice, and the first row is the one found.
    /// </summary>
    private const string Words = """
        English,Korean,Spanish,Japanese,UniqueName
        Soup,국,Sopa,スープ,Soup
        Hello %USERID%!,안녕,,,Hello
        ,옛날,,,Old
        ,,,,Empty
        {0}'s Sword,검,Espada de {0},,Made
        Second,두번째,Segunda,,Soup
        Fine,좋은,Fina,,MainValueFactor_2
        """;

    [Theory]
    [InlineData(LanguageType.Spanish, "Soup", "Sopa")]
    [InlineData(LanguageType.Japanese, "Soup", "スープ")]
    [InlineData(LanguageType.Portuguese, "Soup", "Soup")]
    [InlineData(LanguageType.Spanish, "Hello", "Hello [32FF00]Ann[-]!")]
    [InlineData(LanguageType.English, "Old", "옛날")]
    [InlineData(LanguageType.English, "Empty", "")]
    [InlineData(LanguageType.English, "Nothing", "")]
    [InlineData(LanguageType.English, null, "")]
    public void ATextIsFoundInTheReadersLanguageOrTheNextBest(LanguageType language, string? name, string expected) =>
        Assert.Equal(expected, new LangSpecManager(Tables.Of<LangSpec>(Words), "Words", new Reader(language), new Random(1)).FindByName(name));

    [Fact]
    public void ItemNamesTellQualityAndMaker()
    {
        ItemGenSpecManager items = new(GameContent.Tables, new Random(1));
        ItemNameLangSpecManager names = new(Tables.Of<LangSpec>(Words), "Words", new Reader(LanguageType.English), new Random(1), items);
        ItemInstance plain = items.CreateVanillaEquipment(items.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade2)!, true);
        // This factor picks the row MainValueFactor_2, so "Fine" goes before "Soup"; the misc item
        // below gets no such word.
        plain.MainValueFactor = 1.06f;
        Assert.Equal("Fine Soup", names.FindByName("Soup", plain, names));
        Assert.Equal("Soup", names.FindByName("Soup", items.CreateMiscItem(500001, 1), names));

        ItemInstance champion = items.CreateVanillaEquipment(items.GetAllIItemSpecs().First(spec => spec.UserCreated), true);
        champion.SuperGrandSlammerName = "Ann";
        Assert.Equal("Ann's Sword", names.FindByName("Made", champion, names));
    }

    private sealed record Reader(LanguageType Language) : ILangReader
    {
        public string UserName => "Ann";
    }
}

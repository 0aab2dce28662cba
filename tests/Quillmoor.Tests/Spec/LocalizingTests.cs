/*
 * Checks the stat names shown for passive skills and the heroes that an edition leaves out. Rows
 * serves specs from memory and Reader sets the language, so most of the expected texts can be read
 * off the test itself. Only the check over all passive skills loads the game's own tables, and it
 * fails when a skill's stat has no name in one of the languages listed.
 */
namespace Quillmoor.Tests.SpecTests;

public sealed class LocalizingTests
{
    private static readonly Rows<StatNameLangSpec> Stats = new(
        new() { ParamType = ParamType.PhysicalAtk, English = "Attack", Spanish = "Ataque" },
        new() { ParamType = ParamType.ManaGain, English = "Mana" },
        new() { ParamType = ParamType.ManaMax, English = "Mana gauge" });

    [Theory]
    [InlineData(.125f, 0, 0, LanguageType.English, false, "Attack +12.5%")]
    [InlineData(.15f, 0, 0, LanguageType.Spanish, true, "Ataque [6692FF]+15%[-]")]
    [InlineData(0, .1f, 0, LanguageType.English, false, "Mana +10%")]
    [InlineData(0, 0, 20, LanguageType.English, false, "Mana gauge +20")]
    public void APassiveSkillSaysWhatItRaises(float attack, float manaGain, int maxMana, LanguageType language, bool isBlue, string text)
    {
        // One value at a time is set, and it decides which stat is named. Fractions are shown as
        // percent, .125 as +12.5%, while the mana gauge takes whole points. Blue colours the
        // amount and not the name.
        PassiveSkillSpec skill = new() { Attack = attack, CreateMana = manaGain, MaxMana = maxMana };
        Assert.Equal(text, new StatNameLangSpecManager(Stats, new Reader(language)).GetStringOfPassiveSkill(skill, isBlue));
    }

    [Theory]
    [InlineData(LanguageType.English)]
    [InlineData(LanguageType.Spanish)]
    [InlineData(LanguageType.Portuguese)]
    public void TheStatOfEveryPassiveSkillHasAName(LanguageType language)
    {
        StatNameLangSpecManager names = new(new SpecLoader<StatNameLangSpec>(Content.Texts, "LangSpecStat_Data"), new Reader(language));
        SpecLoader<PassiveSkillSpec> skills = new(new FolderTableSource(Path.Combine(Content.Folder, "tables")), "SkillSpec_PassiveSkill");
        Assert.All(skills.GetAllSpecList(), skill => Assert.NotEmpty(names.FindByType(PassiveSkillSpecManager.GetTypeOfSpec(skill))));
    }

    [Theory]
    [InlineData("Witch_01", BuildType.America, true)]
    [InlineData("OldWitch_01", BuildType.America, false)]
    [InlineData("Witch_01", BuildType.Japan, false)]
    [InlineData("Witch_01", BuildType.Taiwan, false)]
    public void AnEditionLeavesOutHeroesByTheBeginningOfTheirNames(string hero, BuildType edition, bool isLeftOut)
    {
        // OldWitch_01 contains Witch but does not begin with it, so it stays. The empty Japanese
        // entry must leave out nobody, although any name begins with an empty text.
        BuildLocalizingSpecManager editions = new(new Rows<BuildLocalizingSpec>(new BuildLocalizingSpec { NA = "Witch", JPN = "" }));
        Assert.Equal(isLeftOut, editions.IsSkippingHero(hero, edition));
        // With the status off, even the hero who was left out before is let in.
        editions.SetStatus(false);
        Assert.False(editions.IsSkippingHero(hero, edition));
    }

    private sealed record Reader(LanguageType Language, string UserName = "") : ILangReader;

    private sealed class Rows<T>(params T[] rows) : ISpecLoader<T>
    {
        public List<T> GetAllSpecList() => [.. rows];
    }
}

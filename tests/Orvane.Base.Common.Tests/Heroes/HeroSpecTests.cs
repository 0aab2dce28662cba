/*
 * Checks how HeroSpecManager links the evolution forms of a hero and picks the collection, and how
 * HeroSkill derives skills from a form. The tests share one small hero table, whose rows stand out
 * of order so that sorting and linking cannot lean on the order of the file.
 */
namespace Orvane.Base.Common.Tests.Heroes;

public class HeroSpecTests
{
    /// <summary>
    /// The last argument names what the edition lacks. Ann_05 is left out of the collection by it,
    /// yet FindByName still finds her.
    /// </summary>
    private readonly HeroSpecManager heroes = new(
        Tables.Of<HeroSpec>("""
            UniqueName,SetID,EvolutionLevel,IsCollectable,UiNameId,BaseFoeType,Skill1,Skill2,PassiveSkill1,PassiveSkill2
            Wim_02,4,1,True,Wim,Friend,Slash,Song,1,2
            Wim_01,4,0,True,Wim,Friend,Slash,Song,1,2
            Ann_05,3,4,True,Ann,Friend,Slash,Song,1,2
            Ann_03,3,2,True,Ann,Friend,Slash,Song,1,2
            Baker_01,0,0,False,Baker,Citizen,,,0,0
            Me_01,0,0,False,Me,User,,,0,0
            """),
        Tables.Of<HeroPersonalitySpec>("UniqueName\nShy"),
        new Random(1),
        name => name.StartsWith("Ann_05"));

    [Fact]
    public void EvolutionFormsFollowEachOther()
    {
        HeroSpec first = heroes.FindByName("Wim_01");
        HeroSpec second = heroes.FindEvolvedByName("Wim_01")!;
        Assert.Equal("Wim_02", second.UniqueName);
        Assert.Null(heroes.FindEvolvedByName(second));
        Assert.Same(first, heroes.FindBeforeEvolution(second));
        // The number is one more than EvolutionLevel: 2 finds Wim_02, whose level is 1.
        Assert.Same(second, heroes.FindEvolution(first, 2));
        Assert.Throws<KeyNotFoundException>(() => heroes.FindByName("Nobody"));
    }

    [Fact]
    public void TheCollectionIsSortedAndLeavesOutWhatTheEditionLacks() =>
        Assert.Equal(["Ann_03", "Wim_01", "Wim_02"], heroes.CollectableHeroSpecs.Select(hero => hero.UniqueName));

    /// <summary>
    /// The forms have EvolutionLevel 1, 2 and 4 and bring 0, 1 and 2 passives, though each row
    /// names two.
    /// </summary>
    [Theory]
    [InlineData("Wim_02", 0)]
    [InlineData("Ann_03", 1)]
    [InlineData("Ann_05", 2)]
    public void PassivesComeWithEvolution(string name, int count)
    {
        SkillSpecManager skills = new(Tables.Of<SkillSpec>("SkillName,Level\nSlash,1\nSong,1\nSlash,2\nSong,2"));
        PassiveSkillSpecManager passives = new(Tables.Of<PassiveSkillSpec>("ID,Level\n1,1\n2,1\n1,2\n2,2"));
        HeroSkill skill = new(skills, passives, heroes.FindByName(name), null);
        Assert.Equal(count, skill.PassiveSkills.Count);

        skill.SkillLevel = 2;
        // Baker_01 has no skills in the table, so whatever this hero knows must come from the
        // packed info, including level 2.
        HeroSkill known = new(skills, passives, heroes.FindByName("Baker_01"), skill.GenSkillInfo());
        Assert.Equal(["Slash 2", "Song 2"], known.ActiveSkills.Select(active => $"{active!.SkillName} {active.Level}"));
        Assert.Equal(count, known.PassiveSkills.Count(passive => passive!.Level == 2));
    }
}

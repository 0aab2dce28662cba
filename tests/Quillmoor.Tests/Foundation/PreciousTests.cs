/*
 * Checks when the game asks before the player gives up or refines something, and what the question
 * says. Tests build their goods with Piece and Hero and hand them to a procedure with a callback
 * that raises confirmed. AssertAsked then tells the two outcomes apart: the callback ran at once
 * and no window is open, or one window is open and the callback has not run. Question reads the
 * texts of that window.
 */
namespace Quillmoor.Tests.FoundationTests;

public sealed class PreciousTests : GameScene
{
    private int confirmed;

    /// <summary>
    /// The first row stays just below all three limits. Each later row crosses one of them alone: 4
    /// stars, inner grade 5 or level 10.
    /// </summary>
    [Theory]
    [InlineData(Rarity.Grade3, ItemInnerGrade.Grade4, 9, false)]
    [InlineData(Rarity.Grade4, ItemInnerGrade.Grade1, 0, true)]
    [InlineData(Rarity.Grade1, ItemInnerGrade.Grade5, 0, true)]
    [InlineData(Rarity.Grade1, ItemInnerGrade.Grade1, 10, true)]
    public void GearIsPreciousWhenItIsRareOrGoodOrFarUpgraded(Rarity stars, ItemInnerGrade quality, int level, bool isPrecious)
    {
        Sell((Piece(stars, quality, level), 1));
        AssertAsked(isPrecious);
    }

    /// <summary>
    /// One reason is enough to ask: 4 stars, evolution 1, reinforcement 10, skill level 3, or worn
    /// gear, even if that gear is too plain to be precious itself.
    /// </summary>
    [Theory]
    [InlineData(HeroGrade.Grade3, 0, 9, 2, false, false)]
    [InlineData(HeroGrade.Grade4, 0, 0, 1, false, true)]
    [InlineData(HeroGrade.Grade1, 1, 0, 1, false, true)]
    [InlineData(HeroGrade.Grade1, 0, 10, 1, false, true)]
    [InlineData(HeroGrade.Grade1, 0, 0, 3, false, true)]
    [InlineData(HeroGrade.Grade1, 0, 0, 1, true, true)]
    public void HeroesArePreciousWhenTheyAreRareOrRaisedFarOrWearGear(
        HeroGrade stars, int evolution, int reinforcement, int skillLevel, bool wearsGear, bool isPrecious)
    {
        HeroData hero = Hero(stars, evolution, reinforcement, skillLevel);
        if (wearsGear) hero.Equipments[0] = Piece(Rarity.Grade1, ItemInnerGrade.Grade1, level: 0);
        PreciousProcedure.ConfirmUse(hero, "Skill Lv. 2", () => confirmed++);
        AssertAsked(isPrecious);
        if (skillLevel > 2) Assert.EndsWith($"({string.Format(ConstString.UI_HeroDetailCollection_SkillLevel, skillLevel)})", Question().Losses[^1]);
    }

    [Fact]
    public void TheGearOfWhoeverLeavesIsNamedInOneListWithTheHeroesAndTheDearestComesFirst()
    {
        HeroData common = Hero(HeroGrade.Grade1), rare = Hero(HeroGrade.Grade5), legend = Hero(HeroGrade.Grade6);
        common.Equipments[0] = Piece(Rarity.Grade6, ItemInnerGrade.Grade5, level: 2);
        common.Equipments[1] = Piece(Rarity.Grade2, ItemInnerGrade.Grade1, level: 3);
        rare.Equipments[0] = Piece(Rarity.Grade1, ItemInnerGrade.Grade6, level: 4);
        PreciousProcedure.ConfirmFarewell([common, rare, legend], "Honor x7, Gems x2", () => confirmed++);

        (string[] lines, string gain) = Question();
        Assert.Equal(["6★", "6★", "5★"], lines[1..4].Select(line => line[..2]));
        Assert.EndsWith("+2 [S]", lines[1]);
        Assert.Equal(string.Format(ConstString.UI_AndMoreFormat, 3), lines[4]);
        Assert.Contains("Honor x7, Gems x2", gain);
    }

    [Theory]
    [InlineData(Rarity.Grade3, false)]
    [InlineData(Rarity.Grade4, true)]
    public void ARareStackIsNamedWithItsNumber(Rarity stars, bool isPrecious)
    {
        // The stack is created with 9 and 7 are picked, so the x7 must come from the pick.
        ItemGenBaseSpec kind = Items.GetAllIItemSpecs().First(spec => !spec.IsEquipment && spec.Rarity == stars);
        Sell((Items.CreateMiscItem(kind.UniqueIndex, 9), 7));
        AssertAsked(isPrecious);
        if (isPrecious) Assert.EndsWith(" x7", Question().Losses[^1]);
    }

    /// <summary>
    /// Quality and catalyst decide together: inner grade 4 asks with a 1-star catalyst but not with
    /// a 5-star one, while inner grade 5 asks even then.
    /// </summary>
    [Theory]
    [InlineData(ItemInnerGrade.Grade3, Rarity.Grade1, false)]
    [InlineData(ItemInnerGrade.Grade4, Rarity.Grade1, true)]
    [InlineData(ItemInnerGrade.Grade4, Rarity.Grade5, false)]
    [InlineData(ItemInnerGrade.Grade5, Rarity.Grade5, true)]
    public void RefiningAsksWithTheOddsWhenAGoodQualityIsLikelierToFallThanToRise(ItemInnerGrade quality, Rarity catalyst, bool asks)
    {
        PreciousProcedure.ConfirmRefining(Piece(Rarity.Grade1, quality, level: 0), catalyst, () => confirmed++);
        AssertAsked(asks);
        if (catalyst == Rarity.Grade1 && asks) Assert.Contains("93%", Question().Gain);
    }

    private static (string[] Losses, string Gain) Question()
    {
        // The cast throws if some other window is on top, so call this just after a question was
        // asked.
        WinHighGradeIncludedNotification window = (WinHighGradeIncludedNotification)Stack.Peek()!;
        return (window.GradeIncludedMessageLabel.Text.Split('\n'), window.MessageLabel.Text);
    }

    private static ItemInstance Piece(Rarity stars, ItemInnerGrade quality, int level)
    {
        // Inner grade, value factor and level are overwritten after creation, so a test does not
        // depend on what creation gave the piece.
        ItemInstance piece = Items.CreateVanillaEquipment(Items.FindBaseSpec(ItemSubCategory.Weapon, stars)!, fromGacha: true);
        piece.InnerGrade = quality;
        piece.MainValueFactor = 1;
        piece.ResetReinforceLevel(level);
        return piece;
    }

    private static HeroData Hero(HeroGrade stars, int evolution = 0, int reinforcement = 0, int skillLevel = 1)
    {
        // First throws when no collectable hero has both this grade and this evolution level, so a
        // new case needs a pair that the tables contain.
        HeroSpec kind = Game.HeroSpec.CollectableHeroSpecs.First(spec => spec.Grade == stars && spec.EvolutionLevel == evolution);
        HeroData hero = HeroDataManager.CreateDummyHeroData(kind, level: 1);
        hero.ReinforceLevel.Level = reinforcement;
        hero.HeroSkill.InitFromSpec(kind, skillLevel);
        return hero;
    }

    private void Sell(params (ItemInstance, int)[] picks) => ItemSaleProcedure.Confirm([.. picks], () => confirmed++);

    private void AssertAsked(bool wasAsked) => Assert.Equal((wasAsked ? 0 : 1, wasAsked ? 1 : 0), (confirmed, Stack.Count));
}

using Orvane.Base.Common.Items;
using Orvane.Network.API.Definitions.ItemGen;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Tests.FoundationTests;

public sealed class PreciousTests : GameScene
{
    private int confirmed;

    [Theory]
    [InlineData(Rarity.Grade3, ItemInnerGrade.Grade4, 0, false)]
    [InlineData(Rarity.Grade4, ItemInnerGrade.Grade1, 0, true)]
    [InlineData(Rarity.Grade1, ItemInnerGrade.Grade5, 0, true)]
    [InlineData(Rarity.Grade1, ItemInnerGrade.Grade1, 1, true)]
    public void GearIsPreciousWhenItIsRareOrGoodOrUpgraded(Rarity stars, ItemInnerGrade quality, int level, bool isPrecious)
    {
        ItemInstance piece = Piece(stars, quality, level);
        PreciousProcedure.Confirm([Piece(Rarity.Grade1, ItemInnerGrade.Grade1, level: 0), piece], "Sell?", () => confirmed++);
        Assert.Equal((isPrecious ? 0 : 1, isPrecious ? 1 : 0), (confirmed, Stack.Count));

        piece.BaseSpec!.QuestType = ItemQuestType.Quest;
        Assert.False(PreciousProcedure.IsPrecious(piece));
    }

    [Fact]
    public void TheQuestionNamesTheBestAndCountsTheOthers()
    {
        PreciousProcedure.Confirm(
        [
            Piece(Rarity.Grade2, ItemInnerGrade.Grade1, level: 95), Piece(Rarity.Grade3, ItemInnerGrade.Grade6, level: 39),
            Piece(Rarity.Grade3, ItemInnerGrade.Grade1, level: 40), Piece(Rarity.Grade1, ItemInnerGrade.Grade1, level: 0),
            Piece(Rarity.Grade1, ItemInnerGrade.Grade1, level: 2),
        ], "Sell?", () => confirmed++);
        string[] lines = ((WinHighGradeIncludedNotification)Stack.Peek()!).GradeIncludedMessageLabel.Text.Split('\n');
        Assert.Equal(["+40", "+39 [SR]", "+95"], lines[1..4].Select(line => line[line.IndexOf('+')..]));
        Assert.Equal(string.Format(ConstString.UI_AndMoreFormat, 1), lines[4]);
    }

    [Theory]
    [InlineData(HeroGrade.Grade3, 0, 9, 0, 1, false, false)]
    [InlineData(HeroGrade.Grade4, 0, 1, 0, 1, false, true)]
    [InlineData(HeroGrade.Grade1, 1, 1, 0, 1, false, true)]
    [InlineData(HeroGrade.Grade1, 0, 10, 0, 1, false, true)]
    [InlineData(HeroGrade.Grade1, 0, 1, 1, 1, false, true)]
    [InlineData(HeroGrade.Grade1, 0, 1, 0, 2, false, true)]
    [InlineData(HeroGrade.Grade1, 0, 1, 0, 1, true, true)]
    public void HeroesArePreciousWhenTheyAreRareOrRaisedOrDressed(
        HeroGrade stars, int evolution, int level, int reinforcement, int skillLevel, bool isDressed, bool isPrecious)
    {
        HeroSpec kind = Game.HeroSpec.CollectableHeroSpecs.First(spec => spec.Grade == stars && spec.EvolutionLevel == evolution);
        HeroData hero = HeroDataManager.CreateDummyHeroData(kind, level);
        hero.ReinforceLevel.Level = reinforcement;
        hero.HeroSkill.InitFromSpec(kind, skillLevel);
        if (isDressed) hero.Equipments[0] = Piece(Rarity.Grade1, ItemInnerGrade.Grade1, level: 0);
        PreciousProcedure.ConfirmFarewell([hero], () => confirmed++);
        Assert.Equal((isPrecious ? 0 : 1, isPrecious ? 1 : 0), (confirmed, Stack.Count));
    }

    private static ItemInstance Piece(Rarity stars, ItemInnerGrade quality, int level)
    {
        ItemInstance piece = Items.CreateVanillaEquipment(Items.FindBaseSpec(ItemSubCategory.Weapon, stars)!, fromGacha: true);
        piece.InnerGrade = quality;
        piece.ResetReinforceLevel(level);
        return piece;
    }
}

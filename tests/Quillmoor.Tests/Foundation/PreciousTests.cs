using Orvane.Base.Common.Items;
using Orvane.Network.API.Definitions.ItemGen;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Tests.FoundationTests;

public sealed class PreciousTests : GameScene
{
    private int confirmed;

    [Theory]
    [InlineData(Rarity.Grade4, ItemInnerGrade.Grade4, 29, false)]
    [InlineData(Rarity.Grade5, ItemInnerGrade.Grade1, 0, true)]
    [InlineData(Rarity.Grade1, ItemInnerGrade.Grade5, 0, true)]
    [InlineData(Rarity.Grade1, ItemInnerGrade.Grade1, 30, true)]
    public void GearIsPreciousWhenItIsRareOrGoodOrFarUpgraded(Rarity stars, ItemInnerGrade quality, int level, bool isPrecious)
    {
        Own(Piece(Rarity.Grade6, ItemInnerGrade.Grade6, level: 99));
        ItemInstance piece = Piece(stars, quality, level);
        Sell((piece, 1));
        AssertAsked(isPrecious);

        piece.BaseSpec!.QuestType = ItemQuestType.Quest;
        Assert.Equal(0, PreciousRules.DearnessOf(piece, isBest: true));
    }

    [Fact]
    public void TheBestOfAKindIsPreciousUnlessSomethingAsGoodStays()
    {
        ItemInstance best = Piece(Rarity.Grade3, ItemInnerGrade.Grade1, level: 5), good = Piece(Rarity.Grade3, ItemInnerGrade.Grade1, level: 4);
        Own(best, good, Piece(Rarity.Grade2, ItemInnerGrade.Grade1, level: 0));
        Assert.Empty(NamesOf(good));
        Assert.EndsWith("+5", Assert.Single(NamesOf(good, best)));
        Own(Piece(Rarity.Grade3, ItemInnerGrade.Grade1, level: 5));
        Assert.Empty(NamesOf(good, best));
    }

    [Theory]
    [InlineData(HeroGrade.Grade3, 0, 20, 29, 2, false)]
    [InlineData(HeroGrade.Grade4, 0, 1, 0, 1, true)]
    [InlineData(HeroGrade.Grade1, 1, 1, 0, 1, true)]
    [InlineData(HeroGrade.Grade1, 0, 1, 30, 1, true)]
    [InlineData(HeroGrade.Grade1, 0, 1, 0, 3, true)]
    public void HeroesArePreciousWhenTheyAreRareOrEvolvedOrRaisedFar(
        HeroGrade stars, int evolution, int level, int reinforcement, int skillLevel, bool isPrecious)
    {
        HeroData hero = Hero(stars, evolution, level, reinforcement, skillLevel);
        PreciousProcedure.ConfirmFarewell([hero], "Honor", () => confirmed++);
        AssertAsked(isPrecious);
        string skill = string.Format(ConstString.UI_HeroDetailCollection_SkillLevel, skillLevel);
        if (skillLevel > 2) Assert.EndsWith($"({skill})", Assert.Single(PreciousProcedure.LossesOf([hero], [])).Name);
    }

    [Fact]
    public void TheGearOfWhoeverLeavesIsNamedInOneListWithTheHeroesAndTheDearestComesFirst()
    {
        Own(Piece(Rarity.Grade6, ItemInnerGrade.Grade6, level: 99));
        HeroData common = Hero(HeroGrade.Grade1), rare = Hero(HeroGrade.Grade5), legend = Hero(HeroGrade.Grade6);
        common.Equipments[0] = Piece(Rarity.Grade6, ItemInnerGrade.Grade5, level: 2);
        common.Equipments[1] = Piece(Rarity.Grade2, ItemInnerGrade.Grade1, level: 3);
        rare.Equipments[0] = Piece(Rarity.Grade1, ItemInnerGrade.Grade6, level: 4);
        PreciousProcedure.ConfirmFarewell([common, rare, legend], "Honor x7, Gems x2", () => confirmed++);

        WinHighGradeIncludedNotification window = (WinHighGradeIncludedNotification)Stack.Peek()!;
        string[] lines = window.GradeIncludedMessageLabel.Text.Split('\n');
        Assert.Equal(["6★", "6★", "5★"], lines[1..4].Select(line => line[..2]));
        Assert.EndsWith("+2 [S]", lines[1]);
        Assert.Equal(string.Format(ConstString.UI_GoneForGood_InAllFormat, 6), lines[0]);
        Assert.Equal(string.Format(ConstString.UI_AndMoreFormat, 3), lines[4]);
        Assert.Contains("Honor x7, Gems x2", window.MessageLabel.Text);
    }

    [Theory]
    [InlineData("Use_Craft", 49, false)]
    [InlineData("Use_Craft", 50, true)]
    [InlineData("Use_Sell", 999, false)]
    public void AStackIsPreciousWhenItIsWorthADayAndNamedWithItsNumber(string use, int count, bool isPrecious)
    {
        ItemInstance stack = Items.CreateMiscItem(Items.GetAllIItemSpecs().First(spec => spec is { IsEquipment: false, Price: 20 }).UniqueIndex, 999);
        stack.BaseSpec!.UsePlace = use;
        Sell((stack, count - 9), (stack, 9));
        AssertAsked(isPrecious);
        if (isPrecious) Assert.EndsWith($" x{count}", ((WinHighGradeIncludedNotification)Stack.Peek()!).GradeIncludedMessageLabel.Text);
    }

    [Theory]
    [InlineData(ItemInnerGrade.Grade3, Rarity.Grade1, false)]
    [InlineData(ItemInnerGrade.Grade4, Rarity.Grade1, true)]
    [InlineData(ItemInnerGrade.Grade4, Rarity.Grade5, false)]
    [InlineData(ItemInnerGrade.Grade5, Rarity.Grade5, true)]
    public void RefiningAsksWithTheOddsWhenAGoodQualityIsLikelierToFallThanToRise(ItemInnerGrade quality, Rarity catalyst, bool asks)
    {
        PreciousProcedure.ConfirmRefining(Piece(Rarity.Grade1, quality, level: 0), catalyst, () => confirmed++);
        AssertAsked(asks);
        if (catalyst == Rarity.Grade1 && asks) Assert.Contains("93%", ((WinHighGradeIncludedNotification)Stack.Peek()!).MessageLabel.Text);
    }

    private static List<string> NamesOf(params ItemInstance[] pieces) =>
        [.. PreciousProcedure.LossesOf([], [.. pieces.Select(piece => (piece, 1))]).Where(loss => loss.IsPrecious).Select(loss => loss.Name)];

    private static void Own(params ItemInstance[] pieces) => Game.PlayerData.InventoryData.EquipItemList.AddRange(pieces);

    private static ItemInstance Piece(Rarity stars, ItemInnerGrade quality, int level)
    {
        ItemInstance piece = Items.CreateVanillaEquipment(Items.FindBaseSpec(ItemSubCategory.Weapon, stars)!, fromGacha: true);
        piece.InnerGrade = quality;
        piece.MainValueFactor = 1;
        piece.ResetReinforceLevel(level);
        return piece;
    }

    private static HeroData Hero(HeroGrade stars, int evolution = 0, int level = 1, int reinforcement = 0, int skillLevel = 1)
    {
        HeroSpec kind = Game.HeroSpec.CollectableHeroSpecs.First(spec => spec.Grade == stars && spec.EvolutionLevel == evolution);
        HeroData hero = HeroDataManager.CreateDummyHeroData(kind, level);
        hero.ReinforceLevel.Level = reinforcement;
        hero.HeroSkill.InitFromSpec(kind, skillLevel);
        return hero;
    }

    private void Sell(params (ItemInstance, int)[] picks) => ItemSaleProcedure.Confirm([.. picks], () => confirmed++);

    private void AssertAsked(bool wasAsked) => Assert.Equal((wasAsked ? 0 : 1, wasAsked ? 1 : 0), (confirmed, Stack.Count));
}

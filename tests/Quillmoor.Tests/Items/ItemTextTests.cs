/*
 * Checks the words and numbers that players read about items: values as points or percent, the
 * effects of a battle potion, the place where a material drops, and the range a recipe promises.
 * Most tests write known values or progress into the specs and player data first and then compare
 * the finished text. The last one rolls many items and holds them against the shown range.
 */
namespace Quillmoor.Tests.ItemsTests;

public class ItemTextTests : GameScene
{
    /// <summary>
    /// Fractions become percent, so .035 reads 3.5%. Points of an option lose their decimals
    /// without rounding, 152.7 giving 152, while a main value keeps them, as 88.25 shows.
    /// </summary>
    [Fact]
    public void ValuesAreShownAsPointsOrPercent()
    {
        Assert.Equal("3.5%", new ItemGenOptionSpec { ParamType = ParamType.Critical }.GetValueStringForUI(.035f));
        Assert.Equal("152", new ItemGenOptionSpec { ParamType = ParamType.PhysicalAtk }.GetValueStringForUI(152.7f));
        Assert.Equal("5", new ItemGenOptionSpec { ParamType = ParamType.ManaMax }.GetValueStringForUI(5));
        Assert.Equal("3", new ItemGenOptionSpec { ParamType = ParamType.BuildPoint }.GetValueStringForUI(3));
        Assert.Equal("15%", ItemMainValueType.Atk_Multiply.GetValueStringForUI(.15f));
        Assert.Equal("88.25", ItemMainValueType.PhysicalAtk.GetValueStringForUI(88.25f));
    }

    [Fact]
    public void EveryPieceOfEquipmentHasANameForItsMainValue() => Assert.All(
        Items.GetAllIItemSpecs().Where(item => item.ItemCategory is ItemCategory.Equipment or ItemCategory.Rune),
        item => Assert.NotEmpty(item.MainValueType.GetValueNameStringForUI()));

    [Fact]
    public void ABattlePotionNamesWhatItGivesInRoundNumbers()
    {
        ItemGenBaseSpec potion = Items.GetAllIItemSpecs().First(item => item.ItemSubCategory == ItemSubCategory.CombatConsumable);
        PassiveSkillSpec effect = Game.PassiveSkillSpec.GetSpecByIdAndLevel(potion.HasPassiveID, 0)!;
        effect.Attack = .15f;
        // An effect of 0 must get no line; only attack and health may appear below.
        effect.Defense = 0;
        effect.MaxHP = .125f;
        // The markup is removed before the text is split, so that the last word of each line is
        // the bare number.
        string text = BBCodeProcedure.RemoveBBCode(HelpItemStringMaker.HelpItemDescription(potion, isMultiLine: true));
        Assert.Equal(["+15%", "+12.5%"], text.Split('\n').Select(line => line.Split(' ')[^1]));
    }

    [Fact]
    public void AMaterialIsFoundInTheWonStageThatBringsMostOfIt()
    {
        ItemGenBaseSpec cloth = Items.FindBaseSpec(500004)!;
        // As long as no stage that drops the cloth is won, the text names only the general place.
        Assert.Equal("Campaign dungeons", ItemTexts.DropPlace(cloth));
        foreach (string stage in (string[])["Woods_Easy_07", "Abbey_Easy_05", "Peak_Easy_01"])
            Game.StageClearInfoManager.ClearedStageListMap[StageType.Scenario].Add(Game.ScenarioDungeonStageSpec[stage]);
        Assert.Equal("Sunken Abbey: The Bone Crypt", ItemTexts.DropPlace(cloth));

        ScenarioDungeonStageSpec[] namesakes = [Game.ScenarioDungeonStageSpec["Abbey_Easy_01"], Game.ScenarioDungeonStageSpec["HonorAbbey_Easy_01"]];
        foreach (ScenarioDungeonStageSpec stage in namesakes) Game.PlayerData.ScenarioDungeonStageDataManager.UnlockStage(stage.UniqueName);
        // These stages would read alike, so their names carry a word that tells them apart. It is
        // the last word but one, hence the index from the end.
        Assert.Equal(["first", "second"], namesakes.Select(stage => StageSpecNameProcedure.FindUiNameOfGoal(stage).Split(' ')[^2]));
    }

    [Fact]
    public void WhatIsCraftedLiesInTheRangeThatItsRecipeShows()
    {
        // Items without a recipe give null here, and OfType leaves them out.
        ItemCraftSpec recipe = Items.GetAllIItemSpecs().Select(item => Items.GetCraftSpec(item.UniqueIndex)).OfType<ItemCraftSpec>().First();
        ItemDropSetSpec results = Game.ItemDropSetManager.FindById(recipe.DropSetID)!;
        CraftTargetItemMinMaxValueProcedure.GetMinMaxValueOfItemsInDropSet(results, out float min, out float max);
        // Main values are rolled at random, so each possible result is made 200 times to come near
        // both ends of the range.
        List<float> crafted = [.. results.baseItemIdList.SelectMany(id => Enumerable.Repeat(id, 200))
            .Select(id => Items.CreateVanillaItem(id, fromGacha: false)!.MainValue)];
        // The range must hold every roll and must not be much too wide. If it were 100 to 200, the
        // lowest roll would have to lie from 100 to 120 and the highest from 140 to 200.
        Assert.InRange(crafted.Min(), min, min * 1.2f);
        Assert.InRange(crafted.Max(), max * .7f, max);
    }
}

/*
 * Checks the story content against the rules its scenes keep: two to four lines for a scene, the
 * request to tap at its end, button names as the buttons show them, and texts of limited length.
 * The constructor loads the script rows into lines, which carry a stage name, an entry point and a
 * text id. ReadTexts fetches the words for those ids from the text files. Quests and stages come
 * from the same table folder and are joined to the rows by their stage name, so a renamed stage
 * shows up here as a scene with zero lines.
 */
using System.Text.RegularExpressions;

namespace Orvane.Base.Common.Tests.Quests;

public sealed class StoryTests
{
    /// <summary>
    /// Counted in UTF-16 units after an escaped comma has become one character; other escapes count
    /// as they are written.
    /// </summary>
    private const int LongestLine = 90;

    /// <summary>
    /// Field initializers run before the constructor body, which already needs this source.
    /// </summary>
    private readonly FolderTableSource tables = new(ContentFolder.Tables);
    private readonly List<StoryScriptSpec> lines;

    /// <summary>
    /// xUnit builds a new instance for each test case, so the table is read again each time and no
    /// test sees another's list.
    /// </summary>
    public StoryTests() => lines = new SpecLoader<StoryScriptSpec>(tables, "StoryScriptSpec_Data").GetAllSpecList();

    [Fact]
    public void EveryMainQuestOpensWithAShortScene()
    {
        // The count ignores the entry point, so lines for the beginning and the ending of the
        // named stage would add up against the limit of four.
        Assert.All(new MainQuestSpecManager(tables, new(tables)).AllSpecs, quest =>
        {
            Assert.Equal(MainQuestDescType.QuestOpen, quest.NpcDescType1);
            Assert.InRange(lines.Count(line => line.StageUniqueName == quest.NpcDescTypeValue1), 2, 4);
        });
    }

    /// <summary>Each difficulty of a dungeon has an end of its own.</summary>
    [Fact]
    public void TheLastStageOfEveryDungeonHasAShortSceneBeforeAndAfterIt() => Assert.All(
        new SpecLoader<ScenarioDungeonStageSpec>(tables, "StageSpec_Scenario").GetAllSpecList().Where(stage => stage.DungeonIndex > 0)
            .GroupBy(stage => (stage.DungeonIndex, stage.Difficulty)).Select(stages => stages.Last()),
        last => Assert.All([StoryEntryPoint.Beginning, StoryEntryPoint.Ending], moment =>
            Assert.InRange(lines.Count(line => line.StageUniqueName == last.UniqueName && line.EntryPoint == moment), 2, 4)));

    /// <summary>In every fifth stage, when they are met first.</summary>
    [Fact]
    public void GreatBossesHaveALastWord() => Assert.All(
        new SpecLoader<ScenarioDungeonStageSpec>(tables, "StageSpec_Scenario").GetAllSpecList().Where(stage =>
            stage is { DungeonIndex: > 0, Difficulty: DifficultyType.Easy, StageIndex: < SharedConstants.HonorDungeonIndexOffset }
            && stage.StageIndex % 5 == 0),
        stage => Assert.Contains(lines, line => line.StageUniqueName == stage.UniqueName && line.EntryPoint == StoryEntryPoint.Ending));

    /// <summary>Whoever has been told what to press presses it, and a line that still follows would take that tap.</summary>
    [Fact]
    public void WhatToPressIsSaidLast()
    {
        // Keyed by ScriptLangId; a script row whose id has no text stops the test with a
        // KeyNotFoundException.
        Dictionary<string, string[]> texts = ReadTexts("LangSpecStoryScript_Data");
        Assert.All(lines.GroupBy(line => (line.StageUniqueName, line.EntryPoint)), scene =>
        {
            // Index 0 is the English text. The word boundaries keep "tapestry" from counting, but
            // "tapped" and "pressing" do not count either. GroupBy keeps table order, so the list
            // runs as the scene does.
            List<bool> asks = [.. scene.Select(line => Regex.IsMatch(texts[line.ScriptLangId][0], @"\b(tap|press)\b", RegexOptions.IgnoreCase))];
            // A scene without a request gives false on both sides and passes. With requests the
            // last line must be one: false, true passes, true, false fails, and true, true passes.
            Assert.Equal(asks.Contains(true), asks[^1]);
        });
    }

    /// <summary>
    /// Each case names a story line, then the table and key of the button it speaks of. Zip pairs
    /// the two texts language by language, and the label must stand in the line as whole words in
    /// the same case. The label goes into the pattern unescaped, so characters such as a question
    /// mark act as regex syntax.
    /// </summary>
    [Theory]
    [InlineData("Tutorial_Scenario_14_1", "ConstString_Data", "UI_ReadyForBattleButton")]
    [InlineData("Tutorial_Scenario_15_1", "ConstString_Data", "UI_PartyModify_Text")]
    [InlineData("Tutorial_Scenario_16_1", "ConstString_Data", "Confirm")]
    [InlineData("Tutorial_Scenario_17_1", "ConstString_Data", "BattleMenu_DungeonsEnterButtonLabel")]
    [InlineData("Tutorial_Scenario_20_1", "ConstString_Data", "UI_ScenarioDungeon_GetReward")]
    [InlineData("Tutorial_Scenario_22_1", "LangSpecMenuCategory_Data", "Inn")]
    [InlineData("Tutorial_Scenario_23_1", "LangSpecMenuItem_Data", "Pub")]
    [InlineData("Tutorial_Scenario_25_2", "ConstString_Data", "UI_MainQuestReceive")]
    [InlineData("MainScenario_01_03_02_1", "ConstString_Data", "UI_CashshopPurchaseButton")]
    [InlineData("MainScenario_01_03_06_1", "ConstString_Data", "UI_MercenaryTradeTitle")]
    [InlineData("MainScenario_01_03_07_2", "ConstString_Data", "Confirm")]
    [InlineData("MainScenario_01_05_02_1", "LangSpecMenuCategory_Data", "CashShop")]
    [InlineData("MainScenario_01_05_03_1", "LangSpecMenuItem_Data", "HonorShop")]
    [InlineData("MainScenario_01_05_04_1", "ConstString_Data", "UI_CashshopPurchaseButton")]
    [InlineData("MainScenario_01_15_03_1", "ConstString_Data", "UI_PartyModify_Text")]
    [InlineData("MainScenario_01_15_04_1", "ConstString_Data", "UI_ExplorationStartButtonText")]
    [InlineData("MainScenario_01_15_06_1", "ConstString_Data", "UI_ImmediatelyCompleteText")]
    [InlineData("MainScenario_01_15_07_1", "ConstString_Data", "Confirm")]
    public void ButtonsAreCalledWhatTheySay(string line, string table, string button) =>
        Assert.All(ReadTexts("LangSpecStoryScript_Data")[line].Zip(ReadTexts(table)[button]), pair =>
            Assert.Matches($@"\b{pair.Second}\b", pair.First));

    /// <summary>
    /// Covers the header row and the id column too, as it measures all cells of the file. Commas
    /// within a text are stored as \c, which is why a plain split on commas finds the cells.
    /// </summary>
    [Fact]
    public void EveryLineFitsTheBox() => Assert.All(File.ReadLines(Path.Combine(ContentFolder.Texts, "LangSpecStoryScript_Data.csv")), row =>
        Assert.All(row.Split(','), text => Assert.InRange(text.Replace("\\c", ",").Length, 0, LongestLine)));

    /// <summary>In the three languages of the game.</summary>
    private static Dictionary<string, string[]> ReadTexts(string table)
    {
        string[][] rows = [.. File.ReadLines(Path.Combine(ContentFolder.Texts, table + ".csv")).Select(row => row.Split(','))];
        // The order of this list fixes the indexes callers use: 0 English, 1 Spanish, 2
        // Portuguese. A language absent from the header gives -1 and fails at the first row read.
        int[] columns = Array.ConvertAll(["English", "Spanish", "Portuguese"], (string language) => rows[0].IndexOf(language));
        // The first cell is the key; a repeated id throws here instead of hiding one of the two
        // texts.
        return rows.Skip(1).ToDictionary(row => row[0], row => Array.ConvertAll(columns, column => row[column]));
    }
}

using Orvane.Base.Common.Constant;
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Orvane.Base.Common.Tests.Quests;

public sealed class StoryTests
{
    private const int LongestLine = 90;

    private readonly FolderTableSource tables = new(ContentFolder.Tables);
    private readonly List<StoryScriptSpec> lines;

    public StoryTests() => lines = new SpecLoader<StoryScriptSpec>(tables, "StoryScriptSpec_Data").GetAllSpecList();

    [Fact]
    public void EveryMainQuestOpensWithAShortScene()
    {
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

    [Fact]
    public void EveryLineFitsTheBox() => Assert.All(File.ReadLines(Path.Combine(ContentFolder.Texts, "LangSpecStoryScript_Data.csv")), row =>
        Assert.All(row.Split(','), text => Assert.InRange(text.Replace("\\c", ",").Length, 0, LongestLine)));
}

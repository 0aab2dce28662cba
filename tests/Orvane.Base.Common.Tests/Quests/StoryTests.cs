using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Spec;

namespace Orvane.Base.Common.Tests.Quests;

public sealed class StoryTests
{
    private const int LongestLine = 90;

    [Fact]
    public void EveryMainQuestOpensWithAShortScene()
    {
        FolderTableSource tables = new(ContentFolder.Tables);
        List<StoryScriptSpec> lines = new SpecLoader<StoryScriptSpec>(tables, "StoryScriptSpec_Data").GetAllSpecList();
        Assert.All(new MainQuestSpecManager(tables, new(tables)).AllSpecs, quest =>
        {
            Assert.Equal(MainQuestDescType.QuestOpen, quest.NpcDescType1);
            Assert.InRange(lines.Count(line => line.StageUniqueName == quest.NpcDescTypeValue1), 2, 4);
        });
    }

    [Fact]
    public void EveryLineFitsTheBox() => Assert.All(File.ReadLines(Path.Combine(ContentFolder.Texts, "LangSpecStoryScript_Data.csv")), row =>
        Assert.All(row.Split(','), text => Assert.InRange(text.Replace("\\c", ",").Length, 0, LongestLine)));
}

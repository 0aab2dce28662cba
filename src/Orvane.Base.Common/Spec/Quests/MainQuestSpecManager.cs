using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class MainQuestSpecManager(ITableSource tables) : SpecTable<MainQuestSpec>(tables, "PubRequestSpec_Main")
{
    public MainQuestSpec? FindQuestByIndex(int index) => SpecList.Find(row => row.Id == index);

    /// <summary>The quest that builds a floor; null for those that an inn begins with.</summary>
    public MainQuestSpec? GetLevelOpenSpec(LevelType levelType)
    {
        string name = levelType == LevelType.Shop ? "AlchemyRoom" : levelType.ToString();
        return SpecList.Find(row => row.OpenContentType == MainQuestOpenContentType.Floor && row.OpenContentValue == name);
    }
}

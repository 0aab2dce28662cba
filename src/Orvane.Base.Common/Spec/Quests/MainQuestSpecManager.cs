using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class MainQuestSpecManager(ITableSource tables) : SpecTable<MainQuestSpec>(tables, "PubRequestSpec_Main")
{
    public MainQuestSpec? FindQuestByIndex(int index) => SpecList.Find(row => row.Id == index);
}

/*
 * Names PubRequestSpec_Main as the table of MainQuestSpec rows for SpecTable.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class MainQuestSpecManager() : SpecTable<MainQuestSpec>("PubRequestSpec_Main");

namespace Quillmoor;

[Awaits("Quests")]
public sealed class UiWinStoryPlayer : UiWindow;

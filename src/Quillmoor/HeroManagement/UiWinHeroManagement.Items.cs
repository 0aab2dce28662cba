namespace Quillmoor;

// The tabs of equipment and other items.
public sealed partial class UiWinHeroManagement
{
    [Awaits("Items")]
    private void InitItems() { }

    [Awaits("Items")]
    private void SwitchItemTabs() { }
}

namespace Quillmoor;

/// <summary>A page with everything that lets the player choose: tabs, a number, pickers, and lists that tell that there is more.</summary>
public sealed class ChoiceSamples : SceneComponent
{
    public const string Choices = "Samples/Choices";

    private const int Cell = 46, RowWidth = 280;

    public LayerTabController Tabs;
    public ValueSelector Portions;
    public Label PortionsLabel;
    public UiComboBox Filter;
    public DropDownMenu Rooms;
    public AdvenceListContent Guests;
    public UiScrollTextBox Story;
    public ReadyMarkTweener Ready;

    public sealed class GuestRow : BaseListItem
    {
        public Label Name;

        public override void OnSetItemData(int index, object obj)
        {
            base.OnSetItemData(index, obj);
            Name.Text = (string)obj;
        }
    }

    protected override void Started()
    {
        Tabs.Initialize(3, 0);
        foreach (LayerTab tab in Tabs.TabList) tab.SetTabNameLabel(tab.Contents.Name);
        Tabs.TabList[0].SetMainQuestNoti();
        Tabs.TabList[2].SetCompleteNoti();
        Portions.Init(1, 99, 1, count => PortionsLabel.Text = $"{count}");
        Portions.Refresh(1, 99, 1);
        Filter.SelectButton(UiComboBox.ButtonType.NoFilter);
        Filter.OpenComboBox();
        Rooms.ShowListToggleButtonNameLabel.Text = "Rooms";
        foreach (string room in (string[])["Attic", "Cellar", "Pantry"]) Rooms.AddButton(room, _ => Rooms.ShowListToggleButtonNameLabel.Text = room);
        Guests.SetData([.. Enumerable.Range(1, 2000).Select(number => $"Guest {number}")], resetScroll: true);
        Story.Set(string.Join("\n\n", Enumerable.Repeat("The kettle sings, and somebody has left a sword in the umbrella stand.", 6)));
        Ready.Show();
    }

    [Layout(Choices)]
    private static SceneObject Layout()
    {
        ChoiceSamples win = new();
        GuestRow row = new();
        SceneObject[] pages =
        [
            Kit.Page("Kitchen", 0, 0,
                Kit.Rows("Guests", -166, -180, RowWidth, 440, Cell, Kit.Row("Guest", 0, 0, RowWidth, true, "bed").Into(out row.Name).With(row))
                    .WithArrows().Into(out win.Guests),
                UiScrollTextBox.Build("Story", 152, -180, RowWidth, 440).WithFadingBar().Into(out win.Story),
                Kit.Stepper("Portions", -166, 190).Into(out win.Portions).Into(out win.PortionsLabel),
                Kit.ReadyMark("Ready", -166, 100, "Ready!").Into(out win.Ready),
                Kit.DropDown("Rooms", -166, 290, 240).Into(out win.Rooms),
                Kit.ComboBox("Filter", 152, 290, 260,
                    UiComboBox.ButtonType.NoFilter, UiComboBox.ButtonType.OnlyWeaponFilter, UiComboBox.ButtonType.OnlyArmorFilter)
                    .Into(out win.Filter)),
            Kit.Page("Cellar", 0, 0, Kit.Slot("Potion", 0, 0, 128, 2, "potion")),
            Kit.Page("Forge", 0, 0, Kit.Slot("Anvil", 0, 0, 128, 4, "anvil")),
        ];
        return Kit.Sign("Choices", Kit.WindowWidth, 920, "Choices", null,
            [Kit.Tabs("Tabs", 0, 342, 640, LayerTabType.Inn, pages).Into(out win.Tabs), .. pages]).With(win);
    }
}

/*
 * Shows the choosing controls on one page of a tabbed sign, with two small pages beside it. Layout
 * builds the controls and stores them in the fields; Started then fills them with sample data and
 * sets some of them to a state worth seeing. The guest list gets its texts through GuestRow.
 */
namespace Quillmoor;

/// <summary>A page with everything that lets the player choose: tabs, a number, pickers, and lists that tell that there is more.</summary>
public sealed class ChoiceSamples : SceneComponent
{
    public const string Choices = "Samples/Choices";

    /// <summary>Two columns: the pickers above, the lists below.</summary>
    private const int LeftX = -166, RightX = 152, PickersY = 290, ListsY = -180, ListWidth = 280, ListHeight = 440;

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

        /// <summary>
        /// The list's data must be strings, as Started provides them; another type would fail at
        /// this cast.
        /// </summary>
        public override void OnSetItemData(int index, object obj) => Name.Text = (string)obj;
    }

    protected override void Started()
    {
        // Three is the number of pages that Layout builds, and the indexes 0 and 2 below rely on
        // it.
        Tabs.Initialize(3, 0);
        // The labels come from the page names, so renaming a page in Layout renames its tab.
        foreach (LayerTab tab in Tabs.TabList) tab.SetTabNameLabel(tab.Contents.Name);
        Tabs.TabList[0].SetMainQuestNoti();
        Tabs.TabList[2].SetCompleteNoti();
        // The callback keeps the label in step with the chosen number.
        Portions.Init(1, 99, 1, count => PortionsLabel.Text = $"{count}");
        Portions.Refresh(1, 99, 1);
        Filter.SelectButton(UiComboBox.ButtonType.NoFilter);
        // Opened at once, so that the options are visible without a tap.
        Filter.OpenComboBox();
        Rooms.ShowListToggleButtonNameLabel.Text = "Rooms";
        // Each button captures its own room, so choosing "Cellar" writes "Cellar" on the toggle
        // button and not the last name of the list.
        foreach (string room in (string[])["Attic", "Cellar", "Pantry"]) Rooms.AddButton(room, _ => Rooms.ShowListToggleButtonNameLabel.Text = room);
        // Two thousand entries, "Guest 1" to "Guest 2000", give the list far more than its height
        // can show.
        Guests.SetData([.. Enumerable.Range(1, 2000).Select(number => $"Guest {number}")], resetScroll: true);
        Story.Set(string.Join("\n\n", Enumerable.Repeat("The kettle sings, and somebody has left a sword in the umbrella stand.", 6)));
        Ready.Show();
    }

    [Layout(Choices)]
    private static SceneObject Layout()
    {
        const int slotSize = 128;
        ChoiceSamples win = new();
        // Needed twice below: the tabs switch between these pages, and the sign holds them as
        // children.
        SceneObject[] pages =
        [
            Kit.Page("Kitchen",
                GuestList().WithArrows().At(LeftX, ListsY).Into(out win.Guests),
                UiScrollTextBox.Build("Story", ListWidth, ListHeight).WithFadingBar().At(RightX, ListsY).Into(out win.Story),
                Kit.Stepper("Portions").At(LeftX, 190).Into(out win.Portions).Into(out win.PortionsLabel),
                Kit.ReadyMark("Ready", "Ready!").At(LeftX, 100).Into(out win.Ready),
                Kit.DropDown("Rooms", 240).At(LeftX, PickersY).Into(out win.Rooms),
                Kit.ComboBox("Filter", 260,
                    UiComboBox.ButtonType.NoFilter, UiComboBox.ButtonType.OnlyWeaponFilter, UiComboBox.ButtonType.OnlyArmorFilter)
                    .At(RightX, PickersY).Into(out win.Filter)),
            Kit.Page("Cellar", Kit.Slot("Potion", slotSize, 2, "potion")),
            Kit.Page("Forge", Kit.Slot("Anvil", slotSize, 4, "anvil")),
        ];
        return Kit.Sign("Choices", Kit.WindowWidth, 920, "Choices", null,
            [Kit.Tabs("Tabs", Kit.SheetWidth, LayerTabType.Inn, pages).At(0, 342).Into(out win.Tabs), .. pages]).With(win);
    }

    private static SceneObject GuestList()
    {
        GuestRow row = new();
        // The name label has to be stored in the row before the list gets it, because
        // OnSetItemData writes to it.
        return Kit.Rows("Guests", ListWidth, ListHeight, cell: 46, Kit.Row("Guest", ListWidth, isOdd: true, "bed").Into(out row.Name).With(row));
    }
}

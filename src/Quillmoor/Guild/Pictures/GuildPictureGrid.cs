/*
 * Lays out a fixed number of pictures in rows and marks the chosen one. Build makes the slots,
 * Show gives them their textures and the first choice, and a tap moves the choice. A slot's
 * position in Slots is the number of its picture, and that is what SelectedIndex holds.
 */
namespace Quillmoor;

/// <summary>Pictures in rows of five, of which exactly one is chosen.</summary>
public sealed class GuildPictureGrid : SceneComponent
{
    private const int Columns = 5, SlotSize = 92, Gap = 8;

    public List<IconSlot> Slots = [];
    public Action? Clicked;

    public int SelectedIndex { get; private set; }

    public static SceneObject Build(string name, int count, int pictureWidth, int pictureHeight, Action? clicked = null)
    {
        GuildPictureGrid grid = new() { Clicked = clicked };
        // Slot runs as the rows are gathered, in rising order, so grid.Slots is filled in the
        // order of the pictures. Seven pictures make a row of five and a row of two.
        SceneObject[] rows = [.. Enumerable.Range(0, count).Select(Slot).Chunk(Columns).Select(row => Kit.Horizontal("Row", Gap, row))];
        return Kit.Vertical(name, Gap, rows).With(grid);

        SceneObject Slot(int index)
        {
            SceneObject slot = Kit.Slot($"Choice {index}", 0, 0, SlotSize, rarity: 0).Into(out IconSlot place);
            grid.Slots.Add(place);
            UITexture picture = new() { Width = pictureWidth, Height = pictureHeight };
            return slot.With(new SceneObject("Choice") { picture }).With(new Button { ClickedFor = grid.OnSlotClicked });
        }
    }

    /// <param name="selected">One that is not among the pictures counts as the first.</param>
    public void Show(TextureManager textures, Func<int, string> nameOf, int selected)
    {
        for (int i = 0; i < Slots.Count; i++) textures.SetTexture(Slots[i].Owner.Find<UITexture>(inactive: true)!, nameOf(i));
        Select(selected >= 0 && selected < Slots.Count ? selected : 0);
    }

    public void OnSlotClicked(SceneObject slot)
    {
        Select(Slots.IndexOf(slot.Get<IconSlot>()!));
        // Comes after Select, so that a listener reads the new SelectedIndex.
        Clicked?.Invoke();
    }

    private void Select(int index)
    {
        SelectedIndex = index;
        for (int i = 0; i < Slots.Count; i++) Slots[i].Choose(i == index);
    }
}

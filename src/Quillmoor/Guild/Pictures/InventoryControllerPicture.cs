/*
 * Shows named pictures in the rows and icons of the inventory and keeps one of them chosen. Form
 * sizes the box for a number of pictures, and ShowPictures later turns the names into rows.
 * IconDataList strings the contexts of all rows together, so an index into it is the number of a
 * picture. Select has to follow ShowPictures, because with an empty list each index becomes 0.
 */
namespace Quillmoor;

/// <summary>A grid of pictures, of which exactly one is chosen.</summary>
public abstract class InventoryControllerPicture : SceneComponent
{
    public AdvenceListContent ListContents;

    /// <summary>The picture is chosen by then.</summary>
    public event InventoryIconContextDelegate<string>? Clicked;

    /// <summary>One for each picture, in order.</summary>
    public InventoryIconContext<string>[] IconDataList { get; private set; } = [];

    public int SelectedIndex { get; private set; }

    /// <param name="index">One that is not among the pictures counts as the first.</param>
    public void Select(int index)
    {
        SelectedIndex = index >= 0 && index < IconDataList.Length ? index : 0;
        for (int i = 0; i < IconDataList.Length; i++) IconDataList[i].SetSelected(i == SelectedIndex);
    }

    protected SceneObject Form(string name, int count)
    {
        const int width = Kit.PopUpInside, columns = InventoryRowOther.IconCountInRow;
        // Rounds the rows up: with 5 columns, 11 pictures need (11 + 4) / 5 = 3 rows.
        int height = InventoryGrid.HeightOf((count + columns - 1) / columns, width);
        return Kit.Box(name, width, height, new InventoryRowOther().BuildGrid("Grid", width, height).Into(out ListContents)).With(this);
    }

    /// <param name="pictureWidth">In an icon of full size.</param>
    protected void ShowPictures(IEnumerable<string> names, int pictureWidth, int pictureHeight)
    {
        List<string?> left = [.. names];
        List<InventoryRowOther.Data> rows = [];
        // The loop ends only because BuildFrom takes the names it uses out of this list.
        while (left.Count > 0)
        {
            rows.Add(new());
            rows[^1].BuildFrom(left, isTemporary: true);
        }

        IconDataList = [.. rows.SelectMany(row => row.IconDataList!)];
        // The icons are reached through the list's items, so the data must be set before they are
        // sized and listened to.
        ListContents.SetData([.. rows], resetScroll: true);
        foreach (InventoryIconOther icon in ListContents.GetItemList().Cast<InventoryRowOther>().SelectMany(row => row.Icons))
        {
            UITexture picture = icon.IconHandler.OtherItemIconControl.MainOtherIconTexture;
            picture.Width = pictureWidth;
            picture.Height = pictureHeight;
            icon.Clicked += OnIconClicked;
        }
    }

    private void OnIconClicked(InventoryIconOther icon, bool isLongPress)
    {
        // An icon without a context stands for no picture, and a tap on it changes nothing.
        if (icon.CurrentIconContext is not { } context) return;
        Select(Array.IndexOf(IconDataList, context));
        Clicked?.Invoke(context, isLongPress);
    }
}

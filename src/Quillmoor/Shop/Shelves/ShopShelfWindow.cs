namespace Quillmoor;

/// <summary>A shop that is one list of <see cref="ShopTile"/>s.</summary>
public abstract class ShopShelfWindow : UiWindow
{
    private const int Frame = 116, ListY = -26, ScrollBarRoom = 8;

    public Label Title;
    public AdvenceListContent ProductList;

    /// <param name="rows">How many tiles are in view; a part of one shows that there are more.</param>
    protected static SceneObject Form(ShopShelfWindow win, SceneObject tile, float rows, Action? help = null)
    {
        int listHeight = (int)(rows * ShopTile.Pitch), height = listHeight + Frame;
        SceneObject shelf = Kit.Rows("Products", ShopTile.Width, listHeight, ShopTile.Pitch, tile).WithRoomForBar(ScrollBarRoom);
        List<SceneObject> parts = [shelf.At(0, ListY)];
        parts[0].Into(out win.ProductList);
        if (help is not null)
            parts.Add(Kit.HelpButton("Help", height, help));
        return Kit.Window(win, Kit.WindowWidth, height, win.OnButtonClicked_Base_Close, [.. parts]).Into(out win.Title);
    }

    protected static T Open<T>(string title, IEnumerable<object> products) where T : ShopShelfWindow
    {
        T window = Push<T>();
        window.Title.Text = title;
        window.ProductList.SetData([.. products], resetScroll: true);
        window.Show();
        return window;
    }
}

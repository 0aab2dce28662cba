namespace Quillmoor;

public sealed partial class InventoryControllerHero
{
    /// <summary>Fits a window of the standard width, with the scroll bar beside it.</summary>
    public const int StandardWidth = 580;

    private const int RowGap = 6;

    /// <summary>The list with its scroll bar. Its icons are as large as the width allows.</summary>
    public static SceneObject Build(string name, int height, out InventoryControllerHero list, int width = StandardWidth)
    {
        int pitch = width / RowLength;
        list = new();
        SceneObject made =
            Kit.Rows("Rows", width, height, pitch + RowGap, InventoryRowHero.Build(pitch)).WithWholeMarks().Into(out list.ListContents);
        list.ListContents.KeepsRows = true;
        return Kit.Box(name, width, height, made, Kit.Group("Above", FilterNote.Build(width, out list.FilterNote)).With(new Panel()))
            .With(list);
    }
}

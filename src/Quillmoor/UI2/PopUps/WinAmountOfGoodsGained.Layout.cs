namespace Quillmoor;

public sealed partial class WinAmountOfGoodsGained
{
    private const int Height = 460;

    [Layout(UiWindowStack.WinPrefabPath_PopUpAmountOfGoodsGained)]
    private static SceneObject Layout()
    {
        WinAmountOfGoodsGained win = new();
        return Form(win, Height,
            Kit.Picture("Goods", -70, -50, "", 84).Into(out win.GoodsIcon),
            Kit.Title("Count", -10, -50, 40, "", 220, Pivot.Left).Into(out win.CountLabel),
            Kit.Button("OK", 0, ButtonY - 30, 280, Tone.Leaf, win.OnClicked_OK).Into(out win.ButtonLabel));
    }
}

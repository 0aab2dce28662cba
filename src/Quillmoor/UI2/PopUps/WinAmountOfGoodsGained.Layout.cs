/*
 * Builds a form with a goods icon, the count below it and one OK button, and stores them in the
 * fields that Create fills.
 */
namespace Quillmoor;

public sealed partial class WinAmountOfGoodsGained
{
    [Layout("UI2/Window/PopUp/WinAmountOfGoodsGained")]
    private static SceneObject Layout()
    {
        WinAmountOfGoodsGained win = new();
        return Form(win,
            Kit.Showcase("Gain", 168,
                Kit.Picture("Goods", width: 120).At(0, 22).Into(out win.GoodsIcon),
                Kit.Title("Count", 44, width: 420, color: Hue.Gain).At(0, -58).Into(out win.CountLabel)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnClicked_OK).Into(out win.ButtonLabel)));
    }
}

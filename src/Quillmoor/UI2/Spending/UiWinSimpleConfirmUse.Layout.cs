namespace Quillmoor;

public abstract partial class UiWinSimpleConfirmUse
{
    /// <param name="more">Rows between the message and the price.</param>
    protected static SceneObject Form(UiWinSimpleConfirmUse win, CostType currency, params ReadOnlySpan<SceneObject> more) =>
        Form(win, Kit.Price("Price", currency, out win.Cost), [win.Cost], more);

    /// <param name="prices">What shows the costs.</param>
    protected static SceneObject Form(
        UiWinSimpleConfirmUse win, SceneObject prices, ReadOnlySpan<ConditionBase> costs, params ReadOnlySpan<SceneObject> more) => Form(win,
    [
        .. more,
        Kit.Message("Sentence", 21, Hue.Second).Into(out win.UseMessageTemplateLabel),
        prices,
        Kit.Answers(
            Kit.Answer("Cancel", Tone.Wood, win.OnClicked_Cancel).Into(out win.CancelButtonLabel),
            Kit.Answer("OK", Tone.Leaf).Guarded(costs)
                .Into(out win.ConfirmButtonLabel).Into(out win.ConfirmButtonSprite).Taken(out win.ConfirmButton)),
    ]);
}

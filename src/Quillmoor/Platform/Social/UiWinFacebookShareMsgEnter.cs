/*
 * Collects a message and reports exactly one outcome to whoever opened it. Create pushes the
 * window, stores both callbacks, fills in the texts and only then shows it. Confirming a usable
 * message hides the window and hands the text over; closing without one leads through
 * OnClosedEvent to the cancel callback. The flag isConfirmed keeps the two apart.
 */
namespace Quillmoor;

/// <summary>Asks for the words that go with a shared picture.</summary>
public sealed class UiWinFacebookShareMsgEnter : UiWindow
{
    private static readonly TextRule Words = new(140);

    public Label MessageLabel, ConfirmLabel, CancelLabel;
    public InputField TypeInLabel;

    /// <summary>
    /// Both callbacks are unset until Create assigns them right after Push, so the window should be
    /// opened only through Create.
    /// </summary>
    private Action<string> callback = null!;
    private Action cancelCallback = null!;
    private bool isConfirmed;

    public static UiWinFacebookShareMsgEnter Create(Action<string> callback, Action cancelCallback)
    {
        UiWinFacebookShareMsgEnter window = Push<UiWinFacebookShareMsgEnter>();
        window.callback = callback;
        window.cancelCallback = cancelCallback;
        window.MessageLabel.Text = ConstString.UI_Facebook_ShareButtonLabel;
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.CancelLabel.Text = ConstString.Cancel;
        window.TypeInLabel.Placeholder = ConstString.UI_FacebookTypeShareMsg;
        window.Show();
        return window;
    }

    public void OnConfirmClicked()
    {
        string message = TypeInLabel.Value;
        // Text of nothing but invisible signs counts as blank, and the placeholder itself is no
        // message. In both cases the window stays open with a hint, and neither callback runs.
        if (InvisibleSigns.IsBlank(message) || message == TypeInLabel.Placeholder)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_FacebookTypeShareMsg);
            return;
        }

        // Must be set before Hide, because closing raises OnClosedEvent, which would otherwise
        // report a cancellation for a confirmed message.
        isConfirmed = true;
        Hide();
        callback(message);
    }

    /// <summary>
    /// Needs no callback here: OnClosedEvent reports the cancellation, as it does for other ways of
    /// closing.
    /// </summary>
    public void OnCancelClicked() => Hide();

    /// <summary>However the window is left without a message, the share button has to hear of it.</summary>
    protected override void OnClosedEvent()
    {
        if (!isConfirmed) cancelCallback();
    }

    [Sample]
    private static void Sample() => Create(_ => { }, WindowSamples.Nothing);

    [Layout("UI2/Window/FacebookShare/WinFacebookShareMsgEnter")]
    private static SceneObject Layout()
    {
        UiWinFacebookShareMsgEnter win = new();
        return Kit.PopUp(win, null,
            Kit.Field("Words", Kit.PopUpInside, Words).Into(out win.TypeInLabel),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnCancelClicked).Into(out win.CancelLabel),
                Kit.Answer("OK", Tone.Leaf, win.OnConfirmClicked).Into(out win.ConfirmLabel))).Into(out win.MessageLabel);
    }
}

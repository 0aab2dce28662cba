/*
 * Shows a waiting message until a condition holds, then a closing message, and then shrinks away
 * and runs the callback. CreateC1WithoutTimer sets everything up and starts WaitFor, which does
 * the rest step by step.
 */
namespace Quillmoor;

/// <summary>Holds the player until something is done, at least for a moment.</summary>
public sealed partial class WinPopUp2C1 : UiPopUp
{
    /// <summary>
    /// Used twice: the closing message stands for .15 seconds, then the shrinking takes another
    /// .15.
    /// </summary>
    private const float Step = .15f;

    public Widget LoadingIcon;
    private string messageAfter = "";
    private Action? onCompleted;

    public override bool IsPresenting => true;

    public static WinPopUp2C1 CreateC1WithoutTimer(
        string? title, string messageBef, string messageAft, Func<bool> awaitFunc, Action? onCompletedCallback, float minWaitTime)
    {
        WinPopUp2C1 window = Push<WinPopUp2C1>(hideMe: false);
        window.TitleLabel.Text = TitleOr(title);
        window.MessageLabel.Text = messageBef;
        window.messageAfter = messageAft;
        window.onCompleted = onCompletedCallback;
        window.LoadingIcon.Owner.Active = true;
        window.MustBeAnswered = true;
        window.Show();
        window.Run(window.WaitFor(awaitFunc, minWaitTime));
        return window;
    }

    private IEnumerator<Wait> WaitFor(Func<bool> isDone, float minWaitTime)
    {
        yield return Wait.Until(() => CurrentState == WindowState.Open);
        // The minimum passes before the first check. With 2 seconds, a condition that is true at
        // once still holds the player for 2, and one that comes true after 5 for about 5.
        yield return Wait.Seconds(minWaitTime);
        while (!isDone())
        {
            LoadingIcon.Owner.Turn(Vector3.UnitZ, -3);
            yield return Wait.Frame;
        }

        LoadingIcon.Owner.Active = false;
        MessageLabel.Text = messageAfter;
        // The icon is gone and the text has changed, so the sheet is arranged anew.
        Owner.Find<FittedSheet>()?.Arrange();
        yield return Wait.Seconds(Step);
        // Dismissed only after the shrinking, so the callback comes last.
        Tween.Scale(PanelContents, Vector3.Zero, Step, Clock.Game).Then(() => Dismiss(onCompleted, resetsBackKey: false));
    }
}

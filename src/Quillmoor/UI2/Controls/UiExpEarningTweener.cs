/*
 * Shrinks the label from four times its size to normal in half a second, then raises it by 36
 * units while it fades. Each start goes through Hide first, so an earlier run gives way to the new
 * one.
 */
namespace Quillmoor;

/// <summary>Stamps gained experience on a hero's icon and lets it rise and fade.</summary>
public sealed class UiExpEarningTweener : SceneComponent
{
    private const float Seconds = .5f, Scale = 4, Rise = 36;

    public Label ExpLabel;
    private Vector3? rest;

    public void StartAnimation(int experience)
    {
        Hide();
        if (experience < 1) return;
        SceneObject label = ExpLabel.Owner;
        // Remembered on the first start only: a label caught in its rise would otherwise begin
        // higher each time.
        rest ??= label.LocalPosition;
        Owner.Active = label.Active = true;
        ExpLabel.Text = $"+{experience:n0} EXP";
        ExpLabel.Alpha = 1;
        label.LocalPosition = rest.Value;
        label.LocalScale = new(Scale, Scale, 1);
        Tween.Scale(label, Vector3.One, Seconds, Clock.Game).Then(() =>
        {
            Tween.Move(label, rest.Value + new Vector3(0, Rise, 0), Seconds, Clock.Game);
            Tween.Fade(ExpLabel, 0, Seconds, Clock.Game);
        });
    }

    public void Hide()
    {
        Tween.KillAll(ExpLabel.Owner);
        ExpLabel.Owner.Active = false;
    }
}

namespace Quillmoor;

/// <summary>Turns a card over, or shakes it. Each of them ends the other.</summary>
public sealed class YawFlipTweenHelper : SceneComponent
{
    private const float RollSeconds = .1f;
    private static readonly float[] Rolls = [-30, 30, -15, 15, -5, 0];

    public Tween? CurrentTween { get; private set; }

    /// <param name="turnTime">For each half of the turn.</param>
    /// <param name="onHideCallback">The card stands on its edge: the moment to change what it shows.</param>
    public void FlipUpdateFrom(float turnTime, float delayToShow, Action<SceneObject>? onHideCallback, Action<SceneObject>? onCompleteCallback)
    {
        Clear();
        CurrentTween = Tween.Scale(Owner, new(0, 1, 1), turnTime, Clock.Real).After(delayToShow).Then(() =>
        {
            onHideCallback?.Invoke(Owner);
            CurrentTween = Tween.Scale(Owner, Vector3.One, turnTime, Clock.Real).Then(() => onCompleteCallback?.Invoke(Owner));
        });
    }

    public void Shake(Action? onCompleteCallback)
    {
        Clear();
        Roll(0, onCompleteCallback).After(RollSeconds);
    }

    /// <summary>A card that is caught in its movement gets its size back, but stays tilted.</summary>
    public void Clear()
    {
        if (CurrentTween is { IsDone: false })
        {
            CurrentTween.Kill();
            Owner.LocalScale = Vector3.One;
        }

        CurrentTween = null;
    }

    protected override void Destroyed() => Clear();

    private Tween Roll(int step, Action? done)
    {
        float from = step == 0 ? MathF.IEEERemainder(Owner.LocalAngles.Z, 360) : Rolls[step - 1];
        return CurrentTween = Tween.Value(Owner, from, Rolls[step], RollSeconds, Clock.Real, angle => Owner.LocalAngles = new(0, 0, angle)).Then(() =>
        {
            if (step + 1 < Rolls.Length) Roll(step + 1, done);
            else done?.Invoke();
        });
    }
}

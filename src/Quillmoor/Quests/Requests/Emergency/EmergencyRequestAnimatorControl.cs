namespace Quillmoor;

/// <summary>Lets a part of the emergency bar pop up and shrink away. Entering cuts a running exit short, which then calls nobody.</summary>
public sealed class EmergencyRequestAnimatorControl : SceneComponent
{
    private const float EnterSeconds = .35f, ExitSeconds = .2f;

    private Tween? motion;

    public bool HasLeft { get; private set; }

    public void Enter()
    {
        motion?.Kill();
        HasLeft = false;
        Owner.LocalScale = Vector3.UnitZ;
        motion = Tween.Scale(Owner, Vector3.One, EnterSeconds, Clock.Real, Ease.OutBack);
    }

    public void Exit(Action animDoneCallback)
    {
        motion?.Kill();
        motion = Tween.Scale(Owner, Vector3.UnitZ, ExitSeconds, Clock.Real, Ease.InQuad).Then(() =>
        {
            HasLeft = true;
            animDoneCallback();
        });
    }
}

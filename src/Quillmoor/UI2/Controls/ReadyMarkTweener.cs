/*
 * Loops a mark through a rise, a fall and a short rest. Show first puts it at its place of rest
 * and then starts the loop, replacing one that runs.
 */
namespace Quillmoor;

/// <summary>Bobs a mark that says that something is ready, in real time.</summary>
public sealed class ReadyMarkTweener : SceneComponent
{
    public SceneObject ReadyText;
    /// <summary>
    /// MoveDistance is read only by SetMovePos, the durations at each Move.
    /// </summary>
    public float MoveUpDuration = .16667f, MoveDownDuration = .43333f, WaitDuration = .15f, MoveDistance = 8;
    private Vector3 moveOriPos, moveTarPos;
    private Tween? sequence;
    private bool movePosSet;

    public void Show()
    {
        Init();
        Move();
    }

    public void Hide()
    {
        KillTweener();
        Owner.Active = false;
    }

    public void KillTweener() => sequence?.Kill();

    public void Init()
    {
        // Taken only once: a later Show may find the mark in mid-air, and would make that its
        // place of rest.
        if (!movePosSet) SetMovePos();
        Owner.Active = true;
        ReadyText.LocalPosition = moveOriPos;
    }

    public void Move()
    {
        KillTweener();
        // By default it rises until .16667, falls until .6, and stays until .75 through a move to
        // where it already is.
        sequence = Tween.Sequence(ReadyText, Clock.Real,
            (0, Tween.Move(ReadyText, moveTarPos, MoveUpDuration, Clock.Real, Ease.InOutSine)),
            (MoveUpDuration, Tween.Move(ReadyText, moveOriPos, MoveDownDuration, Clock.Real, Ease.InOutSine)),
            (MoveUpDuration + MoveDownDuration, Tween.Move(ReadyText, moveOriPos, WaitDuration, Clock.Real))).Repeat(Loops.Restart);
    }

    /// <summary>Where the mark is now becomes its place of rest.</summary>
    public void SetMovePos()
    {
        moveOriPos = ReadyText.LocalPosition;
        moveTarPos = moveOriPos + new Vector3(0, MoveDistance, 0);
        movePosSet = true;
    }
}

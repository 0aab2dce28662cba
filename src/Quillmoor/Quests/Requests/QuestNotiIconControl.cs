namespace Quillmoor;

/// <summary>The glowing mark that points at something to do.</summary>
public sealed partial class QuestNotiIconControl : SceneComponent
{
    private const float UpSeconds = .7f, DownSeconds = .5f;
    private static readonly Vector3 Large = new(1.2f, 1.2f, 1);

    public SceneObject Glow;
    private Tween? sequence;

    /// <summary>May be called at every tick while there is something to do: a glow that runs goes on.</summary>
    public void Show()
    {
        if (Owner.Active && sequence is { IsDone: false }) return;
        Owner.Active = true;
        sequence?.Kill();
        Glow.LocalScale = Vector3.One;
        sequence = Tween.Sequence(Glow, Clock.Real,
            (0, Tween.Scale(Glow, Large, UpSeconds, Clock.Real)), (UpSeconds, Tween.Scale(Glow, Vector3.One, DownSeconds, Clock.Real)))
                .Repeat(Loops.Restart);
    }

    public void Hide()
    {
        sequence?.Kill();
        Owner.Active = false;
    }

    public void SetShown(bool isShown)
    {
        if (isShown) Show();
        else Hide();
    }

    public void SetDepth(int depth, int glowDepth)
    {
        Owner.Get<Sprite>()?.Depth = depth;
        Glow.Get<Sprite>()?.Depth = glowDepth;
    }

    /// <summary>The quest's star rests while a tutorial does the pointing.</summary>
    protected override void LateFrame()
    {
        if (Owner.Get<Sprite>() is { SpriteName: "star" } star) star.Alpha = Game.TutorialManager.IsPlayingTutorial ? 0 : 1;
    }
}

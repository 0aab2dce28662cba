namespace Quillmoor;

/// <summary>A banner that announces something without interrupting play.</summary>
public abstract class UiSystemMessageBase : SceneComponent
{
    protected const float GrowSeconds = .15f;

    /// <summary>Over all windows: most news come while one is open.</summary>
    protected const int PanelDepth = 150000;

    public UiSystemMessageController.MessageType MessageType;
    public float ShowingDurationSec = 1;

    /// <summary>Whether it still says the truth. What has been settled meanwhile is no news.</summary>
    public Func<bool> IsCurrent = () => true;

    /// <summary>What it is about, where more than one may say the same. Another that comes before this one has gone is left out.</summary>
    public object? Subject;

    /// <summary>Called when the message has hidden.</summary>
    public Action? HideEventHandler;

    /// <summary>It can wait: nothing goes on only when it has hidden.</summary>
    public virtual bool IsNews => HideEventHandler is null;

    /// <summary>After so long it has been read, even if a presentation cuts it short.</summary>
    public virtual float ReadingSeconds => ShowingDurationSec / 2;

    /// <summary>Grows and shrinks about its own place: the message itself has its place in the middle of the screen.</summary>
    protected virtual SceneObject Contents => Owner;

    public virtual void Show()
    {
        Contents.LocalScale = new(.3f, .3f, 1);
        Tween.Scale(Contents, Vector3.One, GrowSeconds, Clock.Real);
    }

    public virtual void Hide() => Tween.Scale(Contents, Vector3.Zero, GrowSeconds, Clock.Real).Then(End);

    protected void End()
    {
        HideEventHandler?.Invoke();
        Owner.Destroy();
    }

    protected void Push() => MainUiConnector.Instance.SystemMessageController.AddSystemMessage(this);
}

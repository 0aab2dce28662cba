namespace Quillmoor;

/// <summary>Shows short banners beside the play: one after another for each type, in real time. News wait for the end of a presentation.</summary>
public sealed class UiSystemMessageController : SceneComponent
{
    /// <summary>A presentation of several parts stands still for less between them.</summary>
    private const float PauseSeconds = .5f;

    private readonly Dictionary<MessageType, Queue<UiSystemMessageBase>> messageQueueMap = [];
    private bool isStarted;

    public enum MessageType
    {
        QuestClear,
        LevelUp,
        SlotReward,
    }

    /// <summary>
    /// Nothing may cover or give away what is performed: a summons, a scene in a room, a new floor, what a window shows, or a tutorial.
    /// </summary>
    private static bool IsPresenting
    {
        get
        {
            GlobalObjectHolder all = Game.GlobalObjects;
            return all.GachaPresentationManager.IsStarted || all.InnEventCameraControl.IsRunning || all.InnCustomizingPresentationManager.IsRunning
                || MainUiConnector.Instance.WindowStack.IsPresenting || Game.TutorialManager.IsPlayingTutorial;
        }
    }

    public void AddSystemMessage(UiSystemMessageBase message)
    {
        if (!messageQueueMap.TryGetValue(message.MessageType, out Queue<UiSystemMessageBase>? queue))
            messageQueueMap[message.MessageType] = queue = [];
        if (message.Subject is { } subject && queue.Any(other => other.Subject == subject))
        {
            message.Owner.Destroy();
            return;
        }

        queue.Enqueue(message);
        message.Owner.SetParent(Owner, Keep.Scale);
        message.Owner.LocalScale = Vector3.One;
        message.Owner.Active = false;
        if (queue.Count == 1 && isStarted) Run(ShowAll(queue));
    }

    /// <summary>Nothing is shown before the inn is open.</summary>
    public void SetStarted()
    {
        if (isStarted) return;
        isStarted = true;
        foreach (Queue<UiSystemMessageBase> queue in messageQueueMap.Values) Run(ShowAll(queue));
    }

    private static IEnumerator<Wait> ShowAll(Queue<UiSystemMessageBase> queue)
    {
        while (queue.TryPeek(out UiSystemMessageBase? message))
        {
            if (message.IsNews) yield return Wait.For(UntilNothingIsPresented());
            if (!message.IsCurrent())
            {
                queue.Dequeue().Owner.Destroy();
                continue;
            }

            message.Owner.Active = true;
            message.Show();
            float shown = 0;
            for (; shown < message.ShowingDurationSec && !MustGo(message); shown += GameTime.RealStep) yield return Wait.Frame;

            // Nobody has read what a presentation has cut short so early: it comes again.
            if (shown < message.ReadingSeconds && message.IsCurrent()) message.Owner.Active = false;
            else queue.Dequeue().Hide();
        }
    }

    private static bool MustGo(UiSystemMessageBase message) => (message.IsNews && IsPresenting) || !message.IsCurrent();

    private static IEnumerator<Wait> UntilNothingIsPresented()
    {
        // What brings the news may begin a presentation right after them.
        yield return Wait.Frame;
        if (!IsPresenting) yield break;
        for (float pause = 0; pause < PauseSeconds; pause = IsPresenting ? 0 : pause + GameTime.RealStep) yield return Wait.Frame;
    }
}

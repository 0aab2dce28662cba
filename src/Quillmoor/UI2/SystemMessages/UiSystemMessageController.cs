namespace Quillmoor;

/// <summary>Shows short banners beside the play: one after another for each type, in real time.</summary>
public sealed class UiSystemMessageController : SceneComponent
{
    private readonly Dictionary<MessageType, Queue<UiSystemMessageBase>> messageQueueMap = [];
    private bool isStarted;

    public enum MessageType
    {
        QuestClear,
        LevelUp,
        SlotReward,
    }

    public void AddSystemMessage(UiSystemMessageBase message)
    {
        if (!messageQueueMap.TryGetValue(message.MessageType, out Queue<UiSystemMessageBase>? queue))
            messageQueueMap[message.MessageType] = queue = [];
        queue.Enqueue(message);
        message.Owner.SetParent(Owner, Keep.Scale);
        message.Owner.LocalScale = Vector3.One;
        if (queue.Count > 1) message.Owner.Active = false;
        else if (isStarted) ShowFirst(queue);
    }

    /// <summary>Nothing is shown before the inn is open.</summary>
    public void SetStarted()
    {
        if (isStarted) return;
        isStarted = true;
        foreach (Queue<UiSystemMessageBase> queue in messageQueueMap.Values) ShowFirst(queue);
    }

    private void ShowFirst(Queue<UiSystemMessageBase> queue)
    {
        if (!queue.TryPeek(out UiSystemMessageBase? head)) return;
        head.Owner.Active = true;
        head.Show();
        GameInstance.Instance.Run(HideAfter(queue, head.ShowingDurationSec));
    }

    private IEnumerator<Wait> HideAfter(Queue<UiSystemMessageBase> queue, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        queue.Dequeue().Hide();
        ShowFirst(queue);
    }
}

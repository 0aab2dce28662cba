using Reply = Orvane.Client.Network.RawClients.CallbackDelegate<Orvane.Network.API.Definitions.PacketInfo.MainQuestDialogStatusInfo>;

namespace Quillmoor;

/// <summary>
/// Which of the current quest's five scenes have been shown. The server hears of them when a scene is over: one that the program's end
/// has cut off comes again, and no other.
/// </summary>
public sealed class QuestDialogFlags(Action<MainQuestDialogStatusInfo, Reply> update, Action<Reply> clear, Action<Reply> fetch)
{
    private bool[] shown = new bool[MainQuestSpec.DialogSlots];
    private int lastChange;

    private static NetworkEnvironment Network => Game.NetworkEnvironment;

    public void Load(bool[] flags) => shown = [.. flags];

    /// <param name="slot">From 1.</param>
    public bool IsShown(int slot) => shown[slot - 1];

    public void SetShown(int slot)
    {
        shown[slot - 1] = true;
        Report();
    }

    public void Report() => Network.InBackground(() => update(new() { DialogStatus = [.. shown] }, AwaitReply()));

    public void Clear()
    {
        Array.Clear(shown);
        Network.InBackground(() => clear(AwaitReply()));
    }

    public void Fetch() => Network.InBackground(() => fetch(AwaitReply()));

    /// <summary>The first scene of this moment that has not been shown, or an empty name. The closing moment clears all flags.</summary>
    public string Take(MainQuestSpec quest, MainQuestDescType moment)
    {
        (MainQuestDescType Moment, string Story)[] dialogs = quest.Dialogs();
        int slot = Enumerable.Range(1, dialogs.Length).FirstOrDefault(n => dialogs[n - 1].Moment == moment && !IsShown(n));
        if (moment == MainQuestDescType.QuestComplete) Array.Clear(shown);
        else if (slot != 0) shown[slot - 1] = true;
        lastChange++;
        return slot == 0 ? "" : dialogs[slot - 1].Story;
    }

    /// <summary>An answer that a later change has overtaken would bring back flags that no longer hold.</summary>
    private Reply AwaitReply()
    {
        int number = ++lastChange;
        return reply =>
        {
            if (number == lastChange) Load(reply.DialogStatus);
        };
    }
}

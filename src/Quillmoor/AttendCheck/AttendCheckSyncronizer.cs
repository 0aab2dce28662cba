namespace Quillmoor;

[Awaits("Attendance")]
public sealed class AttendCheckSyncronizer
{
    public bool IsRewardDue => false;

    public void TrySendRewardMail(Action? callback) { }

    public void SyncToServer(Action? callback = null) { }
}

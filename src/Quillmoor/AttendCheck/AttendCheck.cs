/*
 * Declares three attendance types without behavior; Init accepts an account and does nothing.
 */
namespace Quillmoor;

[Awaits("Attendance")]
public sealed class AttendCheckSyncronizer;

[Awaits("Attendance")]
public sealed class D5RetentionSyncronizer;

[Awaits("Attendance")]
public sealed class D1RetentionReward
{
    public void Init(AccountInfo info) { }
}

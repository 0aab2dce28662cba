/*
 * Takes the account's data in Init and keeps none of it.
 */
namespace Quillmoor;

[Awaits("Attendance")]
public sealed class D1RetentionReward
{
    public void Init(AccountInfo info) { }
}

namespace Quillmoor;

[Awaits("Mail")]
public sealed class MailBox
{
    public void UpdateNow(Action? onComplete = null) { }
}

namespace Quillmoor;

[Awaits("Main screen")]
public sealed class NoticeSpecManager() : ClientTable<NoticeSpec>("NoticeSpec_Data");

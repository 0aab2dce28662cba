namespace Quillmoor;

[Awaits("Main screen")]
public sealed class NoticeSpecManager() : SpecTable<NoticeSpec>("NoticeSpec_Data");

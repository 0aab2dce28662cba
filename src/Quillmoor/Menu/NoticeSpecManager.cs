/*
 * Gives the notice rows a table under a fixed name and adds no lookups of its own.
 */
namespace Quillmoor;

[Awaits("Notices")]
public sealed class NoticeSpecManager() : ClientTable<NoticeSpec>("NoticeSpec_Data");

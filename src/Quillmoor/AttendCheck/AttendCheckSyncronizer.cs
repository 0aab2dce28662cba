namespace Quillmoor;

[Awaits("Attendance")]
public sealed class AttendCheckSyncronizer;

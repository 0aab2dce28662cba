/*
 * Declares a type without members, so it holds no state.
 */
namespace Quillmoor;

[Awaits("Attendance")]
public sealed class D5RetentionSyncronizer;

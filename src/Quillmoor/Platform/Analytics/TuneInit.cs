/*
 * Gives AttributionInit its event name, which is logged once per process when the component
 * starts.
 */
namespace Quillmoor;

public sealed class TuneInit() : AttributionInit("Attribution_Launch");

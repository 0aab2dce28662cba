/*
 * Answers null for each id, so callers must cope with finding no party.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class PartyDataManager
{
    public PartyData? FindByID(long instanceID) => null;
}

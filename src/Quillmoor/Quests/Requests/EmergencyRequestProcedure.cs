/*
 * Provides an iterator that ends at its first step without yielding a wait.
 */
namespace Quillmoor;

[Awaits("Quests")]
public static class EmergencyRequestProcedure
{
    public static IEnumerator<Wait> SpawnMonster(string targetName, float intervalMin, float intervalMax, int spawnTime)
    {
        yield break;
    }
}

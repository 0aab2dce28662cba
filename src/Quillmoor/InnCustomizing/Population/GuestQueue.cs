namespace Quillmoor;

/// <summary>For the queues of those who wander through the inn, the longest there first.</summary>
internal static class GuestQueue
{
    public static bool HasActor(this Queue<HeroData> guests, string actorName)
    {
        foreach (HeroData guest in guests)
            if (guest.HeroSpec.ActorName == actorName) return true;
        return false;
    }

    /// <summary>The others keep their order.</summary>
    public static void Remove(this Queue<HeroData> guests, HeroData hero)
    {
        for (int left = guests.Count; left > 0; left--)
            if (guests.Dequeue() is var guest && guest != hero) guests.Enqueue(guest);
    }
}

/*
 * Makes, removes and unloads the test's bodies by name and keeps those that stand in a list. The
 * count lives in MemoryTest, and each change is reported there, which also takes a memory sample.
 */
namespace Quillmoor;

/// <summary>The bodies of the memory test.</summary>
public sealed class MemoryTestActorControl(MemoryTest memoryTest)
{
    private const float Gap = 1.5f;

    private static readonly Vector3 Facing = new(0, 180, 0);

    private readonly List<HeroActor> list = [];

    private Vector3 GetHeroPosition() => new(0, 0, memoryTest.HeroCount * Gap);

    public IEnumerator<Wait> LoadHero(string name)
    {
        ActorContainer made = new();
        yield return Wait.For(Game.ActorController.CreateActor(name, made));
        // When no body was made, the count and the figures stay as they were.
        if (made.Actor is not { } body) yield break;
        // The count rises before the place is worked out, so the first body stands at 1.5 and the
        // second at 3.
        memoryTest.SetHeroCount(memoryTest.HeroCount + 1);
        body.SetPosition(GetHeroPosition());
        body.Owner.LocalAngles = Facing;
        list.Add(body);
    }

    /// <summary>The oldest of that name.</summary>
    public void RemoveHero(string name)
    {
        if (list.Find(body => body.HeroActorSpec.PrefabName == name) is not { } oldest) return;
        list.Remove(oldest);
        oldest.Owner.Destroy();
        memoryTest.SetHeroCount(memoryTest.HeroCount - 1);
    }

    /// <summary>Gives one use of the template, its material and its clips back.</summary>
    public void UnloadHero(string name)
    {
        Game.PrefabResourceManager.UnloadPrefab(name);
        Game.MaterialResourceManager.UnloadMaterial(name);
        Game.AnimResourceManager.UnloadAnimation(name);
        // No body leaves, so the same count is set again only to take a new sample.
        memoryTest.SetHeroCount(memoryTest.HeroCount);
    }
}

/*
 * Pins down the order in which BattleEventManager runs what is queued: batch by batch, with
 * additions made meanwhile forming the next batch. Add queues a named Note, which writes its name
 * to ran when processed, and the tests read the order there.
 */
namespace Quillmoor.Tests.DungeonsTests;

public sealed class BattleEventTests
{
    private readonly BattleEventManager queue = new();
    private readonly List<string> ran = [];

    [Fact]
    public void WhatAnEventAddsRunsInTheSameFrameAfterItsBatch()
    {
        Add("first", then: () => Add("third"));
        Add("second");
        Assert.Empty(ran);
        // Null will do for the game, since a Note doesn't look at it.
        queue.Process(null!);
        Assert.Equal(["first", "second", "third"], ran);
    }

    [Fact]
    public void AnEventThatThrowsTakesOnlyTheRestOfItsBatchAlong()
    {
        Add("faulty", then: () =>
        {
            Add("later");
            throw new InvalidOperationException();
        });
        // "lost" shares the batch of the event that throws, while "later" was added during it and
        // so waits for the next call.
        Add("lost");
        Assert.Throws<InvalidOperationException>(() => queue.Process(null!));
        queue.Process(null!);
        Assert.Equal(["faulty", "later"], ran);
    }

    private void Add(string name, Action? then = null) => queue.Add(new Note(() =>
    {
        ran.Add(name);
        then?.Invoke();
    }));

    private sealed class Note(Action work) : BattleEventBase(new())
    {
        public override void Process(GameInstance gInstance) => work();
    }
}

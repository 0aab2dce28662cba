/*
 * Checks that threads sharing one ThreadSafetyRandom together draw the numbers a single Random
 * with the same seed would give.
 */
using Kestrom.Engine.Randoms;

namespace Kestrom.Engine.Tests.Randoms;

public class ThreadSafetyRandomTests
{
    [Fact]
    public void Threads_share_one_sequence()
    {
        const int threads = 8, each = 20000;
        Random alone = new(7);
        // Sorted, because the threads take turns in no fixed order. A number lost or drawn twice
        // would still show.
        int[] expected = [.. Enumerable.Range(0, threads * each).Select(_ => alone.Next()).Order()];

        ThreadSafetyRandom shared = new(7);
        int[][] drawn = new int[threads][];
        Thread[] workers =
            [.. Enumerable.Range(0, threads).Select(i => new Thread(() => drawn[i] = [.. Enumerable.Range(0, each).Select(_ => shared.Next())]))];
        foreach (Thread worker in workers) worker.Start();
        foreach (Thread worker in workers) worker.Join();
        Assert.Equal(expected, drawn.SelectMany(d => d).Order());
    }
}

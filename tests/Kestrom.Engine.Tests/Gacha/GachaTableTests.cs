/*
 * Checks that a gacha table draws items in proportion to their weights. A counting number source
 * takes the place of chance, so the draws walk through the weights in order and can be compared as
 * a string.
 */
using Kestrom.Engine.Gacha;

namespace Kestrom.Engine.Tests.Gacha;

public class GachaTableTests
{
    /// <summary>
    /// Returns 0, 1, 2 and so on, so a table of total weight 10 shows each share once in ten draws.
    /// </summary>
    private sealed class Counting : Random
    {
        private int next;

        public override int Next() => next++;
    }

    private static string Draw(GachaTable<string> table, int times) =>
        string.Concat(Enumerable.Range(0, times).Select(_ => table.SelectRandomItem()));

    [Fact]
    public void Every_item_is_drawn_as_often_as_it_weighs()
    {
        GachaTable<string> table = new(new Counting());
        table.AddItem("a", 3);
        table.AddItem("never", 0);
        table.AddItem("b", 5);
        table.AddSameFrequencyItemList(["c", "d"], 1);
        Assert.Equal("aaabbbbbcd", Draw(table, 10));
    }

    [Fact]
    public void Tables_grow_and_shrink_without_shifting_the_weights()
    {
        GachaTable<string> table = new(new Counting()), other = new(new Counting());
        table.AddItem("a", 1);
        table.AddItem("b", 2);
        other.AddItem("c", 1);
        other.AddItem("d", 2);
        table.Concat(other);
        table.RemoveItem("b");
        table.RemoveItem("nobody");
        // Without "b" the weights are 1, 1 and 2, so "acdd" repeats every four draws. Removing an
        // unknown item changes nothing.
        Assert.Equal("acddacdd", Draw(table, 8));

        foreach (string item in new[] { "a", "c", "d" }) table.RemoveItem(item);
        Assert.True(table.IsEmpty);
    }
}

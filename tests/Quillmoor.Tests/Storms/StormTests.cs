/*
 * Blows one gust of a storm over a mid and a late account, each with a fixed seed.
 */
namespace Quillmoor.Tests.Storms;

public sealed class StormTests
{
    [Theory]
    [InlineData(AccountPreset.Mid, 1)]
    [InlineData(AccountPreset.Late, 2)]
    public void WhateverHappensThereIsAWayOnAndNothingIsLost(AccountPreset preset, int seed)
    {
        using Storm storm = new(preset, seed);
        storm.Blow(gusts: 1);
    }
}

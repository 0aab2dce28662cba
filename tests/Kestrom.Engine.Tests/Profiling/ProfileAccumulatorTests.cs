/*
 * Checks that profile samples are added up by key, whether given directly or measured by a
 * section, and that a section without an accumulator uses the one named "Default".
 */
using Kestrom.Engine.Profiling;

namespace Kestrom.Engine.Tests.Profiling;

public class ProfileAccumulatorTests
{
    [Fact]
    public void Samples_add_up_by_key()
    {
        ProfileAccumulator accumulator = new("frames");
        // The largest comes first and the smallest in the middle, so neither end can pass for the
        // minimum.
        foreach (float sample in new[] { 5f, 1, 3 }) accumulator.Accumulate("draw", sample);
        // The section reports its sample when it is disposed.
        using (accumulator.CreateProfileSection("step")) { }

        AccumulateTable draw = accumulator.GetResult().Single(t => t.Key == "draw");
        Assert.Equal((3, 9f, 3f, 1f, 5f), (draw.Count, draw.Total, draw.Average, draw.Min, draw.Max));
        Assert.Equal(1, accumulator.GetResult().Single(t => t.Key == "step").Count);
    }

    [Fact]
    public void Sections_report_to_the_default_accumulator()
    {
        using (new ProfileSection("unnamed")) { }
        ProfileAccumulator byName = ProfileAccumulator.Accumulators.GetProfileAccumulator("Default");
        Assert.Contains(byName.GetResult(), t => t.Key == "unnamed");
    }
}

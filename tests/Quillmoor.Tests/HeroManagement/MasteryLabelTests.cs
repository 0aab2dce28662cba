/*
 * Checks the mastery point label and the readiness verdict of MasteryPointProcedure together, on
 * the same points and workers, so that colour and verdict can't drift apart unnoticed.
 */
namespace Quillmoor.Tests.HeroManagementTests;

public class MasteryLabelTests
{
    /// <summary>
    /// Ten of 30 points turn from red to orange, and count as ready, once workers reaches the
    /// maxMemberCount of 5.
    /// </summary>
    [Theory]
    [InlineData(10, 4, false, "[FF0000]10[-]/30", false)]
    [InlineData(10, 5, false, "[FF9000]10[-]/30", true)]
    [InlineData(30, 1, false, "30/30", true)]
    [InlineData(31, 1, true, "[32FF00]31[-]/[FFE776]30[-]", true)]
    public void TheColourTellsWhetherMoreWorkersAreNeeded(int points, int workers, bool reducedByGuild, string label, bool isReady)
    {
        Assert.Equal(label, MasteryPointProcedure.GetRequiredPointLabel(points, required: 30, workers, maxMemberCount: 5, reducedByGuild));
        Assert.Equal(isReady, MasteryPointProcedure.IsReadyToWork(points, required: 30, workers, maxMemberCount: 5));
    }
}

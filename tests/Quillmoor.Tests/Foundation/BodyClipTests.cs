/*
 * Checks every person and monster against the clip names in ClientConstants; "None" is left out
 * because it names no clip.
 */
using Quillmoor.Art.Figures;

namespace Quillmoor.Tests.FoundationTests;

public sealed class BodyClipTests
{
    [Fact]
    public void EveryBodyHasTheClipsThatTheGameAsksFor()
    {
        string[] asked = [.. ClientConstants.CharacterAnimationNames.Concat(ClientConstants.CharacterEventAnimationNames).Except(["None"])];
        foreach (string body in FigureArt.People.Concat(FigureArt.Monsters)) Assert.Empty(asked.Except(FigureArt.Clips(body).Keys));
    }
}

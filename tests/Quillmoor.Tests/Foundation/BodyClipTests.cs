using Quillmoor.Art.Figures;

namespace Quillmoor.Tests.Foundation;

public sealed class BodyClipTests
{
    [Fact]
    public void EveryBodyHasTheClipsThatTheGameAsksFor()
    {
        string[] asked = [.. ClientConstants.CharacterAnimationNames.Concat(ClientConstants.CharacterEventAnimationNames).Except(["None"]).Order()];
        foreach (string body in FigureArt.People.Concat(FigureArt.Monsters)) Assert.Equal(asked, FigureArt.Clips(body).Keys.Order());
    }
}

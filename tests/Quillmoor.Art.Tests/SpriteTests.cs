using Hearth;
using Quillmoor.Art.Interface;

namespace Quillmoor.Art.Tests;

public class SpriteTests
{
    [Fact]
    public void CutsLeaveSomethingToStretch() => Assert.All(KitSprites.Names, name =>
    {
        SpritePicture sprite = KitSprites.Paint(name)!;
        Assert.True(sprite.Cuts.Left + sprite.Cuts.Right < sprite.Region.Width, "too wide");
        Assert.True(sprite.Cuts.Top + sprite.Cuts.Bottom < sprite.Region.Height, "too high");
    });
}

namespace Hearth.Tests;

public sealed class AtlasTests : EngineTest
{
    [Fact]
    public void ASpriteIsPaintedAgainWhenItsTextureIsGone()
    {
        Atlas atlas = new("Faces", _ => new(new(new Texture(new Picture(2, 2)), 0, 0, 2, 2), 0));
        SpritePicture first = atlas.Find("somebody")!;
        Assert.Same(first, atlas.Find("somebody"));
        first.Region.Page.Release();
        Assert.False(atlas.Find("somebody")!.Region.Page.IsReleased);
    }
}

/*
 * Checks that an atlas keeps a painted sprite while its texture lives and paints it anew once that
 * texture is released.
 */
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

    [Fact]
    public void ASpriteOnScreenOutlivesItsTexture()
    {
        int size = 2;
        Texture? last = null;
        // The painter reads size when it is called, so the change to 4 shows only if the sprite is
        // really painted again.
        Atlases.Add(new("Faces", _ => new(new(last = new Texture(new Picture(size, size)), 0, 0, size, size), 0)));
        Sprite sprite = new() { Atlas = "Faces", SpriteName = "somebody" };
        Assert.Equal(2, sprite.Width);
        size = 4;
        last!.Release();
        Assert.Equal(4, sprite.Width);
    }
}

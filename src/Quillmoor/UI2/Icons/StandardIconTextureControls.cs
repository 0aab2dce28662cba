namespace Quillmoor;

/// <summary>Has pictures loaded onto the texture widget of an icon. They come some frames later; a window that opens waits for them.</summary>
public abstract class StandardIconTextureControl(UITexture texture)
{
    protected abstract TextureManager Pictures { get; }

    public void Set(string name) => Pictures.SetTexture(texture, name);

    public void Clear() => texture.Texture = null;
}

public sealed class StandardIconFaceIconTextureControl(UITexture faceIconTexture) : StandardIconTextureControl(faceIconTexture)
{
    protected override TextureManager Pictures => Game.FaceIconTextureResourceManager;
}

public sealed class StandardIconItemIconTextureControl(UITexture itemIconTexture) : StandardIconTextureControl(itemIconTexture)
{
    protected override TextureManager Pictures => Game.ItemIconTextureResourceManager;
}

namespace Quillmoor;

/// <summary>Puts pictures on the texture widget of an icon.</summary>
public abstract class StandardIconTextureControl(TextureWidget texture)
{
    public void Set(string name) => texture.Texture = BuiltInPictures.Load(name);

    public void Clear() => texture.Texture = null;
}

public sealed class StandardIconFaceIconTextureControl(TextureWidget faceIconTexture) : StandardIconTextureControl(faceIconTexture);

public sealed class StandardIconItemIconTextureControl(TextureWidget itemIconTexture) : StandardIconTextureControl(itemIconTexture);

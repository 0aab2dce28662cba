namespace Quillmoor;

/// <summary>What kind of picture a widget shows, and so who takes it back.</summary>
public enum UITextureType
{
    FaceIcon,
    ItemIcon,
    SkillIcon,
    Texture,
    CountryFlag,
    GuildLogo,
    Invalid,
}

/// <summary>A texture widget that gives its picture back when it shows another one, none, or is gone.</summary>
public sealed class UITexture : TextureWidget
{
    private UITextureType type = UITextureType.Invalid;
    private string textureName = "";

    /// <summary>Counts what was asked for or set, so that a slow picture never replaces a later one or fills a cleared widget.</summary>
    internal int Asked { get; set; }

    public override Texture? Texture
    {
        get => base.Texture;
        set
        {
            Asked++;
            if (value is null) ReleaseResource();
            base.Texture = value;
        }
    }

    public void SetResource(UITextureType kind, string name)
    {
        type = kind;
        textureName = name;
    }

    public void ReleaseResource()
    {
        if (type == UITextureType.Invalid || textureName.Length == 0) return;
        (UITextureType kind, string name) = (type, textureName);
        type = UITextureType.Invalid;
        textureName = "";
        if (GameInstance.Exists) TextureManager.Of(kind)?.UnloadTexture(name);
    }

    protected override void Destroyed() => ReleaseResource();
}

namespace Quillmoor;

/// <summary>Loads pictures of one kind onto widgets and counts their use.</summary>
public abstract class TextureManager(UITextureType type, string prefix)
{
    /// <summary>Pictures given back stay in memory until the last window has closed.</summary>
    protected virtual bool ReleasesLater => true;

    internal static TextureManager? Of(UITextureType type) => type switch
    {
        UITextureType.FaceIcon => Game.FaceIconTextureResourceManager,
        UITextureType.ItemIcon => Game.ItemIconTextureResourceManager,
        UITextureType.SkillIcon => Game.SkillIconTextureResourceManager,
        UITextureType.Texture => Game.TextureResourceManager,
        UITextureType.CountryFlag => Game.CountryFlagTextureResourceManager,
        UITextureType.GuildLogo => Game.GuildLogoTextureResourceManager,
        _ => null,
    };

    /// <summary>Starts showing a picture on a widget. The load outlives the window that asked.</summary>
    public FrameTask SetTexture(UITexture widget, string textureName) => Game.ResourceManager.Run(SetTextureCoroutine(widget, textureName));

    /// <summary>The picture that was asked for last stays; one that comes too late, or for a widget that is gone, is given back.</summary>
    public IEnumerator<Wait> SetTextureCoroutine(UITexture widget, string textureName)
    {
        if (widget is null) throw new ArgumentNullException(nameof(widget), "Null texture detected");
        int asked = ++widget.Asked;
        TextureContainer loaded = new();
        yield return Wait.For(GetTextureCoroutine(loaded, textureName));
        if (!widget.Exists() || widget.Asked != asked)
        {
            if (loaded.Texture is not null) UnloadTexture(textureName);
            yield break;
        }

        widget.ReleaseResource();
        widget.Texture = loaded.Texture;
        if (loaded.Texture is not null) widget.SetResource(type, textureName);
    }

    /// <summary>Windows wait until no picture is on its way.</summary>
    public IEnumerator<Wait> GetTextureCoroutine(AssetResource container, string textureName)
    {
        yield return Wait.Until(() => ResourceManager.LoadPatchDone);
        string asset = AssetName(textureName), bundle = BundleNames.Of(prefix, asset);
        // a restart may end this task when the game is already gone
        TextureResourceAllocationPendingList pending = Game.TextureResourceAllocationPendingList;
        pending.ReserveAllocation(bundle);
        try { yield return Wait.For(Game.AssetResourceLoader.LoadAsset<Texture>(container, asset, bundle)); }
        finally { pending.RemoveReservation(bundle); }
    }

    public void UnloadTexture(string textureName)
    {
        string bundle = BundleNames.Of(prefix, AssetName(textureName));
        if (ReleasesLater) Game.TextureResourceCacheRemoveReservationPool.ReserveRelease(bundle);
        else Game.AssetResourceLoader.UnloadAsset(bundle);
    }

    protected virtual string AssetName(string textureName) => textureName;
}

public sealed class FaceIconTextureResourceManager() : TextureManager(UITextureType.FaceIcon, BundleNames.FaceIcon);

public sealed class ItemIconTextureResourceManager() : TextureManager(UITextureType.ItemIcon, BundleNames.ItemIcon);

public sealed class CountryFlagTextureResourceManager() : TextureManager(UITextureType.CountryFlag, BundleNames.CountryFlag);

public sealed class GuildLogoTextureResourceManager() : TextureManager(UITextureType.GuildLogo, BundleNames.GuildLogo);

public sealed class SkillIconTextureResourceManager() : TextureManager(UITextureType.SkillIcon, BundleNames.SkillIcon)
{
    protected override bool ReleasesLater => false;
}

/// <summary>General pictures, by the names of the texture table, which has one for each language.</summary>
public sealed class TextureResourceManager() : TextureManager(UITextureType.Texture, BundleNames.Texture)
{
    protected override bool ReleasesLater => false;

    protected override string AssetName(string textureName) => Game.TextureSpec.GetTextureName(textureName);
}

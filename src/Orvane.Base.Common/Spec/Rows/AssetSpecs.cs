namespace Orvane.Base.Common.Spec;

/// <summary>A picture that differs by language.</summary>
public sealed class TextureSpec
{
    public string UniqueName;
    public string Korean;
    public string Chinese;
    public string English;
    public string Japanese;
}

/// <summary>An atlas and its variant for each language.</summary>
public sealed class AtlasAssetSpec
{
    public string UniqueName;
    public bool IsSynopOnly;
    public string Korean;
    public string Chinese;
    public string English;
    public string Japanese;
    public string Spanish;
    public string Portuguese;
    public LimitedEventType AffiliatedEvent;
    public bool LoadByDefault;
}

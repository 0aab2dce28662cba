namespace Quillmoor;

/// <summary>Takes one loaded asset; stays empty when there is none.</summary>
public sealed class AssetResource
{
    public object? Asset { get; set; }
}

/// <summary>Takes a whole bundle.</summary>
public sealed class AssetBundleResource
{
    public string BundleName { get; set; } = "";

    public Bundle? Bundle { get; set; }
}

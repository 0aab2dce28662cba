namespace Quillmoor;

/// <summary>All that the scene holds at the moment: its objects, their components, and the assets that they draw and play.</summary>
internal static class LoadedObjects
{
    private const int BytesOfPixel = 4, BytesOfSample = 2, BytesOfVertex = 36, BytesOfIndex = 2;

    /// <summary>Parents come before their children, assets last. A shared asset is there once.</summary>
    public static List<object> FindAll()
    {
        List<object> all = [];
        foreach (SceneObject root in Scene.Roots) AddTree(root, all);
        HashSet<object> assets = new(ReferenceEqualityComparer.Instance);
        foreach (SceneComponent component in all.OfType<SceneComponent>()) assets.UnionWith(AssetsOf(component));
        all.AddRange(assets);
        return all;
    }

    public static string NameOf(object thing) => thing switch
    {
        SceneObject part => part.Name,
        SceneComponent component => component.Owner.Name,
        Texture texture => texture.Name,
        SoundClip clip => clip.Name,
        Material { Texture: { } texture } => texture.Name,
        _ => "",
    };

    /// <summary>In bytes, of what is worth counting: pixels, samples, corners. A sound that nobody has heard yet has no samples.</summary>
    public static long SizeOf(object asset) => asset switch
    {
        Texture { IsReleased: false } texture => (long)texture.Width * texture.Height * BytesOfPixel,
        SoundClip { IsMade: true } clip => (long)clip.Frames * clip.Channels * BytesOfSample,
        Mesh mesh => (long)mesh.Positions.Length * BytesOfVertex + (long)mesh.Indices.Length * BytesOfIndex,
        _ => 0,
    };

    private static void AddTree(SceneObject top, List<object> all)
    {
        all.Add(top);
        all.AddRange(top.Components);
        foreach (SceneObject child in top.Children) AddTree(child, all);
    }

    private static IEnumerable<object> AssetsOf(SceneComponent component)
    {
        object?[] assets = component switch
        {
            MeshBody body => [body.Mesh, body.DrawnMaterial, body.DrawnMaterial?.Texture],
            TextureWidget widget => [widget.Texture],
            Hearth.SoundSource source => [source.Clip],
            _ => [],
        };
        return assets.OfType<object>();
    }
}

namespace Hearth;

/// <summary>The atlases of the program. A later one of the same name replaces the earlier one, on screen too.</summary>
public static class Atlases
{
    private static readonly List<Atlas> All = [];

    /// <summary>Counts up when sprites must look for their pictures again.</summary>
    internal static int Version { get; private set; }

    public static void Add(Atlas atlas)
    {
        int known = All.FindIndex(other => other.Name == atlas.Name);
        if (known < 0) All.Add(atlas);
        else All[known] = atlas;
        Version++;
    }

    public static void Remove(Atlas atlas)
    {
        if (All.Remove(atlas)) Version++;
    }

    /// <summary>Without a name the first one. A missing atlas is logged once and gives null.</summary>
    public static Atlas? Find(string name)
    {
        Atlas? found = name.Length == 0 ? All.FirstOrDefault() : All.Find(atlas => atlas.Name == name);
        if (found is null) Log.Once($"There is no atlas '{name}'.");
        return found;
    }
}

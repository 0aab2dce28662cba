namespace Quillmoor;

/// <summary>A level as the player's language shortens it, like "Lv.7".</summary>
public static class ShortLevel
{
    public static string Of(int level) => string.Format(CultureInfo.InvariantCulture, ConstString.UI_LevelFormat, level);

    /// <summary>Like "Lv7", for icons.</summary>
    public static string Tight(int level) => Of(level).Replace(".", "", StringComparison.Ordinal);
}

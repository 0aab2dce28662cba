using System.Collections.Concurrent;

namespace Orvane.Base.Common;

/// <summary>The files in which downloaded assets lie, named by kind and asset, for those who pack, serve and load them.</summary>
public static class BundleNames
{
    public const string Suffix = ".bundle";
    public const string Prefab = "prefab.";
    public const string AudioClip = "audioclip.";
    public const string Material = "material.";
    public const string Animation = "animation.";
    public const string Texture = "texture.";
    public const string FaceIcon = "faceicon_texture.";
    public const string SkillIcon = "skillicon_texture.";
    public const string ItemIcon = "itemicon_texture.";
    public const string CountryFlag = "countryflag_texture.";
    public const string GuildLogo = "guildlogo_texture.";
    public const string Text = "text.";

    /// <summary>What the templates of a level add to its name. The light of a late one comes when its room is first to be seen.</summary>
    public const string LevelTemplate = "_Set", LateLevelTemplate = "_LateSet";

    /// <summary>A room of the inn whose lamps and candles are out. Its bodies keep the lit meshes as their late ones.</summary>
    public const string UnlitLevelTemplate = "_UnlitSet";

    private static readonly ConcurrentDictionary<(string Kind, string Asset), string> Known = new();

    /// <summary>The name is in lower case, except for texts.</summary>
    public static string Of(string kind, string asset) =>
        Known.GetOrAdd((kind, asset), static of => of.Kind + (of.Kind == Text ? of.Asset : of.Asset.ToLowerInvariant()) + Suffix);
}

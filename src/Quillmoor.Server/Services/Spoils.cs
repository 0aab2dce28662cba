namespace Quillmoor.Server.Services;

/// <summary>What one clear of a stage brings.</summary>
/// <param name="HeroExp">For each member of the party, fallen or not.</param>
internal sealed record Spoils(int Gold, int AccountExp, int HeroExp, List<ItemInfo> Items)
{
    /// <summary>Of a defeat, a retreat, and a run that was over already.</summary>
    public static Spoils None => new(0, 0, 0, []);
}

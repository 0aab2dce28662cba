namespace Quillmoor.Server.Services;

/// <summary>The items and heroes of a grant with their ids, as a reply names them.</summary>
internal sealed record Granted(List<ItemInfo> Items, List<HeroInfo> Heroes);

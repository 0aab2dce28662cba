namespace Quillmoor.Server.Services;

/// <summary>A piece of equipment and where it is: in the bag, or in a slot of its wearer.</summary>
internal sealed record OwnedItem(ItemInfo Item, HeroInfo? Wearer = null, int Slot = -1);

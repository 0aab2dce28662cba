/*
 * Tells a labor party which work to show, and so its tactics.
 */
namespace Quillmoor;

public enum HeroLaborEventType { FloorReinforce, CookingFood, ModifyingItem, AlchemyItem }

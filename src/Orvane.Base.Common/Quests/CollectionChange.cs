/*
 * Tells what an item's change did; None includes a set already complete.
 */
namespace Orvane.Base.Common.Quests;

public enum CollectionChange { None, Incomplete, JustCompleted }

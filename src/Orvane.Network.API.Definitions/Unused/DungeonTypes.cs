/*
 * Lists dungeon elements with the same numbers as AttributeType has.
 */
namespace Orvane.Network.API.Definitions.Types;

public enum DungeonAttributeType { None, Fire, Water, Tree, Dark, Light }

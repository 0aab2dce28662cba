/*
 * Lists elements numbered like DungeonAttributeType, though converting needs a cast.
 */
namespace Orvane.Network.API.Definitions.Spec;

public enum AttributeType { None, Fire, Water, Tree, Dark, Light }

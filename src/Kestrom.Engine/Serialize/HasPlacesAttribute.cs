namespace Kestrom.Engine.Serialize;

/// <summary>On a list whose entries are places, like a hero's slots for gear: null is an empty one there, and nothing that was lost.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class HasPlacesAttribute : Attribute;

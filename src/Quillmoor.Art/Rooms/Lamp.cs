namespace Quillmoor.Art.Rooms;

/// <summary>A light that is baked into a room. One with twice the spread is as bright at twice the distance; a soft one casts no shadows.</summary>
public readonly record struct Lamp(Vector3 At, Vector3 Color, float Power, float Spread = 1, bool IsSoft = false);
